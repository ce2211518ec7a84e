namespace Pitchvane.Game;

/// <summary>How things move in a scene. All of it takes and gives parts from 0 to 1.</summary>
public static class Easing
{
    /// <summary>How far the time has come from one moment to another.</summary>
    public static float Part(float time, float from, float to) => Math.Clamp((time - from) / (to - from), 0, 1);

    /// <summary>Whatever slides in.</summary>
    public static float Out(float x) => 1 - MathF.Pow(1 - x, 3);

    /// <summary>Slow at both ends: rows, arms, heads.</summary>
    public static float Both(float x) => x * x * (3 - 2 * x);

    /// <summary>Goes a tenth too far and comes back: a cup, a shirt, somebody who leaps up.</summary>
    public static float Back(float x) => 1 + 2.7f * MathF.Pow(x - 1, 3) + 1.7f * MathF.Pow(x - 1, 2);
}
