namespace Pitchvane.Tests;

public class SeasonTests
{
    [Fact]
    public void Every_league_is_a_full_round_robin_and_nobody_plays_twice_a_day()
    {
        using var world = new ClubWorld();
        foreach (var league in CompetitionManager.Leagues)
        {
            var games = FixtureManager.GetAllFixturesForCompetition(league._compID);
            var pairs = games.CountBy(x => (x._homeTeamID, x._awayTeamID)).ToList();
            Assert.Equal(league._teamCount * (league._teamCount - 1), pairs.Count);
            Assert.All(pairs, x => Assert.Equal(league._country == Country.Scotland ? 2 : 1, x.Value));
            Assert.Single(games.Where(x => x._round == games.Max(game => game._round)).Select(x => x._matchDate).Distinct());
        }
        Assert.Empty(ClubWorld.FindClubsThatPlayTwiceADay());
        Assert.Equal(15_734, FixtureManager.AllFixtures.Count);
    }

    [Fact]
    public void Seasons_follow_one_another_with_every_cup_decided_and_every_league_full()
    {
        using var world = new ClubWorld();
        for (var year = 2024; year <= 2027; year++)
        {
            ClubWorld.PlayUntil(new DateTime(year, 6, 6));
            var open = FixtureManager.AllFixtures.Where(x => !x._played);
            Assert.Empty(open.Select(x => $"{x._compID} round {x._round} on {x._matchDate:d}"));
            Assert.All(CompetitionManager.Cups, x => Assert.NotNull(x.GetCupWinner()));
            var history = DataManager.CurrentUser!.competitionHistoryManager;
            Assert.All(history.leagueWonThisSeason!, Assert.True);
            Assert.All(history.cupWonThisSeason!, Assert.True);
            history.StartNewSeason();

            ClubWorld.ChangeSeason();
            Assert.All(CompetitionManager.Leagues, x => Assert.Equal(x._teamCount, x._teams.Count));
            Assert.Empty(ClubWorld.FindClubsThatPlayTwiceADay());
        }
    }

    /// <summary>A load on any day gives the tables, groups and rounds that were there, and the season can go on.</summary>
    [Theory]
    [InlineData("2023-07-25", 0)]
    [InlineData("2023-08-01", 0)]
    [InlineData("2023-10-04", 1)]
    [InlineData("2024-02-20", 2)]
    [InlineData("2024-05-22", 3)]
    [InlineData("2024-06-01", 4)]
    public void A_loaded_season_is_the_season_that_was_saved(string day, int deducted)
    {
        using var world = new ClubWorld(seed: 7);
        ClubWorld.PlayUntil(DateTime.Parse(day));
        var before = DescribeCompetitions();
        var punished = CompetitionManager.Leagues[0]._teams[deducted];
        if (deducted > 0) punished.SetPoints(punished._leagueInfo.points - 12);
        CompetitionManager.UpdateClubRanks();
        var table = CompetitionManager.Leagues[0]._teams.ConvertAll(x => (x._clubID, x._leagueInfo.points, x._leagueRank));

        ClubWorld.SaveAndLoad();
        Assert.Equal(table, CompetitionManager.Leagues[0]._teams.ConvertAll(x => (x._clubID, x._leagueInfo.points, x._leagueRank)));
        Assert.Equal(before, DescribeCompetitions());
        ClubWorld.PlayUntil(new DateTime(2024, 6, 6));
        Assert.DoesNotContain(FixtureManager.AllFixtures, x => !x._played);
        ClubWorld.ChangeSeason();
        Assert.Equal(0, CompetitionManager.Leagues[0]._teams.Sum(x => x._leagueInfo.points));
    }

    [Fact]
    public void Before_the_first_match_everybody_is_where_he_finished()
    {
        using var world = new ClubWorld();
        ClubWorld.PlayUntil(new DateTime(2024, 6, 6));
        foreach (var club in DataManager.Clubs) club._oldRank = club._leagueRank;
        ClubWorld.ChangeSeason();
        var ranks = DataManager.Clubs.ConvertAll(x => x._leagueRank);
        ClubWorld.SaveAndLoad();
        Assert.Equal(ranks, DataManager.Clubs.ConvertAll(x => x._leagueRank));
    }

    private static List<string> DescribeCompetitions()
    {
        var lines = CompetitionManager.Leagues.ConvertAll(x => $"{x._compID} {x.matchesRemaining}");
        foreach (var cup in CompetitionManager.Cups)
            lines.AddRange(cup._rounds.Select(x => $"{cup._compID} {x._roundIndex} {x._matchesRemaining}"));
        foreach (var id in (string[])["UEFA_1", "UEFA_2", "COPA_1"])
        {
            var competition = (ContinentalCompetition)CompetitionManager.GetCompetition(id);
            lines.Add($"{id} {competition.GetCurrentRound()}");
            var rows = Enumerable.Range(0, 8).SelectMany(competition.GetGroup);
            lines.AddRange(rows.Select(x => $"{x?._club._clubName} {x?._info.points} {x?._info.goalDiff} {x?._info.played}"));
        }
        return lines;
    }
}
