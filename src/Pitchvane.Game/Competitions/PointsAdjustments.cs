namespace Pitchvane.Game;

/// <summary>
/// Points given or taken by hand this season. Tables are counted again from the results after a load, so what no result
/// explains is kept here and in a file of its own.
/// </summary>
public static class PointsAdjustments
{
    public const string FileName = "PointsAdjustments.txt";

    private static Dictionary<int, int> byClub = [];

    public static void Add(Club club, int points)
    {
        club._leagueInfo.points += points;
        byClub[club._clubID] = byClub.GetValueOrDefault(club._clubID) + points;
    }

    public static void Clear() => byClub.Clear();

    /// <summary>What their file says.</summary>
    public static string Describe() => DataManager.ToJSON(byClub);

    public static void Load(string folder) => byClub = DataManager.ReadSideFile<Dictionary<int, int>>(folder + FileName) ?? [];

    /// <summary>Puts them into tables that were counted anew.</summary>
    public static void Apply()
    {
        foreach (var (clubID, points) in byClub)
            if (DataManager.GetClub(clubID) is { } club) club._leagueInfo.points += points;
    }
}
