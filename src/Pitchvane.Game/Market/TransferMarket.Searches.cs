namespace Pitchvane.Game;

public static partial class TransferMarket
{
    /// <summary>Every club that needs a player looks around, and offers, asks or borrows.</summary>
    public static void ProcessSearches() => SearchPass.Run();
}
