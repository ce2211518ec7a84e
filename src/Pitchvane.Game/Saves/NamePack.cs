using System.Buffers.Binary;

namespace Pitchvane.Game;

/// <summary>
/// Names and looks of the whole world in one file, to be passed on. A pack comes from strangers: it is read to its last byte
/// before any of it counts, and what it brings is cleaned as if it had been typed.
/// </summary>
public sealed class NamePack
{
    private const int Sections = 5, LastKitStyle = 9;

    private readonly List<(short ID, string Name, int Look)> players = [], staff = [];
    private readonly List<(short ID, string Name, string Ground, sbyte Style, string First, string Second, string Third)> clubs = [];
    private readonly List<(string ID, string Name)> competitions = [];

    private NamePack(string name) => Name = name;

    public string Name { get; }

    public (int Clubs, int Players, int Staff) Counts => (clubs.Count, players.Count, staff.Count);

    /// <summary>Everything as it is called today. Of the staff only those known by name come along, and the user stays himself.</summary>
    public static byte[] Write(string name)
    {
        var title = new RecordPass();
        title.Text(ref name!);
        return
        [
            .. Section(title.Bytes.ToArray()),
            .. Section(Join(DataManager.Players, Player.SerializeEditorExportData)),
            .. Section(Join(DataManager.Staffs.Where(x => !x.IsYourself && StaffController.IsKeyRole(x.GetStaffRole(true))),
                StaffExport.SerializeEditorExportData)),
            .. Section(Join(DataManager.Clubs, Club.SerializeEditorExportData)),
            .. Section(CompetitionManager.SerialiseCompetitionNames()),
        ];
    }

    /// <summary>What is no pack, or not a whole one, ends in an <see cref="InvalidDataException"/>.</summary>
    public static NamePack Read(byte[] data)
    {
        var sections = Split(data);
        var pack = new NamePack(ReadTitle(sections[0]));
        for (var i = 0; i < sections[1].Length;)
        {
            i = Player.DeserializeEditorExportData(sections[1], i, out var id, out var name, out var look);
            pack.players.Add((id, Checked(name), look));
        }
        for (var i = 0; i < sections[2].Length;)
        {
            i = StaffExport.DeserializeEditorExportData(sections[2], i, out var id, out var name, out var look);
            pack.staff.Add((id, Checked(name), look));
        }
        for (var i = 0; i < sections[3].Length;)
        {
            i = Club.DeserializeEditorExportData(sections[3], i,
                out var id, out var name, out var ground, out var style, out var first, out var second, out var third);
            if (style is < 0 or > LastKitStyle) throw new InvalidDataException($"There is no kit style {style}");
            pack.clubs.Add((id, Checked(name), Checked(ground), style, CheckedColour(first), CheckedColour(second), CheckedColour(third)));
        }
        for (var i = 0; i < sections[4].Length;)
        {
            i = CompetitionManager.ReadCompetitionName(sections[4], i, out var id, out var name);
            pack.competitions.Add((id, Checked(name)));
        }
        return pack;
    }

    /// <summary>Whoever the pack doesn't know keeps his name, and so does every club that the user has made.</summary>
    public void Apply()
    {
        KeptNames.Follow(ApplyToPeople);
        foreach (var (id, name, ground, style, first, second, third) in clubs)
        {
            if (DataManager.GetClub(id) is not { } club || club.IsFoundedByUser) continue;
            (club._clubName, club._ground) = (Clean(name) ?? club._clubName, Clean(ground) ?? club._ground);
            (club._kitStyle, club._color1, club._color2, club._color3) = (style, first, second, third);
        }
        foreach (var (id, name) in competitions) CompetitionManager.SetCompetitionName(id, Clean(name));
        if (DataManager.UserMsgData() is { } story) story.NamePacksDownloaded++;
    }

    private void ApplyToPeople()
    {
        foreach (var (id, name, look) in players)
            if (DataManager.GetPlayer(id) is { } player)
                (player._playerName, player._avatarID) = (Clean(name) ?? player._playerName, Possible(look));
        foreach (var (id, name, look) in staff)
            if (DataManager.GetStaff(id) is { IsYourself: false } member)
                (member._name, member._avatarID) = (Clean(name) ?? member._name, Possible(look));
    }

    private static string? Clean(string name) => Renaming.Clean(name, Renaming.LongestInPack);

    private static byte[] Join<T>(IEnumerable<T> people, Func<T, byte[]> write)
    {
        var joined = new MemoryStream();
        foreach (var one in people) joined.Write(write(one));
        return joined.ToArray();
    }

    private static byte[] Section(byte[] content)
    {
        var section = new byte[4 + content.Length];
        BinaryPrimitives.WriteInt32LittleEndian(section, content.Length);
        content.CopyTo(section, 4);
        return section;
    }

    private static byte[][] Split(byte[] data)
    {
        var sections = new byte[Sections][];
        var index = 0;
        for (var i = 0; i < Sections; i++)
        {
            if (data.Length - index < 4) throw new InvalidDataException("The pack ends too early");
            var size = Math.Max(0, BinaryPrimitives.ReadInt32LittleEndian(data.AsSpan(index)));
            index += 4;
            if (size > data.Length - index) throw new InvalidDataException("The pack ends too early");
            sections[i] = data[index..(index += size)];
        }
        if (index < data.Length) throw new InvalidDataException("The pack goes on behind its end");
        return sections;
    }

    private static string ReadTitle(byte[] section)
    {
        if (section.Length == 0) return "";
        var title = "";
        new RecordPass(section).Text(ref title!);
        return Renaming.Clean(Checked(title)) ?? "";
    }

    /// <summary>Bytes that are no letters were read as a sign that nobody types.</summary>
    private static string Checked(string text) =>
        text.Contains('\uFFFD') ? throw new InvalidDataException("The pack holds something that is no text") : text;

    private static string CheckedColour(string hex) =>
        hex.Length == 6 && hex.All(char.IsAsciiHexDigit) ? hex.ToUpperInvariant() : throw new InvalidDataException($"{hex} is no colour");

    private static int Possible(int look) => Appearance.Unpack(look).Pack();
}
