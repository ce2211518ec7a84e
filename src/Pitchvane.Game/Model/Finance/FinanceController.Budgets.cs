/*
 * Supplies the season's budget figures as fixed values: amounts and tier modifiers are 0, and
 * CalculateBudgets leaves the fields as they are.
 */
namespace Pitchvane.Game;

/// <summary>The season's budgets.</summary>
public sealed partial class FinanceController
{
    [NotYet("sets the budgets")]
    public void CalculateBudgets(bool resetSeasonValues, bool simulateAnyClubMode) { }

    /// <summary>
    /// A factor of 1 leaves a product as it was, where 0 would wipe it out.
    /// </summary>
    [NotYet("sets the budgets")]
    public float GetExpectationsModifier(ExpectedFinish ef, bool simulateAnyClubMode) => 1;

    [NotYet("sets the budgets")]
    public float GetTVMoney() => 0;

    [NotYet("sets the budgets")]
    public int GetWageBudget(float expMod) => 0;

    [NotYet("sets the budgets")]
    public int GetTransferBudget(float expMod) => 0;

    [NotYet("sets the budgets")]
    public int GetMaxTransferBudgetForClub() => 0;

    /// <summary>
    /// The tier is not looked at: each one gives 0, so anything multiplied by it becomes 0 as well.
    /// </summary>
    [NotYet("sets the budgets")]
    public static float GetWageModifier(int tier) => 0;

    [NotYet("sets the budgets")]
    public static float GetTVModifier(int tier) => 0;

    [NotYet("sets the budgets")]
    public static float GetTransferModifier(int tier) => 0;

    [NotYet("sets the budgets")]
    public static int GetBoardRecommendWageForDirector(Club fromClub) => 0;

    /// <summary>
    /// Gives the lowest staff wage whatever the person, club or role, while the method for a
    /// director gives 0.
    /// </summary>
    [NotYet("sets the budgets")]
    public static int GetBoardRecommendWageForStaffFromClub(Staff staff, Club fromClub, StaffType forRole) => Staff.minStaffWage;
}
