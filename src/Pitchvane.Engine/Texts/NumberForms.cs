using System.Globalization;

namespace Pitchvane.Engine;

/// <summary>
/// Words that follow a number, anywhere in its sentence: "{0} {0:man was|men were} hurt". A text has as many forms as its
/// language tells apart; where there is only one, it simply says the word.
/// </summary>
public sealed class NumberForms : IFormatProvider, ICustomFormatter
{
    private static readonly Dictionary<string, (int Count, Func<double, int> Choose)> rules = new()
    {
        ["fr-FR"] = (2, x => x < 2 ? 0 : 1),
        ["ru"] = (3, ChooseRussian),
        ["ko"] = (1, _ => 0),
        ["tr"] = (1, _ => 0),
        ["zh-CN"] = (1, _ => 0),
    };

    private static readonly (int Count, Func<double, int> Choose) oneOrMore = (2, x => x == 1 ? 0 : 1);

    /// <summary>Fills sentences in the language of the moment.</summary>
    public static NumberForms Filler { get; } = new();

    public static int CountIn(string language) => rules.GetValueOrDefault(language, oneOrMore).Count;

    public object? GetFormat(Type? type) => type == typeof(ICustomFormatter) ? this : Locale.Culture.GetFormat(type);

    /// <summary>
    /// Null leaves everything but these forms to the usual ways. An old letter may bring figures as another language writes them.
    /// </summary>
    public string Format(string? form, object? value, IFormatProvider? filler)
    {
        if (form is null || !form.Contains('|')) return null!;
        var forms = form.Split('|');
        var figures = Convert.ToString(value, Locale.Culture);
        return double.TryParse(figures, NumberStyles.Number, Locale.Culture, out var number)
            ? forms[rules.GetValueOrDefault(Texts.Code, oneOrMore).Choose(Math.Abs(number))]
            : forms[^1];
    }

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
