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
        BookIncome();
        BookWages();
        BookCosts();
        CloseWeek();
        if (IsMyClub && DataManager.CurrentUser is { _adminFundsRecieved: > 0 } user) user._adminFundsRecieved = 0;
        SettleBalance();
        if (IsMyClub) RewardRevenue();
        CheckFinanceTargets();
        FinancesUpdated?.Invoke();
    }

    /// <summary>What shops, events and restaurants earn in a week.</summary>
    public int GetWeeklyCommercialIncome()
    {
        var fans = _parentClub._fanbase / (float)_parentClub.GetFinancialTier();
        return (int)(_parentClub._staffController.GetCommercialLevel() * (fans * (_parentClub._facilitiesLevel * 5)) / weeksInYear);
    }

    private void BookIncome()
    {
        this[Sponsors].ThisWeek += IsMyClub
            ? GetSponsorshipRevenue(SponsorshipType.max, false)
            : GetBaseSponsorshipAmount(SponsorshipType.max, false);
        this[Television].ThisWeek += (int)(_tvMoney / weeksInYear);
        this[Commercial].ThisWeek += GetWeeklyCommercialIncome();
        this[OtherIncome].ThisWeek += (int)(_supplementaryMoney / weeksInYear);
        foreach (var player in _parentClub._squadController._loanedOut) this[OtherIncome].ThisWeek += player.LoanFee;
        if (_parentClub.GetStaffMember(StaffType.U23Manager) is not null) this[OtherIncome].ThisWeek += GetTotalWageBudget() / 416;
    }

    private void BookWages()
    {
        var bill = GetTotalWageBill(true);
        this[Wages].ThisWeek += bill - _lwWageFines;
        if (_payHitSeasonTargetBonus)
        {
            this[Wages].ThisWeek += GetEndOfSeasoRewardBonus();
            _payHitSeasonTargetBonus = false;
            if (DataManager.CurrentUser is { } user) user.hittingTargetBonus = 0;
        }

        // Staff below the slots: they cost more where the wage budget leaves room.
        var swing = _wageBudget / 624;
        this[OtherWages].ThisWeek += _wageBudget / 416 + Math.Max(-swing, Math.Min(swing, GetWeeklyWageBudget() - bill));
    }

    private void BookCosts()
    {
        this[Operating].ThisWeek += GetRunningCosts();
        this[Stadium].ThisWeek += GetStadiumCosts();
        this[Selling].ThisWeek += (int)(this[Commercial].ThisWeek * 0.25f) + GetCampaignCosts();
        this[Training].ThisWeek += _parentClub._fanbase / 500 * (_parentClub._trainingLevel + 2);
        this[Academy].ThisWeek += _parentClub._fanbase / 250 * (_parentClub._youthLevel + 2);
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
