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
            if (best?._club is { } bidder)
            {
                requestsForMyStaff[staffID] = DateManager.gameDate;
                var approach = new StaffApproach(staff, bidder, best._feeAmount, best._wageAmount, best._linkedRequest);
                if (DataManager.CurrentUser?.userRole == PVXUser.UserRole.Coach) joined = DirectorAnswers(approach, club);
                else approach.Write(MailType.StaffApproachRequest, Phrase.Plain(bidder._clubName), 14, 0, DecideNow);
            }
            // Nobody is kept waiting for the user's answer: who was not taken at once searches on.
            foreach (var offer in list.offers)
            {
                if (!joined || offer != best) Withdraw(offer, staff);
            }
        }
    }

    /// <summary>True when he lets him go and he goes, or he goes anyway.</summary>
    private static bool DirectorAnswers(StaffApproach approach, Club club)
    {
        var staff = approach.Staff;
        int bidder = approach.Bidder.GetClubRating(), own = club.GetClubRating(), rating = staff.GetRating();
        var sender = MailManager.GetFromMyClubAddress();
        var refuses = staff.morale >= 30 && rating >= own - 2 && !club._financeController.IsWeak
            && staff.GetRemainingContractDays() >= 150 && bidder < own + 6;
        approach.Write(refuses ? MailType.StaffApproachDirDenied : MailType.StaffApproachDirApp, sender, 5, 0, WantsAttention);
        if (!refuses) return approach.Grant();
        if (bidder <= rating + 4 && own + 4 >= rating) return false;
        if (staff.morale >= 35 && bidder <= rating + 6 && own + 5 >= rating)
        {
            approach.AskForBetterDeal();
            return false;
        }
        approach.Resign();
        return true;
    }
}
