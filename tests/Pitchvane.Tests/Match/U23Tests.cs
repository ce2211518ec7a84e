namespace Pitchvane.Tests.Match;

/// <summary>The user's second team and its friendlies.</summary>
public sealed class U23Tests : IDisposable
{
    private static readonly DateTime monday = new(2023, 10, 16);

    private readonly CareerWorld world = new("Calderport", PVXUser.UserRole.Manager);
    private readonly PVXUser user = DataManager.CurrentUser!;
    private readonly Club club;

    public U23Tests() => club = world.Game._myClub!;

    public void Dispose() => world.Dispose();

    /// <summary>Only somebody who wants to watch is asked about it.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void An_opponent_is_found_on_Monday_a_squad_on_Thursday_and_a_result_on_Friday(bool watches)
    {
        Assert.False(user.watchU23Matches);
        user.watchU23Matches = watches;
        PlayNextOn(monday.AddDays(5));
        Live(monday);
        var opponent = DataManager.GetClub(user.U23OpponentClubID)!;
        Assert.Equal(Country.England, opponent._countryID);
        Assert.InRange(opponent._tier, 1, 3);
        Live(monday.AddDays(3));
        Assert.Equal(watches, MailManager.DoesMailExist(Mail.MailType.U23GameThisWeekToManager));
        var approved = user.userMessageData.PlayersApprovedForNextU23Match.ToList();
        Assert.NotEmpty(approved);

        var stored = FixtureManager.AllFixtures.Count;
        Live(monday.AddDays(4));
        Assert.Equal(watches, MailManager.DoesMailExist(Mail.MailType.WatchU23Match));
        if (watches) club.QuickSimU23Match();
        var eleven = club._squadController._lastStartingU23Eleven;
        Assert.Equal((11, 7, stored), (eleven.Count, club._squadController._lastStartingU23Subs.Count, FixtureManager.AllFixtures.Count));
        Assert.All(eleven.Where(x => x._currentClub == club), x => Assert.Contains(x._pID, approved));
        Assert.Matches(@"^\D+ \d+-\d+ \D+$", MailManager.GetMail(Mail.MailType.U23Game)!._fixedString1);

        Live(monday.AddDays(6));
        Assert.Equal(-1, user.U23OpponentClubID);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    [InlineData(3, false)]
    [InlineData(4, true)]
    public void A_match_in_the_middle_of_the_week_leaves_no_room(int nextMatch, bool canPlay)
    {
        DateManager.SetDate(monday);
        PlayNextOn(monday.AddDays(nextMatch));
        Assert.Equal(canPlay, club.CanPlayU23GameThisWeek());
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void A_match_to_watch_is_offered_when_there_is_a_squad(int approved, bool offered)
    {
        user.watchU23Matches = true;
        user.U23OpponentClubID = TestWorld.Find("Vauxley")._clubID;
        for (short id = 0; id < approved; id++) user.userMessageData.PlayersApprovedForNextU23Match.Add(id);
        club.SendU21MatchAlert();
        Assert.Equal(offered, MailManager.DoesMailExist(Mail.MailType.WatchU23Match));
    }

    [Fact]
    public void Whoever_is_named_on_Monday_plays_on_Friday_though_he_has_trained_meanwhile()
    {
        (user.userRole, user.watchU23Matches) = (PVXUser.UserRole.Director, true);
        var rusty = club._squadController._allPlayers[^1];
        (rusty._squadStatus, rusty._matchSharpness, rusty._fitness) = (SquadStatus.Reserves, 65, 95);
        PlayNextOn(monday.AddDays(5));
        Live(monday);
        Assert.Equal(rusty._playerName, MailManager.GetMail(Mail.MailType.U23GameThisWeek)!._fixedString1);
        rusty._matchSharpness = 75;
        Live(monday.AddDays(3));
        Assert.Contains(rusty, club._squadController.GetAllPlayersInU23Match(false));
    }

    [Fact]
    public void Without_anybody_from_the_squad_the_scholars_play()
    {
        user.watchU23Matches = true;
        user.U23OpponentClubID = TestWorld.Find("Vauxley")._clubID;
        club.SendU21PreMatchAlertAndSetUpSquad();
        U23Approval.Approve([]);
        Assert.Equal(16, club._squadController.GetAllPlayersInU23Match(false).Count(x => x.IsScholar));
        Assert.All(club._squadController.GetAllPlayersInU23Match(false), x => Assert.True(x.IsScholar));
        club.SendU21MatchAlert();
        Assert.True(MailManager.DoesMailExist(Mail.MailType.WatchU23Match));
    }

    [Fact]
    public void Whoever_has_watched_hears_once_who_was_best()
    {
        user.U23OpponentClubID = TestWorld.Find("Vauxley")._clubID;
        club.SendU21PreMatchAlertAndSetUpSquad();
        SkippedMatch.Play(club.GetU23MatchFixture()!, club);
        Assert.Single(MailManager.GetMail(unreadOnly: false), x => x._mailType == Mail.MailType.U23Game);
        Assert.All(club._squadController._lastStartingU23Eleven, x => Assert.True(x._shirtNumber > 0)); // as they have played
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Whoever_is_hurt_stays_at_home(bool isNewList)
    {
        var hurt = club._squadController._allPlayers[^1];
        hurt._squadStatus = SquadStatus.Prospects;
        user.userMessageData.PlayersApprovedForNextU23Match.Add(hurt._pID);
        Assert.Contains(hurt, club._squadController.GetAllPlayersInU23Match(isNewList));
        hurt.InjurePlayer(20);
        Assert.DoesNotContain(hurt, club._squadController.GetAllPlayersInU23Match(isNewList));
    }

    [Fact]
    public void Scholars_recover_between_their_matches()
    {
        DateManager.SetDate(monday);
        var scholar = YouthManager.secondYearScholars[0]!;
        (scholar._fitness, scholar._lastFitnessUpdate) = (30, DateManager.dayIndex - 14);
        club._squadController.CreateU23SquadFromAvailablePlayers([scholar], null);
        Assert.InRange(scholar._fitness, 90, 100);
    }

    [Fact]
    public void It_can_be_watched_and_counts_for_nothing_but_practice()
    {
        user.U23OpponentClubID = TestWorld.Find("Vauxley")._clubID;
        var fixture = club.GetU23MatchFixture()!;
        List<int> borrowed = [];
        foreach (var side in (Club[])[fixture._homeTeam!, fixture._awayTeam!]) side._squadController.GetU23MatchDaySquad(true, borrowed);
        foreach (var player in club._squadController._allPlayers) player._matchSharpness = 70;
        var engine = new MatchEngine();
        engine.PrepFixture(fixture);
        engine.StartMatch();
        engine.SkipToEnd();

        Assert.True(fixture._played);
        Assert.Null(engine.managerMatchAdviceManager);
        Assert.Equal((0, 0), (club._seasonStats.played, club._squadController._allPlayers.Sum(x => x._seasonStats._matchesPlayed)));
        Assert.All(club._squadController._allPlayers, x =>
            Assert.Equal(x._matchSharpness > 70, x._lastClubMatchStartTime is >= 0 and < 4800));
    }

    [Fact]
    public void Two_sides_without_youngsters_borrow_different_men_and_wear_free_numbers()
    {
        List<int> borrowed = [];
        var sides = new[] { club, TestWorld.Find("Vauxley") }
            .Select(x => x._squadController.CreateU23SquadFromAvailablePlayers([], borrowed)).ToList();
        var players = sides.SelectMany(x => x._activePlayers.OfType<Player>().Concat(x._reserves)).ToList();
        Assert.Equal(36, players.Distinct().Count());
        Assert.All(players, x => Assert.InRange(x.GetAge(), 0, 23));
        Assert.All(players, x => Assert.True(x._fitnessDecrement < 0)); // nobody plays without getting tired
        Assert.Equal(PlayingPosition.GK, sides[0]._activePlayers[0]!._position);
        var used = club._squadController.GetUsedShirtNumbers();
        Assert.DoesNotContain(sides[0]._activePlayers, x => used.Contains(x!._shirtNumber));
    }

    private void PlayNextOn(DateTime day)
    {
        foreach (var fixture in FixtureManager.GetAllFixturesForClub(club)!) fixture._played = fixture._matchDate < day.AddDays(7);
        var next = FixtureManager.GetAllFixturesForClub(club)![0];
        (next._played, next._matchDate) = (false, day);
    }

    private void Live(DateTime day)
    {
        DateManager.SetDate(day);
        club.CheckU23Week();
    }
}
