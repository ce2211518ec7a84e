namespace Pitchvane.Tests.Clubs;

public sealed class AdministrationTests : IDisposable
{
    private readonly MoneyWorld world = new();

    private static UserMessageData Story => MoneyWorld.User.userMessageData;

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_chairman_who_stays_in_debt_is_warned_and_then_loses_points_and_property()
    {
        var (club, money) = (MoneyWorld.Club, MoneyWorld.Money);
        money._balance = -90_000_000;
        club._leagueInfo.points = 50;
        club._facilitiesLevel = 4;
        var unit = club.GetFacilitiesUpgradeCost();

        PassDays(new DateTime(2025, 3, 1), new DateTime(2025, 5, 31));
        Assert.Equal(3, Story.OverdraftWarningsTriggered);
        Assert.Equal([Mail.MailType.OverdraftExceeded, Mail.MailType.OverdraftExceeded2, Mail.MailType.OverdraftExceeded3],
            MailManager.GetMail(false).Select(x => x._mailType));

        PassDays(new DateTime(2025, 6, 1), new DateTime(2025, 6, 7));
        Assert.True(Story.InAdministration);
        Assert.True(Story.PointsDeductionPending);
        Assert.Equal((50, 1, 3 * unit), (club._leagueInfo.points, club._facilitiesLevel, money._twOtherIncome));
        Assert.True(Story.IsSpendingLocked());

        money._balance = money.GetThreshold();
        money.CheckFinanceTargets();
        Assert.Equal((2, 0), (Story.OverdraftDefaultStatus, Story.OverdraftWarningsTriggered));
        var free = TickerTapeList.Messages.Single(x => x.panelType == TickerTapeEntry.TickerTapePanelType.OverLimited);
        Assert.NotNull(Conversation.Of(free));
        money._balance = -90_000_000;
        Assert.Null(Conversation.Of(free));
    }

    [Theory]
    [InlineData("2024-07-06", 38)]
    [InlineData("2025-03-01", 38)]
    [InlineData("2025-04-05", 50)]
    [InlineData("2025-06-07", 50)]
    public void Points_go_at_once_while_enough_of_the_season_is_left(string firstSaturday, int points)
    {
        DateManager.SetDate(DateTime.Parse(firstSaturday));
        MoneyWorld.Money._balance = -30_000_000;
        MoneyWorld.Club._leagueInfo.points = 50;
        Story.OverdraftWarningsTriggered = 3;
        MoneyWorld.Money.CheckForAndHandleAdministration();
        Assert.Equal((points, points == 50), (MoneyWorld.Club._leagueInfo.points, Story.PointsDeductionPending));
        Assert.False(TickerTapeList.IsTickerTapePending(TickerTapeEntry.TickerTapePanelType.AdvisorOverdraft)); // too late for the bank
    }

    /// <summary>A club that has stayed up loses them after the last match, and may go down for it.</summary>
    [Theory]
    [InlineData(1, "PointsOffAfterLastMatch"), InlineData(0, "PointsOffNextSeason")]
    public void The_letter_says_which_table_loses_the_points(int matchesLeft, string told)
    {
        DateManager.SetDate(new DateTime(2025, 5, 3));
        MoneyWorld.Money._balance = -30_000_000;
        MoneyWorld.Club._currentLeague!.matchesRemaining = matchesLeft;
        Story.OverdraftWarningsTriggered = 3;
        MoneyWorld.Money.CheckForAndHandleAdministration();
        Assert.Contains(Texts.Get(told), Letter.Of(MoneyWorld.LastMail(Mail.MailType.AdminPointsDeductionDelay)).Text);
    }

    /// <summary>Who goes down is punished in the next league; nobody takes the last one from an owner.</summary>
    [Theory]
    [InlineData(true, -12), InlineData(false, 0)]
    public void The_last_match_settles_when_the_points_go(bool isLastLeague, int points)
    {
        CompetitionManager.Leagues.Clear();
        var league = new League(new("E_1", "League", "League", Country.England, 1, 2, 2, 0, Bottom: isLastLeague));
        CompetitionManager.Leagues.Add(league);
        (league.matchesRemaining, Story.PointsDeductionPending) = (1, true);
        league.ReportMatchResult(new Fixture
        {
            _compID = "E_1",
            _homeTeam = MoneyWorld.Rival,
            _awayTeam = MoneyWorld.Club,
            _homeScore = 1,
            _played = true,
        }, skipChecks: true);
        Assert.Equal((points, points == 0), (MoneyWorld.Club._leagueInfo.points, Story.PointsDeductionPending));
        Assert.Equal(!isLastLeague, TickerTapeList.GetDueEntries().Count > 0); // that he stays up nobody can count out yet
    }

    [Fact]
    public void Who_has_nothing_else_gives_up_his_stadium_and_then_hears_an_ultimatum()
    {
        var club = MoneyWorld.Club;
        MoneyWorld.Money._balance = -900_000_000;
        Story.OverdraftDefaultStatus = UserMessageData.inAdministration;
        club._facilitiesLevel = club._trainingLevel = club._youthLevel = club._fitnessLevel = club._medicalLevel = 1;
        DateManager.SetDate(new DateTime(2025, 3, 3));
        MoneyWorld.Money.CheckForAndHandleAdministration();
        Assert.Equal((1, "Club 1 Park"), (club.GetStadiumTier(), club._ground));
        Assert.False(TickerTapeList.IsTickerTapePending(TickerTapeEntry.TickerTapePanelType.AdministratorUltimatum));
        MoneyWorld.Money.CheckForAndHandleAdministration();
        Assert.True(TickerTapeList.IsTickerTapePending(TickerTapeEntry.TickerTapePanelType.AdministratorUltimatum));
    }

    /// <summary>The days between two seasons pass without him, and whatever he raises himself need not be sold.</summary>
    [Fact]
    public void Nothing_more_is_sold_before_the_owner_knows()
    {
        var club = MoneyWorld.Club;
        MoneyWorld.Money._balance = -900_000_000;
        Story.OverdraftWarningsTriggered = 3;
        club._facilitiesLevel = club._trainingLevel = club._youthLevel = club._fitnessLevel = 1;
        club._medicalLevel = 4;
        PassDays(new DateTime(2024, 6, 1), new DateTime(2024, 6, 6));
        Assert.Equal([TickerTapeEntry.TickerTapePanelType.ClubAdministration, TickerTapeEntry.TickerTapePanelType.AssetSellOff],
            TickerTapeList.Messages.Select(x => x.panelType));

        TickerTapeList.ClearAllMessages();
        PassDays(new DateTime(2024, 6, 7), new DateTime(2024, 6, 7));
        Assert.Equal(1, club.GetStadiumTier());
    }

    /// <summary>The administrators want a reserve as well, but nobody loses his players or his club for that.</summary>
    [Theory]
    [InlineData(1, 0, false), InlineData(1, -1, true), InlineData(2, 0, true)]
    public void Who_has_sold_everything_is_free_when_he_owes_nothing(sbyte academy, int balance, bool isStillSold)
    {
        var club = MoneyWorld.Club;
        club._facilitiesLevel = club._trainingLevel = club._fitnessLevel = club._medicalLevel = 1;
        club._youthLevel = academy;
        club.SetStadiumTier(1, 1, true);
        (Story.OverdraftDefaultStatus, MoneyWorld.Money._balance) = (UserMessageData.inAdministration, balance);
        MoneyWorld.Money.CheckFinanceTargets();
        Assert.Equal(isStillSold, Story.InAdministration);
    }

    [Theory, InlineData(4), InlineData(0.25f)]
    public void What_the_administrators_ask_for_does_not_grow_with_the_club_but_falls_with_it(float growth)
    {
        var money = MoneyWorld.Money;
        DateManager.SetDate(new DateTime(2025, 6, 7));
        (money._balance, Story.OverdraftWarningsTriggered) = (-900_000_000, 3);
        var reserve = money.GetThreshold();
        money.CheckForAndHandleAdministration();
        MoneyWorld.Club._fanbase = (int)(MoneyWorld.Club._fanbase * growth);
        if (growth < 1) reserve = money.GetThreshold();
        MoneyWorld.User._adminFundsRecieved = 0;
        MoneyWorld.Club._youthLevel = 2;
        foreach (var missing in (int[])[1, 0])
        {
            money._balance = reserve - missing;
            money.CheckFinanceTargets();
            Assert.Equal(missing > 0, Story.InAdministration);
        }
    }

    /// <summary>The best man's contract ends the day before anybody can be sold.</summary>
    [Fact]
    public void The_administrators_wait_for_somebody_who_will_still_be_there()
    {
        DateManager.SetDate(new DateTime(2025, 3, 1));
        for (var i = 0; i < 16; i++)
            Squads.SquadWorld.AddPlayer(MoneyWorld.Club, PlayingPosition.CF, rating: i == 15 ? 95 : 60 + i, age: 24)
                .SetContract(new DateTime(2023, 7, 1), new DateTime(i == 15 ? 2025 : 2026, 6, 30));
        var first = MoneyWorld.Club.FindFirstForSale(1_000)!;
        Assert.Equal((2026, 74), (first.GetContractExpiryYear(), first.GetRoundedOverallRating()));
    }

    /// <summary>Half the squad has gone with its contracts, and comes back in new men before the first match.</summary>
    [Theory, InlineData(1, false), InlineData(20, true)]
    public void Nobody_loses_his_club_in_the_days_in_which_its_squad_is_filled(int day, bool isLost)
    {
        var club = MoneyWorld.Club;
        club._facilitiesLevel = club._trainingLevel = club._youthLevel = club._fitnessLevel = club._medicalLevel = 1;
        club.SetStadiumTier(1, 1, true);
        club._squadController._allPlayers.RemoveRange(0, club._squadController._allPlayers.Count - 8);
        (Story.OverdraftDefaultStatus, MoneyWorld.Money._balance) = (UserMessageData.inAdministration, -30_000_000);
        PassDays(new DateTime(2025, 7, day), new DateTime(2025, 7, day));
        Assert.Equal(isLost, TickerTapeList.IsTickerTapePending(TickerTapeEntry.TickerTapePanelType.AdministratorUltimatum));
    }

    [Fact]
    public void A_manager_does_not_answer_for_debts()
    {
        MoneyWorld.User.userRole = PVXUser.UserRole.Manager;
        MoneyWorld.Money._balance = -900_000_000;
        PassDays(new DateTime(2024, 7, 1), new DateTime(2025, 6, 1));
        Assert.Equal((0, 0), (Story.OverdraftWarningsTriggered, MailManager.GetMail(false).Count));
    }

    private static void PassDays(DateTime first, DateTime last)
    {
        for (var day = first; day <= last; day = day.AddDays(1))
        {
            DateManager.SetDate(day);
            MoneyWorld.Money.CheckForAndHandleAdministration();
        }
    }
}
