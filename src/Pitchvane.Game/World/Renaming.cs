using System.Globalization;
using System.Text;

namespace Pitchvane.Game;

/// <summary>New names for what the player may rename. Nothing blank or endless gets in: records hold a name in a few bytes.</summary>
public static class Renaming
{
    public const int Longest = 30;

    /// <summary>What the game itself has named may be longer; packs bring it back.</summary>
    public const int LongestInPack = 40;

    /// <summary>Without what cannot be seen or turns the writing round, never cut within a character; null for what is no name.</summary>
    public static string? Clean(string? typed, int longest = Longest)
    {
        var name = new StringBuilder();
        foreach (var rune in (typed ?? "").EnumerateRunes())
        {
            if (!IsVisible(rune)) continue;
            if (!Rune.IsWhiteSpace(rune)) name.Append(rune);
            else if (name.Length > 0 && name[^1] != ' ') name.Append(' ');
        }
        var clean = Shorten(name.ToString().Trim(), longest).TrimEnd();
        return clean.Length == 0 ? null : clean;
    }

    /// <summary>The initial and the surname, as in "A.Morgan".</summary>
    public static (string Initial, string Surname) Split(string name)
    {
        var dot = name.IndexOf('.');
        return dot < 0 ? ("", name) : (name[..dot], name[(dot + 1)..]);
    }

    private static string Shorten(string name, int longest)
    {
        if (name.Length <= longest) return name;
        var end = 0;
        while (end + StringInfo.GetNextTextElementLength(name, end) is var next && next <= longest) end = next;
        return name[..end];
    }

    private static bool IsVisible(Rune rune) => rune != Rune.ReplacementChar && Rune.GetUnicodeCategory(rune) is not
        (UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator
        or UnicodeCategory.PrivateUse or UnicodeCategory.OtherNotAssigned);
}
