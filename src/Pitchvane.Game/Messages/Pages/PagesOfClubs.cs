using static Pitchvane.Game.FrontPage;
using static Pitchvane.Game.Newspaper;
using static Pitchvane.Game.Newspaper.NewsPaperHeadline;
using static Pitchvane.Game.Newspaper.Subject;

namespace Pitchvane.Game;

/// <summary>News of the club as a whole: its money, its buildings, its owners and its mood.</summary>
internal static class PagesOfClubs
{
    private static readonly Wording squarePegs = Vary("NewsHeadlinePoorStyle");

    public static readonly Dictionary<NewsPaperHeadline, FrontPage> Rows = new()
    {
        [TicketPricesChange] = new(
            Vary("NewsHeadlineTicketPricesChange"), Vary("NewsSubTextTicketPricesChange", OurClub),
            Vary("NewsQuoteTicketPricesChange", OurClub)),
        [FansUnhappyWithTicketAvailability] = new(
            Vary("NewsHeadlineFansUnhappyWithTicketAvailability"), Vary("NewsSubTextFansUnhappyWithTicketAvailability", OurClub),
            Vary("NewsQuoteFansUnhappyWithTicketAvailability", OurClub)),
        [NewAcademyFacilitiesOpen] = new(
            Vary("NewsHeadlineNewAcademyFacilitiesOpen"), Vary("NewsSubTextNewAcademyFacilitiesOpen", OurClub),
            Vary("NewsQuoteNewAcademyFacilitiesOpen", OurClub)),
        [NewTrainingGroundOpen] = new(
            Vary("NewsHeadlineNewTrainingGroundOpen"), Vary("NewsSubTextNewTrainingGroundOpen", OurClub),
            Vary("NewsQuoteNewTrainingGroundOpen", OurClub)),
        [NewStadiumPlanned] = new(
            Vary("NewsHeadlineNewStadium", OurClub), Vary("NewsSubTextNewStadium", OurClub), Vary("NewsQuoteNewStadium", OurClub)),
        [MajorSponorshipDeal] = new(
            Vary("NewsHeadlineMajorSponorshipDeal"),
            Vary("NewsSubMajorSponorshipDeal", OurClub, SponsorsPlace, SponsorsName, SponsorsYears, SponsorsSum),
            Vary("NewsQuoteMajorSponorshipDeal", SponsorsName, SalesManager)),
        [NewBoard] = new(Vary("NewsHeadlineNewBoard", OurClub), Vary("NewsSubNewBoard", OurClub), Vary("NewsQuoteNewBoard", OurClub)),
        [FansInv] = new(Vary("NewsHeadlineFansInv", Sum), Vary("NewsSubCashInv", OurClub), Vary("NewsQuoteFansFundRaiser", OurClub)),
        [ClubAdministration] = new(
            Vary("NewsHeadlineClubAdmin", OurClub), Vary("NewsSubClubAdmin", OurClub), Vary("NewsQuoteClubAdmin", OurClub)),
        [Bankruptlooms] = new(
            Vary("NewsHeadlineBankruptlooms", OurClub), Vary("NewsSubBankruptlooms", OurClub), Vary("NewsQuoteBankruptlooms", OurClub)),
        [NoManagerHired] = new(
            Vary("NewsHeadlineNoManagerHired"), Vary("NewsSubNoManagerHired", OurClub), Vary("NewsQuoteNoManagerHired", OurClub)),

        [ManagerAdmitsWeInDogFight] = new(
            Vary("NewsHeadlineManagerAdmitsWeInDogFight"), Vary("NewsSubTextManagerAdmitsWeInDogFight", ManagerOrCaptain),
            Vary("NewsQuoteManagerAdmitsWeInDogFight", ManagerOrCaptain)),
        [ManagerAdmitsRelegationFears] = new(
            Vary("NewsHeadlineManagerAdmitsRelegationFears", ManagerOrCaptain),
            Vary("NewsSubTextManagerAdmitsRelegationFears", OurClub, ManagerOrCaptain),
            Vary("NewsQuoteManagerAdmitsRelegationFears", ManagerOrCaptain)),
        [ManagerBemonasInjuries] = new(
            Vary("NewsHeadlineManagerBemonasInjuries"), Vary("NewsSubTextManagerBemonasInjuries", OurManager, OurClub),
            Vary("NewsQuoteManagerBemonasInjuries", OurManager)),
        [Squadnotgoodenough] = new(
            Vary("NewsHeadlineSquadnotgoodenough", OurManager), Vary("NewsSubTextSquadnotgoodenough", OurManager, OurClub),
            Vary("NewsQuoteSquadnotgoodenough", OurManager)),
        [GoodCulture] = new(
            Vary("NewsHeadlineGoodCulture"), Vary("NewsSubTextGoodCulture", ManagerOrCaptain),
            Vary("NewsQuoteGoodCulture", ManagerOrCaptain)),
        [PoorCulture] = new(
            Vary("NewsHeadlinePoorCulture"), Vary("NewsSubTextPoorCulture", ManagerOrCaptain),
            Vary("NewsQuotePoorCulture", ManagerOrCaptain)),
        [HasManagerLostDressingRoom] = new(
            Vary("NewsHeadlineManagerLostDressingRoom", OurClub, OurManager), Vary("NewsSubTextManagerLostDressingRoom", OurClub),
            Vary("NewsQuoteManagerLostDressingRoom", OurClub)),
        [FansUnrest] = new(
            Vary("NewsHeadlineFansUnrest"), Vary("NewsSubTextFansUnrest", OurClub), Vary("NewsQuoteFansUnrest", OurManager)),
        [FansBooManager] = new(
            Vary("NewsHeadlineFansBooManager"), Vary("NewsSubTextFansBooManager"), Vary("NewsQuoteFansBooManager", OurClub)),
        [BoringFootball] = new(
            Vary("NewsHeadlineBoringFootball"), Vary("NewsSubTextBoringFootball", OurClub), Vary("NewsQuoteBoringFootball", OurClub)),
        [PoorStyleNotPassing] = new(
            squarePegs, Vary("NewsSubTextPoorStyleNotpassing", OurClub), Vary("NewsQuotePoorStyleNotpassing", OurClub)),
        [PoorStyleNotLongBallDirect] = new(
            squarePegs, Vary("NewsSubTextPoorStyleNotDirectLong"), Vary("NewsQuotePoorStyleNotDirectLong", OurClub)),
    };
}
