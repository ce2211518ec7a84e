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

    public static bool Save() => DataManager.WriteSideFile(FileName, byClub);

    /// <summary>Reads what a save holds and puts it into the tables.</summary>
    public static void Load()
    {
        byClub = DataManager.ReadSideFile<Dictionary<int, int>>(FileName) ?? [];
        foreach (var (clubID, points) in byClub)
            if (DataManager.GetClub(clubID) is { } club) club._leagueInfo.points += points;
    }
}
