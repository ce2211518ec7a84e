using Newtonsoft.Json.Linq;

namespace Pitchvane.Lab;

/// <summary>Many careers of the same kind of player, each in a process of its own, and what becomes of most of them.</summary>
internal static class StoriesCommand
{
    private static readonly string[] figures = ["tier", "rating", "place", "expected", "board", "fans", "morale", "calls"];

    public static int Run(Arguments arguments)
    {
        var first = arguments.GetInt("seed", 1);
        var cores = Math.Max(Environment.ProcessorCount / 2, 1);
        var careers = Enumerable.Range(first, arguments.GetInt("times", 1)).AsParallel().AsOrdered().WithDegreeOfParallelism(cores)
            .Select(seed => (Seed: seed, Seasons: Play(seed, arguments))).ToList();
        var played = careers.FindAll(x => x.Seasons.Count > 0);
        var years = played.Select(x => x.Seasons.Count).DefaultIfEmpty().Max();
        var medians = Enumerable.Range(0, years).Select(year => figures.ToDictionary(x => x,
            x => Median(played.Where(career => career.Seasons.Count > year).Select(career => (int)career.Seasons[year][x]!)))).ToList();
        var jobs = played.SelectMany(x => x.Seasons.SelectMany(season => season["jobs"]!).Select(job => (x.Seed, Job: job))).ToList();
        var sackings = jobs.FindAll(x => (string?)x.Job["reason"] == nameof(BoardCall));
        var unwarned = sackings.Count(x => (int)x.Job["warnings"]! == 0);
        if (arguments.Json) Arguments.Print(new
        {
            medians,
            sackings = sackings.Count,
            unwarned,
            careers = played.Select(x => new { seed = x.Seed, seasons = x.Seasons })
        });
        else
        {
            foreach (var (year, season) in medians.Index())
                Console.WriteLine($"Season {year + 1}: {string.Join(", ", season.Select(x => $"{x.Key} {x.Value}"))}");
            Console.WriteLine($"{sackings.Count} sackings, {unwarned} without a warning");
            foreach (var (seed, job) in jobs)
                Console.WriteLine($"  {seed}: {job["date"]} {job["club"] ?? "out of work"} {job["reason"]} {job["warnings"]}");
        }
        return played.Count == careers.Count && unwarned == 0 ? 0 : 1;
    }

    /// <summary>Nothing when the career broke down; it has said why.</summary>
    private static JArray Play(int seed, Arguments arguments)
    {
        string[] options = ["career", "--json", "--seed", $"{seed}", "--years", arguments.Get("years") ?? "3", "--role",
            arguments.Get("role") ?? "manager", "--skill", arguments.Get("skill") ?? "average"];
        var page = string.Concat(AnotherLab.Run(options).Lines);
        return page.Length == 0 ? [] : (JArray)JObject.Parse(page)["seasons"]!;
    }

    private static double Median(IEnumerable<int> values)
    {
        var sorted = values.Order().ToList();
        return (sorted[(sorted.Count - 1) / 2] + sorted[sorted.Count / 2]) / 2.0;
    }
}
