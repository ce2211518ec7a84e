using System.Numerics;

namespace Pitchvane.Lab.Clips;

/// <summary>
/// Clips are made in yards and seconds, X across the pitch and Y along it towards the attacked goal; heights stand beside them.
/// </summary>
public static class Film
{
    public const int Rate = 72;
    public const float Step = 1f / Rate;

    public const float GoalLine = 58, Post = 4.1f, Bar = 2.67f;

    public static readonly Vector2 Goal = new(0, GoalLine);

    public static int Frames(float seconds) => (int)MathF.Round(seconds * Rate);

    public static float Mix(float a, float b, float share) => a + (b - a) * share;

    /// <summary>Radians, clockwise from the attacked goal.</summary>
    public static float Angle(Vector2 way) => MathF.Atan2(way.X, way.Y);

    /// <summary>From one direction to another, the short way round.</summary>
    public static float Turn(float from, float to) => MathF.IEEERemainder(to - from, MathF.Tau);

    public static Vector2 Direction(Vector2 from, Vector2 to) => to == from ? Vector2.UnitY : Vector2.Normalize(to - from);

    public static Vector2 Shorten(Vector2 way, float longest) =>
        way.Length() is var length && length > longest ? way * (longest / length) : way;
}
