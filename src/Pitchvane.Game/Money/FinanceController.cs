namespace Pitchvane.Game;

/// <summary>
/// A club's money: its cash, its budgets and its ledger. Wages are weekly amounts, budgets annual ones.
/// </summary>
public sealed partial class FinanceController
{
    /// <summary>The budgets that financial health scales.</summary>
    public enum FinancialHealthMod { Wage, Transfer, TransferReinvest, Development }

    public const int mostCash = 999_999_999;

    public Club _parentClub = null!;

    /// <summary>From 1, best, to 5: the grade of the last season's end.</summary>
    public sbyte _financialHealth;

    public int _balance;

    /// <summary>As set at the season's start; <see cref="_netWageChanges"/> comes on top.</summary>
    public int _wageBudget;

    public int _initialTransferBudget;
    public int _transferBudget;

    /// <summary>What television pays the club's league in a year.</summary>
    public float _tvMoney;

    /// <summary>A yearly payment that softens a relegation.</summary>
    public float _supplementaryMoney;

    /// <summary>
    /// How far the cash has moved this season by what no line of the ledger names: tax, dividends, what owners and friends put in,
    /// what the board builds.
    /// </summary>
    public int _outsideLedger;

    /// <summary>Transfer money held back for offers that nobody has answered yet.</summary>
    public int _witheldTransfer;

    /// <summary>This season's changes to the yearly wage budget.</summary>
    public int _netWageChanges;

    public int _lastYearsRevenue;
    public int _lastYearsNet;

    /// <summary>The next weekly close pays the bonus for the season's targets.</summary>
    public bool _payHitSeasonTargetBonus;

    /// <summary>What the board adds to the transfer budget from a full purse.</summary>
    public int _additionalBudgetFromFunds;

    /// <summary>Sold for this season.</summary>
    public int _seasonTicketSales;

    /// <summary>The director's weekly salary.</summary>
    public int _directorSalary;

    public void Initialise(Club parentClub) => _parentClub = parentClub;

    /// <summary>The measure of rich and poor for a club of this size.</summary>
    public int GetThreshold() => _parentClub._fanbase * (_parentClub.GetFinancialTier() == 1 ? 20 : 5);

    /// <summary>The user's club is this one.</summary>
    private bool IsMyClub => MyClub is { } own && own == _parentClub;

    internal static int Clamp(long cash) => (int)Math.Clamp(cash, -mostCash, mostCash);

    private static int Rounded(float amount) => (int)Utils.RoundToSignificantFigure(amount);
}
