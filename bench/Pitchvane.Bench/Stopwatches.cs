using System.Diagnostics;

/// <summary>Prints what a piece of work costs once the machine has seen it often enough.</summary>
static class Stopwatches
{
    public static void Measure(string what, Action work)
    {
        var warming = Stopwatch.StartNew();
        do work();
        while (warming.ElapsedMilliseconds < 400);
        Thread.Sleep(150); // the compiler finishes its best version in the background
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
