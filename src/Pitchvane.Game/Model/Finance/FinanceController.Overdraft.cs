/*
 * Reports a club without debts: not overdrawn, with limit and interest at 0, and with checks that
 * do nothing.
 */
namespace Pitchvane.Game;

/// <summary>A chairman's debts.</summary>
public sealed partial class FinanceController
{
    [NotYet("watches a chairman's debts")]
    public bool IsOverdrawn() => false;

    [NotYet("watches a chairman's debts")]
    public int GetOverdraftLimit() => 0;

    [NotYet("watches a chairman's debts")]
    public int GetDailyOverdraftInterest() => 0;

    /// <summary>
    /// Takes its figure straight from GetThreshold, so a change there also moves this balance.
    /// </summary>
    public int BalanceRequiredToGetOUtOfAdministration() => GetThreshold();

    [NotYet("watches a chairman's debts")]
    public void CheckForAndHandleAdministration() { }

    [NotYet("watches a chairman's debts")]
    public void CheckFinanceTargets() { }
}
