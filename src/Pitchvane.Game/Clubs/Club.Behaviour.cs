namespace Pitchvane.Game;

/// <summary>Who behaves, who does not, and whom the academy would keep.</summary>
public sealed partial class Club
{
    /// <summary>Out of so many months seven bring trouble.</summary>
    public int GetBadBehaviourMod()
    {
        var players = _squadController._allPlayers;
        return players.Count == 0 ? 0 : (int)(players.Average(x => x._behaviour) * 0.5);
    }

    /// <summary>Mostly one of those who behave worst.</summary>
    public Player? GetRandomPoorlyBehavedPlayer(List<Player>? players)
    {
        if (players is not { Count: > 0 }) return null;
        List<Player> ordered = [.. players.OrderBy(x => x._behaviour).ThenByDescending(x => x._aggression)];
        var drawn = Rng.Next(0, Enumerable.Range(1, ordered.Count).Sum(Weigh));
        var place = 0;
        while (drawn >= Weigh(ordered.Count - place)) drawn -= Weigh(ordered.Count - place++);
        return ordered[place];

        static int Weigh(int fromEnd) => fromEnd * fromEnd * fromEnd;
    }

    /// <summary>The academy manager speaks for those who will be better than he is.</summary>
    public void RecommendYouthPlayers()
    {
        if (GetStaffMember(StaffType.AcademyManager) is not { } manager) return;
        var talents = YouthManager.secondYearScholars.OfType<Player>()
            .Where(x => x.GetPotential() > manager.GetRating() && x._behaviour > 50).ToList();
        if (talents.Count == 0) return;
        talents.ForEach(x => x.PotentialScouted());
        MailManager.AddMail(Mail.MailType.AcademyRecommends, manager._name, 7, 1, Mail.WantsAttention, staff: manager,
            fixedString: string.Join(", ", talents.Select(x => x._playerName)));
    }
}
