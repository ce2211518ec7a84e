using static Pitchvane.Game.PVXUser;

namespace Pitchvane.Tests.Career;

/// <summary>What is won, and what is remembered of it.</summary>
public sealed class HonoursTests : IDisposable
{
    private readonly CareerWorld world = new("Holmesea");

    private static PVXUser User => DataManager.CurrentUser!;

    public void Dispose() => world.Dispose();

    [Fact]
    public void The_ceremony_begins_with_the_world_goes_home_and_then_round_every_country()
    {
        var pages = AwardsPage.GetCeremony(Country.Spain, null);
        Assert.Equal([null, Country.Spain], pages.Take(2).Select(x => x.Country));
        Assert.Single(pages, x => x.Country == Country.Spain);
        Assert.Equal([["E_1", "E_2", "E_3", "E_4"], ["E_5", "E_6", "E_7"]],
            pages.Where(x => x.Country == Country.England).Take(2).Select(x => x.Competitions));
        Assert.Equal(3, pages.Count(x => x.Country == Country.England));
        Assert.Equal(pages.Skip(2).Select(x => x.Country), pages.Skip(2).Select(x => x.Country).Order());
    }

    [Theory, InlineData(true), InlineData(false)]
    public void The_users_own_club_comes_before_the_world(bool isBestManager)
    {
        var club = world.Game._myClub!;
        var (scorer, star) = (club._squadController._allPlayers[3], club._squadController._allPlayers[5]);
        (scorer._seasonStats._leagueGoals, scorer._seasonStats._nlGoals, star._seasonStats._starPlayer) = (14, 3, 9);
        foreach (var rival in club._currentLeague!._teams) rival._leagueInfo.points = rival == club && isBestManager ? 100 : 50;
        club._currentLeague.SetClubRanks();
        var pages = AwardsPage.GetCeremony(Country.England, club);
        var season = pages[0].Ours!;
        Assert.Equal((club, scorer, star), (season.Club, season.Scorers[0], season.OftenBest));
        Assert.All(pages.Skip(1), x => Assert.Null(x.Ours));
        Assert.Equal([false, false, false, false, true], pages.Take(5).Select(x => x.IsOfCups));
        var best = club._currentLeague.GetManagerOfTheSeason();
        Assert.Equal(best == club.GetStaffMember(StaffType.Manager), season.Tell().Contains("manager of the season"));
        Assert.Equal(club._leagueRank == 1, season.Tell().Contains("champions"));
    }

    /// <summary>Board and dressing room still know it when the next season has been drawn up.</summary>
    [Fact]
    public void Champions_are_champions_until_they_play_again()
    {
        var club = world.Game._myClub!;
        var player = club._squadController._allPlayers[4];
        (player._morale, player._fitness, player._contractEndDate) = (60, 100, new DateTime(2027, 6, 30));
        (club._leagueRank, club._leagueInfo.played) = (1, 20);
        Check(false);
        club._currentLeague!.matchesRemaining = 0;
        Check(true);
        DateManager.SetDate(new DateTime(2024, 7, 20));
        (club._currentLeague.matchesRemaining, club._leagueInfo.played) = (500, 0);
        Check(true);
        club._leagueInfo.played = 1;
        Check(false);

        void Check(bool isChampion) => Assert.Equal((isChampion, isChampion, isChampion),
            (club.IsChampion, Feelings.Of(player) == Mood.Proud, Feelings.OfBoard(club) == Mood.Proud));
    }

    [Fact]
    public void Champions_of_other_countries_and_of_lower_leagues_stop_nobody()
    {
        DataManager.UserMsgData()!.newspaperData.Clear();
        Club Winner(Country country) => DataManager.Clubs.First(x => x._countryID == country && x._currentLeague is not null);
        Newspaper.ReportTitle(Newspaper.NewsPaperHeadline.TeamWinsCups, Winner(Country.England), "E_4", isGreat: false);
        Newspaper.ReportTitle(Newspaper.NewsPaperHeadline.TeamWinsCups, Winner(Country.Spain), "S_1", isGreat: true);
        Assert.False(Newspaper.IsNewspaperHeadlinePending(Newspaper.NewsPaperHeadline.TeamWinsCups));
        Assert.Contains(Winner(Country.Spain)._clubName, SocialMediaNews.Feed[^1].GetNews());
        Newspaper.ReportTitle(Newspaper.NewsPaperHeadline.TeamWinsCups, Winner(Country.England), "E_1", isGreat: true);
        Assert.True(Newspaper.IsNewspaperHeadlinePending(Newspaper.NewsPaperHeadline.TeamWinsCups));
    }

    [Theory, InlineData(2, true), InlineData(1, false)]
    public void A_former_champion_in_the_third_division_is_news(sbyte tier, bool isNews)
    {
        var league = CompetitionManager.GetLeague(Country.England, 1)!;
        var club = DataManager.Clubs.First(x => league.HasWonBefore(x));
        (club._tier, GameController.Instance!._myClub) = (tier, DataManager.Clubs.First(x => x != club));
        SocialMediaNews.HardReset();
        club.Relegate(twoLeagueRelegation: false);
        Assert.Equal(isNews, SocialMediaNews.Feed.Any(x => x.GetNews()!.Contains(club._clubName)));
    }

    [Fact]
    public void A_foreign_champion_is_news_with_his_first_title_and_with_more_than_all_others()
    {
        var league = CompetitionManager.GetLeague(Country.Spain, 1)!;
        var history = User.competitionHistoryManager.GetLeagueWinners(league._compID!)!;
        history.Clear();
        history.Add(league._teams[1]._clubID);
        league.matchesRemaining = 0;
        Assert.Equal([true, false, true, false], Enumerable.Range(0, 4).Select(year =>
        {
            if (year == 1) history.Add(league._teams[1]._clubID);
            SocialMediaNews.HardReset();
            league.CheckForLeagueTableHeadlines(new Fixture { _compID = league._compID });
            return SocialMediaNews.Feed.Count > 0;
        }));
    }

    [Fact]
    public void A_record_stays_with_whoever_set_it_until_somebody_does_better()
    {
        ClubRecord first = Spell(1), second = Spell(2);
        User._playerClubRecords.AddRange([first, second]);
        (first.recordWinHomeScore, second.recordWinHomeScore, second.recordWinAwayScore) = (5, 6, 1);
        (first.highestAttendanceAmount, second.highestAttendanceAmount) = (9_000, 9_001);
        (first.leastGoalsConceededAmount, first.leastGoalsConceededSeason) = (25, 2021);
        (second.leastGoalsConceededAmount, second.leastGoalsConceededSeason) = (20, 2022);
        Assert.Same(first, CareerRecords.GetHistoryRecord(User, RecordType.RecordWin));
        Assert.Same(second, CareerRecords.GetHistoryRecord(User, RecordType.HighestAttendance));
        Assert.Same(second, CareerRecords.GetHistoryRecord(User, RecordType.LowestGoalsConceded));
        Assert.Null(CareerRecords.GetHistoryRecord(User, RecordType.RecordSale));
        (User._currentManagerRecords!._leaguePlayed, User._currentManagerRecords._points) = (10, 21);
        second.mostSuccessfulManagerPtsPerGame = 2.05f;
        Assert.Same(User._currentManagerRecords, CareerRecords.GetHistoryRecord(User, RecordType.MostSuccessfulManager));

        static ClubRecord Spell(int club)
        {
            var spell = new ClubRecord();
            spell.Reset();
            spell._clubID = club;
            return spell;
        }
    }

    [Theory, InlineData("5,9,-1", 3, 0), InlineData(",7", 1, 0), InlineData("", 0, 0), InlineData("1,2,3,4,5,6,7,8,9,10,11,x,12,-1", 11, 2)]
    public void A_team_of_the_week_is_read_as_it_was_written(string text, int players, int subs)
    {
        var team = WeeksEleven.Of(new(Mail.MailType.TeamOfTheWeek, "", 6, data: text));
        Assert.Equal((players, subs), (team.Players.Count, team.Substitutes.Count));
        Assert.Equal(text.Trim(',').Replace("x,", ""), new Mail(Mail.MailType.TeamOfTheWeek, "", 6, carries: team)._fixedString1);
    }

    [Theory, InlineData(21, 63, false), InlineData(21, 64, true), InlineData(24, 50, true)]
    public void Only_weak_youngsters_are_left_out_of_a_national_squad(int age, int rating, bool stays)
    {
        var squad = DataManager.Players.FindAll(x => x._countryID == Country.Scotland && x._squadStatus != SquadStatus.Prospects)
            .Take(12).ToList();
        foreach (var player in DataManager.Players) player._onInternationalDuty = false;
        foreach (var player in squad) (player._onInternationalDuty, player._overall) = (true, 75);
        squad[0]._overall = rating;
        squad[0]._dob = DateManager.gameDate.AddDays(-(100 + age * 365));
        squad[1]._overall = 74 * 12 + 7 - 10 * 75 - rating; // 74 on average, and a little more
        Assert.Equal(stays, CompetitionManager.GetNationalSquad(Country.Scotland).Contains(squad[0]));
    }
}
