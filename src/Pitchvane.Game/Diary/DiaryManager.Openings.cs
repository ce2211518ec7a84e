using static Pitchvane.Game.DiaryEvent;

namespace Pitchvane.Game;

/// <summary>What can still be put on a day, between the matches and breaks around it.</summary>
public sealed partial class DiaryManager
{
    private const int lastingInjuries = 14;

    /// <summary>Who plans ahead can arrange a friendly, in July; only who looks at today can send the injured to a clinic.</summary>
    public static List<DiaryEvent> GetPotentialEventsForDay(List<DiaryEntry> diary, DateTime date,
        bool forwardPlanningOnly, bool boostsOnly)
    {
        var free = GetDaysUntilMatchOrEvent(diary, date);
        List<DiaryEvent> events = [];
        if (free == 0) return events;
        for (var activity = squadStaffLuxeryBreak; activity <= friendly; activity++)
            if (GetDaysNeededForActivity(activity) <= free && IsPossible(activity)) events.Add(activity);
        if (MyClub?.GetTier(true) != 1) return events;
        var together = GetDaysUntilInternational(date);
        events.RemoveAll(x => x != staffBreak && GetDaysNeededForActivity(x) > together);
        return events;

        bool IsPossible(DiaryEvent activity) => activity switch
        {
            squadRehab => !forwardPlanningOnly && MyClub?._squadController.GetAverageDaysUntilInjuriesRecovered() > lastingInjuries,
            managerAwayTrip => DataManager.CurrentUser is { InBoardroom: true }
                && MyClub?.GetStaffMember(StaffType.Manager) is not { IsCaretaker: true },
            friendly => date.Month == 7 && !boostsOnly,
            _ => true,
        };
    }

    /// <summary>Whoever speaks up about it tomorrow must not be told that there is no time.</summary>
    public bool HasRoomTomorrow(DiaryEvent activity) => HasRoom(activity, DateManager.gameDate.AddDays(1));

    /// <summary>Meanwhile the user may have paid for something else.</summary>
    public bool HasRoomToday(DiaryEvent activity) => HasRoom(activity, DateManager.gameDate);

    private bool HasRoom(DiaryEvent activity, DateTime date)
    {
        var days = date.Month == DateManager.gameDate.Month ? thisMonthsDiary : nextMonthsDiary;
        return days.Count == 0
            || GetPotentialEventsForDay(days, date, forwardPlanningOnly: false, boostsOnly: true).Contains(activity);
    }

    public bool CanAddSquadDayOffToday(List<DiaryEntry> diary) =>
        GetScheduleForToday()?.Training != TrainingIntensity.dayOff && GetDaysUntilMatchOrEvent(diary, DateManager.gameDate) > 0;

    /// <summary>0 on such a day, and while the squad is still on its way back from a break.</summary>
    public static int GetDaysUntilMatchOrEvent(List<DiaryEntry> diary, DateTime date)
    {
        if (MyClub is not { } club) return 0;
        var day = date.Day - 1;
        var last = diary.GetRange(0, day).FindLastIndex(x => x.todaysEvent > match);
        if (last >= 0 && GetDaysNeededForActivity(diary[last].todaysEvent) > day - last) return 0;
        var next = diary.FindIndex(day, x => x.todaysEvent >= match);
        if (next >= 0) return next - day;
        var month = GetNextMonth(date);
        var fixtures = FixtureManager.GetAllFixturesForClubBetweenDates(club._clubID, month, month.AddMonths(1).AddDays(-1));
        return diary.Count - day + (fixtures.Count > 0 ? fixtures.Min(x => x._matchDate.Day) - 1 : 0);
    }

    /// <summary>No further than the end of next month.</summary>
    public static int GetDaysUntilInternational(DateTime date)
    {
        var day = date;
        for (var end = GetNextMonth(date).AddMonths(1); day < end && !CompetitionManager.IsInternationalBreak(day);) day = day.AddDays(1);
        return (day - date).Days;
    }
}
