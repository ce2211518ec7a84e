using static Pitchvane.Game.DiaryEvent;

namespace Pitchvane.Game;

/// <summary>
/// A month of the diary as the user would have it. He pays for it when he confirms it, and before that the diary stays as it
/// is; but a friendly is a matter between two clubs, so it is arranged at once, and called off when he leaves without confirming.
/// </summary>
public sealed class MonthPlan
{
    private const int friendliesBeforeSeason = 3;

    private readonly Club? club = MyClub;
    private readonly DiaryManager diary = DataManager.CurrentUser!.diary;

    /// <summary>Agreed before the planning began.</summary>
    private readonly Dictionary<int, (Club Home, Club Away)> fixedFriendlies = [];

    private readonly bool isNextMonth;

    private MonthPlan(DateTime start, bool isNextMonth)
    {
        (Start, this.isNextMonth) = (start, isNextMonth);
        Days = [.. BookedDays.Select(Copy)];
        foreach (var game in FixtureManager.GetAllFixturesForClubBetweenDates(club?._clubID ?? -1, start, start.AddDays(Days.Count - 1)))
            if (game is { _fixtureType: FixtureType.Friendly, _homeTeam: { } home, _awayTeam: { } away })
                fixedFriendlies[game._gameID] = (home, away);
    }

    /// <summary>The first day.</summary>
    public DateTime Start { get; }

    public List<DiaryEntry> Days { get; private set; }

    /// <summary>Nothing can be put on a day of the month that runs, but for today.</summary>
    public bool IsReadOnly => !isNextMonth;

    /// <summary>What the club itself pays, day by day as it comes.</summary>
    public int ClubCost => Days.Sum(x => DiaryManager.GetActivityCostToClub(x.todaysEvent, x.eventParam));

    /// <summary>
    /// For what the user adds, less what he has paid for and takes off again: below 0 he gets coins back. Whatever the club has
    /// booked is its own affair.
    /// </summary>
    public int CoinCost => Days.Sum(GetCoinCost) + GetPaid(Days) - GetPaid(BookedDays);

    /// <summary>July prepares the season, and nobody goes into one without having played.</summary>
    public bool CanPlayerProceed =>
        Start.Month != 7 || IsReadOnly || Days.Count(x => x.todaysEvent == friendly) >= friendliesBeforeSeason;

    private List<DiaryEntry> BookedDays => isNextMonth ? diary.nextMonthsDiary : diary.thisMonthsDiary;

    private List<DiaryEntry>? PreviousDays => isNextMonth ? diary.thisMonthsDiary : null;

    /// <summary>From the day after the next month was laid out for good, until it begins.</summary>
    public static bool IsNextMonthOpen => DateManager.gameDate is var today && today.Month != 5
        && today.Day > (today.Month == 6 ? 15 : DateTime.DaysInMonth(today.Year, today.Month) - 8);

    public static MonthPlan OfThisMonth() => new(FirstOf(DateManager.gameDate), isNextMonth: false);

    public static MonthPlan OfNextMonth() => new(FirstOf(DateManager.gameDate).AddMonths(1), isNextMonth: true);

    /// <summary>How the month after it begins.</summary>
    public List<DiaryEntry> GetFollowingDays()
    {
        var next = Start.AddMonths(1);
        return isNextMonth ? diary.SetUpMonth(Days, club, 1, next.Month, next.Year, scheduleEvents: false) : diary.nextMonthsDiary;
    }

    public int GetCoinCost(DiaryEntry day) => FriendlyOn(day) is { } game
        ? FriendlyOpponents.GetFriendlyOpponentFee(club, game.GetOpponentOf(club), game._homeTeam == club, IsFriendlyFixed(game._gameID))
        : day.eventParam == DiaryEntry.plannedTrip ? DiaryManager.GetActivityIAPCost(day.todaysEvent, day.eventParam, withDiscount: true)
        : 0;

    public bool IsFriendlyFixed(int game) => fixedFriendlies.ContainsKey(game);

    /// <summary>What the user could put on a day that has nothing but work on it.</summary>
    public List<DiaryEvent> GetOffers(DateTime date) => IsReadOnly || On(date).todaysEvent > match
        ? []
        : DiaryManager.GetPotentialEventsForDay(Days, date, forwardPlanningOnly: true, boostsOnly: false);

    public DiaryEntry On(DateTime date) => Days[date.Day - 1];

    public void SetEvent(DateTime date, DiaryEvent activity) => SetEvent(date, activity, DiaryEntry.plannedTrip);

    private void SetEvent(DateTime date, DiaryEvent activity, int whose)
    {
        On(date).SetEvent(activity, whose);
        DiaryManager.RemoveTrainingDaysForScheduledEvents(PreviousDays, Days);
    }

    /// <summary>A trip or a camp can begin on another day that has room for it.</summary>
    public bool CanMove(DateTime from, DateTime to)
    {
        var activity = On(from).todaysEvent;
        if (IsReadOnly || from == to || activity is <= match or friendly || On(to).todaysEvent > match) return false;
        var without = Days.ConvertAll(Copy);
        without[from.Day - 1].SetEvent(none, 0);
        return DiaryManager.GetPotentialEventsForDay(without, to, forwardPlanningOnly: true, boostsOnly: false).Contains(activity);
    }

    public void Move(DateTime from, DateTime to)
    {
        var (activity, whose) = (On(from).todaysEvent, On(from).eventParam);
        ClearEvent(from);
        SetEvent(to, activity, whose);
    }

    /// <summary>False when the opponent is not to be had after all.</summary>
    public bool SetFriendly(DateTime date, Club opponent, bool atHome)
    {
        if (FriendlyOpponents.Arrange(club!, opponent, atHome, date, FriendlyOn(On(date))) is not { } game) return false;
        On(date).SetEvent(friendly, game._gameID);
        LayOutAnew();
        return true;
    }

    public void ClearEvent(DateTime date)
    {
        var game = FriendlyOn(On(date));
        On(date).SetEvent(none, 0);
        if (game is not null) CallOff([game]);
        LayOutAnew();
    }

    /// <summary>Everything that can be taken off the month goes.</summary>
    public void ClearAll()
    {
        List<Fixture> games = [.. Days.Select(FriendlyOn).OfType<Fixture>().Where(x => !IsFriendlyFixed(x._gameID))];
        foreach (var day in Days)
            if (day.todaysEvent is > match and < friendly) day.SetEvent(none, 0);
        if (games.Count > 0) CallOff(games);
        LayOutAnew();
    }

    /// <summary>False, and nothing is booked, when there are too few coins.</summary>
    public bool Confirm()
    {
        var (user, price) = (DataManager.CurrentUser!, CoinCost);
        if (price < 0) user.AddCoins(-price, PVXUser.CoinsEarnedMethod.InGame, storeBackup: true);
        else if (!user.SpendCoins(price)) return false;
        foreach (var day in Days)
            if (day is { todaysEvent: > match and < friendly, eventParam: DiaryEntry.plannedTrip }) day.eventParam = DiaryEntry.usersTrip;
        diary.nextMonthsDiary = [.. Days.Zip(BookedDays, KeepSessions)];
        return true;
    }

    /// <summary>Opponents found meanwhile go home, and those who were sent away come after all.</summary>
    public void Discard()
    {
        if (IsReadOnly) return;
        foreach (var game in Days.Select(FriendlyOn).OfType<Fixture>().ToList())
        {
            if (fixedFriendlies.TryGetValue(game._gameID, out var sides)) game.SetClubs(sides.Home, sides.Away);
            else FixtureManager.RemoveFixture(game);
        }
    }

    /// <summary>Trips and camps that the user has paid for.</summary>
    private static int GetPaid(List<DiaryEntry> days) =>
        days.Where(x => x is { todaysEvent: > match and < friendly, eventParam: DiaryEntry.usersTrip })
            .Sum(x => DiaryManager.GetActivityIAPCost(x.todaysEvent, x.eventParam, withDiscount: true));

    private static DateTime FirstOf(DateTime date) => new(date.Year, date.Month, 1);

    /// <summary>The first days may belong to a week whose sessions are chosen.</summary>
    private static DiaryEntry KeepSessions(DiaryEntry planned, DiaryEntry booked) =>
        (planned.todaysEvent, planned.eventParam) == (booked.todaysEvent, booked.eventParam) ? booked : planned;

    /// <summary>Without its sessions: those are chosen on the Sunday before.</summary>
    private static DiaryEntry Copy(DiaryEntry day)
    {
        var copy = new DiaryEntry();
        copy.SetEvent(day.todaysEvent, day.eventParam);
        return copy;
    }

    private static Fixture? FriendlyOn(DiaryEntry day) => day.todaysEvent == friendly ? FixtureManager.GetFixture(day.eventParam) : null;

    /// <summary>Everything that led up to these matches is planned for others.</summary>
    private void CallOff(List<Fixture> games)
    {
        foreach (var game in games) FixtureManager.RemoveFixture(game);
        for (var i = 0; i < Days.Count; i++)
            if (Days[i].todaysEvent is match or friendly or training || (Days[i].todaysEvent == recovery && i > 0))
                Days[i].SetEvent(none, 0);
    }

    /// <summary>Around what is booked the month is planned again from its matches.</summary>
    private void LayOutAnew()
    {
        if (club is null) return;
        foreach (var day in Days)
            if (day.todaysEvent == none) day.SetEvent(none, 0);
        diary.LayOutAnew(PreviousDays, Days, club, Start);
    }
}
