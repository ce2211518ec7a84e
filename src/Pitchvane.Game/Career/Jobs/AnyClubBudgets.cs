namespace Pitchvane.Game;

/// <summary>
/// A club's budgets as they would be under somebody whom it didn't look for. They are put back at the end of the block, so
/// that looking at a club costs it nothing.
/// </summary>
public readonly struct AnyClubBudgets : IDisposable
{
    private readonly FinanceController? money;

    private AnyClubBudgets(FinanceController money)
    {
        this.money = money;
        money.CalculateBudgets(resetSeasonValues: false, simulateAnyClubMode: true);
    }

    /// <summary>Only for somebody out of work; no club changes nothing.</summary>
    public static AnyClubBudgets Simulate(Club? club) => MyClub is null && club is not null ? new(club._financeController) : default;

    public void Dispose() => money?.CalculateBudgets(resetSeasonValues: false, simulateAnyClubMode: false);
}
