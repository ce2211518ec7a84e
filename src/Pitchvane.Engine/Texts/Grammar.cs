using System.Globalization;

namespace Pitchvane.Engine;

/// <summary>
/// What a sentence does to the words it is filled with. "{0} {0:man was|men were} hurt": words that follow a number, in as many
/// forms as the language tells apart; where there is only one, the text simply says the word. "{0:small}" stands inside of a
/// sentence, "{0:capital}" at its beginning, whatever the words look like when they stand alone. In Korean two forms are those of
/// a particle: "{0}{0:은|는}".
/// </summary>
public sealed class Grammar : IFormatProvider, ICustomFormatter
{
    private static readonly Dictionary<string, (int Forms, Func<double, int> Choose)> numbers = new()
    {
        ["fr-FR"] = (2, x => x < 2 ? 0 : 1),
        ["ru"] = (3, ChooseRussian),
        ["ko"] = (2, _ => 0),
        ["tr"] = (1, _ => 0),
        ["zh-CN"] = (1, _ => 0),
    };

    private static readonly (int Forms, Func<double, int> Choose) oneOrMore = (2, x => x == 1 ? 0 : 1);

    /// <summary>Fills sentences in the language of the moment.</summary>
    public static Grammar Filler { get; } = new();

    /// <summary>Whether a text may ask for this after the colon of a gap.</summary>
    public static bool Knows(string form, string language) => form is "small" or "capital"
        || form.Split('|').Length is > 1 and var forms && forms == numbers.GetValueOrDefault(language, oneOrMore).Forms;

    public object? GetFormat(Type? type) => type == typeof(ICustomFormatter) ? this : Locale.Culture.GetFormat(type);

    /// <summary>Null leaves a gap without a wish to the usual ways.</summary>
    public string Format(string? form, object? value, IFormatProvider? filler) => form switch
    {
        null => null!,
        "small" => Small($"{value}"),
        "capital" => Capital($"{value}"),
        _ => Follow(value, form.Split('|')),
    };

    /// <summary>Only the first letter of a word; abbreviations stay as they are.</summary>
    private static string Small(string words) =>
        words.Length > 1 && char.IsLower(words[1]) ? TextSetter.SmallLetters(words[..1]) + words[1..] : words;

    internal static string Capital(string words) => words.Length == 0 ? "" : Capitals.Of(words[..1]) + words[1..];

    /// <summary>An old letter may bring figures as another language writes them.</summary>
    private static string Follow(object? value, string[] forms) => Texts.Code == "ko" && forms.Length == 2
        ? KoreanParticle.Choose(Convert.ToString(value, Locale.Culture) ?? "", forms)
        : double.TryParse(Convert.ToString(value, Locale.Culture), NumberStyles.Number, Locale.Culture, out var number)
            ? forms[numbers.GetValueOrDefault(Texts.Code, oneOrMore).Choose(Math.Abs(number))]
            : forms[^1];

    /// <summary>1 and 21 игрок; 2, 34 and 1.5 игрока; 5, 11 and 20 игроков</summary>
    private static int ChooseRussian(double number) => (number % 100, number % 10) switch
    {
        _ when number % 1 != 0 => 1,
        ( > 10 and < 15, _) => 2,
        (_, 1) => 0,
        (_, > 1 and < 5) => 1,
        _ => 2,
    };
}
