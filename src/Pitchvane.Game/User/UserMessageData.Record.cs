namespace Pitchvane.Game;

/// <summary>The record inside the user's file.</summary>
public sealed partial class UserMessageData : IRecord
{
    public void PassFields(RecordPass pass)
    {
        PassQuestions(pass);
        PassSeason(pass);
        PassManager(pass);
        PassClub(pass);
        PassOpponent(pass);
    }

    private void PassQuestions(RecordPass pass)
    {
        pass.Int32(ref ConfidenceInManagerQuestioned);
        pass.Int32(ref LastBoardActionOnManager);
        pass.Bool(ref ManagerHiredMidSeason);
        pass.Bool(ref ManagerRequestedSupport);
        pass.Int32(ref LastSquadMoraleMessage);
        pass.Int32(ref LastManagerMoraleMessage);
        pass.Int32(ref BudgetChangedRequested);
        pass.Int32(ref BudgetChangedPreviously);
        pass.Int32(ref NumberWageBudgetRequests);
        pass.Int32(ref FacilitiesMessageShown);
        pass.Int32(ref PlayerStyleMessageShown);
        pass.Int32(ref SquadMoraleMessageShown);
        pass.Int32(ref CoachDoesntSuitManagerMessageShown);
        pass.Int32(ref PlayerLikesManagerMessageShown);
        pass.Int32(ref PlayerDoesntLikeCoachMessageShown);
        pass.Int32(ref PlayerLikesCoachMessageShown);
        pass.Int32(ref PlayerDoesntLikeTrainingGroundMessageShown);
        pass.Int32(ref PlayerLikesManagerStyleMessageShown);
        pass.Int32(ref PlayerSquadNotGoodEnoughMessageShown);
        pass.Int32(ref PlayerSpecialistTrainingMessageShown);
        pass.Int32(ref DaysOverBudget);
        pass.Int32(ref OverBudgetMessageShown);
        pass.Int32(ref TrainingCampMessageShown);
        pass.Int32(ref NeedToPlayMoreMessageShown);
        pass.Int32(ref ManagerFacilitiesMessageShown);
        pass.Int32(ref ScoutReportMessageShown);
        pass.Int32(ref LastManagerStaffCheck);
        pass.Int32(ref PendingPreMatchQuestion);
        pass.Int32(ref PendingPreMatchParam);
        pass.Int32(ref PreMatchGeneral2Asked);
        pass.Int32(ref PreMatchGeneral3Asked);
        pass.Int32(ref PreMatchLowPlayerMorale1Asked);
        pass.Int32(ref PreMatchLowPlayerMorale2Asked);
        pass.Int32(ref PreMatchBoardConfInManager2Asked);
        pass.Int32(ref PreMatchBoardConfInManager1Asked);
        pass.Int32(ref PreMatchFansConfInYouAsked);
        pass.Int32(ref PreMatchBoardConfAsked);
        pass.Int32(ref PreMatchFansConfInManager1Asked);
        pass.Int32(ref PreMatchFansConfInManager2Asked);
        pass.Records(newspaperData);
    }

    private void PassSeason(RecordPass pass)
    {
        pass.Int32(ref UpgradeCoachingBadgeMsgShown);
        pass.Int32(ref ManagerBemoansInjuriesHeadline);
        pass.Int32(ref FansBooManagerHeadline);
        pass.Int32(ref LowCoinsMessageShown);
        pass.Int32(ref FanbaseBoostRequestShown);
        pass.Int32(ref UpgradeStadiumFacilitiesRequestShown);
        pass.Int32(ref PreMatchManagerMoraleQuestioned);
        pass.Bool(ref RelegationFearsAdmitted);
        pass.Int32(ref FansUnhappyWithTicketAvailabilityShown);
        pass.Int32(ref GamesTicketWhereDamandExceededAvailability);
        pass.Int32(ref BoringFootballHeadline);
        pass.Int32(ref PoorStyleNotPassingHeadline);
        pass.Int32(ref PoorStyleNotLongBallDirectHeadline);
        pass.Bool(ref ManagerPerfomancePraised);
        pass.Bool(ref ManagerImprovementDemanded);
        pass.Int32(ref BillionaireInvestmentsThisSeason);
        pass.Int32(ref LuxuryRetreatsThisSeason);
        pass.Int32(ref SquadMoraleCampsThisSeason);
        pass.Int32(ref FitnessCampsThisSeason);
        pass.Int32(ref SquadRehabilitationsThisSeason);
        pass.Int32(ref ManagerAwayTripsThisSeason);
        pass.Int32(ref SportsScientistMsgShown);
        pass.Int32(ref ScoutReqHireMsgShown);
        pass.Int32(ref U23NeedplayersMsgShown);
        pass.Int32(ref U23Loanplayers);
        pass.Int32(ref ManagerUnhappyAtYouMsgShown);
        pass.Bool(ref ManagerQuitThreatInterferenceIssued);
        pass.Int32(ref SquadRatingAtStartOfTransferWindow);
        pass.Int32(ref FansWantYouSackedHeadline);
        pass.Bool(ref BoardTakenOver);
        pass.Int32(ref PendingPhoneCall);
        pass.Bool(ref PromotedAssistantManagerToManager);
        pass.Int32(ref AssistantManagerRestoreRating);
        pass.Int32(ref PlayerMoansAboutTrainingMsgShown);
        pass.Int32(ref SportsScientistTrainingAdviceMsgShown);
        pass.Int32(ref PlayersAskforChangeMsgShown);
        pass.Int32(ref PhysioRequestUpgradeMsgShown);
        pass.Int32(ref SportsSrequestsUpgradeMsgShown);
        pass.Int32(ref DaysOverTransferBudget);
        pass.Int32(ref GlobalInvestmentsThisSeason);
        pass.Int32(ref MillionaireInvestmentsThisSeason);
        pass.Bool(ref FirstTeamPlayersApprovedForNextU23Match);
        pass.Ids(PlayersApprovedForNextU23Match);
    }

    private void PassManager(RecordPass pass)
    {
        pass.Int32(ref ManagerLostDressingRoomHeadline);
        pass.Int32(ref CriticisesTeammatesHeadline);
        pass.Ids(staffTalkedOutOfRetirement);
        pass.Ids(playersTalkedOutOfRetirement);
        pass.SByte(ref NumManagerBackings);
        pass.SByte(ref ManagerMentalityBeforeForceChange);
        pass.SByte(ref ManagerTacticBeforeForceChange);
        pass.SByte(ref ManagerShootingTacticBeforeForceChange);
        pass.SByte(ref ManagerFinal3rdTacticBeforeForceChange);
        pass.SByte(ref ManagerExploitTacticBeforeForceChange);
        pass.Code(ref ManagerPreferredFormationBeforeForceChange);
        pass.SByte(ref MatchesRemainingForManagersForcedChange);
        pass.SByte(ref MatchesRemainingForSetTarget);
        pass.SByte(ref SetTargetDifficulty);
        pass.Float(ref PtsPerGameSetTarget);
        pass.Bool(ref VoteOfConfidenceInManagerThisSeason);
        pass.Code(ref OverrideSelectionPref);
        pass.Int32(ref WeekSuggestTacticsUsed);
        pass.Bool(ref TalkToBoardManagerBacked);
        pass.Bool(ref TalkToBoardDirectorBacked);
        pass.Int32(ref BoardQuestionConfdenceInYouWeek);
        pass.SByte(ref BoardWageCapIncreasesThisSeason);
        pass.Int32(ref ManagerDemandImprovementWeek);
        pass.Int32(ref ManagerQuestionDisciplineWeek);
        pass.Int32(ref TransferOffersMadeToday);
        pass.Int32(ref NamePacksDownloaded);
        pass.Int32(ref UserSetClubCaptain);
        pass.Int32(ref UserSetClubPenaltyTaker);
        pass.Ids(PlayerPsychologyBoostsThisSeason);
    }

    private void PassClub(RecordPass pass)
    {
        pass.Int32(ref PressStatementTargetsWillBeHitTriggered);
        pass.Int32(ref PressStatementManagerDoingGoodTriggered);
        pass.Int32(ref PressStatementPosNotAcceptableTriggered);
        pass.Bool(ref PressStatementStaffStrongTriggeredThisSeason);
        pass.Int32(ref PressStatementSquadBeliefTriggered);
        pass.SByte(ref OverdraftWarningsTriggered);
        pass.Bool(ref PointsDeductionPending);
        pass.SByte(ref OverdraftDefaultStatus);
        pass.Bool(ref FanFundraiserUsedThisSeasonThisSeason);
        pass.Int32(ref DaysWithoutKeyStaff);
        pass.SByte(ref MonthFinalODWarningTriggered);
        pass.Int32(ref StadiumConstructionInstalmentsAmount);
        pass.Int32(ref StadiumConstructionPaymentDaysRemaining);
        pass.SByte(ref awayKitStyle);
        pass.Text(ref awayKitColor1);
        pass.Text(ref awayKitColor2);
        pass.Text(ref awayKitColor3);
        pass.Int32(ref clubRepBoostDaysRemaining);
        pass.Int32(ref ticketDemandBoostDaysRemaining);
        pass.SByte(ref PressConfOwnerQ1Triggered);
        pass.SByte(ref PressConfOwnerAdminQTriggered);
        pass.Ids(playersGivenGrowthBoost);
        pass.Int32(ref FineClubMessagesTriggered);
    }

    private void PassOpponent(RecordPass pass)
    {
        pass.Float(ref nextOppAttackingSetPlaysTE);
        pass.Float(ref nextOppAttackingCrossesTE);
        pass.Float(ref nextOppAttackingWideAreasTE);
        pass.Float(ref nextOppAttackingCentrallyTE);
        pass.Float(ref nextOppShootingFinishingTE);
        pass.Float(ref nextOppDefendingSetPlaysTE);
        pass.Float(ref nextOppDefendingCrossesTE);
        pass.Float(ref nextOppDefendingWideAreasTE);
        pass.Float(ref nextOppDefendingCentrallyTE);
        pass.Float(ref nextOppHighPressTE);
        pass.Float(ref nextOppDefendingTheBoxTE);
        pass.Float(ref nextOppPassingPossessionTE);
        pass.Float(ref nextOppCounterAttackingTE);
        pass.Float(ref nextOppLongPassingTE);
        pass.Float(ref nextOppPlayingForwardEarlyTE);
        pass.Code(ref pendingConstructionRequest);
        pass.Ids(playersTrainedThisSeason);
        pass.Ids(playersComplainedAboutPlayTimeThisSeason);
        pass.Bool(ref fullScoutReportPurchased);
        if (pass.Version == 16) pass.Int32(ref ShowNewSigningPlayerID);
    }
}
