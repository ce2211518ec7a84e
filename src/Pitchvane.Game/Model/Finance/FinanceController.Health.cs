/*
 * Gives neutral answers about a club's wealth: both multipliers are 1, the grade has no name and
 * its colour is one fixed value. The grade itself comes from the _financialHealth field, which
 * AdjustFinancialHealth leaves unchanged.
 */
namespace Pitchvane.Game;

/// <summary>How rich a club is for its size, and what follows from that.</summary>
public sealed partial class FinanceController
{
    [NotYet("grades the balance")]
    public sbyte GetCurrentFinancialHealth() => _financialHealth;

    [NotYet("grades the balance")]
    public void AdjustFinancialHealth(bool myClub) { }

    [NotYet("grades the balance")]
    public void SetCreateAClubBalance() { }

    [NotYet("scales budgets")]
    public static float GetFinancialHealthModifier(FinancialHealthMod type, Club forClub) => 1;

    [NotYet("tells how far above its budget a club may pay")]
    public float GetWageCapMultiplier() => 1;

    [NotYet("names the grade")]
    public static string? GetFinancialHealthString(int financialHealth) => null;

    /// <summary>
    /// Passes the club's own grade to the static method, whose null comes straight through, so
    /// callers must be ready for it.
    /// </summary>
    public string? GetFinancialHealthString() => GetFinancialHealthString(_financialHealth);

    /// <summary>Six hexadecimal digits.</summary>
    [NotYet("colours the grade")]
    public string GetFinancialHealthStringColour() => "C61A00";
}
