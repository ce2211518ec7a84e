using Newtonsoft.Json;

namespace Pitchvane.Lab;

/// <summary>Names people as they are named where they come from: an initial, a point, a surname.</summary>
public sealed class Names
{
    private readonly Dictionary<string, Culture> cultures;
    private readonly Dictionary<Country, Lottery<string>> countries;

    public Names(string path)
    {
        var file = JsonConvert.DeserializeObject<NamesFile>(File.ReadAllText(path))!;
        cultures = file.cultures;
        countries = file.countries.ToDictionary(x => Enum.Parse<Country>(x.Key), x => new Lottery<string>(x.Value.Select(y => (y.Key, y.Value))));
    }

    /// <summary>Nations that somebody can come from.</summary>
    public IReadOnlyCollection<Country> Nations => countries.Keys;

    public string Draw(Country nation)
    {
        var culture = cultures[countries[nation].Draw()];
        return $"{Any(culture.men)[0]}.{Any(culture.surnames)}";
    }

    private static string Any(string[] names) => names[Rng.Next(0, names.Length)];

    private sealed record NamesFile(Dictionary<string, Culture> cultures, Dictionary<string, Dictionary<string, int>> countries);

    private sealed record Culture(string[] surnames, string[] men);
}
