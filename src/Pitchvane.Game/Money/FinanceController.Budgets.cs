namespace Pitchvane.Game;

/// <summary>The season's budgets, from the fans, television and what the board expects.</summary>
public sealed partial class FinanceController
{
    /// <summary>A parachute payment shrinks by this much every season.</summary>
    private const int supplementaryCut = 12_000_000;

    /// <summary>By tier, the last for all below: the part of television and extra money that goes into wages.</summary>
    private static readonly float[] leagueShares = [0.4f, 0.4f, 0.45f, 0.5f, 0.55f, 0.6f];

    /// <summary>By tier: television money for each of the league's fans, and the club's own for each of its fans.</summary>
    private static readonly (float TV, float WeeklyWages, float Transfers)[] perFan =
    [
        (2, 0.6f, 30), (0.25f, 0.35f, 3), (0.16f, 0.18f, 1), (0.14f, 0.14f, 1), (0.13f, 0.14f, 1), (0.12f, 0.14f, 1), (0.12f, 0.14f, 1),
        (0.12f, 0.14f, 1),
    ];

    public static float GetWageModifier(int tier) => PerFan(tier).WeeklyWages;

    public static float GetTVModifier(int tier) => PerFan(tier).TV;

    public static float GetTransferModifier(int tier) => PerFan(tier).Transfers;

    public void CalculateBudgets(bool resetSeasonValues, bool simulateAnyClubMode)
    {
        PlanBudgets(resetSeasonValues, simulateAnyClubMode);
        if (DataManager.CurrentUser?.userRole != PVXUser.UserRole.Chairman) CoverWagesFromTransferBudget();
    }

    /// <summary>For somebody who only looks at the club, his own wage comes before any is covered.</summary>
    internal void PlanBudgets(bool resetSeasonValues, bool simulateAnyClubMode)
    {
        if (resetSeasonValues)
        {
            CloseBooks();
            _supplementaryMoney = Math.Max(0, _supplementaryMoney - supplementaryCut);
        }
        var expectations = GetExpectationsModifier(_parentClub.GetExpectedFinish(), simulateAnyClubMode);
        PlanWages(expectations);
        _additionalBudgetFromFunds = _balance > 2.5 * GetThreshold() ? Rounded((12 - _parentClub._boardStyle) * 2 / 120f * _balance) : 0;
        var earned = resetSeasonValues ? 0 : _transferBudget - _initialTransferBudget; // since the summer, above all by sales
        _initialTransferBudget = Rounded(GetTransferBudget(expectations));
        _transferBudget = _initialTransferBudget + earned;
    }

    /// <summary>Boards that expect more pay more; less when the user plays at any club he likes.</summary>
    public float GetExpectationsModifier(ExpectedFinish ef, bool simulateAnyClubMode)
    {
        var modifier = ef switch
        {
            ExpectedFinish.Win or ExpectedFinish.Promotion => 1.3f,
            ExpectedFinish.TopFour or ExpectedFinish.Playoffs => 1.2f,
            ExpectedFinish.QualifyEuropa or ExpectedFinish.UpperMid => 1,
            ExpectedFinish.MidTable => 0.95f,
            _ => 0.9f,
        };
        if (simulateAnyClubMode || (IsMyClub && DataManager.CurrentUser is { playingAnyClubMode: true })) modifier *= 0.85f;
        return Math.Max(modifier, 0.6f);
    }

    /// <summary>What there would be a week for new wages if the club were to finish there.</summary>
    public int GetWagesLeft(ExpectedFinish target)
    {
        var now = (_tvMoney, _wageBudget, _directorSalary);
        PlanWages(GetExpectationsModifier(target, false));
        var left = GetRemainingWageBudget(perWeek: true);
        (_tvMoney, _wageBudget, _directorSalary) = now;
        return left;
    }

    /// <summary>Grows with the fans of the whole league; clubs below the leagues share the lowest one's.</summary>
    public float GetTVMoney()
    {
        var country = _parentClub._countryID;
        var tier = Math.Min(_parentClub._tier, CompetitionManager.GetLeagueCountForCountry(country));
        var fans = 0L;
        foreach (var club in DataManager.Clubs)
            if (club._countryID == country && club._tier == tier) fans += club._fanbase;
        return fans * GetTVModifier(_parentClub.GetFinancialTier());
    }

    public int GetWageBudget(float expMod)
    {
        var own = GetWageModifier(_parentClub.GetFinancialTier()) * _parentClub._fanbase * weeksInYear;
        var league = leagueShares[Math.Clamp(_parentClub._tier, 1, leagueShares.Length) - 1] * (_supplementaryMoney + _tvMoney);
        return (int)(GetFinancialHealthModifier(FinancialHealthMod.Wage, _parentClub) * (own + league) * expMod);
    }

    public int GetTransferBudget(float expMod)
    {
        var own = GetTransferModifier(_parentClub.GetFinancialTier()) * _parentClub._fanbase + (_supplementaryMoney + _tvMoney) * 0.35f;
        var budget = GetFinancialHealthModifier(FinancialHealthMod.Transfer, _parentClub) * own * expMod + _additionalBudgetFromFunds;
        return (int)Math.Min(budget, GetMaxTransferBudgetForClub());
    }

    public int GetMaxTransferBudgetForClub() =>
        _parentClub._tier == 1 ? 5 * GetThreshold() : Math.Min(12 * GetThreshold(), 800_000_000);

    public static int GetBoardRecommendWageForDirector(Club fromClub) => Rounded(Math.Max(Staff.minStaffWage,
        (int)(fromClub._financeController._wageBudget * 0.07f / weeksInYear * Staff.GetWageModifier(StaffType.Manager))));

    /// <summary>A board pays more for people who are better than their club.</summary>
    public static int GetBoardRecommendWageForStaffFromClub(Staff staff, Club fromClub, StaffType forRole)
    {
        var share = 0.07f + 0.0025f * Math.Clamp(staff.GetRating() - fromClub.GetClubRating(), -22, 25);
        var wage = share * fromClub._financeController._wageBudget / weeksInYear * Staff.GetWageModifier(forRole);
        return Math.Max(Staff.minStaffWage, (int)wage);
    }

    private void PlanWages(float expectations)
    {
        _tvMoney = Rounded(GetTVMoney());
        _wageBudget = WholeWeeks(GetWageBudget(expectations));
        _directorSalary = GetBoardRecommendWageForDirector(_parentClub);
    }

    /// <summary>Rounded by the week, so that a year's budget is 52 equal weeks.</summary>
    private static int WholeWeeks(int yearly) => Rounded(yearly / weeksInYear) * weeksInYear;

    /// <summary>Contracts that the new wage budget does not cover are paid from the transfer budget.</summary>
    internal void CoverWagesFromTransferBudget()
    {
        var projected = _netWageCosts + DateManager.GetWeeksUntilEndOfSeason() * GetTotalWageBill(true);
        if (_wageBudget >= projected || GetWageBudgetWithWageCapMultiplier() * 0.95f <= _wageBudget) return;
        var gap = Rounded(Math.Abs(_wageBudget * 0.94f - projected));
        var moved = Rounded(Math.Min(gap, (int)(_transferBudget * 0.95f)));
        if (moved < 1) return;
        _transferBudget -= moved;
        _initialTransferBudget -= moved;
        _wageBudget += moved;
    }

    private static (float TV, float WeeklyWages, float Transfers) PerFan(int tier) =>
        tier >= 1 && tier <= perFan.Length ? perFan[tier - 1] : (0, 0, 1);
}
