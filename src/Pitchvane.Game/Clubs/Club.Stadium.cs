namespace Pitchvane.Game;

/// <summary>The stadium: seven tiers of five seating steps each; the last tier has only its full size.</summary>
public sealed partial class Club
{
    private const int seatingSteps = 5;

    private static readonly int[] capacities =
    [
        1_000, 2_000, 3_000, 4_000, 5_000,
        6_000, 7_500, 9_000, 10_500, 12_000,
        13_000, 15_500, 18_000, 20_500, 23_000,
        24_000, 27_500, 31_000, 34_500, 38_000,
        39_000, 43_500, 48_000, 52_500, 57_000,
        58_000, 68_000, 78_000, 88_000, 98_000,
        120_000, 120_000, 120_000, 120_000, 120_000,
    ];

    public static int GetMaxStadiumTier() => 7;

    public static int GetMaxSeatingTier() => seatingSteps;

    public static int GetMaxFacilityTier() => 6;

    public int GetStadiumTier()
    {
        LimitStadiumLevel();
        return (_stadiumLevel - 1) / seatingSteps + 1;
    }

    public int GetSeatingTier()
    {
        LimitStadiumLevel();
        return (_stadiumLevel - 1) % seatingSteps + 1;
    }

    /// <summary>A better stadium brings fans; a worse one loses none.</summary>
    public int GetFanbaseAt(int stadiumTier)
    {
        var more = stadiumTier - GetStadiumTier();
        return more > 0 ? KeepFanbase(more * 1.05 * _fanbase) : _fanbase;
    }

    public void SetStadiumTier(int newTier, int seatingStep, bool allowDowngrade)
    {
        _fanbase = GetFanbaseAt(newTier);
        var level = GetLevel(newTier, newTier == GetMaxStadiumTier() ? seatingSteps : seatingStep);
        if (level >= _stadiumLevel || allowDowngrade) _stadiumLevel = (sbyte)Math.Min(level, maxStadiumLevel);
    }

    /// <summary>Stands are never taken down again.</summary>
    public void SetSeatingTier(int step)
    {
        var level = Math.Min(_stadiumLevel - GetSeatingTier() + step, maxStadiumLevel);
        if (level > _stadiumLevel) _stadiumLevel = (sbyte)level;
    }

    /// <summary>All seats, or those that running work on the stands leaves free today.</summary>
    public int GetCapacity(bool usableToday)
    {
        var seats = GetCapacity(_stadiumLevel);
        return usableToday && ConstructionController.JobExists(_clubID, ConstructionType.seating) ? seats / 5 * 4 : seats;
    }

    public static int GetCapacity(int level)
    {
        if (level is >= 1 and <= maxStadiumLevel) return capacities[level - 1];
        Log.Error("Invalid stadium level");
        return 0;
    }

    public static int GetCapacity(int stadiumTier, int seatingStep) => GetCapacity(GetLevel(stadiumTier, seatingStep));

    private static int GetLevel(int stadiumTier, int seatingStep) => seatingSteps * (stadiumTier - 1) + seatingStep;

    private void LimitStadiumLevel() => _stadiumLevel = Math.Min(_stadiumLevel, (sbyte)maxStadiumLevel);
}
