using System.Diagnostics;
using Pitchvane.Lab;

/// <summary>What a tick costs and leaves behind, and how a match between equal sides turns out; matches.md keeps the record.</summary>
static class MatchBench
{
    private const int rounds = 30, ticksAMatch = 900;

    public static void Run()
    {
        Rng.Seed(1);
        DataManager.OpenDataSet(1);
        DateManager.SetDate(new DateTime(2023, 10, 7));
        var pairs = DataManager.Clubs.Chunk(2).Where(x => x.Length == 2).Take(20).ToList();
        PlayAll(pairs, out _, out _);
        Thread.Sleep(150); // the compiler finishes its best version in the background
        PlayAll(pairs, out var ticking, out var allocated);
        var whole = Stopwatch.StartNew();
        PlayAll(pairs, out _, out _);
        var matches = rounds * pairs.Count;
        Console.WriteLine($"{"a tick",-40}{ticking.TotalMicroseconds / matches / ticksAMatch,9:F2} us"
            + $"{(double)allocated / matches / ticksAMatch,9:F2} bytes");
        Console.WriteLine($"{"a match with selection and report",-40}{whole.Elapsed.TotalMicroseconds / matches,9:F0} us");
        MatchCommand.Run(new Arguments(["--equal", "--times", "1000"]));
    }

    /// <summary>Time and memory are taken from kick-off to the final whistle.</summary>
    private static void PlayAll(List<Club[]> pairs, out TimeSpan ticking, out long allocated)
    {
        var engine = new MatchEngine();
        var clock = new Stopwatch();
        var bytes = 0L;
        engine.Kickoff_Event += () =>
        {
            if (clock.IsRunning) return;
            bytes -= GC.GetAllocatedBytesForCurrentThread();
            clock.Start();
        };
        engine.MatchEnded_Event += () =>
        {
            clock.Stop();
            bytes += GC.GetAllocatedBytesForCurrentThread();
        };
        for (var round = 0; round < rounds; round++)
        {
            foreach (var pair in pairs)
            {
                var fixture = new Fixture { _compID = "F", _fixtureType = FixtureType.Friendly, _matchDate = DateManager.gameDate };
                fixture.SetClubs(pair[0], pair[1]);
                engine.QuickSimFixture(fixture, forceLoss: false, forceDebugSkip: false);
            }
            DateManager.SetDate(DateManager.gameDate.AddDays(7));
        }
        ticking = clock.Elapsed;
        allocated = bytes;
    }
}
