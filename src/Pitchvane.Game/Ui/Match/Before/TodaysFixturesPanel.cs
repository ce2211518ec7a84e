namespace Pitchvane.Game;

/// <summary>What else is played today in the competition.</summary>
[NotYet("the match day")]
public sealed class TodaysFixturesPanel : MatchDayStep
{
    protected override void GoOn() => PanelManager.Show<ActiveMatch_Panel>();
}
