namespace Pitchvane.Game;

public static partial class TickerTapeList
{
    private const string FileName = "TickerMessage.txt";

    public static bool loadComplete;

    /// <summary>False when the file could not be written.</summary>
    public static bool Save()
    {
        foreach (var entry in tickerMessages) entry.RefreshIds();
        var written = false;
        DataManager.WriteDataFile(FileName, DataManager.ToJSON(tickerMessages), ok => written = ok);
        return written;
    }

    /// <summary>Reads the file of the current save folder; without one the queue stays as it is.</summary>
    public static void Load()
    {
        tickerMessages = DataManager.ReadSideFile<List<TickerTapeEntry>>(FileName) ?? tickerMessages;
        loadComplete = true;
    }
}
