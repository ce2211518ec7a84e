namespace Pitchvane.Tests.Clubs;

public sealed class BudgetTests : IDisposable
{
    private readonly MoneyWorld world = new(20, PVXUser.UserRole.Director);

    public void Dispose() => world.Dispose();

    /// <summary>20 equal clubs of a million fans: 40 million of television money, and 1.3 for those who must win.</summary>
    [Fact]
    public void Budgets_follow_fans_television_and_expectations()
    {
        MoneyWorld.User.userRole = PVXUser.UserRole.Chairman;
        var money = MoneyWorld.Money;
        money._financialHealth = 3;
        money._supplementaryMoney = 20_000_000;
        money.CalculateBudgets(true, false);
        Assert.Equal((40_000_000f, 8_000_000f), (money._tvMoney, money._supplementaryMoney));
        Assert.Equal((int)Utils.RoundToSignificantFigure((31_200_000 + 0.4f * 48_000_000) * 1.3f / 52) * 52, money._wageBudget);
        Assert.Equal((int)Utils.RoundToSignificantFigure((30_000_000 + 0.35f * 48_000_000) * 1.3f), money._transferBudget);
    }

    [Fact]
    public void Wages_that_nobody_planned_come_out_of_the_transfer_budget()
    {
        DateManager.SetDate(new DateTime(2025, 6, 8));
        var money = MoneyWorld.Money;
        money.CalculateBudgets(true, false);
        var (wages, transfers) = (money._wageBudget, money._transferBudget);
        foreach (var player in MoneyWorld.Club._squadController._allPlayers) player._wage = wages / 52 / 20;
        money.CalculateBudgets(true, false);
        Assert.InRange(money._wageBudget, wages + 1, int.MaxValue);
        Assert.Equal(wages + transfers, money._wageBudget + money._transferBudget);
    }

    [Fact]
    public void New_budgets_during_a_season_keep_what_sales_have_brought()
    {
        MoneyWorld.User.userRole = PVXUser.UserRole.Chairman;
        var money = MoneyWorld.Money;
        money.CalculateBudgets(true, false);
        var sold = money._transferBudget += 3_000_000;
        money.CalculateBudgets(false, false);
        Assert.Equal(sold, money._transferBudget);
    }

    [Fact]
    public void Three_wage_increases_a_season_and_none_in_spring()
    {
        var money = MoneyWorld.Money;
        (money._wageBudget, money._transferBudget) = (156_000_000, 120_000_000);
        for (var i = 0; i < 3; i++)
        {
            money.RequestWageBudgetIncrease();
            var offer = WageBudgetOffer.Of(MoneyWorld.LastMail(Mail.MailType.WageBudgetIncreaseRequest));
            var (wages, transfers) = (money.GetTotalWageBudget(), money._transferBudget);
            money.AcceptWageBudgetIncreaseRequest();
            Assert.Equal((offer.AWeek, transfers - offer.FromTransfers, wages + offer.FromTransfers),
                (money.GetWeeklyWageBudget(), money._transferBudget, money.GetTotalWageBudget()));
        }
        Assert.False(money.CanAffordWageBudgetIncrease());

        MoneyWorld.User.userMessageData.NumberWageBudgetRequests = 0;
        DateManager.SetDate(new DateTime(2025, 6, 7));
        money.RequestWageBudgetIncrease();
        Assert.Equal(Mail.MailType.BudgetIncreaseRequestRefused, MailManager.GetMail(false)[^1]._mailType);
    }

    [Theory, InlineData(69_000_000, 0), InlineData(8_000_000, 2_700_000)]
    public void What_a_letter_says_of_the_budgets_still_holds_on_its_last_day(int transfers, int spent)
    {
        var money = MoneyWorld.Money;
        (money._wageBudget, money._transferBudget) = (78_000_000, transfers);
        for (var i = 0; i < 2; i++) money.RequestWageBudgetIncrease();
        List<Mail> letters = [.. MailManager.GetMail(false)];
        var (aWeek, fees, _) = WageBudgetOffer.Of(letters[0]);
        money._transferBudget -= spent;
        DateManager.SetDate(DateManager.gameDate.AddDays(70));
        foreach (var letter in letters) Letter.Of(letter).Answers[1].Give();
        Assert.Equal((aWeek, transfers - spent - fees), (money.GetWeeklyWageBudget(), money._transferBudget));
        Assert.Empty(MailManager.GetMail(false).Except(letters));
    }

    [Fact]
    public void Whoever_has_spent_the_money_meanwhile_hears_that_there_are_no_wages_for_it()
    {
        var money = MoneyWorld.Money;
        (money._wageBudget, money._transferBudget) = (52_000_000, 40_000_000);
        money.RequestWageBudgetIncrease();
        money._transferBudget = 0;
        Letter.Of(MoneyWorld.LastMail(Mail.MailType.WageBudgetIncreaseRequest)).Answers[1].Give();
        Assert.Equal((0, 0), (money._transferBudget, MoneyWorld.User.userMessageData.NumberWageBudgetRequests));
        Assert.Equal(Mail.MailType.BudgetIncreaseRequestRefused, MailManager.GetMail(false)[^1]._mailType);
    }

    [Fact]
    public void Seats_are_paid_for_once_a_season_and_the_next_ones_when_they_are_built()
    {
        var (club, money) = (MoneyWorld.Club, MoneyWorld.Money);
        (club._stadiumLevel, club._fanbase, money._balance) = (1, 2_000_000, 1_000_000);
        for (var step = 2; step <= 3; step++)
        {
            money._transferBudget = 0;
            for (var i = 0; i < 2; i++) money.RequestBudgetIncreaseForSeating();
            Assert.Equal(club.GetSeatingUpgradeCost(step), money._transferBudget);
            club.SetSeatingTier(step);
        }
    }

    [Fact]
    public void More_of_everything_costs_higher_sights_once_a_season()
    {
        var (club, money) = (MoneyWorld.Club, MoneyWorld.Money);
        club._expectedRank = 12;
        money.CalculateBudgets(false, false);
        money._transferBudget = 102_400_000; // no round sum any more, once players were sold or builders paid
        var (wages, transfers) = (money._wageBudget, money._transferBudget);
        money.RequestAllBudgetsIncrease();
        money.AcceptAllBudgetIncreaseRequest();
        Assert.True(money._wageBudget > wages && money._transferBudget > transfers);
        Assert.Equal(7, club._expectedRank);
        money.RequestAllBudgetsIncrease();
        Assert.Equal(Mail.MailType.BudgetIncreaseRequestRefused, MailManager.GetMail(false)[^1]._mailType);
    }

    [Theory]
    [InlineData("2024-08-03", 0.09f)]
    [InlineData("2024-08-20", 0.045f)]
    [InlineData("2024-07-20", 0.2f)]
    [InlineData("2025-01-31", 0.045f)]
    public void Boards_allow_a_margin(string date, float margin)
    {
        MoneyWorld.Club._boardStyle = 1;
        DateManager.SetDate(DateTime.Parse(date));
        Assert.Equal(margin, MoneyWorld.Club.GetBudgetMargin(), 5);
    }
}
