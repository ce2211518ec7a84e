namespace Pitchvane.Game;

public sealed partial class FinanceController
{
    /// <summary>
    /// What the weekly closes to come will book if every week is like this one, and what the season's last days bring. What has come in
    /// or been ordered since the last close counts.
    /// </summary>
    /// <param name="deal">On the table: as if it were signed.</param>
    public SeasonForecast GetForecast(PurseChange deal = default)
    {
        _twTransferCosts += deal.Promised;
        var season = Foresee(newWages: -deal.Wages);
        _twTransferCosts -= deal.Promised;
        return season;
    }

    /// <summary>A loss that the club can carry is only talked about; one that weakens it counts against whoever made it.</summary>
    public MoneyOutlook GetOutlook()
    {
        var season = GetForecast();
        var net = season.Income - season.Outgoings;
        return GetHealthAt(season.ClosingBalance) > _financialHealth || IsRuinous(net) ? MoneyOutlook.Weaker
            : season.ClosingBalance < 0 ? MoneyOutlook.Debt : net < 0 ? MoneyOutlook.Loss : MoneyOutlook.Profit;
    }

    /// <summary>More lost than the budgets were.</summary>
    public bool IsRuinous(int annualNet) => annualNet < -((long)_transferBudget + GetTotalWageBudget());

    private SeasonForecast Foresee(int newWages)
    {
        var weeks = DateManager.CountWeeklyCloses();
        var lastPayment = weeks > 1 ? GetProjectedFinalTvMoney() : 0;
        var toCome = GetIncomeToCome(weeks) + lastPayment;
        var repayments = GetRepaymentsToCome();
        var built = weeks > 0 ? GetUnspentForBuilding() : 0;
        var costs = weeks * (GetTotalWageBill(includeLoanees: true) + newWages + GetWeeklyCosts(newWages).Sum(x => x.Amount)
                + GetDailyOverdraftInterest())
            + GetEndOfSeasoRewardBonus() + GetRunningCosts(toCome) + GetLoanInterest(repayments) + built
            + (IsMyClub ? ConstructionController.GetInstalmentsToCome() : 0);
        var (income, outgoings) = (toCome + Revenue.ToDate, Costs.ToDate + costs);
        var tax = weeks > 0 ? GetTax(income - outgoings) : 0;
        var today = _balance + GetCurrentWeekPending();
        var closing = today + toCome - repayments - costs - tax;
        var beforePayment = closing + tax + built - lastPayment + lastPayment / GetOperatingCostsScalar();
        var lowest = Math.Min(today, Math.Min(beforePayment, closing));
        return new(income, outgoings, repayments, tax, closing, lowest,
            Short: GetChairman() is null ? 0 : Math.Max(0, -lowest - GetAgreedOverdraft()));
    }

    /// <summary>Without what the league pays out by its table at the last close but one.</summary>
    private int GetIncomeToCome(int weeks) => weeks * GetWeeklyIncome().Sum(x => x.Amount) + GetMatchIncomeToCome()
        + GetProjectedDomesticCupIncomeInGamesNotYetPlayed() + GetProjectedContinentalCupIncomeInGamesNotYetPlayed();

    private static int GetLoanInterest(int repayments) => DataManager.CurrentUser is { _bankLoanOutstanding: > 0 } user
        ? ChairmanLoan.GetInterest(repayments, user._bankLoanInterestRate)
        : 0;

    /// <summary>At the end of every month, until the bank has its money back.</summary>
    private int GetRepaymentsToCome()
    {
        if (!IsMyClub || DataManager.CurrentUser is not { _bankLoanOutstanding: > 0 } user) return 0;
        var end = DateManager.GetEndOfSeasonDate();
        var today = DateManager.gameDate;
        var months = 0;
        while (new DateTime(today.Year, today.Month, 1).AddMonths(months + 1).AddDays(-1) < end) months++;
        return months >= ChairmanLoan.GetMonthsLeft(user._bankLoanOutstanding, user._bankLoanMonthlyPayment)
            ? user._bankLoanOutstanding
            : months * user._bankLoanMonthlyPayment;
    }
}
