using static Pitchvane.Game.DiaryEvent;
using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>One day after the other.</summary>
public sealed partial class DiaryManager
{
    public const int totalSquadRehabCooldownDays = 30;

    /// <summary>The days on which nobody trains: the holidays, from the season's end through June.</summary>
    public static bool IsTrainingAvailable(DateTime today) => today is not ({ Month: 6 } or { Month: 5, Day: >= 24 });

    /// <summary>A day of this month or the next; null when nothing is known of it.</summary>
    public DiaryEntry? GetDaysEvent(DateTime date)
    {
        var thisMonth = DateManager.gameDate.Month;
        var days = date.Month == thisMonth ? thisMonthsDiary : date.Month == thisMonth % 12 + 1 ? nextMonthsDiary : [];
        return date.Day <= days.Count ? days[date.Day - 1] : null;
    }

    public DiaryEntry? GetScheduleForToday() => GetDaysEvent(DateManager.gameDate);

    /// <summary>From tomorrow to Sunday.</summary>
    public List<DiaryEntry> GetScheduleForRestOfThisWeek(DateTime currentDay)
    {
        List<DiaryEntry> days = [];
        for (var date = currentDay.AddDays(1); date.DayOfWeek != DayOfWeek.Monday && GetDaysEvent(date) is { } day; date = date.AddDays(1))
            days.Add(day);
        return days;
    }

    /// <summary>Ends today: runs its event, turns the month over and looks ahead to the coming week.</summary>
    public void Advance(int dayOfMonth, bool lastDayOfMonth)
    {
        var today = DateManager.gameDate;
        if (dayOfMonth <= thisMonthsDiary.Count) RunActivity(thisMonthsDiary[dayOfMonth - 1]);
        if (lastDayOfMonth)
        {
            var next = GetNextMonth(today.AddDays(1));
            thisMonthsDiary = nextMonthsDiary;
            nextMonthsDiary = SetUpMonth(thisMonthsDiary, MyClub, 1, next.Month, next.Year, scheduleEvents: true);
        }
        if (today.DayOfWeek == DayOfWeek.Sunday && (IsTrainingAvailable(today) || IsTrainingAvailable(today.AddDays(7))))
            PlanWeekAhead(today);
        if (IsTrainingAvailable(today))
        {
            if (today.DayOfWeek == DayOfWeek.Saturday) AskForTheme();
            if (today.DayOfWeek == DayOfWeek.Monday) ApplyWeeklyTacticalEffectAndPlaystyleFatigue();
        }
        if (squadRehabCooldownDaysRemaining > 0) squadRehabCooldownDaysRemaining--;
    }

    /// <summary>A squad rehab is done at once; anything else takes the day's place in the diary.</summary>
    public void SetTodaysEvent(DiaryEvent diaryEvent, int param)
    {
        if (diaryEvent == squadRehab)
        {
            squadRehabCooldownDaysRemaining = totalSquadRehabCooldownDays;
            StoreManager.DoSquadRehab();
            DiaryChanged?.Invoke();
        }
        else SetEvent(DateManager.gameDate, diaryEvent, param);
    }

    public void SetTomorrowsEvent(DiaryEvent diaryEvent, int param) => SetEvent(DateManager.gameDate.AddDays(1), diaryEvent, param);

    private void SetEvent(DateTime date, DiaryEvent diaryEvent, int param)
    {
        if (GetDaysEvent(date) is { } day)
        {
            day.SetEvent(diaryEvent, param);
            if (day.Training == TrainingIntensity.dayOff) day.CallOffSessions();
        }
        RemoveTrainingDaysForScheduledEvents(null, thisMonthsDiary);
        RemoveTrainingDaysForScheduledEvents(thisMonthsDiary, nextMonthsDiary);
        DiaryChanged?.Invoke();
    }

    /// <summary>Not before next week's is the user's to choose; then whatever the squad has done until now.</summary>
    private static void AskForTheme()
    {
        var week = GetWeekOfSeason(DateManager.gameDate.AddDays(1));
        if (week >= firstWeekOfChoice && DataManager.CurrentUser is { InBoardroom: false } user
            && MyClub is { } club && FixtureManager.AnyRemainingSeasonFixturesForClub(club._clubID)
            && club.GetStaffMember(StaffType.HeadCoach) is { } coach && (week == firstWeekOfChoice || HasNewPlan(coach, user)))
            PanelManager.ShowTickerTapeMessage(coach, TickerTapePanelType.CoachThemeRequest, "ButtonOkay", "Training Schedule");
    }

    private void RunActivity(DiaryEntry activity)
    {
        if (MyClub is not { } club) return;
        var kind = activity.todaysEvent;
        club._financeController.AccrueOperatingCosts(GetActivityCostToClub(kind, activity.eventParam));
        var isDugout = DataManager.CurrentUser is { InBoardroom: false };
        var manager = club.GetStaffMember(StaffType.Manager);
        var coach = club.GetStaffMember(StaffType.HeadCoach);
        var deputy = isDugout ? club.GetStaffMember(StaffType.AssistantManager1) : manager;
        switch (kind)
        {
            case recovery:
                foreach (var player in club._squadController._allPlayers.ToArray()) ApplyRecoveryDay(player, activity);
                break;
            case training:
                Train(club, activity);
                break;
            case squadStaffLuxeryBreak:
                StoreManager.DoLuxaryRetreat();
                break;
            case squadMoraleCamp:
                StoreManager.DoMoraleCamp();
                Announce(isDugout ? club._squadController.GetCaptain() : manager, TickerTapePanelType.SquadMoraleCamp);
                break;
            case squadRecoveryResort:
                StoreManager.DoRecoveryResort();
                Announce(coach, TickerTapePanelType.SquadRecovery);
                break;
            case managerAwayTrip:
                StoreManager.DoManagerAwayTrip();
                Announce(manager, TickerTapePanelType.ManagerAwayTrip);
                break;
            case teamBuildingBreak:
                StoreManager.DoTeamBuildingBreak();
                Announce(deputy, TickerTapePanelType.TeamBuildingBreakReturn);
                break;
            case squadRehab:
                StoreManager.DoSquadRehab();
                break;
            case staffBreak:
                Announce(deputy, TickerTapePanelType.StaffBreakReturn);
                StoreManager.DoStaffBreak();
                break;
            case teamNightOut:
                Announce(deputy, TickerTapePanelType.TeamNightOutReturn);
                StoreManager.DoTeamNightOut();
                break;
            case trainingCamp:
                Announce(isDugout ? coach : manager, TickerTapePanelType.TrainingCampReturn);
                StoreManager.DoTrainingCamp();
                break;
        }

        void Announce(Voice from, TickerTapePanelType message) =>
            PanelManager.ShowTickerTapeMessage(from, message, null, "ButtonOkay", GetActivityDuration(kind));
    }
}
