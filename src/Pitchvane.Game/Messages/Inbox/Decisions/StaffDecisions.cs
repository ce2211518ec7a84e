using static Pitchvane.Game.Decisions;
using static Pitchvane.Game.Mail.MailType;
using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>Who comes to the staff, who stays and who goes.</summary>
internal static class StaffDecisions
{
    public static readonly Decision[] Rows =
    [
        new(ManagerStaffRecommend)
        {
            Left = mail => DataManager.CurrentUser is { userRole: PVXUser.UserRole.Chairman }
                ? Stays("UI_ChooseMyself", x => StaffTransferMarket.LeaveToUser(Post.Of(x)))(mail)
                : Stays("BackToInbox")(mail),
            Right = ViewProfile,
        },
        new(ManagerNoNewStaffDealRequest) { Left = Ends("Decline", SigningDecisions.ClearBid), Right = ViewProfile },
        new(StaffApproachRequest)
        {
            Left = Ends("RefusePermission", StaffRules.RefuseClub),
            Right = Ends("GrantPermission", StaffRules.Grant),
            IsAboutOurs = true,
        },
        new(StaffApproachStaffRequest)
        {
            Left = Ends("RefusePermission", StaffRules.RefuseStaff),
            Right = Ends("GrantPermission", StaffRules.Grant),
            IsAboutOurs = true,
        },
        new(StaffWantsBetterDeal, StaffWantsDealDir)
        {
            Left = Ends("Decline", StaffRules.RefuseBetterDeal),
            Right = Ends("AGREE", StaffRules.GrantBetterDeal),
            Changes = StaffRules.GetPriceOfBetterDeal,
            IsAboutOurs = true,
        },
        new(InterimManagerReturns) { Right = Leads("Staff", Destination.StaffRoom, mailWaits: true) },
        new(SaidInPassing)
        {
            Right = m => Remark.Of(m) is { } talk && Conversation.Of(talk) is { } said
                ? Visitor.FindDoors(said.Answers).FirstOrDefault() : null,
        },
        new(BoardConfInManager1) { Right = Ends("BackManager", BackManager) },
        new(BoardConfInManager2)
        {
            Right = m => DataManager.UserMsgData() is { NumManagerBackings: 0 } ? Ends("BackManager", BackManager)(m) : null,
        },
    ];

    /// <summary>What that costs is told first.</summary>
    private static void BackManager(Mail mail)
    {
        if (MyClub is { } club)
            PanelManager.ShowTickerTapeMessage(club, TickerTapePanelType.BackManagerBoard, "Decline", "BackManager", -1);
    }
}
