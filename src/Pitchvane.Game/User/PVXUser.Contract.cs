namespace Pitchvane.Game;

/// <summary>What the user earns, in coins, and for how long.</summary>
public sealed partial class PVXUser
{
    public void ResetForNewJob()
    {
        userMoraleData.ResetConfidenceForNewJob();
        GatePrice = DirectorSalary = (int)GatePriceEnum.Default;
        priceFansAreUsedTo = 0;
    }

    public void SignContract(int numYears) => contractExpiry = DateManager.gameDate.Year + numYears;

    public int GetRemainingContractYears() => contractExpiry - DateManager.gameDate.Year;

    /// <summary>A chairman pays himself; everybody else gets what was agreed.</summary>
    public int GetMonthlyWage() => userRole == UserRole.Chairman ? GetDirectorSalaryAsCoins() : monthlyWage;

    public int GetWinBonus() => winBonus;

    public int GetWinBonusXP() => 100;

    public int GetHitTargetBonus() => hitTargetBonus;

    public int GetSigningOnBonus() => signingOnBonus;

    /// <summary>On the same terms, which a user who chose his club freely gets only now.</summary>
    public void ExtendContract(int numYears, bool moveOutOfAnyClubIfApplicabe)
    {
        Renew(numYears);
        if (!moveOutOfAnyClubIfApplicabe || MyClub is not { } club) return;
        GetUsualTerms(club);
        signingOnBonus = 0;
    }

    public void ExtendContract(int numYears, int newMonthlyWage, int newWinBonus, int newHitTargetBonus, int signingOnBonus)
    {
        Renew(numYears);
        if (MyClub is null) return;
        playingAnyClubMode = false;
        monthlyWage = newMonthlyWage;
        winBonus = newWinBonus;
        hitTargetBonus = newHitTargetBonus;
        this.signingOnBonus = signingOnBonus;
        if (signingOnBonus > 0) RewardsList.NewReward(Reward.RewardType.SigningOnFee, 0);
    }

    /// <summary>A billionaire keeps the user for one more year, unless the club is his own.</summary>
    public bool IsRewardedFor(FinanceController.InvestmentType type) => type == FinanceController.InvestmentType.Billionaire
        && !RunningCustomClub() && !playingAnyClubMode && userRole != UserRole.Chairman;

    public void ExtendContractAfterInvestment(FinanceController.InvestmentType type)
    {
        if (!IsRewardedFor(type)) return;
        ExtendContract(1, true);
        Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.ContractNewDealYou, new(1));
    }

    public void IncreaseSalaryWithNewContract(float increase)
    {
        if (MyClub is not { } club) return;
        if (playingAnyClubMode) GetUsualTerms(club);
        monthlyWage = Raise(monthlyWage);
        winBonus = Raise(winBonus);
        hitTargetBonus = Raise(hitTargetBonus);
        signingOnBonus = 0;

        int Raise(int amount) => (int)Utils.RoundToIncrement(amount * increase, 10);
    }

    private void Renew(int numYears)
    {
        contractExpiry = Math.Max(contractExpiry, DateManager.gameDate.Year) + numYears;
        if (youAsManager is { } you) you.SetContract(you._contractStartDate, new DateTime(contractExpiry, 6, 30));
        AchievementManager.UnlockAchievement(AchievementManager.Achievement.EarnNewContract);
    }

    /// <summary>Whatever is not paid yet.</summary>
    private void GetUsualTerms(Club club)
    {
        playingAnyClubMode = false;
        var unpaid = monthlyWage == 0;
        if (unpaid) monthlyWage = club.GetMonthlyWageCalc();
        if (winBonus == 0) winBonus = club.GetWinBonusCalc();
        if (unpaid || hitTargetBonus == 0) hitTargetBonus = club.GetHitTargetBonusCalc(anyClubMode: false);
    }
}
