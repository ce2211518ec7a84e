using static Pitchvane.Game.FrontPage;
using static Pitchvane.Game.Newspaper;
using static Pitchvane.Game.Newspaper.NewsPaperHeadline;
using static Pitchvane.Game.Newspaper.Subject;

namespace Pitchvane.Game;

/// <summary>News of players and staff who come, go, stay or are talked about.</summary>
internal static class PagesOfPeople
{
    private static readonly Wording
        joyfulFans = OneOf(Say("NewsSubTextNewSigningFans1", HisClub, ThePlayer), Say("NewsSubTextNewSigningFans4", HisClub, ThePlayer),
            Say("NewsSubTextNewSigningFans6", HisClub, ThePlayer), Say("NewsSubTextNewSigningFans7", HisClub, ThePlayer)),
        luckyFan = OneOf(Say("NewsQuoteNewSigningFans1", HisClub, ThePlayer), Say("NewsQuoteNewSigningFans4", HisClub, ThePlayer),
            Say("NewsQuoteNewSigningFans5", HisClub, ThePlayer), Say("NewsQuoteNewSigningFans6", HisClub, ThePlayer));

    public static readonly Dictionary<NewsPaperHeadline, FrontPage> Rows = new()
    {
        [NewSigningFans1] = new(
            OneOf(
                Say("NewsHeadlineNewSigningFans1"), Say("NewsHeadlineGoodSigning2"),
                Say("NewsHeadlineGoodSigning3"), Say("NewsHeadlineGoodSigning4")),
            joyfulFans, luckyFan),
        [NewSigningFans3] = new(
            OneOf(
                Say("NewsHeadlineNewSigningFans3"), Say("NewsHeadlineWeakSigning2"),
                Say("NewsHeadlineWeakSigning3"), Say("NewsHeadlineWeakSigning4")),
            OneOf(
                Say("NewsSubTextNewSigningFans3", OurClub, ThePlayerAtClub), Say("NewsSubTextNewSigningFans4", HisClub, ThePlayer),
                Say("NewsSubTextWeakSigning2", OurClub, ThePlayerAtClub), Say("NewsSubTextWeakSigning3", OurClub, ThePlayerAtClub)),
            OneOf(
                Say("NewsQuoteNewSigningFans3", OurClub, ThePlayer), Say("NewsQuoteWeakSigning2", OurClub, ThePlayer),
                Say("NewsQuoteWeakSigning3", OurClub, ThePlayer), Say("NewsQuoteWeakSigning4", OurClub, ThePlayer))),
        [BigSigning] = new(
            OneOf(
                Say("NewsHeadlineNewSigningBig", ThePlayer, HisClub, Fee), Say("NewsHeadlineNewSigningBig2", ThePlayer, HisClub, Fee),
                Say("NewsHeadlineNewSigningBig3", ThePlayer, HisClub, Fee), Say("NewsHeadlineNewSigningBig4", ThePlayer, HisClub, Fee)),
            joyfulFans, luckyFan),
        [LoanSigningPermanent] = new(
            Say("NewsHeadlineLoanSigningPermanent", ThePlayer), Say("NewsSubTextLoanSigningPermanent", OtherClub, ThePlayer),
            Say("NewsQuoteLoanSigningPermanent", OtherClub, ThePlayer)),
        [PlayerSold] = new(
            OneOf(
                Say("NewsHeadlinePlayerSold"), Say("NewsHeadlinePlayerSold2"),
                Say("NewsHeadlinePlayerSold3"), Say("NewsHeadlinePlayerSold4")),
            OneOf(
                Say("NewsSubTextPlayerSold", OurClub, ThePlayer, HisClub), Say("NewsSubTextPlayerSold2", OurClub, ThePlayer, HisClub),
                Say("NewsSubTextPlayerSold3", OurClub, ThePlayer, HisClub), Say("NewsSubTextPlayerSold4", OurClub, ThePlayer, HisClub)),
            OneOf(
                Say("NewsQuotePlayerSold", ThePlayer), Say("NewsQuotePlayerSold2", ThePlayer),
                Say("NewsQuotePlayerSold3", ThePlayer), Say("NewsQuotePlayerSold4", ThePlayer))),
        [PlayerRumour] = new(
            OneOf(
                Say("NewsHeadlinePlayerRumour", OtherClub, ThePlayer),
                Say("NewsHeadlinePlayerRumour2", OtherClub, ThePlayer),
                Say("NewsHeadlinePlayerRumour3", OtherClub, ThePlayer),
                Say("NewsHeadlinePlayerRumour4", OtherClub, ThePlayer)),
            OneOf(
                Say("NewsSubTextPlayerRumour", HisClub, ThePlayer),
                Say("NewsSubTextPlayerRumour2", HisClub, ThePlayer),
                Say("NewsSubTextPlayerRumour3", HisClub, ThePlayer),
                Say("NewsSubTextPlayerRumour4", HisClub, ThePlayer)),
            OneOf(
                Say("NewsQuotePlayerRumour", HisClub, ThePlayer),
                Say("NewsQuotePlayerRumour2", HisClub, ThePlayer),
                Say("NewsQuotePlayerRumour3", HisClub, ThePlayer),
                Say("NewsQuotePlayerRumour4", HisClub, ThePlayer))),
        [YouthPlayerPromoted] = new(
            OneOf(
                Say("NewsHeadlineYouthPlayerPromoted"), Say("NewsHeadlineYouthPlayerPromoted2"),
                Say("NewsHeadlineYouthPlayerPromoted3"), Say("NewsHeadlineYouthPlayerPromoted4")),
            OneOf(
                Say("NewsSubTextYouthPlayerPromoted", ThePlayerAtClub), Say("NewsSubTextYouthPlayerPromoted2", ThePlayerAtClub),
                Say("NewsSubTextYouthPlayerPromoted3", ThePlayerAtClub), Say("NewsSubTextYouthPlayerPromoted4", ThePlayerAtClub)),
            OneOf(
                Say("NewsQuoteYouthPlayerPromoted", ThePlayer, OurManager), Say("NewsQuoteYouthPlayerPromoted2", ThePlayer, OurManager),
                Say("NewsQuoteYouthPlayerPromoted3", ThePlayer, OurManager), Say("NewsQuoteYouthPlayerPromoted4", ThePlayer, OurManager))),
        [MajorRenewalPlayer] = Renewal(ThePlayer, ThePlayerAtClub, HisClub),
        [MajorRenewalStaff] = Renewal(TheMember, TheMemberAtClub, StaffsClub),

        [Managersacked1] = new(
            Say("NewsHeadlineManagersacked1"), Say("NewsSubTextManagersacked1", TheMember), Say("NewsQuoteManagersacked1", OurClub)),
        [Managersacked3] = new(
            Say("NewsHeadlineManagersacked3", OurClub), Say("NewsSubTextManagersacked3", TheMember),
            Say("NewsQuoteManagersacked3", OurClub)),
        [Managerleaves] = new(
            Say("NewsHeadlineManagerleaves"), Say("NewsSubTextManagerleaves", OurClub, TheMember), Say("NewsQuoteManagerleaves", OurClub)),
        [TopTierManagerSacked] = new(
            OneOf(
                Say("NewsHeadlineOtherManagerSacked", OtherClub, TheMember), Say("NewsHeadlineOtherManagerSacked2", OtherClub, TheMember),
                Say("NewsHeadlineOtherManagerSacked3", OtherClub, TheMember), Say("NewsHeadlineOtherManagerSacked4", OtherClub, TheMember)),
            OneOf(
                Say("NewsSubTextOtherManagerSacked", OtherClub, Successor, TheMember),
                Say("NewsSubTextOtherManagerSacked2", OtherClub, TheMember),
                Say("NewsSubTextOtherManagerSacked3", OtherClub, TheMember),
                Say("NewsSubTextOtherManagerSacked4", OtherClub, TheMember)),
            OneOf(
                Say("NewsQuoteManagersacked1", OtherClub), Say("NewsQuoteOtherManagerSacked2", OtherClub),
                Say("NewsQuoteOtherManagerSacked3", OtherClub), Say("NewsQuoteOtherManagerSacked4", OtherClub))),
        [ManagerResigns] = new(
            Say("NewsHeadlineManagerResigns", TheMember, OtherClub), Say("NewsSubTextManagerResigns", OtherClub, TheMember),
            Say("NewsQuoteManagerResigns", TheMember, OtherClub)),
        [SackedManagerMoreTime] = new(
            Say("NewsHeadlineSackedManagerMoreTime", OtherClub), Say("NewsSubTextSackedManagerMoreTime", OtherClub, TheMember),
            Say("NewsQuoteSackedManagerMoreTime", TheMember)),
        [ManagertoLeave] = new(
            OneOf(
                Say("NewsHeadlineManagertoLeave", TheMember, StaffsClub),
                Say("NewsHeadlineManagertoLeave2", TheMember, StaffsClub),
                Say("NewsHeadlineManagertoLeave3", TheMember, StaffsClub),
                Say("NewsHeadlineManagertoLeave4", TheMember, StaffsClub)),
            OneOf(
                Say("NewsSubTextManagertoLeave", TheMember),
                Say("NewsSubTextManagertoLeave2", TheMember),
                Say("NewsSubTextManagertoLeave3", TheMember),
                Say("NewsSubTextManagertoLeave4", TheMember)),
            OneOf(
                Say("NewsQuoteManagertoLeave", TheMember),
                Say("NewsQuoteManagertoLeave2", TheMember),
                Say("NewsQuoteManagertoLeave3", TheMember),
                Say("NewsQuoteManagertoLeave4", TheMember))),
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
            Say("NewsQuoteInterimManager", TheMember, OurClub), Say("NewsSubTextInterimManager", OurClub, TheMemberAtClub),
            Say("NewsQuoteNewManagerAppointment1", OurClub, OurManager)),
        [ManagerofMonth] = new(
            OneOf(
                Say("NewsHeadlineManagerofMonth", OurManager), Say("NewsHeadlineManagerofMonth2", OurManager),
                Say("NewsHeadlineManagerofMonth3", OurManager), Say("NewsHeadlineManagerofMonth4", OurManager)),
            OneOf(
                Say("NewsSubTextManagerofMonth", OurClub, OurManager), Say("NewsSubTextManagerofMonth2", OurClub, OurManager),
                Say("NewsSubTextManagerofMonth3", OurClub, OurManager), Say("NewsSubTextManagerofMonth4", OurClub, OurManager)),
            OneOf(
                Say("NewsQuoteManagerofMonth", OurManager), Say("NewsQuoteManagerofMonth2", OurManager),
                Say("NewsQuoteManagerofMonth3", OurManager), Say("NewsQuoteManagerofMonth4", OurManager))),
        [StaffSign] = new(
            OneOf(
                Say("NewsHeadlineStaffSign", StaffsClub), Say("NewsHeadlineStaffSign2", StaffsClub),
                Say("NewsHeadlineStaffSign3", StaffsClub), Say("NewsHeadlineStaffSign4", StaffsClub)),
            OneOf(
                Say("NewsSubTextStaffSign", TheMember, StaffsPost, StaffsClub),
                Say("NewsSubTextStaffSign2", TheMember, StaffsPost, StaffsClub),
                Say("NewsSubTextStaffSign3", TheMember, StaffsPost, StaffsClub),
                Say("NewsSubTextStaffSign4", TheMember, StaffsPost, StaffsClub)),
            OneOf(
                Say("NewsQuoteStaffSign", TheMember, StaffsManager), Say("NewsQuoteStaffSign2", TheMember, StaffsManager),
                Say("NewsQuoteStaffSign3", TheMember, StaffsManager), Say("NewsQuoteStaffSign4", TheMember, StaffsManager))),
        [PlayerJoinsStaff] = new(
            Say("NewsHeadlinePlayerJoinsStaff", TheMember, StaffsRole), Say("NewsSubTextPlayerJoinsStaff", TheMember, StaffsRole),
            Say("NewsQuotePlayerJoinsStaff", TheMember)),
        [PersonOneMoreYear] = new(
            Say("NewsHeadlinePersonOneMoreYear", Retiree), Say("NewsSubTextPersonOneMoreYear", RetireesTrade, Retiree, RetireesClub),
            Say("NewsQuotePersonOneMoreYear", Retiree)),
        [PersonRetires] = new(
            OneOf(
                Say("NewsHeadlinePersonRetires", Retiree), Say("NewsHeadlinePersonRetires2", Retiree),
                Say("NewsHeadlinePersonRetires3", Retiree), Say("NewsHeadlinePersonRetires4", Retiree)),
            OneOf(
                Say("NewsSubTextPersonRetires", Retiree, YearsOfService), Say("NewsSubTextPersonRetires2", Retiree, YearsOfService),
                Say("NewsSubTextPersonRetires3", Retiree, YearsOfService), Say("NewsSubTextPersonRetires4", Retiree, YearsOfService)),
            OneOf(
                Say("NewsQuotePersonRetires", Retiree), Say("NewsQuotePersonRetires2", Retiree),
                Say("NewsQuotePersonRetires3", Retiree), Say("NewsQuotePersonRetires4", Retiree))),
    };

    private static FrontPage Renewal(Subject person, Subject signatory, Subject club) => new(
        OneOf(
            Say("NewsHeadlineMajorRenewal", person), Say("NewsHeadlineMajorRenewal2", person),
            Say("NewsHeadlineMajorRenewal3", person), Say("NewsHeadlineMajorRenewal4", person)),
        OneOf(
            Say("NewsSubMajorRenewal", signatory, Years, RenewalSum),
            Say("NewsSubMajorRenewal2", signatory, Years, RenewalSum),
            Say("NewsSubMajorRenewal3", signatory, Years, RenewalSum),
            Say("NewsSubMajorRenewal4", signatory, Years, RenewalSum)),
        OneOf(
            Say("NewsQuoteMajorRenewal", club, person), Say("NewsQuoteMajorRenewal2", club, person),
            Say("NewsQuoteMajorRenewal3", club, person), Say("NewsQuoteMajorRenewal4", club, person)));
}
