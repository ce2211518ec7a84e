namespace Pitchvane.Game;

public static partial class TransferMarket
{
    [NotYet("lets every club look for the player it needs")]
    public static void ProcessSearches() { }
}
