namespace Pitchvane.Game;

public sealed partial class CupData
{
    private void RoundComplete(Round round, bool skipChecks)
    {
        if (round._roundIndex == _rounds.Count)
        {
            CupFinalDecided();
            return;
        }
        var next = GetRound(round._roundIndex + 1)
            ?? throw new InvalidOperationException($"Round of tournament wanted but does not exist: {_displayName}{round._roundIndex + 1}");
        var clubs = GetWinners(round);
        clubs.AddRange(GetEntrants(next));
        Utils.Shuffle(clubs);
        var games = GetGames(next);
        if (next._roundType == RoundType.TwoLeg) PairForTwoLegs(next, games, clubs);
        else Pair(next, games, clubs);
        next._matchesRemaining = next._matchCount;
        if (skipChecks) return;
        foreach (var game in games) FixtureGenerator.ResheduleGameIfCupClash(game);
        foreach (var game in games.Where(x => !x.IsSecondLegMatch())) CheckForClubCupDrawMessages(game);
    }

    private List<Club> GetWinners(Round round)
    {
        var played = GetGames(round).FindAll(x => x._played);
        var where = $"{_displayName} round {round._roundIndex}";
        if (round._roundType != RoundType.TwoLeg)
        {
            if (round._roundType == RoundType.ReplayOnDraw) played.RemoveAll(x => x.GetWinner() is null);
            return played.ConvertAll(x => x.GetWinner()
                ?? throw new InvalidOperationException($"A match did not have a winner where a winner was required in {where}"));
        }

        var secondLegs = played.FindAll(x => x.IsReturn);
        if (secondLegs.Count * 2 != played.Count) throw new InvalidOperationException($"Leg count does not match up in {where}");
        return secondLegs.ConvertAll(second =>
        {
            var first = played.Find(x => x._gameID == second._replay)
                ?? throw new InvalidOperationException($"Corresponding first leg doesn't exist in {where}");
            var lead = second.GetLeadWith(first);
            if (lead == 0) throw new InvalidOperationException($"Winner not decided in a leg of {where}");
            return (lead > 0 ? second._homeTeam : second._awayTeam)!;
        });
    }

    /// <summary>It is in the cup already, or comes in with a round that is still to be drawn.</summary>
    public bool HasPlaceFor(Club club) => _rounds.Exists(x => GetGames(x) is var games
        && (games.Exists(y => y.Involves(club)) || (games.TrueForAll(y => y._homeTeam is null) && GetEntrants(x).Contains(club))));

    /// <summary>Who comes in with a round; nobody plays for a cup twice in a season.</summary>
    internal List<Club> GetEntrants(Round round)
    {
        var known = FixtureManager.InCompetition(_compID).SelectMany(x => new[] { x._homeTeam, x._awayTeam }).ToHashSet();
        var entrants = new List<Club>();
        foreach (var group in round._addParticipants ?? [])
        {
            var clubs = group.GetCandidates().Where(known.Add).Take(group._count).ToList();
            if (clubs.Count < group._count)
            {
                throw new InvalidOperationException(
                    $"Not enough clubs to fill out tournament: {_displayName} round {round._roundIndex} "
                    + $"from {group._country} tier {group._tier}");
            }
            entrants.AddRange(clubs);
        }
        return entrants;
    }

    private void Pair(Round round, List<Fixture> games, List<Club> clubs)
    {
        if (clubs.Count != 2 * games.Count)
        {
            throw new InvalidOperationException(
                $"Incorrect number of participants for {_displayName} round {round._roundIndex} {clubs.Count} found");
        }
        for (var i = 0; i < games.Count; i++)
        {
            games[i].SetClubs(clubs[2 * i], clubs[2 * i + 1]);
            FixtureManager.PutOthersOff(games[i]);
        }
    }

    private void PairForTwoLegs(Round round, List<Fixture> games, List<Club> clubs)
    {
        if (clubs.Count != games.Count)
            throw new InvalidOperationException($"Incorrect number of participants for {_displayName} round {round._roundIndex}");
        var byDate = games.OrderBy(x => x._matchDate).ToList();
        var ties = round._matchCount;
        for (var i = 0; i < ties; i++)
        {
            byDate[i].SetFirst();
            byDate[i].SetClubs(clubs[i], clubs[i + ties]);
            FixtureManager.PutOthersOff(byDate[i]);
            byDate[i + ties].SetReturnOf(byDate[i]);
            FixtureManager.PutOthersOff(byDate[i + ties]);
        }
    }
}
