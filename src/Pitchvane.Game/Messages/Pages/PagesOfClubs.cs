using static Pitchvane.Game.FrontPage;
using static Pitchvane.Game.Newspaper;
using static Pitchvane.Game.Newspaper.NewsPaperHeadline;
using static Pitchvane.Game.Newspaper.Subject;

namespace Pitchvane.Game;

/// <summary>News of the club as a whole: its money, its buildings, its owners and its mood.</summary>
internal static class PagesOfClubs
{
    private static readonly Wording squarePegs = OneOf(
        Say("NewsHeadlinePoorStyle"), Say("NewsHeadlinePoorStyle2"), Say("NewsHeadlinePoorStyle3"), Say("NewsHeadlinePoorStyle4"));

    public static readonly Dictionary<NewsPaperHeadline, FrontPage> Rows = new()
    {
        [TicketPricesChange] = new(
            Say("NewsHeadlineTicketPricesChange"), Say("NewsSubTextTicketPricesChange"), Say("NewsQuoteTicketPricesChange", OurClub)),
        [FansUnhappyWithTicketAvailability] = new(
            OneOf(
                Say("NewsHeadlineFansUnhappyWithTicketAvailability"),
                Say("NewsHeadlineFansUnhappyWithTicketAvailability2"),
                Say("NewsHeadlineFansUnhappyWithTicketAvailability3"),
                Say("NewsHeadlineFansUnhappyWithTicketAvailability4")),
            OneOf(
                Say("NewsSubTextFansUnhappyWithTicketAvailability", OurClub),
                Say("NewsSubTextFansUnhappyWithTicketAvailability2", OurClub),
                Say("NewsSubTextFansUnhappyWithTicketAvailability3", OurClub),
                Say("NewsSubTextFansUnhappyWithTicketAvailability4", OurClub)),
            OneOf(
                Say("NewsQuoteFansUnhappyWithTicketAvailability", OurClub),
                Say("NewsQuoteFansUnhappyWithTicketAvailability2", OurClub),
                Say("NewsQuoteFansUnhappyWithTicketAvailability3", OurClub),
                Say("NewsQuoteFansUnhappyWithTicketAvailability4", OurClub))),
        [NewAcademyFacilitiesOpen] = new(
            Say("NewsHeadlineNewAcademyFacilitiesOpen"), Say("NewsSubTextNewAcademyFacilitiesOpen", OurClub),
            Say("NewsQuoteNewAcademyFacilitiesOpen", OurClub)),
        [NewTrainingGroundOpen] = new(Say("NewsHeadlineNewTrainingGroundOpen"), Say("NewsSubTextNewTrainingGroundOpen", OurClub),
            Say("NewsQuoteNewTrainingGroundOpen", OurClub)),
        [NewStadiumPlanned] = new(
            Say("NewsHeadlineNewStadium", OurClub), Say("NewsSubTextNewStadium", OurClub), Say("NewsQuoteNewStadium", OurClub)),
        [MajorSponorshipDeal] = new(
            OneOf(
                Say("NewsHeadlineMajorSponorshipDeal"), Say("NewsHeadlineMajorSponorshipDeal2"),
                Say("NewsHeadlineMajorSponorshipDeal3"), Say("NewsHeadlineMajorSponorshipDeal4")),
            Say("NewsSubMajorSponorshipDeal", OurClub, SponsorsPlace, SponsorsName, SponsorsYears, SponsorsSum),
            OneOf(
                Say("NewsQuoteMajorSponorshipDeal", SponsorsName, SalesManager),
                Say("NewsQuoteMajorSponorshipDeal2", SponsorsName, SalesManager),
                Say("NewsQuoteMajorSponorshipDeal3", SponsorsName, SalesManager),
                Say("NewsQuoteMajorSponorshipDeal4", SponsorsName, SalesManager))),
        [NewBoard] = new(Say("NewsHeadlineNewBoard", OurClub), Say("NewsSubNewBoard", OurClub), Say("NewsQuoteNewBoard", OurClub)),
        [FansInv] = new(Say("NewsHeadlineFansInv", Sum), Say("NewsSubCashInv"), Say("NewsQuoteFansFundRaiser", OurClub)),
        [ClubAdministration] = new(Say("NewsHeadlineClubAdmin", OurClub), Say("NewsSubClubAdmin"), Say("NewsQuoteClubAdmin", OurClub)),
        [Bankruptlooms] = new(Say("NewsHeadlineBankruptlooms", OurClub), Say("NewsSubBankruptlooms"), Say("NewsQuoteBankruptlooms")),
        [NoManagerHired] = new(
            OneOf(
                Say("NewsHeadlineNoManagerHired"),
                Say("NewsHeadlineNoManagerHired2"),
                Say("NewsHeadlineNoManagerHired3"),
                Say("NewsHeadlineNoManagerHired4")),
            OneOf(
                Say("NewsSubNoManagerHired", OurClub),
                Say("NewsSubNoManagerHired2", OurClub),
                Say("NewsSubNoManagerHired3", OurClub),
                Say("NewsSubNoManagerHired4", OurClub)),
            OneOf(
                Say("NewsQuoteNoManagerHired", OurClub),
                Say("NewsQuoteNoManagerHired2", OurClub),
                Say("NewsQuoteNoManagerHired3", OurClub),
                Say("NewsQuoteNoManagerHired4", OurClub))),

        [ManagerAdmitsWeInDogFight] = new(
            Say("NewsHeadlineManagerAdmitsWeInDogFight"), ByRole(Say("NewsSubTextManagerAdmitsWeInDogFight", OurManager),
                Say("NewsSubTextCaptAdmitsWeInDogFight", OurCaptain)),
            ByRole(Say("NewsQuoteManagerAdmitsWeInDogFight", OurManager), Say("NewsQuoteManagerAdmitsWeInDogFight", OurCaptain))),
        [ManagerAdmitsRelegationFears] = new(
            ByRole(Say("NewsHeadlineManagerAdmitsRelegationFears", OurManager),
                Say("NewsHeadlineManagerAdmitsRelegationFears", OurCaptain)),
            ByRole(Say("NewsSubTextManagerAdmitsRelegationFears", OurClub, OurManager),
                Say("NewsSubTextCaptAdmitsRelegationFears", OurClub, OurCaptain)),
            ByRole(Say("NewsQuoteManagerAdmitsRelegationFears", OurManager), Say("NewsQuoteManagerAdmitsRelegationFears", OurCaptain))),
        [ManagerBemonasInjuries] = new(
            OneOf(
                Say("NewsHeadlineManagerBemonasInjuries"), Say("NewsHeadlineManagerBemonasInjuries2"),
                Say("NewsHeadlineManagerBemonasInjuries3"), Say("NewsHeadlineManagerBemonasInjuries4")),
            ByRole(CountTheFit(OurManager), CountTheFit(OurAssistant)), ByRole(BemoanInjuries(OurManager), BemoanInjuries(OurAssistant))),
        [Squadnotgoodenough] = new(Say("NewsHeadlineSquadnotgoodenough"), Say("NewsSubTextSquadnotgoodenough", OurManager, OurClub),
            Say("NewsQuoteSquadnotgoodenough", OurManager)),
        [GoodCulture] = new(
            Say("NewsHeadlineGoodCulture"),
            ByRole(Say("NewsSubTextGoodCulture", OurManager), Say("NewsSubTextGoodCultureHCMAN", OurCaptain)),
            ByRole(Say("NewsQuoteGoodCulture", OurManager), Say("NewsQuoteGoodCultureHCMAN", OurCaptain))),
        [PoorCulture] = new(
            Say("NewsHeadlinePoorCulture"),
            ByRole(Say("NewsSubTextPoorCulture", OurManager), Say("NewsSubTextPoorCultureHCMAN", OurCaptain)),
            ByRole(Say("NewsQuotePoorCulture", OurManager), Say("NewsQuotePoorCultureHCMAN", OurCaptain))),
        [HasManagerLostDressingRoom] = new(
            Say("NewsHeadlineManagerLostDressingRoom", OurClub, OurManager), Say("NewsSubTextManagerLostDressingRoom", OurClub),
            Say("NewsQuoteManagerLostDressingRoom", OurClub)),
        [FansUnrest] = new(
            OneOf(
                Say("NewsHeadlineFansUnrest"),
                Say("NewsHeadlineFansUnrest2"),
                Say("NewsHeadlineFansUnrest3"),
                Say("NewsHeadlineFansUnrest4")),
            OneOf(
                Say("NewsSubTextFansUnrest", OurClub),
                Say("NewsSubTextFansUnrest2", OurClub),
                Say("NewsSubTextFansUnrest3", OurClub),
                Say("NewsSubTextFansUnrest4", OurClub)),
            OneOf(
                Say("NewsQuoteFansUnrest", OurManager),
                Say("NewsQuoteFansUnrest2", OurManager),
                Say("NewsQuoteFansUnrest3", OurManager),
                Say("NewsQuoteFansUnrest4", OurManager))),
        [FansBooManager] = new(
            OneOf(
                Say("NewsHeadlineFansBooManager"),
                Say("NewsHeadlineFansBooManager2"),
                Say("NewsHeadlineFansBooManager3"),
                Say("NewsHeadlineFansBooManager4")),
            OneOf(
                Say("NewsSubTextFansBooManager"),
                Say("NewsSubTextFansBooManager2"),
                Say("NewsSubTextFansBooManager3"),
                Say("NewsSubTextFansBooManager4")),
            OneOf(
                Say("NewsQuoteFansBooManager", OurClub),
                Say("NewsQuoteFansBooManager2", OurClub),
                Say("NewsQuoteFansBooManager3", OurClub),
                Say("NewsQuoteFansBooManager4", OurClub))),
        [BoringFootball] = new(
            OneOf(
                Say("NewsHeadlineBoringFootball"), Say("NewsHeadlineBoringFootball2"),
                Say("NewsHeadlineBoringFootball3"), Say("NewsHeadlineBoringFootball4")),
            OneOf(
                Say("NewsSubTextBoringFootball", OurClub), Say("NewsSubTextBoringFootball2", OurClub),
                Say("NewsSubTextBoringFootball3", OurClub), Say("NewsSubTextBoringFootball4", OurClub)),
            OneOf(
                Say("NewsQuoteBoringFootball", OurClub), Say("NewsQuoteBoringFootball2", OurClub),
                Say("NewsQuoteBoringFootball3", OurClub), Say("NewsQuoteBoringFootball4", OurClub))),
        [PoorStyleNotPassing] = new(
            squarePegs,
            OneOf(
                Say("NewsSubTextPoorStyleNotpassing"), Say("NewsSubTextPoorStyleNotpassing2"),
                Say("NewsSubTextPoorStyleNotpassing3"), Say("NewsSubTextPoorStyleNotpassing4")),
            OneOf(
                Say("NewsQuotePoorStyleNotpassing", OurClub), Say("NewsQuotePoorStyleNotpassing2", OurClub),
                Say("NewsQuotePoorStyleNotpassing3", OurClub), Say("NewsQuotePoorStyleNotpassing4", OurClub))),
        [PoorStyleNotLongBallDirect] = new(
            squarePegs,
            OneOf(
                Say("NewsSubTextPoorStyleNotDirectLong", OurClub), Say("NewsSubTextPoorStyleNotDirectLong2", OurClub),
                Say("NewsSubTextPoorStyleNotDirectLong3", OurClub), Say("NewsSubTextPoorStyleNotDirectLong4", OurClub)),
            OneOf(
                Say("NewsQuotePoorStyleNotDirectLong", OurClub), Say("NewsQuotePoorStyleNotDirectLong2", OurClub),
                Say("NewsQuotePoorStyleNotDirectLong3", OurClub), Say("NewsQuotePoorStyleNotDirectLong4", OurClub))),
    };

    private static Wording CountTheFit(Subject coach) => OneOf(
        Say("NewsSubTextManagerBemonasInjuries", coach, OurClub), Say("NewsSubTextManagerBemonasInjuries2", coach, OurClub),
        Say("NewsSubTextManagerBemonasInjuries3", coach, OurClub), Say("NewsSubTextManagerBemonasInjuries4", coach, OurClub));

    private static Wording BemoanInjuries(Subject coach) => OneOf(
        Say("NewsQuoteManagerBemonasInjuries", coach), Say("NewsQuoteManagerBemonasInjuries2", coach),
        Say("NewsQuoteManagerBemonasInjuries3", coach), Say("NewsQuoteManagerBemonasInjuries4", coach));
}
