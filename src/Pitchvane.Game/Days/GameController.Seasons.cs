using System.Collections;
using static Pitchvane.Game.Mishaps;
using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>One season ends on a Friday around 1 June; the next is drawn up on 7 June.</summary>
public sealed partial class GameController
{
    private const int CrowdedWorld = 25_000;

    /// <summary>The new season's preparation has come to its next stage, 1 to 5.</summary>
    public static event Action<int>? ProcessingStageChanged;

    /// <summary>Closes the season of every club and lets the days until 7 June pass.</summary>
    public IEnumerator EndOfSeason()
    {
        var seasons = DateManager.gameDate.Year - DateManager.startYear;
        if (seasons >= 10) AchievementManager.UnlockAchievement(AchievementManager.Achievement.Play10Seasons);
        if (seasons >= 20) AchievementManager.UnlockAchievement(AchievementManager.Achievement.Play20Seasons);
        Try(CompetitionManager.UpdateClubRanks);
        if (_myClub is { } club) Try(() => KeepSeasonRecords(club));
        Try(StaffTransferMarket.ProcessOffers);
        StaffTransferMarket.ClearSearchRequests();
        Try(() => DataManager.CurrentUser?.campaignController.EndOfSeason());
        yield return null;
        yield return ForEach(DataManager.Clubs, CloseSeason);
        var holiday = DateManager.GetDaysUntilEndOfSeason();
        MailManager.HoldMail(holiday);
        do yield return AdvanceDate();
        while (DateManager.gameDate.Day < DateManager.startDay);
        for (; holiday > 0; holiday--)
        {
            Try(TransferMarket.UpdateScoutSearches);
            Try(TransferMarket.UpdateScoutReports);
        }
        hasSeasonEnded = true;
    }

    /// <summary>Prepares the season unless a save holds it already; the days stop either way.</summary>
    public IEnumerator BeginNewSeason()
    {
        if (FixtureManager.GetFixturesFromDate(DateManager.gameDate).Count == 0)
        {
            PanelManager.ShowProcessingPanel();
            PanelManager.EnableNavButtons(false);
            yield return CheckAllSeasonsFixturesArePlayed();
            yield return PrepareNewSeason();
            PanelManager.EnableNavButtons(true);
            Log.Info($"Total Players: {DataManager.Players.Count}");
            Log.Info($"Available Players after recycling: {DataManager.Players.Count(x => x.IsProfessional)}");
        }
        _haltAdvancement = true;
    }

    public IEnumerator PrepareNewSeason()
    {
        Try(PreventRelegationFromBottomLeague); // in May the club may not have been his yet
        Try(MoraleManager.UpdateMoraleAfterSeasonFinish);
        yield return null;
        if (!DrawUpSeason()) yield break;
        _myClub?.LookAtRivals();
        ProcessingStageChanged?.Invoke(1);
        yield return null;

        yield return ForEach(DataManager.Clubs, OpenBooks);
        Try(() => _myClub?.SendTVMoneyEmail());
        if (DataManager.CurrentUser is { } user) Try(() => TurnPage(user));
        Utils.ResetAllAgentsConfidenceInYou();
        yield return null;

        Memory.ReleaseUnused();
        ProcessingStageChanged?.Invoke(2);
        yield return null;

        // Who is past his best has lost a little every month; before contracts are decided it shows.
        foreach (var player in DataManager.Players) player.UpdateOverallRating();
        foreach (var club in DataManager.Clubs) club.UpdateClubRating();
        var freePlayers = DataManager.Players.FindAll(x => x.IsFreeAgent);
        var freeStaff = DataManager.Staffs.FindAll(x => x.IsFreeAgent);
        yield return ForEach(DataManager.Clubs, x => x.StartOfSeasonUpdate());
        ProcessingStageChanged?.Invoke(3);
        var isCrowded = DataManager.Players.Count(x => x.IsProfessional) > CrowdedWorld;
        yield return ForEach(freePlayers, x => x.FreeAgentRetirementCheck(isCrowded));
        yield return ForEach(freeStaff, RetireIfTired);

        yield return Try(DataManager.StaffAndPlayerRecycling(), nameof(DataManager.StaffAndPlayerRecycling));
        yield return Try(DataManager.EnsureSquadSizesOnSeasonStart(firstSeason: false), nameof(DataManager.EnsureSquadSizesOnSeasonStart));

        ProcessingStageChanged?.Invoke(4);
        yield return ForEach(DataManager.Players, x => x.NewSeason(), atOnce: 500);
        Try(() => YouthManager.ReleaseAllYouth(2, informAcademyMgr: true));
        yield return null;

        Try(WelcomeUserToSeason);
        ProcessingStageChanged?.Invoke(5);
    }

    /// <summary>On 30 June contracts end, and no club goes into a season without a manager.</summary>
    public IEnumerator SeasonContractUpdates()
    {
        yield return ForEach(DataManager.Clubs, x => x._squadController.ResolveRemainingContracts());
        if (DateManager.gameDate.Year > DateManager.startYear)
        {
            _myClub?._squadController.SeeIfAnyPlayersWantToSignForLife();
            if (DataManager.CurrentUser is { HasAgent: true } user && DateManager.gameDate.Year >= user.agentContractExpireYear)
                PanelManager.ShowTickerTapeMessage(user.currentAgent, TickerTapePanelType.AgentRenewal, "Decline", "Accept", 1);
        }
        yield return ForEach(DataManager.Clubs, x =>
        {
            if (x != _myClub) x._staffController.ForceHireManagerIfPositionVacant();
        });
    }

    /// <summary>The leagues pay out their television money, and staff grow into the posts that they have held for long.</summary>
    public IEnumerator CloseBooksOfMay()
    {
        var retrained = 0;
        yield return ForEach(DataManager.Clubs, x =>
        {
            x.AwardFinalTvMoney();
            if (x != _myClub) retrained += x._staffController.RefreshStaffInLongTermRoleDifferentThanPreffered();
        });
        Log.Info($"{retrained} staff retrained via RefreshStaffInLongTermRoleDifferentThanPreffered");
    }

    /// <summary>Half a season is of no use: without all of it the days stay where they are, and the last save has to try again.</summary>
    private static bool DrawUpSeason()
    {
        try
        {
            FixtureManager.GenerateFixtures(firstSeason: false);
            foreach (var league in CompetitionManager.Leagues) league.Sort(); // as a load does: who stands first counts as better
            return true;
        }
        catch (Exception e)
        {
            Log.Error($"The season of {DateManager.gameDate.Year} cannot be drawn up: {e}");
            PanelManager.ShowSeasonFailed();
            return false;
        }
    }

    private static void CloseSeason(Club club)
    {
        club.FinalWeeklyUpdate();
        club.EndOfYearUpdate();
    }

    /// <summary>The manager of a club that has become poorer complains of less money, unless its new fans bring as much.</summary>
    private static void OpenBooks(Club club)
    {
        var money = club._financeController;
        var before = money._wageBudget + (long)money._initialTransferBudget;
        club.ResetSeasonStats();
        money.CalculateBudgets(resetSeasonValues: true, simulateAnyClubMode: false);
        money.ClearAllAdvertiseringSlots(); // also where the user has left boards behind, and may come back to
        if (club == MyClub && money._wageBudget + (long)money._initialTransferBudget >= before)
            TickerTapeList.RemoveEntriesOfType(TickerTapePanelType.ManagerUnhappyAtBudgetCut);
    }

    private static void TurnPage(PVXUser user)
    {
        user.TeamMeddlingCostToDate = 0;
        user.U23OpponentClubID = -1;
        user.competitionHistoryManager.StartNewSeason();
        user.userMessageData.PrepareNewSeason();
        user.monthlyLeagueAwards.Clear();
        user.diary.InitialiseDiary();
        Array.Clear(user.upgradesThisSeason);
        user.priceFansAreUsedTo = 0;
        user.hittingTargetBonus = 0; // whoever has earned it has got it
    }

    private static void RetireIfTired(Staff staff)
    {
        if (staff.RetirementRoll()) staff.Retire();
    }

    private static void KeepSeasonRecords(Club club)
    {
        if (DataManager.CurrentUser is not { HasComeTooLate: false } user) return;
        club.GetGoalsScoredAndConceededThisSeason(out var scored, out var conceded);
        KeepGoals(user._currentClubRecords, scored, conceded);
        KeepGoals(user._currentManagerRecords, scored, conceded);
        if (user._currentClubRecords is not { _played: >= 30 }) return;
        var table = club._leagueInfo;
        AchievementManager.PostHighestPointsTotalToLeaderboard(table.points);
        AchievementManager.PostPPGSeasonToLeaderboard(table.played == 0 ? 0 : table.points / (float)table.played);
    }

    private static void KeepGoals(PVXUser.ClubRecord? record, int scored, int conceded)
    {
        if (record is null) return;
        var year = DateManager.gameDate.Year;
        if (scored > record.mostGoalsScoredAmount) (record.mostGoalsScoredAmount, record.mostGoalsScoredSeason) = (scored, year);
        if (record.leastGoalsConceededSeason == -1 || conceded < record.leastGoalsConceededAmount)
            (record.leastGoalsConceededAmount, record.leastGoalsConceededSeason) = (conceded, year);
    }

    private void WelcomeUserToSeason()
    {
        JobManager.GenerateVacancies();
        if (DataManager.CurrentUser is not { } user) return;
        CheckForEndOfSeasonJobOffers(user.HitTargets, user.FinanceSuitableForJobOffers);
        CheckForAgentJobOffers();
        var story = user.userMessageData;
        if (_myClub is { } club)
        {
            club._financeController.StartSeasonSponsorship();
            user.targets.SetupSeasonTargets();
            if (user.InBoardroom && story.PromotedAssistantManagerToManager
                && club.GetStaffMember(StaffType.Manager) is { IsCaretaker: false })
                PanelManager.ShowTickerTapeMessage(club, TickerTapePanelType.MakeAssistantManagerPromotionPermenant,
                    "Decline", "AGREE", 1);
            if (story.PointsDeductionPending)
            {
                PointsAdjustments.Add(club, -12);
                club._currentLeague?.SetClubRanks();
                story.PointsDeductionPending = false;
            }
        }
        if (story is { HasDefaulted: true, InAdministration: false }) story.OverdraftDefaultStatus--;
    }
}
