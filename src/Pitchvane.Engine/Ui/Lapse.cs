namespace Pitchvane.Engine;

/// <summary>A while that passes with the frames: a <see cref="Motion"/> fills it, a <see cref="Countdown"/> waits for its end.</summary>
public abstract class Lapse
{
    private static readonly List<Lapse> running = [];

    private readonly Action? done;
    private readonly float seconds;
    private float time;

    protected Lapse(float seconds, Action? done)
    {
        (this.seconds, this.done) = (seconds, done);
        running.Add(this);
    }

    public static bool IsAnyRunning => running.Count > 0;

    public bool IsRunning { get; private set; } = true;

    /// <summary>Everything stays as it is; nobody is told that it ended.</summary>
    public void Stop()
    {
        IsRunning = false;
        running.Remove(this);
    }

    /// <summary>Each frame, with the part of the time that has passed, from 0 to 1.</summary>
    protected virtual void Show(float part) { }

    internal static void Update(float dt)
    {
        for (var i = running.Count - 1; i >= 0; i--)
            if (i < running.Count) running[i].Pass(dt);
    }

    internal static void Reset() => running.Clear();

    private void Pass(float dt)
    {
        time += dt;
        var part = seconds <= 0 ? 1 : Math.Min(time / seconds, 1);
        if (part >= 1) Stop();
        Show(part);
        if (part >= 1) done?.Invoke();
    }
}
