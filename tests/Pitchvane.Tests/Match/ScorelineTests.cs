namespace Pitchvane.Tests.Match;

public sealed class ScorelineTests : IDisposable
{
    private readonly OwnFolder folder = new();
    private readonly Club home = new() { _clubName = "Holmesea" }, away = new() { _clubName = "Garstow" };

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData("en-GB", 2, 0, 0, 0, "0-2", "", "Holmesea 2-0 Garstow")]
    [InlineData("en-GB", 4, 2, 3, 1, "1-1", "1-3 on penalties", "Holmesea 1-1 Garstow, 3-1 on penalties")]
    [InlineData("de-DE", 4, 2, 3, 1, "1:1", "1:3 i. E.", "Holmesea – Garstow 1:1, 3:1 i. E.")]
    public void A_score_tells_goals_and_kicks_apart(string language, byte homeScore, byte awayScore, byte homeKicks, byte awayKicks,
        string visitorsGoals, string visitorsKicks, string result)
    {
        Texts.Code = language;
        var match = new Fixture { _played = true, _homeScore = homeScore, _awayScore = awayScore };
        (match._homePenalties, match._awayPenalties) = (homeKicks, awayKicks);
        match.SetClubs(home, away);
        Assert.Equal((visitorsGoals, visitorsKicks, result),
            (Scoreline.OfPlay(match, away), Scoreline.OfKicks(match, away), Scoreline.WithClubs(match)));
    }

    /// <summary>While they are taken they take the place of the clock, and they stay there.</summary>
    [Fact]
    public void Kicks_stand_below_the_score_that_they_decide()
    {
        using var world = new LiveWorld(speed: MatchSpeed.Fast, isCup: true);
        world.GoToShootout();
        world.Watch(() => world.Fixture.HomeKicks > 0);
        world.Host.Tick(2);
        Assert.True(IsShown(x => x == "1") && !IsShown(x => x == "2") && IsShown(x => x == "on penalties"));
        world.Watch();
        world.Host.Tick(2);
        Assert.Equal((1, 1), (world.Fixture.HomeGoals, world.Fixture.AwayGoals));
        Assert.True(IsShown(x => x == Scoreline.Write(world.Fixture.HomeKicks, world.Fixture.AwayKicks))
            && IsShown(x => x == "on penalties"));

        static bool IsShown(Predicate<string> isMeant) =>
            Ui.Root.Find<ScoreBand>()!.Find<Text>(x => x.IsShown && isMeant(x.Value)) is not null;
    }
}
