using System.Text.RegularExpressions;

namespace Pitchvane.Game;

/// <summary>What somebody says, sentence by sentence.</summary>
public static partial class Sentences
{
    public static List<string> Split(string text) =>
        [.. End().Split(text).Select(x => x.TrimEnd(':', '：', ' ', '\u00A0', '\u202F')).Where(x => x.Length > 0)];

    /// <summary>The first sentence, and all that comes after it.</summary>
    public static (string First, string Others) Open(string text)
    {
        var end = End().Match(text);
        return end.Success ? (text[..end.Index], text[(end.Index + end.Length)..]) : (text, "");
    }

    /// <summary>A date such as "5. März" does not end anything, a sum such as "£40." does.</summary>
    [GeneratedRegex(@"(?<=\S[.!?…]["")”»]?)(?<!(?:^|[\s(])\d{1,2}\.)\s+|(?<=[。！？])|\n+")]
    private static partial Regex End();
}
