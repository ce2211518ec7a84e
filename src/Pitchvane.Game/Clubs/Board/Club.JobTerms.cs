namespace Pitchvane.Game;

public enum JobKindness { Kind, Fair, Hard }

/// <summary>What the club offers the user, in coins: for a new job, and for a new contract after a season.</summary>
public sealed partial class Club
{
    private const int daysForSigningOnFee = 91;

    /// <summary>So many places are an even chance.</summary>
    private const int evenPlaces = 2;

    public int GetMonthlyWageCalc()
    {
        var budget = _financeController.GetWageBudget(_financeController.GetExpectationsModifier(GetExpectedFinish(), false));
        return RoundTerm(budget / weeksInYear * 0.0005f + (8 - _tier) * 40 + UserRating * 10, 80, 3_000);
    }

    /// <summary>The less is expected, the more a win is worth.</summary>
    public int GetWinBonusCalc() => RoundTerm((GetExpectedFinishLowerBound() + 1) * 0.5f * 22 + 50, 100, 250);

    public int GetHitTargetBonusCalc(bool anyClubMode) =>
        RoundTerm(GetJobDifficulty() / 20 * 500 + 1_000, 100, 10_000) * (anyClubMode ? 4 : 1);

    /// <summary>1 to 100: weak squad and staff, high hopes and poor finances make a hard job. 0 without a league.</summary>
    public int GetJobDifficulty()
    {
        if (caclulatedJobDifficulty != -1) return caclulatedJobDifficulty;
        if (_currentLeague is not { } league) return 0;
        var average = league.GetAverageSquadRating();
        var difficulty = 5 * (average - GetClubRating()) + 10 - 5 * ((int)GetExpectedFinish() % 6)
            + 2 * (average - GetStaffRating()) + 5 * _financeController._financialHealth - 15;
        return caclulatedJobDifficulty = (int)Math.Clamp(difficulty * 1.25f + 50, 1, 100);
    }

    /// <summary>From the place that the squad is good for down to the one that the board asks for.</summary>
    public int GetPlacesToSpare() => GetExpectedFinishLowerBound() - GetPlaceOfSquad();

    public JobKindness GetJobKindness() => GetPlacesToSpare() switch
    {
        > evenPlaces => JobKindness.Kind,
        < -evenPlaces => JobKindness.Hard,
        _ => JobKindness.Fair,
    };

    /// <summary>Up to three monthly wages; nothing for somebody who changes too often.</summary>
    public int GetSigningOnBonusCalc(Club? oldClub, Club? newClub, int daysInLastJob)
    {
        if (oldClub is not null && (oldClub == newClub || daysInLastJob < daysForSigningOnFee)) return 0;
        if (oldClub is null && DataManager.CurrentUser?.GetTimeSinceLastJobBegan() is >= 0 and < daysForSigningOnFee) return 0;
        var share = oldClub is null ? 1 : Math.Min(daysInLastJob / 30f / 20, 1);
        return (int)Utils.RoundToIncrement(share * 3 * GetMonthlyWageCalc(), 100);
    }

    /// <summary>What the season's review, a change of division, an agent and the board's last word do to the user's pay.</summary>
    public static float GetNewContractScoreMultiplier(int endSeasonReviewScore, int tierChange, bool finalOffer)
    {
        var multiplier = 1 + Utils.RoundToIncrement(Math.Min(endSeasonReviewScore - 10, 20), 5) / 100;
        if (tierChange != 0) multiplier += tierChange > 0 ? 0.15f : -0.15f;
        if (DataManager.CurrentUser is { HasAgent: true }) multiplier += 0.1f;
        return finalOffer ? multiplier + 0.1f : multiplier;
    }

    public int GetNewContractMonthlyWageCalc(int endSeasonReviewScore, int tierChange, bool finalOffer)
    {
        var wage = DataManager.CurrentUser?.GetMonthlyWage() ?? 0;
        return wage != 0
            ? Raise(wage, wage >= 2_500 ? 2_500 : 2_000, endSeasonReviewScore, tierChange, finalOffer)
            : OfferFirst(GetMonthlyWageCalc(), 1_500, finalOffer);
    }

    public int GetNewContractWinBonusCalc(int endSeasonReviewScore, int tierChange, bool finalOffer)
    {
        var bonus = DataManager.CurrentUser?.GetWinBonus() ?? 0;
        return bonus != 0
            ? Raise(bonus, 400, endSeasonReviewScore, tierChange, finalOffer)
            : OfferFirst(GetWinBonusCalc(), int.MaxValue, finalOffer);
    }

    public int GetNewContractHitTargetBonusCalc(int endSeasonReviewScore, int tierChange, bool finalOffer)
    {
        var bonus = DataManager.CurrentUser is { playingAnyClubMode: false } user ? user.GetHitTargetBonus() : 0;
        return bonus != 0
            ? Raise(bonus, 10_000, endSeasonReviewScore, tierChange, finalOffer)
            : OfferFirst(GetHitTargetBonusCalc(false), int.MaxValue, finalOffer);
    }

    /// <summary>The length of the contract in years: the better the user for the club, the longer.</summary>
    public int GetDefaultDirectorJobTerm(InterviewPanel.InterviewType interviewType)
    {
        var ahead = UserRating - GetClubRating();
        var years = ahead > 2 ? 3 : ahead > -2 ? 2 : 1;
        if (DataManager.CurrentUser is { IsNewcomer: true } && interviewType != InterviewPanel.InterviewType.AnyClub) return years + 1;
        return years > 1 || DateManager.gameDate is { Month: 6 } or { Day: 7 } ? years : 2;
    }

    /// <summary>Somebody pays for promotion: the offer that comes with money.</summary>
    public void SetUpNewJobWithFunding()
    {
        if (_currentLeague is { } league) _expectedRank = (sbyte)Math.Max(league.GetPromotionCount(true), 1);
        _financeController.ClubInvestment(FinanceController.InvestmentType.Billionaire);
        ResetJobDifficulty();
    }

    private static float UserRating => DataManager.CurrentUser?.GetRating() ?? 0;

    private static int RoundTerm(float amount, int step, int most) => (int)Math.Clamp(Utils.RoundToIncrement(amount, step), 100, most);

    private static int Raise(int current, int most, int endSeasonReviewScore, int tierChange, bool finalOffer)
    {
        var raised = GetNewContractScoreMultiplier(endSeasonReviewScore, tierChange, finalOffer) * current;
        return (int)Utils.RoundToIncrement(Math.Min(raised, most), 10);
    }

    private static int OfferFirst(int amount, int most, bool finalOffer) => RoundTerm(finalOffer ? amount * 1.1f : amount, 100, most);
}
