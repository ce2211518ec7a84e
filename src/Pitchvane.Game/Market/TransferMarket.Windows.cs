namespace Pitchvane.Game;

/// <summary>Summer: 1 July to 31 August. Winter: January of the season's second year. First and last day included.</summary>
public static partial class TransferMarket
{
    public static DateTime GetSummerWindowStartDate() => new(DateManager.gameDate.Year, 7, 1);

    public static DateTime GetSummerWindowEndDate() => new(DateManager.gameDate.Year, 8, 31);

    public static DateTime GetWinterWindowStartDate() => new(DateManager.GetEndOfSeasonDate().Year, 1, 1);

    public static DateTime GetWinterWindowEndDate() => new(DateManager.GetEndOfSeasonDate().Year, 1, 31);

    public static DateTime GetNextOpening() =>
        DateManager.gameDate.Month < 7 ? GetSummerWindowStartDate() : new(DateManager.gameDate.Year + 1, 1, 1);

    public static bool IsOpen() => IsSummerWindow() || IsWinterWindow();

    public static int GetDaysLeftOfTransferWindow() =>
        IsSummerWindow() ? (GetSummerWindowEndDate() - DateManager.gameDate.Date).Days
        : IsWinterWindow() ? (GetWinterWindowEndDate() - DateManager.gameDate.Date).Days
        : 0;

    /// <summary>How far the market gets on a day: furthest in a window's first week, nowhere on its eve.</summary>
    internal static int GetSteps(DateTime day) => day switch
    {
        { Month: 1 or 7, Day: <= 7 } => 3,
        { Month: 6, Day: 30 } or { Month: 12, Day: 31 } => 0,
        _ => 1,
    };

    public static int DaysIntoWindow() =>
        IsSummerWindow() ? (DateManager.gameDate.Date - GetSummerWindowStartDate()).Days
        : IsWinterWindow() ? (DateManager.gameDate.Date - GetWinterWindowStartDate()).Days
        : 0;

    internal static bool IsSummerWindow() => IsBetween(GetSummerWindowStartDate(), GetSummerWindowEndDate());

    internal static bool IsWinterWindow() => IsBetween(GetWinterWindowStartDate(), GetWinterWindowEndDate());

    private static bool IsBetween(DateTime first, DateTime last) => DateManager.gameDate.Date >= first && DateManager.gameDate.Date <= last;
}
