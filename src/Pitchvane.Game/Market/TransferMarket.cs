namespace Pitchvane.Game;

/// <summary>The one player market of the world.</summary>
public static partial class TransferMarket
{
    public const int maxDailyOffers = 3;

    public static readonly List<Player> s_transferList = [];
    public static readonly Dictionary<PlayingPosition, List<PlayerSearchRequest>> s_searchRequests = [];
    public static readonly List<PlayerScoutReport> scoutReports = [];

    public static void ListPlayer(Player player)
    {
        if (s_transferList.Contains(player)) Log.Error("Player already listed");
        else s_transferList.Add(player);
    }

    public static void UnlistPlayer(Player player) => s_transferList.Remove(player);

    [NotYet("takes a search off the market")]
    public static void RemoveSearchRequest(PlayerSearchRequest request) { }

    [NotYet("finds a club that takes the player at once")]
    public static bool FindImmediateBuyersForPlayer(Player player, int valuation, bool sellByBoard) => false;

    [NotYet("keeps the user's transfer history")]
    public static void AddToTransferHistory(Player player, DateTime date, Club? from, Club? to, int fee) { }

    [NotYet("keeps the world's transfer history")]
    public static void AddToGlobalTransferHistory(Player player, DateTime date, Club? from, Club? to, int fee) { }

    [NotYet("sends a scout to watch a player")]
    public static void AddScoutReport(int playerID, PlayerScoutReport.PlayerScoutReportType reportType, StaffType scoutRole, int duration)
    { }

    [NotYet("tells whether a finished report exists")]
    public static bool IsScoutReportAvailable(int playerID, PlayerScoutReport.PlayerScoutReportType reportType) => false;

    [NotYet("drops the reports on a retired player")]
    public static void RemoveScoutReportForRetiredPlayer(int playerID) { }

    [NotYet("ends the search of a scout who leaves")]
    public static void CancelScoutSearch(StaffType scoutRole) { }

    [NotYet("the user's shortlist")]
    public static bool IsShortlisted(Player player) => false;

    [NotYet("the user's shortlist")]
    public static void AddShortlistedPlayer(Player player, StaffType scout) { }

    [NotYet("the user's shortlist")]
    public static void RemoveShortlistedPlayer(Player player) { }

    [NotYet("takes the player off the list of those to approach when the window opens")]
    public static void CancelInterest(Player player) { }

    [NotYet("tells whether the manager asked for the player")]
    public static bool WasPlayerRecentManagerRequest(int playerID, out int priority)
    {
        priority = 0;
        return false;
    }

    [NotYet("tells whether the player was among the last transfer targets")]
    public static bool WasTransferTarget(int playerID) => false;
}
