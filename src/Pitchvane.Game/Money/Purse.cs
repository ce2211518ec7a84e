namespace Pitchvane.Game;

/// <summary>
/// A club's money as its user has it. Pages, letters and people take every figure and its name from here. A chairman spends what
/// the bank holds, what he has not spent yet counted off and his overdraft added; everybody else what the board has given him, less
/// what the season's wages take above their own budget.
/// </summary>
public sealed class Purse(Club club)
{
    private static readonly Phrase[] names = ["UI_BankBalance", "UI_Promised", "UI_LeftForFees", "UI_WagesLeft", "UI_BankWouldAdd"];

    private readonly FinanceController money = club._financeController;

    /// <summary>Nobody lends money to a club behind its owner's back.</summary>
    public IEnumerable<Pocket> Pockets => Enum.GetValues<Pocket>().Where(x => x != Pocket.Loan || Chairman is not null);

    public int this[Pocket pocket] => pocket switch
    {
        Pocket.Bank => money._balance,
        Pocket.Promised => money.GetPromised(),
        Pocket.Fees => Chairman is null ? FeesFromBoard
            : FinanceController.Clamp((long)money._balance + money.GetComingIn() - money.GetPromised() + Overdraft),
        Pocket.Wages => money.GetRemainingWageBudget(perWeek: true),
        _ => GetLoans().Sum(x => x.Amount),
    };

    /// <summary>What a deal does to a pocket in the end: wages that their budget does not hold come out of the fees.</summary>
    public int GetChange(Pocket pocket, PurseChange deal) => pocket != Pocket.Fees || Chairman is not null ? deal[pocket]
        : deal.Fees + money.GetWagesBeyondBudget() - money.GetWagesBeyondBudget(-deal.Wages);

    /// <summary>What there is for fees to whoever only works for the club.</summary>
    public int FeesFromBoard => money.GetRemainingTransferBudget(excludeWitheld: true) - money.GetWagesBeyondBudget();

    /// <summary>How much of what is left for fees would have to be paid back.</summary>
    public int Borrowed => Math.Clamp(this[Pocket.Fees], 0, Overdraft);

    private int Overdraft => money.GetAgreedOverdraft();

    /// <summary>The user, where he owns the club or could buy it. Where he can only work for it he has what its board gives him.</summary>
    private PVXUser? Chairman => DataManager.CurrentUser is { userRole: PVXUser.UserRole.Chairman } user
        && (club == MyClub || user.WouldBuy(club)) ? user : null;

    public static Phrase NameOf(Pocket pocket) => names[(int)pocket];

    /// <summary>What the bank holds would not be enough, but the overdraft is.</summary>
    public bool IsPaidByOverdraft(PurseChange deal) =>
        Overdraft > 0 && deal.Fees < 0 && this[Pocket.Fees] + deal.Fees is var left && left >= 0 && left < Overdraft;

    /// <summary>What the season will lack if a deal comes about; null when the money lasts.</summary>
    public (Phrase Name, int Amount)? GetShortfall(PurseChange deal = default) => money.GetForecast(deal).Shortfall;

    /// <summary>What it means to spend all that there is for fees and, a week, for new wages. Null when the money lasts.</summary>
    public string? Warn(int fees, int wages) => (fees > 0 || wages > 0)
        && GetShortfall(PurseChange.Pay(Math.Max(fees, 0), Math.Max(wages, 0))) is var (_, missing)
            ? Texts.Get("PurseAllSpent", Money(missing)) : null;

    /// <summary>A sale brings its fee, less what its agent and the club's daily life take; others than the owner get a part.</summary>
    public PurseChange IfSold(Player player, int fee, int compensation = 0)
    {
        var agent = money.GetAgentFee(fee, Utils.GetAgent(player)) + compensation;
        var running = money.GetRunningCosts(fee) - money.GetRunningCosts();
        return new(agent, (Chairman is null ? money.GetReinvestment(fee) : fee - running) - agent, player._wage);
    }

    /// <summary>The board moves its budgets. A chairman pays fees out of the bank, whatever their budget.</summary>
    public PurseChange IfGiven(int fees, int weeklyWages) => new(Fees: Chairman is null ? fees : 0, Wages: weeklyWages);

    /// <summary>Nothing of such a fee can be spent again.</summary>
    public bool IsKeptByBoard(int fee) => Chairman is null && money.GetReinvestment(fee) == 0;

    /// <summary>What a figure is made of; the lines of a chairman's fees add up to it.</summary>
    public IEnumerable<(Phrase Name, int Amount)> PartsOf(Pocket pocket) => pocket switch
    {
        Pocket.Bank => [("UI_ComesInOnFriday", money.GetComingIn()), ("UI_WagesOnFriday", money.GetTotalWageBill(true))],
        Pocket.Promised => GetPromises().Where(x => x.Amount != 0),
        Pocket.Fees when Chairman is null =>
        [
            ("UI_BoardGave", money._transferBudget),
            ("UI_SpentSoFar", money._transferBudget - money.GetRemainingTransferBudget(excludeWitheld: true)),
            .. money.GetWagesBeyondBudget() is > 0 and var wages ? [("UI_WagesBeyondBudget", wages)] : Array.Empty<(Phrase, int)>(),
        ],
        Pocket.Fees =>
        [
            (NameOf(Pocket.Bank), money._balance), ("UI_ComesInOnFriday", money.GetComingIn()),
            (NameOf(Pocket.Promised), -money.GetPromised()), ("UI_AgreedOverdraft", Overdraft),
        ],
        Pocket.Wages => [("UI_WageBudget", money.GetWeeklyWageBudget()), ("UI_PaidNow", money.GetTotalWageBill(true))],
        _ => GetLoans(),
    };

    private IEnumerable<(Phrase Name, int Amount)> GetPromises() => LedgerEntry.Costs(money)
        .Select(x => (x.Name, x.Amounts.ThisWeek))
        .Append(("UI_LoansRepaid", money._twLoanRepayements)).Append(("UI_OffersOut", money._witheldTransfer));

    private IEnumerable<(Phrase Name, int Amount)> GetLoans()
    {
        if (Chairman is not { } user || MyClub != club) yield break;
        var means = new ChairmansMeans(club, user);
        if (means.CanApplyForOverdraft && money.GetOverdraftLimit() - Overdraft is > 0 and var more) yield return ("UI_Overdraft", more);
        if (means.CanApplyForLoan) yield return ("UI_LongLoan", ChairmanLoan.Of(club, isLong: true).Amount);
    }
}
