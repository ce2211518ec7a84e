/*
 * Signals the weekly close by raising FinancesUpdated, if anyone listens, without changing a
 * figure; the monthly method does nothing and raises no event.
 */
namespace Pitchvane.Game;

/// <summary>The weekly close.</summary>
public sealed partial class FinanceController
{
    [NotYet("closes the week")]
    public void UpdateWeeklyFinances() => FinancesUpdated?.Invoke();

    [NotYet("pays back the chairman's loan")]
    public void UpdateMonthlyFinances() { }

    [NotYet("tells what the shops earn")]
    public int GetWeeklyCommercialIncome() => 0;
}
