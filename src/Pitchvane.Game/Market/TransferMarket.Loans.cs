namespace Pitchvane.Game;

public static partial class TransferMarket
{
    [NotYet("draws the month in which a loan ends")]
    public static int GetRandomLoanExpireMonth() => DateManager.GetEndOfSeasonDate().Month;

    [NotYet("a club asks to borrow a player of the user")]
    public static void SendLoanOfferForMyPlayer(Player? player, Club? fromClub) { }

    [NotYet("looks for clubs that would borrow a player of the user")]
    public static void FindLoanTargetsForPlayer(Player player, int delay) { }

    [NotYet("lends a prospect at the last moment")]
    public static void QuickLoanPlayer(Player player) { }

    [NotYet("a club offers the user a prospect on loan")]
    public static void FindLoaneeOffer() { }

    [NotYet("hands the free youngsters out")]
    public static void DistributeFreeYouth() { }
}
