namespace Pitchvane.Game;

/// <summary>Which trophy belongs to which competition.</summary>
public static class TrophyManager
{
    private static readonly Color shade = Color.Black.Fade(55 / 255f);

    /// <summary>Both are empty where there is nothing to win.</summary>
    public static void SetTrophy(Country country, bool league, bool winnersCup, int tier, Image? image, Image? shadow)
    {
        var trophy = GetTrophy(country, league, winnersCup, tier) ?? Picture.Empty;
        if (image is not null) image.Picture = trophy;
        if (shadow is not null) (shadow.Picture, shadow.Tint) = (trophy, shade);
    }

    /// <summary>
    /// Tiers count from 1. <see cref="Country.Max"/> has the two European cups, the cup of the Americas and the player of
    /// the year. Null where there is nothing to win.
    /// </summary>
    public static Picture? GetTrophy(Country country, bool league, bool winnersCup, int tier)
    {
        var name = winnersCup ? "super-cup"
            : country == Country.Max ? $"world-{tier}"
            : $"{country.ToString().ToLowerInvariant()}-{(league ? "league" : "cup")}-{tier}";
        var path = $"art/trophies/{name}.svg";
        return Assets.Exists(path) ? Picture.Load(path) : null;
    }
}
