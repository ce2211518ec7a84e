namespace Pitchvane.Tests.Clubs;

/// <summary>Whoever follows the money finds every pound of it.</summary>
public sealed class OutsideLedgerTests
{
    [Fact]
    public void Money_that_no_line_names_is_counted_apart()
    {
        using var world = new MoneyWorld();
        var money = MoneyWorld.Money;
        money._balance = 8_000_000;
        money.CalculateBudgets(resetSeasonValues: true, simulateAnyClubMode: false);
        var opening = money._balance;
        money.NewBoardInvestment(700_000);
        money.ClubInvestment(FinanceController.InvestmentType.Local);
        money.ReceiveFunds(45_000);
        money.UpdateWeeklyFinances();
        MoneyWorld.User.SetupBankLoan(1_000_000, 1_200_000, 100_000, 20);
        money.UpdateBalance(-30_000);
        money.UpdateWeeklyFinances();

        Assert.Equal(670_000, money._outsideLedger);
        Assert.Equal(opening, money.GetSeasonsOpeningBalance());
    }

    /// <summary>A whole season of the user's club and all the others, with tax, dividends and everything that boards do.</summary>
    [Fact, Trait("Category", "Slow")]
    public void A_seasons_ledger_explains_the_balance_to_the_pound()
    {
        using var world = new CareerWorld("Holmesea", PVXUser.UserRole.Director);
        var opening = DataManager.Clubs.ConvertAll(x => x._financeController._balance);
        world.PlayUntil(new DateTime(2024, 6, 7));
        foreach (var club in DataManager.Clubs) club.FinalWeeklyUpdate();
        Assert.Equal(opening, DataManager.Clubs.ConvertAll(x => x._financeController.GetSeasonsOpeningBalance()));
        Assert.Contains(DataManager.Clubs, x => x._financeController._outsideLedger != 0);
    }
}
