namespace Pitchvane.Game;

/// <summary>One question before the match.</summary>
[NotYet("the match day")]
public sealed partial class MatchDayPrePressConference : MatchDayStep
{
    public bool ShowPressConference() => false;

    protected override void GoOn() => PanelManager.Show<ActiveMatch_Panel>();
}
