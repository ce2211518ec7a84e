namespace Pitchvane.Game;

public sealed partial class FinanceController
{
    private const double overdraftRate = 0.002;

    /// <summary>For the user's club. What has come in or been ordered since the last weekly close counts.</summary>
    public SeasonForecast GetForecast()
    {
        var weeksLeft = DateManager.GetWeeksUntilEndOfSeason();
        var weeksPlayed = weeksInYear - weeksLeft;
        var toCome = GetIncomeToCome(weeksLeft);
        var repayments = GetRepaymentsToCome();
        // Agents and fees count once: a deal says nothing of the weeks to come.
        var costs = Spread(_netOtherWageCosts) + GetRunningCosts(toCome) + Spread(_netStadCosts)
            + Spread(_netCommercialCosts) + Spread(_netTrainingCosts) + Spread(_netAcademyCosts)
            + (_balance < 0 ? weeksLeft * (int)Math.Abs(_balance * overdraftRate) : 0) + GetLoanInterest(repayments)
            + (weeksLeft == 0 ? 0 : Math.Max(GetProjectedSurplusDeficit(), 0) / 2)
            + (weeksPlayed < 1 ? weeksLeft * GetUsualWeeklyCosts() : 0);
        var wages = GetProjectedAnnualWage();
        var (income, outgoings) = (toCome + Revenue.ToDate, Costs.ToDate - _netWageCosts + wages + costs);
        var tax = GetTax(income - outgoings);
        return new(income, outgoings, repayments, tax,
            ClosingBalance: _balance + GetCurrentWeekPending() + toCome - repayments - costs - (wages - _netWageCosts) - tax);

        int Spread(int cost) => weeksPlayed < 1 ? 0 : cost / weeksPlayed * weeksLeft;
    }

    private int GetUsualWeeklyCosts() => _wageBudget / 416
        + Math.Max(-_wageBudget / 624, Math.Min(_wageBudget / 624, GetWeeklyWageBudget() - GetTotalWageBill(true)))
        + GetStadiumCosts() + (int)(GetWeeklyCommercialIncome() * 0.25f) + GetCampaignCosts()
        + _parentClub._fanbase / 500 * (_parentClub._trainingLevel + 2) + _parentClub._fanbase / 250 * (_parentClub._youthLevel + 2);

    private static bool IsTableMoneyPaid()
    {
        var end = DateManager.GetEndOfSeasonDate();
        var first = new DateTime(end.Year, 5, 24);
        var friday = first.AddDays((DayOfWeek.Friday - first.DayOfWeek + 7) % 7);
        return DateManager.gameDate.Date > friday && DateManager.gameDate.Date <= end;
    }

    /// <summary>A quarter of the result, at the season's close.</summary>
    private static int GetTax(int net) => DateManager.gameDate.Date == DateManager.GetEndOfSeasonDate() ? 0 : (int)(net * 0.25f);

    /// <summary>A loss that the club can carry is only talked about; one that weakens it counts against whoever made it.</summary>
    public MoneyOutlook GetOutlook()
    {
        var season = GetForecast();
        var net = season.Income - season.Outgoings;
        return GetHealthAt(season.ClosingBalance) > _financialHealth || IsRuinous(net) ? MoneyOutlook.Weaker
            : net < 0 ? MoneyOutlook.Loss : MoneyOutlook.Profit;
    }

    /// <summary>More lost than the budgets were.</summary>
    public bool IsRuinous(int annualNet) => annualNet < -((long)_transferBudget + GetTotalWageBudget());

    private int GetIncomeToCome(int weeks)
    {
        GetProjectedGateAndMerchIncom(out var gates, out var merchandise);
        var youth = _parentClub.GetStaffMember(StaffType.U23Manager) is null ? 0 : GetWeeklyWageBudget() / 8;
        var isTableFinal = IsTableMoneyPaid();
        return gates + merchandise + weeks * GetSponsorshipRevenue(SponsorshipType.max, false) + (int)(_tvMoney / weeksInYear * weeks)
            + weeks * GetWeeklyCommercialIncome() + GetProjectedDomesticCupIncomeInGamesNotYetPlayed()
            + GetProjectedContinentalCupIncomeInGamesNotYetPlayed() + weeks * ((int)_supplementaryMoney / weeksInYear + youth)
            + (isTableFinal ? 0 : GetProjectedFinishingPositionTVMoney());
    }

    private static int GetLoanInterest(int repayments) => DataManager.CurrentUser is { _bankLoanOutstanding: > 0 } user
        ? ChairmanLoan.GetInterest(repayments, user._bankLoanInterestRate)
        : 0;

    /// <summary>At the end of every month, until the bank has its money back.</summary>
    private static int GetRepaymentsToCome()
    {
        if (DataManager.CurrentUser is not { _bankLoanOutstanding: > 0 } user) return 0;
        var end = DateManager.GetEndOfSeasonDate();
        var today = DateManager.gameDate;
        var months = 0;
        while (new DateTime(today.Year, today.Month, 1).AddMonths(months + 1).AddDays(-1) < end) months++;
        return months >= ChairmanLoan.GetMonthsLeft(user._bankLoanOutstanding, user._bankLoanMonthlyPayment)
            ? user._bankLoanOutstanding
            : months * user._bankLoanMonthlyPayment;
    }
}
