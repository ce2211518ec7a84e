using static Pitchvane.Game.LedgerLine;

namespace Pitchvane.Game;

/// <summary>Sums over the ledger.</summary>
public sealed partial class FinanceController
{
    /// <summary>Of the season, the open week included.</summary>
    private int TransferMoneySpent => GetTransferOutgoings() + this[Building].ToDate;

    public int GetRemainingTransferBudget(bool excludeWitheld) =>
        _transferBudget - TransferMoneySpent - (excludeWitheld ? _witheldTransfer : 0);

    public int GetTransferIncome() => this[TransferFees].ToDate;

    public int GetTransferOutgoings() => this[Transfers].ToDate + this[Agents].ToDate;

    public int GetTransferProfitLoss() => GetTransferIncome() - GetTransferOutgoings();

    public int GetCurrentWeekPendingIncome() => Revenue.ThisWeek + _twLoansRecieved;

    public int GetCurrentWeekPendingOutgoing() => Costs.ThisWeek + _twLoanRepayements;

    public int GetCurrentWeekPending() => GetCurrentWeekPendingIncome() - GetCurrentWeekPendingOutgoing();

    /// <summary>What has been ordered or agreed and is paid at the weekly close, with what open offers may cost.</summary>
    public int GetPromised() => GetCurrentWeekPendingOutgoing() + _witheldTransfer;

    /// <summary>What the weekly close will bring, less what the club's daily life takes of it.</summary>
    public int GetComingIn() => GetCurrentWeekPendingIncome() - GetRunningCosts();

    public int GetLastWeekIncome() => Revenue.LastWeek + _lwLoansRecieved;

    public int GetLastWeekOutgoings() => Costs.LastWeek + _lwLoanRepayements;

    public int GetLastWeekNet() => GetLastWeekIncome() - GetLastWeekOutgoings();

    public int GetAnnualRevenue() => Revenue.Season;

    public int GetAnnualIncome() => GetAnnualRevenue() + _netLoansRecieved;

    public int GetAnnualCosts() => Costs.Season;

    public int GetAnnualOutgoings() => GetAnnualCosts() + _netLoanRepayements;

    /// <summary>What was in the bank when the season's ledger was opened.</summary>
    public int GetSeasonsOpeningBalance() => _balance - GetAnnualIncome() + GetAnnualOutgoings() - _outsideLedger;

    /// <summary>Loans count on neither side.</summary>
    public int GetAnnualNet() => GetAnnualRevenue() - GetAnnualCosts();

    /// <summary>Wages in per cent of the revenue.</summary>
    public int GetFinancialFairPlay()
    {
        var revenue = GetAnnualRevenue();
        return revenue == 0 ? 0 : (int)((_netWageCosts + _netOtherWageCosts) / (float)revenue * 100);
    }

    /// <summary>The richer the club, the more of its income goes into running it.</summary>
    public int GetOperatingCostsScalar() => Math.Max(2, 2 * _financialHealth + 2);

    /// <summary>What the weekly close takes of the open week's income, and of more to come.</summary>
    public int GetRunningCosts(int more = 0) => (Revenue.ThisWeek + more) / GetOperatingCostsScalar();

    public int GetProjectedAnnualSpend() => _witheldTransfer + TransferMoneySpent + GetProjectedAnnualWage();

    public int GetProjectedSurplusDeficit() => GetTotalWageBudget() + _transferBudget - GetProjectedAnnualSpend();

    /// <summary>
    /// After its last weekly close, when the board itself has built with what was left: a season's wages and fees came to more than its
    /// budgets held.
    /// </summary>
    public bool HasOverspent => _witheldTransfer + TransferMoneySpent - this[Building].LastWeek + this[Wages].ToDate
        > GetTotalWageBudget() + _transferBudget;

    public int GetProjectedSurplusDeficitWithThreshold(float thresholdAsTransferBudgetScalar, float thresholdAsWageBudgetScalar) =>
        (int)((double)GetTotalWageBudget() * thresholdAsWageBudgetScalar + (double)_transferBudget * thresholdAsTransferBudgetScalar
            - GetProjectedAnnualSpend());
}
