namespace Pitchvane.Game;

public static partial class TransferMarket
{
    [NotYet("files an offer, or brings it before the user")]
    public static void MakeOffer(Player offeree, PlayerTransferOffer offer) { }

    public static bool HasOfferBeenMadeForPlayer(Player? player) => player != null && s_activeOffers.ContainsKey(player._pID);

    [NotYet("settles who gets whom")]
    public static void ProcessOffers(bool endOfWindow) { }

    [NotYet("what the club bids")]
    public static int GetBidAmount(Player player, PlayerTransferOffer offer, int numBids) => 0;

    [NotYet("tells the user how his offer fared")]
    public static void InformMyClubIfNeeded(Club? oldClub, Club? joiningClub, Player player, PlayerTransferOffer? ourOffer,
        PlayerTransferOffer? winningOffer, int numBids)
    { }

    [NotYet("drops the offers that are settled")]
    public static void ClearActiveOffers(bool endOfWindow) { }

    [NotYet("ends all searches when the window closes")]
    public static void WipeSearches() { }

    [NotYet("the figure that the user's side asks back")]
    public static int GetTransferNegotiationPayement(Mail.MailType forMailType, int fullOffer, int offerType) => fullOffer;

    [NotYet("the board sells over the user's head")]
    public static bool AreBoardSellingPlayer(Club biddingClub, Player player, int offer, int wage) => false;
}
