using static Pitchvane.Game.FrontPage;
using static Pitchvane.Game.Newspaper;
using static Pitchvane.Game.Newspaper.NewsPaperHeadline;
using static Pitchvane.Game.Newspaper.Subject;

namespace Pitchvane.Game;

/// <summary>News of players and staff who come, go, stay or are talked about.</summary>
internal static class PagesOfPeople
{
    private static readonly Wording
        joyfulFans = OneOf(Say("NewsSubTextNewSigningFans1", HisClub, FirstPlayer), Say("NewsSubTextNewSigningFans4", HisClub, FirstPlayer)),
        luckyFan = OneOf(Say("NewsQuoteNewSigningFans1", HisClub, FirstPlayer), Say("NewsQuoteNewSigningFans4", HisClub, FirstPlayer),
            Say("NewsQuoteNewSigningFans5", HisClub, FirstPlayer));

    public static readonly Dictionary<NewsPaperHeadline, FrontPage> Rows = new()
    {
        [NewSigningFans1] = new(Say("NewsHeadlineNewSigningFans1"), joyfulFans, luckyFan),
        [NewSigningFans3] = new(
            Say("NewsHeadlineNewSigningFans3"), OneOf(Say("NewsSubTextNewSigningFans3", OurClub, FirstPlayerAtClub),
                Say("NewsSubTextNewSigningFans4", HisClub, FirstPlayer)),
            Say("NewsQuoteNewSigningFans3", OurClub, FirstPlayer)),
        [BigSigning] = new(Say("NewsHeadlineNewSigningBig", FirstPlayer, HisClub, SecondSum), joyfulFans, luckyFan),
        [LoanSigningPermanent] = new(
            Say("NewsHeadlineLoanSigningPermanent", FirstPlayer), Say("NewsSubTextLoanSigningPermanent", SecondClub, FirstPlayer),
            Say("NewsQuoteLoanSigningPermanent", SecondClub, FirstPlayer)),
        [PlayerSold] = new(Say("NewsHeadlinePlayerSold"), Say("NewsSubTextPlayerSold", OurClub, FirstPlayer, HisClub), Say("NewsQuotePlayerSold", FirstPlayer)),
        [PlayerRumour] = new(
            Say("NewsHeadlinePlayerRumour", SecondClub, FirstPlayer), Say("NewsSubTextPlayerRumour", HisClub, FirstPlayer),
            Say("NewsQuotePlayerRumour", HisClub, FirstPlayer)),
        [YouthPlayerPromoted] = new(
            Say("NewsHeadlineYouthPlayerPromoted"), Say("NewsSubTextYouthPlayerPromoted", FirstPlayerAtClub),
            Say("NewsQuoteYouthPlayerPromoted", FirstPlayer, OurManager)),
        [MajorRenewalPlayer] = new(
            Say("NewsHeadlineMajorRenewal", FirstPlayer), Say("NewsSubMajorRenewal", FirstPlayerAtClub, SecondNumber, RenewalSum),
            Say("NewsQuoteMajorRenewal", HisClub, FirstPlayer)),
        [MajorRenewalStaff] = new(
            Say("NewsHeadlineMajorRenewal", FirstStaff), Say("NewsSubMajorRenewal", FirstStaffAtClub, SecondNumber, RenewalSum),
            Say("NewsQuoteMajorRenewal", StaffsClub, FirstStaff)),

        [Managersacked1] = new(Say("NewsHeadlineManagersacked1"), Say("NewsSubTextManagersacked1", FirstStaff), Say("NewsQuoteManagersacked1", OurClub)),
        [Managersacked3] = new(Say("NewsHeadlineManagersacked3", OurClub), Say("NewsSubTextManagersacked3", FirstStaff), Say("NewsQuoteManagersacked3", OurClub)),
        [Managerleaves] = new(Say("NewsHeadlineManagerleaves"), Say("NewsSubTextManagerleaves", OurClub, FirstStaff), Say("NewsQuoteManagerleaves", OurClub)),
        [TopTierManagerSacked] = new(
            Say("NewsHeadlineOtherManagerSacked", SecondClub, FirstStaff), Say("NewsSubTextOtherManagerSacked", SecondClub, Successor, FirstStaff),
            Say("NewsQuoteManagersacked1", SecondClub)),
        [ManagerResigns] = new(
            Say("NewsHeadlineManagerResigns", FirstStaff, SecondClub), Say("NewsSubTextManagerResigns", SecondClub, FirstStaff),
            Say("NewsQuoteManagerResigns", FirstStaff, SecondClub)),
        [SackedManagerMoreTime] = new(
            Say("NewsHeadlineSackedManagerMoreTime", SecondClub), Say("NewsSubTextSackedManagerMoreTime", SecondClub, FirstStaff),
            Say("NewsQuoteSackedManagerMoreTime", FirstStaff)),
        [ManagertoLeave] = new(Say("NewsHeadlineManagertoLeave", FirstStaff, StaffsClub), Say("NewsSubTextManagertoLeave", FirstStaff),
            Say("NewsQuoteManagertoLeave", FirstStaff)),
        [ManagerSackingRumour] = new(
            Say("NewsHeadlineManagerSackingRumour", OurManager), Say("NewsSubTextManagerSackingRumour", OurManager, OurClub),
            Say("NewsQuoteManagerSackingRumour", OurClub)),
        [NewManagerAppointment1] = new(
            Say("NewsHeadlineNewManagerAppointment1"), Say("NewsSubTextNewManagerAppointment1", OurManager, OurClub),
            Say("NewsQuoteNewManagerAppointment1", OurClub, OurManager)),
        [NewManagerAppointment3] = new(
            Say("NewsHeadlineNewManagerAppointment3"), Say("NewsSubTextNewManagerAppointment3", OurClub, OurManager),
            Say("NewsQuoteNewManagerAppointment3", OurClub, OurManager)),
        [InterimManager] = new(
            Say("NewsQuoteInterimManager", FirstStaff, OurClub), Say("NewsSubTextInterimManager", OurClub, FirstStaffAtClub),
            Say("NewsQuoteNewManagerAppointment1", OurClub, OurManager)),
        [ManagerofMonth] = new(Say("NewsHeadlineManagerofMonth", OurManager), Say("NewsSubTextManagerofMonth", OurClub, OurManager),
            Say("NewsQuoteManagerofMonth", OurManager)),
        [StaffSign] = new(
            Say("NewsHeadlineStaffSign", StaffsClub), Say("NewsSubTextStaffSign", FirstStaff, StaffsPost, StaffsClub),
            Say("NewsQuoteStaffSign", FirstStaff, StaffsManager)),
        [PlayerJoinsStaff] = new(
            Say("NewsHeadlinePlayerJoinsStaff", FirstStaff, StaffsRole), Say("NewsSubTextPlayerJoinsStaff", FirstStaff, StaffsRole),
            Say("NewsQuotePlayerJoinsStaff", FirstStaff)),
        [PersonOneMoreYear] = new(
            Say("NewsHeadlinePersonOneMoreYear", Retiree), Say("NewsSubTextPersonOneMoreYear", RetireesTrade, Retiree, RetireesClub),
            Say("NewsQuotePersonOneMoreYear", Retiree)),
        [PersonRetires] = new(Say("NewsHeadlinePersonRetires", Retiree), Say("NewsSubTextPersonRetires", Retiree, ThirdNumber), Say("NewsQuotePersonRetires", Retiree)),
    };
}
