using Newtonsoft.Json;

namespace Pitchvane.Game;

public static partial class StaffTransferMarket
{
    public const string FileName = "StaffTransfers.txt";

    /// <summary>What its file says.</summary>
    public static string Describe() => DataManager.ToJSON(new StaffTransferSave
    {
        _searchRequests = Array.ConvertAll(SearchRequests, x => x is { Count: > 0 } ? x : null),
        _activeOffers = new(ActiveOffers),
        _openPlayerBids = new(openPlayerBids),
        requestsForMyStaff = requestsForMyStaff,
        globalStaffTransferHistory = globalStaffTransferHistory,
        IDIter = IDIter,
    });

    /// <summary>Reads the market of a save; without a file it starts empty. Throws when the file is damaged.</summary>
    public static void Load(string folder)
    {
        var saved = DataManager.ReadSideFile<StaffTransferSave>(folder + FileName);
        HardReset();
        if (saved != null) Restore(saved);
        Log.Info("Staff Transfers Deserialized");
    }

    /// <summary>Links what was saved to the world; what has lost its club or person is dropped.</summary>
    private static void Restore(StaffTransferSave saved)
    {
        IDIter = saved.IDIter;
        // A club goes through its searches in the order in which it began them.
        foreach (var (role, request) in (saved._searchRequests ?? []).Take(SearchRequests.Length)
            .SelectMany((list, role) => (list ?? []).Select(x => ((StaffType)role, x))).OrderBy(x => x.x?._requestID))
            RestoreSearch(request, role);
        foreach (var (staffID, list) in saved._activeOffers ?? [])
            if (list?.Restore(DataManager.GetStaff(staffID), x => FindRequest(x._linkedRequestID)) == true) ActiveOffers[staffID] = list;
        foreach (var (staffID, bid) in saved._openPlayerBids ?? [])
            if (bid != null) openPlayerBids[staffID] = bid;
        foreach (var (staffID, day) in saved.requestsForMyStaff ?? []) requestsForMyStaff[staffID] = day;
        foreach (var move in saved.globalStaffTransferHistory ?? [])
        {
            if (move == null || DataManager.GetStaff(move.staffID) is not { } staff) continue;
            move.staff = staff;
            move.from = DataManager.GetClub(move.fromID);
            move.to = DataManager.GetClub(move.toID);
            globalStaffTransferHistory.Add(move);
        }
    }

    private static void RestoreSearch(StaffSearchRequest? request, StaffType role)
    {
        if (request == null || DataManager.GetClub(request._requesteeID) is not { } club) return;
        request._type = role;
        request._requestee = club;
        request._rejectees ??= [];
        request._applicants ??= [];
        request._applicants.RemoveAll(x => x == null || (x._staff = DataManager.GetStaff(x._staffID)) == null);
        if (club._staffController.AddSearchRequest(request)) (SearchRequests[(int)role] ??= []).Add(request);
    }

    private static StaffSearchRequest? FindRequest(int id)
    {
        foreach (var list in SearchRequests)
        {
            if (list?.Find(x => x._requestID == id) is { } request) return request;
        }
        return null;
    }

    private sealed class StaffTransferSave
    {
        [JsonProperty] public List<StaffSearchRequest>?[]? _searchRequests;
        [JsonProperty] public Dictionary<int, StaffOfferList>? _activeOffers;
        [JsonProperty] public Dictionary<int, StaffBidDetails>? _openPlayerBids;
        [JsonProperty] public Dictionary<int, DateTime>? requestsForMyStaff;
        [JsonProperty] public List<StaffTransferHistory>? globalStaffTransferHistory;
        [JsonProperty] public int IDIter;
    }
}
