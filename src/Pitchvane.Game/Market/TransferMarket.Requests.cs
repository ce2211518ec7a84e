namespace Pitchvane.Game;

/// <summary>The searches of all clubs, by position.</summary>
public static partial class TransferMarket
{
    /// <summary>Every club that needs a player looks around, and offers, asks or borrows.</summary>
    public static void ProcessSearches() => LongWork.Finish(SearchPass.Run());

    public static int GetNextRequestID() => s_IDIter++;

    public static void AddSearchRequest(PlayerSearchRequest? request)
    {
        if (request?._requestee == null)
        {
            Log.Error("Null request");
            return;
        }
        if (!request._requestee._squadController.IsActiveRequest(request)) Log.Error("Additional club search created");
        if (!s_searchRequests.TryGetValue(request._position, out var requests)) s_searchRequests[request._position] = requests = [];
        requests.Add(request);
    }

    public static void RemoveSearchRequest(PlayerSearchRequest? request)
    {
        if (request == null) return;
        s_searchRequests.GetValueOrDefault(request._position)?.Remove(request);
        if (request._requestee is not { } club) return;
        if (club._squadController.IsActiveRequest(request)) club._squadController.ClearActiveSearch();
        else Log.Error("Request for club detected that is not current active request: " + club._clubName);
    }

    public static void SwapToBackupSearch(PlayerSearchRequest request)
    {
        if (request._position == request._backupPosition) return;
        s_searchRequests.GetValueOrDefault(request._position)?.Remove(request);
        request._position = request._backupPosition;
        AddSearchRequest(request);
    }

    private static bool IsOpen(PlayerSearchRequest request) =>
        s_searchRequests.GetValueOrDefault(request._position)?.Contains(request) == true;
}
