namespace Pitchvane.Game;

using static PlayingPosition;

public static partial class CompetitionManager
{
    /// <summary>The most players of each position in a break and in a tournament; full-backs and wing-backs share places.</summary>
    private static readonly (PlayingPosition Position, PlayingPosition OrElse, int Break, int Tournament)[] squadPlaces =
    [
        (GK, GK, 3, 3), (LB, LWB, 2, 2), (RB, RWB, 2, 2), (CB, CB, 4, 4), (CDM, CDM, 3, 1), (CM, CM, 3, 2), (CAM, CAM, 2, 2),
        (LM, LM, 1, 1), (RM, RM, 1, 1), (LW, LW, 2, 2), (RW, RW, 2, 2), (CF, CF, 2, 2),
    ];

    /// <summary>Calls players up for a break or a tournament. It is noted on the players alone.</summary>
    private static void SelectInternationalSquad(Country nation, List<Player> players, InternationalType type, bool seniorSquad)
    {
        foreach (var player in ChooseInternationalSquad(nation, players, type, seniorSquad)) player._onInternationalDuty = true;
    }

    /// <summary>The best of each position.</summary>
    private static HashSet<Player> ChooseInternationalSquad(Country nation, List<Player> players, InternationalType type, bool seniorSquad)
    {
        HashSet<Player> squad = [];
        var candidates = players.FindAll(x => !x.IsRetired
            && (x._squadStatus == SquadStatus.Prospects ? !seniorSquad && x.GetRoundedOverallRating() > 54 : seniorSquad)
            && (!x.IsInjured() || x.GetEstimatedDaysLeftUntilRecovery() < 14));
        if (candidates.Count == 0) return squad;
        var minRating = GetLeagueCountForCountry(nation) > 0 ? 0 : 67;
        var checkFitness = type == InternationalType.Friendly;
        foreach (var place in squadPlaces)
        {
            var count = checkFitness ? place.Break : place.Tournament;
            squad.UnionWith(GetEligible(candidates, place.Position, place.OrElse, minRating, checkFitness).Take(count));
        }
        SwapOutliers(squad, candidates, minRating, checkFitness);
        return squad;
    }

    /// <summary>The players of a position, best first.</summary>
    private static IEnumerable<Player> GetEligible(
        List<Player> candidates, PlayingPosition position, PlayingPosition orElse, int minRating, bool checkFitness) =>
        candidates.Where(x => (x._position == position || x._position == orElse)
                && x.GetRoundedOverallRating() > minRating && (!checkFitness || x._fitness >= 60))
            .OrderByDescending(x => x.GetRoundedOverallRating());

    /// <summary>Sends home whoever is far below the rest when a neighbouring position has a better player to spare.</summary>
    private static void SwapOutliers(HashSet<Player> squad, List<Player> candidates, int minRating, bool checkFitness)
    {
        if (squad.Count == 0) return;
        var average = squad.Average(x => x.GetRoundedOverallRating());
        foreach (var player in candidates.FindAll(squad.Contains))
        {
            var rating = player.GetRoundedOverallRating();
            if (rating >= average - 4 || GetNeighbour(player._position) is not { } neighbour) continue;
            var better = GetEligible(candidates, neighbour, neighbour, minRating, checkFitness)
                .FirstOrDefault(x => !squad.Contains(x));
            if (better is null || better.GetRoundedOverallRating() <= rating + 3) continue;
            squad.Remove(player);
            squad.Add(better);
        }
    }

    private static PlayingPosition? GetNeighbour(PlayingPosition position) => position switch
    {
        LB => LWB,
        RB => RWB,
        LWB => LB,
        RWB => RB,
        CDM => CM,
        CM => CDM,
        LM => LW,
        RM => RW,
        CAM => CM,
        LW => LM,
        RW => RM,
        _ => null,
    };
}
