using Pitchvane.Tests.Clubs;

namespace Pitchvane.Tests.Career;

/// <summary>The bank, the fans and the chairman's own pocket.</summary>
public sealed class ChairmanTests : IDisposable
{
    private readonly MoneyWorld world = new();

    private static PVXUser User => MoneyWorld.User;

    private static FinanceController Money => MoneyWorld.Money;

    private static UserMessageData Story => User.userMessageData;

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData("2025-01-31", "2026-01-31"), InlineData("2024-02-29", "2025-02-28"), InlineData("2025-03-14", "2026-03-31")]
    public void An_overdraft_ends_with_its_month(string granted, string ends)
    {
        DateManager.SetDate(DateTime.Parse(granted, DataManager.DateCulture));
        User.ApplyOverDraft(1_000);
        DateManager.SetDate(DateTime.Parse(ends, DataManager.DateCulture).AddDays(-1));
        User.CheckForAndHandleOverdraftExpiry();
        Assert.Equal(1_000, User.GetOverDraftLimit());
        DateManager.SetDate(DateManager.gameDate.AddDays(1));
        User.CheckForAndHandleOverdraftExpiry();
        Assert.Equal(0, User.GetOverDraftLimit());
    }

    /// <summary>What ends is said a month before, and whoever hears it can ask for a new one in time.</summary>
    [Fact]
    public void The_bank_writes_before_an_overdraft_ends()
    {
        DateManager.SetDate(new DateTime(2024, 6, 12));
        (Money._financialHealth, Money._balance) = (3, -10);
        User.ApplyOverDraft(1_000);
        var said = new List<DateTime>();
        for (var day = new DateTime(2025, 5, 20); day < new DateTime(2025, 7, 3); day = day.AddDays(1))
        {
            DateManager.SetDate(day);
            TickerTapeList.ClearAllMessages();
            User.CheckForAndHandleOverdraftExpiry();
            if (TickerTapeList.IsTickerTapePending(TickerTapeEntry.TickerTapePanelType.OverdraftEnds)) said.Add(day);
            Assert.Equal(day >= new DateTime(2025, 5, 30), new ChairmansMeans(MoneyWorld.Club, User).CanApplyForOverdraft);
        }
        Assert.Equal([new DateTime(2025, 5, 30)], said);
        Assert.Equal((0, -10), (User.GetOverDraftLimit(), new Purse(MoneyWorld.Club)[Pocket.Fees]));
    }

    [Theory]
    [InlineData(500_000, -1_250_000, 1_500_000, 27_500), InlineData(500_000, 0, 0, 20_000), InlineData(0, -1_000, 0, 20_000)]
    [InlineData(350_000, -699_000, 1_000_000, 25_000), InlineData(123_400, -246_000, 250_000, 25_000)]
    public void Debts_are_cleared_in_whole_thresholds(int threshold, int balance, int money, int coins)
    {
        SetThreshold(threshold);
        Money._balance = balance;
        User.GetPersonalInvestmentDetails(out var cost, out var raised);
        Assert.Equal((coins, money), (cost, raised));
    }

    [Fact]
    public void Fresh_money_ends_an_administration()
    {
        Story.OverdraftDefaultStatus = UserMessageData.inAdministration;
        Story.OverdraftWarningsTriggered = 3;
        Money._balance = -100;
        PanelManager.ShowTickerTapeMessage(MoneyWorld.Club, TickerTapeEntry.TickerTapePanelType.AdministratorUltimatum, null, "");
        User.DoChairmanCashInjection(300, inGreenInvestment: false);
        Assert.Equal((200, 2, 0), (Money._balance, Story.OverdraftDefaultStatus, Story.OverdraftWarningsTriggered));
        Assert.Equal(
            [TickerTapeEntry.TickerTapePanelType.PersonalFundsResults, TickerTapeEntry.TickerTapePanelType.AdministrationEnded],
            TickerTapeList.Messages.Select(x => x.panelType));
    }

    [Fact]
    public void A_loan_reaches_the_club()
    {
        var agreed = 0;
        PVXUser.OnFinanceAgreed += () => agreed++;
        User.SetupBankLoan(1_000_000, 1_100_000, 83_333, 10);
        Assert.Equal((1, 1_000_000, 1_000_000, 10),
            (agreed, Money._twLoansRecieved, User._bankLoanOutstanding, User._bankLoanInterestRate));
        Assert.Equal(1_000_000, Amount.Of(MoneyWorld.LastMail(Mail.MailType.LoanRecieved)));
    }

    /// <summary>It is paid out on Friday, but nobody is warned about a debt that the bank itself has just covered.</summary>
    [Fact]
    public void A_loan_ends_the_warnings_on_the_day_it_is_signed()
    {
        DateManager.SetDate(new DateTime(2024, 10, 1));
        (Money._balance, Story.OverdraftWarningsTriggered) = (-900_000, 3);
        Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.Bankruptlooms);
        User.SetupBankLoan(1_000_000, 1_100_000, 83_333, 10);
        Money.CheckForAndHandleAdministration();
        Assert.Equal((0, false), (Story.OverdraftWarningsTriggered,
            Newspaper.IsNewspaperHeadlinePending(Newspaper.NewsPaperHeadline.Bankruptlooms)));
    }

    [Theory]
    [InlineData(PVXUser.UserRole.Chairman, 1, 0, false), InlineData(PVXUser.UserRole.Chairman, 2, 0, true)]
    [InlineData(PVXUser.UserRole.Chairman, 0, 3, true), InlineData(PVXUser.UserRole.Manager, 4, 3, false)]
    public void The_bank_locks_a_chairmans_purse(PVXUser.UserRole role, sbyte warnings, sbyte status, bool locked)
    {
        User.userRole = role;
        (Story.OverdraftWarningsTriggered, Story.OverdraftDefaultStatus) = (warnings, status);
        Assert.Equal(locked, Story.IsSpendingLocked());
    }

    [Fact]
    public void The_bank_lends_more_for_players_than_for_bricks()
    {
        SetThreshold(100_000);
        Money._balance = -200_000 - Money.GetCurrentWeekPending();
        Assert.True(UserMessageData.WillBankSanctionSpendingOnPlayers(50_000));
        Assert.False(UserMessageData.WillBankSanctionSpendingOnPlayers(50_001));
        Assert.True(UserMessageData.WillBankSanctionSpendingOnFacilities(0));
        Assert.False(UserMessageData.WillBankSanctionSpendingOnFacilities(1));
        User.userRole = PVXUser.UserRole.Director;
        Assert.True(UserMessageData.WillBankSanctionSpendingOnFacilities(1));
    }

    [Theory]
    [InlineData(PVXUser.UserRole.Manager, 31.2f, true), InlineData(PVXUser.UserRole.Manager, 31.1f, false)]
    [InlineData(PVXUser.UserRole.Coach, 39, true), InlineData(PVXUser.UserRole.Coach, 38, false)]
    [InlineData(PVXUser.UserRole.Director, 0, true)]
    public void Transfers_take_the_boards_trust(PVXUser.UserRole role, float trust, bool allowed)
    {
        (User.userRole, User.userMoraleData.boardConfidenceInYou, User.sportingDirectorStyle) = (role, trust, 4);
        MoneyWorld.Club._boardStyle = 4;
        Assert.Equal(allowed, Story.WillClubLetPlayerManagerHandleTransaction());
    }

    [Theory]
    [InlineData(0, 0, 1), InlineData(1, 0.25f, 1.01f), InlineData(49, 1.75f, 1.07f), InlineData(50, 2, 1.08f)]
    public void Boosts_fade_week_by_week(int days, float points, float tickets)
    {
        Story.clubRepBoostDaysRemaining = Story.ticketDemandBoostDaysRemaining = days;
        Assert.Equal((points, tickets), (Story.GetClubRepBoostPoints(), Story.GetTicketSalesBoostMultiplier()));
        Story.OnPurchaseClubRepBoost();
        Assert.Equal(56, Story.clubRepBoostDaysRemaining);
    }

    /// <summary>Their money is there when the administrators would come, also before anybody has told the user how much it is.</summary>
    [Theory]
    [InlineData(2_000_000, false), InlineData(500_000, true)]
    public void The_fans_can_save_a_club_on_the_last_day(int raised, bool isLost)
    {
        DateManager.SetDate(new DateTime(2024, 10, 5));
        (Money._balance, Story.OverdraftWarningsTriggered) = (-900_000, 3);
        MoneyWorld.Club._facilitiesLevel = 3;
        User.DoSupportersFundraiser(raised);
        Money.CheckForAndHandleAdministration();
        Assert.Equal((isLost, 3), (Story.InAdministration, MoneyWorld.Club._facilitiesLevel));
    }

    private static void SetThreshold(int threshold)
    {
        // Top clubs count twenty a fan.
        MoneyWorld.Club._fanbase = threshold / 20;
        Assert.Equal(threshold, Money.GetThreshold());
    }
}
