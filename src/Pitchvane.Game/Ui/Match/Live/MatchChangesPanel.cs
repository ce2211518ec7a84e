namespace Pitchvane.Game;

/// <summary>
/// The user changes his side while the match waits: men are dragged, or pressed one after the other, and nothing counts before he
/// goes back to the match.
/// </summary>
public sealed partial class MatchChangesPanel : BasePanel
{
    private SquadChanges? changes;

    /// <summary>The place whose man waits to be told where to go; -1 for none.</summary>
    private int taken = -1;

    protected override bool AllowBackOnEsc => false;

    private static MatchEngine? Engine => PanelManager.Get<ActiveMatch_Panel>()?.GetEngine();

    private static bool IsManager => DataManager.CurrentUser is { InBoardroom: false };

    private static bool IsAtHome => GameController.Instance?._todaysFixture?._homeTeam == MyClub;

    /// <summary>The side stands in another formation, and nobody may count that as interference.</summary>
    public void RepositionActiveEleven()
    {
        if (!IsShown || changes is null) return;
        changes.KeepTactics();
        Fill();
    }

    /// <summary>Something about the side has changed at the tactics board.</summary>
    public void UpdateChangeCount()
    {
        if (IsShown && changes is not null) Fill();
    }

    internal override void BringIn(bool calledByManager)
    {
        if (Engine is { } engine) changes = new(engine.GetTeam(IsAtHome ? 0 : 1), engine);
        taken = PlaceToClear;
        Outdate();
        base.BringIn(calledByManager);
    }

    protected override void Created()
    {
        TacticalSelectionPanel.onFormationChange += RepositionActiveEleven;
        MatchSquad.TacticsChanged += UpdateChangeCount;
    }

    protected override void ActivePanelUpdate()
    {
        if (Keys.IsBack && !IsTransitioning) Cancel();
    }

    /// <summary>The first press takes a man, the second says whose place he gets.</summary>
    private void PlayerPressed(int place)
    {
        if (taken >= 0 && taken != place) SwitchMarkers(taken, place);
        else
        {
            taken = taken == place || changes![place].Player is null ? -1 : place;
            Fill();
        }
    }

    private void SwitchMarkers(int first, int second)
    {
        if (changes!.Switch(first, second)) SoundManager.PlaySoundEffect(Brightfold_Enums.SFX.swoosh1);
        taken = PlaceToClear;
        Fill();
    }

    private void Reset()
    {
        changes!.Reset();
        taken = PlaceToClear;
        Fill();
    }

    private void OnTactics() => PanelManager.Show<TacticalSelectionPanel>(x => x.SetOwnerPanel(this));

    private void Cancel()
    {
        changes!.Cancel();
        PanelManager.Show<ActiveMatch_Panel>();
    }

    private void Confirm()
    {
        if (!MayGoBack) return;
        changes!.Apply(MyClub!);
        PanelManager.Show<ActiveMatch_Panel>();
    }

    /// <summary>A manager doesn't leave an injured man on the pitch, so that one is in his hand already.</summary>
    private int PlaceToClear => IsManager ? changes?.PlaceOfInjured ?? -1 : -1;

    private bool MayGoBack => changes!.Remaining >= 0 && PlaceToClear < 0;
}
