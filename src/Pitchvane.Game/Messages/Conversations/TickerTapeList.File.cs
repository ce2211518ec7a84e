using System.Collections;

namespace Pitchvane.Game;

public static partial class TickerTapeList
{
    private const string FileName = "TickerMessage.txt";

    public static IEnumerator Save(string folder)
    {
        foreach (var entry in tickerMessages) entry.RefreshIds();
        return DataManager.WriteSideFile(folder + FileName, tickerMessages);
    }

    /// <summary>Reads the queue of a save; without a file it stays as it is. Throws when the file is damaged.</summary>
    public static void Load(string folder) =>
        tickerMessages = DataManager.ReadMessages<TickerTapeEntry>(folder + FileName, x => Enum.IsDefined(x.panelType)) ?? tickerMessages;
}
