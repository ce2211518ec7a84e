namespace Pitchvane.Tests.Days;

/// <summary>Matches on their day, and those that were left behind.</summary>
public sealed class MatchDayTests : IDisposable
{
    private readonly CareerWorld world = new("Holmesea", PVXUser.UserRole.Chairman);

    private Club MyClub => world.Game._myClub!;

    public void Dispose()
    {
        GameController.saveAtEndOfDay = false;
        world.Dispose();
    }

    [Theory, InlineData(FixtureType.League, false), InlineData(FixtureType.Friendly, true)]
    public void Who_runs_away_from_a_match_has_lost_it_unless_it_was_a_friendly(FixtureType type, bool isPlayedLive)
    {
        var match = FixtureManager.AllFixtures.First(x => x._fixtureType == type && x.Involves(MyClub));
        ForcedLoss.Threaten();
        LongWork.Finish(world.Game.ProcessMatches(match._matchDate));
        Assert.Equal((isPlayedLive, !isPlayedLive), (world.Game._matchDay, match._played));
        if (!isPlayedLive) Assert.Equal(MyClub, match.GetLoser());
        Assert.Equal(!isPlayedLive, GameController.saveAtEndOfDay);
    }

    [Fact]
    public void Matches_left_behind_are_played_within_a_week()
    {
        var today = new DateTime(2023, 8, 25);
        LongWork.Finish(world.Game.CheckAllLastWeeksFixturesArePlayed(today));
        var week = FixtureManager.GetAllFixturesBetweenDates(today.AddDays(-7), today.AddDays(-1));
        Assert.NotEmpty(week);
        Assert.All(week.Where(x => x is { _homeTeam: not null, _awayTeam: not null }),
            x => Assert.Equal(x._fixtureType != FixtureType.Friendly, x._played));
        Assert.Contains(FixtureManager.AllFixtures, x => !x._played && x._matchDate < today.AddDays(-7));
    }

    [Fact]
    public void Tired_squads_rest_but_the_user_looks_after_his_own()
    {
        var match = FixtureManager.AllFixtures.First(x => x.Involves(MyClub) && x._homeTeam != null && x._awayTeam != null);
        var other = match._homeTeam == MyClub ? match._awayTeam! : match._homeTeam!;
        foreach (var player in MyClub._squadController._allPlayers.Concat(other._squadController._allPlayers)) player._fitness = 50;
        LongWork.Finish(world.Game.ProcessTeamFitness(match._matchDate.AddDays(-1)));
        Assert.Equal((50, 90), (MyClub._squadController.GetSquadFitness(), other._squadController.GetSquadFitness()));
    }

    [Fact]
    public void A_chairmans_club_stays_in_the_lowest_league()
    {
        var league = CompetitionManager.Leagues.Find(x => x is { _bottomLeague: true, _automaticRelegation: > 0 })!;
        var points = 70;
        foreach (var club in league._teams) club._leagueInfo.points = points--;
        league.SetClubRanks();
        world.Game._myClub = league._teams[^1];
        league.matchesRemaining = 0;
        var match = new Fixture { _fixtureType = FixtureType.League, _compID = league._compID, _played = true };
        match.SetClubs(MyClub, league._teams[0]);
        MyClub._leagueInfo.played = 99;
        Assert.Equal(Texts.Get("UI_OutcomeStill", Club.GetPositionString(league._teams.Count)), Stakes.Outcome(match, MyClub));
        league.CheckForCompetitionMessages(-1, match, league._teams.Count, league._teams[0], 1);
        Assert.DoesNotContain(Reward.RewardType.Relegation, RewardsList.Unpaid);
        world.Game.PreventRelegationFromBottomLeague();
        Assert.False(MyClub.CheckForRelegation());
        Assert.True(TickerTapeList.IsTickerTapePending(TickerTapeEntry.TickerTapePanelType.ClubsPointsDeducted));
    }
}
