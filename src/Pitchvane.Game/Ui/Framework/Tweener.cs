namespace Pitchvane.Game;

/// <summary>
/// Easing curves. Each is written once, as it accelerates from 0 to 1; slowing down is the same curve turned round,
/// and doing both is one half of each.
/// </summary>
public static class Tweener
{
    public enum Type
    {
        None,
        Back_EaseIn, Back_EaseOut, Back_EaseInOut,
        Bounce_EaseIn, Bounce_EaseOut, Bounce_EaseInOut,
        Circ_EaseIn, Circ_EaseOut, Circ_EaseInOut,
        Cubic_EaseIn, Cubic_EaseOut, Cubic_EaseInOut,
        Elastic_EaseIn, Elastic_EaseOut, Elastic_EaseInOut,
        Exponential_EaseIn, Exponential_EaseOut, Exponential_EaseInOut,
        Quadratic_EaseIn, Quadratic_EaseOut, Quadratic_EaseInOut,
        Quartic_EaseIn, Quartic_EaseOut, Quartic_EaseInOut,
        Quintic_EaseIn, Quintic_EaseOut, Quintic_EaseInOut,
        Sinusoidal_EaseIn, Sinusoidal_EaseOut, Sinusoidal_EaseInOut,
        Strong_EaseIn, Strong_EaseOut, Strong_EaseInOut,
    }

    /// <summary>The value after so much time on the way from startValue to startValue + changeValue.</summary>
    public static float Tween(Type tweenType, float time, float startValue, float changeValue, float duration, float overshoot = 0,
        float period = 0)
    {
        if (tweenType is < Type.None or > Type.Strong_EaseInOut) return 0;
        if (duration <= 0) return startValue + changeValue;
        return startValue + changeValue * Ease(tweenType, time / duration, overshoot, period / duration);
    }

    private static float Ease(Type type, float t, float overshoot, float period)
    {
        if (type == Type.None) return t;
        var family = ((int)type - 1) / 3;
        return (((int)type - 1) % 3) switch
        {
            0 => Accelerate(family, t, overshoot, period),
            1 => SlowDown(family, t, overshoot, period),
            _ when t < 0.5f => Accelerate(family, t * 2, overshoot * 1.525f, BothPeriod(period)) / 2,
            _ => (1 + SlowDown(family, t * 2 - 1, overshoot * 1.525f, BothPeriod(period))) / 2,
        };
    }

    private static float SlowDown(int family, float t, float overshoot, float period) =>
        1 - Accelerate(family, 1 - t, overshoot, period);

    private static float Accelerate(int family, float t, float overshoot, float period) => family switch
    {
        0 => t * t * ((overshoot + 1) * t - overshoot),
        1 => 1 - Bounce(1 - t),
        2 => 1 - MathF.Sqrt(Math.Max(0, 1 - t * t)),
        3 => t * t * t,
        4 => Elastic(t, period == 0 ? 0.3f : period),
        5 => t <= 0 ? 0 : t >= 1 ? 1 : MathF.Pow(2, 10 * (t - 1)),
        6 => t * t,
        7 => t * t * t * t,
        9 => 1 - MathF.Cos(t * MathF.PI / 2),
        _ => t * t * t * t * t,
    };

    private static float Elastic(float t, float period) => t is <= 0 or >= 1
        ? Math.Clamp(t, 0, 1)
        : -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1 - period / 4) * 2 * MathF.PI / period);

    private static float BothPeriod(float period) => period == 0 ? 0.45f : period;

    /// <summary>A ball that falls from the start and bounces three times.</summary>
    private static float Bounce(float t)
    {
        const float k = 7.5625f;
        return t switch
        {
            < 1 / 2.75f => k * t * t,
            < 2 / 2.75f => k * Square(t - 1.5f / 2.75f) + 0.75f,
            < 2.5f / 2.75f => k * Square(t - 2.25f / 2.75f) + 0.9375f,
            _ => k * Square(t - 2.625f / 2.75f) + 0.984375f,
        };
    }

    private static float Square(float x) => x * x;
}
