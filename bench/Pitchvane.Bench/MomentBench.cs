using System.Diagnostics;
using Pitchvane.Lab;

/// <summary>The great moments of a career, frame by frame, drawn without a graphics card.</summary>
static class MomentBench
{
    public static void Run()
    {
        WorkbenchExhibits.Define();
        string[] moments =
        [
            "title-won", "signing", "season-up", "season-down", "reward-job", "reward-job-lost", "moment-goal", "moment-red-card",
        ];
        foreach (var name in moments)
        {
            Stage.Reset();
            Ui.Reset();
            using var host = new HeadlessHost();
            Exhibits.Show(name);
            var frames = new double[240];
            for (var i = 0; i < frames.Length; i++)
            {
                var watch = Stopwatch.StartNew();
                host.Tick();
                host.Draw();
                frames[i] = watch.Elapsed.TotalMilliseconds;
            }
            var played = frames[10..]; // before that the room comes in
            Console.WriteLine($"{name,-24}mean {played.Average(),6:F2} ms, longest {played.Max(),6:F2} ms");
        }
        Ui.Reset();
    }
}
