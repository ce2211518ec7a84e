namespace Pitchvane.Game;

public static partial class TickerTapeList
{
    public const string FileName = "TickerMessage.txt";

    /// <summary>What its file says.</summary>
    public static string Describe()
    {
        foreach (var entry in tickerMessages) entry.RefreshIds();
        return DataManager.ToJSON(tickerMessages);
    }

    /// <summary>Reads the queue of a save; without a file it stays as it is. Throws when the file is damaged.</summary>
    public static void Load(string folder) =>
        tickerMessages = DataManager.ReadMessages<TickerTapeEntry>(folder + FileName, x => Enum.IsDefined(x.panelType)) ?? tickerMessages;
}
