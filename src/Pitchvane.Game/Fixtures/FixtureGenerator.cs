namespace Pitchvane.Game;

/// <summary>
/// Draws up a season's fixtures and moves cup games that clash. Fixture weeks run from Tuesday to Monday; a competition
/// takes half a week at a time (Tuesday to Thursday, or Friday to Monday) from the leagues whose clubs it needs.
/// </summary>
public sealed partial class FixtureGenerator
{
    private const int Weeks = 49;

    public static readonly int freeDaysDesiredBetweenMatches = 1;

    /// <summary>1 July of the year in which the season's fixtures start.</summary>
    public static DateTime dayOne = new(DateManager.gameDate.Year, 7, 1);

    /// <summary>The Tuesday on which fixture week 1 begins.</summary>
    public static DateTime weekOne = dayOne;

    private readonly HashSet<string>[] _midWeek = MakeWeeks();
    private readonly HashSet<string>[] _weekends = MakeWeeks();

    public static FixtureGenerator Instance { get; } = new();

    /// <summary>A competition's date as week and weekday of the season.</summary>
    public struct TargetDate(int tgtWk, DayOfWeek tgtDay, int matches, byte rnd)
    {
        public int targetWeek = tgtWk;
        public DayOfWeek targetDay = tgtDay;
        public int matchCount = matches;
        public byte round = rnd;
    }

    /// <summary>
    /// The whole season, in the order in which the store numbers it: the leagues take the days that are left. Who plays in a
    /// continental competition is drawn once its matches are stored.
    /// </summary>
    public List<CompetitionDraw> GetDraws() =>
    [
        .. friendlyDates.Select((_, week) => Store(Catalogue.Friendly, () => GenerateFriendlies(week))),
        Store("Super cups", GenerateWinnersCups),
        Store(Catalogue.Copa.ID, GenerateCopaLiberatoresFixtures),
        Store(Catalogue.ChampionsLeague.ID, GenerateChampionsLeagueFixtures),
        Store(Catalogue.EuropaLeague.ID, GenerateEuropaFixtures),
        .. CompetitionManager.Cups.Select(x => Store(x._compID!, () => GenerateFixturesForCup(x))),
        .. CompetitionManager.Leagues.Select(x => Store(x._compID!, () => GenerateLeagueFixtures(x))),
        new(Catalogue.Copa.ID, CompetitionManager.Copa.Initialise),
        new(Catalogue.ChampionsLeague.ID, CompetitionManager.ChampsLeague.Initialise),
        new(Catalogue.EuropaLeague.ID, CompetitionManager.EuroLeague.InitialiseQualifiers),
    ];

    /// <summary>Throws when a competition that has to be played can't be drawn.</summary>
    public void Hold(IEnumerable<CompetitionDraw> draws)
    {
        Reset();
        BlockInternationalBreaks();
        CompetitionManager.ResetCups();
        foreach (var draw in draws) draw.Hold();

        // Who only helps out in a cup may have a league match on that day.
        foreach (var tie in FixtureManager.AllFixtures)
            if (tie is { _fixtureType: FixtureType.DomCup, _homeTeam: not null }) PutOthersOff(tie);
    }

    /// <summary>Makes ready for the season that starts in this summer.</summary>
    public void Reset()
    {
        SetStart(DateManager.gameDate.Year);
        foreach (var week in _midWeek) week.Clear();
        foreach (var week in _weekends) week.Clear();
    }

    /// <summary>Finds the dates of the running season after a load.</summary>
    public static void UpdateStartDates()
    {
        var today = DateManager.gameDate;
        SetStart(today >= new DateTime(today.Year, 7, 7) ? today.Year : today.Year - 1);
    }

    public static DateTime GetGameDateFromTargetDate(TargetDate targetDate) =>
        FirstOnOrAfter(targetDate.targetDay, weekOne.AddDays(7 * (targetDate.targetWeek - 1)));

    public void AddOccupiedDate(DateTime date, params ReadOnlySpan<string> compIDs)
    {
        foreach (var id in compIDs) HalfWeek(date).Add(id);
    }

    public bool IsDateOccupied(DateTime date, string compID) => HalfWeek(date).Contains(compID);

    private static CompetitionDraw Store(string competition, Func<List<Fixture>> generate) =>
        new(competition, () => FixtureManager.AddFixtures(generate()));

    private static HashSet<string>[] MakeWeeks() => [.. Enumerable.Range(0, Weeks).Select(_ => new HashSet<string>())];

    private static void SetStart(int year)
    {
        dayOne = new DateTime(year, 7, 1);
        weekOne = FirstOnOrAfter(DayOfWeek.Tuesday, dayOne);
    }

    internal static DateTime FirstOnOrAfter(DayOfWeek day, DateTime date) => date.AddDays((day - date.DayOfWeek + 7) % 7);

    private static int WeekIndex(DateTime date) => (date - weekOne).Days / 7;

    private HashSet<string> HalfWeek(DateTime date) =>
        (date.DayOfWeek is DayOfWeek.Tuesday or DayOfWeek.Wednesday or DayOfWeek.Thursday ? _midWeek : _weekends)[WeekIndex(date)];
}
