using System.Text.RegularExpressions;

namespace Pitchvane.Engine;

/// <summary>
/// A sentence with named gaps, in the order of its language, and parts in square brackets that are left out as long as a gap in
/// them is empty: "Looking for {positions}[ in {place}]". What fills a gap need not be words.
/// </summary>
public static partial class GapText
{
    /// <summary>Words as they stand, and the names of gaps, one after the other.</summary>
    public static IEnumerable<(string Text, bool IsGap)> Read(string sentence, Predicate<string> isFilled)
    {
        foreach (Match part in Part().Matches(sentence))
        {
            var isOptional = part.Groups["optional"].Success;
            var text = isOptional ? part.Groups["optional"].Value : part.Value;
            if (isOptional && !NamesIn(text).All(x => isFilled(x))) continue;
            var pieces = Gap().Split(text); // words at the even places, names at the odd ones
            for (var i = 0; i < pieces.Length; i++)
                if (pieces[i].Length > 0) yield return (pieces[i], i % 2 == 1);
        }
    }

    public static IEnumerable<string> NamesIn(string sentence) => Gap().Matches(sentence).Select(x => x.Groups[1].Value);

    [GeneratedRegex(@"\[(?<optional>[^\]]*)\]|[^\[]+")]
    private static partial Regex Part();

    [GeneratedRegex(@"\{([a-z]+)\}")]
    private static partial Regex Gap();
}
