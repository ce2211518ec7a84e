namespace Pitchvane.Game;

/// <summary>The user watches his own match.</summary>
[NotYet("the match day")]
public sealed partial class ActiveMatch_Panel : MatchDayStep
{
    public MatchEngine? GetEngine() => null;

    public void SetPreMatchMeddlingCost(int meddlingCost) { }

    public void SetupForGoingToTactics() { }

    public void ResumeOnReturnFromTactics() { }

    protected override void GoOn() => PanelManager.Show<EndMatchPanel>();
}
