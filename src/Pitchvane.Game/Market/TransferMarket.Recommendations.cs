namespace Pitchvane.Game;

public static partial class TransferMarket
{
    [NotYet("the overseas scout names a player")]
    public static void RecommendOverseasPlayer() { }

    [NotYet("the under-23 manager names a player")]
    public static void FindU23PlayerToRecommend(bool inTransferWindow) { }

    [NotYet("the head scout names a youngster")]
    public static void FindYouthPlayerToRecommend() { }
}
