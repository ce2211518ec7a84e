using System.Text.RegularExpressions;

namespace Pitchvane.Lab;

/// <summary>
/// Compares the texts with the game: keys that it asks for and no file has, keys made where nobody can see them, texts that
/// wait for more than they are given. Texts that nobody asks for yet are listed too; screens to come will use them.
/// </summary>
public static partial class TextsCommand
{
    public static int Run(Arguments arguments)
    {
        var uses = TextUses.Find();
        var keys = uses.Select(x => x.Key).ToHashSet();
        var waiting = Texts.Keys.Where(x => !keys.Contains(x)).ToList();
        var unseen = Lines(uses.Where(x => x.Key is null).Select(x => x.Where));
        var missing = Lines(uses.Where(x => x.Key is not null && !Texts.Has(x.Key)).Select(x => $"{x.Key} in {x.Where}"));
        var unfilled = Lines(uses.Where(x => x.Key is not null && Needs(x.Key) > x.Arguments)
            .Select(x => $"{x.Key}: is given {x.Arguments}, asks for {Needs(x.Key!)} in {x.Where}"));
        if (arguments.Json)
        {
            Arguments.Print(new { keys = uses.Count, waiting = waiting.Count, unseen, missing, unfilled });
        }
        else
        {
            Print("not asked for yet", waiting);
            Print("a key that can't be seen", unseen);
            Print("no text", missing);
            Print("never filled", unfilled);
            Console.WriteLine($"{uses.Count} uses, {waiting.Count} texts not asked for yet, {missing.Count + unseen.Count + unfilled.Count} mistakes");
        }
        return missing.Count + unseen.Count + unfilled.Count == 0 ? 0 : 1;
    }

    private static List<string> Lines(IEnumerable<string> found) => [.. found.Distinct().Order(StringComparer.Ordinal)];

    private static void Print(string heading, List<string> lines)
    {
        foreach (var line in lines) Console.WriteLine($"{heading}: {line}");
    }

    /// <summary>How many arguments a sentence has places for.</summary>
    private static int Needs(string key) =>
        Texts.Has(key) ? Placeholder().Matches(Texts.Get(key)).Select(x => int.Parse(x.Groups[1].Value) + 1).DefaultIfEmpty(0).Max() : 0;

    [GeneratedRegex(@"\{(\d)\}")]
    private static partial Regex Placeholder();
}
