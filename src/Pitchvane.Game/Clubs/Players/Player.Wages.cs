namespace Pitchvane.Game;

public partial class Player
{
    private const int leastScholarWage = 150;

    /// <summary>By how far he outrates the club: the draws for his share of the average wage, and their limits.</summary>
    private static readonly (float Lead, float Low, float High, float LowStep, float HighStep, float Least, float Most)[] wageBands =
    [
        (2, 1.5f, 1.6f, 0.18f, 0.2f, 0.1f, 3),
        (0, 1.45f, 1.55f, 0.18f, 0.2f, 0.1f, 3),
        (-3, 1.3f, 1.5f, 0.06f, 0.08f, 0.1f, 3),
        (-6, 1.25f, 1.4f, 0.04f, 0.06f, 0.5f, 3),
        (float.NegativeInfinity, 1.2f, 1.25f, 0.05f, 0.08f, 0.1f, 1.9f),
    ];

    /// <summary>The least he works for, whoever asks.</summary>
    public float GetMinimumWage()
    {
        if (IsScholar && MyClub is { } myClub) return GetWageEstimateForClub(myClub, false);
        var level = (_overall - 40) / 30;
        var exponent = level < 0 ? -1.4f : Math.Min(level, 1.6f) - 1.4f;
        var power = MathF.Pow(2, 10 * exponent);
        var amount = exponent < 0 ? Math.Max(power * 50_000 + 50, 250) : Math.Max((power + 2) * 20_000, 100);
        var rounded = Utils.RoundToSignificantFigure(amount);
        return rounded >= amount ? Math.Min(rounded, 270_000) : amount;
    }

    /// <summary>What a club would pay him.</summary>
    public int GetWageEstimateForClub(Club club, bool forInit)
    {
        var finance = club._financeController;
        var share = forInit && finance.IsWeak ? poorHealthBudgetMultiplier : standardBudgetMultiplier;
        var lead = _overall - club.GetClubRating();
        var i = 0;
        while (i < wageBands.Length - 1 && !(lead > wageBands[i].Lead)) i++;
        var band = wageBands[i];
        var part = Rng.Next(band.Low, band.High);
        var step = Rng.Next(band.LowStep, band.HighStep);
        var factor = Math.Clamp(1 + step * lead, band.Least, band.Most);
        var wage = Math.Max((int)(share * part * finance.GetAverageWage() * factor), minPlayerWage);
        return IsScholar ? Math.Max((int)(wage * Math.Clamp(1 - 0.06f * lead, 0.4f, 1)), leastScholarWage) : wage;
    }

    /// <summary>What his agent asks for, and the least he would sign for.</summary>
    public void GetNewMinimumAndAgentDemands(Club biddingClub, out int agentDemands, out int minWage)
    {
        var wage = ContractWage;
        var renewing = biddingClub == _currentClub || biddingClub._squadController.IsLoanedOutFromThisClub(this);
        float basis = wage;
        if (renewing) baseRatingModifier = 1.1f;
        else if (IsScholar)
        {
            baseRatingModifier = 1;
            basis = GetWageEstimateForClub(MyClub ?? biddingClub, false);
        }
        else if (_currentClub == null) // he keeps the modifier of his last talks
            basis = Math.Max(GetMinimumWage() * ((GetRoundedOverallRating() - 40) / -55f + 2), minPlayerWage);
        else baseRatingModifier = 1.2f;

        var lead = Math.Clamp((GetRoundedOverallRating() - biddingClub.GetClubRating()) * 0.07f, -0.4f, 0.5f);
        var minWageModifier = Math.Clamp(lead / 3, 0.05f, 0.28f);
        var modifier = baseRatingModifier + lead;
        SetPlayerMinWageFromModifier(biddingClub, Math.Clamp(modifier, renewing ? 1.2f : 1.3f, 2.5f), minWageModifier,
            renewing, basis, out agentDemands, out minWage);
        if (renewing && minWage > 400_000 && IsAtOurClub)
            SetPlayerMinWageFromModifier(biddingClub, 1.2f, minWageModifier, true, basis, out agentDemands, out minWage);
    }

    /// <summary>What an unhappy player wants when a bigger club courts him.</summary>
    public int GetDisgruntledWageDemand(Club interestedClub) => _currentClub == null
        ? 0
        : RoundWage(((interestedClub.GetClubRating() - _currentClub.GetClubRating()) * 0.05f + 1.4f) * _wage);

    /// <summary>To the nearest 50, exact halves to the even step.</summary>
    public static int RoundWage(float wage) => (int)MathF.Round(wage / 50) * 50;

    /// <summary>His own wage, also while he is on loan and the borrower pays a share of it.</summary>
    public int ContractWage
    {
        get => IsOnLoan() ? _listedValue : _wage;
        set
        {
            if (IsOnLoan()) _listedValue = value;
            else _wage = value;
        }
    }

    /// <summary>What his owner still pays of it while he is on loan.</summary>
    public int OwnersShare => Math.Max(ContractWage - _wage, 0);

    /// <summary>What a borrower pays above it, to the owner.</summary>
    public int LoanFee => Math.Max(_wage - ContractWage, 0);

    private void SetPlayerMinWageFromModifier(Club biddingClub, float ratingModifier, float minWageModifier, bool renewing,
        float basis, out int agentDemands, out int minWage)
    {
        var gap = GetWageEstimateForClub(biddingClub, false) - basis;
        var raise = renewing ? Math.Max(gap / 2.2f, 0) : gap / 1.75f;
        var premium = renewing ? (ratingModifier - 1) / 5 : (ratingModifier - 1) * 0.25f;
        var youth = Math.Clamp((28 - GetAge()) / 50f + 1, 0.9f, 1.25f);
        var demand = (premium + 1) * (raise + basis) * youth;
        var minimum = GetMinimumWage();
        agentDemands = RoundWage(Math.Max((int)(demand * ratingModifier), (int)(minimum * 1.25f)));
        // The unhappier he is, the closer he sticks to what his agent asks.
        if (renewing) demand += (agentDemands - demand) * (0.8f - _morale / 100);
        var floor = (int)Math.Max((minWageModifier + 0.65f) * agentDemands, minimum);
        minWage = (int)Utils.RoundToSignificantFigure(Math.Max(demand, floor));
        agentDemands = (int)Utils.RoundToSignificantFigure(agentDemands);
    }
}
