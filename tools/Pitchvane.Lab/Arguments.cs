using Newtonsoft.Json;

namespace Pitchvane.Lab;

/// <summary>What stands behind a command: plain words in order, and options that begin with two dashes.</summary>
public sealed class Arguments
{
    private static readonly HashSet<string> flags =
        ["json", "watch", "world", "equal", "agent", "idle", "worth", "first", "random", "all", "skip"];
    private readonly List<string> words = [];
    private readonly List<(string Name, string Value)> options = [];

    public Arguments(string[] args)
    {
        Given = args;
        for (var i = 0; i < args.Length; i++)
        {
            if (!args[i].StartsWith("--")) words.Add(args[i]);
            else if (flags.Contains(args[i][2..]) || i + 1 == args.Length) options.Add((args[i][2..], ""));
            else options.Add((args[i][2..], args[++i]));
        }
    }

    /// <summary>As they were written.</summary>
    public IReadOnlyList<string> Given { get; }

    public IReadOnlyList<string> Words => words;

    public bool Json => Has("json");

    public string? Word(int index) => index < words.Count ? words[index] : null;

    public bool Has(string option) => options.Any(x => x.Name == option);

    public string? Get(string option) => options.LastOrDefault(x => x.Name == option).Value;

    public IEnumerable<string> All(string option) => options.Where(x => x.Name == option).Select(x => x.Value);

    public int GetInt(string option, int fallback) => int.TryParse(Get(option), out var value) ? value : fallback;

    /// <summary>What falls to this process when the work is shared, as in "--part 2/8"; everything without that option.</summary>
    public IEnumerable<T> Share<T>(IEnumerable<T> work)
    {
        var (part, parts) = Get("part")?.Split('/') is [var first, var last] ? (int.Parse(first) - 1, int.Parse(last)) : (0, 1);
        return work.Where((_, index) => index % parts == part);
    }

    /// <summary>Figures for scripts, as one JSON object.</summary>
    public static void Print(object figures) => Console.WriteLine(JsonConvert.SerializeObject(figures));
}
