namespace Pitchvane.Tests.Match;

public sealed class ShootoutTests : IDisposable
{
    private readonly MatchWorld world = new();
    private readonly List<Player> kickers = [];
    private MatchEngine engine = null!;
    private Fixture fixture = null!;

    public void Dispose() => world.Dispose();

    /// <summary>A watched shoot-out stops when it is decided, the home side begins; any other takes all ten kicks, the away side first.</summary>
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

    /// <summary>From 2-2 after extra time; the kicks end as written.</summary>
    private void Shoot(bool live, string kicks)
    {
        fixture = world.NewFixture();
        engine = live ? world.Begin(fixture) : new MatchEngine();
        engine.GoalScored_Event += (kicker, _) => Kick(kicker, kicks);
        engine.ShotMade_Event += (kicker, _, _, _) => Kick(kicker, kicks);
        if (live)
        {
            (engine._stateIndex, engine._matchTicks, engine._halfTime, engine._inInjuryTime) = (4, 1207, 1208, true);
            engine.MatchUpdated_Event += () => engine._hGoals = engine._aGoals = 2;
            engine.SkipToEnd();
        }
        else
        {
            engine.Kickoff_Event += () => engine._hGoals = engine._aGoals = 2;
            MatchWorld.Simulate(fixture, engine);
        }
    }

    private void Kick(Player kicker, string kicks)
    {
        if (!engine._isShootOut)
        {
            engine._hGoals = engine._aGoals = 2;
            return;
        }
        if (kickers.Count == kicks.Length) Assert.Fail("It should be over");
        kickers.Add(kicker);
        fixture._homePenalties = Goals(world.Home);
        fixture._awayPenalties = Goals(world.Away);

        byte Goals(Club club) => (byte)kickers.Where((x, i) => x._currentClub == club && kicks[i] == 'G').Count();
    }
}
