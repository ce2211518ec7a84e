using System.Text.RegularExpressions;

namespace Pitchvane.Lab;

/// <summary>Compares texts and icons with what the game asks for, and every language with English.</summary>
public static partial class TextsCommand
{
    public static int Run(Arguments arguments)
    {
        var uses = TextUses.Find();
        var mistakes = FindMistakes(uses);
        if (arguments.Json) Arguments.Print(new { keys = uses.Count, mistakes });
        else
        {
            foreach (var mistake in mistakes) Console.WriteLine($"MISTAKE: {mistake}");
            Console.WriteLine($"{uses.Count} uses, {mistakes.Count} mistakes");
        }
        return mistakes.Count == 0 ? 0 : 1;
    }

    public static List<string> FindMistakes(List<TextUse> uses) =>
    [
        .. FindBadUses(uses).Concat(Texts.Keys.Except(uses.Select(x => x.Key)).Select(x => $"nobody asks for {x}"))
            .Concat(Texts.Languages.SelectMany(FindBadTranslations)).Concat(FindBadIcons()).Distinct().Order(StringComparer.Ordinal),
    ];

    /// <summary>Every icon that is asked for is there, and no other.</summary>
    private static IEnumerable<string> FindBadIcons()
    {
        var uses = TextUses.FindIcons();
        var icons = Files.FilesIn(Path.Combine(Assets.Root, "art", "icons")).Where(x => x.EndsWith(".svg"))
            .Select(x => Path.GetFileNameWithoutExtension(x)).ToHashSet();
        foreach (var (name, _, where) in uses.Where(x => x.Key is null || !icons.Contains(x.Key)))
            yield return name is null ? $"an icon's name is made in {where} where nobody can see it" : $"no icon {name} in {where}";
        foreach (var name in icons.Except(uses.Select(x => x.Key))) yield return $"nobody asks for the icon {name}";
    }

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
        var texts = Texts.Read(language);
        if (!language.StartsWith("en"))
            foreach (var key in Texts.Keys.Except(texts.Keys)) yield return $"{key} is still English in {language}";
        foreach (var (key, text) in texts)
        {
            if (!Texts.Has(key)) yield return $"{key} in {language} is not in English";
            else if (!Shown(text).SetEquals(Shown(Texts.Get(key))) || !Places(text).IsSubsetOf(Places(Texts.Get(key)))
                || !GapText.NamesIn(text).ToHashSet().SetEquals(GapText.NamesIn(Texts.Get(key))))
                yield return $"{key} in {language} has other places to fill than in English";
            foreach (var form in Place().Matches(text).Select(x => x.Groups[2].Value).Where(x => x != "" && !Grammar.Knows(x, language)))
                yield return $"{key} in {language} asks for \"{form}\", which is no form, or one too many or too few";
        }
    }

    private static HashSet<int> Places(string text) => [.. Place().Matches(text).Select(x => int.Parse(x.Groups[1].Value))];

    /// <summary>Those that are read; where a language has one form for all numbers, it needs no other.</summary>
    private static HashSet<int> Shown(string text) =>
        [.. Place().Matches(text).Where(x => !x.Groups[2].Value.Contains('|')).Select(x => int.Parse(x.Groups[1].Value))];

    [GeneratedRegex(@"\{(\d)(?::([^}]*))?\}")]
    private static partial Regex Place();
}
