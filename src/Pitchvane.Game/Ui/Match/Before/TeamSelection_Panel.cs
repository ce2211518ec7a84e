using static Pitchvane.Game.TeamSheet;

namespace Pitchvane.Game;

/// <summary>The user picks his side, or hears what his manager has picked.</summary>
public sealed partial class TeamSelection_Panel : BasePanel
{
    private readonly TeamSheet sheet = new(GameController.Instance!._todaysFixture!, MyClub!);
    private bool isChanging, showsOpponent;

    /// <summary>Pressed, and waiting for the place that he is to take.</summary>
    private Player? taken;

    /// <summary>A match is left by its end alone.</summary>
    protected override bool AllowBackOnEsc => false;

    private static PVXUser User => DataManager.CurrentUser!;

    public MatchSquad Squad => sheet.Squad;

    public MatchSquad Opponents => sheet.OpposingSquad;

    public void UserInterferred() => sheet.Interfere();

    protected override void Created()
    {
        base.Created();
        isChanging = !User.InBoardroom || sheet.IsU23;
        TacticalSelectionPanel.onFormationChange += Renew;
    }

    protected override void ActivePanelUpdate()
    {
        var isMoving = taken is not null || Ui.Dragging is not null;
        ShowCard(Ui.IsLow && isMoving ? null : taken ?? Pointed); // it would lie over somebody to change places with
        Offer(taken ?? Ui.Dragging as Player);
        if (!Keys.IsBack) return;
        Input.Clear();
        if (taken is null) PanelManager.Get<Leave_Panel>()?.Ask();
        else Take(null);
    }

    private Player? Pointed
    {
        get
        {
            for (Element? element = Ui.Hovered ?? (Ui.ShowsFocus ? Ui.Focus : null); element is not null; element = element.Parent)
                if (element is PlayerSelectMarker marker) return marker.Player;
            return null;
        }
    }

    /// <summary>A man first, then where he goes.</summary>
    private void Press(Spot spot)
    {
        var player = sheet.At(spot);
        if (!isChanging || taken is null) Take(player);
        else if (taken == player) Take(null);
        else Put(taken, spot);
    }

    private void Take(Player? player)
    {
        taken = player;
        ShowSides();
    }

    private void Put(Player player, Spot spot)
    {
        taken = null;
        sheet.Move(player, spot);
        Fill();
    }

    private void Autopick()
    {
        taken = null;
        sheet.PickAgain();
        Fill();
    }

    private void ToggleRestPlayers()
    {
        taken = null;
        sheet.ChangePolicy();
        Fill();
    }

    private void StepFormation(bool forward)
    {
        sheet.StepFormation(forward);
        Fill();
    }

    private void OnLastGameTactics()
    {
        User.RestoreLastMatchTactics(sheet.Squad);
        sheet.Interfere();
        Fill();
    }

    private void OnToggleTeams(int side)
    {
        showsOpponent = side == 1;
        Take(null);
        Fill();
    }

    private void MakeChanges()
    {
        (isChanging, showsOpponent) = (true, false);
        Fill();
    }

    private void OnTactics() => PanelManager.Show<TacticalSelectionPanel>(x => x.SetOwnerPanel(this));

    /// <summary>With this side, and without going there.</summary>
    private void Skip()
    {
        if (!sheet.Gap.IsNothing) return;
        SkippedMatch.Play(GameController.Instance!, sheet);
        LoadingScene.Open(SceneID.PostMatch);
    }

    private void Confirm()
    {
        if (!sheet.Gap.IsNothing) return;
        sheet.Squad.UpdateActivePlayers();
        if (!sheet.IsU23)
        {
            User.StoreLastMatchTactics(sheet.Squad);
            PanelManager.Get<ActiveMatch_Panel>()?.SetPreMatchMeddlingCost(sheet.ChangesCost);
        }
        if (!sheet.Fixture.IsCompetitive) PanelManager.Show<ActiveMatch_Panel>();
        else PanelManager.Show<TodaysFixturesPanel>();
    }
}
