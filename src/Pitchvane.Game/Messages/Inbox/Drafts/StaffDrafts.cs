using static Pitchvane.Game.Letter.Enclosure;
using static Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Game;

/// <summary>Who comes to the staff, who stays and who goes.</summary>
internal static class StaffDrafts
{
    public static readonly Draft[] Rows =
    [
        new(SaidInPassing)
        {
            Header = Phrase.Plain("{0}"),
            About = m => [Remark.GetHead(m)],
            Text = Phrase.Plain("{0}"),
            Says = m => [Remark.Of(m)?.GetMessage()],
        },
        new(ManagerStaffRecommend)
        {
            Header = "EH_Recommended{0}",
            About = m => [PostOf(m)],
            Says = m => [SigningDrafts.IsStillThere(m) ? m.StaffName : null, PostOf(m)],
            ShowsPerson = true,
        },
        new(MultipleStaffJobApply)
        {
            Header = "EH_{0}Vacancy",
            About = m => [PostOf(m)],
            Text = "E_StaffJobCandidates",
            Says = m => [PostOf(m)],
            Beside = StaffList,
        },
        new(StaffJobApply, StaffJobApply2) { Text = default(Phrase) },
        new(ManagerForceHire)
        {
            Header = "EH_{0}Hired",
            About = m => [PostOf(m.GetStaff())],
            Says = m => [PostOf(m.GetStaff()), m.StaffName],
            ShowsPerson = true,
        },
        new(StaffTransferComplete)
        {
            Header = "EH_{0}Joinsas{1}",
            About = m => [m.StaffName, PostOf(m.GetStaff())],
            Says = m => [m.StaffName],
            ShowsPerson = true,
        },
        new(StaffTransferBlocked, StaffTransferFailed) { Header = "EH_{0}ContractDealOff", Says = m => [m.StaffName], ShowsPerson = true },
        new(StaffOfferNo, StaffOfferAccepted) { Header = "EH_Approachfor{0}", Says = m => [m.StaffName], ShowsPerson = true },
        new(ManagerNoNewStaffDealRequest, ManagerStaffMemberNoGood) { Header = "EH_Re-{0}", Says = m => [m.StaffName], ShowsPerson = true },

        new(StaffApproachRequest)
        {
            Header = "EH_ClubWants",
            About = m => [m.StaffName, m.ClubName],
            Says = m => [m.StaffName, Fee(m)],
            ShowsPerson = true,
        },
        new(StaffApproachStaffRequest)
        {
            Header = "EH_ClubWants",
            About = m => [m.StaffName, m.ClubName],
            Says = m => [m.ClubName],
            ShowsPerson = true,
        },
        new(StaffApproachDirApp)
        {
            Header = "EH_ClubWants",
            About = m => [m.StaffName, m.ClubName],
            Says = m => [m.ClubName, m.StaffName, Fee(m)],
            ShowsPerson = true,
        },
        new(StaffApproachDirDenied) { Header = "EH_Approachfor{0}", Says = m => [m.ClubName, m.StaffName], ShowsPerson = true },
        new(StaffApproachStaffWillLeave) { Header = "EH_Approachfor{0}" },
        new(StaffApproachFailed)
        {
            Header = "EH_{0}Notinterestedinjoining{1}",
            About = m => [m.StaffName, m.ClubName],
            Says = m => [m.ClubName],
        },
        new(StaffApproachSuccess)
        {
            Header = "EH_{0}Hasjoined{1}",
            About = m => [m.StaffName, m.ClubName],
            Says = m => [m.StaffName, m.ClubName],
        },
        new(StaffResignsJoinsClub)
        {
            Header = "EH_{0}Hasjoined{1}",
            About = m => [m.StaffName, m.ClubName],
            Says = m => [m.StaffName, m.ClubName],
            ShowsPerson = true,
        },
        new(StaffApproachStaffResigns) { Header = "EH_Resignationof{0}", Says = m => [m.StaffName], ShowsPerson = true },
        new(StaffWantsBetterDeal)
            { Header = "EH_{0}ContractRequest", Text = "E_Staffwantsbetterdeal", Says = m => Wanted(m), ShowsPerson = true },
        new(StaffWantsDealDir) { Header = "EH_{0}ContractRequest", Says = m => [m.StaffName, .. Wanted(m)], ShowsPerson = true },

        new(InterimManagerReturns) { Header = "InterimManager", Says = m => [m.StaffName], ShowsPerson = true },
        new(AssistantManagerReturns) { Header = "EH_Re-{0}", Says = m => [m.StaffName], ShowsPerson = true },
        new(MediaReportsManagerInDemand) { Header = "EH_MediaReports", Says = m => [m.StaffName, m.ClubName], ShowsPerson = true },
        new(BoardConfInManager1, BoardConfInManager2) { Header = "EH_BoardConfidencein{0}", ShowsPerson = true },
        new(BoardSacksManager) { Header = "EH_ContractTermination-{0}", ShowsPerson = true },
        new(YouSackManagerBoardHappy, YouSackManagerBoardNotHappy) { Header = "EH_ContractTermination-{0}", Says = m => [m.StaffName] },
    ];

    private static string Fee(Mail mail) => Money(StaffBid.Of(mail).Fee);

    private static object?[] Wanted(Mail mail) => [Money(StaffBid.Of(mail).WageToStay), StaffBid.Of(mail).YearsToStay];

    /// <summary>The post that the mail is about.</summary>
    private static string PostOf(Mail mail) => Utils.GetRoleString(Post.Of(mail));

    private static string? PostOf(Staff? member) => member is null ? null : Utils.GetRoleString(member);
}
