namespace Pitchvane.Game;

public static partial class TickerTapeList
{
    private const string FileName = "TickerMessage.txt";

    /// <summary>Set when a load has come to its end.</summary>
    public static bool loadComplete;

    /// <summary>Set with it when the conversations could not be had.</summary>
    public static bool loadFailed;

    /// <summary>False when the file could not be written.</summary>
    public static bool Save()
    {
        foreach (var entry in tickerMessages) entry.RefreshIds();
        var written = false;
        DataManager.WriteDataFile(FileName, DataManager.ToJSON(tickerMessages), ok => written = ok);
        return written;
    }

    public static void Load(bool loadLocal, int saveSlot)
    {
        loadFailed = false;
        CloudDataManager.ReadSaveFile(loadLocal, saveSlot, FileName, Load, GiveUpLoading);
    }

    /// <summary>Reads the queue of the current save; without a file it stays as it is. Throws when the file is damaged.</summary>
    public static void Load(int saveSlot)
    {
        if (DataManager.ReadSideFile<List<TickerTapeEntry>>(FileName) is { } saved)
        {
            saved.RemoveAll(x => x == null);
            tickerMessages = saved;
        }
        loadComplete = true;
    }

    private static void GiveUpLoading() => loadFailed = loadComplete = true;
}
