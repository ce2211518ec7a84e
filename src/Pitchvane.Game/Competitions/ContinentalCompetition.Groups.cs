namespace Pitchvane.Game;

public abstract partial class ContinentalCompetition
{
    /// <summary>Pairs of group places, home first, for six match days of two games a group.</summary>
    private static readonly (int Home, int Away)[] schedule =
        [(0, 1), (2, 3), (0, 2), (1, 3), (0, 3), (1, 2), (1, 0), (3, 2), (2, 0), (3, 1), (3, 0), (2, 1)];

    /// <summary>Draws eight groups from four pots, keeping clubs of one country apart while a pot allows it.</summary>
    protected void DrawGroups(List<Club>[] pots, ICollection<Club> used)
    {
        foreach (var pot in pots) Utils.Shuffle(pot);
        for (var g = 0; g < GroupCount; g++)
        {
            var group = new CupEntry[GroupSize];
            for (var place = 0; place < GroupSize; place++)
            {
                var pot = pots[place];
                if (pot.Count == 0) pot.Add(FindUnusedClub(used));
                var pick = pot.FindIndex(x => !group.Take(place).Any(row => row._club._countryID == x._countryID));
                if (pick < 0)
                {
                    Log.Info($"Two teams from same country in same {LogName} group");
                    pick = pot.Count - 1;
                }
                group[place] = new CupEntry(pot[pick]);
                pot.RemoveAt(pick);
            }
            _groups[g] = group;
        }
        FillGroupGames();
    }

    /// <summary>Enters a group match in the tables.</summary>
    protected void RecordGroupMatch(Fixture fixture)
    {
        for (var g = 0; g < GroupCount; g++)
        {
            if (Array.Find(_groups[g], x => x?._club == fixture._homeTeam) is not { } home) continue;
            if (FindRow(fixture._awayTeam) is { } away) Record(home._info, away._info, fixture);
            SortGroup(g);
            return;
        }
    }

    protected void SortGroup(int g) => _groups[g] =
    [
        .. _groups[g].OrderByDescending(x => x!._info.points).ThenByDescending(x => x!._info.goalDiff)
            .ThenByDescending(x => x!._info.goalsFor),
    ];

    /// <summary>A club of the right part of the world that plays in no other place: better than an empty row.</summary>
    protected Club FindUnusedClub(ICollection<Club> used)
    {
        var club = DataManager.Clubs.Find(x => IsEligible(x) && !used.Contains(x))
            ?? throw new InvalidOperationException($"No club is left for the groups of the {LogName}");
        Log.Error($"{club._clubName} fills an empty place in the {LogName}");
        used.Add(club);
        return club;
    }

    /// <summary>Whether the club could play here at all.</summary>
    protected abstract bool IsEligible(Club club);

    private void FillGroupGames()
    {
        var games = GetGroupGames();
        for (var i = 0; i < games.Count; i++)
        {
            var (home, away) = schedule[i / (2 * GroupCount) * 2 + i % 2];
            var group = _groups[i % (2 * GroupCount) / 2];
            games[i].SetFirst();
            games[i].SetClubs(group[home]!._club, group[away]!._club);
            FixtureGenerator.PutOthersOff(games[i]);
        }
    }

    private CupEntry? FindRow(Club? club)
    {
        foreach (var group in _groups)
            foreach (var row in group)
                if (row?._club == club) return row;
        return null;
    }

    private static void Record(LeagueInfo home, LeagueInfo away, Fixture fixture)
    {
        home.AddResult(fixture.HomeGoals, fixture.AwayGoals);
        away.AddResult(fixture.AwayGoals, fixture.HomeGoals);
    }
}
