/*
 * Runs the clips command in one of two ways. Without the option try it writes the clips into a
 * folder, reads the database and the clips back from disk and has Proof judge them, so the check
 * covers the stored bytes. With try it makes one clip for each pairing of move and ending and
 * prints how hard that was. The return value is 0 for success and 1 for trouble.
 */
using System.Diagnostics;

namespace Pitchvane.Lab.Clips;

/// <summary>Makes all clips of shots and goals, and proves them.</summary>
public static class ClipsCommand
{
    public static int Run(Arguments arguments)
    {
        if (arguments.Get("try") is { } play) return Try(play);
        var watch = Stopwatch.StartNew();
        _ = Assets.Root;
        var folder = arguments.Word(0) ?? Path.Combine(Assets.MadeRoot, HighlightsDB.Folder);
        Library.Write(folder);
        var db = HighlightsDB.Read(File.ReadAllBytes(Path.Combine(folder, "HDB")));
        var faults = Proof.Faults(db, name => Replay.Read(File.ReadAllBytes(Path.Combine(folder, name))));
        faults.ForEach(Console.Error.WriteLine);
        Console.WriteLine($"{Library.Orders.Count} clips in {watch.Elapsed.TotalSeconds:F1} s, {faults.Count} faults");
        return faults.Count == 0 ? 0 : 1;
    }

    /// <summary>How often a move has to be made until it is believed, and what was wrong before.</summary>
    private static int Try(string name)
    {
        var orders = Library.Orders.Where(x => name == "all" || x.Play.Method.Name == name)
            .DistinctBy(x => (x.Play.Method.Name, x.Ending)).ToList();
        var lines = new string[orders.Count];
        // Each turn fills only its own slot of lines, which needs no lock and keeps the printed
        // order.
        Parallel.For(0, orders.Count, i =>
        {
            var faults = new Dictionary<string, int>();
            string result;
            try
            {
                result = $"{Library.Make(orders[i].Play, orders[i].Ending, 1, faults).Length / (float)Film.Rate:F1} s";
            }
            catch (InvalidOperationException)
            {
                result = "never";
            }
            // Three faults of one sort and two of another print as 6 tries; faults gathered before
            // a "never" are still listed.
            lines[i] = $"{orders[i].Play.Method.Name,-18} {orders[i].Ending,-7} {result,-6} {faults.Values.Sum() + 1,5} tries  "
                + string.Join(", ", faults.OrderByDescending(x => x.Value).Take(4).Select(x => $"{x.Value} {x.Key}"));
        });
        foreach (var line in lines) Console.WriteLine(line);
        return lines.Any(x => x.Contains("never")) ? 1 : 0;
    }
}
