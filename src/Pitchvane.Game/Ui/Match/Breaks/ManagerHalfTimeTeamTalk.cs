namespace Pitchvane.Game;

/// <summary>What the user tells his side at the break.</summary>
[NotYet("the match day")]
public sealed class ManagerHalfTimeTeamTalk : MatchDayStep
{
    public void StartTeamTalk(MatchEngine engine) => BringIn();

    protected override void GoOn() => GoToLastPanel();
}
