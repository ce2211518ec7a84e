using System.Text;
using HarfBuzzSharp;

namespace Pitchvane.Engine;

/// <summary>
/// The order of names in the language of the moment. Letters with marks stand where the plain ones do, unless the language
/// counts them as letters of their own.
/// </summary>
public static class Alphabet
{
    private const char FirstLetter = '\u0100';
    private const string Joined = "øłđıßæœðþ", Plain = "oldisaodt";

    /// <summary>The old Chinese code stands in the order of the spoken sounds.</summary>
    private static readonly Encoding chinese = CodePagesEncodingProvider.Instance.GetEncoding("gb2312")!;

    /// <summary>Names are in order when these are, character by character.</summary>
    public static string KeyOf(string name)
    {
        var letters = Texts.Get("Alphabet");
        return string.Concat(TextSetter.SmallLetters(name).Select(x => PlaceOf(x, letters)));
    }

    /// <summary>In small letters without marks: whoever has no ç on his keyboard finds a name all the same.</summary>
    public static string PlainOf(string name) => string.Create(name.Length, name, static (plain, written) =>
    {
        for (var i = 0; i < plain.Length; i++) plain[i] = PlainOf(written[i]);
    });

    /// <summary>Nothing is written for it: all names of the world are gone through while somebody types.</summary>
    public static bool HasPlain(string name, string plain)
    {
        for (var start = 0; start + plain.Length <= name.Length; start++)
        {
            var same = 0;
            while (same < plain.Length && PlainOf(name[start + same]) == plain[same]) same++;
            if (same == plain.Length) return true;
        }
        return false;
    }

    private static char PlainOf(char letter)
    {
        letter = char.ToLowerInvariant(letter);
        if (letter < '\u0080') return letter;
        if (Joined.IndexOf(letter) is >= 0 and var joined) return Plain[joined];
        return letter < '\u2000' && UnicodeFunctions.Default.TryDecompose(letter, out var plain, out _) && plain != letter
            ? PlainOf((char)plain)
            : letter;
    }

    private static char PlaceOf(char letter, string letters)
    {
        if (letters.IndexOf(letter) is >= 0 and var place) return (char)(FirstLetter + place);
        if (letter is >= '\u4E00' and <= '\u9FFF' && chinese.GetBytes([letter]) is [var high, var low]) return (char)(high << 8 | low);
        if (Joined.IndexOf(letter) is >= 0 and var joined) return PlaceOf(Plain[joined], letters);
        return letter < '\u2000' && UnicodeFunctions.Default.TryDecompose(letter, out var plain, out _) && plain != letter
            ? PlaceOf((char)plain, letters)
            : letter;
    }
}
