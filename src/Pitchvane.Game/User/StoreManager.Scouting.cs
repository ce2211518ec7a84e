using static Pitchvane.Game.PlayerScoutReport;

namespace Pitchvane.Game;

/// <summary>Reports on players. One that takes no time is there at once.</summary>
public static partial class StoreManager
{
    public static bool PurchaseScoutReport(Player player, StaffType role) => Pay(TransferMarket.GetScoutReportCost(player, role), () =>
    {
        Scout(player, role, TransferMarket.GetScoutReportDuration(player));
        TransferMarket.AddShortlistedPlayer(player, role);
    });

    public static bool PurchasePotentialReport(Player player, int cost, int duration, StaffType role) => Pay(cost, () =>
    {
        JudgePotential(player, role, duration);
        ShortlistStranger(player, role);
    });

    public static bool PurchaseScoutAndPotentialReport(Player player, int cost, int duration, StaffType role) => Pay(cost, () =>
    {
        Scout(player, role, duration);
        JudgePotential(player, role, duration);
        ShortlistStranger(player, role);
    });

    public static bool PurchaseExpeditePotentialReport(Player player) => IsComing(player, PlayerScoutReportType.PotentialReport)
        && PayPoints(GetExpeditePotentialReportCost(player), () => Hurry(player, PlayerScoutReportType.PotentialReport));

    public static bool PurchaseExpediteScoutReport(Player player) => IsComing(player, PlayerScoutReportType.ScoutReport)
        && PayPoints(GetExpediteScoutReportCost(player), () =>
        {
            Hurry(player, PlayerScoutReportType.ScoutReport);
            if (IsComing(player, PlayerScoutReportType.PotentialReport)) Hurry(player, PlayerScoutReportType.PotentialReport);
        });

    /// <summary>A search that is under way finds somebody every day. Nobody pays for it twice.</summary>
    public static bool PurchaseSpeedUpScout(StaffType role) => TransferMarket.GetScoutSearch(role) is { } search
        && TransferMarket.CanHurry(search) && Pay(GetBasePrice(PurchaseID.SpeedUpScout), () => search.expedited = true);

    private static void Scout(Player player, StaffType role, int days)
    {
        TransferMarket.AddScoutReport(player._pID, PlayerScoutReportType.ScoutReport, role, days);
        if (days == 0) TransferMarket.SendScoutingCompleteEmail(player);
    }

    private static void JudgePotential(Player player, StaffType role, int days)
    {
        TransferMarket.AddScoutReport(player._pID, PlayerScoutReportType.PotentialReport, role, days);
        if (days == 0) player.PotentialScouted();
    }

    private static void ShortlistStranger(Player player, StaffType role)
    {
        if (MyClub is { } club && player._currentClub != club && !player.IsScholar) TransferMarket.AddShortlistedPlayer(player, role);
    }

    private static bool IsComing(Player player, PlayerScoutReportType report) =>
        TransferMarket.IsScoutReportInProgress(player._pID, report);

    private static void Hurry(Player player, PlayerScoutReportType report) => TransferMarket.ExpediteScoutingReoprt(player._pID, report);
}
