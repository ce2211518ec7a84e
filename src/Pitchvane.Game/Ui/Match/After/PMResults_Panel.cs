namespace Pitchvane.Game;

/// <summary>The results and tables of the day, while the career is saved.</summary>
[NotYet("the match day")]
public sealed class PMResults_Panel : MatchDayStep
{
    protected override void GoOn() => PanelManager.Get<PMPressConference_Panel>()?.ConferenceBringIn();
}
