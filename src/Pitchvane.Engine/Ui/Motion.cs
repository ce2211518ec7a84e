namespace Pitchvane.Engine;

/// <summary>Something that moves by itself for a while: quick at first, then settling.</summary>
public sealed class Motion
{
    private static readonly List<Motion> running = [];

    private readonly Action<float> step;
    private readonly Action? done;
    private readonly float seconds;
    private readonly bool isEven;
    private float time;

    private Motion(float seconds, Action<float> step, Action? done, bool isEven) =>
        (this.seconds, this.step, this.done, this.isEven) = (seconds, step, done, isEven);

    public static bool IsAnyRunning => running.Count > 0;

    public bool IsRunning { get; private set; } = true;

    /// <summary>Calls the step each frame with how far it got, from 0 to 1.</summary>
    /// <param name="isEven">All the way at one speed.</param>
    public static Motion Start(float seconds, Action<float> step, Action? done = null, bool isEven = false)
    {
        var motion = new Motion(seconds, step, done, isEven);
        running.Add(motion);
        step(0);
        return motion;
    }

    /// <summary>Stays where it is; nobody is told that it ended.</summary>
    public void Stop()
    {
        IsRunning = false;
        running.Remove(this);
    }

    internal static void Update(float dt)
    {
        for (var i = running.Count - 1; i >= 0; i--)
            if (i < running.Count) running[i].Advance(dt);
    }

    internal static void Reset() => running.Clear();

    private void Advance(float dt)
    {
        time += dt;
        var left = 1 - Math.Clamp(seconds <= 0 ? 1 : time / seconds, 0, 1);
        if (left <= 0) Stop();
        step(isEven ? 1 - left : 1 - left * left * left);
        if (left <= 0) done?.Invoke();
    }
}
