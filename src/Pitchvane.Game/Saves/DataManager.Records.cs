using System.Collections;

namespace Pitchvane.Game;

/// <summary>The world's files: plain runs of records in the order of the lists.</summary>
public static partial class DataManager
{
    public const string clubsBinary = "ClubsBinary.pvx";
    public const string playersBinary = "PlayerBinary.pvx";
    public const string staffBinary = "StaffBinary.pvx";

    public static void WriteClubs(string path) => RecordFile.Write(path, Clubs);

    public static void WritePlayers(string path) => RecordFile.Write(path, Players);

    public static void WriteStaff(string path) => RecordFile.Write(path, Staffs);

    public static IEnumerator ReadClubs(string path, int saveVersion = SAVE_VERSION) => RecordFile.Read(path, saveVersion, Clubs);

    public static IEnumerator ReadPlayers(string path, int saveVersion = SAVE_VERSION) => RecordFile.Read(path, saveVersion, Players);

    public static IEnumerator ReadStaff(string path, int saveVersion = SAVE_VERSION) => RecordFile.Read(path, saveVersion, Staffs);

    /// <summary>Reads a whole world, or leaves everything as it is.</summary>
    public static void ReadWorld(string clubsPath, string playersPath, string staffPath)
    {
        var clubs = ReadAll<Club>(clubsPath);
        var players = ReadAll<Player>(playersPath);
        var staff = ReadAll<Staff>(staffPath);
        Replace(Clubs, clubs);
        Replace(Players, players);
        Replace(Staffs, staff);
    }

    /// <summary>Reads the packaged world with one of its two casts of people.</summary>
    public static void ReadDataSet(int cast) =>
        ReadWorld(Packaged(clubsBinary), Packaged($"DataSet{cast}/{playersBinary}"), Packaged($"DataSet{cast}/{staffBinary}"));

    private static string Packaged(string path) =>
        Assets.Locate(path) ?? throw new FileNotFoundException($"The game's files lack {path}");

    private static List<T> ReadAll<T>(string path) where T : IRecord, new()
    {
        List<T> records = [];
        LongWork.Finish(RecordFile.Read(path, SAVE_VERSION, records));
        return records;
    }

    private static void Replace<T>(List<T> list, List<T> records)
    {
        list.Clear();
        list.AddRange(records);
    }
}
