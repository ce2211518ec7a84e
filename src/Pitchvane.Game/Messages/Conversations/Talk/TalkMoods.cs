using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>How somebody looks while he says this; what isn't listed can be said in any mood.</summary>
public static class TalkMoods
{
    private static readonly Dictionary<Kind, Mood> moods = new (Mood Mood, Kind[] Kinds)[]
    {
        (Mood.Overjoyed,
        [
            BoardDelightedCupWin, EndSeasonReviewLgeWon, EndSeasonReviewPromotion, EndSeasonReviewCupWin1, EndSeasonReviewCupWin2,
            ThanksForOfferOneYearProContract, BillionaireInvestment, NewBillionaireInvestment, FirstWin,
        ]),
        (Mood.Proud,
        [
            ManagerLadsPerformedWell, StaffTrainingComplete, AcademyManagerRecommend, AwardCoachingBadge, AwardCoachingBadgeType,
            AssistantManPromoteOfferYes, ManagerTacticsChangeWorked, YouthIntake, EndSeasonReviewUpgradedStad,
            EndSeasonReviewUpgrades2, BoardAnnouncesStadiumBuild, ChampLeagueKnockOutQual, CustomClubIntro, BoardProgressPleasedDec,
            BoardProgressPleasedJan, SixGameTargetAchieved, ManagerTrainingVeryGood,
        ]),
        (Mood.Content,
        [
            ImpressedWithManager, PlayerLikesManagerStyle, PlayerLikesCoach, PlayerLikesManager, PlayerLikeTrainingGround,
            SquadMoraleHigh, BoardWelcome, ManagerHappyPlayerSigned, ManagerThanks, ManagerThanksSupport, ManagerLikesNewSigning,
            BoardPleasedWithForm, BoardProgressSatisfiedDec, BoardProgressSatisfiedJan, BoardTargetsAgreed, EndSeasonReviewFinance1,
            EndSeasonReviewTarget1, EndSeasonContractNewDeal, EndSeasonContractNewDeal2Year, EndSeasonExpireNewDeal2Year,
            ContractNew2YearOffer, ContractOfferAcceptance, GlobalLocalInvestment, SupportersCelebInvestment, FansFundsResults,
            PersonalFundsResults, SquadRecovery, ManagerAwayTrip, PlayerReturnsRehab, SquadRehab, StaffSquadLuxuryBreak,
            SquadMoraleCamp, StaffTrainingConfirm, PhysioPlayerReturn, CoachAgreesWithPlaystyle, ManagerAdoptPlaystyleNo,
            AgentOffer, AgentYes, AgentRenewal, AgentConfirm, AgentAdviceSackingWithAgent, ManagerTrainingGood,
            ManagerImpressedWithRecruitment, NewBoardInvestment, TeamBuildingBreakReturn, StaffBreakReturn, SquadRested,
            PL_MoraleBoost, RoleAccepted, StaffRoleWanted, PostponeRetiring, ManagerIntInterested, AdministrationEnded, OverLimited,
            CoinRewardSup, DailyBonus, BoardBackMe,
        ]),
        (Mood.Worried,
        [
            AcademyFacilitiesPoor, CoachDoesntSuitManager, ManagerYouthFacToPoor, ManagersMoodNotHelping, PlayerDislikesCoach,
            SquadMoraleLow, ManagerMoraleLow, ManagerDontSellPlayer, ManagerDisapointedNoSigning, ManagerMoanInjuries,
            ManagerTargetsToHard, ManagerRequestMoraleCamp, ChampLeagueKnockoutFail, ChampLeagueKnockoutFailUEFAQual,
            BoardDisapointedCupExit, BoardConcernedWithForm, BoardProgressConcernsDec, BoardProgressConcernsJan, OverBudget1,
            OverBudget2, OverBudgetAvailableFunds, OverBudgetAvailableFunds2, PlayerInjured1, PlayerInjuredTraining, InjuredOnDuty,
            PlayerRetiresDueToInjury, ManagerContractUp, EndSeasonReviewFinance3, EndSeasonReviewFinance4, EndSeasonReviewFinance5,
            EndSeasonReviewTarget2, EndSeasonReviewTarget3, EndSeasonReviewCupTargetMissed, EndSeasonContractDismiss,
            EndSeasonExpireDismiss, EndSeasonExpireDismissRep, BoardSacksYou, BoardInvestmentReq, ManagerRequestsSupport,
            PlayerUnhappy, PlayerTransferRequest, SportsScientistPlayerFitnessLow, SportsScientistTrainingAdvice,
            AssistantManPlayerConcerns, NewBoardWantsNewDirector, NewBoardReducedInvestment, AssistantResigns, CoachResigns,
            PlayerReactionToManagerLeaving, PlayersAskforChange, ManagerTrainingPoor, ManagerTrainingInjuries, CantAffordU23Squad,
            ManagerCultureVeryPoor, PlayerCultureChange, PlayerCultureChange1, SelectionChangeNotHappy,
            ManagerTacticsChangeNotWorked, ManagerNewTacticsBehindTarget, ManagerNoNewTacticsBehindTarget, BudgetReviewNewChanges,
            BoardFinancespoor, AdvisorOverdraft, AdministrationWarning, AdministrationWarning2, ClubAdministration,
            AdminPointsDeducted, AdminPointsDeductedNext, AssetSellOff, StadiumSellOff, AdministratorUltimatum,
            AdministratorClubSale, ManagerNotInPlace, ManagerNotInPlacePlayer, KeyStaffNotInPlacePlayer, NoManagerIntroduction,
            ManagerContractReq, BoardWageBudgetHigh, PLLowGames, PLLoanReq, PlANotSharp, RetiringPerson, BackManagerBoard,
            ManagerCultureNotRight, AgentAdviceClubToGoodWithAgent,
        ]),
        (Mood.Angry,
        [
            PlayerINeedToPlayMore, ManagementChangesNeeded, ManagerTrainingGroundPoor, PlayerBehaviour1, PlayerBehaviour2,
            PlayerBehaviour3, PlayerBehaviour4, PlayerBehaviour5, PlayerBehaviour6, PlayerBehaviour7, PlayerDislikesManager,
            PlayerDoesntLikeTrainingGround, ManagerUnhappyWithSale, ManagerUnhappyWithSaleRes, ManagerUnhappyNoSigning,
            ManagerNotHappyWithPerformance, ManagerNotHappyWithAttitude, ManagerNotHappyNoBonus, ManagerStaffTerminationRejected,
            PlayerMoansAboutPlayer, ManagerWontAdoptPlaystyle, ManagerForceTacticsDisagree, PlayerVeryUnhappy, PlayerFineReaction,
            PlayerUrgesClubToAcceptOffer, ManagerUnhappyAtYou, ManagerQuitThreatInterference, ManagerQuitsInterference,
            ManagerQuitsNoInvestmentAndBehindTarget, ManagerQuitsNoStaff, ManagerNotImpressedWithSquadInvestment,
            ManagerQuestionsYourAbility, ManagerDemandsStaffTermination, ManagerThreatensQuitStaffTermination,
            ManagerResignsStaffTermination, ManagerFuriousWithNoStaffTermination, ManagerUnhappyAtBudgetCut, ManagerRedCard,
            PlayerComplainsTeam, SelectionChangeNo, PLNotPicked, PLAResponseNeg, SixGameTargetFailed, ManagerIntSummary2,
            ManagerReactionPhilosophyChange, CoachTrainingAmend, TransferlistingRefDir, BoardTargetsResign,
        ]),
        (Mood.Exhausted,
        [
            ManagerResignsUnhappy, PlayerMoansAboutTrainingToHard, ManagerRequestFitnessCamp, StillRetiring, NoStaffRoleWanted,
        ]),
    }.SelectMany(x => x.Kinds.Select(kind => (kind, x.Mood))).ToDictionary();

    /// <summary>Whoever says something that has no mood of its own keeps his.</summary>
    public static Person Saying(this Person who, TickerTapeEntry talk) =>
        moods.TryGetValue(talk.panelType, out var mood) ? who with { Mood = mood } : who;
}
