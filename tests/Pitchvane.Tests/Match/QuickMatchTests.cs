namespace Pitchvane.Tests.Match;

/// <summary>Matches that nobody watches.</summary>
public sealed class QuickMatchTests
{
    /// <summary>Nothing of one match reaches into the next, whoever played it.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void The_same_seed_gives_the_same_match_on_a_used_and_on_a_new_engine(bool isCup)
    {
        string[] reports = [Play(reuse: true), Play(reuse: false)];
        Assert.Equal(reports[0], reports[1]);

        string Play(bool reuse)
        {
            using var world = new MatchWorld();
            var engine = new MatchEngine();
            MatchWorld.Simulate(world.NewFixture(!isCup), engine);
            Rng.Seed(5);
            var fixture = world.NewFixture(isCup);
            MatchWorld.Simulate(fixture, reuse ? engine : null);
            object[] figures = [fixture._homeScore, fixture._awayScore, fixture.homeTeamStats!, fixture.awayTeamStats!];
            return DataManager.ToJSON(figures)
                + string.Join(" ", DataManager.Players.Select(x => $"{x._fitness}/{x._matchRating[0]}/{x._matchSharpness}"));
        }
    }

    /// <summary>Which match ends first is up to the machine; what comes of them isn't.</summary>
    [Fact]
    public void The_matches_of_a_day_end_alike_however_they_overlap()
    {
        var first = Play();
        Assert.Equal(first, Play());

        static string Play()
        {
            using var world = new CareerWorld("Holmesea", PVXUser.UserRole.Chairman);
            Rng.Seed(5);
            var day = FixtureManager.AllFixtures.GroupBy(x => x._matchDate.Date).MaxBy(x => x.Count())!;
            LongWork.Finish(world.Game.ProcessMatches(day.Key));
            LongWork.Finish(world.Game.KickOffEverywhere());
            Assert.True(day.Count(x => x._played) > 50);
            return string.Join(" ", day.Select(x => $"{x._homeScore}:{x._awayScore}"))
                + string.Join(" ", DataManager.Players.Select(x => x._fitness));
        }
    }

    /// <summary>Whoever chased the user's side to the end doesn't go on like that for the rest of the season.</summary>
    [Fact]
    public void A_plan_ends_with_its_match()
    {
        using var world = new MatchWorld();
        var side = world.Away._squadController._matchSquad;
        (side.gamePlan, side.ignoreGamePlan) = (GamePlan.AllOutAttack, true);
        MatchWorld.Simulate(world.NewFixture());
        Assert.Equal((GamePlan.Normal, false), (side.gamePlan, side.ignoreGamePlan));
    }

    /// <summary>Nobody asks him during a match that he doesn't see.</summary>
    [Fact]
    public void The_side_of_a_manager_changes_without_him()
    {
        using var world = new MatchWorld(userPlays: true);
        foreach (var player in world.Home._squadController._allPlayers) player._fitness = 60;
        var fixture = world.NewFixture();
        MatchWorld.Simulate(fixture);
        Assert.InRange(fixture.homeTeamStats!._subsMade, 1, 5);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Whoever_ran_away_loses_without_a_goal(bool atHome)
    {
        using var world = new MatchWorld(userPlays: true);
        for (var i = 0; i < 10; i++)
        {
            var fixture = world.NewFixture();
            if (!atHome) fixture.SetClubs(world.Away, world.Home);
            MatchWorld.Simulate(fixture, forceLoss: true);
            Assert.Equal(world.Away, fixture.GetWinner());
            Assert.Equal(0, atHome ? fixture._homeScore : fixture._awayScore);
            var winners = fixture.GetTeamStats(!atHome)!;
            Assert.True(winners._shotsOnTarget >= winners._goals, $"{winners._goals} goals from {winners._shotsOnTarget} shots on target");
        }
    }

    /// <summary>A league match abroad is made up: it counts, but for the goals of the two clubs.</summary>
    [Fact]
    public void Results_abroad_are_made_up_from_the_ratings_of_the_clubs()
    {
        using var career = new CareerWorld("Calderport");
        var abroad = FixtureManager.AllFixtures
            .Where(x => x is { _fixtureType: FixtureType.League, _homeTeam._countryID: not Country.England })
            .Take(150).ToList();
        var engine = new MatchEngine();
        int better = 0, worse = 0;
        foreach (var fixture in abroad)
        {
            Assert.False(engine.QuickSimFixture(fixture, forceLoss: false, forceDebugSkip: false));
            Assert.True(fixture is { _played: true, _homeScore: < 4, _awayScore: < 4 });
            var gap = fixture._homeTeam!.GetClubRating() - fixture._awayTeam!.GetClubRating();
            if (fixture.GetWinner() is { } winner && gap != 0)
            {
                if (winner == (gap > 0 ? fixture._homeTeam : fixture._awayTeam)) better++;
                else worse++;
            }
            foreach (var club in (Club[])[fixture._homeTeam, fixture._awayTeam!])
            {
                var score = club == fixture._homeTeam ? fixture._homeScore : fixture._awayScore;
                Assert.InRange(club._squadController._lastStartingEleven.Sum(x => x._lastMatchStats!._goals), 0, score);
                Assert.All(club._seasonStats.goalsScored.Values, x => Assert.Equal(0, x));
            }
        }
        Assert.True(better > 2 * worse, $"{better} to {worse}");
    }

    /// <summary>What is told later builds on what was told before.</summary>
    [Fact]
    public void At_full_time_everybody_is_told_in_order()
    {
        using var career = new CareerWorld("Calderport", PVXUser.UserRole.Manager);
        var club = career.Game._myClub!;
        var fixture = FixtureManager.GetAllFixturesForClub(club)!.Find(x => x._fixtureType == FixtureType.League)!;
        var user = DataManager.CurrentUser!;
        var borrowed = club._squadController._allPlayers[0];
        borrowed.LoanOut();
        borrowed._totalMatchesPlayedForClub = 40; // for his own club
        List<string> told = [];
        var engine = new MatchEngine();
        engine.MatchEnded_Event += () => Tell("whistle");
        engine.EndOfMatch_Event += () => Tell("crowd");
        Club.LeagueInfoUpdated += () => Tell("table");
        MatchWorld.Simulate(fixture, engine);
        Tell("end");

        Assert.Equal(
        [
            "whistle played=True crowd=False season=0 user=0 players=0",
            "crowd played=True crowd=True season=0 user=0 players=0",
            "table played=True crowd=True season=1 user=1 players=0",
            "end played=True crowd=True season=1 user=1 players=11",
        ], told.Distinct());
        Assert.Equal(1, user._currentClubRecords!.mostPlayedGamesAmount);

        void Tell(string what)
        {
            var matches = Math.Min(club._squadController._allPlayers.Sum(x => x._seasonStats._matchesPlayed), 11);
            told.Add($"{what} played={fixture._played} crowd={engine.attendance > 0} season={club._seasonStats.played} "
                + $"user={user._currentClubRecords!._played} players={matches}");
        }
    }
}
