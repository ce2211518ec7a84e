using static Pitchvane.Game.DiaryEvent;

namespace Pitchvane.Game;

/// <summary>How much room there is before something happens.</summary>
public sealed partial class DiaryManager
{
    /// <summary>Unless there is nothing to rest from.</summary>
    public bool CanAddSquadDayOffToday(List<DiaryEntry> diary) => DateManager.gameDate is var today
        && GetDaysEvent(today) is not { todaysEvent: training, eventParam: (int)TrainingIntensity.dayOff }
        && GetDaysUntilMatchOrEvent(diary, today.Day, today.Month, today.Year) > 0;

    /// <summary>From that day of the diary's month on. 0 also while something that takes several days is still going on.</summary>
    public static int GetDaysUntilMatchOrEvent(List<DiaryEntry> diary, int day, int month, int year)
    {
        if (MyClub is not { } club) return 0;
        for (var before = day - 1; before >= 1; before--)
        {
            var earlier = diary[before - 1].todaysEvent;
            if (earlier <= match) continue;
            if (GetDaysNeededForActivity(earlier) > day - before) return 0;
            break;
        }
        var free = 0;
        for (; day + free <= diary.Count; free++)
            if (diary[day + free - 1].todaysEvent is not (none or recovery or training)) return free;
        var next = new DateTime(year, month, 1).AddMonths(1);
        var matches = FixtureManager.GetAllFixturesForClubBetweenDates(club._clubID, next, next.AddMonths(1).AddDays(-1));
        return matches.Count == 0 ? free : free + matches.Min(x => x._matchDate.Day) - 1;
    }
}
