namespace Pitchvane.Game;

/// <summary>Sums over the ledger.</summary>
public sealed partial class FinanceController
{
    /// <summary>Of the season, the open week included.</summary>
    private int TransferMoneySpent =>
        _netTransferCosts + _twTransferCosts + _netDevCosts + _twDevCosts + _netAgentCosts + _twAgentCosts;

    public int GetRemainingTransferBudget(bool excludeWitheld) =>
        _transferBudget - TransferMoneySpent - (excludeWitheld ? _witheldTransfer : 0);

    public int GetTransferIncome() => _netTransferFeesIncome + _twTransferFeesIncome;

    public int GetTransferOutgoings() => _netAgentCosts + _twAgentCosts + _netTransferCosts + _twTransferCosts;

    public int GetTransferProfitLoss() => GetTransferIncome() - GetTransferOutgoings();

    public int GetCurrentWeekPendingIncome() =>
        _twLoansRecieved + _twTransferFeesIncome + _twCompetitionIncome + _twGateIncome + _twMerchIncome + _twOtherIncome
        + _twSponsorshipIncome + _twTVIncome;

    public int GetCurrentWeekPendingOutgoing() =>
        _twTransferCosts + _twAgentCosts + _twDevCosts + _twInterestCharged + _twOperatingCosts + _twLoanRepayements;

    public int GetCurrentWeekPending() => GetCurrentWeekPendingIncome() - GetCurrentWeekPendingOutgoing();

    public int GetLastWeekIncome() => LastWeekRevenue + _lwLoansRecieved;

    public int GetLastWeekOutgoings() =>
        _lwDevCosts + _lwTransferCosts + _lwAgentCosts + _lwWageCosts + _lwOtherWageCosts + _lwOperatingCosts + _lwStadCosts
        + _lwCommercialCosts + _lwTrainingCosts + _lwAcademyCosts + _lwInterestCharged + _lwLoanRepayements;

    public int GetLastWeekNet() => GetLastWeekIncome() - GetLastWeekOutgoings();

    public int GetAnnualRevenue() =>
        _netCommercialIncome + _netMerchIncome + _netCompetitionIncome + _netSponsorshipIncome + _netTVIncome + _netGateIncome
        + _netTransferFeesIncome + _netOtherIncome;

    public int GetAnnualIncome() => GetAnnualRevenue() + _netLoansRecieved;

    public int GetAnnualCosts() =>
        _netDevCosts + _netTransferCosts + _netAgentCosts + _netWageCosts + _netOtherWageCosts + _netOperatingCosts + _netStadCosts
        + _netCommercialCosts + _netTrainingCosts + _netAcademyCosts + _netInterestCharged;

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

    public int GetProjectedAnnualSpend() => _witheldTransfer + TransferMoneySpent + GetProjectedAnnualWage();

    public int GetProjectedSurplusDeficit() => GetTotalWageBudget() + _transferBudget - GetProjectedAnnualSpend();

    /// <summary>What the user can still spend: a chairman as much as a bank would lend him, others what the budgets leave.</summary>
    public int GetAvailableFunds() =>
        DataManager.CurrentUser is { userRole: PVXUser.UserRole.Chairman } ? _balance + GetOverdraftLimit() : GetProjectedSurplusDeficit();

    public int GetProjectedSurplusDeficitWithThreshold(float thresholdAsTransferBudgetScalar, float thresholdAsWageBudgetScalar) =>
        (int)((double)GetTotalWageBudget() * thresholdAsWageBudgetScalar + (double)_transferBudget * thresholdAsTransferBudgetScalar
            - GetProjectedAnnualSpend());

    private int LastWeekRevenue =>
        _lwCommercialIncome + _lwCompetitionIncome + _lwMerchIncome + _lwSponsorshipIncome + _lwTVIncome + _lwGateIncome
        + _lwTransferFeesIncome + _lwOtherIncome;
}
