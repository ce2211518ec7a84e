namespace Pitchvane.Game;

/// <summary>Money that moves between the wage and the transfer budget, and the board's trust in all of it.</summary>
public sealed partial class FinanceController
{
    /// <summary>By board style: a board that trusts the finances no more than this sells players.</summary>
    private static readonly int[] confidenceToSell = [28, 32, 34, 36, 38];

    public void TransferToWageBudget(int amount, bool ignoreBudgetLimit)
    {
        if (!ignoreBudgetLimit && GetRemainingTransferBudget(true) <= amount) return;
        _transferBudget -= amount;
        _netWageChanges += amount;
    }

    public void WageToTransferBudget(int amount)
    {
        _netWageChanges -= amount;
        _transferBudget += amount;
    }

    /// <summary>The board takes back what nobody has spent.</summary>
    public void ClampBudgetsToCurrentSpending()
    {
        var yearlyBill = GetTotalWageBill(true) * weeksInYear;
        if (yearlyBill < GetTotalWageBudget()) _netWageChanges = yearlyBill - _wageBudget;
        _transferBudget -= Math.Max(0, RemainingTransferMoney);
    }

    /// <summary>5 to 99.</summary>
    public int GetFinancialConfidence()
    {
        var perFan = _parentClub.GetTier(true) / (float)_parentClub._fanbase;
        var confidence = Math.Clamp(GetAnnualNet() * perFan * 0.5f, -10, 10)
            + 108 - 18 * _financialHealth
            + GetMaxWageDeficit() * perFan
            + Math.Clamp(GetProjectedSurplusDeficit() * perFan, -10, 10)
            + Math.Clamp(_balance * perFan * 0.5f, -15, 20);
        return (int)Math.Clamp(confidence, 5, 99);
    }

    public bool ShouldForceSell() => _parentClub is not null && DataManager.CurrentUser?.userRole != PVXUser.UserRole.Chairman
        && GetFinancialConfidence() <= confidenceToSell[_parentClub._boardStyle is >= 1 and <= 5 ? _parentClub._boardStyle - 1 : 4];

    /// <summary>Held back for open offers counts as spent.</summary>
    private int RemainingTransferMoney => GetRemainingTransferBudget(true);
}
