using Pitchvane.Tests.Squads;

namespace Pitchvane.Tests.Career;

public sealed class MoraleTests : IDisposable
{
    private readonly SquadWorld world = new();
    private readonly Club ours = SquadWorld.AddClub(1), theirs = SquadWorld.AddClub(2);
    private readonly Staff manager;

    public MoraleTests()
    {
        SquadWorld.FillSquad(ours);
        SquadWorld.FillSquad(theirs, 79);
        SquadWorld.Start(ours);
        manager = ours.GetStaffMember(StaffType.Manager)!;
        manager.SetRating(70, StaffType.Manager);
        manager.morale = 60;
        Trust.ResetConfidenceForNewJob();
        Story.BoardQuestionConfdenceInYouWeek = -1;
    }

    private static UserMoraleData Trust => DataManager.UserMoraleData()!;

    private static UserMessageData Story => DataManager.UserMsgData()!;

    private static IEnumerable<TickerTapeEntry.TickerTapePanelType> Talks => TickerTapeList.Messages.Select(x => x.panelType);

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(30, -10, 23.571f)]
    [InlineData(20, -5, 18.571f)]
    [InlineData(70, 20, 82.857f)]
    [InlineData(85, 5, 86.429f)]
    [InlineData(24, 10, 34)]
    [InlineData(10, 0, 20.714f)]
    [InlineData(90, 0, 82.857f)]
    [InlineData(90, -5, 81.429f)]
    public void Morale_moves_slowly_near_the_ends(float morale, float change, float after) =>
        Assert.Equal(after, morale + MoraleManager.GetAdjustedMoraleChange(morale, change), 3);

    [Theory]
    [InlineData(PVXUser.UserRole.Director, 70, 10, false, 75)]
    [InlineData(PVXUser.UserRole.Director, 76, 3, false, 76)]
    [InlineData(PVXUser.UserRole.Director, 76, -3, false, 73)]
    [InlineData(PVXUser.UserRole.Manager, 70, 20, false, 82.857f)]   // the board trusts him
    [InlineData(PVXUser.UserRole.Director, 45, -10, true, 40)]
    [InlineData(PVXUser.UserRole.Director, 38, -5, true, 38)]
    [InlineData(PVXUser.UserRole.Director, 38, -5, false, 33)]
    public void Players_are_bound_to_their_manager_and_the_injured_are_spared(
        PVXUser.UserRole role, float morale, float change, bool injured, float after)
    {
        DataManager.CurrentUser!.userRole = role;
        var player = ours._squadController._allPlayers[4];
        player._morale = morale;
        if (injured) player._injuryIndex = 3;
        MoraleManager.UpdatePlayersMorale(player, manager, change);
        Assert.Equal(after, player._morale, 3);
    }

    [Fact]
    public void A_win_against_a_much_better_side_lifts_most_who_were_there()
    {
        var starter = ours._squadController._allPlayers[4];
        ours._squadController._lastStartingEleven.Add(starter);
        foreach (var player in ours._squadController._allPlayers) player._morale = 55;
        starter._matchRating[0] = 750;
        var fixture = new Fixture { _played = true, _homeScore = 1 };
        fixture.SetClubs(ours, theirs);
        MoraleManager.UpdateMoralePostMatch(fixture);
        Assert.Equal(65.5f, manager.morale, 3);
        Assert.Equal(65.4f, starter._morale, 3);   // clean sheet, in the team, played well, won
        Assert.Equal(55 - 3 + 5.5f * 65 / 55 / 2, ours._squadController._allPlayers[5]._morale, 3);
        Assert.True(Trust.boardConfidenceInYou > 75 && Trust.fansConfidenceInManager > 75);

        MoraleManager.UpdateAIMoralePostMatch(theirs, fixture);
        Assert.All(theirs._squadController._allPlayers, x => Assert.InRange(x._morale, 70, 95));
    }

    [Fact]
    public void Nobody_is_happy_after_three_defeats_in_a_row()
    {
        var players = ours._squadController._allPlayers;
        foreach (var player in players) player._morale = 95;
        for (var i = 0; i < 3; i++)
        {
            DateManager.SetDate(DateManager.gameDate.AddDays(7));
            var lost = new Fixture { _gameID = i + 1, _played = true, _awayScore = 1, _matchDate = DateManager.gameDate };
            lost.SetClubs(ours, theirs);
            FixtureManager.AddFixtures([lost]);
            MoraleManager.UpdateMoralePostMatch(lost);
        }
        Assert.All(players, x => Assert.True(x._morale <= 70 && x._moraleChange <= 0));
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(0, true)]
    public void A_manager_is_booed_unless_his_team_has_just_won(byte goals, bool isBooed)
    {
        var match = new Fixture { _gameID = 1, _played = true, _homeScore = goals, _matchDate = DateManager.gameDate.AddDays(-2) };
        match.SetClubs(ours, theirs);
        FixtureManager.AddFixtures([match]);
        (Trust.fansConfidenceInManager, Story.FansBooManagerHeadline) = (25, 0);
        MoraleManager.UpdateFansConfidenceInManager(-20);
        Assert.Equal(isBooed, Story.FansBooManagerHeadline != 0);
    }

    [Fact]
    public void The_board_warns_a_manager_twice_and_then_dismisses_him()
    {
        Trust.boardConfidenceInManager = 28;
        MoraleManager.UpdateBoardConfidenceInManager(-5);
        MoraleManager.UpdateBoardConfidenceInManager(-30);   // the second warning comes another week
        Assert.Equal([Mail.MailType.BoardConfInManager1], SquadWorld.Mails());
        DateManager.SetDate(DateManager.gameDate.AddDays(7));
        MoraleManager.UpdateBoardConfidenceInManager(-1);
        Assert.Equal([Mail.MailType.BoardConfInManager1, Mail.MailType.BoardConfInManager2], SquadWorld.Mails());
        Assert.Contains(TickerTapeEntry.TickerTapePanelType.ManagerRequestsSupport, Talks);

        var lost = new Fixture { _played = true, _awayScore = 3 };
        lost.SetClubs(ours, theirs);
        for (var week = 0; week < 30 && Story.ConfidenceInManagerQuestioned == 2; week++)
        {
            DateManager.SetDate(DateManager.gameDate.AddDays(7));
            MoraleManager.UpdateMoralePostMatch(lost);
            Trust.boardConfidenceInManager = 20;
        }
        Assert.Equal(3, Story.ConfidenceInManagerQuestioned);
        Assert.Contains(Mail.MailType.BoardSacksManager, SquadWorld.Mails());
        Assert.NotSame(manager, ours.GetStaffMember(StaffType.Manager));
    }

    [Theory]
    [InlineData(PVXUser.UserRole.Director, 18, -7, 16, true)]
    [InlineData(PVXUser.UserRole.Director, 25, -14, 21, false)]
    [InlineData(PVXUser.UserRole.Coach, 30, -12, 23, true)]
    [InlineData(PVXUser.UserRole.Chairman, 18, -7, 18, false)]
    public void The_board_speaks_to_the_user_before_it_loses_patience(
        PVXUser.UserRole role, float before, float change, float after, bool speaks)
    {
        DataManager.CurrentUser!.userRole = role;
        Trust.boardConfidenceInYou = before;
        MoraleManager.UpdateBoardConfidenceInYou(change);
        Assert.Equal(after, Trust.boardConfidenceInYou, 3);
        Assert.Equal(speaks, Talks.Contains(TickerTapeEntry.TickerTapePanelType.BoardConfidenceInYou));
    }

    [Theory, InlineData(5, false), InlineData(6, true)]
    public void The_board_lets_six_weeks_pass_before_it_speaks_to_the_user_again(int weeks, bool speaks)
    {
        DateManager.SetDate(new DateTime(2024, 10, 1));
        (Story.BoardQuestionConfdenceInYouWeek, Trust.boardConfidenceInYou) = (DateManager.GetWeek() - weeks, 18);
        MoraleManager.UpdateBoardConfidenceInYou(-7);
        Assert.Equal(speaks, Talks.Contains(TickerTapeEntry.TickerTapePanelType.BoardConfidenceInYou));
    }

    /// <summary>
    /// One disaster that crosses both lines is a warning; the next match may cost the job, but not in the first two seasons of
    /// somebody who is two places short of the ninth that he was asked for.
    /// </summary>
    [Theory, InlineData("6/10/2023", 12, true), InlineData("6/10/2023", 11, false), InlineData("6/10/2022", 11, true)]
    public void Nobody_is_sacked_out_of_the_blue(string start, sbyte place, bool isSacked)
    {
        var user = DataManager.CurrentUser!;
        (user.userRole, ours._boardStyle) = (PVXUser.UserRole.Manager, 5);    // the least patient one
        (user._currentClubRecords, ours._leagueRank) = (new() { _startDate = start }, place);
        DateManager.SetDate(new DateTime(2024, 12, 1));
        Trust.boardConfidenceInYou = 40;
        MoraleManager.UpdateBoardConfidenceInYou(-80);
        Assert.Contains(TickerTapeEntry.TickerTapePanelType.BoardConfidenceInYou, Talks);
        DateManager.SetDate(new DateTime(2024, 12, 10));
        MoraleManager.UpdateBoardConfidenceInYou(-1);   // nothing has been played since
        Assert.False(PhoneCallPopUp.IsPendingPhoneCall());

        var match = new Fixture { _played = true, _matchDate = new DateTime(2024, 12, 14), _compID = "E_1" };
        match.SetClubs(ours, theirs);
        FixtureManager.AddFixture(match, duringSeason: true);
        DateManager.SetDate(match._matchDate);
        MoraleManager.UpdateBoardConfidenceInYou(1);   // whatever pleased it
        Assert.False(PhoneCallPopUp.IsPendingPhoneCall());
        MoraleManager.UpdateBoardConfidenceInYou(-80);
        Assert.Equal(isSacked, PhoneCallPopUp.IsPendingPhoneCall());
    }

    [Fact]
    public void Whoever_wants_to_leave_asks_a_club_that_can_sell_him()
    {
        var players = ours._squadController._allPlayers;
        players.ForEach(x => (x._morale, x._squadStatus) = (50, SquadStatus.Reserves));
        players[..3].ForEach(x => x._morale = 10);
        players[1].TransferListPlayer(1);
        players[2].LoanOut();
        MoraleManager.SeasonPlayerMoraleChecks();
        Assert.Same(players[0], Assert.Single(TickerTapeList.Messages).GetMsgPlayer());
    }

    /// <summary>What was said in autumn is no warning in spring.</summary>
    [Fact]
    public void An_old_warning_is_repeated_first()
    {
        (DataManager.CurrentUser!._currentClubRecords, ours._leagueRank) = (new() { _startDate = "6/10/2023" }, 20);
        DateManager.SetDate(new DateTime(2025, 3, 1));
        (Story.BoardQuestionConfdenceInYouWeek, Trust.boardConfidenceInYou) = (20, 5);
        MoraleManager.UpdateBoardConfidenceInYou(-1);
        Assert.False(PhoneCallPopUp.IsPendingPhoneCall());
        Assert.Equal(DateManager.GetWeek(), Story.BoardQuestionConfdenceInYouWeek);
    }

    [Fact]
    public void The_sixth_loss_of_a_day_moves_nobody()
    {
        var star = SquadWorld.AddPlayer(theirs, PlayingPosition.CF, 90);
        for (var losses = 0; losses < 5; losses++) MoraleManager.UpdateMoraleAfterLosingPlayer(star);
        var morale = manager.morale;
        MoraleManager.UpdateMoraleAfterLosingPlayer(star);
        Assert.Equal(morale, manager.morale);
        MoraleManager.AdvanceDay();
        MoraleManager.UpdateMoraleAfterLosingPlayer(star);
        Assert.True(manager.morale < morale);
    }

    [Theory]
    [InlineData("2024-07-14", false)]
    [InlineData("2024-11-10", true)]
    [InlineData("2025-03-09", true)]
    [InlineData("2025-06-01", false)]
    public void The_fortnightly_review_belongs_to_the_season(string date, bool moves)
    {
        DateManager.SetDate(DateTime.Parse(date));
        DataManager.CurrentUser!._coins = 2_000_000;   // everybody sees it
        MoraleManager.UpdateMoraleBiWeekly();
        Assert.Equal(moves, manager.morale < 60);
        Assert.Equal(moves, Trust.fansConfidenceInYou < 75);
    }

    [Fact]
    public void A_season_below_expectations_costs_trust()
    {
        ours._expectedRank = 1;
        ours._leagueRank = 15;
        Trust.boardConfidenceInYou = 90;
        Trust.boardConfidenceInManager = 20;
        Story.ConfidenceInManagerQuestioned = 2;
        MoraleManager.UpdateMoraleBoardReview();
        Assert.Equal(72, Trust.boardConfidenceInYou, 3);
        Trust.boardConfidenceInManager = 20;
        MoraleManager.UpdateMoraleAfterSeasonFinish();
        Assert.Equal((60f, 50f, 0), (Trust.boardConfidenceInYou, Trust.boardConfidenceInManager, Story.ConfidenceInManagerQuestioned));
        Assert.All(ours._squadController._allPlayers, x => Assert.InRange(x._morale, 50, 66));
    }
}
