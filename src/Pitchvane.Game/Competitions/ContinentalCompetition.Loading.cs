namespace Pitchvane.Game;

public abstract partial class ContinentalCompetition
{
    /// <summary>Finds the round and its open matches from the fixtures. After the final it is the last round.</summary>
    protected void LoadRound()
    {
        var games = FixtureManager.InCompetition(ID).OrderBy(x => x._matchDate).ToList();
        if (games.Count == 0) return;
        if (games.Find(x => !x._played) is { } next) _currentRound = next._round;
        else if (_currentRound == 0) _currentRound = games[^1]._round;
        var round = games.FindAll(x => x._round == _currentRound);
        var twoLegs = round.Exists(x => x.IsReturn);
        _matchesRemaining = round.Count(x => !x._played && (!twoLegs || x.IsReturn));
    }

    /// <summary>Builds the groups from their first match day and plays their results back.</summary>
    protected void LoadGroups()
    {
        var games = GetGroupGames();
        var placed = new HashSet<Club>();
        var used = games.SelectMany(x => new[] { x._homeTeam, x._awayTeam }).OfType<Club>().ToHashSet();
        for (var g = 0; g < GroupCount; g++)
        {
            var (one, two) = (games[2 * g], games[2 * g + 1]);
            Club?[] clubs = [one._homeTeam, one._awayTeam, two._homeTeam, two._awayTeam];
            _groups[g] = [.. clubs.Select(MakeRow)];
        }
        foreach (var game in games.OrderBy(x => x._matchDate))
            if (game._played) RecordGroupMatch(game);

        // A club that stands in two places keeps the first, with its results; another club takes the second.
        CupEntry MakeRow(Club? club)
        {
            if (club is null || !placed.Add(club))
            {
                var replacement = (club is null ? null : ReplaceDuplicateClub(games, club, used)) ?? FindUnusedClub(used);
                Log.Warning($"Replacing {club?._clubName} ... with {replacement._clubName}");
                used.Add(replacement);
                club = replacement;
            }
            return new CupEntry(club);
        }
    }

    /// <summary>The best club of the same top league that plays in none of the fixtures.</summary>
    private Club? ReplaceDuplicateClub(List<Fixture> compFixtures, Club duplicate, ICollection<Club> used)
    {
        Club? best = null;
        foreach (var club in CompetitionManager.GetLeague(duplicate.GetCountry(), 1)?._teams ?? [])
        {
            if (!IsEligible(club) || used.Contains(club) || compFixtures.Exists(x => x.Involves(club._clubID))) continue;
            if (best is null || club.GetClubRating() > best.GetClubRating()) best = club;
        }
        return best;
    }
}
