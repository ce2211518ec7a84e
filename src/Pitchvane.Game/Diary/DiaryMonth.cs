namespace Pitchvane.Game;

/// <summary>The days of one calendar month, by date.</summary>
internal sealed class DiaryMonth(List<DiaryEntry> days, int year, int month, int startDay)
{
    public DateTime Start { get; } = new(year, month, startDay);

    public DateTime End { get; } = new(year, month, DateTime.DaysInMonth(year, month));

    public bool IsJune => month == 6;

    /// <summary>Nothing before the start or outside the month.</summary>
    public DiaryEntry? this[DateTime date] => date >= Start && date <= End && date.Day <= days.Count ? days[date.Day - 1] : null;
}
