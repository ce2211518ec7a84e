namespace Pitchvane.Game;

public static partial class FixtureManager
{
    public static List<Fixture>? GetAllFixturesForClub(Club? club) => club is null ? null : [.. byClub[club._clubID]];

    public static List<Fixture> GetAllFixturesForClub(int clubID) => [.. byClub[clubID]];

    public static List<Fixture> GetAllFixturesForClubInCompetition(int clubID, string? compID) =>
        byClub[clubID].FindAll(x => x._compID == compID);

    public static List<Fixture> GetAllFixturesForCompetition(string? compID) => [.. InCompetition(compID)];

    public static Fixture? GetFixture(int fixtureID) => byGame.GetValueOrDefault(fixtureID);

    public static List<Fixture> GetFixturesForDate(DateTime date) => [.. byDay[date.Date]];

    public static List<Fixture> GetFixturesForCompetitionForDate(string compID, DateTime date) =>
        byDay[date.Date].FindAll(x => x._compID == compID);

    public static List<Fixture> GetFixturesFromDate(DateTime date) => fixtures.FindAll(x => x._matchDate >= date);

    public static List<Fixture> GetAllFixturesBetweenDates(DateTime fromInclusive, DateTime toInclusive) =>
        fixtures.FindAll(x => IsBetween(x, fromInclusive, toInclusive));

    public static List<Fixture> GetAllFixturesForCompetitionBetweenDates(string compID, DateTime fromInclusive, DateTime toInclusive) =>
        InCompetition(compID).FindAll(x => IsBetween(x, fromInclusive, toInclusive));

    /// <summary>In date order.</summary>
    public static List<Fixture> GetAllFixturesForClubBetweenDates(int clubID, DateTime fromInclusive, DateTime toInclusive) =>
        [.. byClub[clubID].FindAll(x => IsBetween(x, fromInclusive, toInclusive)).OrderBy(x => x._matchDate)];

    public static List<Fixture>? GetFixturesForClubFromDate(Club? club, DateTime date, bool played) =>
        club is null ? null : GetFixturesForClubFromDate(club._clubID, date.Date, played);

    public static List<Fixture> GetFixturesForClubFromDate(int clubID, DateTime date, bool played) =>
        byClub[clubID].FindAll(x => x._played == played && x._matchDate >= date);

    public static List<Fixture>? GetFixturesForClubForMonth(Club? club, int month) =>
        club is null ? null : byClub[club._clubID].FindAll(x => x._matchDate.Month == month);

    /// <summary>The club's next game by date, from today on.</summary>
    public static Fixture? GetNextFixtureForClub(Club? club)
    {
        if (club is null) return null;
        Fixture? next = null;
        foreach (var fixture in byClub[club._clubID])
        {
            if (fixture._played || fixture._matchDate.Date < DateManager.gameDate.Date) continue;
            if (next is null || fixture._matchDate < next._matchDate) next = fixture;
        }
        return next;
    }

    public static bool PlaysToday(Club? club) => GetNextFixtureForClub(club)?._matchDate.Date == DateManager.gameDate.Date;

    public static Fixture? GetNextFixtureForClub(int clubID) => byClub[clubID].Find(x => !x._played);

    public static Fixture? GetNextFixtureForClubInCompetition(Club? club, string? competitionID) =>
        club is null ? null : byClub[club._clubID].Find(x => !x._played && x._compID == competitionID);

    /// <summary>The club's latest games, newest first; all of them when <paramref name="count"/> is not above 0.</summary>
    public static List<Fixture> GetLastXFixturesForClub(int clubID, int count) =>
        Newest(byClub[clubID].FindAll(x => x._played), count > 0 ? count : int.MaxValue);

    /// <summary>The club's matches, newest first, but for friendlies.</summary>
    public static IEnumerable<Fixture> GetResults(int clubID) =>
        GetLastXFixturesForClub(clubID, -1).Where(x => !CompetitionManager.IsFriendly(x._compID));

    public static List<Fixture> GetLastXFixturesForClubAndCompetition(int clubID, string CompetitionID, int count) =>
        Newest(byClub[clubID].FindAll(x => x._played && x._compID == CompetitionID), count);

    public static bool HasFixturesAfter(Fixture fixture, int clubID)
    {
        var from = fixture._matchDate.AddDays(1);
        return byClub[clubID].Exists(x => !x._played && x._matchDate >= from);
    }

    /// <summary>The next game of a playoff that the club is still in, while others play for the place against it.</summary>
    public static Fixture? GetPlayoffAhead(Club club)
    {
        var waitsForRival = byClub[club._clubID].Find(x =>
            x is { _fixtureType: FixtureType.Playoffs, _played: false } && (x._homeTeam is null || x._awayTeam is null));
        if (waitsForRival is not null) return waitsForRival;
        return GetLastXFixturesForClub(club._clubID, 1) is [{ PlayoffStage: PlayoffStage.FirstRound or PlayoffStage.SemiFinal } last]
            && last.GetWinnerOfTie() == club
            ? byCompetition[last._compID!].Where(x => !x._played && x._round > last._round).MinBy(x => x._matchDate)
            : null;
    }

    public static bool AnyRemainingSeasonFixtures() => true;

    /// <summary>In June the next season has its fixtures already, and youngsters play on.</summary>
    public static bool AnyRemainingSeasonFixturesForClub(int clubID)
    {
        var today = DateManager.gameDate;
        return today.Month is < 4 or > 6
            || byClub[clubID].Exists(x => x is { _played: false, IsCompetitive: true }
                && x._matchDate >= today && x._matchDate < new DateTime(today.Year, 7, 1));
    }

    public static bool MatchPlayedInLastXDaysForClub(int days, int clubID)
    {
        var today = DateManager.gameDate;
        return byClub[clubID].Exists(x => x._matchDate >= today.AddDays(-days) && x._matchDate <= today);
    }

    /// <summary>The store's own list of a competition: read it, never change it.</summary>
    internal static List<Fixture> InCompetition(string? compID) => byCompetition[compID ?? ""];

    internal static List<Fixture> OfClub(int clubID) => byClub[clubID];

    /// <summary>The first leg, or the drawn game, that a fixture goes back to.</summary>
    internal static Fixture? GetLinked(Fixture fixture) =>
        byGame.TryGetValue(fixture._replay, out var linked) && linked._compID == fixture._compID ? linked : null;

    private static bool IsBetween(Fixture fixture, DateTime from, DateTime to) =>
        fixture._matchDate.Date >= from && fixture._matchDate.Date <= to;

    private static List<Fixture> Newest(List<Fixture> found, int count) =>
        [.. found.OrderByDescending(x => x._matchDate).Take(count)];
}
