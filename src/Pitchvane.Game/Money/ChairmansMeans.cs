namespace Pitchvane.Game;

/// <summary>The ways out that a chairman has when his club is short of money, and when each is open to him.</summary>
public sealed class ChairmansMeans
{
    private readonly PVXUser user;

    public ChairmansMeans(Club club, PVXUser user)
    {
        this.user = user;
        var money = club._financeController;
        CanApplyForOverdraft = (!HasOverdraft || user.IsOverdraftEnding) && money._financialHealth != 1 && !Story.HasDefaulted;
        CanApplyForLoan = !HasLoan && !Story.InAdministration
            && ((long)money._balance + money.GetCurrentWeekPending() < 0 || WillBeInDebt(money));
    }

    public bool HasOverdraft => user.GetOverDraftLimit() >= 1;

    public bool HasLoan => user._bankLoanOutstanding >= 1;

    public bool CanApplyForOverdraft { get; }

    public bool CanApplyForLoan { get; }

    /// <summary>Once a season, when the bank has begun to worry.</summary>
    public bool CanAskFans =>
        (Story.OverdraftWarningsTriggered > 1 || Story.InAdministration) && !Story.FanFundraiserUsedThisSeasonThisSeason;

    public bool CanInjectCash => Story.OverdraftWarningsTriggered > 2 || Story.InAdministration;

    /// <summary>Nobody rich buys into a club that the bank is after.</summary>
    public bool CanFindBillionaire =>
        Story.OverdraftWarningsTriggered <= 1 && !Story.InAdministration && Story.BillionaireInvestmentsThisSeason == 0;

    private UserMessageData Story => user.userMessageData;

    /// <summary>By more than half of what the bank would let stand.</summary>
    private bool WillBeInDebt(FinanceController money)
    {
        var lowest = money.GetForecast().Lowest;
        var limit = HasOverdraft ? user.GetOverDraftLimit() : money.GetOverdraftLimit();
        return lowest < 0 && -lowest > limit / 2;
    }
}
