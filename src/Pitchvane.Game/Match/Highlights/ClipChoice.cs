using static Pitchvane.Game.ActiveMatch_Panel;

namespace Pitchvane.Game;

/// <summary>
/// Which shots of a match are worth a clip. Goals and penalties always are, and saves; of what goes wide one in three, and a long
/// one only when nothing else has been seen for a while. Between two clips some of the match is seen.
/// </summary>
public sealed class ClipChoice
{
    public const float LeastBetween = 4;

    /// <summary>So long everybody may hear what is coming.</summary>
    private const float leadUp = 1.2f;

    private const int oneOf = 3, quietMinutes = 15;

    private float sinceLast = LeastBetween;
    private int minuteOfLast;

    /// <summary>So much of the match has been seen since.</summary>
    public void Pass(float seconds) => sinceLast += seconds;

    /// <summary>In how many seconds it is shown; null when it is left to the commentator.</summary>
    public float? When(HighlightMode mode, ShotType kind, bool isGoal, bool onTarget, int minute)
    {
        if (mode == HighlightMode.Off || !IsWorth(mode, kind, isGoal, onTarget, minute)) return null;
        var left = LeastBetween - sinceLast;
        if (left > 0 && !isGoal && kind != ShotType.Penalty) return null;
        (sinceLast, minuteOfLast) = (0, minute);
        return Math.Max(leadUp, left);
    }

    private bool IsWorth(HighlightMode mode, ShotType kind, bool isGoal, bool onTarget, int minute) =>
        isGoal || onTarget || kind == ShotType.Penalty || mode == HighlightMode.On
        && (kind == ShotType.LongShot ? minute - minuteOfLast >= quietMinutes : Rng.Show.Next(0, oneOf) == 0);
}
