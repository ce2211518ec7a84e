namespace Pitchvane.Game;

public sealed partial class EuropaLeague
{
    private static readonly Country[] fillerCountries =
    [
        Country.Ukraine, Country.Belgium, Country.ROI, Country.Wales, Country.Greece, Country.Austria, Country.Poland,
        Country.Serbia, Country.Croatia, Country.Czech_Republic, Country.Sweden, Country.Romania, Country.Switzerland,
        Country.Denmark,
    ];

    /// <summary>
    /// Draws the groups once both this qualifying round and the Champions League's last one are over: both end on the same
    /// day, in either order.
    /// </summary>
    internal void DrawGroupsWhenDue()
    {
        if (_currentRound != 1 || CompetitionManager.ChampsLeague.GetCurrentRound() < 3) return;
        if (GetGames(1).Exists(x => x.IsReturn && !x._played)) return;
        var participants = new HashSet<Club>();
        foreach (var game in FixtureManager.InCompetition(Catalogue.ChampionsLeague.ID))
        {
            if (game._round > 3) continue;
            participants.Add(game._homeTeam!);
            participants.Add(game._awayTeam!);
        }
        InitialiseGroupStage(participants);
    }

    /// <param name="participants">The clubs of this season's Champions League; this competition's own join them.</param>
    public void InitialiseGroupStage(ICollection<Club> participants)
    {
        var secondLegs = GetGames(1).FindAll(x => x.IsReturn);
        foreach (var game in secondLegs) AddBoth(game);
        var entrants = GetDirectEntrants(participants.Contains, participants, mustHaveHolders: true);
        Log.Info($"At this point should be 16 entrants and there are {entrants.Count}");

        entrants.AddRange(secondLegs.Select(x => GetTieWinner(GetFirstLeg(x), x)));
        Log.Info($"At this point should be 26 entrants and there are {entrants.Count}");

        foreach (var second in FixtureManager.InCompetition(Catalogue.ChampionsLeague.ID).FindAll(x => x._round == 2 && x.IsReturn))
        {
            AddBoth(second);
            var loser = second.GetOpponentOf(GetTieWinner(GetFirstLeg(second), second))!;
            if (!entrants.Contains(loser)) entrants.Add(loser);
        }
        Log.Info($"At this point should be 32 entrants and there are {entrants.Count}");

        FillUp(entrants, participants);
        DrawGroups(MakePotsByRating(entrants), participants);
        PayAll(GroupClubs, 0, 0);
        Start(GroupRound, GroupMatches);
        SetNames();

        void AddBoth(Fixture game)
        {
            participants.Add(game._homeTeam!);
            participants.Add(game._awayTeam!);
        }
    }

    private static void FillUp(List<Club> entrants, ICollection<Club> participants)
    {
        var missing = GroupCount * GroupSize - entrants.Count;
        var fillers = DataManager.Clubs.FindAll(x => fillerCountries.Contains(x._countryID) && !participants.Contains(x));
        Utils.Shuffle(fillers);
        if (fillers.Count < missing)
        {
            throw new InvalidOperationException(
                $"Not enough clubs to fill Europa League, Only {entrants.Count} entrants and {fillers.Count} dummies");
        }
        entrants.AddRange(fillers.Take(missing));
    }

    /// <summary>The best clubs first, each into the first pot with room and no compatriot, or else just with room.</summary>
    private static List<Club>[] MakePotsByRating(List<Club> entrants)
    {
        var pots = MakePots();
        foreach (var club in entrants.OrderByDescending(x => x.GetClubRating()))
        {
            var pot = Array.Find(pots, x => x.Count < GroupCount && !x.Exists(other => other._countryID == club._countryID))
                ?? Array.Find(pots, x => x.Count < GroupCount);
            pot?.Add(club);
        }
        return pots;
    }
}
