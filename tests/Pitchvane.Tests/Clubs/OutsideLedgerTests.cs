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

    /// <summary>Also last season's, once the books are closed and the career is saved.</summary>
    [Fact]
    public void Every_column_of_the_ledger_adds_up_after_weeks_of_a_season()
    {
        using var career = new CareerWorld("Holmesea");
        var money = career.Game._myClub!._financeController;
        career.PlayUntil(new DateTime(2023, 9, 6));
        money.ReceiveTransferFee(310_000);
        money.ReceiveFunds(45_000);
        career.PlayUntil(new DateTime(2023, 9, 13));
        var (income, costs) = (LedgerEntry.Income(money), LedgerEntry.Costs(money));
        var revenue = money.GetAnnualRevenue();
        Assert.Equal((money.GetLastWeekIncome(), revenue), (income.Sum(x => x.Amounts.LastWeek), income.Sum(x => x.Amounts.Season)));
        Assert.Equal((money.GetLastWeekOutgoings(), money.GetAnnualCosts()),
            (costs.Sum(x => x.Amounts.LastWeek), costs.Sum(x => x.Amounts.Season)));

        money.CalculateBudgets(resetSeasonValues: true, simulateAnyClubMode: false);
        var saved = money.Serialize();
        Assert.Equal(revenue, LastSeason(saved, DataManager.SAVE_VERSION).Sum());
        var older = LastSeason(saved, saveVersion: 4);
        Assert.Equal(3, older.Count(x => x == LedgerAmounts.NotKept));
        Assert.Equal(money._lastYearsGateReceipts, older[0]);
        Assert.All(LastSeason(new FinanceController().Serialize(), saveVersion: 4), x => Assert.Equal(0, x));
    }

    private static int[] LastSeason(byte[] saved, int saveVersion)
    {
        var money = new FinanceController { _parentClub = DataManager.Clubs[0] };
        money.Deserialize(saved, saveVersion: saveVersion);
        return [.. LedgerEntry.Income(money).Select(x => x.Amounts.LastSeason)];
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
