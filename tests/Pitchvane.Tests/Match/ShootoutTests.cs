using Pitchvane.Tests.Squads;

namespace Pitchvane.Tests.Match;

public sealed class ShootoutTests : IDisposable
{
    private readonly MatchWorld world = new();
    private readonly List<Player> kickers = [];
    private MatchEngine engine = null!;
    private Fixture fixture = null!;

    /// <summary>Of each side when the kicks begin.</summary>
    private byte goals = 2;

    public void Dispose() => world.Dispose();

    /// <summary>A watched shoot-out ends once decided, the home side first; any other takes all ten kicks, the away side first.</summary>
    [Theory]
    [InlineData(true, "GxGxGx", 3, 0)]
    [InlineData(true, "GGGxGxG", 4, 1)]
    [InlineData(true, "GGGGGxGx", 4, 2)]
    [InlineData(true, "xGxGxG", 0, 3)]
    [InlineData(true, "GGGGGGGGGGGx", 6, 5)]
    [InlineData(true, "GGGGGGGGGGxxxG", 5, 6)]
    [InlineData(false, "GxGxGxxxxx", 0, 3)]
    [InlineData(false, "GGGGGGGGGGxG", 6, 5)]
    public void It_ends_when_it_is_decided(bool live, string kicks, int home, int away)
    {
        Shoot(live, kicks);
        Assert.Equal(kicks.Length, kickers.Count);
        Assert.Equal((home, away), (fixture._homePenalties, fixture._awayPenalties));
        Assert.Equal((2 + home, 2 + away), (fixture._homeScore, fixture._awayScore));
        Assert.Equal(home > away ? world.Home : world.Away, fixture.GetWinner());
        Assert.Equal(live ? world.Home : world.Away, kickers[0]._currentClub);
    }

    [Fact]
    public void After_all_eleven_the_first_kicks_again()
    {
        Shoot(live: true, new string('G', 25) + "x");
        var home = kickers.Where((_, i) => i % 2 == 0).ToList();
        Assert.All(home, x => Assert.Equal(world.Home, x._currentClub));
        Assert.Equal(11, home.Take(11).Distinct().Count());
        Assert.Equal(home[..2], home[11..13]);
    }

    /// <summary>Neither does a friendly count: the season's figures begin with the season.</summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 0)]
    public void Kicks_spoil_no_clean_sheet(byte goals, int cleanSheets)
    {
        this.goals = goals;
        Shoot(live: true, "GxGxGx");
        Assert.All([world.Home, world.Away], x => Assert.Equal(cleanSheets, KeeperOf(x)._seasonStats.CleanSheets));
        world.Home._squadController.PostMatchUpdate(friendlyMatch: true, u23Match: false,
            leagueMatch: false, 5400, null, goalsConceeded: 0);
        Assert.Equal(cleanSheets, KeeperOf(world.Home)._seasonStats.CleanSheets);

        static Player KeeperOf(Club club) => club._squadController._lastStartingEleven[0];
    }

    /// <summary>Three from the spot make a winner, but neither goals nor the club's biggest win.</summary>
    [Fact]
    public void Kicks_are_no_goals_in_any_book()
    {
        SquadWorld.Start(world.Home);
        Shoot(live: true, "GxGxGx");
        Assert.Equal((2, 2, 3, 0), (fixture.HomeGoals, fixture.AwayGoals, fixture.HomeKicks, fixture.AwayKicks));
        var book = DataManager.CurrentUser!._currentClubRecords!;
        Assert.Equal((1, 2, 2, -1), (book._won, book._goalsFor, book._goalsAgainst, book.recordWinOpponent));
    }

    /// <summary>From a draw after extra time; the kicks end as written.</summary>
    private void Shoot(bool live, string kicks)
    {
        fixture = world.NewFixture();
        engine = live ? world.Begin(fixture) : new MatchEngine();
        engine.GoalScored_Event += (kicker, _) => Kick(kicker, kicks);
        engine.ShotMade_Event += x => Kick(x.Striker, kicks);
        if (live)
        {
            (engine._stateIndex, engine._matchTicks, engine._halfTime, engine._inInjuryTime) = (4, 1207, 1208, true);
            engine.MatchUpdated_Event += () => engine._hGoals = engine._aGoals = goals;
            engine.SkipToEnd();
        }
        else
        {
            engine.Kickoff_Event += () => engine._hGoals = engine._aGoals = goals;
            MatchWorld.Simulate(fixture, engine);
        }
    }

    private void Kick(Player kicker, string kicks)
    {
        if (!engine._isShootOut)
        {
            engine._hGoals = engine._aGoals = goals;
            return;
        }
        if (kickers.Count == kicks.Length) Assert.Fail("It should be over");
        kickers.Add(kicker);
        fixture._homePenalties = Goals(world.Home);
        fixture._awayPenalties = Goals(world.Away);

        byte Goals(Club club) => (byte)kickers.Where((x, i) => x._currentClub == club && kicks[i] == 'G').Count();
    }
}
