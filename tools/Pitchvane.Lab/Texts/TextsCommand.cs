using System.Text.RegularExpressions;

namespace Pitchvane.Lab;

/// <summary>
/// Compares the texts with the game, and every language with English. Texts that nobody asks for yet, and words that are not
/// translated yet, are no mistakes: screens to come will use the first, and English stands in for the second.
/// </summary>
public static partial class TextsCommand
{
    public static int Run(Arguments arguments)
    {
        var uses = TextUses.Find();
        var keys = uses.Select(x => x.Key).ToHashSet();
        var waiting = Texts.Keys.Where(x => !keys.Contains(x)).ToList();
        var untranslated = Texts.Languages.Where(x => !x.StartsWith("en"))
            .ToDictionary(x => x, x => Texts.Keys.Except(Texts.Read(x).Keys).ToList());
        var mistakes = FindMistakes(uses);
        if (arguments.Json)
        {
            Arguments.Print(new { keys = uses.Count, waiting, untranslated, mistakes });
        }
        else
        {
            foreach (var key in waiting) Console.WriteLine($"not asked for yet: {key}");
            foreach (var (language, missing) in untranslated)
                if (missing.Count > 0) Console.WriteLine($"still English in {language}: {string.Join(", ", missing)}");
            foreach (var mistake in mistakes) Console.WriteLine($"MISTAKE: {mistake}");
            Console.WriteLine($"{uses.Count} uses, {waiting.Count} texts not asked for yet, {mistakes.Count} mistakes");
        }
        return mistakes.Count == 0 ? 0 : 1;
    }

    public static List<string> FindMistakes(List<TextUse> uses) =>
        [.. FindBadUses(uses).Concat(Texts.Languages.SelectMany(FindBadTranslations)).Distinct().Order(StringComparer.Ordinal)];

    private static IEnumerable<string> FindBadUses(List<TextUse> uses)
    {
        foreach (var (key, arguments, where) in uses)
        {
            if (key is null) yield return $"a key is made in {where} where nobody can see it; a PhraseFamily lists its keys";
            else if (!Texts.Has(key)) yield return $"no text for {key} in {where}";
            else if (Places(Texts.Get(key)).Any(x => x >= arguments))
                yield return $"{key} has more places than the {arguments} filled in {where}";
        }
    }

    private static IEnumerable<string> FindBadTranslations(string language)
    {
        foreach (var (key, text) in Texts.Read(language))
        {
            if (!Texts.Has(key)) yield return $"{key} in {language} is not in English";
            else if (!Places(text).SetEquals(Places(Texts.Get(key))))
                yield return $"{key} in {language} has other places to fill than in English";
        }
    }

    private static HashSet<int> Places(string text) => [.. Place().Matches(text).Select(x => int.Parse(x.Groups[1].Value))];

    [GeneratedRegex(@"\{(\d)\}")]
    private static partial Regex Place();
}
