namespace Pitchvane.Game;

/// <summary>The strip of days that pass; it paces the days while it is shown.</summary>
[NotYet("the strip of passing days")]
public static class CalendarDisplay
{
    public static bool _isActive;
}
