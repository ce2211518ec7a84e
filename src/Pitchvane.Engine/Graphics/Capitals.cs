using System.Text.RegularExpressions;

namespace Pitchvane.Engine;

/// <summary>Capitals by the rules of the language. Turkish has two kinds of i, but writes names from abroad as they do there.</summary>
public static partial class Capitals
{
    /// <summary>Whether a word is a name from abroad. The game knows those of its world.</summary>
    public static Func<string, bool> IsFromAbroad { get; set; } = _ => false;

    internal static string Of(string text)
    {
        if (Texts.Code == "tr" && text.Contains('i'))
            text = Word().Replace(text, x => x.Value.Contains('i') && !IsFromAbroad(x.Value) ? x.Value.Replace('i', 'İ') : x.Value);
        return text.Replace('ı', 'I').Replace("ß", "SS").ToUpperInvariant();
    }

    [GeneratedRegex(@"\p{L}+")]
    private static partial Regex Word();
}
