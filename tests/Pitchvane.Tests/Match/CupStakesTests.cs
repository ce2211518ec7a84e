namespace Pitchvane.Tests.Match;

public sealed class CupStakesTests : IDisposable
{
    private readonly ClubWorld world = new();

    public void Dispose() => world.Dispose();

    /// <summary>The sixth round of the league cup is played twice, at home and away; the seventh is its final.</summary>
    [Theory]
    [InlineData("E_C2", FixtureType.DomCup, 5, "Win, and you are through", "Through", "Out")]
    [InlineData("E_C2", FixtureType.DomCup, 6, "League Cup · Semi-finals", "Won", "Lost")]
    [InlineData("E_C2", FixtureType.DomCup, 7, "Win, and it is yours", "The cup is ours", "Lost")]
    [InlineData("ES", FixtureType.WinnersCup, 1, "Win, and it is yours", "The cup is ours", "Lost")]
    public void A_match_is_worth_what_its_round_is(
        string competition, FixtureType type, byte round, string stake, string won, string lost)
    {
        var match = new Fixture { _fixtureType = type, _compID = competition, _round = round, _homeScore = 1 };
        match.SetClubs(DataManager.Clubs[0], DataManager.Clubs[1]);
        Assert.Equal(stake, Stakes.Headline(match, match._homeTeam!));
        match._played = true;
        Assert.Equal((won, lost), (Stakes.Outcome(match, match._homeTeam!), Stakes.Outcome(match, match._awayTeam!)));
    }
}
