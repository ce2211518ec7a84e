using System.Text.RegularExpressions;

namespace Pitchvane.Lab;

/// <summary>Lists keys that the game asks for and no file has, and texts that wait for more than they are given.</summary>
public static partial class TextsCommand
{
    public static int Run(Arguments arguments)
    {
        var uses = TextUses.Find(typeof(DataManager).Assembly.Location);
        var missing = uses.Where(x => !Texts.Has(x.Key)).Select(x => x.Key).Distinct().Order(StringComparer.Ordinal).ToList();
        var unfilled = uses.Where(x => Texts.Has(x.Key) && Needs(Texts.Get(x.Key)) > x.Arguments)
            .Select(x => $"{x.Key}: is given {x.Arguments}, asks for {Needs(Texts.Get(x.Key))} in {x.Where}").Distinct().ToList();
        if (arguments.Json)
        {
            Arguments.Print(new { keys = uses.Count, missing, unfilled });
        }
        else
        {
            foreach (var key in missing) Console.WriteLine($"no text: {key}");
            foreach (var line in unfilled) Console.WriteLine($"unfilled: {line}");
            Console.WriteLine($"{uses.Count} uses, {missing.Count} without a text, {unfilled.Count} never filled");
        }
        return missing.Count + unfilled.Count == 0 ? 0 : 1;
    }

    /// <summary>How many arguments a sentence has places for.</summary>
    private static int Needs(string text) =>
        Placeholder().Matches(text).Select(x => int.Parse(x.Groups[1].Value) + 1).DefaultIfEmpty(0).Max();

    [GeneratedRegex(@"\{(\d)\}")]
    private static partial Regex Placeholder();
}
