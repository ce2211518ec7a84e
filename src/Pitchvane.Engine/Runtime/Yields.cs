namespace Pitchvane.Engine;

/// <summary>Yielded by a routine: wait so many seconds of game time.</summary>
public sealed class Seconds(float duration)
{
    public float Duration { get; } = duration;
}

/// <summary>Yielded by a routine: go on when this frame's work is done.</summary>
public sealed class EndOfFrame
{
    public static EndOfFrame Value { get; } = new();
}

/// <summary>Yielded by a routine: go on as soon as the condition holds, looked at once a frame.</summary>
public sealed class Until(Func<bool> condition)
{
    public bool Holds => condition();
}

/// <summary>Work that ends in some later frame.</summary>
public class AsyncStep
{
    public static AsyncStep Finished { get; } = new() { Done = true };

    public bool Done { get; internal set; }
}
