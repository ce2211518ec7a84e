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
        CloseIncome();
        CloseWages();
        CloseCosts();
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

    private void CloseIncome()
    {
        _twSponsorshipIncome += IsMyClub
            ? GetSponsorshipRevenue(SponsorshipType.max, false)
            : GetBaseSponsorshipAmount(SponsorshipType.max, false);
        _twTVIncome += (int)(_tvMoney / weeksInYear);
        _twOtherIncome += (int)(_supplementaryMoney / weeksInYear);
        if (_parentClub.GetStaffMember(StaffType.U23Manager) is not null) _twOtherIncome += GetTotalWageBudget() / 416;

        _netCommercialIncome += _lwCommercialIncome = GetWeeklyCommercialIncome();
        Close(ref _twCompetitionIncome, ref _lwCompetitionIncome, ref _netCompetitionIncome);
        Close(ref _twMerchIncome, ref _lwMerchIncome, ref _netMerchIncome);
        Close(ref _twSponsorshipIncome, ref _lwSponsorshipIncome, ref _netSponsorshipIncome);
        Close(ref _twTVIncome, ref _lwTVIncome, ref _netTVIncome);
        Close(ref _twGateIncome, ref _lwGateIncome, ref _netGateIncome);
        Close(ref _twTransferFeesIncome, ref _lwTransferFeesIncome, ref _netTransferFeesIncome);
        Close(ref _twOtherIncome, ref _lwOtherIncome, ref _netOtherIncome);
        Close(ref _twLoansRecieved, ref _lwLoansRecieved, ref _netLoansRecieved);

        Add(ref _homeGateReceiptsCollected, ref _netHomeGateReceiptsCollected);
        Add(ref _awayGateReceiptsCollected, ref _netAwayGateReceiptsCollected);
        Add(ref _neutralGateReceiptsCollected, ref _netNeutralGateReceiptsCollected);
        Add(ref _seasonTotalTicketPrice, ref _netSeasonTotalTicketPrice);
    }

    private void CloseWages()
    {
        var bill = GetTotalWageBill(true);
        _lwWageCosts = bill - _lwWageFines;
        _lwWageFines = 0;
        if (_payHitSeasonTargetBonus)
        {
            _lwWageCosts += GetEndOfSeasoRewardBonus();
            _payHitSeasonTargetBonus = false;
            if (DataManager.CurrentUser is { } user) user.hittingTargetBonus = 0;
        }
        _netWageCosts += _lwWageCosts;

        // Staff below the slots: they cost more where the wage budget leaves room.
        var swing = _wageBudget / 624;
        _lwOtherWageCosts = _wageBudget / 416 + Math.Max(-swing, Math.Min(swing, GetWeeklyWageBudget() - bill));
        _netOtherWageCosts += _lwOtherWageCosts;
    }

    private void CloseCosts()
    {
        _twOperatingCosts += LastWeekRevenue / GetOperatingCostsScalar();
        _netStadCosts += _lwStadCosts = GetStadiumCosts();
        _netCommercialCosts += _lwCommercialCosts = (int)(_lwCommercialIncome * 0.25f) + GetCampaignCosts();
        _netTrainingCosts += _lwTrainingCosts = _parentClub._fanbase / 500 * (_parentClub._trainingLevel + 2);
        _netAcademyCosts += _lwAcademyCosts = _parentClub._fanbase / 250 * (_parentClub._youthLevel + 2);
        Close(ref _twDevCosts, ref _lwDevCosts, ref _netDevCosts);
        Close(ref _twTransferCosts, ref _lwTransferCosts, ref _netTransferCosts);
        Close(ref _twAgentCosts, ref _lwAgentCosts, ref _netAgentCosts);
        Close(ref _twOperatingCosts, ref _lwOperatingCosts, ref _netOperatingCosts);
        Close(ref _twLoanRepayements, ref _lwLoanRepayements, ref _netLoanRepayements);
        _lwInterestCharged = _twInterestCharged;
        _twInterestCharged = 0;
    }

    /// <summary>The cash moves by last week's net; debts then cost interest on top.</summary>
    private void SettleBalance()
    {
        Settle(GetLastWeekNet());
        var interest = GetDailyOverdraftInterest();
        Settle(-interest);
        _lwInterestCharged += interest;
        _netInterestCharged += _lwInterestCharged;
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

    private static void Close(ref int openWeek, ref int lastWeek, ref int season)
    {
        lastWeek = openWeek;
        season += openWeek;
        openWeek = 0;
    }

    private static void Add(ref int openWeek, ref int season)
    {
        season += openWeek;
        openWeek = 0;
    }
}
