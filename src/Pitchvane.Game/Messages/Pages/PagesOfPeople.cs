using static Pitchvane.Game.FrontPage;
using static Pitchvane.Game.Newspaper;
using static Pitchvane.Game.Newspaper.NewsPaperHeadline;
using static Pitchvane.Game.Newspaper.Subject;

namespace Pitchvane.Game;

/// <summary>News of players and staff who come, go, stay or are talked about.</summary>
internal static class PagesOfPeople
{
    private static readonly Wording
        joyfulFans = Vary("NewsSubTextGoodSigning", HisClub, ThePlayer),
        luckyFan = OneOf(
            Say("NewsQuoteGoodSigning", HisClub, ThePlayer), Say("NewsQuoteGoodSigning2", HisClub, ThePlayer),
            Only(x => x.Topic.Fee > 0, Say("NewsQuoteGoodSigning3", HisClub, ThePlayer)),
            Say("NewsQuoteGoodSigning4", HisClub, ThePlayer));

    public static readonly Dictionary<NewsPaperHeadline, FrontPage> Rows = new()
    {
        [NewSigningFans1] = new(Vary("NewsHeadlineGoodSigning"), joyfulFans, luckyFan),
        [NewSigningFans3] = new(
            Vary("NewsHeadlineWeakSigning"), Vary("NewsSubTextWeakSigning", OurClub, ThePlayerAtClub),
            Vary("NewsQuoteWeakSigning", OurClub, ThePlayer)),
        [BigSigning] = new(Vary("NewsHeadlineNewSigningBig", ThePlayer, HisClub, Fee), joyfulFans, luckyFan),
        [LoanSigningPermanent] = new(
            Vary("NewsHeadlineLoanSigningPermanent", ThePlayer), Vary("NewsSubTextLoanSigningPermanent", OtherClub, ThePlayer),
            Vary("NewsQuoteLoanSigningPermanent", OtherClub, ThePlayer)),
        [PlayerSold] = new(
            Vary("NewsHeadlinePlayerSold"), Vary("NewsSubTextPlayerSold", OurClub, ThePlayer, HisClub),
            Vary("NewsQuotePlayerSold", ThePlayer)),
        [PlayerRumour] = new(
            Vary("NewsHeadlinePlayerRumour", OtherClub, ThePlayer), Vary("NewsSubTextPlayerRumour", HisClub, ThePlayer),
            Vary("NewsQuotePlayerRumour", HisClub, ThePlayer)),
        [YouthPlayerPromoted] = new(
            Vary("NewsHeadlineYouthPlayerPromoted"), Vary("NewsSubTextYouthPlayerPromoted", ThePlayerAtClub),
            Vary("NewsQuoteYouthPlayerPromoted", ThePlayer, OurManager)),
        [MajorRenewalPlayer] = Renewal(ThePlayer, ThePlayerAtClub, HisClub),
        [MajorRenewalStaff] = Renewal(TheMember, TheMemberAtClub, StaffsClub),

        [Managersacked1] = new(
            Vary("NewsHeadlineGoodManagerSacked", TheMember), Vary("NewsSubTextGoodManagerSacked", TheMember),
            Vary("NewsQuoteOtherManagerSacked", OurClub)),
        [Managersacked3] = new(
            Vary("NewsHeadlineOtherManagerSacked", OurClub, TheMember), Vary("NewsSubTextManagerSacked", TheMember, OurClub),
            Vary("NewsQuoteManagerSacked", OurClub)),
        [SackedManagerMoreTime] = new(
            Vary("NewsHeadlineSackedManagerMoreTime", OtherClub), Vary("NewsSubTextSackedManagerMoreTime", OtherClub, TheMember),
            Vary("NewsQuoteSackedManagerMoreTime", TheMember)),
        [TopTierManagerSacked] = new(
            Vary("NewsHeadlineOtherManagerSacked", OtherClub, TheMember),
            OneOf(
                Say("NewsSubTextOtherManagerSacked", OtherClub, Successor, TheMember),
                Say("NewsSubTextOtherManagerSacked2", OtherClub, TheMember),
                Say("NewsSubTextOtherManagerSacked3", OtherClub, TheMember),
                Say("NewsSubTextOtherManagerSacked4", OtherClub, TheMember)),
            Vary("NewsQuoteOtherManagerSacked", OtherClub)),
        [Managerleaves] = new(
            Vary("NewsHeadlineManagerleaves", OurClub, TheMember), Vary("NewsSubTextManagerleaves", OurClub, TheMember),
            Vary("NewsQuoteManagerleaves", OurClub)),
        [ManagerResigns] = new(
            Vary("NewsHeadlineManagerResigns", TheMember, OtherClub), Vary("NewsSubTextManagerResigns", OtherClub, TheMember),
            Vary("NewsQuoteManagerResigns", TheMember, OtherClub)),
        [ManagertoLeave] = new(
            Vary("NewsHeadlineManagertoLeave", TheMember, StaffsClub), Vary("NewsSubTextManagertoLeave", TheMember, StaffsClub),
            Vary("NewsQuoteManagertoLeave", TheMember)),
        [ManagerSackingRumour] = new(
            Vary("NewsHeadlineManagerSackingRumour", OurManager), Vary("NewsSubTextManagerSackingRumour", OurManager, OurClub),
            Vary("NewsQuoteManagerSackingRumour", OurClub)),
        [NewManagerAppointment1] = new(
            Vary("NewsHeadlineManagerCoup"), Vary("NewsSubTextManagerCoup", OurManager, OurClub),
            Vary("NewsQuoteManagerCoup", OurClub, OurManager)),
        [NewManagerAppointment3] = new(
            Vary("NewsHeadlineNewManager", OurClub, OurManager), Vary("NewsSubTextNewManager", OurClub, OurManager),
            Vary("NewsQuoteNewManager", OurClub, OurManager)),
        [InterimManager] = new(
            Vary("NewsHeadlineInterimManager", TheMember), Vary("NewsSubTextInterimManager", OurClub, TheMemberAtClub),
            Vary("NewsQuoteInterimManager", OurClub, TheMember)),
        [ManagerofMonth] = new(
            Vary("NewsHeadlineManagerofMonth", OurManager), Vary("NewsSubTextManagerofMonth", OurClub, OurManager),
            Vary("NewsQuoteManagerofMonth", OurManager)),
        [StaffSign] = new(
            Vary("NewsHeadlineStaffSign", StaffsClub), Vary("NewsSubTextStaffSign", TheMember, StaffsPost, StaffsClub),
            Vary("NewsQuoteStaffSign", TheMember, StaffsManager)),
        [PlayerJoinsStaff] = new(
            Vary("NewsHeadlinePlayerJoinsStaff", TheMember), Vary("NewsSubTextPlayerJoinsStaff", TheMember, StaffsRole),
            Vary("NewsQuotePlayerJoinsStaff", TheMember)),
        [PersonOneMoreYear] = new(
            Vary("NewsHeadlinePersonOneMoreYear", Retiree), Vary("NewsSubTextPersonOneMoreYear", RetireesTrade, Retiree, RetireesClub),
            Vary("NewsQuotePersonOneMoreYear", Retiree)),
        [PersonRetires] = new(
            Vary("NewsHeadlinePersonRetires", Retiree), Vary("NewsSubTextPersonRetires", Retiree, YearsOfService),
            Vary("NewsQuotePersonRetires", Retiree)),
    };

    private static FrontPage Renewal(Subject person, Subject signatory, Subject club) => new(
        Vary("NewsHeadlineMajorRenewal", person), Vary("NewsSubMajorRenewal", signatory, Years, RenewalSum),
        Vary("NewsQuoteMajorRenewal", club, person));
}
