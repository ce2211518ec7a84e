namespace Pitchvane.Game;

public static partial class Utils
{
    public static Country GetRegionFromCountry(Country country) =>
        (int)country is >= 0 and < 900 ? (Country)((int)country / 100 * 100) : Country.Other;

    /// <summary>The country's name in the language of the game; nothing for a region.</summary>
    public static string GetCountryString(Country country)
    {
        if (country != Country.Other && ((int)country % 100 == 0 || country == Country.Max || !Enum.IsDefined(country))) return "";
        return Texts.Get(country switch
        {
            Country.US => "USA",
            Country.NewCaledonian => "NewCaledonia",
            Country.CoteDIvoire => "IvoryCoast",
            Country.GuineaBissau => "Guinea",
            Country.Martinica => "Martiniquais",
            Country.SaoTomeAndPrincipe => "SaoTomeEPrincipe",
            Country.TrinidadAndTobago => "Trinidad & Tobago",
            Country.Other => "RestOfTheWorld",
            _ => country.ToString(),
        });
    }
}
