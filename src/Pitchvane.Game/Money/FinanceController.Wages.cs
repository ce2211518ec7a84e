namespace Pitchvane.Game;

/// <summary>What wages cost, and what may be spent on them.</summary>
public sealed partial class FinanceController
{
    public int GetTotalWageBudget() => _wageBudget + _netWageChanges;

    public int GetWeeklyWageBudget() => GetTotalWageBudget() / weeksInYear;

    public int GetInitialWeeklyWageBudget() => _wageBudget / weeksInYear;

    public int GetInitialWeeklyWageBudgetWithWageCapMultiplier() => Rounded(GetWageCapMultiplier() * GetInitialWeeklyWageBudget());

    public int GetWageBudgetWithWageCapMultiplier() => Rounded(GetWageCapMultiplier() * _wageBudget);

    public int GetTotalWageBill(bool includeLoanees) =>
        _parentClub._staffController.GetTotalStaffWage() + GetTotalPlayerWageBill(includeLoanees);

    public int GetTotalPlayerWageBill(bool includeLoanees)
    {
        var (squad, bill) = (_parentClub._squadController, 0);
        foreach (var player in squad._allPlayers) bill += player._wage;
        if (!includeLoanees) return bill;
        foreach (var player in squad._loanedOut) bill += player.OwnersShare;
        return bill;
    }

    /// <summary>Of those who are paid at all.</summary>
    public int GetAveragePlayerWageBill()
    {
        int bill = 0, paid = 0;
        foreach (var player in _parentClub._squadController._allPlayers)
        {
            if (player._wage <= 0) continue;
            bill += player._wage;
            paid++;
        }
        return paid == 0 ? 0 : bill / paid;
    }

    public int GetRemainingWageBudget(bool perWeek) =>
        perWeek ? GetWeeklyWageBudget() - GetTotalWageBill(true) : GetTotalWageBudget() - _netWageCosts;

    /// <summary>What the weekly closes of the whole season take, if nobody comes or goes, and what hitting its targets costs.</summary>
    /// <param name="more">A week, from now on.</param>
    public int GetSeasonsWages(int more = 0) => _netWageCosts + GetEndOfSeasoRewardBonus(more)
        + DateManager.CountWeeklyCloses() * (GetTotalWageBill(includeLoanees: true) + more);

    /// <summary>The money for fees has to pay for it.</summary>
    public int GetWagesBeyondBudget(int more = 0) => Math.Max(0, GetSeasonsWages(more) - GetTotalWageBudget());

    public int GetMaxWageDeficit() => GetInitialWeeklyWageBudgetWithWageCapMultiplier() - GetTotalWageBill(true);

    public int GetAverageWage() => _wageBudget / (_parentClub._squadController.GetDefaultTargetSquadSize() * weeksInYear + 364);

    public int GetAverageWageForValuations() => (int)MathF.Min(
        _wageBudget / (float)((_parentClub._squadController.GetDefaultTargetSquadSize() + 20) * weeksInYear), 200_000);

    /// <summary>What the user has promised everybody for hitting the season's targets.</summary>
    /// <param name="more">A week: it is a share of their wages.</param>
    public int GetEndOfSeasoRewardBonus(int more = 0) =>
        DataManager.CurrentUser is { hittingTargetBonus: > 0 } user ? GetShareOfYearsWages(user.hittingTargetBonus, more) : 0;

    public int GetShareOfYearsWages(float share, int more = 0) => (int)((GetTotalWageBill(true) + more) * weeksInYear * share);

    public int GetProjectedAnnualWage() => GetProjectedAnnualWagewithoutbonus() + GetEndOfSeasoRewardBonus();

    public int GetProjectedAnnualWagewithoutbonus() => _netWageCosts + GetWeeksToPay() * GetTotalWageBill(true);

    /// <summary>The season's last days already look at the whole next one.</summary>
    private static int GetWeeksToPay()
    {
        var weeks = DateManager.GetWeeksUntilEndOfSeason();
        return weeks == 0 && DateManager.gameDate.Date != DateManager.GetEndOfSeasonDate() ? weeksInYear : weeks;
    }
}
