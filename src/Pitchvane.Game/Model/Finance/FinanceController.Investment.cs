/*
 * Tells kinds of investor apart but brings in no money: the amounts are 0 for each kind, and the
 * two methods that take an investment leave the budgets untouched.
 */
namespace Pitchvane.Game;

/// <summary>Money from outside.</summary>
public sealed partial class FinanceController
{
    public enum InvestmentType { Billionaire, Global, Local, Supporters, Celebrity, MultiMillionaire }

    [NotYet("invests")]
    public int GetBaseInvestment() => 0;

    [NotYet("invests")]
    public int GetInvestmentForType(InvestmentType investmentType) => 0;

    /// <summary>
    /// Sets both out values whatever the kind: no added funds and no growth of the fanbase.
    /// </summary>
    [NotYet("invests")]
    public void GetInvestmentIncrease(InvestmentType investmentType, out int addedFunds, out float fanbase) =>
        (addedFunds, fanbase) = (0, 0);

    [NotYet("invests")]
    public void ClubInvestment(InvestmentType investmentType) { }

    [NotYet("invests")]
    public void NewBoardInvestment(int transferBudgetIncrease) { }

    [NotYet("invests")]
    public int NewBoardInvestmentReduction() => 0;
}
