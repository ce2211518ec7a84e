using static Pitchvane.Game.Mail;

namespace Pitchvane.Game;

/// <summary>Offers for the user's own staff: he answers them by mail, a coach's director answers them for him.</summary>
public static partial class StaffTransferMarket
{
    public static void ProcessOffersForMyStaff()
    {
        if (MyClub is not { } club) return;
        foreach (var (staffID, list) in ActiveOffers.ToArray())
        {
            if (list.offeree is not { } staff || staff._currentClub != club) continue;
            ActiveOffers.Remove(staffID);
            var best = list.offers.MaxBy(x => x._feeAmount);
            var joined = false;
            if (best?._club != null)
            {
                if (DataManager.CurrentUser?.userRole == PVXUser.UserRole.Coach) joined = DirectorAnswers(staff, club, best);
                else Write(MailType.StaffApproachRequest, Phrase.Plain(best._club._clubName), 14, 0, DecideNow, staff, best);
            }
            // Nobody is kept waiting for the user's answer: who was not taken at once searches on.
            foreach (var offer in list.offers)
            {
                if (!joined || offer != best) Withdraw(offer, staff);
            }
        }
    }

    /// <summary>True when he lets him go and he goes, or he goes anyway.</summary>
    private static bool DirectorAnswers(Staff staff, Club club, StaffTransferOffer offer)
    {
        int bidder = offer._club!.GetClubRating(), own = club.GetClubRating(), rating = staff.GetRating();
        var days = staff.GetRemainingContractDays();
        var sender = MailManager.GetFromMyClubAddress();
        var refuses = staff.morale >= 30 && rating >= own - 2 && club._financeController._financialHealth <= 3 && days >= 150
            && bidder < own + 6;
        if (!refuses)
        {
            Write(MailType.StaffApproachDirApp, sender, 5, 0, WantsAttention, staff, offer);
            if (offer._wageAmount >= Math.Max(staff._wage * 0.7f * (staff.morale + 30) / 100, staff.GetMinimumWage()))
            {
                Write(MailType.StaffApproachSuccess, sender, 14, 1, WantsAttention, staff, offer);
                JoinBidder(staff, offer);
                return true;
            }
            Write(MailType.StaffApproachFailed, Phrase.Plain(staff._name), 14, 1, WantsAttention, staff, offer);
            return false;
        }

        Write(MailType.StaffApproachDirDenied, sender, 5, 0, WantsAttention, staff, offer);
        if (bidder <= rating + 4 && own + 4 >= rating) return false;
        if (staff.morale >= 35 && bidder <= rating + 6 && own + 5 >= rating)
        {
            var wanted = (int)Utils.RoundToSignificantFigure((1 + Rng.Next(2, 7) / 10f) * staff._wage);
            Write(MailType.StaffWantsDealDir, sender, 7, 1, DecideNow, staff, offer, wanted, 1);
            return false;
        }
        MailManager.AddMail(MailType.StaffApproachStaffResigns, sender, 7, 1, WantsAttention, staff: staff);
        Write(MailType.StaffResignsJoinsClub, sender, 7, 2, WantsAttention, staff, offer);
        JoinBidder(staff, offer);
        return true;
    }

    /// <summary>He goes in the role he has; a search for another one goes on.</summary>
    private static void JoinBidder(Staff staff, StaffTransferOffer offer)
    {
        offer._club!._staffController.Hire(staff, offer._wageAmount, offer._feeAmount, AgentTerms.GetRandomAgentTerm(staff), -1,
            StaffType.Max);
        offer._linkedRequest?.SearchAgainWithout(staff);
    }

    private static void Write(MailType kind, Phrase sender, int expiry, int delay, int requiresAction, Staff staff,
        StaffTransferOffer offer, int value3 = 0, int value4 = 0) =>
        MailManager.AddMail(kind, sender, expiry, delay, requiresAction, staff: staff, club: offer._club, value1: offer._feeAmount,
            value2: offer._wageAmount, value3: value3, value4: value4);
}
