namespace Pitchvane.Game;

/// <summary>What a director or chairman draws from his club, in steps around the normal salary.</summary>
public sealed partial class PVXUser
{
    private const int coinsAtNormalSalary = 1_500, coinsAStep = 250;

    public int GetDirectorSalaryAsCoins() => GetDirectorSalaryAsCoins(DirectorSalary);

    /// <summary>For a step of ten per cent between 70 and 130; the normal salary for anything else.</summary>
    public static int GetDirectorSalaryAsCoins(int salary) => coinsAtNormalSalary + GetSteps(salary) * coinsAStep;

    /// <summary>In the club's money.</summary>
    public int GetDirectorSalaryAsCash()
    {
        if (MyClub is not { _financeController: var finance } club) return 0;
        if (finance._directorSalary == 0) finance._directorSalary = FinanceController.GetBoardRecommendWageForDirector(club);
        var normal = GetNormalSalaryAsCash(club);
        return (int)(normal + GetSteps(DirectorSalary) * Utils.RoundToSignificantFigure(normal * 0.25f));
    }

    /// <summary>What the club pays a user, before he chooses to draw more or less.</summary>
    public static int GetNormalSalaryAsCash(Club club) => (int)Utils.RoundToSignificantFigure(club._financeController._directorSalary * 3);

    /// <summary>What the club pays him in its dugout.</summary>
    public static int GetWageAsManager(Club club) => 2 * club._financeController.GetAverageWage();

    private static int GetSteps(int salary) => salary is >= 70 and <= 130 && salary % 10 == 0 ? (salary - 100) / 10 : 0;
}
