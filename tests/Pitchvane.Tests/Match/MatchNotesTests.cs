using static Pitchvane.Game.MatchNotes;

namespace Pitchvane.Tests.Match;

public sealed class MatchNotesTests
{
    [Fact]
    public void Whoever_watches_a_match_remembers_every_shot_and_who_was_on_top()
    {
        using var world = new LiveWorld();
        world.Engine.MatchUpdated_Event += () => // a second yellow card would take the first one off the figures
        {
            foreach (var player in world.Engine._teams.SelectMany(x => x._activePlayers)) player?._lastMatchStats?._yellowCards = 0;
        };
        world.Engine.SkipToEnd();
        var (notes, fixture) = (GameController.Instance!.Notes!, world.Fixture);
        Assert.Same(fixture, notes.Match);
        Assert.Equal((fixture.HomeGoals, fixture.AwayGoals), (Count(ShotEnd.Goal, isOfHome: true), Count(ShotEnd.Goal, isOfHome: false)));
        Assert.Equal(fixture.homeTeamStats!._shotsOffTarget, Count(ShotEnd.Wide, isOfHome: true));
        Assert.Equal(fixture.homeTeamStats._shotsOnTarget - fixture.HomeGoals, Count(ShotEnd.Held, isOfHome: true));
        Assert.Equal(fixture.homeTeamStats._yellowCards + fixture.awayTeamStats!._yellowCards, notes.Cards.Count(x => !x.IsRed));
        Assert.All(notes.Shots, x => Assert.True(x.From.y > MatchEngine.PitchLength / 2));
        Assert.Equal(90 / Span, notes.Pressure.Count);

        int Count(ShotEnd end, bool isOfHome) => notes.Shots.Count(x => x.End == end && x.IsOfHome == isOfHome);
    }

    /// <summary>A ball that the keeper picks out of the air belongs to whoever brought it in, and is no shot.</summary>
    [Fact]
    public void Every_shot_that_is_told_of_counts()
    {
        using var world = new MatchWorld();
        for (var match = 0; match < 20; match++)
        {
            var engine = world.Begin(world.NewFixture(isCup: false));
            Player? crosser = null;
            var told = 0;
            engine.Cross_Event += x => crosser = x;
            engine.CornerTaken_Event += x => crosser = x;
            engine.MatchUpdated_Event += () => crosser = null;
            engine.ShotMade_Event += x => told += x.Striker == crosser ? 0 : 1;
            engine.GoalScored_Event += (_, _) => told++;
            engine.SkipToEnd();
            Assert.Equal(engine._teams.Sum(x => x._stats._shotsOnTarget + x._stats._shotsOffTarget), told);
        }
    }

    [Fact]
    public void Nobody_scores_twice_in_one_minute()
    {
        using var world = new LiveWorld();
        for (var match = 0; match < 60; match++)
        {
            SkippedMatch.Play(world.Fixture, world.Fixture._homeTeam!);
            var times = GameController.Instance!.Notes!.Shots.Where(x => x.End == ShotEnd.Goal).Select(x => x.Time).ToList();
            Assert.Equal(times.Distinct(), times);
        }
    }

    /// <summary>So that there is something to tell; only he who has watched knows the shots.</summary>
    [Fact]
    public void A_match_that_nobody_watches_is_noted_as_well()
    {
        using var world = new LiveWorld();
        SkippedMatch.Play(world.Fixture, world.Fixture._homeTeam!);
        var notes = GameController.Instance!.Notes!;
        Assert.Equal((world.Fixture, false), (notes.Match, notes.IsWatched));
        Assert.Equal(world.Fixture.HomeGoals + world.Fixture.AwayGoals, notes.Shots.Count(x => x.End == ShotEnd.Goal));
        Assert.Equal(90 / Span, notes.Pressure.Count);
        Assert.InRange(notes.Pressure.Count(x => x != 0), 60 / Span, 90 / Span); // now and then nobody is on top
        Assert.All(notes.Changes, x => Assert.NotSame(x.On, x.Off));
    }
}
