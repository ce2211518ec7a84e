using System.Buffers.Binary;
using System.Text;

namespace Pitchvane.Game;

/// <summary>All clips that ship with the game, by what is seen in them.</summary>
public sealed partial class HighlightsDB
{
    public const string Folder = "KRB/HDB/";

    private const int NameLength = 5, EntryLength = 8;

    public readonly HightLightOutcome[] outcomes = new HightLightOutcome[(int)Outcome.Count];

    /// <summary>Without its file the database is empty, and matches show no clips.</summary>
    public static HighlightsDB Load()
    {
        var file = Assets.Read(Folder + "HDB");
        if (file.Error is { } error) Log.Warning(error);
        return Read(file.Bytes);
    }

    public static HighlightsDB Read(ReadOnlySpan<byte> data)
    {
        var db = new HighlightsDB();
        for (var i = 0; i < db.outcomes.Length; i++) db.outcomes[i] = ReadOutcomeData(ref data);
        return db;
    }

    /// <summary>In the order of the file; a filter of nothing matches nothing.</summary>
    public List<THDBEntry> Search(Outcome o, Action a, BuildUp bu, Quality q) =>
        o is < 0 or >= Outcome.Count ? []
            : [.. outcomes[(int)o].entries.Where(x => (x.Quality & q) != 0 && (x.Action & a) != 0 && (x.BuildUp & bu) != 0)];

    private static HightLightOutcome ReadOutcomeData(ref ReadOnlySpan<byte> data)
    {
        if (data.Length < sizeof(int)) return new([]);
        var count = BinaryPrimitives.ReadInt32LittleEndian(data);
        data = data[sizeof(int)..];
        var entries = new THDBEntry[Math.Clamp(count, 0, data.Length / EntryLength)];
        for (var i = 0; i < entries.Length; i++, data = data[EntryLength..])
            entries[i] = new(Encoding.ASCII.GetString(data[..NameLength]), data[NameLength], data[NameLength + 1], data[NameLength + 2]);
        return new(entries);
    }

    public readonly record struct HightLightOutcome(THDBEntry[] entries)
    {
        public int entryCount => entries.Length;
    }

    /// <summary>One clip. Action and build-up are the numbers of a bit, the quality is a set of them.</summary>
    public readonly record struct THDBEntry(string sName, byte iAction, byte iBuildUp, byte iQuality)
    {
        public Action Action => (Action)(byte)(1 << iAction);

        public BuildUp BuildUp => (BuildUp)(byte)(1 << iBuildUp);

        public Quality Quality => (Quality)iQuality;
    }
}
