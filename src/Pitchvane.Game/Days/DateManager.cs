using System.Globalization;

namespace Pitchvane.Game;

/// <summary>The game's calendar. A season runs from 7 June to 6 June.</summary>
public static partial class DateManager
{
    public const int startYear = 2023, startMonth = 6, startDay = 7;

    public static DateTime gameDate = GetGameStartDate();

    /// <summary>The day of the season, 1 on 7 June.</summary>
    public static int dayIndex = 1;

    /// <summary>The first Tuesday on or after 1 July; fixture weeks run from Tuesday to Monday.</summary>
    public static DateTime fixtureWeekOne = FindFixtureWeekOne(startYear);

    public static event Action? DateChanged;

    public static DateTime GetGameStartDate() => new(startYear, startMonth, startDay);

    public static int GetWeek() => dayIndex / 7;

    public static int GetFixtureWeek() => GetFixtureWeek(gameDate);

    public static int GetFixtureWeek(DateTime checkDate) => (checkDate - fixtureWeekOne).Days / 7 + 1;

    public static DateTime GetEndOfSeasonDate() => GetEndOfSeasonDate(gameDate);

    public static int GetDaysUntilEndOfSeason() => (GetEndOfSeasonDate() - gameDate).Days;

    public static int GetWeeksUntilEndOfSeason() => GetWeeksUntilEndOfSeason(gameDate);

    /// <summary>Of the season to which that day belongs.</summary>
    public static int GetWeeksUntilEndOfSeason(DateTime day) => (GetEndOfSeasonDate(day) - day).Days / 7;

    public static bool IsOutOfSeason() => gameDate is { Year: > startYear, Month: startMonth, Day: >= 4 and <= startDay };

    public static bool IsWeeklyProcessDay() => IsWeeklyProcessDay(gameDate);

    /// <summary>How often the season's books will still be closed, today included.</summary>
    public static int CountWeeklyCloses() =>
        Enumerable.Range(0, GetDaysUntilEndOfSeason()).Count(x => IsWeeklyProcessDay(gameDate.AddDays(x)));

    private static DateTime GetEndOfSeasonDate(DateTime day)
    {
        var thisYear = day.Month < startMonth || (day.Month == startMonth && day.Day <= startDay && day.Year != startYear);
        return new DateTime(day.Year + (thisYear ? 0 : 1), startMonth, startDay);
    }

    /// <summary>Fridays, less the few that would make a season's fifty-third.</summary>
    private static bool IsWeeklyProcessDay(DateTime day) => day.DayOfWeek == DayOfWeek.Friday && day switch
    {
        { Month: startMonth, Day: startDay } => false,
        { Month: startMonth, Day: startDay + 1 } => (day.Year + 1) % 4 != 0,
        _ => true,
    };

    /// <summary>Takes the date as the save writes it.</summary>
    public static void SetDate(string date)
    {
        if (DateTime.TryParseExact(date, "M/d/yyyy", CultureInfo.InvariantCulture, DateTimeStyles.None, out var read)) SetDate(read);
        else Log.Error("Not a valid date");
    }

    public static void SetDate(DateTime newDate)
    {
        gameDate = newDate;
        var seasonYear = GetSeasonYear(newDate);
        dayIndex = (newDate - new DateTime(seasonYear, startMonth, startDay - 1)).Days;
        fixtureWeekOne = FindFixtureWeekOne(seasonYear);
        DateChanged?.Invoke();
    }

    /// <summary>In which the season of a day began.</summary>
    public static int GetSeasonYear(DateTime day) => day >= new DateTime(day.Year, startMonth, startDay) ? day.Year : day.Year - 1;

    public static void HardReset()
    {
        DateChanged = null;
        SetDate(GetGameStartDate());
    }

    private static DateTime FindFixtureWeekOne(int seasonYear)
    {
        var day = new DateTime(seasonYear, 7, 1);
        while (day.DayOfWeek != DayOfWeek.Tuesday) day = day.AddDays(1);
        return day;
    }
}
