using static Pitchvane.Game.DiaryEvent;
using static Pitchvane.Game.TrainingIntensity;

namespace Pitchvane.Game;

/// <summary>How a month is laid out: matches, a day to recover after each, and training that leads up to the next.</summary>
public sealed partial class DiaryManager
{
    public const int preMatchTrainingDays = 19;

    /// <summary>By the days before the match, from 1; what comes earlier is the last.</summary>
    private static readonly TrainingIntensity[]
        intenseBuildUp =
        [
            gamePrep, medium, low, high, medium, dayOff, high, medium, low, high,
            low, high, dayOff, high, medium, low, high, low, high, high,
        ],
        balancedBuildUp =
        [
            gamePrep, medium, dayOff, high, low, dayOff, high, medium, dayOff, low,
            high, medium, dayOff, medium, medium, medium, medium, medium, medium, medium,
        ],
        relaxedBuildUp =
        [
            gamePrep, low, dayOff, medium, low, dayOff, high, low, dayOff, medium,
            high, low, dayOff, low, low, low, low, low, low, low,
        ];

    /// <summary>The state of the fixture store that the diary knows.</summary>
    private static int fixturesSeen = -1;

    /// <summary>Lays out the rest of this month and the next for the user's club.</summary>
    public void InitialiseDiary()
    {
        var today = DateManager.gameDate;
        var next = GetNextMonth(today);
        thisMonthsDiary = SetUpMonth(null, MyClub, today.Day, today.Month, today.Year, scheduleEvents: true);
        nextMonthsDiary = SetUpMonth(null, MyClub, 1, next.Month, next.Year, scheduleEvents: true);
        PlanThisWeek();
        fixturesSeen = FixtureManager.Version;
    }

    /// <summary>The last days of a month are the time to think about the next; what was planned for it is dropped.</summary>
    public void SetupNextMonthsDiary(DateTime today)
    {
        if (MyClub is not { } club) return;
        var next = GetNextMonth(today);
        nextMonthsDiary = SetUpMonth(thisMonthsDiary, club, 1, next.Month, next.Year, scheduleEvents: true);
        if ((club.GetAssistantManager() ?? club.GetStaffMember(StaffType.Manager)) is { } planner)
            PanelManager.ShowTickerTapeMessage(planner, TickerTapeEntry.TickerTapePanelType.PlanForNextMonth, null, "ButtonOkay", 0,
                new MonthAhead(today.Month));
        else
            PanelManager.ShowTickerTapeMessage(club, TickerTapeEntry.TickerTapePanelType.PlanForNextMonth, null, "ButtonOkay", 0,
                new MonthAhead(today.Month));
    }

    /// <summary>Adds matches arranged since the diary was laid out.</summary>
    public void UpdateForNewFixtures()
    {
        if (MyClub is not { } club || fixturesSeen == FixtureManager.Version) return;
        fixturesSeen = FixtureManager.Version;
        var today = DateManager.gameDate;
        var next = GetNextMonth(today);
        var added = FixtureManager.GetAllFixturesForClubBetweenDates(club._clubID, today, next.AddMonths(1).AddDays(-1))
            .FindAll(x => GetDaysEvent(x._matchDate) is { todaysEvent: not (match or friendly) });
        if (added.Count == 0) return;
        CheckMonthForNewFixtures(null, thisMonthsDiary, club, today.Day, today.Month, today.Year, added, refundClashes: true);
        CheckMonthForNewFixtures(thisMonthsDiary, nextMonthsDiary, club, 1, next.Month, next.Year, added, refundClashes: true);
        PlanThisWeek(keepsSessions: true); // a play-off match may be drawn for its end
    }

    public List<DiaryEntry> SetUpMonth(List<DiaryEntry>? lastMonthDiary, Club? forClub,
        int startDay, int month, int year, bool scheduleEvents)
    {
        List<DiaryEntry> days = [];
        for (var day = DateTime.DaysInMonth(year, month); day > 0; day--) days.Add(new DiaryEntry());
        if (forClub is null) return days;
        var diary = new DiaryMonth(days, year, month, startDay);
        var fixtures = GetFixtures(diary, forClub);
        foreach (var fixture in fixtures)
        {
            MarkMatch(diary, fixture);
            if (HasRecoveryDay(fixtures, fixture, forClub)) diary[fixture._matchDate.Date.AddDays(1)]?.SetEvent(recovery, -1);
            LeadUp(diary, fixtures, fixture);
        }
        if (scheduleEvents) BookEvents(days, fixtures, forClub);
        RemoveTrainingDaysForScheduledEvents(lastMonthDiary, days);
        return days;
    }

    /// <summary>Merges new matches of the club into a month that is laid out; where they don't touch them, the user's plans stay.</summary>
    public void CheckMonthForNewFixtures(List<DiaryEntry>? lastMonthDiary, List<DiaryEntry> currentDiary, Club forClub,
        int startDay, int month, int year, List<Fixture> newFixtures, bool refundClashes)
    {
        var diary = new DiaryMonth(currentDiary, year, month, startDay);
        var fixtures = GetFixtures(diary, forClub);
        foreach (var fixture in fixtures.Intersect(newFixtures))
        {
            if (diary[fixture._matchDate.Date] is { todaysEvent: not (match or friendly) } day)
            {
                if (refundClashes) HandleRefundIfApplicable(day.todaysEvent, day.eventParam);
                MarkMatch(diary, fixture);
            }
            if (HasRecoveryDay(fixtures, fixture, forClub)
                && diary[fixture._matchDate.Date.AddDays(1)] is { todaysEvent: none or training } after)
                after.SetEvent(recovery, -1);
            LeadUp(diary, fixtures, fixture);
        }
        RemoveTrainingDaysForScheduledEvents(lastMonthDiary, currentDiary);
    }

    /// <summary>Plans everything but paid events again, from that day on and from all matches of the month.</summary>
    public void LayOutAnew(List<DiaryEntry>? lastMonthDiary, List<DiaryEntry> days, Club forClub, DateTime start) =>
        CheckMonthForNewFixtures(lastMonthDiary, days, forClub, start.Day, start.Month, start.Year,
            GetFixtures(new(days, start.Year, start.Month, start.Day), forClub), refundClashes: false);

    /// <summary>The squad is to train harder or less hard. This week is planned, so it begins with the next.</summary>
    public void FollowIntensity()
    {
        if (MyClub is not { } club) return;
        var today = DateManager.gameDate;
        var (monday, next) = (FixtureGenerator.FirstOnOrAfter(DayOfWeek.Monday, today.AddDays(1)), GetNextMonth(today));
        if (monday < next) LayOutAnew(null, thisMonthsDiary, club, monday);
        LayOutAnew(thisMonthsDiary, nextMonthsDiary, club, monday > next ? monday : next);
    }

    /// <summary>An event of several days leaves nothing else to do on those after its first.</summary>
    public static void RemoveTrainingDaysForScheduledEvents(List<DiaryEntry>? prevDiary, List<DiaryEntry> currentDiary)
    {
        var (left, cover) = (0, none);
        for (var i = 0; i < prevDiary?.Count; i++)
        {
            if (prevDiary[i].todaysEvent <= match) continue;
            var spill = GetActivityDuration(prevDiary[i].todaysEvent) + i - prevDiary.Count;
            if (spill > left) (left, cover) = (spill, prevDiary[i].todaysEvent);
        }
        foreach (var day in currentDiary)
        {
            if (left > 0)
            {
                if (day.todaysEvent is none or recovery or training) day.SetEvent(none, (int)cover);
                left--;
            }
            else if (day.todaysEvent > match) (left, cover) = (GetActivityDuration(day.todaysEvent) - 1, day.todaysEvent);
        }
    }

    private static DateTime GetNextMonth(DateTime date) => new DateTime(date.Year, date.Month, 1).AddMonths(1);

    /// <summary>From the day before, which may need a recovery day, to those that the month's last days lead up to.</summary>
    private static List<Fixture> GetFixtures(DiaryMonth diary, Club club) => FixtureManager.GetAllFixturesForClubBetweenDates(
        club._clubID, diary.Start.AddDays(-1), diary.End.AddDays(preMatchTrainingDays));

    private static void MarkMatch(DiaryMonth diary, Fixture fixture) => diary[fixture._matchDate.Date]?.SetEvent(
        fixture._fixtureType == FixtureType.Friendly ? friendly : match, fixture._gameID);

    /// <summary>The last match in sight has one only when no other follows at all.</summary>
    private static bool HasRecoveryDay(List<Fixture> fixtures, Fixture fixture, Club club) =>
        fixture != fixtures[^1] || !FixtureManager.HasFixturesAfter(fixture, club._clubID);

    /// <summary>Plans training back from a match to the one before it, around what has been booked.</summary>
    private static void LeadUp(DiaryMonth diary, List<Fixture> fixtures, Fixture fixture)
    {
        for (var days = 1; days <= preMatchTrainingDays; days++)
        {
            var date = fixture._matchDate.Date.AddDays(-days);
            if (date < diary.Start) return;
            if (diary[date] is not { } day)
            {
                if (fixtures.Exists(x => x._matchDate.Date == date)) return;
                continue;
            }
            if (day.todaysEvent is match or recovery or friendly) return;
            if (day.todaysEvent is none or training && !diary.IsJune) day.SetEvent(training, (int)GetTrainingIntensityForPreMatchDay(days));
        }
    }

    /// <summary>How the last two weeks before a match look, the day before it last.</summary>
    public static IEnumerable<TrainingIntensity> GetBuildUp(int trainingIntensity) =>
        Enumerable.Reverse(BuildUpOf(trainingIntensity).Take(14).ToList());

    private static TrainingIntensity GetTrainingIntensityForPreMatchDay(int daysBeforeMatch)
    {
        var buildUp = BuildUpOf(DataManager.CurrentUser?.trainingIntensity);
        return buildUp[Math.Clamp(daysBeforeMatch, 1, buildUp.Length) - 1];
    }

    private static TrainingIntensity[] BuildUpOf(int? trainingIntensity) => trainingIntensity switch
    {
        PVXUser.HardTraining => intenseBuildUp,
        PVXUser.BalancedTraining => balancedBuildUp,
        _ => relaxedBuildUp,
    };
}
