namespace Pitchvane.Tests.Match;

public sealed class StatisticsTests
{
    private const int matches = 400;

    /// <summary>Whatever happens, players and sides agree on it; and between equals it happens as often as in football.</summary>
    [Fact]
    public void Figures_add_up_and_stay_what_they_are()
    {
        using var world = new MatchWorld();
        foreach (var keeper in DataManager.Players.Where(x => x._position == PlayingPosition.GK))
            foreach (var skill in (Action<float>[])[keeper.SetDefending, keeper.SetMidfielding, keeper.SetAttacking, keeper.SetFinishing])
                skill(20);
        var engine = new MatchEngine();
        var means = new float[5];
        for (var i = 0; i < matches; i++)
        {
            foreach (var player in DataManager.Players) (player._injuryIndex, player._banDuration, player._fitness) = (-1, 0, 100);
            var fixture = world.NewFixture(isCup: false);
            MatchWorld.Simulate(fixture, engine);
            MatchStats home = fixture.homeTeamStats!, away = fixture.awayTeamStats!;
            Assert.Equal((fixture._homeScore, fixture._awayScore), (home._goals, away._goals));
            Assert.Equal(((float)away._goals, (float)home._goals, 900f),
                (home._conceeded, away._conceeded, home._possession + away._possession));
            Compare(home, world.Home);
            Compare(away, world.Away);
            foreach (var side in (MatchStats[])[home, away])
            {
                means[0] += side._goals;
                means[1] += side._shotsOnTarget + side._shotsOffTarget;
                means[2] += side._successfulPasses;
                means[3] += side._foulsMade;
                means[4] += side._corners;
            }
        }
        for (var i = 0; i < means.Length; i++) means[i] /= matches;
        Assert.InRange(means[0], 3.4, 4.2);
        Assert.InRange(means[1], 20, 32);
        Assert.InRange(means[2], 500, 700);
        Assert.InRange(means[3], 30, 50);
        Assert.InRange(means[4], 3, 7);
    }

    private static void Compare(MatchStats side, Club club)
    {
        var players = club._squadController._allPlayers.ConvertAll(x => x._lastMatchStats!);
        int[] ofTheirs =
        [
            players.Sum(x => x._goals), players.Sum(x => x._shots),
            players.Sum(x => x._successfulPasses), players.Sum(x => x._failedPasses),
            players.Sum(x => x._fouls), players.Sum(x => x._yellowCards), players.Sum(x => x._redCards),
        ];
        Assert.Equal([side._goals, side._shotsOnTarget + side._shotsOffTarget, side._successfulPasses, side._failedPasses,
            side._foulsMade, side._yellowCards, side._redCards], ofTheirs);
        Assert.InRange(side._shotsOnTarget, side._goals, int.MaxValue);
        Assert.Equal(side._subsMade, players.Count(x => x._endTime >= 0));
        Assert.InRange(side._subsMade, 0, 7);
        Assert.InRange(club._squadController._matchSquad._injuries, 4, 8);
    }
}
