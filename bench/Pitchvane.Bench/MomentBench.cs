using System.Diagnostics;
using Pitchvane.Lab;

/// <summary>The great moments of a career and of a match, frame by frame, drawn without a graphics card.</summary>
static class MomentBench
{
    /// <summary>Each frame counts as long as in the quickest of so many runs, or it would tell what else the machine does.</summary>
    private const int runs = 3;

    public static void Run()
    {
        WorkbenchExhibits.Define();
        foreach (var name in (string[])["title-won", "signing", "season-up", "season-down", "reward-job", "reward-job-lost"])
            Measure(name, _ => Exhibits.Show(name));
        Measure("a goal", host => PlayInMatch(host, () => LiveScreens.PlayMoment(isOurs: true, ("1", "2"), ("1", "1"))));
        Measure("a goal against us", host => PlayInMatch(host, () => LiveScreens.PlayMoment(isOurs: false, ("2", "2"), ("1", "2"))));
        Measure("a red card", host => PlayInMatch(host, () => LiveScreens.PlayMoment(isOurs: false, ("2", "2"), ("1", "1"), card: 1)));
        Ui.Reset();
    }

    /// <summary>Whoever sees a goal has seen the pitch before.</summary>
    private static void PlayInMatch(HeadlessHost host, Action play)
    {
        LiveScreens.Kickoff(MidSeason.Open());
        for (var i = 0; i < 60; i++) Draw(host);
        play();
    }

    private static void Measure(string name, Action<HeadlessHost> show)
    {
        var frames = new double[240];
        Array.Fill(frames, double.MaxValue);
        for (var run = 0; run < runs; run++)
        {
            Stage.Reset();
            Ui.Reset();
            using var host = new HeadlessHost();
            show(host);
            for (var i = 0; i < frames.Length; i++) frames[i] = Math.Min(frames[i], Draw(host));
        }
        var played = frames[10..]; // before that the room comes in
        Console.WriteLine($"{name,-24}mean {played.Average(),6:F2} ms, longest {played.Max(),6:F2} ms");
    }

    private static double Draw(HeadlessHost host)
    {
        var watch = Stopwatch.StartNew();
        host.Tick();
        host.Draw();
        return watch.Elapsed.TotalMilliseconds;
    }
}
