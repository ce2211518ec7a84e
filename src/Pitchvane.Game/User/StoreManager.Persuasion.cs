namespace Pitchvane.Game;

/// <summary>What it costs in directors' points to change somebody's mind.</summary>
public static partial class StoreManager
{
    public static int GetAgentBribeCost(Player player) =>
        GetGap(player.GetRoundedOverllRatingWithPotential(), player.GetAttractiveness(MyClub));

    public static int GetAgentBribeCost(Staff staff) =>
        MyClub is { } club ? GetGap(staff.GetRating(), staff.GetAttractiveness(club)) : 1;

    public static int GetPersuadeContractRenewCost(Player player) => GetRenewCost(player.GetRoundedOverallRating());

    public static int GetPersuadeContractRenewCost(Staff staff) => GetRenewCost(staff.GetRating());

    public static int GetPersuadeFacilitiesGoodEnoughCost() => 2;

    public static int GetPersuadeManagerChangeTacticsCost() => 2;

    public static int GetConvinceManagerToAllowWeakStaffSigningCost() => 1;

    public static int GetBackManagerCost(Club club) => Math.Max(club._boardStyle - 1, 2);

    public static int GetBoardBackMeDPCost() => 2;

    public static int GetStandardDirectorsActionCost() => 1;

    public static int GetSquadDayOffCost() => 1;

    public static int GetPersuadeClubForManagementRoleCost(Club club) =>
        Math.Max((club.GetClubRating() - (int)(DataManager.CurrentUser?.GetRating() ?? 0)) / 2, 2);

    /// <summary>Managers choose their captain themselves.</summary>
    public static int GetSetCaptainCost() => DataManager.CurrentUser is { InBoardroom: true } ? 2 : 0;

    public static int GetSetPenaltyTakerCost() => DataManager.CurrentUser is { InBoardroom: true } ? 1 : 0;

    public static int GetPersuadePlayerToBeFitCost() => 1;

    /// <summary>Finishes a retraining at once.</summary>
    public static int GetCompleteTrainingCost() => 3;

    public static int GetExpeditePotentialReportCost(Player player) =>
        GetHurryCost(player, PlayerScoutReport.PlayerScoutReportType.PotentialReport);

    public static int GetExpediteScoutReportCost(Player player) =>
        GetHurryCost(player, PlayerScoutReport.PlayerScoutReportType.ScoutReport);

    private static int GetGap(float rating, float attractiveness) => Math.Max((int)rating + 1 - (int)MathF.Ceiling(attractiveness), 1);

    private static int GetRenewCost(int rating) => Math.Clamp(rating - (MyClub?.GetClubRating() ?? 0) + 2, 2, 7);

    private static int GetHurryCost(Player player, PlayerScoutReport.PlayerScoutReportType report) =>
        TransferMarket.IsScoutReportInProgress(player._pID, report)
            ? Math.Min(TransferMarket.GetRemainingScoutingReoprtDuration(player._pID, report), 3) : 0;
}
