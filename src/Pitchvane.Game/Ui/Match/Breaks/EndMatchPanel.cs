namespace Pitchvane.Game;

/// <summary>What people write about the match.</summary>
[NotYet("the match day")]
public sealed class EndMatchPanel : MatchDayStep
{
    protected override void GoOn() => PanelManager.Show<EndGameStats_Panel>();
}
