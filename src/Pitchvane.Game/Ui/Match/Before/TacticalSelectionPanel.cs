namespace Pitchvane.Game;

/// <summary>Formation and tactics, before the match and while it runs. Only "Done" tells the side.</summary>
public sealed partial class TacticalSelectionPanel : BasePanel
{
    private TeamSelection_Panel? lineUp;
    private MatchChangesPanel? changes;

    /// <summary>The match that waits for the user to come back.</summary>
    private ActiveMatch_Panel? match;

    private TacticsDraft draft = null!;

    /// <summary>The user's side stands in another formation.</summary>
    public static event Action? onFormationChange;

    private static MatchEngine? Engine => PanelManager.Get<ActiveMatch_Panel>()?.GetEngine();

    /// <summary>Youngsters play in a side of their own.</summary>
    private MatchSquad Squad => lineUp?.Squad ?? Engine?.GetTeam(IsAtHome ? 0 : 1) ?? MyClub!._squadController._matchSquad;

    private MatchSquad Opponents => lineUp?.Opponents ?? Engine?.GetTeam(IsAtHome ? 1 : 0) ?? Squad;

    private static bool IsAtHome => GameController.Instance?._todaysFixture?._homeTeam == MyClub;

    public void SetOwnerPanel(TeamSelection_Panel owner) => (lineUp, changes, match) = (owner, null, null);

    public void SetOwnerPanel(MatchChangesPanel owner) => (lineUp, changes, match) = (null, owner, null);

    public void OnChangeTacticsMidMatch(ActiveMatch_Panel panel)
    {
        (lineUp, changes, match) = (null, null, panel);
        BringIn();
    }

    internal override void BringIn(bool calledByManager)
    {
        draft = new(Squad);
        Outdate();
        base.BringIn(calledByManager);
    }

    /// <summary>However the board was left, the match goes on.</summary>
    internal override void Dismiss(bool calledByManager)
    {
        base.Dismiss(calledByManager);
        match?.ResumeOnReturnFromTactics();
        match = null;
    }

    private void Choose(Action change)
    {
        change();
        Fill();
    }

    private void Done()
    {
        draft.Apply(preMatch: lineUp is not null, match is null ? null : Engine?.managerMatchAdviceManager);
        if (draft.IsChanged)
        {
            lineUp?.UserInterferred();
            changes?.UpdateChangeCount();
        }
        if (draft.HasNewFormation) onFormationChange?.Invoke();
        Dismiss();
    }
}
