using System.Diagnostics;

/// <summary>Prints what a piece of work costs once it is warm.</summary>
static class Stopwatches
{
    public static void Measure(string what, Action work)
    {
        work();
        GC.Collect();
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        var watch = Stopwatch.StartNew();
        work();
        var milliseconds = watch.Elapsed.TotalMilliseconds;
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        Console.WriteLine($"{what,-40}{milliseconds,9:F2} ms{allocated / 1024,9} KB");
    }
}
