namespace Pitchvane.Game;

/// <summary>
/// Moves money between wages and transfers, step by step. A chairman may also raise each budget, and take back what he has given
/// since he sat down to it. Steps grow with the wages that are about to be promised.
/// </summary>
public sealed class BudgetShifts(Club club, int promisedWages = 0)
{
    private const float step = 0.05f;

    private readonly FinanceController money = club._financeController;
    private readonly float
        startingWageBudget = club._financeController.GetTotalWageBudget(),
        startingAvailableFunds = club._financeController._transferBudget;

    /// <summary>A year's worth of one step; a week's is its 52nd part.</summary>
    public int Step => (int)((money.GetInitialWeeklyWageBudget() + promisedWages) * step * weeksInYear);

    public int WeeklyStep => (int)((money.GetInitialWeeklyWageBudget() + promisedWages) * step);

    public bool CanMoveToWages => CanMove(1);

    public bool CanMoveToTransfers => CanMove(-1);

    /// <summary>
    /// So many steps to the wages, or below 0 to the transfers. What has just gone to the wages can come back, whatever they are.
    /// </summary>
    public bool CanMove(int steps) => steps < 0
        ? money.GetWeeklyWageBudget() + steps * WeeklyStep >= money.GetTotalWageBill(includeLoanees: true)
            || money.GetTotalWageBudget() + steps * Step >= startingWageBudget
        : money.GetRemainingTransferBudget(excludeWitheld: true) >= steps * Step
            && steps * WeeklyStep + money.GetWeeklyWageBudget() <= money.GetInitialWeeklyWageBudgetWithWageCapMultiplier();

    public void MoveToWages()
    {
        if (CanMoveToWages) money.TransferToWageBudget(Step, ignoreBudgetLimit: true);
        club.CheckBudgets(false);
    }

    public void MoveToTransfers()
    {
        if (CanMoveToTransfers) money.WageToTransferBudget(Step);
        club.CheckBudgets(false);
    }

    public void GetWageBudgetLimits(out float minimum, out float intervals, out float maximum)
    {
        intervals = Utils.RoundToSignificantFigure(money._wageBudget * 0.1f / weeksInYear) * weeksInYear;
        minimum = Math.Min(money.GetProjectedAnnualWage(), startingWageBudget);
        maximum = money._wageBudget * 2f;
    }

    public void GetAvailableFundsLimits(out float minimum, out float intervals, out float maximum)
    {
        intervals = Utils.RoundToSignificantFigure(money._initialTransferBudget * 0.1f);
        minimum = Math.Min(
            Math.Max(money._initialTransferBudget, startingAvailableFunds) - money.GetRemainingTransferBudget(excludeWitheld: true),
            startingAvailableFunds);
        maximum = money._initialTransferBudget * 2f;
    }

    /// <summary>By so many steps, as far as the limits allow.</summary>
    public bool ChangeWageBudget(int steps, bool isTrial = false)
    {
        GetWageBudgetLimits(out var least, out var interval, out var most);
        if (!Fits(money.GetTotalWageBudget(), steps * interval, least, most)) return false;
        if (!isTrial) money._netWageChanges += (int)(steps * interval);
        return true;
    }

    public bool ChangeAvailableFunds(int steps, bool isTrial = false)
    {
        GetAvailableFundsLimits(out var least, out var interval, out var most);
        if (!Fits(money._transferBudget, steps * interval, least, most)) return false;
        if (!isTrial) money._transferBudget += (int)(steps * interval);
        return true;
    }

    private static bool Fits(float now, float change, float least, float most) =>
        change > 0 ? now + change <= most : change < 0 && now + change >= least;
}
