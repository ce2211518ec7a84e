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
    public void Who_runs_away_from_a_match_reads_its_result_before_the_day_goes_on()
    {
        var match = FixtureManager.AllFixtures.First(x => x._fixtureType == FixtureType.League && x.Involves(MyClub));
        DateManager.SetDate(match._matchDate.Date);
        ForcedLoss.Threaten();
        LongWork.Finish(world.Game.PlayDay());
        Assert.Equal((true, match._matchDate.Date), (match._played, DateManager.gameDate.Date));
        LongWork.Finish(world.Game.PlayDay());
        Assert.Equal(match._matchDate.Date.AddDays(1), DateManager.gameDate.Date);
    }

    /// <summary>What a season was worth is told after its last match, so that no other may end later.</summary>
    [Fact]
    public void Champions_who_run_away_from_their_last_match_are_champions_all_the_same()
    {
        var league = MyClub._currentLeague!;
        var match = FixtureManager.GetAllFixturesForCompetition(league._compID).First(x => x.Involves(MyClub));
        league.matchesRemaining = FixtureManager.GetFixturesForCompetitionForDate(league._compID!, match._matchDate).Count;
        MyClub._leagueInfo.points = 9;
        ForcedLoss.Threaten();
        LongWork.Finish(world.Game.ProcessMatches(match._matchDate));
        Assert.Contains(Reward.RewardType.WinLeague, RewardsList.Unpaid);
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
        var other = match.GetOpponentOf(MyClub)!;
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

    /// <summary>Level in points and difference, the clubs stand by their goals.</summary>
    [Fact]
    public void A_club_has_moved_from_the_place_that_the_table_showed()
    {
        var league = MyClub._currentLeague!;
        foreach (var (goals, club) in league._teams.Index())
            (club._leagueInfo.points, club._leagueInfo.goalsFor, club._leagueInfo.goalsAgainst) = (3, goals, goals);
        league.SetClubRanks();
        var seen = league.GetLeagueTable();
        var match = new Fixture { _fixtureType = FixtureType.League, _compID = league._compID, _played = true, _awayScore = 1 };
        match.SetClubs(seen[0], seen[^1]);
        seen[0]._leagueInfo.AddResult(0, 1);
        seen[^1]._leagueInfo.AddResult(1, 0);
        league.SetClubRanks();
        Assert.Equal(seen, league.GetTableBefore([match]));
    }

    /// <summary>Two goals each over both legs.</summary>
    [Theory, InlineData(1, 2, 0, 1, "UI_OutcomeThrough"), InlineData(1, 0, 2, 1, "UI_OutcomeOut")]
    public void Away_goals_settle_a_tie(byte theirs, byte oursAway, byte ours, byte theirsAway, string outcome)
    {
        var them = DataManager.Clubs.First(x => x != MyClub);
        var (first, second) = (Leg(them, theirs, oursAway, MyClub), Leg(MyClub, ours, theirsAway, them));
        FixtureManager.AddFixtures([first, second]);
        second.SetReturnOf(first);
        Assert.Equal(Texts.Get(outcome), Stakes.Outcome(second, MyClub));

        static Fixture Leg(Club home, byte homeGoals, byte awayGoals, Club away) => new()
        {
            _fixtureType = FixtureType.Euro,
            _compID = Catalogue.EuropaLeague.ID,
            _round = (byte)(CompetitionManager.GetRoundCount(Catalogue.EuropaLeague.ID) - 1),
            _homeTeam = home,
            _awayTeam = away,
            _played = true,
            _homeScore = homeGoals,
            _awayScore = awayGoals,
        };
    }
}
