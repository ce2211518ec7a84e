namespace Pitchvane.Game;

/// <summary>Prices in coins that depend on somebody.</summary>
public static partial class StoreManager
{
    /// <summary>Attribute points that one training brings.</summary>
    public static int GetAttributeTrainingPoints() => 1;

    public static int GetAttributeTrainingCost() => 5_000;

    public static int GetOverdraftCost() => 8_000;

    public static int GetStaffTrainingPrice(Staff? staff)
    {
        if (staff is null) return 0;
        var step = staff.GetStaffRole(true) switch
        {
            StaffType.Manager => 5_000,
            StaffType.AssistantManager1 or StaffType.HeadCoach or StaffType.AcademyManager or StaffType.U23Manager
                or StaffType.AssistantManager2 or StaffType.GKCoach => 2_500,
            _ => 2_000,
        };
        return GetBasePrice(PurchaseID.TrainStaff) + (Staff.GetCoachingLevelFromRating(staff.GetRating()) + 1) * step;
    }

    public static int GetPlayerRehabPrice(Player player) =>
        GetBasePrice(PurchaseID.PlayerRehab) * player.GetEstimatedDaysLeftUntilRecovery() + 1_000;

    /// <summary>The further away a player, the dearer.</summary>
    public static int GetPotentialReportCost(Player? player)
    {
        if (player is null || MyClub is not { } club) return 0;
        if (player._currentClub == club || player.IsScholar) return 500;
        return (player._currentClub?._countryID ?? player._countryID) == club._countryID ? 1_000 : 1_500;
    }

    /// <summary>A start from nothing.</summary>
    public static int GetHardRestartCoinCost() => Coins / 100 * 15;

    /// <summary>A start with the present reputation.</summary>
    public static int GetSoftRestartCoinCost() => Coins / 4;

    private static int Coins => DataManager.CurrentUser?._coins ?? 0;
}
