using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Lab;

/// <summary>What a conversation of any kind could be about.</summary>
public static class TalkContents
{
    /// <summary>Where that is somebody or another club, there are several to try until the speaker knows what to say.</summary>
    public static IEnumerable<ITalkContent> Of(Kind kind, Club club)
    {
        var squad = club._squadController._allPlayers;
        var (player, coach) = (squad.MaxBy(x => x._playerName.Length)!, club.GetStaffMember(StaffType.HeadCoach)!);
        return (OfPlayer(kind, player) ?? OfStaff(kind, coach) ?? OfClub(kind)) is { } content ? [content]
            : kind is PlayerInjured1 or PlayerInjuredTraining or InjuredOnDuty or PlayerReturnsRehab ? [squad.Find(x => x.IsInjured())!]
            : [new Dislike(player, coach), new PlayerMove(player, Stranger), coach, Stranger];
    }

    private static Club Stranger => DataManager.Clubs.MaxBy(x => x._clubName.Length)!;

    private static ITalkContent? OfPlayer(Kind kind, Player player) => kind switch
    {
        AgentBribe or DirectorPlayerNeedsPersuading or GenericWarningPlayer or AdministratorsWait => player,
        PlayerBehaviour1 or PlayerBehaviour2 or PlayerBehaviour3 or PlayerBehaviour4 or PlayerBehaviour5 or PlayerBehaviour6
            or PlayerBehaviour7 => new Misconduct(player, -20),
        ManagerPlayerNotInPlans => new Unwanted(player, Unwanted.Advice.MoneyIsShort),
        SpecialistTrainingCommence => new NewPosition(player, PlayingPosition.CDM),
        ManagerPlayerTerminateRequest => new PlayerPrice(player, 12_500_000),
        ManagerRequestPlayerRehab => new PlayerPrice(player, 12_500),
        DirectorBidMade or DirectorBidMadeFree => new DirectorsBid(player, new Bid(12_500_000, Wage: 185_000)),
        ScoutPlayer => new ReportOffer(player, WithPotential: true),
        PLNotPicked => new ResultWithoutHim(1),
        _ => null,
    };

    private static ITalkContent? OfStaff(Kind kind, Staff member) => kind switch
    {
        ManagerStaffNotWanted or ManagerStaffNotWanted2 or TrainingConf or ExtendStaffDealAsCoach => member,
        GenericWarningStaff or ThanksPersuade => new Persuasion(member),
        DirectorBidMadeFreeStaff => new DirectorsStaffBid(member, 2_500, StaffType.HeadCoach),
        AssistantManPromoteOfferYes => new AssistantsAnswer(HasResigned: false, Years: 3, Wage: 185_000),
        AssistantManPromoteNo => new AssistantsAnswer(HasResigned: false),
        PromoteAssistantManagerToManager or PromoteAssistantManagerToManagerAllSeason => new Post(StaffType.AssistantManager1),
        SupportStaffApplicants => new Post(StaffType.OverseasScout), // whom nobody has hired yet
        ManagerIntInterested or ManagerIntSummary or ManagerIntSummary2 => new ManagersDemand(PVXUser.ManagerControl.Philosophy),
        ManagerNewTacticsAfterPromotion or ManagerNewTacticsToImprove or ManagerNewTacticsBehindTarget =>
            new NewTactics(FormationID.Preset_451, Mentality.Balanced, DefensiveTactic.Balanced),
        ManagerForceTacticsDisagree or ManagerTacticsChangeAccept => new TacticsWish(FormationID.Preset_451, Mentality.Attacking,
            DefensiveTactic.HighPressing, Shooting: null, FinalThird: null, Exploit: null),
        PlayersWantStyleChange or PlayerChangePlaystyle or ManagerReactionPhilosophyChange => new PlayingStyle(1),
        CoachTrainingInfo or CoachTrainingAmend => new TrainingLoad(1),
        TalkToManagerMonthly => new MonthsVerdict(IsGood: true),
        PlanForNextMonth => new MonthAhead(11),
        AssistantExplainsDefeats => new Defeats(12, new(Weakness.Preparation, 94, 102), new(Weakness.Legs, 58, 71)),
        ScoutSearchResults or ScoutSearchNoResults => new SoughtPosition(PlayingPosition.LB),
        ManagerWantsImprovedDeal => new Amount(185_000),
        KeyStaffInPlace => new LastDay(DateManager.gameDate.AddDays(14)),
        _ => null,
    };

    private static ITalkContent? OfClub(Kind kind) => kind switch
    {
        BoardOfferChooseAnyClub or BoardOfferChooseAnyClubLowOffer => new ContractReview(80, TierChange: 0, Badge: 4),
        >= ContractOfferWithAgent and <= ChooseAnyClubSalary => new ContractReview(80, TierChange: 0, Years: 2),
        BoardTargetForSlot => new TargetSlot(1),
        EndSeasonReviewCupWin1 => new CupWon(1),
        EndSeasonReviewCupTargetMissed => new MissedTarget(TargetsController.TargetType.ChampsLeagueTarget),
        EndSeasonReviewTargets => new JudgedTargets(
            Met: 1 << (int)TargetsController.TargetType.LeagueTarget | 1 << (int)TargetsController.TargetType.FinancialHealth,
            Missed: 1 << (int)TargetsController.TargetType.ImproveCommercialFacilities
                | 1 << (int)TargetsController.TargetType.RunSocialMediaCampaign
                | 1 << (int)TargetsController.TargetType.ImproveSquadRating),
        ManagerRequestsBonus => new Expectation((ExpectedFinish)1),
        AwardCoachingBadgeType => new CoachingBadge(1),
        TooManyPlayersNoU23Manager or TooManyPlayersU23ManagerHired => new SquadSize(34, Enough: 4),

        BillionaireInvestment or BillionaireInvestmentNoDeal or NewBillionaireInvestment or NewBillionaireInvestmentNonewDeal
            or SupportersCelebInvestment or Boardurgesimprovements or GlobalLocalInvestment or NewBoardInvestment
            or NewBoardReducedInvestment or BoardAnnouncesStadiumBuild or PersonalFundsResults or FansFundsResults or ClubAdministration
            or StadiumSellOff or BankIntro or OverdraftEnds => new Amount(125_000_000),
        ContractDismissCompensation or ManagerMoraleLow or ManagerRequestFitnessCamp or ManagerRequestMoraleCamp or DailyBonus
            or AdministratorClubSale or SellClub or CoinRewardSup or StaffWantsTraining => new Amount(12_500),
        AdministrationWarning2 => new CashInjection(125_000_000, Money: 40_000_000),
        CashInjConfirm or FundRaiserConfirm => new CashInjection(12_500, Money: 40_000_000),
        AssetSellOff => new AssetSale(12_500_000, ConstructionType.academy),
        BankLoanApplied => new LoanWish(IsLong: true),
        CampaignConf => new Campaign((FanbaseCampaignController.CampaignType)1),
        LowerPricesRequest => new TicketPrice(1),
        _ => null,
    };
}
