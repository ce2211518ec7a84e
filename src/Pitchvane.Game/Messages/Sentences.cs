using System.Text.RegularExpressions;

namespace Pitchvane.Game;

/// <summary>What somebody says, sentence by sentence.</summary>
public static partial class Sentences
{
    private const int leastSaid = 20;

    public static List<string> Split(string text) =>
        [.. End().Split(text).Select(x => x.TrimEnd(':', '：', ' ', '\u00A0', '\u202F')).Where(x => x.Length > 0)];

    /// <summary>The first sentence, and all that comes after it.</summary>
    public static (string First, string Others) Open(string text)
    {
        var end = End().Match(text);
        return end.Success ? (text[..end.Index], text[(end.Index + end.Length)..]) : (text, "");
    }

    /// <summary>
    /// As many of the first sentences as there is room for. One that says little alone is followed by what fits of the next, and then
    /// by an ellipsis.
    /// </summary>
    /// <param name="least">Whoever has said no more than that has said little.</param>
    public static string Begin(string text, int room, int least = leastSaid)
    {
        var begun = "";
        foreach (var sentence in Split(text))
        {
            var longer = Join(begun, sentence);
            if (WidthOf(longer) > room) return WidthOf(begun) >= least ? begun : Join(begun, Cut(sentence, room - WidthOf(begun)));
            begun = longer;
        }
        return begun;
    }

    private static string Join(string begun, string next) => begun.Length == 0 ? next : Locale.Sentences([begun, next]);

    /// <summary>After a clause if one ends late enough, or else after a word.</summary>
    private static string Cut(string sentence, float room)
    {
        var fits = 0;
        for (var width = WidthOf("… "); fits < sentence.Length && width <= room; fits++) width += WidthOf(sentence[fits]);
        var clause = EndOfClause().Matches(sentence).Select(x => x.Index).LastOrDefault(x => x < fits);
        var word = sentence.LastIndexOf(' ', fits - 1);
        var end = new[] { clause > fits / 2 ? clause : 0, word, clause, fits }.First(x => x > 0);
        return $"{sentence[..end]}\u00A0…";
    }

    /// <summary>In Latin letters. Cyrillic ones are a little wider, Korean ones more than twice as wide, and Chinese ones widest.</summary>
    public static float WidthOf(string text) => text.Sum(WidthOf);

    private static float WidthOf(char letter) => letter switch
    {
        >= '\uAC00' and < '\uD7B0' => 2.3f,
        >= '\u2E80' => 2.6f,
        >= '\u0400' and < '\u0530' => 1.1f,
        _ => 1,
    };

    /// <summary>A date such as "5. März" and the American "vs." do not end anything, a sum such as "£40." does.</summary>
    [GeneratedRegex(@"(?<=\S[.!?…]["")”»]?)(?<!(?:^|[\s(])(?:\d{1,2}|vs)\.)\s+|(?<=[。！？])|\n+")]
    private static partial Regex End();

    [GeneratedRegex(@"[,;:] |[，；：]| [–—] ")]
    private static partial Regex EndOfClause();
}
