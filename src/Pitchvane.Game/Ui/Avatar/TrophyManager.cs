namespace Pitchvane.Game;

/// <summary>Which trophy belongs to which competition.</summary>
public static class TrophyManager
{
    internal static readonly Color Shade = Color.Black.Fade(55 / 255f);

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

    /// <summary>By the competition's id; null for one that doesn't exist.</summary>
    public static Picture? GetTrophy(string competitionID)
    {
        if (Array.FindIndex(CompetitionManager.Continental, x => x.ID == competitionID) is var world and >= 0)
            return GetTrophy(Country.Max, league: false, winnersCup: false, world + 1);
        try
        {
            var competition = CompetitionManager.GetCompetition(competitionID);
            return GetTrophy(competition._country, competition is League, CompetitionManager.IsWinnersCup(competitionID),
                competition._tier);
        }
        catch (ArgumentException)
        {
            Log.Error("Competition not found");
            return null;
        }
    }
}
