using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>Money from outside the club: the bank, the fans, rich friends and the chairman's own pocket.</summary>
public sealed partial class PVXUser
{
    /// <summary>What the manager's morale and the fans' trust gain from fresh money.</summary>
    private const int relief = 40;

    private const int investmentCoins = 20_000, investmentCoinsAStep = 2_500, fundraiserCoins = 20_000;

    public static event Action? OnFinanceAgreed;

    public static void HardReset() => OnFinanceAgreed = null;

    /// <summary>An overdraft granted today ends with this month, a year on.</summary>
    public static DateTime GetOverdraftExpiryDate()
    {
        var next = DateManager.gameDate.AddYears(1);
        return new DateTime(next.Year, next.Month, DateTime.DaysInMonth(next.Year, next.Month));
    }

    public int GetOverDraftLimit() => _overdraftLimit;

    public void ApplyOverDraft(int amount)
    {
        _overdraftLimit = amount;
        overdraftExpiryDate = GetOverdraftExpiryDate();
        MyClub?._financeController.CheckFinanceTargets();
        OnFinanceAgreed?.Invoke();
    }

    public void RemoveOverdraft() => _overdraftLimit = 0;

    /// <summary>In its last month an overdraft can be agreed anew.</summary>
    public bool IsOverdraftEnding => _overdraftLimit >= 1 && DateManager.gameDate.Date >= overdraftExpiryDate.AddMonths(-1);

    public void CheckForAndHandleOverdraftExpiry()
    {
        if (!IsOverdraftEnding) return;
        var today = DateManager.gameDate.Date;
        if (today == overdraftExpiryDate) RemoveOverdraft();
        else if (today == overdraftExpiryDate.AddMonths(-1))
            PanelManager.ShowTickerTapeMessage(Utils.BankManager, TickerTapePanelType.OverdraftEnds, "ButtonOkay", "Raise Finance",
                carries: new Amount(_overdraftLimit));
    }

    public void SetupBankLoan(int loanExcludingInterest, int totalLoanIncludingInterest, int monthlyRepayment, int interestRate)
    {
        _bankLoanOutstanding = loanExcludingInterest;
        _bankLoanMonthlyPayment = monthlyRepayment;
        _bankLoanInterestRate = interestRate;
        if (MyClub is { _financeController: var finance })
        {
            finance._twLoansRecieved += loanExcludingInterest;
            finance.CheckFinanceTargets();
        }
        AchievementManager.UnlockAchievement(AchievementManager.Achievement.TakeOutALoan);
        MailManager.AddMail(Mail.MailType.LoanRecieved, MailManager.GetFromMyClubAddress(), 7, 0, Mail.Done,
            carries: new Amount(loanExcludingInterest));
        OnFinanceAgreed?.Invoke();
    }

    /// <summary>What it takes to clear the club's debts from his own pocket.</summary>
    public void GetPersonalInvestmentDetails(out int coinCost, out int moneyRaised)
    {
        coinCost = moneyRaised = 0;
        if (MyClub is not { _financeController: var finance }) return;
        var threshold = finance.GetThreshold();
        var steps = threshold <= 0 ? 0 : (int)Math.Ceiling(Math.Abs((double)finance._balance) / threshold);
        var money = (float)steps * threshold;
        var increment = money > 500_000 ? 500_000 : Utils.GetIncrement(money);
        moneyRaised = (int)Utils.RoundToIncrement(money, increment);
        if (steps > 0 && moneyRaised < Math.Abs((long)finance._balance)) moneyRaised += increment; // a round sum clears the debt as well
        coinCost = steps * investmentCoinsAStep + investmentCoins;
    }

    /// <summary>Fresh money also ends an administration.</summary>
    public void DoChairmanCashInjection(int amount, bool inGreenInvestment)
    {
        if (MyClub is not { _financeController: var finance } club) return;
        finance.UpdateBalance(amount);
        finance.CheckFinanceTargets();
        if (userMessageData.InAdministration) EndAdministration(club);
        if (inGreenInvestment)
        {
            userMessageData.BillionaireInvestmentsThisSeason++;
        }
        else
        {
            CheerUp(club);
            PanelManager.ShowTickerTapeMessage(club, TickerTapePanelType.PersonalFundsResults, null, "ButtonOkay", -1, new Amount(amount));
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.PersonalInv, new(amount));
        }
        OnFinanceAgreed?.Invoke();
    }

    public void GetChairmanBillionaireInvestmentDetails(out int coinCost, out int moneyRaised)
    {
        coinCost = moneyRaised = 0;
        if (MyClub is not { _financeController: var finance }) return;
        moneyRaised = finance.GetInvestmentForType(FinanceController.InvestmentType.Billionaire);
        coinCost = StoreManager.GetBasePrice(StoreManager.PurchaseID.BillionaireInvestment);
    }

    public void GetSupportersFundraiserDetails(out int coinCost, out int moneyRaised)
    {
        coinCost = moneyRaised = 0;
        if (MyClub is not { _financeController: var finance }) return;
        moneyRaised = (int)(finance.GetThreshold() * 4 * (userMoraleData.fansConfidenceInYou / 100 + 0.5f));
        coinCost = fundraiserCoins;
    }

    /// <summary>The money itself comes when the user accepts it.</summary>
    public void DoSupportersFundraiser(int amount)
    {
        if (MyClub is not { } club) return;
        userMessageData.FanFundraiserUsedThisSeasonThisSeason = true;
        CheerUp(club);
        PanelManager.ShowTickerTapeMessage(club, TickerTapePanelType.FansFundsResults, null, "ButtonOkay", 1, new Amount(amount));
        OnFinanceAgreed?.Invoke();
    }

    private void EndAdministration(Club club)
    {
        userMessageData.OverdraftDefaultStatus--;
        userMessageData.OverdraftWarningsTriggered = 0;
        PanelManager.ShowTickerTapeMessage(club, TickerTapePanelType.AdministrationEnded, null, "ButtonOkay");
        TickerTapeList.RemoveEntriesOfType(TickerTapePanelType.AdministratorUltimatum);
    }

    private static void CheerUp(Club club)
    {
        MoraleManager.AdjustStaffMoraleByPercentage(club, StaffType.Manager, relief);
        MoraleManager.UpdateFansConfidenceInYou(relief);
    }
}
