namespace Pitchvane.Game;

public static partial class TickerTapeList
{
    private const string FileName = "TickerMessage.txt";

    /// <summary>False when the file could not be written.</summary>
    public static bool Save()
    {
        foreach (var entry in tickerMessages) entry.RefreshIds();
        return DataManager.WriteSideFile(FileName, tickerMessages);
    }

    /// <summary>Reads the queue of the current save; without a file it stays as it is. Throws when the file is damaged.</summary>
    public static void Load() =>
        tickerMessages = DataManager.ReadMessages<TickerTapeEntry>(FileName, x => Enum.IsDefined(x.panelType)) ?? tickerMessages;
}
