namespace Pitchvane.Game;

/// <summary>The world's files: plain runs of records in the order of the lists.</summary>
public static partial class DataManager
{
    public const string clubsBinary = "ClubsBinary.pvx";
    public const string playersBinary = "PlayerBinary.pvx";
    public const string staffBinary = "StaffBinary.pvx";

    private delegate T ReadRecord<T>(ref RecordReader reader);

    public static void WriteClubs(string path) => WriteRecords(path, Clubs, (x, writer) => x.Serialize(writer));

    public static void WritePlayers(string path) => WriteRecords(path, Players, (x, writer) => x.Serialize(writer));

    public static void WriteStaff(string path) => WriteRecords(path, Staffs, (x, writer) => x.Serialize(writer));

    /// <summary>Fills the list only when the whole file could be read.</summary>
    public static void ReadClubs(string path) => ReadRecords(path, Clubs, (ref RecordReader reader) =>
    {
        var club = new Club();
        club.Deserialize(ref reader);
        return club;
    });

    public static void ReadPlayers(string path) => ReadRecords(path, Players, (ref RecordReader reader) =>
    {
        var player = new Player();
        player.Deserialize(ref reader);
        return player;
    });

    public static void ReadStaff(string path) => ReadRecords(path, Staffs, (ref RecordReader reader) =>
    {
        var staff = new Staff();
        staff.Deserialize(ref reader);
        return staff;
    });

    /// <summary>Reads the packaged world with one of its two casts of people.</summary>
    public static void ReadDataSet(int cast)
    {
        ReadClubs(Packaged(clubsBinary));
        ReadPlayers(Packaged($"DataSet{cast}/{playersBinary}"));
        ReadStaff(Packaged($"DataSet{cast}/{staffBinary}"));
    }

    private static string Packaged(string path) =>
        Assets.Locate(path) ?? throw new FileNotFoundException($"The game's files lack {path}");

    private static void WriteRecords<T>(string path, List<T> records, Action<T, RecordWriter> write)
    {
        var writer = new RecordWriter(1 << 22);
        foreach (var record in records) write(record, writer);
        Files.WriteBytes(path, writer.Bytes);
    }

    private static void ReadRecords<T>(string path, List<T> list, ReadRecord<T> read)
    {
        var reader = new RecordReader(Files.ReadBytes(path));
        var records = new List<T>();
        try
        {
            while (reader.Left > 0) records.Add(read(ref reader));
        }
        catch (InvalidDataException e)
        {
            throw new InvalidDataException($"{Path.GetFileName(path)}, record {records.Count + 1}: {e.Message}", e);
        }
        if (records.Count == 0) throw new InvalidDataException($"{Path.GetFileName(path)} is empty");
        list.Clear();
        list.AddRange(records);
    }
}
