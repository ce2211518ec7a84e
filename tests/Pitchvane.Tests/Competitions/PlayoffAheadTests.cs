namespace Pitchvane.Tests.Competitions;

/// <summary>Between a semi-final that is won and the other one that isn't over, the season of a club goes on.</summary>
public sealed class PlayoffAheadTests : IDisposable
{
    private readonly CareerWorld world = new("Immersby");

    public void Dispose() => world.Dispose();

    [Theory, InlineData(2, true), InlineData(0, false)]
    public void Whoever_wins_both_legs_waits_for_the_final(byte goals, bool isThrough)
    {
        var (us, them) = (GameController.Instance!._myClub!, DataManager.Clubs.First(x => x._currentLeague is null));
        var playoffs = CompetitionManager.Leagues.First(x => x.HasTwoLegs(1))._playoffID;
        var games = FixtureManager.GetAllFixturesForCompetition(playoffs).OrderBy(x => x._matchDate).ToList();
        games[0].SetClubs(them, us);
        games[2].SetReturnOf(games[0]);
        Play(games[0], 1, 1);
        Assert.Null(FixtureManager.GetPlayoffAhead(us));
        Play(games[2], goals, 1);
        Assert.Equal(isThrough ? games[4] : null, FixtureManager.GetPlayoffAhead(us));
        Assert.Equal(isThrough ? null : games[4], FixtureManager.GetPlayoffAhead(them));

        static void Play(Fixture match, byte home, byte away) => (match._played, match._homeScore, match._awayScore) = (true, home, away);
    }

    [Fact]
    public void The_best_of_a_league_wait_for_whoever_wins_the_first_round()
    {
        var us = GameController.Instance!._myClub!;
        var league = CompetitionManager.Leagues.First(x => x._playoffs == League.PlayoffType.SixTeam);
        var semiFinal = FixtureManager.GetAllFixturesForCompetition(league._playoffID).First(x => x.PlayoffStage == PlayoffStage.SemiFinal);
        Assert.Null(FixtureManager.GetPlayoffAhead(us));
        semiFinal.SetHome(us);
        Assert.Equal(semiFinal, FixtureManager.GetPlayoffAhead(us));
        semiFinal.SetAway(DataManager.Clubs.First(x => x._currentLeague is null));
        Assert.Null(FixtureManager.GetPlayoffAhead(us));
    }
}
