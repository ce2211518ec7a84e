namespace Pitchvane.Game;

public static partial class AvatarManager
{
    public static readonly PictureSet
        _badgeBackgrounds = new("badges/back-{0:00}", 41),
        _badgeForegrounds = new("badges/front-{0:00}", 41),
        _compBadges = new("competitions/badge-{0}", 9);

    /// <summary>The countries with a badge of their own.</summary>
    private static readonly Country[] _countryBadges =
    [
        Country.Argentina, Country.Brazil, Country.England, Country.France, Country.Germany, Country.Italy,
        Country.Mexico, Country.Netherlands, Country.Portugal, Country.Russia, Country.Scotland, Country.Spain,
        Country.Turkey, Country.US, Country.Other,
    ];

    public static Picture? GetCompetitionBadge(int index) => _compBadges[index];

    /// <summary>The two layers of a badge, for the first and the second colour of the club; free agents have the neutral one.</summary>
    public static void GetClubBadge(int badgeNumber, out Picture background, out Picture foreground)
    {
        var index = badgeNumber is Club.FREE_AGENT or < 0 ? 0 : badgeNumber % (_badgeBackgrounds.Count - 1) + 1;
        (background, foreground) = (_badgeBackgrounds[index]!, _badgeForegrounds[index]!);
    }

    /// <summary>The flag in lists of competitions, hidden for a country without leagues.</summary>
    public static void SetCountryBadge(int country, Image image)
    {
        image.Visible = _countryBadges.Contains((Country)country);
        image.Picture = image.Visible ? GetFlag((Country)country) : Picture.Empty;
    }

    /// <summary>Any nation's flag.</summary>
    public static Picture GetFlag(Country country) =>
        Assets.Exists($"art/flags/{country}.svg") ? Picture.Load($"art/flags/{country}.svg") : Picture.Load("art/flags/Other.svg");
}
