using System.Globalization;
using System.Text;

namespace Pitchvane.Game;

/// <summary>Names that somebody typed or that came with a pack, made fit for every screen and every save.</summary>
public static class OwnNames
{
    public const int Longest = 30;

    /// <summary>On one line, without signs that cannot be seen or that turn the writing round, and never cut within a character.</summary>
    public static string Clean(string? typed, int longest = Longest)
    {
        var name = new StringBuilder();
        foreach (var rune in (typed ?? "").EnumerateRunes())
        {
            if (Rune.IsWhiteSpace(rune)) name.Append(name.Length > 0 && name[^1] != ' ' ? " " : "");
            else if (IsVisible(rune)) name.Append(rune);
        }
        var clean = name.ToString().Trim();
        if (clean.Length <= longest) return clean;
        var end = 0;
        while (end + StringInfo.GetNextTextElementLength(clean, end) is var next && next <= longest) end = next;
        return clean[..end].Trim();
    }

    private static bool IsVisible(Rune rune) => rune != Rune.ReplacementChar && Rune.GetUnicodeCategory(rune) is not
        (UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.PrivateUse or UnicodeCategory.OtherNotAssigned or UnicodeCategory.Surrogate);
}
