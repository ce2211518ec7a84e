/*
 * Moves money between _transferBudget and _netWageChanges, the sum of changes kept apart from
 * _wageBudget. AdjustWageBudget touches the wage side alone: a factor of 1.5 on a wage budget of
 * 1,000 adds 500. The forcing methods return false, and confidence is a fixed 50.
 */
namespace Pitchvane.Game;

/// <summary>Money that moves between the wage and the transfer budget.</summary>
public sealed partial class FinanceController
{
    public void TransferToWageBudget(int amount, bool ignoreBudgetLimit)
    {
        // The amount must be strictly below what remains: with 100 left, 99 moves and 100 does
        // not. The refusal is silent, so a caller who needs to know must compare the budgets.
        if (!ignoreBudgetLimit && GetRemainingTransferBudget(true) <= amount) return;
        _transferBudget -= amount;
        _netWageChanges += amount;
    }

    public void WageToTransferBudget(int amount)
    {
        // No limit is checked in this direction; the caller must see to it that the wages can
        // spare the amount.
        _netWageChanges -= amount;
        _transferBudget += amount;
    }

    /// <summary>1 leaves it as it is.</summary>
    public void AdjustWageBudget(float percent) => _netWageChanges += (int)((percent - 1) * _wageBudget);

    [NotYet("shifts budgets")]
    public bool ForceWageBudgetIncreaseWhenOverBudget() => false;

    [NotYet("shifts budgets")]
    public bool ForceTransferBudgetIncreaseWhenOverBudget() => false;

    [NotYet("shifts budgets")]
    public void ClampBudgetsToCurrentSpending() { }

    [NotYet("the board's trust in the money")]
    public int GetFinancialConfidence() => 50;

    [NotYet("the board's trust in the money")]
    public bool ShouldForceSell() => false;
}
