namespace Pitchvane.Game;

/// <summary>Money from outside.</summary>
public sealed partial class FinanceController
{
    public enum InvestmentType { Billionaire, Global, Local, Supporters, Celebrity, MultiMillionaire }

    private const int leastInvestment = 500_000;

    /// <summary>By type: the share of the club's base investment, and the fans it brings in per cent.</summary>
    private static readonly (float Share, float Fans)[] investments = [(1.75f, 3), (0.75f, 1), (0.3f, 0), (0.4f, 1), (0.6f, 1), (1, 2)];

    public int GetBaseInvestment()
    {
        var tier = _parentClub.GetTier(true);
        var amount = Math.Max(leastInvestment, (float)_parentClub._fanbase * tier * (tier switch { 1 => 15, 2 => 4, _ => 1 }));
        return (int)Utils.RoundToIncrement(amount, amount switch
        {
            >= 10_000_000 => 5_000_000,
            >= 1_000_000 => 1_000_000,
            _ => 250_000,
        });
    }

    public int GetInvestmentForType(InvestmentType investmentType) =>
        IsKnown(investmentType) ? (int)(GetBaseInvestment() * investments[(int)investmentType].Share) : 0;

    /// <summary>The fans in per cent.</summary>
    public void GetInvestmentIncrease(InvestmentType investmentType, out int addedFunds, out float fanbase)
    {
        addedFunds = GetInvestmentForType(investmentType);
        fanbase = IsKnown(investmentType) ? investments[(int)investmentType].Fans : 0;
    }

    public void ClubInvestment(InvestmentType investmentType)
    {
        GetInvestmentIncrease(investmentType, out var amount, out var fans);
        NewBoardInvestment(amount);
        _netOtherIncome += amount;
        _outsideLedger -= amount;
        if (investmentType != InvestmentType.Billionaire || IsMyClub)
        {
            _parentClub.AdjustFanbaseByPercentage(1 + fans / 100, false);
            Say(GetInvestmentMessage(investmentType), null, "ButtonOkay", 1, new Amount(amount));
        }
        CountInvestment(investmentType);
        PanelManager.DoNotifiedSave();
        if (!IsMyClub) return;
        MoraleManager.IncreaseMoraleAfterInvestment(investmentType);
        DataManager.CurrentUser?.ExtendContractAfterInvestment(investmentType);
        _parentClub.CheckBudgets(false);
    }

    public void NewBoardInvestment(int transferBudgetIncrease)
    {
        UpdateBalance(transferBudgetIncrease);
        _transferBudget += transferBudgetIncrease;
    }

    /// <summary>The new owners take a quarter of the transfer budget back, but nothing that has been spent.</summary>
    public int NewBoardInvestmentReduction()
    {
        var quarter = Math.Clamp(_transferBudget / 4, 0, Math.Max(GetRemainingTransferBudget(excludeWitheld: true), 0));
        SpendDevFunds(quarter);
        return quarter;
    }

    private static bool IsKnown(InvestmentType type) => type >= 0 && (int)type < investments.Length;

    private TickerTapeEntry.TickerTapePanelType GetInvestmentMessage(InvestmentType type) => type switch
    {
        _ when DataManager.CurrentUser?.IsRewardedFor(type) == true =>
            TickerTapeEntry.TickerTapePanelType.NewBillionaireInvestment,
        InvestmentType.Local or InvestmentType.Supporters or InvestmentType.Celebrity =>
            TickerTapeEntry.TickerTapePanelType.GlobalLocalInvestment,
        _ => TickerTapeEntry.TickerTapePanelType.NewBillionaireInvestmentNonewDeal,
    };

    /// <summary>The great investors raise what the club may pay.</summary>
    private static void CountInvestment(InvestmentType type)
    {
        if (DataManager.UserMsgData() is not { } story) return;
        if (type == InvestmentType.Billionaire) story.BillionaireInvestmentsThisSeason++;
        else if (type == InvestmentType.Global) story.GlobalInvestmentsThisSeason++;
        else if (type == InvestmentType.MultiMillionaire) story.MillionaireInvestmentsThisSeason++;
    }
}
