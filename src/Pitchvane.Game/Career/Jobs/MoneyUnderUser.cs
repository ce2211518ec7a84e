namespace Pitchvane.Game;

/// <summary>
/// A club's money as the user would find it: with what he and the people who come with him earn, and with smaller budgets where it
/// didn't look for him. It is put back at the end of the block, so that looking at a club costs it nothing.
/// </summary>
public readonly struct MoneyUnderUser : IDisposable
{
    private readonly FinanceController? money;
    private readonly int salary;
    private readonly bool isAnyClub;

    private MoneyUnderUser(Club club, PVXUser user, bool isAnyClub)
    {
        (money, salary, this.isAnyClub) = (club._financeController, club._financeController._directorSalary, isAnyClub);
        var ownWage = PVXUser.GetWageAsManager(club);
        if (isAnyClub) money.CalculateBudgets(resetSeasonValues: false, simulateAnyClubMode: true);
        if (user.InBoardroom) money._directorSalary = PVXUser.GetNormalSalaryAsCash(club);
        else money._directorSalary += ownWage - club.GetStaffMember(StaffType.Manager)!._wage;
        money._directorSalary += club._staffController.GetWagesOfNewSupport();
    }

    /// <param name="isAnyClub">He would go there without being asked; only somebody out of work does.</param>
    public static MoneyUnderUser Simulate(Club club, bool isAnyClub) =>
        club != MyClub && DataManager.CurrentUser is { } user ? new(club, user, isAnyClub && MyClub is null) : default;

    public void Dispose()
    {
        if (money is null) return;
        money._directorSalary = salary;
        if (isAnyClub) money.CalculateBudgets(resetSeasonValues: false, simulateAnyClubMode: false);
    }
}
