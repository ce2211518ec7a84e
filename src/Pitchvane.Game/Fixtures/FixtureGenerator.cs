namespace Pitchvane.Game;

/// <summary>Draws up a season's fixtures and moves cup games that clash.</summary>
public sealed partial class FixtureGenerator
{
    public static DateTime dayOne;

    /// <summary>The Tuesday on which fixture week 1 begins.</summary>
    public static DateTime weekOne;

    public static readonly int freeDaysDesiredBetweenMatches = 1;

    public static FixtureGenerator? Instance { get; private set; }

    public FixtureGenerator() => Instance ??= this;

    /// <summary>A competition's date as week and weekday of the season.</summary>
    public struct TargetDate(int tgtWk, DayOfWeek tgtDay, int matches, byte rnd)
    {
        public int targetWeek = tgtWk;
        public DayOfWeek targetDay = tgtDay;
        public int matchCount = matches;
        public byte round = rnd;

        public void SetData(int tgtWk, DayOfWeek tgtDay, int matches, byte rnd) => this = new(tgtWk, tgtDay, matches, rnd);
    }

    [NotYet("sets the season's dates")]
    public void Reset() { }

    [NotYet("sets the season's dates after a load")]
    public static void UpdateStartDates() { }

    [NotYet("the day that a target date means")]
    public static DateTime GetGameDateFromTargetDate(TargetDate targetDate) => weekOne;

    [NotYet("the fixed calendars")]
    public static TargetDate[]? GetTargetDates(string compID) => null;

    [NotYet("marks half a week as taken")]
    public void AddOccupiedDate(DateTime date, string[] compIDs) { }

    [NotYet("whether half a week is taken")]
    public bool IsDateOccupied(DateTime date, string compID) => false;

    [NotYet("weeks of a league's season")]
    public static int GetLeagueDuration(int tier) => 45;

    [NotYet("the whole season's fixtures")]
    public List<Fixture> GenerateFixtures(bool firstSeason) => [];

    [NotYet("moves games away from a new cup tie")]
    public static void ResheduleGameIfCupClash(Fixture newFixture, bool isReplay) { }

    [NotYet("moves one game")]
    public static void RescheduleMatch(Fixture? resheduleFixture, int daysUntilNearestGame, int daysDesiredBetweenMatches) { }
}
