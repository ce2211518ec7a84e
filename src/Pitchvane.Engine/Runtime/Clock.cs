namespace Pitchvane.Engine;

/// <summary>The time of the running game. Only the host moves it.</summary>
public static class Clock
{
    /// <summary>Seconds that the current frame covers.</summary>
    public static float FrameTime { get; private set; }

    /// <summary>Seconds since the start, at the speed of the game.</summary>
    public static double Time { get; private set; }

    /// <summary>Seconds since the start, whatever the speed.</summary>
    public static double UnscaledTime { get; private set; }

    public static long FrameCount { get; private set; }

    /// <summary>1 is normal, 0 stands still.</summary>
    public static float Speed { get; set; } = 1;

    public static int TargetFrameRate { get; set; } = 60;

    public static DateTime LocalNow => DateTime.Now;

    public static long UtcTicks => DateTime.UtcNow.Ticks;

    internal static void Advance(float seconds)
    {
        FrameTime = seconds * Speed;
        Time += FrameTime;
        UnscaledTime += seconds;
        FrameCount++;
    }

    internal static void Reset()
    {
        FrameTime = 0;
        Time = UnscaledTime = 0;
        FrameCount = 0;
        Speed = 1;
        TargetFrameRate = 60;
    }
}
