using static Pitchvane.Game.Player;

namespace Pitchvane.Game;

/// <summary>A player is put up for sale, and clubs offer for him at once.</summary>
public static partial class TransferMarket
{
    private const int mostQuickOffers = 3;

    public readonly record struct ImmediateOffer(Club club, int fullOffer, int wageOffer);

    public static bool FindImmediateBuyersForPlayer(Player player, int valuation, bool sellByBoard)
    {
        if (DataManager.CurrentUser is not { } user) return false;
        // Early in a window clubs needn't have all the money yet.
        var scalar = Math.Min(1.25f - 0.02f * GetDaysLeftOfTransferWindow(), 1);
        List<ImmediateOffer> offers = [];
        var reach = sellByBoard ? 2 : 6;
        foreach (var request in s_searchRequests.GetValueOrDefault(player._position) ?? [])
        {
            if (request._requestee is { } club && club != MyClub && CanSign(club)
                && Math.Abs(club.GetClubAttractiveness() - player.GetRoundedOverallRating()) <= reach) Ask(club);
        }
        if (offers.Count == 0 && player.GetRoundedOverallRating() > 85)
        {
            foreach (var club in DataManager.Clubs)
                if (club != MyClub && club.GetClubRating() < player.GetRoundedOverallRating() && CanSign(club) && CouldUse(club, player)
                    && player.GetApproachResponsForRole(club) == ClubApproachResponse.Interested) Ask(club);
        }
        if (offers.Count == 0) return false;
        offers = [.. offers.OrderByDescending(x => x.fullOffer)];
        var (buyer, fee, wage) = offers[0];
        if (sellByBoard) SellByBoard(player, buyer, fee, wage);
        else if (user.InBoardroom || !HandleTransferForManagerRole(player, buyer, fee, wage, valuation)) MailOffers(player, offers);
        return true;

        bool CanSign(Club club) => club.CanClubSignPlayer(player) == Utils.ForeignPlayerPolicy.NoRestriction;

        void Ask(Club club)
        {
            if (GetImmediateBuyerOffer(player, valuation, sellByBoard, club, scalar, out var fullOffer, out var wageOffer)
                && (sellByBoard || (fullOffer >= user.transferOfferCutOffVal * valuation && !IsAnswered(player, club, fullOffer))))
                offers.Add(new ImmediateOffer(club, fullOffer, wageOffer));
        }
    }

    /// <summary>What a club would pay, and whether it can: never more than is asked, nor than it has.</summary>
    public static bool GetImmediateBuyerOffer(Player player, int valuation, bool sellByBoard, Club offerClub, float transferWindoScalar,
        out int fullOffer, out int wageOffer)
    {
        var fee = Utils.RoundToSignificantFigure((int)(Rng.Next(0.7f, 0.9f) * player.GetBaseValueToClub(offerClub)));
        if (valuation < fee) fee = Utils.RoundToSignificantFigure(Rng.Next(0.9f, 1.2f) * valuation);
        var full = Math.Min((int)Utils.RoundToSignificantFigure(fee * GetHaste(player, sellByBoard)), valuation);
        fullOffer = TransferTalks.Limit(player, offerClub, full);
        wageOffer = player.GetWageEstimateForClub(offerClub, false);
        var finance = offerClub._financeController;
        return finance.GetRemainingWageBudget(false) >= (int)(wageOffer * transferWindoScalar)
            && (int)(full * transferWindoScalar) < finance.GetRemainingTransferBudget(true);
    }

    /// <summary>A director may close the deal himself; false leaves it to the user.</summary>
    public static bool HandleTransferForManagerRole(Player offeree, Club offerClub, int fullOffer, int offerWage, int genericValuation)
    {
        var offerType = Rng.Next(0, 4);
        if (DataManager.UserMsgData()?.WillClubLetPlayerManagerHandleTransaction() == true)
        {
            if (DataManager.CurrentUser?.userRole == PVXUser.UserRole.Manager) return false;
            var opening = TransferTalks.GetInitialOffer(offeree, offerClub, fullOffer, offerType, out _, out _);
            MailManager.AddMail(Mail.MailType.TransferOfferDirectorAsk, MailManager.GetFromMyClubAddress(), 7, 0, Mail.DecideNow,
                offeree, club: offerClub, carries: new Bid(fullOffer, offerWage, offerType, opening));
            return true;
        }
        var final = TransferTalks.GetFinalOfferBasedOnInitialOfferAndRandomBids(offeree, offerClub, fullOffer, offerType);
        var worth = (int)(offeree.GetValuationModifierForManagerMode() * genericValuation);
        if (final >= worth)
        {
            Tell(Mail.MailType.TransferOfferDirectorSold, Mail.WantsAttention);
            offerClub._squadController.Hire(offeree, offerWage, final, -1, -1);
            Tell(Mail.MailType.TransferCompleted, Mail.Done);
        }
        else if (final > 0.9f * worth) Tell(Mail.MailType.TransferOfferDirectorNotSold, Mail.WantsAttention);
        return true;

        void Tell(Mail.MailType kind, int requiresAction) => MailManager.AddMail(kind, MailManager.GetFromMyClubAddress(), 3, 0,
            requiresAction, offeree, club: offerClub, carries: new Bid(final));
    }

    /// <summary>The part of his price that a player fetches who has to go: least when his contract ends, or when he is new.</summary>
    private static float GetHaste(Player player, bool sellByBoard)
    {
        if (sellByBoard) return 0.7f;
        var months = player.GetRemainingContractMonths();
        if (months <= 12) return Math.Clamp((player.GetRoundedOverallRating() - 60) / 50f + months / 20f, 0.4f, 1.25f);
        return player.GetTimeInJob() switch { < 260 => 0.2f, < 430 => 0.6f, _ => 1 };
    }

    /// <summary>At most one man in the squad is better in his position.</summary>
    private static bool CouldUse(Club club, Player player)
    {
        var better = 0;
        foreach (var other in club._squadController._allPlayers)
            if (other._position == player._position && other.GetRoundedOverallRating() > player.GetRoundedOverallRating()) better++;
        return better <= 1;
    }

    private static void MailOffers(Player player, List<ImmediateOffer> offers)
    {
        var expiring = player.GetRemainingContractMonths() <= 7;
        foreach (var (club, fee, wage) in offers.Take(mostQuickOffers))
            MailManager.AddMail(expiring ? Mail.MailType.OfferWithNoFee : Mail.MailType.TransferOfferReceived1,
                Mail.GetManagerAtClubAddressLine(club), 7, 0, Mail.DecideNow, player, club: club,
                carries: expiring ? new Bid(fee, wage) : TransferTalks.MakeBid(player, club, fee, wage));
    }
}
