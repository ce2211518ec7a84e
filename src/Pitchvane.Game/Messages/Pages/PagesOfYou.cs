using static Pitchvane.Game.FrontPage;
using static Pitchvane.Game.Newspaper;
using static Pitchvane.Game.Newspaper.NewsPaperHeadline;
using static Pitchvane.Game.Newspaper.Subject;

namespace Pitchvane.Game;

/// <summary>News of the user himself: his jobs, his contracts and what he says in public.</summary>
internal static class PagesOfYou
{
    private static readonly Wording goodbye = Vary("NewsQuoteContractExpired", You, TheClub);

    /// <summary>The first job of a career: it comes once.</summary>
    private static readonly FrontPage firstJob = new(
        ByJob(Say("NewsHeadlineYouAppointed"), Say("NewsHeadlineNewManager"), Say("NewsHeadlineNewHeadCoach")),
        ByJob(Say("NewsSubTextYouAppointednew", You, OurClub, Number), Say("NewsSubTextNewManager", OurClub, You),
            Say("NewsSubTextNewHCAppointment", OurClub, You, Number)),
        Say("NewsQuoteYouAppointed", You, OurClub));

    public static readonly Dictionary<NewsPaperHeadline, FrontPage> Rows = new()
    {
        [YouAppointed] = new(
            If(IsFirstJob, firstJob.Headline, Vary("NewsHeadlineYouAppointedAgain", You)),
            If(() => MyClub!.IsCustomClub(), Say("NewsSubTextYouAppointedCreatedClub", You, OurClub),
                If(IsFirstJob, firstJob.SubHeading, Vary("NewsSubTextYouAppointedAgain", You, OurClub, Number))),
            If(IsFirstJob, firstJob.Quote, Vary("NewsQuoteYouAppointedAgain", You, OurClub))),
        [YouAppointedNeg] = new(
            Vary("NewsHeadlineYouAppointedNeg", You), Vary("NewsSubTextYouAppointedNeg", You, OurClub, Number),
            Vary("NewsQuoteYouAppointedNeg", OurClub)),
        [ContractTwoYearDeal] = new(
            Vary("NewsHeadlineContractTwoYearDeal", YourSurnameIfAny, OurClub), Vary("NewsSubTextContractTwoYearDeal", You, OurClub),
            Vary("NewsQuoteContractTwoYearDeal", You, OurClub)),
        [ContractNoDealFinalYear] = new(
            Vary("NewsHeadlineContractNoDealFinalYear", YourSurnameIfAny), Vary("NewsSubTextContractNoDealFinalYear", You, OurClub),
            Vary("NewsQuoteContractNoDealFinalYear", OurClub)),
        [ContractExpired] = new(
            Vary("NewsHeadlineContractExpired", TheClub, YourSurname), Vary("NewsSubTextContractExpired", TheClub, You), goodbye),
        [ContactDismissed] = new(
            Vary("NewsHeadlineContactDismissed", TheClub, YourSurname), Vary("NewsSubTextContactDismissed", TheClub, You), goodbye),
        [LeaveClubToJoinClub] = new(
            Vary("NewsHeadlineLeaveClubToJoinClub", YourSurname, TheClub, OurClub),
            Vary("NewsSubTextLeaveClubToJoinClub", TheClub, YourSurnameIfAny, OurClub),
            Vary("NewsQuoteLeaveClubToJoinClub", TheClub)),
        [ContractNewDealYou] = new(
            Vary("NewsHeadlineNewDealYou", You, OurClub), Vary("NewsSubNewDealYou", OurClub, Number, You),
            Vary("NewsQuoteNewDealYou", You, OurClub)),
        [YouJobReject] = new(
            Vary("NewsHeadlineYouJobReject", You, OurClub), Vary("NewsSubYouJobReject", You, OurClub, TheClub),
            Vary("NewsQuoteYouJobReject", You)),
        [FansWantYouSacked] = new(
            Vary("NewsHeadlineFansWantYouSacked"),
            If(IsOwner, Vary("NewsSubFansWantYouSackedChair", OurClub, You), Vary("NewsSubFansWantYouSacked", OurClub, You)),
            If(IsOwner, Vary("NewsQuoteFansWantYouSackedChair", You, OurClub), Vary("NewsQuoteFansWantYouSacked", You, OurClub))),
        [TargetsWillBeHit] = new(
            Vary("NewsHeadlineTargetsWillBeHit"), Vary("NewsSubTargetsWillBeHit", You), Vary("NewsQuoteTargetsWillBeHit", You)),
        [ManagerDoingGood] = new(
            Vary("NewsHeadlineManagerDoingGood", OurManager), Vary("NewsSubManagerDoingGood", You, OurManager),
            Vary("NewsQuoteManagerDoingGood", OurManager, You)),
        [PosNotAcceptable] = new(
            Vary("NewsHeadlinePosNotAcceptable"), Vary("NewsSubPosNotAcceptable", You), Vary("NewsQuotePosNotAcceptable", You)),
        [StaffStrong] = new(Vary("NewsHeadlineStaffStrong", You), Vary("NewsSubStaffStrong", You), Vary("NewsQuoteStaffStrong", You)),
        [SquadBelief] = new(Vary("NewsHeadlineSquadBelief", You), Vary("NewsSubSquadBelief", You), Vary("NewsQuoteSquadBelief", You)),
        [BuysClub] = new(Vary("NewsHeadlineBuysClub", You, OurClub), Vary("NewsSubBuysClub", You), Vary("NewsQuoteBuysClub", OurClub)),
        [PersonalInv] = new(
            Vary("NewsHeadlinePersonalInv", You, OurClub), Vary("NewsSubCashInv", OurClub), Vary("NewsQuoteCashInv", OurClub)),
        [VoteConfidence] = new(
            Vary("NewsHeadlineVoteConf", StaffsClub, TheMemberAtClub), Vary("NewsSubTextVoteConf", You, TheMember),
            Vary("NewsQuoteTextVoteConf", TheMember, You)),
    };

    private static bool IsFirstJob() => DataManager.CurrentUser!._playerClubRecords.Count == 0;

    private static bool IsOwner() => DataManager.CurrentUser!.userRole == PVXUser.UserRole.Chairman;

    private static Wording If(Func<bool> isSo, Wording then, Wording otherwise) => new(page => (isSo() ? then : otherwise).Write(page));

    private static Wording ByJob(Wording director, Wording manager, Wording other) => new(page => (DataManager.CurrentUser!.userRole switch
    {
        PVXUser.UserRole.Director => director,
        PVXUser.UserRole.Manager => manager,
        _ => other,
    }).Write(page));
}
