namespace Pitchvane.Game;

/// <summary>The national teams' calendar.</summary>
public static partial class CompetitionManager
{
    public const int internatioalBreak1 = 8;
    public const int internatioalBreak2 = 13;
    public const int internatioalBreak3 = 19;
    public const int internatioalBreak4 = 37;

    public enum InternationalType
    {
        Friendly = 0,
        WorldCup = 1,
        EuroChamps = 2,
        AfricanCupOfNations = 3,
        CopaAmerica = 4,
    }

    [NotYet("starts and ends breaks and tournaments")]
    public static void CheckInternationalSchedule(DateTime today) { }

    [NotYet("whether a date lies inside a break")]
    public static bool IsInternationalBreak(DateTime checkDate) => false;

    [NotYet("whether players leave at the end of this week")]
    public static bool IsInternationalBreak() => false;

    public static bool IsWeekInternationalBreak(int fixtureWeek) =>
        fixtureWeek is internatioalBreak1 or internatioalBreak2 or internatioalBreak3 or internatioalBreak4;

    [NotYet("brings every player home")]
    public static void ForceEndAllInternationals() { }
}
