using static Pitchvane.Game.FrontPage;
using static Pitchvane.Game.Newspaper;
using static Pitchvane.Game.Newspaper.NewsPaperHeadline;
using static Pitchvane.Game.Newspaper.Subject;

namespace Pitchvane.Game;

/// <summary>News of the user himself: his jobs, his contracts and what he says in public.</summary>
internal static class PagesOfYou
{
    private static readonly Wording welcome = ByJob(
        Say("NewsSubTextYouAppointednew", You, OurClub, Number), Say("NewsSubTextNewManagerAppointment3", OurClub, You, Number),
        Say("NewsSubTextNewHCAppointment", OurClub, You, Number));

    /// <summary>Whoever has had a club before is no new face.</summary>
    private static Wording ByCareer(Wording newcomer, Wording known) =>
        page => (User._playerClubRecords.Count == 0 ? newcomer : known)(page);

    private static readonly Wording
        goodbye = Say("NewsQuoteContractExpired", You, TheClub),
        fansSingAgainstYou = OneOf(
            Say("NewsSubFansWantYouSacked", OurClub, You), Say("NewsSubFansWantYouSacked2", OurClub, You),
            Say("NewsSubFansWantYouSacked3", OurClub, You), Say("NewsSubFansWantYouSacked4", OurClub, You)),
        fanAgainstYou = OneOf(
            Say("NewsQuoteFansWantYouSacked", You, OurClub), Say("NewsQuoteFansWantYouSacked2", You, OurClub),
            Say("NewsQuoteFansWantYouSacked3", You, OurClub), Say("NewsQuoteFansWantYouSacked4", You, OurClub));

    public static readonly Dictionary<NewsPaperHeadline, FrontPage> Rows = new()
    {
        [YouAppointed] = new(
            ByCareer(ByJob(Say("NewsHeadlineYouAppointed"), Say("NewsHeadlineNewManagerAppointment3"), Say("NewsHeadlineNewHeadCoach")),
                Say("NewsHeadlineYouAppointedAgain", You)),
            page => (MyClub!.IsCustomClub() ? Say("NewsSubTextYouAppointedCreatedClub", You, OurClub)
                : ByCareer(welcome, Say("NewsSubTextYouAppointedAgain", You, OurClub, Number)))(page),
            ByCareer(Say("NewsQuoteYouAppointed", You, OurClub), Say("NewsQuoteYouAppointedAgain", You, OurClub))),
        [YouAppointedNeg] = new(
            ByJob(Say("NewsHeadlineYouAppointedNeg", You), Say("NewsHeadlineYouAppointedNeg", You), Say("NewsHeadlineNewHeadCoach")),
            welcome,
            Say("NewsQuoteYouAppointedNeg", OurClub)),
        [ContractTwoYearDeal] = new(
            Say("NewsHeadlineContractTwoYearDeal", YourSurnameIfAny, OurClub), Say("NewsSubTextContractTwoYearDeal", You, OurClub),
            Say("NewsQuoteContractTwoYearDeal", You, OurClub)),
        [ContractNoDealFinalYear] = new(
            Say("NewsHeadlineContractNoDealFinalYear", YourSurnameIfAny), Say("NewsSubTextContractNoDealFinalYear", You, OurClub),
            Say("NewsQuoteContractNoDealFinalYear", OurClub)),
        [ContractExpired] = new(
            Say("NewsHeadlineContractExpired", TheClub, YourSurname), Say("NewsSubTextContractExpired", TheClub, You), goodbye),
        [ContactDismissed] = new(
            Say("NewsHeadlineContactDismissed", TheClub, YourSurname), Say("NewsSubTextContactDismissed", TheClub, You), goodbye),
        [LeaveClubToJoinClub] = new(
            Say("NewsHeadlineLeaveClubToJoinClub", YourSurname, TheClub, OurClub),
            Say("NewsSubTextLeaveClubToJoinClub", TheClub, YourSurnameIfAny, OurClub),
            Say("NewsQuoteLeaveClubToJoinClub", TheClub)),
        [ContractNewDealYou] = new(Say("NewsHeadlineNewDealYou", You, OurClub), Say("NewsSubNewDealYou", OurClub, Number, You),
            Say("NewsQuoteNewDealYou", You, OurClub)),
        [YouJobReject] = new(
            Say("NewsHeadlineYouJobReject", You, OurClub), Say("NewsSubYouJobReject", You, OurClub, TheClub),
            Say("NewsQuoteYouJobReject", You)),
        [FansWantYouSacked] = new(
            OneOf(
                Say("NewsHeadlineFansWantYouSacked"), Say("NewsHeadlineFansWantYouSacked2"),
                Say("NewsHeadlineFansWantYouSacked3"), Say("NewsHeadlineFansWantYouSacked4")),
            page => (User.userRole == PVXUser.UserRole.Chairman ? Say("NewsSubFansWantYouSackedChair", OurClub, You)
                : fansSingAgainstYou)(page),
            page => (User.userRole == PVXUser.UserRole.Chairman ? Say("NewsQuoteFansWantYouSackedChair", You, OurClub)
                : fanAgainstYou)(page)),
        [TargetsWillBeHit] = new(
            Say("NewsHeadlineTargetsWillBeHit"), Say("NewsSubTargetsWillBeHit", You), Say("NewsQuoteTargetsWillBeHit", You)),
        [ManagerDoingGood] = new(Say("NewsHeadlineManagerDoingGood", OurManager), Say("NewsSubManagerDoingGood", You, OurManager),
            Say("NewsQuoteManagerDoingGood", OurManager, You)),
        [PosNotAcceptable] = new(
            Say("NewsHeadlinePosNotAcceptable"), Say("NewsSubPosNotAcceptable", You), Say("NewsQuotePosNotAcceptable", You)),
        [StaffStrong] = new(Say("NewsHeadlineStaffStrong", You), Say("NewsSubStaffStrong", You), Say("NewsQuoteStaffStrong", You)),
        [SquadBelief] = new(Say("NewsHeadlineSquadBelief", You), Say("NewsSubSquadBelief", You), Say("NewsQuoteSquadBelief", You)),
        [BuysClub] = new(Say("NewsHeadlineBuysClub", You, OurClub), Say("NewsSubBuysClub", You), Say("NewsQuoteBuysClub", OurClub)),
        [PersonalInv] = new(Say("NewsHeadlinePersonalInv", You, OurClub), Say("NewsSubCashInv"), Say("NewsQuoteCashInv", OurClub)),
        [VoteConfidence] = new(
            Say("NewsHeadlineVoteConf", StaffsClub, TheMemberAtClub), Say("NewsSubTextVoteConf", You, TheMember),
            Say("NewsQuoteTextVoteConf", TheMember, You)),
    };

    private static PVXUser User => DataManager.CurrentUser!;
}
