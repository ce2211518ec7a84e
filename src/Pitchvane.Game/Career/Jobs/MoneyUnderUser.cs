namespace Pitchvane.Game;

/// <summary>
/// A club's money as the user would find it: with what he and the people who come with him earn, and with smaller budgets where it
/// didn't look for him. It is put back at the end of the block, so that looking at a club costs it nothing.
/// </summary>
public readonly struct MoneyUnderUser : IDisposable
{
    private readonly FinanceController? money;
    private readonly (float, int, int, int, int, int) before;

    private MoneyUnderUser(Club club, PVXUser user, bool isAnyClub)
    {
        money = club._financeController;
        before = (money._tvMoney, money._wageBudget, money._directorSalary, money._additionalBudgetFromFunds, money._transferBudget,
            money._initialTransferBudget);
        var ownWage = PVXUser.GetWageAsManager(club);
        if (isAnyClub) money.PlanBudgets(resetSeasonValues: false, simulateAnyClubMode: true);
        if (user.InBoardroom) money._directorSalary = PVXUser.GetNormalSalaryAsCash(club);
        else money._directorSalary += ownWage - club.GetStaffMember(StaffType.Manager)!._wage;
        if (isAnyClub) money.CoverWagesFromTransferBudget();
        money._directorSalary += club._staffController.GetWagesOfNewSupport();
    }

    /// <param name="isAnyClub">He would go there without being asked. Whoever buys a club finds its budgets as they are.</param>
    public static MoneyUnderUser Simulate(Club club, bool isAnyClub) =>
        SimulateJob(club, isAnyClub && DataManager.CurrentUser?.WouldBuy(club) != true);

    /// <summary>Also for somebody who could buy it, and would rather work there.</summary>
    public static MoneyUnderUser SimulateJob(Club club, bool isAnyClub) =>
        club != MyClub && DataManager.CurrentUser is { } user ? new(club, user, isAnyClub) : default;

    public void Dispose()
    {
        if (money is not null)
            (money._tvMoney, money._wageBudget, money._directorSalary, money._additionalBudgetFromFunds, money._transferBudget,
                money._initialTransferBudget) = before;
    }
}
