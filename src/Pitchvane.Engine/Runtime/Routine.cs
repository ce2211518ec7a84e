using System.Collections;

namespace Pitchvane.Engine;

/// <summary>Work spread over frames: an iterator that yields what it waits for.</summary>
public sealed class Routine
{
    private readonly IEnumerator steps;
    private readonly Component owner;
    private object? waitingFor;
    private double resumeAt;
    private long resumeFrame;

    internal Routine(IEnumerator steps, Component owner)
    {
        this.steps = steps;
        this.owner = owner;
    }

    public bool Done { get; private set; }

    /// <summary>Ends the routine; what waits for it goes on.</summary>
    public void Stop() => Done = true;

    /// <summary>Runs as far as the routine can go now.</summary>
    internal void Run(bool endOfFrame = false)
    {
        while (!Done && Ready(endOfFrame))
        {
            try
            {
                if (!steps.MoveNext())
                {
                    Done = true;
                    return;
                }
            }
            catch (Exception e)
            {
                Done = true;
                Stage.Report(owner, e);
                return;
            }
            WaitFor(steps.Current);
        }
    }

    private void WaitFor(object? what)
    {
        waitingFor = what is IEnumerator nested ? owner.StartRoutine(nested) : what;
        if (waitingFor is Seconds seconds) resumeAt = Clock.Time + seconds.Duration;
        resumeFrame = Clock.FrameCount + 1;
    }

    private bool Ready(bool endOfFrame) => waitingFor switch
    {
        null => Clock.FrameCount >= resumeFrame,
        Seconds => Clock.FrameCount >= resumeFrame && Clock.Time >= resumeAt,
        EndOfFrame => endOfFrame,
        Routine other => other.Done,
        AsyncStep step => step.Done,
        Until until => until.Holds,
        var unknown => throw new InvalidOperationException($"A routine cannot wait for {unknown}"),
    };
}
