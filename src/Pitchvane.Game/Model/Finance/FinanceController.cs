/*
 * Holds the club's financial grade, which the health methods read, and answers both wage averages
 * with 0. Signing-on fees, severance and the wages of lent players are accepted without being
 * booked.
 */
namespace Pitchvane.Game;

/// <summary>A club's money.</summary>
public sealed partial class FinanceController
{
    public enum InvestmentType { Billionaire, Global, Local, Supporters, Celebrity, MultiMillionaire }

    /// <summary>From 1, best, to 5.</summary>
    public sbyte _financialHealth;

    [NotYet("averages the squad's wages")]
    public int GetAverageWage() => 0;

    /// <summary>
    /// Kept apart from GetAverageWage, so the two need not agree once they differ from 0; a caller
    /// that divides by it must allow for 0.
    /// </summary>
    [NotYet("averages the wages that prices go by")]
    public int GetAverageWageForValuations() => 0;

    [NotYet("pays another club for a player or staff member")]
    public void PayTransferFee(Club? payee, int amount, int agent, bool usingWitheldFunds) { }

    [NotYet("pays an agent")]
    public void PayAgentFee(int wage, int term, int agent) { }

    [NotYet("pays an agreed signing-on fee")]
    public void PaySigningOnFee(int amount) { }

    [NotYet("pays the usual signing-on fee")]
    public void PaySigningOnFee(int wage, int term, bool signingFromAnotherClub) { }

    [NotYet("pays somebody off")]
    public void PaySeverance(int amount) { }

    [NotYet("counts what lent players still cost")]
    public void AddLoaneeWage(int wage) { }

    [NotYet("counts what lent players still cost")]
    public void RemoveLoaneeWage(int wage) { }
}
