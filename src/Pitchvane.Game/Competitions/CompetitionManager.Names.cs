namespace Pitchvane.Game;

public static partial class CompetitionManager
{
    [NotYet("names")]
    public static string GetCompetitionName(string? compID) => "";

    [NotYet("names")]
    public static string GetShortCompetitionName(string? compID) => "";

    [NotYet("names")]
    public static string GetRoundName(string compID, int round) => "";

    [NotYet("names")]
    public static string? GetUserSetCompetitionName(string compID) => null;

    [NotYet("names")]
    public static void SetCompetitionName(string compID, string newName) { }

    [NotYet("names")]
    public static int GetCompetitionIndex(string compID) => -1;

    [NotYet("name records")]
    public static void SerialiseCompetitionName(string compid, int idx, RecordWriter writer) { }

    [NotYet("name records")]
    public static void SerialiseCompetitionNames(RecordWriter writer) { }

    [NotYet("name records")]
    public static void DeserializeCompetitionName(ref RecordReader reader) { }

    [NotYet("names")]
    public static string GetCountryName(Country country) => country.ToString();
}
