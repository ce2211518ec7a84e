namespace Pitchvane.Game;

/// <summary>Offers wait for the end of the cycle; those for the user's players come before him at once.</summary>
public static partial class TransferMarket
{
    private const int leastDaysBeforeSale = 91, daysOfPeace = 30;

    public static void MakeOffer(Player offeree, PlayerTransferOffer offer)
    {
        if (offer._club is not { } bidder) return;
        if (bidder.GetClubRating() is <= 79 and var rating && offeree._overall > rating + 8) Log.Info("Have a Look");
        var isOurs = MyClub != null && offeree._currentClub == MyClub;
        if (s_activeOffers.TryGetValue(offeree._pID, out var list))
        {
            if (!isOurs) list.offers.Add(offer);
            return;
        }
        if (isOurs && DataManager.CurrentUser is { } user) BringBeforeUser(user, MyClub!, offeree, offer, bidder);
        else s_activeOffers[offeree._pID] = new PlayerOfferList { offeree = offeree, offers = [offer] };
    }

    public static bool HasOfferBeenMadeForPlayer(Player? player) => player != null && s_activeOffers.ContainsKey(player._pID);

    /// <summary>The user has decided, or let it lie.</summary>
    public static void OfferAnswered(Player player, Club? bidder, int fee)
    {
        s_activeOffers.Remove(player._pID);
        TalkAbout(player).answers.Add(new() { clubID = bidder?._clubID ?? 0, fee = fee, day = DateManager.gameDate });
    }

    /// <summary>
    /// For a month after an answer nobody asks again. For somebody who is up for sale others may, and the same club with a higher bid.
    /// </summary>
    private static bool IsAnswered(Player player, Club bidder, int fee) =>
        saleTalks.GetValueOrDefault(player._pID)?.answers.Exists(x => (DateManager.gameDate - x.day).Days < daysOfPeace
            && (!player.IsTransferListed() || (x.clubID == bidder._clubID && fee <= x.fee))) == true;

    private static SaleTalk TalkAbout(Player player)
    {
        if (!saleTalks.TryGetValue(player._pID, out var talk)) saleTalks[player._pID] = talk = new SaleTalk();
        return talk;
    }

    public static void ClearActiveOffers(bool endOfWindow)
    {
        if (endOfWindow)
        {
            foreach (var club in DataManager.Clubs) club._squadController.ResetTransferStates();
            s_activeOffers.Clear();
            return;
        }
        foreach (var (playerID, list) in s_activeOffers.ToArray())
            if (list.offeree?._currentClub == null || list.offeree._currentClub != MyClub) s_activeOffers.Remove(playerID);
    }

    /// <summary>The user comes to a club: whom it asked before is not his business, and who wants its men has to ask him.</summary>
    public static void ForgetOffersAt(Club club)
    {
        foreach (var (playerID, list) in s_activeOffers.ToArray())
        {
            list.offers.RemoveAll(x => x._club == club);
            if (list.offers.Count == 0 || list.offeree?._currentClub == club) s_activeOffers.Remove(playerID);
        }
    }

    /// <summary>The window closes: nobody looks for anybody any more.</summary>
    public static void WipeSearches()
    {
        foreach (var requests in s_searchRequests.Values) requests.Clear();
        s_activeOffers.Clear();
        saleTalks.Clear();
        s_IDIter = 0;
        _prevManagerRequests.Clear();
    }

    /// <summary>What the user's side asks back, by the kind of bidder.</summary>
    public static int GetTransferNegotiationPayement(Mail.MailType forMailType, int fullOffer, int offerType)
    {
        float factor = (forMailType, offerType) switch
        {
            (Mail.MailType.TransferOfferReceived1, 0) or (Mail.MailType.TransferOfferReceived2, 1) => 1.1f,
            (Mail.MailType.TransferOfferReceived1, 1) or (Mail.MailType.TransferOfferReceived2, 2) => 0.85f,
            (Mail.MailType.TransferOfferReceived1, 2) => 0.75f,
            (Mail.MailType.TransferOfferReceived1 or Mail.MailType.TransferOfferReceived2, _) => 0,
            _ => 1,
        };
        return TransferTalks.RoundTransferFee((int)(fullOffer * factor));
    }

    /// <summary>In money trouble the board takes a good offer although the user says no.</summary>
    public static bool AreBoardSellingPlayer(Club biddingClub, Player player, int offer, int wage)
    {
        if (MyClub?._financeController is not { } finance || player.IsOnLoan() || !TransferTalks.CanPay(biddingClub, offer)) return false;
        int threshold = finance.GetThreshold(), health = finance._financialHealth;
        var gain = offer / (float)player.GetGenericPlayerValuation();
        var sells = finance._balance < -2L * threshold && health >= 3
            ? gain > 3 || (gain > 1 && health == 5) || (gain > 1.2f && health >= 4)
            : finance._balance < -threshold && health >= 4 && (gain > 1.4f || (gain > 1.1f && health == 5));
        if (!sells) return false;
        if (DataManager.CurrentUser?.userRole == PVXUser.UserRole.Chairman)
        {
            MailManager.AddMail(Mail.MailType.TransferCompletedAdvisor, MailManager.GetFromMyClubAddress(), 7, 0, Mail.DecideNow,
                player, club: biddingClub, carries: new Bid(offer, wage));
            return true;
        }
        biddingClub._squadController.Hire(player, wage, offer, -1, -1);
        MailManager.AddMail(Mail.MailType.TransferCompletedBoard, MailManager.GetFromMyClubAddress(), 14, 0, Mail.WantsAttention,
            player, club: biddingClub, carries: new Bid(offer, wage));
        return true;
    }
}
