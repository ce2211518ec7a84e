using static Pitchvane.Game.Mail;

namespace Pitchvane.Game;

/// <summary>Other clubs ask for the user's staff, and his staff hear of it.</summary>
internal static class StaffRules
{
    private const int GoodNews = 40;

    public static void Grant(Mail mail) => ApproachOf(mail)?.Grant();

    /// <summary>Whoever could do better asks the user himself; a coach's staff go straight to the point.</summary>
    public static void RefuseClub(Mail mail)
    {
        if (MyClub is not { } club || ApproachOf(mail) is not { } approach) return;
        int bidder = approach.Bidder.GetClubRating(), own = club.GetClubRating(), rating = approach.Staff.GetRating();
        var days = approach.Staff.GetRemainingContractDays();
        if (bidder <= rating + 4 && days >= 150 && rating <= own + 4) return;
        if (DataManager.CurrentUser?.userRole != PVXUser.UserRole.Coach)
            approach.Write(MailType.StaffApproachStaffRequest, Phrase.Plain(approach.Staff._name), 14, 1, DecideNow);
        else if (WillResign(approach) || rating > own + 5) approach.Resign();
        else if (days <= 399) approach.AskForBetterDeal();
    }

    public static void RefuseStaff(Mail mail)
    {
        if (ApproachOf(mail) is not { } approach) return;
        if (WillResign(approach)) approach.Resign();
        else approach.AskForBetterDeal();
    }

    public static void RefuseBetterDeal(Mail mail)
    {
        if (ApproachOf(mail) is not { Staff: { _currentClub: { } club } staff } approach) return;
        var isBigger = approach.Bidder.GetClubRating() >= club.GetClubRating() - 5;
        if (staff.morale < 50 && isBigger)
        {
            approach.Resign();
        }
        else if (staff.morale > 50 || !isBigger)
        {
            approach.Write(MailType.StaffApproachStaffWillLeave, Phrase.Plain(staff._name), 14, 1, Done);
            MoraleManager.UpdateStaffMoraleAfterRefusedTransferOrContract(staff);
            staff.SetWontRenewContract();
        }
    }

    public static void GrantBetterDeal(Mail mail)
    {
        if (mail.GetStaff() is not { } staff) return;
        staff._wage = StaffBid.Of(mail).WageToStay;
        staff.ExtendContract(StaffBid.Of(mail).YearsToStay, -1);
        MoraleManager.AdjustSTaffMorale(staff, GoodNews);
    }

    public static PurseChange GetPriceOfBetterDeal(Mail mail) => mail.GetStaff() is { } staff
        ? staff.GetPriceOfSigning(StaffBid.Of(mail).WageToStay, StaffBid.Of(mail).YearsToStay)
        : default;

    private static bool WillResign(StaffApproach approach) => approach.Staff.morale < 35 || approach.Staff.GetRemainingContractDays() < 120
        || approach.Bidder.GetClubRating() > approach.Staff.GetRating() + 6;

    private static StaffApproach? ApproachOf(Mail mail) => mail.GetStaff() is { } staff && mail.GetClub() is { } bidder
        ? new(staff, bidder, StaffBid.Of(mail).Fee, StaffBid.Of(mail).Wage)
        : null;
}
