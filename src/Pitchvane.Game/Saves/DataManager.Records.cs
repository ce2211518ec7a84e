using System.Collections;

namespace Pitchvane.Game;

/// <summary>The world's files: plain runs of records in the order of the lists.</summary>
public static partial class DataManager
{
    public const string clubsBinary = "ClubsBinary.pvx";
    public const string playersBinary = "PlayerBinary.pvx";
    public const string staffBinary = "StaffBinary.pvx";

    private const int RecordsAtOnce = 1000;

    private delegate T ReadRecord<T>(ref RecordReader reader);

    public static void WriteClubs(string path) => WriteRecords(path, Clubs, (x, writer) => x.Serialize(writer));

    public static void WritePlayers(string path) => WriteRecords(path, Players, (x, writer) => x.Serialize(writer));

    public static void WriteStaff(string path) => WriteRecords(path, Staffs, (x, writer) => x.Serialize(writer));

    public static IEnumerator ReadClubs(string path) => ReadRecords(path, ReadClub, Clubs);

    public static IEnumerator ReadPlayers(string path) => ReadRecords(path, ReadPlayer, Players);

    public static IEnumerator ReadStaff(string path) => ReadRecords(path, ReadStaffMember, Staffs);

    /// <summary>Reads a whole world, or leaves everything as it is.</summary>
    public static void ReadWorld(string clubsPath, string playersPath, string staffPath)
    {
        var clubs = ReadRecords(clubsPath, ReadClub);
        var players = ReadRecords(playersPath, ReadPlayer);
        var staff = ReadRecords(staffPath, ReadStaffMember);
        Replace(Clubs, clubs);
        Replace(Players, players);
        Replace(Staffs, staff);
    }

    /// <summary>Reads the packaged world with one of its two casts of people.</summary>
    public static void ReadDataSet(int cast) =>
        ReadWorld(Packaged(clubsBinary), Packaged($"DataSet{cast}/{playersBinary}"), Packaged($"DataSet{cast}/{staffBinary}"));

    private static string Packaged(string path) =>
        Assets.Locate(path) ?? throw new FileNotFoundException($"The game's files lack {path}");

    private static Club ReadClub(ref RecordReader reader)
    {
        var club = new Club();
        club.Deserialize(ref reader);
        CheckCountry(club._countryID);
        if (club._tier < 1) throw new InvalidDataException($"A club plays in division {club._tier}");
        return club;
    }

    private static Player ReadPlayer(ref RecordReader reader)
    {
        var player = new Player();
        player.Deserialize(ref reader);
        CheckCountry(player._countryID);
        return player;
    }

    private static Staff ReadStaffMember(ref RecordReader reader)
    {
        var staff = new Staff();
        staff.Deserialize(ref reader);
        CheckCountry(staff._countryID);
        if (staff._position >= StaffType.Max) throw new InvalidDataException($"Nobody's post is {staff._position}");
        return staff;
    }

    /// <summary>What no game ever wrote tells that a file is scrambled, or is another one.</summary>
    private static void CheckCountry(Country country)
    {
        if (country is < 0 or > Country.Max) throw new InvalidDataException($"{(int)country} is no country");
    }

    private static void WriteRecords<T>(string path, List<T> records, Action<T, RecordWriter> write)
    {
        var writer = new RecordWriter(1 << 22);
        foreach (var record in records) write(record, writer);
        Files.WriteBytes(path, writer.Bytes);
    }

    private static List<T> ReadRecords<T>(string path, ReadRecord<T> read)
    {
        List<T> records = [];
        LongWork.Finish(ReadRecords(path, read, records));
        return records;
    }

    private static IEnumerator ReadRecords<T>(string path, ReadRecord<T> read, List<T> records)
    {
        var file = Files.ReadBytes(path);
        if (file.Length == 0) throw new InvalidDataException($"{Path.GetFileName(path)} is empty");
        for (var index = 0; index < file.Length;)
        {
            index = ReadSome(path, file, index, read, records);
            yield return null;
        }
    }

    /// <summary>Returns where the next record begins.</summary>
    private static int ReadSome<T>(string path, byte[] file, int index, ReadRecord<T> read, List<T> records)
    {
        var reader = new RecordReader(file, index);
        try
        {
            for (var i = 0; i < RecordsAtOnce && reader.Left > 0; i++) records.Add(read(ref reader));
            return reader.Index;
        }
        catch (InvalidDataException e)
        {
            throw new InvalidDataException($"{Path.GetFileName(path)}, record {records.Count + 1}: {e.Message}", e);
        }
    }

    private static void Replace<T>(List<T> list, List<T> records)
    {
        list.Clear();
        list.AddRange(records);
    }
}
