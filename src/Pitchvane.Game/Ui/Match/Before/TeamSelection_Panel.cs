namespace Pitchvane.Game;

/// <summary>The user picks his side, or hears what his manager has picked.</summary>
[NotYet("the match day")]
public sealed class TeamSelection_Panel : MatchDayStep
{
    /// <summary>Worn for the rest of the match.</summary>
    private static readonly MatchKit s_homeKit = new(), s_awayKit = new();

    public static MatchKit GetHomeKit() => s_homeKit;

    public static MatchKit GetAwayKit() => s_awayKit;

    protected override void GoOn() => PanelManager.Show<TodaysFixturesPanel>();
}
