using static Pitchvane.Game.MatchNotes;

namespace Pitchvane.Tests.Match;

public sealed class MatchNotesTests
{
    [Fact]
    public void Whoever_watches_a_match_remembers_every_shot_and_who_was_on_top()
    {
        using var world = new LiveWorld();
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
}
