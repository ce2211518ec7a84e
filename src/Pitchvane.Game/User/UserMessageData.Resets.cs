namespace Pitchvane.Game;

/// <summary>What a new season, a new job and a new day make the game forget.</summary>
public sealed partial class UserMessageData
{
    public void PrepareNewSeason()
    {
        BudgetChangedRequested = BudgetChangedPreviously = NumberWageBudgetRequests = FacilitiesMessageShown =
            PlayerStyleMessageShown = SquadMoraleMessageShown = 0;
        CoachDoesntSuitManagerMessageShown = PlayerLikesManagerMessageShown = PlayerLikesCoachMessageShown =
            PlayerDoesntLikeTrainingGroundMessageShown = PlayerLikesManagerStyleMessageShown =
            PlayerSquadNotGoodEnoughMessageShown = 0;
        PlayerSpecialistTrainingMessageShown = OverBudgetMessageShown = TrainingCampMessageShown =
            NeedToPlayMoreMessageShown = ManagerFacilitiesMessageShown = ScoutReportMessageShown = 0;
        LastManagerStaffCheck = PendingPreMatchQuestion = PreMatchGeneral2Asked = PreMatchGeneral3Asked =
            PreMatchLowPlayerMorale1Asked = PreMatchLowPlayerMorale2Asked = 0;
        PreMatchBoardConfInManager2Asked = PreMatchBoardConfInManager1Asked = PreMatchFansConfInYouAsked =
            PreMatchBoardConfAsked = PreMatchFansConfInManager1Asked = PreMatchFansConfInManager2Asked = 0;
        UpgradeCoachingBadgeMsgShown = ManagerBemoansInjuriesHeadline = FansBooManagerHeadline =
            LowCoinsMessageShown = FanbaseBoostRequestShown = UpgradeStadiumFacilitiesRequestShown = 0;
        PreMatchManagerMoraleQuestioned = FansUnhappyWithTicketAvailabilityShown = BoringFootballHeadline =
            PoorStyleNotPassingHeadline = PoorStyleNotLongBallDirectHeadline = BillionaireInvestmentsThisSeason = 0;
        LuxuryRetreatsThisSeason = SquadMoraleCampsThisSeason = FitnessCampsThisSeason =
            SquadRehabilitationsThisSeason = ManagerAwayTripsThisSeason = SportsScientistMsgShown = 0;
        ScoutReqHireMsgShown = U23NeedplayersMsgShown = U23Loanplayers = ManagerUnhappyAtYouMsgShown =
            FansWantYouSackedHeadline = PlayerMoansAboutTrainingMsgShown = 0;
        SportsScientistTrainingAdviceMsgShown = PlayersAskforChangeMsgShown = PhysioRequestUpgradeMsgShown =
            SportsSrequestsUpgradeMsgShown = GlobalInvestmentsThisSeason = MillionaireInvestmentsThisSeason = 0;
        ManagerLostDressingRoomHeadline = CriticisesTeammatesHeadline = ManagerDemandImprovementWeek =
            ManagerQuestionDisciplineWeek = PressStatementTargetsWillBeHitTriggered =
            PressStatementManagerDoingGoodTriggered = 0;
        PressStatementPosNotAcceptableTriggered = PressStatementSquadBeliefTriggered = 0;
        NumManagerBackings = BoardWageCapIncreasesThisSeason = PressConfOwnerQ1Triggered =
            PressConfOwnerAdminQTriggered = 0;
        RelegationFearsAdmitted = ManagerPerfomancePraised = ManagerImprovementDemanded =
            ManagerQuitThreatInterferenceIssued = VoteOfConfidenceInManagerThisSeason = TalkToBoardManagerBacked = false;
        TalkToBoardDirectorBacked = PressStatementStaffStrongTriggeredThisSeason =
            FanFundraiserUsedThisSeasonThisSeason = false;
        PlayerPsychologyBoostsThisSeason.Clear();
        playersTrainedThisSeason.Clear();
        playersComplainedAboutPlayTimeThisSeason.Clear();
        OverrideSelectionPref = SquadController.SelectionPreference.None;
        WeekSuggestTacticsUsed = BoardQuestionConfdenceInYouWeek = -1;
        ForgetNextOpponent();
    }

    public void NewClub(bool changedRoleInSameClub)
    {
        PendingPreMatchQuestion = 0;
        if (!changedRoleInSameClub) ForgetClub();
        OverdraftWarningsTriggered = OverdraftDefaultStatus = MonthFinalODWarningTriggered = 0;
        PressConfOwnerQ1Triggered = PressConfOwnerAdminQTriggered = 0;
        PointsDeductionPending = fullScoutReportPurchased = false;
        pendingConstructionRequest = ConstructionType.max;
        ForgetNextOpponent();
        if (!changedRoleInSameClub && MyClub is { } club) TakeAwayKit(club);
    }

    public void DailyUpdate()
    {
        if (clubRepBoostDaysRemaining > 0) clubRepBoostDaysRemaining--;
        if (ticketDemandBoostDaysRemaining > 0) ticketDemandBoostDaysRemaining--;
    }

    public void OnPlayerLeavesClub(Player? player)
    {
        if (player is null) return;
        if (UserSetClubCaptain == player._pID) UserSetClubCaptain = -1;
        if (UserSetClubPenaltyTaker == player._pID) UserSetClubPenaltyTaker = -1;
        playersGivenGrowthBoost.Remove(player._pID);
    }

    private void ForgetClub()
    {
        NumberWageBudgetRequests = GamesTicketWhereDamandExceededAvailability = ManagerDemandImprovementWeek =
            ManagerQuestionDisciplineWeek = TransferOffersMadeToday = PressStatementTargetsWillBeHitTriggered = 0;
        PressStatementManagerDoingGoodTriggered = PressStatementPosNotAcceptableTriggered =
            PressStatementSquadBeliefTriggered = DaysWithoutKeyStaff = StadiumConstructionInstalmentsAmount =
            StadiumConstructionPaymentDaysRemaining = 0;
        clubRepBoostDaysRemaining = ticketDemandBoostDaysRemaining = FineClubMessagesTriggered =
            ShowNewSigningPlayerID = 0;
        NumManagerBackings = MatchesRemainingForManagersForcedChange = MatchesRemainingForSetTarget =
            BoardWageCapIncreasesThisSeason = 0;
        RelegationFearsAdmitted = ManagerPerfomancePraised = ManagerImprovementDemanded = BoardTakenOver =
            PromotedAssistantManagerToManager = VoteOfConfidenceInManagerThisSeason = false;
        TalkToBoardManagerBacked = TalkToBoardDirectorBacked = PressStatementStaffStrongTriggeredThisSeason =
            FanFundraiserUsedThisSeasonThisSeason = false;
        staffTalkedOutOfRetirement.Clear();
        playersTalkedOutOfRetirement.Clear();
        PlayerPsychologyBoostsThisSeason.Clear();
        playersGivenGrowthBoost.Clear();
        playersTrainedThisSeason.Clear();
        playersComplainedAboutPlayTimeThisSeason.Clear();
        OverrideSelectionPref = SquadController.SelectionPreference.None;
        WeekSuggestTacticsUsed = BoardQuestionConfdenceInYouWeek = UserSetClubCaptain = UserSetClubPenaltyTaker = -1;
    }

    /// <summary>The club's own away kit until the user chooses another.</summary>
    private void TakeAwayKit(Club club)
    {
        awayKitStyle = 0;
        club.GetAwayKit(out var style, out awayKitColor1, out awayKitColor2, out awayKitColor3);
        awayKitStyle = (sbyte)style;
    }

    private void ForgetNextOpponent()
    {
        nextOppAttackingSetPlaysTE = nextOppAttackingCrossesTE = nextOppAttackingWideAreasTE =
            nextOppAttackingCentrallyTE = nextOppShootingFinishingTE = nextOppDefendingSetPlaysTE =
            nextOppDefendingCrossesTE = nextOppDefendingWideAreasTE = nextOppDefendingCentrallyTE =
            nextOppHighPressTE = nextOppDefendingTheBoxTE = nextOppPassingPossessionTE = nextOppCounterAttackingTE =
            nextOppLongPassingTE = nextOppPlayingForwardEarlyTE = 1;
    }
}
