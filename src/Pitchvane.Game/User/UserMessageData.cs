namespace Pitchvane.Game;

/// <summary>
/// What the game remembers of the user's story: which messages were shown, what was asked and promised, what waits.
/// Weeks are weeks of the season.
/// </summary>
public sealed partial class UserMessageData
{
    // The board and its manager.
    public int ConfidenceInManagerQuestioned;
    public int LastBoardActionOnManager;
    public bool ManagerHiredMidSeason;
    public bool ManagerRequestedSupport;
    public int LastSquadMoraleMessage;
    public int LastManagerMoraleMessage;

    // Budget requests.
    public int BudgetChangedRequested;
    public int BudgetChangedPreviously;
    public int NumberWageBudgetRequests;

    // Weeks in which somebody last spoke up; 0 is not yet.
    public int FacilitiesMessageShown;
    public int PlayerStyleMessageShown;
    public int SquadMoraleMessageShown;
    public int CoachDoesntSuitManagerMessageShown;
    public int PlayerLikesManagerMessageShown;
    public int PlayerDoesntLikeCoachMessageShown;
    public int PlayerLikesCoachMessageShown;
    public int PlayerDoesntLikeTrainingGroundMessageShown;
    public int PlayerLikesManagerStyleMessageShown;
    public int PlayerSquadNotGoodEnoughMessageShown;
    public int PlayerSpecialistTrainingMessageShown;
    public int DaysOverBudget;
    public int OverBudgetMessageShown;
    public int TrainingCampMessageShown;
    public int NeedToPlayMoreMessageShown;
    public int ManagerFacilitiesMessageShown;
    public int ScoutReportMessageShown;
    public int LastManagerStaffCheck;

    // Press questions before matches: the one to come, and the weeks in which each was asked.
    public int PendingPreMatchQuestion;
    public int PendingPreMatchParam;
    public int PreMatchGeneral2Asked;
    public int PreMatchGeneral3Asked;
    public int PreMatchLowPlayerMorale1Asked;
    public int PreMatchLowPlayerMorale2Asked;
    public int PreMatchBoardConfInManager2Asked;
    public int PreMatchBoardConfInManager1Asked;
    public int PreMatchFansConfInYouAsked;
    public int PreMatchBoardConfAsked;
    public int PreMatchFansConfInManager1Asked;
    public int PreMatchFansConfInManager2Asked;

    // More weeks of messages and front pages.
    public int UpgradeCoachingBadgeMsgShown;
    public int ManagerBemoansInjuriesHeadline;
    public int FansBooManagerHeadline;
    public int LowCoinsMessageShown;
    public int FanbaseBoostRequestShown;
    public int UpgradeStadiumFacilitiesRequestShown;
    public int PreMatchManagerMoraleQuestioned;
    public bool RelegationFearsAdmitted;
    public int FansUnhappyWithTicketAvailabilityShown;
    public int GamesTicketWhereDamandExceededAvailability;
    public int BoringFootballHeadline;
    public int PoorStyleNotPassingHeadline;
    public int PoorStyleNotLongBallDirectHeadline;

    // Talks with the manager.
    public bool ManagerPerfomancePraised;
    public bool ManagerImprovementDemanded;

    // Paid actions of this season.
    public int BillionaireInvestmentsThisSeason;
    public int LuxuryRetreatsThisSeason;
    public int SquadMoraleCampsThisSeason;
    public int FitnessCampsThisSeason;
    public int SquadRehabilitationsThisSeason;
    public int ManagerAwayTripsThisSeason;

    // Yet more weeks of messages.
    public int SportsScientistMsgShown;
    public int ScoutReqHireMsgShown;
    public int U23NeedplayersMsgShown;
    public int U23Loanplayers;
    public int ManagerUnhappyAtYouMsgShown;
    public bool ManagerQuitThreatInterferenceIssued;
    public int SquadRatingAtStartOfTransferWindow;
    public int FansWantYouSackedHeadline;
    public bool BoardTakenOver;

    // What waits or stands for now.
    public int PendingPhoneCall;
    public bool PromotedAssistantManagerToManager;
    public int AssistantManagerRestoreRating;
    public int PlayerMoansAboutTrainingMsgShown;
    public int SportsScientistTrainingAdviceMsgShown;
    public int PlayersAskforChangeMsgShown;
    public int PhysioRequestUpgradeMsgShown;
    public int SportsSrequestsUpgradeMsgShown;

    // Money and the market.
    public int DaysOverTransferBudget;
    public int GlobalInvestmentsThisSeason;
    public int MillionaireInvestmentsThisSeason;

    // The next under-23 match.
    public bool FirstTeamPlayersApprovedForNextU23Match;
    public readonly List<short> PlayersApprovedForNextU23Match = [];

    // Front pages.
    public int ManagerLostDressingRoomHeadline;
    public int CriticisesTeammatesHeadline;
    public readonly List<NewspaperData> newspaperData = [];

    // Promises kept with people.
    public readonly List<int> staffTalkedOutOfRetirement = [];
    public readonly List<int> playersTalkedOutOfRetirement = [];
    public sbyte NumManagerBackings;

    // The manager's own tactics while the user's are forced on him.
    public sbyte ManagerMentalityBeforeForceChange;
    public sbyte ManagerTacticBeforeForceChange;
    public sbyte ManagerShootingTacticBeforeForceChange;
    public sbyte ManagerFinal3rdTacticBeforeForceChange;
    public sbyte ManagerExploitTacticBeforeForceChange;
    public FormationID ManagerPreferredFormationBeforeForceChange;

    // The target set for the manager.
    public sbyte MatchesRemainingForManagersForcedChange;
    public sbyte MatchesRemainingForSetTarget;
    public sbyte SetTargetDifficulty;
    public float PtsPerGameSetTarget;

    // Talks with manager and board.
    public bool VoteOfConfidenceInManagerThisSeason;
    public SquadController.SelectionPreference OverrideSelectionPref;
    public int WeekSuggestTacticsUsed;
    public bool TalkToBoardManagerBacked;
    public bool TalkToBoardDirectorBacked;
    public int BoardQuestionConfdenceInYouWeek;
    public sbyte BoardWageCapIncreasesThisSeason;
    public int ManagerDemandImprovementWeek;
    public int ManagerQuestionDisciplineWeek;

    // The market, today.
    public int TransferOffersMadeToday;
    public int NamePacksDownloaded;

    // Chosen by the user.
    public int UserSetClubCaptain;
    public int UserSetClubPenaltyTaker;
    public readonly List<int> PlayerPsychologyBoostsThisSeason = [];

    // Weeks of statements to the press.
    public int PressStatementTargetsWillBeHitTriggered;
    public int PressStatementManagerDoingGoodTriggered;
    public int PressStatementPosNotAcceptableTriggered;
    public bool PressStatementStaffStrongTriggeredThisSeason;
    public int PressStatementSquadBeliefTriggered;

    // Overdraft and administration.
    public sbyte OverdraftWarningsTriggered;
    public bool PointsDeductionPending;
    public sbyte OverdraftDefaultStatus;
    public bool FanFundraiserUsedThisSeasonThisSeason;

    // The club.
    public int DaysWithoutKeyStaff;
    public sbyte MonthFinalODWarningTriggered;
    public int StadiumConstructionInstalmentsAmount;
    public int StadiumConstructionPaymentDaysRemaining;

    // The away kit chosen by the user; style 0 for none.
    public sbyte awayKitStyle;
    public string awayKitColor1 = "";
    public string awayKitColor2 = "";
    public string awayKitColor3 = "";

    // Boosts that run.
    public int clubRepBoostDaysRemaining;
    public int ticketDemandBoostDaysRemaining;

    // What press and league have raised.
    public sbyte PressConfOwnerQ1Triggered;
    public sbyte PressConfOwnerAdminQTriggered;
    public readonly List<int> playersGivenGrowthBoost = [];
    public int FineClubMessagesTriggered;

    // How well the next opponent has learnt its tactics; 1 is neutral.
    public float nextOppAttackingSetPlaysTE;
    public float nextOppAttackingCrossesTE;
    public float nextOppAttackingWideAreasTE;
    public float nextOppAttackingCentrallyTE;
    public float nextOppShootingFinishingTE;
    public float nextOppDefendingSetPlaysTE;
    public float nextOppDefendingCrossesTE;
    public float nextOppDefendingWideAreasTE;
    public float nextOppDefendingCentrallyTE;
    public float nextOppHighPressTE;
    public float nextOppDefendingTheBoxTE;
    public float nextOppPassingPossessionTE;
    public float nextOppCounterAttackingTE;
    public float nextOppLongPassingTE;
    public float nextOppPlayingForwardEarlyTE;

    // Requests and this season's people.
    public ConstructionType pendingConstructionRequest;
    public readonly List<int> playersTrainedThisSeason = [];
    public bool fullScoutReportPurchased;
    public readonly List<int> playersComplainedAboutPlayTimeThisSeason = [];

    /// <summary>Whom the photographers wait for; 0 for nobody.</summary>
    public int ShowNewSigningPlayerID;

    // Saved at the end of the user's file.
    /// <summary>The day on which clubs have last parted with their managers because the user looks for one.</summary>
    internal DateTime LastRoomMade;

    /// <summary>Who trains the squad how, as the head coach has last told the user.</summary>
    internal (int Coach, int Intensity, int Focus) LastTalkOfTraining;

    // Never saved.
    public int LastMatchMeddlingCost;
    public int LastMatchShirtSponsor = -1;
    public int LastMatchKitSponsor = -1;
}
