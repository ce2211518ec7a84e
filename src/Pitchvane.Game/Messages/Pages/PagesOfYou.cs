using static Pitchvane.Game.FrontPage;
using static Pitchvane.Game.Newspaper;
using static Pitchvane.Game.Newspaper.NewsPaperHeadline;
using static Pitchvane.Game.Newspaper.Subject;

namespace Pitchvane.Game;

/// <summary>News of the user himself: his jobs, his contracts and what he says in public.</summary>
internal static class PagesOfYou
{
    private static readonly Wording welcome = ByJob(
        Say("NewsSubTextYouAppointednew", You, OurClub, FirstNumber), Say("NewsSubTextNewManagerAppointment3", OurClub, You, FirstNumber),
        Say("NewsSubTextNewHCAppointment", OurClub, You, FirstNumber));

    private static readonly Wording goodbye = Say("NewsQuoteContractExpired", You, FirstClub);

    public static readonly Dictionary<NewsPaperHeadline, FrontPage> Rows = new()
    {
        [YouAppointed] = new(
            ByJob(Say("NewsHeadlineYouAppointed"), Say("NewsHeadlineNewManagerAppointment3"), Say("NewsHeadlineNewHeadCoach")),
            page => (MyClub!.IsCustomClub() ? Say("NewsSubTextYouAppointedCreatedClub", You, OurClub) : welcome)(page),
            Say("NewsQuoteYouAppointed", You, OurClub)),
        [YouAppointedNeg] = new(
            ByJob(Say("NewsHeadlineYouAppointedNeg", You), Say("NewsHeadlineYouAppointedNeg", You), Say("NewsHeadlineNewHeadCoach")), welcome,
            Say("NewsQuoteYouAppointedNeg", OurClub)),
        [ContractTwoYearDeal] = new(
            Say("NewsHeadlineContractTwoYearDeal", YourSurnameIfAny, OurClub), Say("NewsSubTextContractTwoYearDeal", You, OurClub),
            Say("NewsQuoteContractTwoYearDeal", You, OurClub)),
        [ContractNoDealFinalYear] = new(
            Say("NewsHeadlineContractNoDealFinalYear", YourSurnameIfAny), Say("NewsSubTextContractNoDealFinalYear", You, OurClub),
            Say("NewsQuoteContractNoDealFinalYear", OurClub)),
        [ContractExpired] = new(Say("NewsHeadlineContractExpired", FirstClub, YourSurname), Say("NewsSubTextContractExpired", FirstClub, You), goodbye),
        [ContactDismissed] = new(Say("NewsHeadlineContactDismissed", FirstClub, YourSurname), Say("NewsSubTextContactDismissed", FirstClub, You), goodbye),
        [LeaveClubToJoinClub] = new(
            Say("NewsHeadlineLeaveClubToJoinClub", YourSurname, FirstClub, OurClub), Say("NewsSubTextLeaveClubToJoinClub", FirstClub, YourSurnameIfAny, OurClub),
            Say("NewsQuoteLeaveClubToJoinClub", FirstClub)),
        [ContractNewDealYou] = new(Say("NewsHeadlineNewDealYou", You, OurClub), Say("NewsSubNewDealYou", OurClub, FirstNumber, You),
            Say("NewsQuoteNewDealYou", You, OurClub)),
        [YouJobReject] = new(Say("NewsHeadlineYouJobReject", You, OurClub), Say("NewsSubYouJobReject", You, OurClub, FirstClub), Say("NewsQuoteYouJobReject", You)),
        [FansWantYouSacked] = new(Say("NewsHeadlineFansWantYouSacked"),
            page => (User.userRole == PVXUser.UserRole.Chairman ? Say("NewsSubFansWantYouSackedChair", OurClub, You)
            : Say("NewsSubFansWantYouSacked", OurClub, You))(page),
            page => (User.userRole == PVXUser.UserRole.Chairman ? Say("NewsQuoteFansWantYouSackedChair", You, OurClub)
                : Say("NewsQuoteFansWantYouSacked", You, OurClub))(page)),
        [TargetsWillBeHit] = new(Say("NewsHeadlineTargetsWillBeHit"), Say("NewsSubTargetsWillBeHit", You), Say("NewsQuoteTargetsWillBeHit", You)),
        [ManagerDoingGood] = new(Say("NewsHeadlineManagerDoingGood", OurManager), Say("NewsSubManagerDoingGood", You, OurManager),
            Say("NewsQuoteManagerDoingGood", OurManager, You)),
        [PosNotAcceptable] = new(Say("NewsHeadlinePosNotAcceptable"), Say("NewsSubPosNotAcceptable", You), Say("NewsQuotePosNotAcceptable", You)),
        [StaffStrong] = new(Say("NewsHeadlineStaffStrong", You), Say("NewsSubStaffStrong", You), Say("NewsQuoteStaffStrong", You)),
        [SquadBelief] = new(Say("NewsHeadlineSquadBelief", You), Say("NewsSubSquadBelief", You), Say("NewsQuoteSquadBelief", You)),
        [BuysClub] = new(Say("NewsHeadlineBuysClub", You, OurClub), Say("NewsSubBuysClub", You), Say("NewsQuoteBuysClub", OurClub)),
        [PersonalInv] = new(Say("NewsHeadlinePersonalInv", You, OurClub), Say("NewsSubCashInv"), Say("NewsQuoteCashInv", OurClub)),
        [VoteConfidence] = new(
            Say("NewsHeadlineVoteConf", StaffsClub, FirstStaffAtClub), Say("NewsSubTextVoteConf", You, FirstStaff), Say("NewsQuoteTextVoteConf", FirstStaff, You)),
    };

    private static PVXUser User => DataManager.CurrentUser!;
}
