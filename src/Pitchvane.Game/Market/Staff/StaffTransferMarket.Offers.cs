using static Pitchvane.Game.Mail;

namespace Pitchvane.Game;

/// <summary>Offers wait until the next decision, when everybody picks the best he has.</summary>
public static partial class StaffTransferMarket
{
    private const int daysOfPeace = 30;

    /// <summary>Files an offer. False when nobody listens: he is the user's and content, bound, bound higher, or just asked for.</summary>
    public static bool MakeOffer(Staff? offeree, StaffTransferOffer offer)
    {
        if (offeree is not { IsCaretaker: false, IsYourself: false }) return false;
        if (offeree._currentClub is { } club && club == MyClub && !IsOpenToOffers(offeree, club, offer._club)) return false;
        if (!ActiveOffers.TryGetValue(offeree._staffID, out var list))
            ActiveOffers[offeree._staffID] = list = new StaffOfferList { offeree = offeree };
        list.offers.Add(offer);
        return true;
    }

    private static bool IsOpenToOffers(Staff staff, Club club, Club? bidder) => !staff._retiring && staff.morale <= 75
        && staff.GetRemainingContractMonths() <= 12 && bidder?.GetClubRating() >= club.GetClubRating() - 1
        && !(requestsForMyStaff.TryGetValue(staff._staffID, out var day) && (DateManager.gameDate - day).Days < daysOfPeace);

    /// <summary>Settles every waiting offer: each staff member joins the club that offers most to him.</summary>
    public static void ProcessOffers()
    {
        ProcessOffersForMyStaff();
        foreach (var list in ActiveOffers.Values.ToArray())
        {
            if (list.offeree != null) Settle(list.offeree, list.offers);
        }
        ActiveOffers.Clear();
    }

    public static int GetStaffHireTermForAIClub(Staff staff, Club club, StaffType role)
    {
        var ahead = staff.GetRatingForRole(role) - club.GetClubRating();
        var draw = Rng.Next(1, 100);
        return ahead switch
        {
            > 4 => draw > 49 ? 4 : 3,
            > 2 => draw > 49 ? 3 : 2,
            >= 0 => 2,
            _ => draw > 39 ? 2 : 1,
        };
    }

    public static void InformMyClubIfNeeded(Club? joingingClub, bool anyBidsFromOurClub, Staff staff)
    {
        if (joingingClub != null && joingingClub == MyClub)
        {
            AgentWrites(MailType.ContractOfferAccepted, staff, 7, WantsAttention);
        }
        else if (anyBidsFromOurClub || HasHadBidAccepted(staff)) // his club may have agreed on a price with the user, too
        {
            AgentWrites(MailType.ContractRejectedOutBid, staff, 7, WantsAttention);
            ClearPlayerBid(staff);
        }
    }

    /// <summary>He has signed elsewhere: whoever made him an offer gets his money back and searches on.</summary>
    public static void NotifyActiveOffersOfStaffMovementWhenForceHiring(Staff forStaff)
    {
        if (!ActiveOffers.Remove(forStaff._staffID, out var list)) return;
        foreach (var offer in list.offers)
        {
            if (offer._club != forStaff._currentClub) Withdraw(offer, forStaff);
        }
    }

    /// <summary>With terms that nobody has talked about; false when it came to nothing.</summary>
    public static bool FileClubOffer(Staff staff, Club club, StaffSearchRequest? request, StaffType role, int wage, int fee) =>
        FileClubOffer(staff, club, new()
        {
            _linkedRequestID = request?._requestID ?? -1,
            _linkedRequest = request,
            role = role,
            _wageAmount = wage,
            _feeAmount = (int)Utils.RoundToSignificantFigure(fee),
        });

    /// <summary>Files an offer and puts the compensation aside; false when it came to nothing.</summary>
    public static bool FileClubOffer(Staff staff, Club club, StaffTransferOffer offer)
    {
        (offer._club, offer._clubID) = (club, club._clubID);
        if (!MakeOffer(staff, offer)) return false;
        club._financeController.WitholdTransferFunds(offer._feeAmount);
        return true;
    }

    /// <summary>Whom a club asked before the user came to it is not his business.</summary>
    public static void WithdrawOffersOf(Club club)
    {
        foreach (var (staffID, list) in ActiveOffers.ToArray())
        {
            if (list.offeree is not { } staff) continue;
            foreach (var offer in list.offers.FindAll(x => x._club == club)) Withdraw(offer, staff);
            list.offers.RemoveAll(x => x._club == club);
            if (list.offers.Count == 0) ActiveOffers.Remove(staffID);
        }
    }

    private static void AgentWrites(MailType kind, Staff staff, int expiry, int requiresAction) =>
        MailManager.AddMail(kind, Utils.GetAgentName(staff, false), expiry, 0, requiresAction, staff: staff);

    private static void Settle(Staff staff, List<StaffTransferOffer> offers)
    {
        var myBid = offers.Exists(x => x._club != null && x._club == MyClub);
        var best = FindBestOffer(staff, offers);
        foreach (var offer in offers)
        {
            if (offer != best) Withdraw(offer, staff);
        }
        if (best != null) Accept(staff, best, myBid);
        else if (myBid) InformMyClubIfNeeded(null, true, staff);
    }

    private static StaffTransferOffer? FindBestOffer(Staff staff, List<StaffTransferOffer> offers)
    {
        StaffTransferOffer? best = null;
        var bestValue = 0;
        foreach (var offer in offers)
        {
            if (!CanStillHire(offer) || offer._wageAmount < staff.GetMinimumWage()) continue;
            var value = (int)(GetAppeal(staff, offer) * offer._wageAmount);
            if (value > bestValue) (best, bestValue) = (offer, value);
        }
        return best;
    }

    /// <summary>The post is still free and the search still on.</summary>
    private static bool CanStillHire(StaffTransferOffer offer) => offer._club != null && !offer.isVoid
        && offer._linkedRequest?._stage != TransferStage.AwaitingDeletion && GetFreeSlot(offer) != StaffType.Max;

    /// <summary>The slot he would take; an assistant takes whichever is free.</summary>
    private static StaffType GetFreeSlot(StaffTransferOffer offer)
    {
        var staff = offer._club!._staffController.GetAllStaff();
        if (IsFree(offer.role)) return offer.role;
        var other = offer.role switch
        {
            StaffType.AssistantManager1 => StaffType.AssistantManager2,
            StaffType.AssistantManager2 => StaffType.AssistantManager1,
            _ => StaffType.Max,
        };
        return IsFree(other) ? other : StaffType.Max;

        bool IsFree(StaffType role) => role < StaffType.Max && !Staff.IsReal(staff[(int)role]);
    }

    /// <summary>What an offer means to him beside the money.</summary>
    private static float GetAppeal(Staff staff, StaffTransferOffer offer)
    {
        var club = offer._club!;
        var rating = staff.GetRatingForRole(offer.role);
        float appeal = 1;
        if (rating < 72)
        {
            if (staff._countryID == club._countryID) appeal = 1.2f;
            if (Utils.GetRegionFromCountry(staff._countryID) == Utils.GetRegionFromCountry(club._countryID)) appeal *= 1.05f;
        }
        // Until the autumn the table says little.
        int rank = DateManager.dayIndex <= 149 ? club._expectedRank : club._leagueRank;
        appeal *= 1 + Math.Max((rating - club.GetClubRating()) * 0.05f, 0);
        appeal *= Math.Max((9 - club.GetTier(true)) * 0.2f, 0.8f);
        appeal *= 1 + 4 / (Math.Max(rank, 1) * 1.5f) * 0.125f;
        if (offer._linkedRequest?._totalDays > 90) appeal *= Math.Max(1 + (offer._linkedRequest._totalDays - 90) * 0.005f, 1.3f);
        return appeal;
    }

    private static void Accept(Staff staff, StaffTransferOffer offer, bool myBid)
    {
        var club = offer._club!;
        var role = GetFreeSlot(offer);
        var term = offer.GetTerm() ?? GetStaffHireTermForAIClub(staff, club, offer.role);
        if (offer.promised is { } promised && club == MyClub) DataManager.CurrentUser!.managerInterviewConditions = promised;
        club._staffController.Hire(staff, offer._wageAmount, offer._feeAmount, term, offer._signingOnFee, role);
        if (offer.followers is { } followers) ManagersPeople.Bring(club, followers, term);
        InformMyClubIfNeeded(club, myBid, staff);
        // A club doesn't keep somebody so far below it: he learns.
        var clubRating = club.GetClubRating();
        if (club != MyClub && staff.GetRating() < clubRating - 6) staff.SetRating(clubRating - 4, role);
        if (offer._linkedRequest != null) RemoveSearchRequest(offer._linkedRequest);
    }

    /// <summary>The offer is off: the money set aside is free again, and the club searches on without him.</summary>
    private static void Withdraw(StaffTransferOffer offer, Staff staff)
    {
        offer._club?._financeController.ReleaseWitheldTransferFunds(offer._feeAmount);
        offer._linkedRequest?.SearchAgainWithout(staff);
    }
}
