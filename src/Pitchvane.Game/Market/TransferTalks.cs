namespace Pitchvane.Game;

/// <summary>What both sides of a transfer reckon with, on the screen and behind the scenes.</summary>
public static class TransferTalks
{
    /// <summary>By offer type: the part of his full offer with which a bidder opens.</summary>
    private static readonly float[] openings = [0.6f, 0.7f, 0.8f, 0.9f];

    public static int RoundTransferFee(int transferFee) => (int)Utils.RoundToSignificantFigure(transferFee);

    /// <summary>So much of a fee as the bidder has left for fees. Whoever is up for sale costs his price, and nobody pays more.</summary>
    public static int Limit(Player player, Club bidder, int fee)
    {
        var most = GetMeans(bidder);
        if (player.IsTransferListed()) most = Math.Min(most, player.AskingPrice);
        return fee <= most ? fee : RoundDown(most);
    }

    public static bool CanPay(Club bidder, int fee) => fee <= GetMeans(bidder);

    /// <summary>To a round sum that is not higher.</summary>
    public static int RoundDown(int amount)
    {
        var rounded = RoundTransferFee(amount);
        return Math.Max(rounded <= amount ? rounded : rounded - Utils.GetSignificantFigureInterval(rounded, goingUp: false), 0);
    }

    /// <summary>The better the player for his club, the more a bidder has in hand, and the longer he keeps at it.</summary>
    public static int GetInitialOffer(Player player, Club bidder, int fullOffer, int offerType, out int actualFullOffer, out int maxBids)
    {
        maxBids = GetLead(player, bidder) switch { > 4 => Rng.Next(3, 5), > 0 => Rng.Next(2, 4), _ => Rng.Next(1, 3) };
        actualFullOffer = GetFullOffer(player, bidder, fullOffer);
        return GetOpening(actualFullOffer, offerType);
    }

    /// <summary>A letter's first bid. What it names is what the talks begin with, however long it lies there.</summary>
    public static Bid MakeBid(Player player, Club bidder, int fee, int wage)
    {
        var bid = new Bid(fee, wage, OfferType: Rng.Next(0, 4));
        return bid with { Opening = GetOpening(player, bidder, bid) };
    }

    /// <summary>Letters of older saves don't keep theirs.</summary>
    public static int GetOpening(Player player, Club bidder, Bid bid) =>
        bid.Opening > 0 ? bid.Opening : GetOpening(GetFullOffer(player, bidder, bid.Fee), bid.OfferType);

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

    /// <summary>A price that stands on the list is no matter of taste.</summary>
    private static int GetFullOffer(Player player, Club bidder, int fullOffer)
    {
        var interest = player.IsTransferListed() ? 1 : GetLead(player, bidder) switch { > 4 => 1.25f, > 0 => 1, _ => 0.8f };
        return Limit(player, bidder, (int)Utils.RoundToSignificantFigure(fullOffer * interest));
    }

    private static int GetMeans(Club club) => club._financeController.GetRemainingTransferBudget(excludeWitheld: true);

    private static int GetOpening(int actualFullOffer, int offerType) =>
        (int)Utils.RoundToSignificantFigure(openings[Math.Clamp(offerType, 0, 3)] * actualFullOffer);
}
