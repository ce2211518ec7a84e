namespace Pitchvane.Game;

public static partial class TransferMarket
{
    public static bool loadComplete;

    [NotYet("writes the market's file")]
    public static bool Save() => true;

    [NotYet("reads the market of a save")]
    public static void Load(bool loadLocal, int saveSlot) => Load(saveSlot);

    [NotYet("reads the market's file")]
    public static void Load(int saveSlot) => loadComplete = true;
}
