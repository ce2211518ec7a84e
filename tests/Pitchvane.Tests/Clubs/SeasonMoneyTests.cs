namespace Pitchvane.Tests.Clubs;

public sealed class SeasonMoneyTests : IDisposable
{
    // 50,000 fans in a lower tier, so that a threshold is 250,000.
    private readonly MoneyWorld world = new(fans: 50_000);

    public SeasonMoneyTests() => MoneyWorld.Club._tier = MoneyWorld.Rival._tier = 2;

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(750_001, 1)]
    [InlineData(750_000, 2)]
    [InlineData(375_000, 3)]
    [InlineData(-375_000, 4)]
    [InlineData(-750_000, 5)]
    public void Cash_earns_a_grade(int balance, int grade)
    {
        MoneyWorld.Money._balance = balance;
        Assert.Equal(grade, MoneyWorld.Money.GetCurrentFinancialHealth());
    }

    [Theory]
    [InlineData(2, -10, 250_000, 500_000)]
    [InlineData(2, 375_001, 0, 0)]
    [InlineData(5, 1_250_001, -375_000, -250_000)]
    [InlineData(3, -750_001, 375_000, 500_000)]
    public void Boards_correct_extreme_balances(sbyte health, int balance, int least, int most)
    {
        var money = MoneyWorld.Rival._financeController;
        (money._financialHealth, money._balance) = (health, balance);
        money.AdjustFinancialHealth(false);
        Assert.InRange(money._balance - balance, least, most);
        Assert.Equal(money.GetCurrentFinancialHealth(), money._financialHealth);
    }

    [Theory]
    [InlineData(1_000_010, -250_000, Mail.MailType.AnnualTaxPaid)]
    [InlineData(-100, 25, Mail.MailType.AnnualTaxRebate)]
    public void Profits_are_taxed_and_losses_earn_a_rebate(int net, int change, Mail.MailType told)
    {
        var money = MoneyWorld.Money;
        money._netGateIncome = net;
        money._financialHealth = 3;
        money.ProcessTaxAndDividends(false);
        Assert.Equal(change, money._balance);
        Assert.Equal(new TaxBill(Math.Abs(change), Balance: change), TaxBill.Of(MoneyWorld.LastMail(told)));
    }

    [Fact]
    public void Televisions_letter_names_what_the_league_shares_out()
    {
        MoneyWorld.Money._tvMoney = 480_000;
        MoneyWorld.Club.SendTVMoneyEmail();
        Assert.Contains(Utils.GetFormattedCurrency(480_000 + 240_000), Letter.Of(MoneyWorld.LastMail(Mail.MailType.TVMoney)).Text);

        MoneyWorld.Club._leagueRank = 2;
        MoneyWorld.Club.AwardFinalTvMoney();
        Assert.Equal(240_000, MoneyWorld.Money._twTVIncome);
    }

    [Fact]
    public void Owners_of_a_healthy_club_take_dividends_and_the_user_his_part()
    {
        var money = MoneyWorld.Money;
        (money._netGateIncome, money._balance, money._financialHealth) = (10, 2_500_000, 1);
        money.ProcessTaxAndDividends(false);
        var dividends = Amount.Of(MoneyWorld.LastMail(Mail.MailType.Dividends));
        Assert.InRange(dividends, 1_200_000, 1_400_000);
        Assert.Equal((2_500_000 - dividends, 4_000), (money._balance, MoneyWorld.User.lastDividend));
        Assert.Equal(Reward.RewardType.Dividend, RewardsList.GetNextEntry()!.rewardtype);

        (money._balance, MoneyWorld.User.lastDividend) = (100_000, 4_000);
        money.ProcessTaxAndDividends(false);
        Assert.Equal(0, MoneyWorld.User.lastDividend);
    }

    [Fact]
    public void A_season_closes_the_books_of_the_users_club_and_grants_what_he_asked_for()
    {
        var (club, story) = (MoneyWorld.Club, MoneyWorld.User.userMessageData);
        (club._leagueRank, club._expectedRank, club._trainingLevel) = (1, 2, 5);
        club._financeController._balance = 900_000_000;
        club._financeController._financialHealth = 1;
        club._financeController._transferBudget = 900_000_000;
        MoneyWorld.User.userMoraleData.boardConfidenceInYou = MoneyWorld.User.userMoraleData.boardConfidenceInFinances = 80;
        story.pendingConstructionRequest = ConstructionType.trainingGround;
        club.FinalWeeklyUpdate();
        Assert.True(ConstructionController.JobExists(club._clubID, ConstructionType.trainingGround));
        Assert.Equal((ConstructionType.max, 2), (story.pendingConstructionRequest, club._lastTier));

        club._trainingLevel = 6;
        story.pendingConstructionRequest = ConstructionType.trainingGround;
        Assert.False(club.WillBoardApproveUpgradeRequestFromManagerAfterReview(false, out _, out _));
    }
}
