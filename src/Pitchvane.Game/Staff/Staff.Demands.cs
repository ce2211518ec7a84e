namespace Pitchvane.Game;

public sealed partial class Staff
{
    private const float RenewalModifier = 1.15f, ContractedModifier = 1.2f;

    /// <summary>What a role earns, as a share of a manager's wage.</summary>
    private static readonly float[] wageModifiers = [1, 0.35f, 0.3f, 0.06f, 0.25f, 0.15f, 0.45f, 0.08f, 0.1f, 0.25f, 0.35f];

    /// <summary>Where his demand starts. A free agent's stays as his last negotiation left it.</summary>
    private float baseRatingModifier = 1.35f;

    public static float GetWageModifier(StaffType role) =>
        (uint)role < (uint)wageModifiers.Length ? wageModifiers[(int)role] : 0.1f;

    /// <summary>The lowest wage of his rating and role.</summary>
    public float GetMinimumWage()
    {
        var level = (_rating - 40) / 30f;
        var wage = level < 1.4f
            ? MathF.Pow(2, 10 * (level - 1.4f)) * 37_500 + 150
            : (2 - MathF.Pow(2, -10 * (level - 1.4f))) * 20_000 + 50;
        return Math.Clamp(wage, minStaffWage, 275_000) * GetWageModifier(_position);
    }

    /// <summary>The nearest multiple of 50, halves to the even one.</summary>
    public static int RoundWage(float wage) => (int)Utils.RoundToIncrement(wage, 50);

    /// <summary>What his agent asks of a club, and the least he takes.</summary>
    public void GetNewMinimumAndAgentDemands(Club biddingClub, StaffType forRole, out int agentDemands, out int minWage)
    {
        var contracted = !IsFreeAgent && _currentClub != null;
        var renewing = contracted && biddingClub == _currentClub;
        if (contracted) baseRatingModifier = renewing ? RenewalModifier : ContractedModifier;
        var basis = contracted ? _wage : Math.Max(GetMinimumWage() * ((_rating - 40) / -50f + 2.1f), minStaffWage);

        var step = Math.Clamp((_rating - biddingClub.GetClubRating()) * 0.05f, -0.4f, 0.35f);
        var flexibility = Math.Clamp(step / 3, 0.08f, 0.28f);
        var factor = baseRatingModifier + step;
        if (!renewing)
        {
            SetPlayerMinWageFromModifier(biddingClub, Math.Clamp(factor, 1.3f, 2.5f), flexibility, false, basis, forRole,
                out agentDemands, out minWage);
            return;
        }

        factor = Math.Clamp(factor, 1.2f, 2.5f);
        SetPlayerMinWageFromModifier(biddingClub, factor, flexibility, true, basis, forRole, out agentDemands, out minWage);
        if (biddingClub != MyClub) return;
        if (minWage > 400_000)
            SetPlayerMinWageFromModifier(biddingClub, Math.Clamp(factor, 1.1f, 1.25f), flexibility, true, basis, forRole,
                out agentDemands, out minWage);
        if (forRole != GetStaffRole(true)) agentDemands = Math.Max(agentDemands, _wage);
    }

    /// <summary>The fee his club asks for him. Only to the user's bid may it say no.</summary>
    public StaffCompensationResponse GetCompensationValue(Club biddingClub, out int compensation)
    {
        compensation = 0;
        if (_currentClub == null) return StaffCompensationResponse.AcceptOffer;
        var amount = GetRemainingContract() * _wage * 0.75f * (1 + 0.02f * (_rating - biddingClub.GetClubRating()));
        var answer = StaffCompensationResponse.AcceptOffer;
        if (biddingClub == MyClub)
        {
            var willingness = GetWillingnessToSell(_currentClub);
            var limit = 7.5f - _currentClub._boardType;
            if (willingness <= limit)
            {
                amount *= 1.5f;
                answer = willingness > limit / 2
                    ? StaffCompensationResponse.AcceptLargeOffer
                    : StaffCompensationResponse.RejectOffer;
            }
        }
        compensation = (int)Utils.RoundToSignificantFigure(amount);
        return answer;
    }

    /// <summary>What his club is paid for him, whatever it thinks of it. For his last weeks nobody asks anything.</summary>
    public int GetFee(Club biddingClub)
    {
        if (_currentClub is null || GetRemainingContractMonths() <= 2) return 0;
        GetCompensationValue(biddingClub, out var fee);
        return fee;
    }

    private float GetWillingnessToSell(Club club)
    {
        var willingness = Math.Max((club._financeController._financialHealth - 1) * 2, 0) + 4 - GetRemainingContractMonths() / 6f;
        var clubAhead = club.GetClubRating() - GetRating();
        willingness += clubAhead <= -2 ? -1 : Math.Min(clubAhead, 4.5f);
        if (DateManager.gameDate.Month is < 6 or > 10) willingness += (club._leagueRank + 4 - club._expectedRank) * 0.25f;
        return willingness;
    }

    private void SetPlayerMinWageFromModifier(Club biddingClub, float factor, float flexibility, bool renewing, float basis,
        StaffType forRole, out int agentDemands, out int minWage)
    {
        var lowest = GetMinimumWage();
        var toBoardsIdea = (FinanceController.GetBoardRecommendWageForStaffFromClub(this, biddingClub, forRole) - basis) / 1.6f;
        if (renewing) toBoardsIdea = Math.Max(toBoardsIdea, 0);
        var offer = ((factor - 1) / 2.8f + 1) * (basis + toBoardsIdea);
        agentDemands = RoundWage(Math.Max((int)lowest * 1.3f, (int)(offer * factor)));
        // The happier he is, the nearer he settles to the first offer.
        if (renewing) offer += (agentDemands - offer) * (0.8f - morale / 100);
        var floor = (int)Math.Max((flexibility + 0.65f) * agentDemands, lowest);
        minWage = (int)Utils.RoundToSignificantFigure(Math.Max(offer, floor));
        agentDemands = (int)Utils.RoundToSignificantFigure(agentDemands);
    }
}
