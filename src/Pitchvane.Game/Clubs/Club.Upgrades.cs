namespace Pitchvane.Game;

/// <summary>What better grounds cost.</summary>
public sealed partial class Club
{
    public bool CanUpgradeStadium() => _stadiumLevel < 31;

    /// <summary>The next step of the stands.</summary>
    public bool CanUpgradeSeating(out int extraSeats, out int cost)
    {
        extraSeats = cost = 0;
        if (GetStadiumTier() == GetMaxStadiumTier() || GetSeatingTier() == GetMaxSeatingTier()) return false;
        extraSeats = GetCapacity(_stadiumLevel + 1) - GetCapacity(false);
        cost = RoundedCost((float)_fanbase * GetStadiumTier());
        return true;
    }

    public void GetSeatingUpgradeDetails(int targetStep, out int extraSeats, out int cost)
    {
        extraSeats = cost = 0;
        var steps = Math.Abs(targetStep - GetSeatingTier());
        if (steps == 0) return;
        extraSeats = GetCapacity(GetStadiumTier(), targetStep) - GetCapacity(false);
        cost = RoundedCost((float)_fanbase * steps * GetStadiumTier() + 100_000);
    }

    public int GetSeatingUpgradeCost(int targetStep)
    {
        GetSeatingUpgradeDetails(targetStep, out _, out var cost);
        return cost;
    }

    /// <summary>Something that the club needs is possible and fits the transfer budget.</summary>
    public bool CanAffordUpgrade()
    {
        var budget = _financeController.GetRemainingTransferBudget(true);
        return HasRoomFor(_trainingLevel) && GetTrainingGroundUpgradeCost() < budget
            || _youthLevel < _trainingLevel && GetAcademyUpgradeCost() < budget
            || HasRoomFor(_facilitiesLevel) && GetFacilitiesUpgradeCost() < budget
            || _stadiumLevel < maxStadiumLevel && GetSeatingTier() < GetMaxSeatingTier()
                && GetSeatingUpgradeCost(GetSeatingTier() + 1) < budget
            || HasRoomFor(_medicalLevel) && GetMedicalUpgradeCost() < budget;
    }

    public static int GetBaseStadiumCost(int tier) => (int)Utils.RoundToIncrement(MathF.Pow(2 * tier, 4) * 15_000, 1_000_000);

    public static int GetNewStadiumCost(int tier) => GetBaseStadiumCost(tier);

    public int GetFacilitiesUpgradeCost() => GetUpgradeCost(_facilitiesLevel, 6_000);

    public int GetTrainingGroundUpgradeCost() => GetUpgradeCost(_trainingLevel, 4_800);

    public int GetAcademyUpgradeCost() => GetUpgradeCost(_youthLevel, 5_500);

    public int GetFitnessUpgradeCost() => GetUpgradeCost(_fitnessLevel, 3_000);

    public int GetMedicalUpgradeCost() => GetUpgradeCost(_medicalLevel, 2_500);

    /// <summary>Facilities above the stadium's own tier would be wasted.</summary>
    private bool HasRoomFor(int level) => level < GetMaxFacilityTier() && level < GetStadiumTier();

    private static int GetUpgradeCost(int level, int price) => RoundedCost(MathF.Pow(4 * level, 3) * price);

    private static int RoundedCost(float cost) => (int)Utils.RoundToSignificantFigure(cost);
}
