namespace Pitchvane.Game;

public static partial class TransferMarket
{
    [NotYet("finds a club that takes the player at once")]
    public static bool FindImmediateBuyersForPlayer(Player player, int valuation, bool sellByBoard) => false;

    [NotYet("what a club would pay at once")]
    public static bool GetImmediateBuyerOffer(Player player, int valuation, bool sellByBoard, Club offerClub, float transferWindoScalar,
        out int fullOffer, out int wageOffer)
    {
        fullOffer = wageOffer = 0;
        return false;
    }

    [NotYet("the director deals with an offer himself")]
    public static bool HandleTransferForManagerRole(Player offeree, Club offerClub, int fullOffer, int offerWage, int genericValuation) =>
        false;
}
