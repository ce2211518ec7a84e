using System.Collections;
using System.Diagnostics;

namespace Pitchvane.Engine;

/// <summary>
/// Work that may take longer than a frame: an iterator that yields nothing wherever it can be interrupted, other such work
/// that has to be done first, or what a routine can wait for.
/// </summary>
public static class LongWork
{
    /// <summary>Without a window a frame takes no time: what is done beside the game ends within it, however fast the machine.</summary>
    internal static bool IsFrameEndless { get; set; }

    /// <summary>Nothing to do.</summary>
    public static IEnumerator None => Array.Empty<object>().GetEnumerator();

    /// <summary>Does it at once; there is nothing to wait for without a window.</summary>
    public static void Finish(IEnumerator work)
    {
        try
        {
            while (work.MoveNext())
                if (work.Current is IEnumerator inner) Finish(inner);
        }
        finally
        {
            CleanUp(work);
        }
    }

    /// <summary>For a routine: a share of every frame.</summary>
    public static IEnumerator Spread(IEnumerator work, double milliseconds = 8)
    {
        var steps = StepByStep(work);
        using var end = steps as IDisposable;
        for (var start = Stopwatch.GetTimestamp(); steps.MoveNext();)
        {
            if (steps.Current is null && (IsFrameEndless || Stopwatch.GetElapsedTime(start).TotalMilliseconds <= milliseconds)) continue;
            yield return steps.Current;
            start = Stopwatch.GetTimestamp();
        }
    }

    /// <summary>Goes as far as it can: what it throws is handed over, and whoever waits for it goes on.</summary>
    public static IEnumerator Guard(IEnumerator work, Action<Exception> failed)
    {
        var steps = StepByStep(work);
        using var end = steps as IDisposable;
        while (true)
        {
            try
            {
                if (!steps.MoveNext()) yield break;
            }
            catch (Exception e)
            {
                failed(e);
                yield break;
            }
            yield return steps.Current;
        }
    }

    /// <summary>One after another, with a place to interrupt after so many. What is added meanwhile has its turn too.</summary>
    public static IEnumerator ForEach<T>(IReadOnlyList<T> all, Action<T> work, int atOnce = 1)
    {
        for (var i = 0; i < all.Count; i++)
        {
            work(all[i]);
            if (i % atOnce == 0) yield return null;
        }
    }

    /// <summary>Does it on another core. Whoever breaks off waits until it is done.</summary>
    public static IEnumerator Beside(Action work)
    {
        var running = Task.Run(work);
        try
        {
            if (!IsFrameEndless) yield return new Until(() => running.IsCompleted);
        }
        finally
        {
            ((IAsyncResult)running).AsyncWaitHandle.WaitOne();
        }
        running.GetAwaiter().GetResult();
    }

    /// <summary>With all that has to be done first, from one place to interrupt to the next; nobody in between keeps a clock.</summary>
    private static IEnumerator StepByStep(IEnumerator work)
    {
        var open = new Stack<IEnumerator>([work]);
        try
        {
            while (open.TryPeek(out var current))
            {
                if (!current.MoveNext()) CleanUp(open.Pop());
                else if (current.Current is IEnumerator inner)
                {
                    open.Push(inner);
                    yield return null;
                }
                else yield return current.Current;
            }
        }
        finally
        {
            while (open.TryPop(out var broken)) CleanUp(broken);
        }
    }

    /// <summary>Work that broke off still does what it must do in the end.</summary>
    private static void CleanUp(IEnumerator work) => (work as IDisposable)?.Dispose();
}
