using System.Text;

namespace Pitchvane.Game;

/// <summary>Names people as they are named where they come from: an initial, a point, a surname.</summary>
public static class Names
{
    /// <summary>Neighbouring numbers are far apart in the list of all names.</summary>
    private const int Scatter = 7919;

    private static readonly NamesFile file = Read();

    private static readonly Dictionary<Country, Lottery<string>> cultures =
        file.countries.ToDictionary(x => Enum.Parse<Country>(x.Key), x => new Lottery<string>(x.Value.Select(y => (y.Key, y.Value))));

    /// <summary>Empty for what is no nation.</summary>
    public static string Draw(Country nation)
    {
        if (!cultures.TryGetValue(nation, out var lottery)) return "";
        var culture = file.cultures[lottery.Draw()];
        return $"{Any(culture.men)[0]}.{Any(culture.surnames)}";
    }

    /// <summary>The full name of somebody who isn't stored; those with another number have another one.</summary>
    public static string Find(Country nation, int number, bool isWoman)
    {
        if (!cultures.TryGetValue(nation, out var lottery)) return "";
        var culture = file.cultures[lottery.Draw()];
        var first = isWoman ? culture.women : culture.men;
        var place = number * (long)Scatter % (first.Length * culture.surnames.Length);
        var surname = culture.surnames[place % culture.surnames.Length];
        return $"{first[place / culture.surnames.Length]} {(isWoman ? culture.OfWoman(surname) : surname)}";
    }

    /// <summary>What first names and surnames are made of that nobody of this culture has.</summary>
    internal static IEnumerable<string> GetWordsOutside(string culture) => file.cultures.Where(x => x.Key != culture)
        .SelectMany(x => WordsOf(x.Value)).Except(file.cultures.TryGetValue(culture, out var ours) ? WordsOf(ours) : []);

    private static IEnumerable<string> WordsOf(Culture culture) => culture.surnames.Concat(culture.men).Concat(culture.women)
        .SelectMany(x => x.Split(' ', '-', '\'', '’')).Where(x => x.Length > 1 && char.IsUpper(x[0]));

    private static string Any(string[] names) => names[Rng.Next(0, names.Length)];

    private static NamesFile Read()
    {
        var asset = Assets.Read("world/names.json");
        if (asset.Error is null && Json.Read<NamesFile>(Encoding.UTF8.GetString(asset.Bytes)) is { } read) return read;
        Log.Error("Nobody has a name: " + asset.Error);
        return new([], []);
    }

    private sealed record NamesFile(Dictionary<string, Culture> cultures, Dictionary<string, Dictionary<string, int>> countries);

    private sealed record Culture(string[] surnames, string[] men, string[] women, string[][]? womenEndings)
    {
        /// <summary>The first ending that matches gives way to another one.</summary>
        public string OfWoman(string surname) =>
            womenEndings?.FirstOrDefault(x => surname.EndsWith(x[0], StringComparison.Ordinal)) is [var ending, var hers]
                ? surname[..^ending.Length] + hers
                : surname;
    }
}
