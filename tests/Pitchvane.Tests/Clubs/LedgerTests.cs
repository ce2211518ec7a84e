namespace Pitchvane.Tests.Clubs;

public sealed class LedgerTests : IDisposable
{
    private readonly MoneyWorld world = new(3);

    public void Dispose() => world.Dispose();

    [Fact]
    public void The_balance_moves_by_what_last_week_shows()
    {
        var money = MoneyWorld.Money;
        money._balance = 5_000_000;
        money._tvMoney = 52_000_000;
        money.GrantAwardMoney(300_000);
        money.SpendDevFunds(40_000);
        money.PaySeverance(25_000);
        money.FinePlayer(1_000);
        money._twGateIncome = 200_000;
        money._seasonTotalTicketPrice = 38;
        money.UpdateWeeklyFinances();

        Assert.Equal(5_000_000 + money.GetLastWeekNet(), money._balance);
        Assert.Equal((1_000_000, 300_000), (money._lwTVIncome, money._lwCompetitionIncome));
        Assert.Equal((40_000, 25_000), (money._lwDevCosts, money._lwTransferCosts));
        Assert.Equal(money.GetTotalWageBill(true) - 1_000, money._lwWageCosts);
        Assert.Equal(0, money.GetCurrentWeekPending());
        Assert.Equal(0, money._lwWageFines);

        money.UpdateWeeklyFinances();
        Assert.Equal(5_000_000 + money.GetAnnualIncome() - money.GetAnnualOutgoings(), money._balance);
        Assert.Equal(38, money._netSeasonTotalTicketPrice);
    }

    [Theory]
    [InlineData(-1_000_000, 2_600)]
    [InlineData(-999_999_999, 0)]
    [InlineData(1_000, 0)]
    public void Debts_cost_interest_within_what_cash_can_hold(int balance, int interest)
    {
        var money = MoneyWorld.Rival._financeController;
        money._balance = 50_000_000;
        money.UpdateWeeklyFinances();
        money._balance = balance - money.GetLastWeekNet();
        money.UpdateWeeklyFinances();
        Assert.Equal(balance - interest, money._balance);
        if (interest > 0) Assert.Equal((interest, interest), (money._lwInterestCharged, money._netInterestCharged));
    }

    /// <summary>What the buyer pays, the seller receives; only the agent and the cost of business take a part.</summary>
    [Fact]
    public void A_transfer_moves_money_and_makes_none()
    {
        var (seller, buyer) = (MoneyWorld.Money, MoneyWorld.Rival._financeController);
        buyer.WitholdTransferFunds(4_000_000);
        buyer.PayTransferFee(MoneyWorld.Club, 4_000_000, 0, true);
        Assert.Equal((4_000_000, 0), (buyer._twTransferCosts, buyer._witheldTransfer));
        Assert.Equal((4_000_000, 600_000), (seller._twTransferFeesIncome, seller._twAgentCosts));
        Assert.Equal((int)(4_000_000 * 0.6f), seller._transferBudget);
    }

    /// <summary>Whatever the clubs do for ten weeks, their cash moves by what the ledgers name, and fees only change hands.</summary>
    [Fact]
    public void The_worlds_money_adds_up()
    {
        foreach (var club in DataManager.Clubs) club._financeController._balance = Rng.Next(-30_000_000, 30_000_000);
        var before = DataManager.Clubs.ConvertAll(x => x._financeController._balance);
        for (var week = 0; week < 10; week++)
        {
            foreach (var club in DataManager.Clubs)
                club._financeController.PayTransferFee(DataManager.Clubs[Rng.Next(0, 3)], Rng.Next(0, 5_000_000), Rng.Next(-1, 4), false);
            foreach (var club in DataManager.Clubs) club.WeeklyUpdate();
        }
        var ledgers = DataManager.Clubs.ConvertAll(x => x._financeController);
        Assert.Equal(ledgers.ConvertAll(x => x.GetAnnualIncome() - x.GetAnnualOutgoings()),
            ledgers.Select((x, i) => x._balance - before[i]));
        Assert.Equal(ledgers.Sum(x => x._netTransferCosts), ledgers.Sum(x => x._netTransferFeesIncome));
    }

    [Theory]
    [InlineData(1, 1_000_000)]
    [InlineData(3, 500_000)]
    [InlineData(5, 0)]
    public void Healthy_clubs_reinvest_their_fees(sbyte health, int budget)
    {
        var money = MoneyWorld.Rival._financeController;
        money._financialHealth = health;
        money.ReceiveTransferFee(1_000_000);
        Assert.Equal(budget, money._transferBudget);
    }

    /// <summary>What has been paid is no longer to come, and a Friday that comes is not left out.</summary>
    [Fact]
    public void A_seasons_wages_are_the_same_on_all_days_of_the_week()
    {
        var money = MoneyWorld.Money;
        DateManager.SetDate(new DateTime(2025, 3, 7));
        var wages = money.GetSeasonsWages();
        Assert.True(wages > 0);
        money.UpdateWeeklyFinances();
        for (var day = 8; day <= 14; day++)
        {
            DateManager.SetDate(new DateTime(2025, 3, day));
            Assert.Equal(wages, money.GetSeasonsWages());
        }
    }

    [Fact]
    public void The_last_days_of_a_season_already_count_the_next_ones_wages()
    {
        var money = MoneyWorld.Money;
        DateManager.SetDate(new DateTime(2025, 6, 2));
        Assert.Equal(52 * money.GetTotalWageBill(true), money.GetProjectedAnnualWage());
        DateManager.SetDate(new DateTime(2025, 6, 7));
        Assert.Equal(0, money.GetProjectedAnnualWage());
    }

    [Fact]
    public void A_new_season_settles_the_open_week_and_starts_empty()
    {
        var money = MoneyWorld.Money;
        money.UpdateWeeklyFinances();
        money.PaySeverance(70_000);
        money.ReceiveFunds(100_000);
        var (balance, revenue) = (money._balance, money.GetAnnualRevenue());
        money.CalculateBudgets(true, false);
        Assert.Equal(balance + 30_000, money._balance);
        Assert.Equal((revenue, 0, 0), (money._lastYearsRevenue, money.GetAnnualRevenue(), money.GetAnnualCosts()));
    }

    [Fact]
    public void A_bank_loan_ends_with_what_is_left()
    {
        var user = MoneyWorld.User;
        (user._bankLoanOutstanding, user._bankLoanMonthlyPayment, user._bankLoanInterestRate) = (150, 100, 10);
        for (var month = 0; month < 3; month++) MoneyWorld.Money.UpdateMonthlyFinances();
        Assert.Equal((0, 150, 15), (user._bankLoanOutstanding, MoneyWorld.Money._twLoanRepayements, MoneyWorld.Money._twInterestCharged));
    }

    [Theory]
    [InlineData(1_000_000, 12)]
    [InlineData(300_000, 18)]
    public void A_loan_is_repaid_in_the_months_it_was_agreed_for(int loan, int months)
    {
        var user = MoneyWorld.User;
        user.SetupBankLoan(loan, loan, loan / months, 10);
        for (var left = months; left > 0; left--)
        {
            Assert.Equal(left, ChairmanLoan.GetMonthsLeft(user._bankLoanOutstanding, user._bankLoanMonthlyPayment));
            MoneyWorld.Money.UpdateMonthlyFinances();
        }
        Assert.Equal((0, loan), (user._bankLoanOutstanding, MoneyWorld.Money._twLoanRepayements));
    }

    [Fact]
    public void An_investment_arrives_once()
    {
        var money = MoneyWorld.Money;
        money.ClubInvestment(FinanceController.InvestmentType.MultiMillionaire);
        Assert.Equal((15_000_000, 15_000_000, 1_020_000), (money._balance, money._transferBudget, MoneyWorld.Club._fanbase));
        Assert.Equal(15_000_000, money.GetAnnualRevenue());
        Assert.Equal(0, money.GetCurrentWeekPending());
    }
}
