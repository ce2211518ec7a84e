namespace Pitchvane.Game;

public static partial class FixtureManager
{
    public static IReadOnlyList<Fixture> GetAllFixtures() => fixtures;

    [NotYet("query")]
    public static List<Fixture>? GetAllFixturesForClub(Club? club) => club is null ? null : [];

    [NotYet("query")]
    public static List<Fixture> GetAllFixturesForClub(int clubID) => [];

    [NotYet("query")]
    public static List<Fixture> GetAllFixturesForClubInCompetition(int clubID, string compID) => [];

    [NotYet("query")]
    public static List<Fixture> GetAllFixturesForCompetition(string? compID) => [];

    [NotYet("query")]
    public static Fixture? GetFixture(int fixtureID) => null;

    [NotYet("query")]
    public static List<Fixture> GetFixturesForDate(DateTime date) => [];

    [NotYet("query")]
    public static List<Fixture> GetFixturesForCompetitionForDate(string compID, DateTime date) => [];

    [NotYet("query")]
    public static List<Fixture> GetFixturesFromDate(DateTime date) => [];

    [NotYet("query")]
    public static List<Fixture> GetAllFixturesForMonth(int month, int year) => [];

    [NotYet("query")]
    public static List<Fixture> GetAllFixturesBetweenDates(DateTime fromInclusive, DateTime toInclusive) => [];

    [NotYet("query")]
    public static List<Fixture> GetAllFixturesForCompetitionBetweenDates(string compID, DateTime fromInclusive, DateTime toInclusive) => [];

    [NotYet("query")]
    public static List<Fixture> GetAllFixturesForClubBetweenDates(int clubID, DateTime fromInclusive, DateTime toInclusive) => [];

    [NotYet("query")]
    public static List<Fixture>? GetFixturesForClubFromDate(Club? club, DateTime date, bool played) => club is null ? null : [];

    [NotYet("query")]
    public static List<Fixture> GetFixturesForClubFromDate(int clubID, DateTime date, bool played) => [];

    [NotYet("query")]
    public static List<Fixture>? GetFixturesForClubForMonth(Club? club, int month) => club is null ? null : [];

    [NotYet("query")]
    public static Fixture? GetNextFixtureForClub(Club? club) => null;

    [NotYet("query")]
    public static Fixture? GetNextFixtureForClub(int clubID) => null;

    [NotYet("query")]
    public static Fixture? GetNextFixtureForClubInCompetition(Club? club, string competitionID) => null;

    [NotYet("query")]
    public static List<Fixture> GetLastXFixturesForClub(int clubID, int count) => [];

    [NotYet("query")]
    public static List<Fixture> GetLastXFixturesForClubAndCompetition(int clubID, string CompetitionID, int count) => [];

    /// <summary>True when more fixtures follow this one.</summary>
    [NotYet("query")]
    public static bool IsFinalFixtureForClub(Fixture fixture, int clubID) => false;

    public static bool AnyRemainingSeasonFixtures() => true;

    [NotYet("query")]
    public static bool AnyRemainingSeasonFixturesInCompetition(string compID) => false;

    [NotYet("query")]
    public static bool AnyRemainingSeasonFixturesForClub(int clubID) => true;

    [NotYet("query")]
    public static bool MatchPlayedInLastXDaysForClub(int days, int clubID) => false;
}
