namespace Pitchvane.Game;

/// <summary>The best of a league this season, by one of their figures.</summary>
public static class PlayerRanking
{
    public enum StatType { Played, Assists, Shots, Goals, GoalsPerGame, StarPlayer, PassingAccuracy, Fouls }

    public const int Places = 20;

    public static List<Player> Of(Country country, int tier, StatType stat) =>
    [
        .. DataManager.Clubs.Where(x => x._countryID == country && x.GetTier(false) == tier).SelectMany(x => x._squadController._allPlayers)
            .OrderByDescending(x => GetValue(x._seasonStats, stat)).Take(Places),
    ];

    /// <summary>Whoever has not played comes last.</summary>
    internal static float GetValue(PlayerSeasonStats season, StatType stat) => stat switch
    {
        StatType.Played => season._matchesPlayed,
        StatType.Assists => season._assists,
        StatType.Shots => season._shots,
        StatType.Goals => season._leagueGoals,
        StatType.GoalsPerGame => Divide(season._leagueGoals, season._matchesPlayed),
        StatType.StarPlayer => season._starPlayer,
        StatType.PassingAccuracy => Divide(season._successfulPasses, season._failedPasses),
        _ => season._fouls,
    };

    private static float Divide(int number, int by) => number + by == 0 ? -1 : (float)number / by;
}
