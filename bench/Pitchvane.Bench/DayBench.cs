using System.Collections;
using System.Diagnostics;
using Pitchvane.Lab;

/// <summary>A season with the user in work, and how long the days hold a window at a time.</summary>
static class DayBench
{
    public static void Run()
    {
        using var data = new OwnData();
        Rng.Seed(1);
        NewCareer.Begin(PVXUser.UserRole.Manager);
        PlayUntil(new DateTime(2024, 6, 8), null);
        List<double> frames = [];
        var watch = Stopwatch.StartNew();
        PlayUntil(new DateTime(2025, 6, 8), frames);
        Console.WriteLine($"{"a season",-40}{watch.Elapsed.TotalSeconds,9:F2} s");
        frames.Sort();
        Console.WriteLine($"{"a frame of passing days",-40}{frames[^1],9:F2} ms at worst, "
            + $"{frames.Count(x => x > 16)} of {frames.Count} above 16 ms");
        watch.Restart();
        DataManager.SaveGame();
        Console.WriteLine($"{"save a career",-40}{watch.Elapsed.TotalMilliseconds,9:F2} ms");
        frames.Clear();
        Measure(DataManager.SaveInParts(_ => { }), frames);
        Console.WriteLine($"{"a frame of a save beside the game",-40}{frames.Max(),9:F2} ms at worst, of {frames.Count}");
        watch.Restart();
        NewCareer.Load();
        Console.WriteLine($"{"load a career",-40}{watch.Elapsed.TotalMilliseconds,9:F2} ms");
    }

    private static void PlayUntil(DateTime end, List<double>? frames)
    {
        while (DateManager.gameDate < end)
        {
            var game = GameController.Instance!;
            if (game._myClub == null) NewCareer.TakeJob();
            NewCareer.Answer();
            if (game._matchDay) game.PlayMyMatch();
            Measure(LongWork.Spread(game.AdvancementProcess()), frames);
        }
    }

    private static void Measure(IEnumerator work, List<double>? frames)
    {
        for (var start = Stopwatch.GetTimestamp(); work.MoveNext(); start = Stopwatch.GetTimestamp())
        {
            frames?.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            while (work.Current is Until { Holds: false }) Thread.Sleep(1);
        }
    }
}
