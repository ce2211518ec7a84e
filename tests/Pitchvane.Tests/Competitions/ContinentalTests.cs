namespace Pitchvane.Tests;

public class ContinentalTests
{
    [Fact]
    public void Draws_keep_countries_apart_and_clubs_in_one_competition()
    {
        using var world = new ClubWorld(seed: 11);
        for (var year = 2023; year <= 2026; year++)
        {
            ClubWorld.PlayUntil(new DateTime(year, 9, 1));
            var champions = CheckGroups(CompetitionManager.ChampsLeague);
            var europa = CheckGroups(CompetitionManager.EuroLeague);
            CheckGroups(CompetitionManager.Copa);
            Assert.Empty(champions.Intersect(europa));
            Assert.Contains(DataManager.GetClub(DataManager.CurrentUser!.champsWinner), champions);
            ClubWorld.PlayUntil(new DateTime(year + 1, 6, 6));
            ClubWorld.ChangeSeason();
        }
    }

    /// <summary>Cup winners who go down have a place of their own, and take nobody else's.</summary>
    [Fact]
    public void Whoever_ends_in_a_continental_place_plays_for_a_continental_cup()
    {
        using var world = new ClubWorld();
        ClubWorld.PlayUntil(new DateTime(2024, 6, 6));
        List<Club> cupWinners = [];
        foreach (var country in (Country[])[Country.Netherlands, Country.Portugal, Country.Russia, Country.Scotland])
        {
            var cup = CompetitionManager.GetCupID(country, 1);
            var final = FixtureManager.GetAllFixturesForCompetition(cup).MaxBy(x => x._round)!;
            var last = CompetitionManager.GetLeague(country, 1)!._teams[^1];
            if (final.GetWinner() == final._homeTeam) final.SetHome(last);
            else final.SetAway(last);
            cupWinners.Add(last);
        }
        var places = CompetitionManager.ContinentalIDs.Select(CompetitionManager.GetCompetitionName).ToList();
        var promised = CompetitionManager.Leagues
            .SelectMany(x => x._teams.Where((_, place) => places.Contains($"{LeagueBand.Of(x, x._teams.Count, place).Name}")))
            .Concat(cupWinners).ToList();

        ClubWorld.ChangeSeason();
        ClubWorld.PlayUntil(new DateTime(2024, 9, 1));
        var playing = CompetitionManager.ContinentalIDs.SelectMany(FixtureManager.GetAllFixturesForCompetition)
            .SelectMany(x => new[] { x._homeTeam, x._awayTeam }).ToHashSet();
        Assert.Empty(promised.Where(x => !playing.Contains(x)).Select(x => x._clubName));
    }

    /// <summary>Nobody has played in Europe yet, or in the Americas everybody has come through the groups as he should.</summary>
    [Theory, InlineData("UEFA_1", "2023-08-02", 32), InlineData("UEFA_2", "2023-08-02", 32), InlineData("COPA_1", "2023-12-10", 5)]
    public void What_a_cup_pays_for_taking_part_is_foreseen_until_it_is_paid(string cup, string day, int most)
    {
        using var world = new ClubWorld();
        var before = DataManager.Clubs.Where(x => x._currentLeague is not null).ToDictionary(x => x, Count);
        ClubWorld.PlayUntil(DateTime.Parse(day));
        var next = FixtureManager.GetAllFixturesForCompetition(cup).Find(x => !x._played && x._homeTeam is not null)!._round;
        var groups = CompetitionManager.FindContinental(cup)!.GroupRound;
        var best = before.Keys.Where(x => GetGames(x, cup) is [{ _round: var first }, ..] games && first >= groups
            && games.Exists(game => game._round == next) && CompetitionManager.ContinentalIDs.Count(id => GetGames(x, id).Count > 0) == 1)
            .OrderByDescending(x => x.GetClubRating()).Take(most).ToList();
        Assert.Equal(best.Select(x => (x._clubName, before[x])), best.Select(x => (x._clubName, Count(x))));

        static List<Fixture> GetGames(Club club, string cup) => FixtureManager.GetAllFixturesForClubInCompetition(club._clubID, cup);

        static int Count(Club club)
        {
            var money = club._financeController;
            money.Initialise(club);
            GameController.Instance = new GameController { _myClub = club };
            var income = money._twCompetitionIncome + money.GetProjectedContinentalCupIncomeInGamesNotYetPlayed();
            GameController.Instance = null;
            return income;
        }
    }

    /// <summary>He has a place of his own, which the countries' lists leave out.</summary>
    [Fact]
    public void The_holder_of_the_American_cup_is_counted_among_its_entrants()
    {
        using var world = new ClubWorld();
        var holder = CompetitionManager.GetLeague(Country.Brazil, 1)!._teams[^1];
        Assert.DoesNotContain(holder, CopaLibertadores.GetEntrantsWith(holder));
        DataManager.CurrentUser!.copaWinner = holder._clubID;
        CompetitionManager.Copa.Initialise();
        Assert.Contains(holder, CopaLibertadores.GetEntrantsWith(holder));
    }

    [Theory, InlineData("UEFA_1"), InlineData("UEFA_2"), InlineData("COPA_1")]
    public void A_continental_cup_won_is_front_page_news(string competition)
    {
        using var career = new CareerWorld("Solmouth");
        var (ours, theirs) = (TestWorld.Find("Solmouth"), TestWorld.Find("Selchester"));
        var final = FixtureManager.GetAllFixturesForCompetition(competition).MaxBy(x => x._round)!;
        final.SetClubs(ours, theirs);
        (final._homeScore, final._played) = (1, true);
        CompetitionManager.ReportMatchResult(final, skipChecks: true);
        ours.CheckForCompetitionMessages(1, final, 1, theirs, 20);
        Assert.Single(DataManager.UserMsgData()!.newspaperData,
            x => x.PendingNewsPaperHeadline == Newspaper.NewsPaperHeadline.TeamWinsCups);
    }

    [Fact]
    public void A_final_is_nobodys_home_match()
    {
        using var world = new ClubWorld();
        Assert.All(["UEFA_1", "UEFA_2", "COPA_1"], id => Assert.Equal(CompetitionManager.GetRoundCount(id),
            Assert.Single(FixtureManager.GetAllFixturesForCompetition(id), x => CompetitionManager.GetRevenueType(x) == 2)._round));
    }

    /// <summary>The last qualifying legs of both competitions fall on one day, in whatever order they are played.</summary>
    [Theory]
    [InlineData("UEFA_1")]
    [InlineData("UEFA_2")]
    public void The_second_competition_is_drawn_when_both_have_their_qualifiers(string last)
    {
        using var world = new ClubWorld();
        var day = new DateTime(2023, 8, 1);
        ClubWorld.PlayUntil(day.AddDays(-1));
        var games = FixtureManager.GetFixturesForDate(day).OrderBy(x => x._compID == last).ToList();
        foreach (var game in games)
        {
            Assert.Equal(1, CompetitionManager.EuroLeague.GetCurrentRound());
            ClubWorld.Play(game);
        }
        Assert.Equal(2, CompetitionManager.EuroLeague.GetCurrentRound());
        var qualifiers = games.Where(x => x is { _compID: "UEFA_2" }).ToList();
        var groups = Enumerable.Range(0, 8).SelectMany(CompetitionManager.GetEuropaLeagueGroup).Select(x => x!._club).ToList();
        Assert.All(qualifiers, x => Assert.Single(groups.Intersect([x._homeTeam!, x._awayTeam!])));
    }

    [Fact]
    public void A_group_match_that_was_put_off_leaves_the_groups_alone_after_a_load()
    {
        using var world = new ClubWorld();
        ClubWorld.PlayUntil(new DateTime(2023, 8, 2));
        FixtureManager.GetAllFixturesForCompetition("UEFA_1").Find(x => x._round == 3)!._matchDate += TimeSpan.FromDays(2);
        ClubWorld.PlayUntil(new DateTime(2023, 10, 4));
        var before = GetRows();
        ClubWorld.SaveAndLoad();
        Assert.Equal(before, GetRows());

        static List<(string, int)> GetRows() =>
            [.. Enumerable.Range(0, 8)
                .SelectMany(CompetitionManager.GetChampionsLeagueGroup).Select(x => (x!._club._clubName, x._info.points))];
    }

    [Fact]
    public void A_club_in_two_groups_keeps_one_place()
    {
        using var world = new ClubWorld();
        ClubWorld.PlayUntil(new DateTime(2023, 9, 1));
        var games = FixtureManager.GetAllFixturesForCompetition("UEFA_2").Where(x => x._round == 2).ToList();
        var (twice, lost) = (games[0]._homeTeam!, games[5]._awayTeam!);
        foreach (var game in games)
        {
            if (game._homeTeam == lost) game.SetHome(twice);
            if (game._awayTeam == lost) game.SetAway(twice);
        }
        ClubWorld.SaveAndLoad();
        var clubs = Enumerable.Range(0, 8).SelectMany(CompetitionManager.GetEuropaLeagueGroup).Select(x => x!._club).ToList();
        Assert.Equal(32, clubs.Distinct().Count());
        Assert.Contains(twice, clubs);
    }

    [Theory]
    [InlineData(2, 1, 2, 1, true)]
    [InlineData(2, 0, 3, 1, false)]
    [InlineData(1, 1, 0, 0, false)]
    [InlineData(0, 0, 0, 0, true)]
    public void A_knockout_tie_goes_to_extra_time_when_away_goals_are_level_too(
        byte home, byte away, byte secondHome, byte secondAway, bool expected)
    {
        using var world = new ClubWorld();
        var games = FixtureManager.GetAllFixturesForCompetition("UEFA_1").Where(x => x._round is 1 or 4).ToList();
        foreach (var round in (int[])[1, 4])
        {
            var (first, second) = (games.First(x => x._round == round), games.Last(x => x._round == round));
            second._replay = first._gameID;
            (first._homeScore, first._awayScore, second._homeScore, second._awayScore) = (home, away, secondHome, secondAway);
            Assert.Equal(round == 1 ? home + secondAway == away + secondHome : expected, CompetitionManager.GoToExtraTime(second));
            Assert.False(CompetitionManager.GoToExtraTime(first));
        }
    }

    private static List<Club> CheckGroups(ContinentalCompetition competition)
    {
        var groups = Enumerable.Range(0, 8).Select(x => competition.GetGroup(x).Select(row => row!._club).ToList()).ToList();
        Assert.Equal(32, groups.SelectMany(x => x).Distinct().Count());
        Assert.InRange(groups.Count(x => x.Select(club => club._countryID).Distinct().Count() < 4), 0, 2);
        return [.. groups.SelectMany(x => x)];
    }
}
