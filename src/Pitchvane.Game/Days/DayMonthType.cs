namespace Pitchvane.Game;

/// <summary>A day of any year.</summary>
public readonly record struct DayMonthType(int day, int month);
