namespace Pitchvane.Game;

public partial class Player
{
    /// <summary>What the market would pay for him.</summary>
    public int GetGenericPlayerValuation()
    {
        if (_currentClub == null) return 0;
        float clubRating = _currentClub.GetClubRating(), potential = GetPotential(), both = (_overall + potential) / 2;
        var quality = _squadStatus == SquadStatus.Prospects
            ? Math.Max(((2 * _overall + potential) / 3 - clubRating) * 0.05f + 1, 0.04f)
            : _overall > clubRating
                ? Math.Min((_overall - clubRating) * 0.04f + 1 + AgePenalty, 1.3f)
                : Math.Max(((4 * _overall + 2 * potential) / 6 - clubRating) * 0.06f + 1 + AgePenalty, 0.04f);
        EnsureSquadStatus();
        var star = IsStarPlayer() ? 2 : 1;
        var value = _currentClub._financeController.GetAverageWageForValuations()
            * Math.Max((quality - GetLowRatingModifier()) * 0.9f, 0.04f)
            * _squadStatus switch
            {
                SquadStatus.FirstString => _overall * 6 * star,
                SquadStatus.SecondString or SquadStatus.Reserves => both * 4 * star,
                SquadStatus.Prospects => both * 2,
                SquadStatus.Surplus => _overall * 4 * star,
                _ => (2 * _overall + potential) / 3 * 2,
            };
        return RoundPrice(value);
    }

    /// <summary>The least his club takes for him; less when it wants to sell.</summary>
    public int GetMinTransferFee(bool listed)
    {
        if (_currentClub == null) return 0;
        float clubRating = _currentClub.GetClubRating(), potential = GetPotential();
        float promise = (_overall + 2 * potential) / 3, both = (_overall + potential) / 2;
        var quality = _squadStatus == SquadStatus.Prospects
            ? Math.Max((promise - clubRating) * 0.05f + 1, 0.05f)
            : _overall > clubRating
                ? Math.Min((promise - clubRating) * 0.04f + 1 + AgePenalty, 1.3f)
                : Math.Max((both - clubRating) * 0.06f + 1 + AgePenalty, 0.05f);
        var averageWage = _currentClub._financeController.GetAverageWageForValuations();
        if (_squadStatus is SquadStatus.None or > SquadStatus.Surplus) return (int)(_overall * averageWage * 6);
        var value = averageWage * Math.Max(quality - GetLowRatingModifier(), 0.05f) * 0.9f * (_squadStatus, listed) switch
        {
            (SquadStatus.FirstString, false) => promise * 7,
            (SquadStatus.FirstString, true) => both * 6,
            (SquadStatus.Prospects, false) => promise * 4,
            (SquadStatus.Prospects, true) => both * 2,
            (SquadStatus.Surplus, false) => _overall * 3.5f,
            (SquadStatus.Surplus, true) => _overall * 2,
            (_, false) => promise * 5,
            (_, true) => both * 4,
        };
        if (IsStarPlayer()) value *= _squadStatus == SquadStatus.FirstString ? 2 : 1.4f;
        return RoundPrice(value);
    }

    /// <summary>The lowest fee once the rest of his contract is taken into account.</summary>
    public int GetMinFeeThatTheClubWillAccept()
    {
        var least = IsStarPlayer() ? 0.9f : 0.5f;
        var factor = Math.Clamp(GetRemainingContractMonths() / 12f * 0.25f + 0.5f, least, 1.25f);
        var fee = factor * GetMinTransferFee(IsTransferListed());
        return RoundWage(IsTransferListed() ? Math.Min(fee, AskingPrice) : fee);
    }

    /// <summary>What moves a selling price when the user deals as a manager.</summary>
    public float GetValuationModifierForManagerMode()
    {
        if (_currentClub == null) return 1;
        var squad = _currentClub._squadController;
        var modifier = _squadStatus switch
        {
            SquadStatus.FirstString => 1.3f,
            SquadStatus.Prospects => 1.2f,
            _ => 1,
        };
        if (squad.GetAvailablePlayerCount() < 22) modifier += 0.2f;
        var firstTeam = squad.GetFirstTeamSquad().Count;
        if (firstTeam >= 27) modifier -= 0.05f;
        if (firstTeam > squad.GetTargetSquadSize()) modifier -= 0.01f;
        if (_morale < 40) modifier -= 0.01f;
        modifier += 0.1f - 0.05f * _currentClub._financeController._financialHealth + (0.05f * _currentClub._boardType - 0.1f);
        if (DateManager.gameDate.Month == 1)
            modifier += _currentClub.GetRankDifference() switch { < 0 => 0.2f, >= 1 => -0.1f, _ => 0 };
        if (DataManager.UserMsgData() is { } story)
        {
            if (story.DaysOverBudget > 0) modifier -= 0.1f;
            if (story.DaysOverTransferBudget > 0) modifier -= 0.2f;
        }
        if (GetRemainingContractMonths() < 12) modifier -= 0.2f;
        return Math.Max(modifier, 0.2f);
    }

    /// <summary>What he is worth to a club that may want him.</summary>
    public int GetBaseValueToClub(Club club)
    {
        var factor = Math.Max(_overall - 84, 1) / 6 + (IsStarPlayer() ? 2.5f : 0);
        float averageWage = club._financeController.GetAverageWageForValuations(), lead = _overall - club.GetClubRating();
        float value, low = GetLowRatingModifier();
        var age = GetAge();
        if (age <= 21)
        {
            var gain = Math.Max(Math.Max(lead * 0.05f, -0.96f) + 1 - low, 0.05f);
            value = (factor + 6) * gain * (_overall + 2 * GetPotential()) / 3 * averageWage;
        }
        else
        {
            var years = 0.2f * Math.Min(32 - age, 0.1f);
            var wanted = lead > -2;
            var gain = wanted ? Math.Min(lead * 0.1f + years, 0.25f) : Math.Max(lead * 0.06f + years, -0.96f);
            value = (factor + (wanted ? 8 : 6)) * Math.Max(gain + 1 - low, 0.05f) * _overall * averageWage;
        }
        if (_squadStatus == SquadStatus.Prospects && IsAtOurClub) value *= 0.5f;
        return (int)Math.Max(value, minTransferValue);
    }

    public bool IsStarPlayer()
    {
        if (_currentClub == null) return false;
        EnsureSquadStatus();
        var rating = GetRoundedOverallRating();
        return rating > 84 || rating >= _currentClub.GetClubRating() + 5;
    }

    /// <summary>What his club wants for him: its price while he is listed, else the lowest fee. Nobody sells a player on loan.</summary>
    public int AskingPrice
    {
        get => _listedValue;
        private set => _listedValue = value;
    }

    public void UpdateValue()
    {
        if (!IsTransferListed() && !IsOnLoan()) AskingPrice = GetMinTransferFee(false);
    }

    public void ClearValue() => AskingPrice = 0;

    private float AgePenalty => 0.2f * Math.Min(32 - GetAge(), 0);

    private float GetLowRatingModifier() => _overall < 55 ? (60 - _overall) / 20 : 0;

    private int RoundPrice(float value) => _squadStatus == SquadStatus.None
        ? (int)value
        : (int)Math.Max(Utils.RoundToSignificantFigure((int)value), minTransferValue);

    private void EnsureSquadStatus()
    {
        if (_squadStatus == SquadStatus.None) _currentClub?._squadController.UpdateSquadStatuses(false);
    }
}
