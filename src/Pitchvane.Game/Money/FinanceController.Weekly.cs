using static Pitchvane.Game.LedgerLine;

namespace Pitchvane.Game;

/// <summary>The weekly close: the open week becomes last week, and the difference moves the cash.</summary>
public sealed partial class FinanceController
{
    private static readonly (int Revenue, AchievementManager.Achievement Achievement)[] revenueAchievements =
    [
        (1_000_000, AchievementManager.Achievement.Achieve1MilRevenue),
        (100_000_000, AchievementManager.Achievement.Achieve100MilRevenue),
        (1_000_000_000, AchievementManager.Achievement.Achieve1BilRevenue),
    ];

    public void UpdateWeeklyFinances()
    {
        Book(GetWeeklyIncome());
        BookWages();
        Book(GetWeeklyCosts());
        this[Operating].ThisWeek += GetRunningCosts();
        CloseWeek();
        if (IsMyClub && DataManager.CurrentUser is { _adminFundsRecieved: > 0 } user) user._adminFundsRecieved = 0;
        SettleBalance();
        if (IsMyClub) RewardRevenue();
        CheckFinanceTargets();
    }

    /// <summary>What shops, events and restaurants earn in a week.</summary>
    public int GetWeeklyCommercialIncome()
    {
        var fans = _parentClub._fanbase / (float)_parentClub.GetFinancialTier();
        return (int)(_parentClub._staffController.GetCommercialLevel() * (fans * (_parentClub._facilitiesLevel * 5)) / weeksInYear);
    }

    /// <summary>What comes in every week, whatever happens. The forecast counts on it as well.</summary>
    private (LedgerLine Line, int Amount)[] GetWeeklyIncome() =>
    [
        (Sponsors, IsMyClub ? GetSponsorshipRevenue(SponsorshipType.max, false) : GetBaseSponsorshipAmount(SponsorshipType.max, false)),
        (Television, (int)(_tvMoney / weeksInYear)),
        (Commercial, GetWeeklyCommercialIncome()),
        (OtherIncome, (int)(_supplementaryMoney / weeksInYear) + _parentClub._squadController._loanedOut.Sum(x => x.LoanFee)
            + (_parentClub.GetStaffMember(StaffType.U23Manager) is null ? 0 : GetTotalWageBudget() / 416)),
    ];

    /// <summary>What goes out every week besides contracts and the part of the income that running the club takes.</summary>
    private (LedgerLine Line, int Amount)[] GetWeeklyCosts(int newWages = 0)
    {
        // Staff below the slots: they cost more where the wage budget leaves room.
        var swing = _wageBudget / 624;
        return
        [
            (OtherWages, _wageBudget / 416 + Math.Max(-swing, Math.Min(swing, GetRemainingWageBudget(perWeek: true) - newWages))),
            (Stadium, GetStadiumCosts()),
            (Selling, (int)(GetWeeklyCommercialIncome() * 0.25f) + GetCampaignCosts()),
            (Training, _parentClub._fanbase / 500 * (_parentClub._trainingLevel + 2)),
            (Academy, _parentClub._fanbase / 250 * (_parentClub._youthLevel + 2)),
        ];
    }

    private void BookWages()
    {
        this[Wages].ThisWeek += GetTotalWageBill(true) - _lwWageFines;
        if (_payHitSeasonTargetBonus)
        {
            this[Wages].ThisWeek += GetEndOfSeasoRewardBonus();
            _payHitSeasonTargetBonus = false;
            if (DataManager.CurrentUser is { } user) user.hittingTargetBonus = 0;
        }
    }

    private void Book((LedgerLine Line, int Amount)[] amounts)
    {
        foreach (var (line, amount) in amounts) this[line].ThisWeek += amount;
    }

    /// <summary>The cash moves by last week's net; debts then cost interest on top.</summary>
    private void SettleBalance()
    {
        Settle(GetLastWeekNet());
        var interest = GetDailyOverdraftInterest();
        Settle(-interest);
        _lwInterestCharged += interest;
        _netInterestCharged += interest;
    }

    /// <summary>A fuller and finer ground costs more to run.</summary>
    private int GetStadiumCosts()
    {
        var seats = _parentClub.GetCapacity(false);
        if (seats == 0) return 0;
        var filled = Math.Min(1, _parentClub.FanDesire * _parentClub._fanbase / seats);
        return (int)(seats * _parentClub.GetStadiumTier() * 20 / (float)weeksInYear * filled);
    }

    private int GetCampaignCosts() =>
        IsMyClub && DataManager.CurrentUser is { } user ? user.campaignController.GetWeeklyCosts(_parentClub) : 0;

    private void RewardRevenue()
    {
        var revenue = GetAnnualRevenue();
        foreach (var (least, achievement) in revenueAchievements)
            if (revenue > least) AchievementManager.UnlockAchievement(achievement);
    }
}
