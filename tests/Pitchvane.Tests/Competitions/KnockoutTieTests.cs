namespace Pitchvane.Tests.Competitions;

public sealed class KnockoutTieTests
{
    /// <summary>The second score of a side is that of the game on the other ground.</summary>
    [Theory]
    [InlineData(false, 5, 4, 4, 3, "4-3 on penalties 1", "1")]
    [InlineData(false, 2, 0, 0, 0, "2", "0")]
    [InlineData(true, 3, 1, 0, 0, "1 1", "1 3")]
    [InlineData(true, 4, 6, 3, 5, "5-3 on penalties 1 1", "1 1")]
    public void A_tie_shows_the_goals_of_play(
        bool isReplay, byte home, byte away, byte homeKicks, byte awayKicks, string homeScores, string awayScores)
    {
        var (one, other) = (new Club { _clubName = "Ashby" }, new Club { _clubName = "Tolcarne" });
        var game = new Fixture
        {
            _played = true,
            _homeScore = home,
            _awayScore = away,
            _homePenalties = homeKicks,
            _awayPenalties = awayKicks,
        };
        var first = new Fixture { _played = true, _homeScore = 1, _awayScore = 1 };
        if (!isReplay) first = game;
        (first._homeTeam, first._awayTeam) = (one, other);
        if (isReplay) (game._homeTeam, game._awayTeam) = (other, one);
        var tie = new KnockoutEntry(first, isReplay ? game : null, null);
        Assert.Equal([$"{one._clubName} {homeScores}", $"{other._clubName} {awayScores}"],
            tie.Children.OfType<Row>().Select(x => string.Join(' ', x.Children.OfType<Text>().Select(text => text.Value))));
    }
}
