using Pitchvane.Tests.Diary;
using static Pitchvane.Game.Newspaper;
using static Pitchvane.Game.PVXUser.UserRole;
using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Tests.Days;

/// <summary>What taking, changing and losing a job does to the user and his club.</summary>
public sealed class JobChangeTests : IDisposable
{
    private readonly CareerWorld world = new();

    private static PVXUser User => DataManager.CurrentUser!;

    private static Club Club => TestWorld.Find("Holmesea");

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(Manager, 60, 80, false, 66), InlineData(Manager, 60, 80, true, 65), InlineData(Manager, 80, 60, false, 74)]
    [InlineData(Manager, 70, 70, false, 70), InlineData(Director, 60, 80, false, 60)]
    public void A_new_club_moves_the_reputation_of_those_on_the_touchline(
        PVXUser.UserRole role, float before, int clubRating, bool anyClub, float after)
    {
        User.userRole = role;
        User.reputation = before;
        Rate(Club, clubRating);
        world.Game.SetClub(Club, 2, customClub: false, anyClub, role);
        Assert.Equal(after, User.reputation, 0.1f);
        Assert.Equal((Club, Club._clubID, role, 2025), (world.Game._myClub, User._club, User.userRole, User.contractExpiry));
    }

    /// <summary>It is a harder job once a good predecessor has left, but the letter was written before.</summary>
    [Theory, InlineData(Coach, true), InlineData(Manager, false)]
    public void The_target_pays_what_was_promised(PVXUser.UserRole role, bool anyClub)
    {
        Club.GetStaffMember(StaffType.Manager)!.SetRating(95, StaffType.Manager);
        Club.UpdateStaffRating();
        var promised = Club.GetHitTargetBonusCalc(anyClub);
        world.Game.SetClub(Club, 2, customClub: false, anyClub, role);
        Assert.Equal(promised, User.hitTargetBonus);
        Assert.NotEqual(promised, Club.GetHitTargetBonusCalc(anyClub));
    }

    [Fact]
    public void Bids_and_promises_stay_behind_and_the_new_clubs_players_are_the_users()
    {
        Take(Director);
        var next = DataManager.Clubs.First(x => x != Club && x._currentLeague == Club._currentLeague);
        var player = next._squadController._allPlayers[0];
        TransferMarket.PlayerTransferBidMade(player, 500_000, accepted: true, newBid: true);
        TransferMarket.AddShortlistedPlayer(player, StaffType.Max);
        User.hittingTargetBonus = 0.1f;
        (User.userMessageData.BudgetChangedRequested, User.userMessageData.DaysOverTransferBudget) = (6, 100);
        Club._financeController._transferBudget = -100_000_000;
        world.Game.SetClub(next, 2, customClub: false, anyClubMode: false, Director);
        Assert.Equal((false, false, 0), (TransferMarket.HasHadBidAccepted(player), TransferMarket.IsShortlisted(player),
            next._financeController.GetEndOfSeasoRewardBonus()));
        Assert.Equal((0, null), (User.userMessageData.BudgetChangedRequested, BoardVeto.OfSpending()));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void The_news_are_those_of_the_users_league(bool sameLeague)
    {
        Take(Director);
        SocialMediaNewsEntry news = new(SocialMediaNewsEntry.EntryType.NewsBarFreeTransfer, Club, Club._squadController._allPlayers[0]);
        SocialMediaNews.NewMessage(news);
        var next = DataManager.Clubs.First(x =>
            x != Club && x._currentLeague is { } league && league == Club._currentLeague == sameLeague);
        world.Game.SetClub(next, 2, customClub: false, anyClubMode: false, Director);
        Assert.Equal(sameLeague, SocialMediaNews.Feed.Contains(news));
    }

    /// <summary>Not only once he has left the game and come back.</summary>
    [Fact]
    public void Whoever_comes_to_a_club_reads_how_its_lent_players_do()
    {
        var lent = Club._squadController._allPlayers[0];
        TestWorld.Find("Solmouth")._squadController.Loan(lent, 500, canRecall: false, optionToBuy: false, monthExpires: 0);
        Take(Director);
        Assert.Equal([lent], LoanRecord.All.Select(x => x.Player));
    }

    [Fact]
    public void Nobody_comes_whom_his_club_asked_before_the_user_was_there()
    {
        var player = DataManager.Players.First(x => x.IsFreeAgent);
        TransferMarket.MakeOffer(player, new() { _club = Club, _clubID = Club._clubID, _wageAmount = 500_000 });
        var coach = DataManager.Staffs.First(x => x.IsFreeAgent && x.GetStaffType() == StaffType.Manager);
        Club._staffController.Fire(Club.GetStaffMember(StaffType.HeadCoach), severance: true, retiring: false, firedByBoard: false);
        Assert.True(StaffTransferMarket.FileClubOffer(coach, Club, request: null, StaffType.HeadCoach, 500_000, 1_000));
        Take(Director);
        LongWork.Finish(TransferMarket.ProcessOffers(endOfWindow: false));
        StaffTransferMarket.ProcessOffers();
        Assert.Equal((null, null, 0), (player._currentClub, coach._currentClub, Club._financeController._witheldTransfer));
    }

    [Theory, InlineData(2023, 6, 10), InlineData(2023, 11, 20), InlineData(2024, 2, 10)]
    public void A_contract_ends_when_the_chairman_says(int year, int month, int day)
    {
        DateManager.SetDate(new DateTime(year, month, day));
        var interview = new JobInterview(Club, InterviewPanel.InterviewType.Standard, 2);
        var end = interview.GetEndOfContract();
        interview.Accept();
        Assert.Equal(end.Year, User.contractExpiry);
    }

    /// <summary>Until 7 June the table, the matches and the money are those of the season that is over.</summary>
    [Theory, InlineData(3, false, false), InlineData(7, false, true), InlineData(8, true, true)]
    public void Whoever_comes_in_June_is_asked_for_nothing_of_last_season(int day, bool isDrawnUp, bool hearsOfTargets)
    {
        DateManager.SetDate(new DateTime(2025, 6, day));
        Club._leagueInfo.played = isDrawnUp ? 0 : 46;
        Take(Director);
        Assert.Equal(isDrawnUp, User.targets.GetTarget(0) != TargetsController.TargetType.None);
        Assert.Equal(isDrawnUp, MailManager.DoesMailExist(Mail.MailType.TVMoney));
        Assert.Equal(hearsOfTargets, TickerTapeList.IsTickerTapePending(TickerTapePanelType.BoardTargetsIntro));
    }

    [Fact]
    public void The_manager_of_a_new_club_does_not_answer_for_the_last_one()
    {
        Take(Director);
        for (var i = 0; i < 3; i++) User.AddResultToRecords(1, true, 2, 0);
        Assert.Equal((Club._clubID, 9), (User._currentManagerRecords!._clubID, User._currentManagerRecords._points));
        var next = DataManager.Clubs.First(x => x != Club && x._currentLeague == Club._currentLeague);
        world.Game.SetClub(next, 2, customClub: false, anyClubMode: false, Director);
        Assert.Equal((next._clubID, 0), (User._currentManagerRecords._clubID, User._currentManagerRecords._played));
    }

    [Theory, InlineData(50, 60, 250, 51), InlineData(50, 60, 950, 57.5), InlineData(60, 55, 50, 53)]
    public void A_lost_job_takes_part_of_the_reputation_with_it(float atStart, float now, int days, float after)
    {
        Take(Manager);
        (User.jobStartReputation, User.reputation) = (atStart, now);
        User._currentClubRecords!._startDate = DateManager.gameDate.AddDays(-days).ToString("M/d/yyyy", DataManager.DateCulture);
        world.Game.SetClub(null, -1, customClub: false, anyClubMode: false, Manager);
        Assert.Equal(after, User.reputation, 0.1f);
        Assert.Equal((null, true), (world.Game._myClub, User.IsOutOfWork));
        Assert.False(Club.GetStaffMember(StaffType.Manager) is { IsYourself: true });
    }

    /// <summary>The last club goes up, and he is a better man on the day he leaves it.</summary>
    [Fact]
    public void Whoever_leaves_in_May_is_paid_what_the_offer_said()
    {
        Take(Manager);
        (Club._leagueRank, Club._leagueInfo.played, Club._currentLeague!.matchesRemaining, User.reputation) = (1, 46, 0, 65);
        User.AddResultToRecords(1, true, 4, 0);
        var told = DataManager.Clubs.ToDictionary(x => x, x => x.GetMonthlyWageCalc());
        User.reputation = 69;
        var next = DataManager.Clubs.First(x => x != Club && x.GetMonthlyWageCalc() != told[x]);
        User.reputation = 65;
        world.Game.SetClub(next, 2, customClub: false, anyClubMode: false, Manager);
        Assert.Equal(told[next], User.GetMonthlyWage());
    }

    [Fact]
    public void What_twenty_rich_seasons_have_cost_can_be_read()
    {
        Take(Director);
        for (var year = 0; year < 20; year++)
            TransferMarket.AddToTransferHistory(Club._squadController._allPlayers[0], DateManager.gameDate, null, Club, 300_000_000);
        world.Game.SetClub(null, -1, customClub: false, anyClubMode: false, Director);
        Assert.Equal("£6,000,000,000", Utils.GetFormattedCurrency(CareerRecords.GetTotal(User).transfersInValue));
    }

    /// <summary>How many goals it has brought is known after its last match.</summary>
    [Theory, InlineData(0, 4), InlineData(1, 0)]
    public void Whoever_leaves_in_May_has_the_season_in_his_records(int matchesLeft, int goals)
    {
        Take(Director);
        var match = FixtureManager.GetAllFixturesForClub(Club)!.Find(x => x._fixtureType == FixtureType.League && x._homeTeam == Club)!;
        (match._played, match._homeScore) = (true, 4);
        User.AddResultToRecords(1, true, 4, 0);
        (Club._leagueInfo.played, Club._currentLeague!.matchesRemaining) = (46 - matchesLeft, matchesLeft);
        world.Game.SetClub(null, -1, customClub: false, anyClubMode: false, Director);
        Assert.Equal(goals, User._playerClubRecords[^1].mostGoalsScoredAmount);
    }

    [Theory]
    [InlineData(TickerTapePanelType.EndSeasonContractDismiss, 10_000, 10_000, NewsPaperHeadline.ContactDismissed)]
    [InlineData(TickerTapePanelType.EndSeasonContractDismiss, 0, 0, NewsPaperHeadline.ContactDismissed)]
    [InlineData(TickerTapePanelType.EndSeasonExpireDismiss, 0, 0, NewsPaperHeadline.ContractExpired)]
    [InlineData(TickerTapePanelType.BoardSacksYou, 0, 0, null)]
    [InlineData(TickerTapePanelType.NewBoardWantsNewDirector, 0, 15_000, null)]
    public void Whoever_is_dismissed_is_out_of_work(TickerTapePanelType kind, int param, int coins, NewsPaperHeadline? page)
    {
        Take(Director);
        var before = User._coins;
        TickerTapeList.ClearAllMessages();
        PanelManager.ShowTickerTapeMessage(Club, kind, null, "ButtonOkay", 0, new Amount(param));
        while (TickerTapeList.GetNextEntry() is { } talk)
        {
            TickerTapeList.RemoveEntry(talk);
            Replies.To(talk)[0].Choose();
        }
        Assert.Equal((null, true, coins), (world.Game._myClub, User.firedFromJob, User._coins - before));
        Assert.Equal(page, User.userMessageData.newspaperData.SingleOrDefault()?.PendingNewsPaperHeadline);
    }

    [Theory, InlineData(1, false), InlineData(3, true)]
    public void A_bank_lends_to_the_chairman_of_a_poor_club(int health, bool lends)
    {
        Club._financeController._financialHealth = (sbyte)health;
        Take(Chairman);
        Assert.Equal(lends, User._overdraftLimit > 0);
        Assert.Equal(lends, TickerTapeList.IsTickerTapePending(TickerTapePanelType.BankIntro));
    }

    [Theory, InlineData(20, false), InlineData(5, true)]
    public void Nobody_introduces_himself_twice_to_a_director_who_buys_the_club(int days, bool isNew)
    {
        Take(Director);
        DateManager.SetDate(DateManager.gameDate.AddDays(days));
        world.Game.SetClub(Club, -1, customClub: false, anyClubMode: false, Chairman);
        Assert.Equal(isNew, TickerTapeList.Messages.Any(x => x.panelType == TickerTapePanelType.ComManagerIntroduction));
    }

    [Fact]
    public void A_side_plays_on_as_it_did_under_the_man_before_the_user()
    {
        foreach (var club in (Club[])[Club, TestWorld.Find("Garstow")])
        {
            var before = ReadTactics(club);
            world.Game.SetClub(club, 2, customClub: false, anyClubMode: false, Manager);
            Assert.Equal(before, ReadTactics(club));
        }
        var last = ReadTactics(world.Game._myClub!);
        DataManager.SaveGame();
        world.Reload();
        Assert.Equal(last, ReadTactics(world.Game._myClub!));

        static object ReadTactics(Club club)
        {
            var x = club.GetStaffMember(StaffType.Manager)!;
            return (x._preferredPlaystyle, x._preferredFormation, x._mentality, x._tactic,
                x._shootingTactic, x._final3rdTactic, x._exploitTactic);
        }
    }

    [Theory, InlineData(Director), InlineData(Manager)]
    public void Whoever_comes_finds_his_side_prepared_like_any_other(PVXUser.UserRole role)
    {
        var match = new Fixture { _compID = "E_1", _fixtureType = FixtureType.League, _matchDate = DateManager.gameDate };
        match.SetClubs(Club, TestWorld.Find("Solmouth"));
        FixtureManager.AddFixtures([match]);
        foreach (var last in (float[])[0.9f, 1.1f])
        {
            User.diary.Teach(last);
            world.Game.SetClub(null, -1, customClub: false, anyClubMode: false, role);
            Take(role);
            Assert.InRange(User.diary.Preparation, 0.94f, 1);
            User.userMessageData.fullScoutReportPurchased = true;
            var report = new OpponentReport(match._awayTeam!);
            Assert.NotEqual(report.Strength, report.Weakness);
        }
    }

    /// <summary>No bonus is handed over by the club that has just sacked him, and the next one has words of its own.</summary>
    [Fact]
    public void Whoever_leaves_has_his_pay_and_is_no_new_face_any_more()
    {
        Rate(Club, (int)User.GetRating()); // nobody there has to ask who he is
        Take(Director);
        var first = (Talk(), Page());
        var (coins, bonus) = (User._coins, User.GetWinBonus());
        Assert.True(bonus > 0);
        RewardsList.NewReward(Reward.RewardType.MatchWin, 0);
        world.Game.SetClub(null, -1, customClub: false, anyClubMode: false, Director);
        Assert.DoesNotContain(Reward.RewardType.MatchWin, RewardsList.Unpaid);
        Assert.Equal(coins + bonus, User._coins);
        Take(Director);
        var second = (Talk(), Page());
        Assert.NotEqual(first.Item1, second.Item1);
        Assert.NotEqual(first.Item2, second.Item2);

        static string? Talk() => TickerTapeList.Messages.First(x => x.panelType == TickerTapeEntry.TickerTapePanelType.BoardWelcome)
            .GetMessage();

        static string? Page() => Open()?.GetHeadlineText();
    }

    [Fact]
    public void Whoever_picks_the_side_takes_the_managers_place_and_gives_it_back()
    {
        var manager = Club.GetStaffMember(StaffType.Manager)!;
        Take(Manager);
        Assert.True(Club.GetStaffMember(StaffType.Manager)!.IsYourself);
        Assert.NotEqual(Club, manager._currentClub);
        world.Game.SetClub(Club, 2, customClub: false, anyClubMode: false, Director);
        Assert.True(Club.GetStaffMember(StaffType.Manager)!.IsCaretaker);
    }

    [Fact]
    public void A_manager_who_buys_his_club_keeps_his_record_and_hands_it_to_nobody()
    {
        Take(Manager);
        for (var i = 0; i < 3; i++) User.AddResultToRecords(1, true, 2, 0);
        User.OverrideCoinBalance(Club.GetTakoverCost());
        Assert.True(new JobInterview(Club, InterviewPanel.InterviewType.PurchaseClub, -1).Accept());
        Assert.Equal((User.GetFormalName(), 3f), (User._playerClubRecords[^1].mostSuccessfulManagerName,
            User._playerClubRecords[^1].mostSuccessfulManagerPtsPerGame));
        Assert.Equal((true, 0), (Club.GetStaffMember(StaffType.Manager)!.IsCaretaker, User._currentManagerRecords!._played));
    }

    private void Take(PVXUser.UserRole role)
    {
        User.userRole = role;
        world.Game.SetClub(Club, 2, customClub: false, anyClubMode: false, role);
    }

    private static void Rate(Club club, int rating)
    {
        foreach (var player in club._squadController._allPlayers) player._overall = rating + 0.5f;
        club.UpdateClubRating();
    }
}
