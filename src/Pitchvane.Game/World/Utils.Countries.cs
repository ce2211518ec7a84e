namespace Pitchvane.Game;

public static partial class Utils
{
    /// <summary>Countries whose text is not called like them.</summary>
    private static readonly Dictionary<Country, Phrase> otherCountryNames = new()
    {
        [Country.US] = "USA",
        [Country.NewCaledonian] = "NewCaledonia",
        [Country.CoteDIvoire] = "IvoryCoast",
        [Country.GuineaBissau] = "Guinea",
        [Country.Martinica] = "Martiniquais",
        [Country.SaoTomeAndPrincipe] = "SaoTomeEPrincipe",
        [Country.TrinidadAndTobago] = "Trinidad & Tobago",
        [Country.Other] = "RestOfTheWorld",
    };

    /// <summary>Every country of its own; neither regions nor the rest of the world.</summary>
    public static IReadOnlyList<Country> Nations { get; } =
        [.. Enum.GetValues<Country>().Where(x => (int)x % 100 != 0 && x is not (Country.Max or Country.Other))];

    private static readonly PhraseFamily<Country> countryNames = new("{0}", Nations.Except(otherCountryNames.Keys));

    public static Country GetRegionFromCountry(Country country) =>
        (int)country is >= 0 and < 900 ? (Country)((int)country / 100 * 100) : Country.Other;

    /// <summary>The country's name in the language of the game; nothing for a region.</summary>
    public static string GetCountryString(Country country) => Texts.Get(
        otherCountryNames.TryGetValue(country, out var name) ? name : countryNames.Has(country) ? countryNames[country] : default);

    /// <summary>The same for one that is kept as text. Careers of old hold its name in the language of that day.</summary>
    public static string GetCountryString(string kept) =>
        Enum.TryParse<Country>(kept, out var country) ? GetCountryString(country) : kept;
}
