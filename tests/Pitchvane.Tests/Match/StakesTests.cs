namespace Pitchvane.Tests.Match;

public sealed class StakesTests : IDisposable
{
    private readonly OwnFolder folder = new();

    public void Dispose() => folder.Dispose();

    /// <summary>Four clubs with 12, 9, 8 and the given points; a victory brings three.</summary>
    [Theory]
    [InlineData(0, 0, "The first three points")]
    [InlineData(5, 13, "Win, and you stay on top")]
    [InlineData(5, 7, "Win, and you are 2nd")]
    [InlineData(5, 5, "Win, and you are level with 3rd")]
    [InlineData(5, 4, "Win, and 3rd is 1 point away")]
    [InlineData(5, 2, "Win, and 3rd is 3 points away")]
    public void What_is_at_stake_follows_from_the_table(int played, int points, string words)
    {
        var (league, club) = Open(played, points);
        var match = new Fixture { _fixtureType = FixtureType.League, _compID = league._compID };
        match.SetClubs(club, league.GetLeagueTable().First(x => x != club));
        Assert.Equal(words, Stakes.Headline(match, club));
    }

    /// <summary>Of the clubs with 12, 9 and 8 the second is today's opponent.</summary>
    [Theory]
    [InlineData(10, 2, 0, "Up to 2nd")]
    [InlineData(15, 1, 0, "Top of the table")]
    [InlineData(7, 1, 1, "Still 4th")]
    [InlineData(8, 0, 1, "Down to 4th")]
    public void What_it_came_to_is_how_the_club_has_moved_today(int points, byte ours, byte theirs, string words)
    {
        var (league, club) = Open(played: 5, points);
        var match = new Fixture
        {
            _fixtureType = FixtureType.League,
            _compID = league._compID,
            _played = true,
            _homeScore = ours,
            _awayScore = theirs,
        };
        match.SetClubs(club, league.GetLeagueTable().First(x => x._leagueInfo.points == 9));
        Assert.Equal(words, Stakes.Outcome(match, club));
    }

    [Fact]
    public void After_its_first_match_a_club_has_come_from_nowhere()
    {
        var (league, club) = Open(played: 1, points: 1);
        var match = new Fixture { _fixtureType = FixtureType.League, _compID = league._compID, _played = true };
        match.SetClubs(club, league.GetLeagueTable()[1]);
        Assert.Equal("4th", Stakes.Outcome(match, club));
    }

    [Theory, InlineData(5, "Top of the table"), InlineData(6, "Champions")]
    public void The_last_match_says_what_the_season_came_to(int played, string words)
    {
        var (league, club) = Open(played, points: 30);
        var match = new Fixture { _fixtureType = FixtureType.League, _compID = league._compID, _played = true, _homeScore = 1 };
        match.SetClubs(club, league.GetLeagueTable()[1]);
        Assert.Equal(words, Stakes.Outcome(match, club));
    }

    private static (League League, Club Club) Open(int played, int points)
    {
        var league = new League(new("E_1", "League", "League", Country.England, 1, 0, 0, 0));
        var club = new Club { _clubName = "Holmesea", _currentLeague = league };
        (club._leagueInfo.played, club._leagueInfo.points) = (played, points);
        league._teams.Add(club);
        foreach (var others in (int[])[12, 9, 8])
        {
            var rival = new Club { _clubName = $"Rival {others}", _currentLeague = league };
            (rival._leagueInfo.played, rival._leagueInfo.points, rival._leagueInfo.goalDiff) = (5, others, 5);
            league._teams.Add(rival);
        }
        league.Sort();
        return (league, club);
    }
}
