using static Pitchvane.Game.PlayerScoutReport;

namespace Pitchvane.Game;

/// <summary>What the user knows of players elsewhere. Finished reports stay for good.</summary>
public static partial class TransferMarket
{
    /// <summary>In the order they were asked for; change it only through the members here.</summary>
    public static readonly List<PlayerScoutReport> scoutReports = [];

    private static readonly Dictionary<int, List<PlayerScoutReport>> reportsByPlayer = [];

    public static event Action? OnScoutReportCreated;

    public static void AddScoutReport(int playerID, PlayerScoutReportType scoutReportType, StaffType scoutsRole, int duration)
    {
        Keep(new PlayerScoutReport { playerID = playerID, reportType = scoutReportType, staffRole = scoutsRole, daysRemaining = duration });
        OnScoutReportCreated?.Invoke();
    }

    public static void UpdateScoutReports()
    {
        foreach (var report in scoutReports)
            if (report.daysRemaining > 0 && --report.daysRemaining == 0) Complete(report);
    }

    public static void ExpediteScoutingReoprt(int playerID, PlayerScoutReportType type)
    {
        foreach (var report in ReportsOn(playerID, type))
        {
            report.daysRemaining = 0;
            Complete(report);
        }
    }

    public static void SendScoutingCompleteEmail(Player? scoutedPlayer)
    {
        if (scoutedPlayer != null && GetScoutFor(scoutedPlayer) is { } scout)
            MailManager.AddMail(Mail.MailType.ScoutReportComp, scout._name, 5, 0, Mail.Done, scoutedPlayer);
    }

    public static void SendScoutingPotentialCompleteEmail(Player? scoutedPlayer, StaffType scoutingStaff)
    {
        if (scoutedPlayer != null && MyClub?.GetStaffMember(scoutingStaff) is { } scout)
            MailManager.AddMail(Mail.MailType.ScoutReportComp, scout._name, 5, 0, Mail.Done, scoutedPlayer);
    }

    public static bool IsOverseasPlayer(Player player) =>
        player._currentClub != null && MyClub != null && player._currentClub._countryID != MyClub._countryID;

    public static bool IsScoutReportInProgress(int playerID, PlayerScoutReportType type)
    {
        foreach (var report in ReportsOn(playerID))
            if (report.reportType == type && report.daysRemaining > 0) return true;
        return false;
    }

    /// <summary>Who knows a player's potential knows the player.</summary>
    public static bool IsScoutReportAvailable(int playerID, PlayerScoutReportType type)
    {
        foreach (var report in ReportsOn(playerID))
            if (report.daysRemaining < 1 && (report.reportType == type || report.reportType == PlayerScoutReportType.PotentialReport))
                return true;
        return false;
    }

    public static int GetRemainingScoutingReoprtDuration(int playerID, PlayerScoutReportType type) =>
        ReportsOn(playerID).Find(x => x.reportType == type)?.daysRemaining ?? 0;

    public static void RemoveScoutReportForRetiredPlayer(int playerID)
    {
        if (reportsByPlayer.Remove(playerID)) scoutReports.RemoveAll(x => x.playerID == playerID);
    }

    public static int GetNumActiveScoutingAssignments(StaffType scoutRole) => scoutReports
        .Count(x => x.reportType == PlayerScoutReportType.ScoutReport && x.daysRemaining > 0 && x.staffRole == scoutRole);

    /// <summary>In days; 0 without a scout.</summary>
    public static int GetScoutReportDuration(Player player) =>
        GetScoutFor(player) is { } scout ? (int)Math.Max(5 - scout.GetRating() / 20f, 1) : 0;

    /// <summary>In coins.</summary>
    public static int GetScoutReportCost(Player? player, StaffType scoutRole)
    {
        if (player == null || MyClub?.GetStaffMember(scoutRole) is not { } scout) return 0;
        var extra = IsOverseasPlayer(player) && scoutRole != StaffType.OverseasScout ? 250 : 50;
        return Math.Max((MyClub.GetClubRating() - scout.GetRating()) * 25 + GetNumActiveScoutingAssignments(scoutRole) * 50 + extra, 0);
    }

    /// <summary>Both reports together come at half the price, and in half the time.</summary>
    public static void GetScoutReportAndPotentialCost(Player player, StaffType scoutRole, out int cost, out int duration)
    {
        cost = duration = 0;
        if (MyClub == null) return;
        MyClub._staffController.GetPotentialReportDetails(player, out var potentialCost, out var potentialDays, out _, out _);
        cost = (int)Utils.RoundToSignificantFigure((GetScoutReportCost(player, scoutRole) + potentialCost) * 0.5f);
        duration = (int)((GetScoutReportDuration(player) + potentialDays) * 0.5f);
    }

    private static void Keep(PlayerScoutReport report)
    {
        scoutReports.Add(report);
        if (!reportsByPlayer.TryGetValue(report.playerID, out var reports)) reportsByPlayer[report.playerID] = reports = [];
        reports.Add(report);
    }

    private static void ClearScoutReports()
    {
        scoutReports.Clear();
        reportsByPlayer.Clear();
    }

    private static List<PlayerScoutReport> ReportsOn(int playerID) => reportsByPlayer.GetValueOrDefault(playerID) ?? noReports;

    private static readonly List<PlayerScoutReport> noReports = [];

    private static List<PlayerScoutReport> ReportsOn(int playerID, PlayerScoutReportType type) =>
        ReportsOn(playerID).FindAll(x => x.reportType == type);

    private static Staff? GetScoutFor(Player player) =>
        (IsOverseasPlayer(player) ? MyClub?.GetStaffMember(StaffType.OverseasScout) : null) ?? MyClub?.GetStaffMember(StaffType.HeadScout);

    /// <summary>Of two reports that come together only the first is announced.</summary>
    private static void Complete(PlayerScoutReport report)
    {
        var player = DataManager.GetPlayer(report.playerID);
        if (report.reportType == PlayerScoutReportType.ScoutReport)
        {
            SendScoutingCompleteEmail(player);
            return;
        }
        if (player == null) return;
        player.PotentialScouted();
        if (!MailManager.DoesMailForPlayerExist(Mail.MailType.ScoutReportComp, player))
            SendScoutingPotentialCompleteEmail(player, report.staffRole);
    }
}
