using static Pitchvane.Game.Mail.MailType;
using Kind = Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Lab;

/// <summary>What a letter of any kind could carry.</summary>
public static class MailContents
{
    private const int sponsor = 3;

    /// <param name="match">One of the club's that is still to come.</param>
    public static IMailContent? Of(Kind kind, Fixture match) => kind switch
    {
        TransferOfferReceived1 or TransferOfferReceived2 or TransferOfferReceived3 or OfferWithNoFee or TransferAgreePayement
            or TransferCompleted or TransferCompletedAdvisor or TransferCompletedBoard or PlayerSoldByBoard or YourTransferOfferAccepted
            or YourTransferCompleted or >= TransferOfferDirectorSold and <= TransferOfferDirectorNegAsk =>
            new Bid(2_400_000, Wage: 12_000, OfferType: 2, Opening: 1_900_000, Price: 2_200_000),
        StaffApproachRequest or StaffApproachDirApp or StaffWantsBetterDeal or StaffWantsDealDir =>
            new StaffBid(400_000, Wage: 6_000, WageToStay: 5_000, YearsToStay: 1),
        PlayerWantsImprovedDeal or PlayerWantsImprovedContract or PlayerInDemandWantsNewDeal or PlayerWantsToEndCareerWithClub
            or ContractRenewalAccepted or ContractNotAgreedHC => new ContractTerms(14_000, Years: 3, SigningOnFee: 50_000),
        LoanOfferClub or ManagerAgreeLoan => new LoanTerms(3_500, EndMonth: 5),

        SponsorOfferGood or SponsorOfferNotGood or SponsorOfferAgreed or SponsorOfferFinal or SponsorshipDealAgreed or SponsorRenewal
            or SponsorshipRenewalAgreed or SponsorNoRenewal or SponsorNoRenewalTargetsHit or SponsorshipExpired or BoardLikesSponsorDeal
            or BoardSponsorExpectations => new SponsorTerms(SponsorshipType.ShirtS, sponsor, AWeek: 1_700_000, Years: 2, OffersLeft: 2),
        AdvertisingOffer or AdvertisingOfferIncrease or AdvertisingOfferNotInterested =>
            new BoardOffers([.. Enumerable.Range(sponsor, 5).Select(x => new BoardTerms(x, AWeek: 2_500 - 40 * x))]),
        CommManagerAgreesAdvertisingOffer
            or ScoreboardOrDigitalPartner or PremiumAdvertisingOffer =>
            new BoardTerms(sponsor, AWeek: 2_500, PremiumAdvertisingType.DigitalPartner),
        NamingRightsOffer => new NamingTerms(sponsor, Price: 9_000_000, DateManager.gameDate.Year + 3),
        CampaignReport => new CampaignResult(FanbaseCampaignController.CampaignType.EmergingMarkets, Fans: 12_000),

        OverdraftExceeded or OverdraftExceeded2 or OverdraftExceeded3 => new Overdraft(-3_100_000, Limit: 2_500_000),
        AnnualTaxPaid or AnnualTaxRebate => new TaxBill(800_000, Balance: 5_600_000, Building: 310_000),
        QtrBudgetReview => new BudgetReview(30_000_000, Wages: 21_000_000, Transfers: 12_000_000, Left: -3_000_000, IsCut: true),
        QtrBudgetReviewCM => new BalanceForecast(
            5_600_000, Result: -9_000_000, ClosingBalance: -3_400_000, Overdraft: 2_500_000, Short: 900_000),
        WageBudgetIncreaseRequest => new WageBudgetOffer(420_000, FromTransfers: 1_300_000),
        AllBudgetsIncreaseRequest => new BudgetsOffer(22_000_000, Transfers: 14_000_000, ExpectedFinish.Promotion),
        SaidInPassing => new Remark(new()
        {
            panelType = TickerTapeEntry.TickerTapePanelType.ManagerTrainingGeneric1,
            Voice = GameController.Instance!._myClub!.GetStaffMember(StaffType.HeadCoach),
        }),
        TVMoney => new TVShares(First: 18_000_000, Last: 900_000),
        TVMoneyAwarded => new TVPrize(11_000_000, Place: 8),
        FineMsg or IncidentMsg => new Fine(Club.FineClubMessages.FineFans, 150_000),
        SeasonTicketSales => new TicketSales(21_500, Revenue: 9_800_000),

        UpgradeSeatingConfirmed => new SeatingWork(48_000, Cost: 14_000_000, CapacityMeanwhile: 32_000),
        UpgradeRequestHCMan or UpgradeRequestApproved => new BuildingRequest(ConstructionType.medical),
        MultipleStaffJobApply or ManagerStaffRecommend or TerminateContractAgreed => new Post(StaffType.Physiotherapist),
        TransferTargets or CostliestPlaces => new WantedPositions([PlayingPosition.CB, PlayingPosition.CAM]),

        Fixtures or CupDraw or CupDrawFinal or CupGameTV or CupGameAutoTV => new NextMatch(match),
        Friendlies => new ThreeFriendlies(match, match, match),
        PlayerSuspended or PlayerSuspendedManyYellows => new Ban(Matches: 2, YellowCards: 10),
        TeamOfTheWeek => new WeeksEleven(default, -1, [GameController.Instance!._myClub!._squadController._allPlayers[0]], []),
        U23Game => new BestPlayers(match._homeTeam!._squadController._allPlayers[0], match._homeTeam._squadController._allPlayers[1]),
        QualifiedTeams or SquadAnnounced or SquadAnnouncedQ =>
            new NationalTournament(CompetitionManager.InternationalType.EuroChamps, Country.Scotland),
        AgentJobFind => new JobWishes(AreBetter: true, AreAtHome: true),

        AdvertisingSpaceAvailable => new Amount(1_500),
        PromotionWageRise or RelegationWageFall or WageCapRequestYes or LoanPlayerAgreed => new Amount(20),
        UpgradeSeatingCompleted or UpgradeStadiumCompleted => new Amount(48_000),
        UnexpectedCosts or InjectedFunds or LoanRecieved or Dividends or FundsIncreaseCapacity or PlayoffTelevision =>
            new Amount(1_200_000),
        _ => null,
    };
    /// <summary>Who is called up; null where the letter is about something else.</summary>
    public static string? Names(Kind kind, Club club) =>
        kind is (>= InternationalCallups and <= SquadAnnouncedQ) or InternationalCallupsU21
            ? string.Join(", ", club._squadController._allPlayers.Take(5).Select(x => x._playerName)) : null;
}
