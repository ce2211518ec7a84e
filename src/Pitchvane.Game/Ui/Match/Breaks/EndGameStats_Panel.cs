namespace Pitchvane.Game;

/// <summary>Both sides in figures after the whistle.</summary>
[NotYet("the match day")]
public sealed class EndGameStats_Panel : MatchDayStep
{
    protected override void GoOn() => PanelManager.Show<PostMatchFeedbackPanel>();
}
