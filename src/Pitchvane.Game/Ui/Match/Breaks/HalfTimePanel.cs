namespace Pitchvane.Game;

/// <summary>The dressing room between two periods.</summary>
[NotYet("the match day")]
public sealed class HalfTimePanel : MatchDayStep
{
    protected override void GoOn() => GoToLastPanel();
}
