namespace Pitchvane.Game;

/// <summary>What both sides of a transfer reckon with, on the screen and behind the scenes.</summary>
public static class TransferTalks
{
    /// <summary>By offer type: the part of his full offer with which a bidder opens.</summary>
    private static readonly float[] openings = [0.6f, 0.7f, 0.8f, 0.9f];

    public static int RoundTransferFee(int transferFee) => (int)Utils.RoundToSignificantFigure(transferFee);

    /// <summary>The better the player for his club, the more a bidder has in hand, and the longer he keeps at it.</summary>
    public static int GetInitialOffer(Player player, Club bidder, int fullOffer, int offerType, out int actualFullOffer, out int maxBids)
    {
        var lead = GetLead(player, bidder);
        maxBids = lead > 4 ? Rng.Next(3, 5) : lead > 0 ? Rng.Next(2, 4) : Rng.Next(1, 3);
        actualFullOffer = GetFullOffer(lead, fullOffer);
        return GetOpening(actualFullOffer, offerType);
    }

    /// <summary>The same opening, for somebody who only wants to name it.</summary>
    public static int GetOpening(Player player, Club bidder, int fullOffer, int offerType) =>
        GetOpening(GetFullOffer(GetLead(player, bidder), fullOffer), offerType);

    /// <summary>Where the talks end when the seller keeps saying no.</summary>
    public static int GetFinalOfferBasedOnInitialOfferAndRandomBids(Player player, Club bidder, int fullOffer, int offerType)
    {
        var offer = GetInitialOffer(player, bidder, fullOffer, offerType, out var actualFullOffer, out var maxBids);
        var step = (actualFullOffer - offer) / maxBids;
        var chance = 50 + 30 / (offerType + 1);
        for (; maxBids > 0 && Rng.Next(0, 100) < chance; maxBids--) offer += step;
        return (int)Utils.RoundToSignificantFigure(offer);
    }

    /// <summary>The wage for which a player of the user's would go. A happy one asks for more.</summary>
    public static float GetPlayerAcceptedWage(Player player) =>
        Math.Max(player._wage * 0.4f * (player._morale + 15) / 100, player.GetMinimumWage() * 0.8f);

    /// <summary>A club takes the user's offer; now it is up to the player.</summary>
    public static void SendAcceptableOffer(Player player, int offer, bool firstBid)
    {
        var agent = Utils.GetAgentName(player, false);
        var listens = player.GetApproachResponsForRole(MyClub) != Player.ClubApproachResponse.NotInterested;
        if (listens)
        {
            MailManager.AddMail(Mail.MailType.ContractOfferInterested, agent, 3, 0, Mail.WantsAttention, player, carries: new Bid(offer));
        }
        else
        {
            MailManager.AddMail(Mail.MailType.NewContractOfferRejected, agent, 7, 0, Mail.Done, player);
            MailManager.AddMail(Mail.MailType.YourTransferFailed, MailManager.GetFromMyClubAddress(), 7, 0, Mail.Done, player);
        }
        TransferMarket.PlayerTransferBidMade(player, offer, listens, firstBid);
    }

    /// <summary>The last day of a month, so many months on.</summary>
    public static DateTime GetLoanEndDate(int loanLengthInMonths)
    {
        var today = DateManager.gameDate;
        return new DateTime(today.Year, today.Month, DateTime.DaysInMonth(today.Year, today.Month)).AddMonths(loanLengthInMonths);
    }

    private static int GetLead(Player player, Club bidder) => player.GetRoundedOverallRating() - bidder.GetClubRating();

    private static int GetFullOffer(int lead, int fullOffer) =>
        (int)Utils.RoundToSignificantFigure(fullOffer * (lead > 4 ? 1.25f : lead > 0 ? 1 : 0.8f));

    private static int GetOpening(int actualFullOffer, int offerType) =>
        (int)Utils.RoundToSignificantFigure(openings[Math.Clamp(offerType, 0, 3)] * actualFullOffer);
}
