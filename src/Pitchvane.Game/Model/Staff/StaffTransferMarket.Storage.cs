/*
 * Reports the market as saved or loaded at once, without using the slot.
 */
namespace Pitchvane.Game;

public static partial class StaffTransferMarket
{
    [NotYet("the staff market's file")]
    public static bool Save() => true;

    /// <summary>
    /// Sets loadComplete before returning, so code that waits on the flag can go on immediately.
    /// </summary>
    [NotYet("reading the staff market back")]
    public static void Load(bool loadLocal, int saveSlot) => loadComplete = true;

    [NotYet("reading the staff market back")]
    public static void Load(int saveSlot) => loadComplete = true;
}
