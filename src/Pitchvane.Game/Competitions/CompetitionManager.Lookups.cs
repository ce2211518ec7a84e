namespace Pitchvane.Game;

public static partial class CompetitionManager
{
    [NotYet("lookup")]
    public static int GetLeagueCountForCountry(Country country) => 0;

    [NotYet("lookup")]
    public static int GetCupCountForCountry(Country country) => 0;

    [NotYet("lookup")]
    public static League? GetLeague(Country country, int tier) => null;

    [NotYet("lookup")]
    public static string GetLeagueID(Country country, int tier) => "";

    /// <summary>By the league's own id, not its playoff's.</summary>
    [NotYet("lookup")]
    public static League? GetLeagueByID(string id) => null;

    [NotYet("lookup")]
    public static string GetCupID(Country country, int cupTier) => "";

    [NotYet("lookup")]
    public static bool IsInBottomTier(Club? club) => true;

    [NotYet("lookup")]
    public static bool IsWinnersCup(string compID) => false;

    [NotYet("lookup")]
    public static string? GetCountryWinnersCupID(Country country) => null;

    [NotYet("lookup")]
    public static Competition GetCompetition(string? id) => new Friendly();

    [NotYet("lookup")]
    public static FixtureType GetCompetitionType(string id) => FixtureType.Friendly;

    [NotYet("lookup")]
    public static int GetRoundCount(string compID) => 0;

    [NotYet("lookup")]
    public static int GetMatchCount(string compID, int round) => 0;

    [NotYet("lookup")]
    public static Club? GetCompetitionWinner(string competitionID) => null;

    [NotYet("lookup")]
    public static string[]? GetAllParticipatingLeagues(string cupID) => null;

    public static CupEntry?[] GetChampionsLeagueGroup(int groupNum) => ChampsLeague.GetGroup(groupNum);

    public static CupEntry?[] GetEuropaLeagueGroup(int groupNum) => EuroLeague.GetGroup(groupNum);

    public static CupEntry?[] GetCopaGroup(int groupNum) => Copa.GetGroup(groupNum);

    [NotYet("lookup")]
    public static int GetGuaranteedCLOrCopaQualifiers(Country country) => 0;

    [NotYet("lookup")]
    public static int GetGuaranteedEuropaQualifiers(Country country) => 0;

    [NotYet("lookup")]
    public static Club? GetTopRatedClubFromCountry(Country country) => null;

    [NotYet("lookup")]
    public static Country GetRandomCountry() => Country.England;

    [NotYet("lookup")]
    public static Country GetRandomCountryForOtherCountriesClub(int clubID) => GetRandomCountry();
}
