namespace Pitchvane.Game;

/// <summary>Whether a squad has the men for a formation.</summary>
public static class FormationFit
{
    /// <summary>From so many on the shape is not the squad's.</summary>
    public const int TooMany = 3;

    /// <summary>The formation that is wanted or, when too many would play where they can't, the one that suits the squad best.</summary>
    public static FormationID Suit(SquadController squad, FormationID wanted) =>
        CountGaps(squad, wanted) < TooMany ? wanted : FindBest(squad);

    /// <summary>The one for which fewest men are missing, and of several the one in which they are worth most.</summary>
    public static FormationID FindBest(SquadController squad) => Enumerable.Range(0, (int)FormationID.Count).Select(x => (FormationID)x)
        .MinBy(x => (CountGaps(squad, x), -Rate(squad, x)));

    /// <summary>Places for which nobody is left who is at home there, however the others are moved.</summary>
    public static int CountGaps(SquadController squad, FormationID formation)
    {
        List<Player> players = [.. squad._allPlayers.Where(x => !x.IsOnLoan())];
        var placeOf = new int[players.Count];
        Array.Fill(placeOf, -1);
        return Enumerable.Range(0, MatchSquad.Slots).Count(x => !Fill(x, new bool[players.Count]));

        bool Fill(int place, bool[] isAsked)
        {
            var role = FormationManager.GetRoleForPos(formation, place);
            for (var i = 0; i < players.Count; i++)
            {
                if (isAsked[i] || !IsAtHome(players[i], role)) continue;
                isAsked[i] = true;
                if (placeOf[i] >= 0 && !Fill(placeOf[i], isAsked)) continue;
                placeOf[i] = place;
                return true;
            }
            return false;
        }
    }

    /// <summary>The best man left for each place, one after the other.</summary>
    private static float Rate(SquadController squad, FormationID formation)
    {
        List<Player> left = [.. squad._allPlayers.Where(x => !x.IsOnLoan())];
        var rating = 0f;
        for (var place = 0; place < MatchSquad.Slots && left.Count > 0; place++)
        {
            var role = FormationManager.GetRoleForPos(formation, place);
            var best = left.MaxBy(x => x.GetRatingForPosition(role))!;
            rating += best.GetRatingForPosition(role);
            left.Remove(best);
        }
        return rating;
    }

    public static List<Player> FindOutOfPlace(MatchSquad side)
    {
        var formation = side.GetFormation(true);
        return [.. side._activePlayers.Index()
            .Where(x => x.Item is { } player && !IsAtHome(player, FormationManager.GetRoleForPos(formation, x.Index)))
            .Select(x => x.Item!)];
    }

    private static bool IsAtHome(Player player, PlayingPosition role) =>
        player.GetPositionalEffectiveness(role) >= SquadAdvice.outOfPositionAllowance;
}
