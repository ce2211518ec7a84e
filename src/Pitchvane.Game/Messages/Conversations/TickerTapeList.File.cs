namespace Pitchvane.Game;

public static partial class TickerTapeList
{
    public const string FileName = "TickerMessage.txt";

    /// <summary>What its file says.</summary>
    public static string Describe()
    {
        List<TickerTapeEntry> entries = [.. Unanswered, .. tickerMessages];
        foreach (var entry in entries) entry.RefreshIds();
        return DataManager.ToJSON(entries);
    }

    /// <summary>Reads the queue of a save; without a file it stays as it is. Throws when the file is damaged.</summary>
    public static void Load(string folder) =>
        tickerMessages = DataManager.ReadMessages<TickerTapeEntry>(folder + FileName, x => Enum.IsDefined(x.panelType)) ?? tickerMessages;
}
