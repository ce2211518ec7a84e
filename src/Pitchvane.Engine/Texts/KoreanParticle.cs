using System.Globalization;
using System.Text.RegularExpressions;

namespace Pitchvane.Engine;

/// <summary>A Korean particle has one form after a syllable that ends with a consonant and another after an open one: 은 and 는.</summary>
internal static partial class KoreanParticle
{
    private enum Ending { Open, Consonant, L }

    private const char firstSyllable = '가', lastSyllable = '힣';
    private const int endings = 28, l = 8;

    /// <summary>How the names of the digits end: 영, 일, 이, 삼, 사, 오, 육, 칠, 팔, 구.</summary>
    private static readonly Ending[] digits =
    [
        Ending.Consonant, Ending.L, Ending.Open, Ending.Consonant, Ending.Open,
        Ending.Open, Ending.Consonant, Ending.L, Ending.L, Ending.Open,
    ];

    /// <param name="forms">After a consonant, and after an open syllable; 로 follows ㄹ, too.</param>
    public static string Choose(string words, string[] forms) => EndingOf(words) switch
    {
        Ending.Open => forms[1],
        Ending.L when forms[0].StartsWith('으') => forms[1],
        _ => forms[0],
    };

    private static Ending EndingOf(string words)
    {
        // 파운드, 유로 and 달러 are said last, wherever their signs stand.
        if (words.Any(x => char.GetUnicodeCategory(x) == UnicodeCategory.CurrencySymbol)) return Ending.Open;
        var last = words.LastOrDefault(x => char.IsLetterOrDigit(x) || x == '%');
        if (last is >= firstSyllable and <= lastSyllable)
            return ((last - firstSyllable) % endings) switch { 0 => Ending.Open, l => Ending.L, _ => Ending.Consonant };
        if (char.IsAsciiDigit(last)) return digits[last - '0'];
        return char.ToLowerInvariant(last) == 'l' ? Ending.L : ClosedInLatin().IsMatch(words) ? Ending.Consonant : Ending.Open;
    }

    /// <summary>As names from abroad are said: Warren and Scott end with a consonant, Porter and Grant with a vowel.</summary>
    [GeneratedRegex(@"([mnMN]|ng|[aeiou](ck|pp|tt|[bckpt]))\W*$")]
    private static partial Regex ClosedInLatin();
}
