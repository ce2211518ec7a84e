using Newtonsoft.Json;

namespace Pitchvane.Game;

public static partial class TransferMarket
{
    public const string FileName = "PlayerTransfers.txt";

    /// <summary>What its file says.</summary>
    public static string Describe() => DataManager.ToJSON(new TransferSaveData
    {
        _searchRequests = s_searchRequests,
        _activeOffers = new(s_activeOffers),
        saleTalks = saleTalks,
        _openPlayerBids = new(openPlayerBids),
        IDIter = s_IDIter,
        searchDay = s_searchDay,
        searchRequests = _prevManagerRequests,
        managersWish = _currentManagerRequest,
        cyclesToSign = _manReqDeadline,
        transferHistory = transferHistory,
        globalTransferHistory = globalTransferHistory,
        playerShortlist = new(playerShortlist),
        preOffers = preOffers.ConvertAll(x => (int)x._pID),
        scoutReports = scoutReports,
        paidToApproach = DataManager.CurrentUser?.paidToApproachPlayerStaff ?? 0,
        headScoutSearchNew = headScoutSearch,
        overseasScoutSearchNew = overseasScoutSearch,
        youthScoutSearchNew = youthScoutSearch,
    });

    /// <summary>Reads the market of a save; without a file it starts empty. Throws when the file is damaged.</summary>
    public static void Load(string folder)
    {
        var saved = DataManager.ReadSideFile<TransferSaveData>(folder + FileName);
        HardReset();
        ClearPreOffers();
        foreach (var club in DataManager.Clubs) club._squadController.ClearActiveSearch();
        if (saved != null) Restore(saved);
        s_transferList.AddRange(DataManager.Players.FindAll(x => x.IsTransferListed()));
    }

    /// <summary>A club's search as one that a scout can go on with.</summary>
    public static UserPlayerSearchRequest ConvertPlayerSearchRequestToUserPlayerSearchRequest(PlayerSearchRequest old) => new()
    {
        _positions = [old._position],
        _country = old._country,
        _transferNotLoan = old._transferNotLoan,
        _contractStatus = old._contractStatus,
        _age = (int)old._backupPosition switch { 1 => 2, 2 => 1, 3 => 3, _ => 0 },
        _maxPrice = old._maxPrice,
        _maxWage = old._maxWage,
        expedited = old.expedited,
        _searchDuration = old._searchDuration,
        playersFound = old.playersFound ?? [],
    };

    /// <summary>Links what was saved to the world; what has lost its club or player is dropped.</summary>
    private static void Restore(TransferSaveData saved)
    {
        s_IDIter = saved.IDIter;
        s_searchDay = Math.Clamp(saved.searchDay, 0, 2);
        headScoutSearch = Revive(saved.headScoutSearchNew, saved.headScoutSearch);
        overseasScoutSearch = Revive(saved.overseasScoutSearchNew, saved.overseasScoutSearch);
        youthScoutSearch = Revive(saved.youthScoutSearchNew, saved.youthScoutSearch);
        foreach (var (position, requests) in saved._searchRequests ?? [])
        {
            s_searchRequests[position] =
                requests?.FindAll(x => x != null && (x._requestee = DataManager.GetClub(x._requesteeID)) != null) ?? [];
            foreach (var request in s_searchRequests[position]) request._requestee!._squadController.SetActiveSearch(request);
        }
        foreach (var (playerID, list) in saved._activeOffers ?? [])
            if (list?.Restore(DataManager.GetPlayer(playerID), FindSearch) == true) s_activeOffers[playerID] = list;
        foreach (var (playerID, talk) in saved.saleTalks ?? [])
            if (talk?.answers is not null) saleTalks[playerID] = talk;
        foreach (var (playerID, day) in saved.answeredBids ?? []) saleTalks[playerID] = new SaleTalk { answers = [new() { day = day }] };
        foreach (var (playerID, bid) in saved._openPlayerBids ?? [])
            if (bid != null) openPlayerBids[playerID] = bid;
        foreach (var (playerID, entry) in saved.playerShortlist ?? [])
            if (entry != null) playerShortlist[playerID] = entry;
        preOffers.AddRange((saved.preOffers ?? []).Select(DataManager.GetPlayer).OfType<Player>());
        foreach (var report in saved.scoutReports ?? [])
            if (report != null) Keep(report);
        DataManager.CurrentUser?.AddPaidToApproachPlayerStaff(saved.paidToApproach);
        _prevManagerRequests.AddRange(saved.searchRequests?.FindAll(x => x != null) ?? []);
        (_currentManagerRequest, _manReqDeadline) = (saved.managersWish ?? new(), saved.cyclesToSign);
        Restore(transferHistory, saved.transferHistory);
        Restore(globalTransferHistory, saved.globalTransferHistory);
    }

    /// <summary>Whoever suits a search need not play in the position that it is filed under.</summary>
    private static PlayerSearchRequest? FindSearch(PlayerTransferOffer offer) =>
        offer._club?._squadController._activeSearch is { } search && search._requestID == offer._linkedRequestID ? search : null;

    private static void Restore(List<TransferHistory> history, List<TransferHistory>? saved)
    {
        foreach (var move in saved ?? [])
        {
            if (move == null) continue;
            move.player = DataManager.GetPlayer(move.playerID);
            move.from = move.fromClubID == -1 ? null : DataManager.GetClub(move.fromClubID);
            move.to = move.toClubID == -1 ? null : DataManager.GetClub(move.toClubID);
            history.Add(move);
        }
    }

    private static UserPlayerSearchRequest? Revive(UserPlayerSearchRequest? search, PlayerSearchRequest? old)
    {
        search ??= old == null ? null : ConvertPlayerSearchRequestToUserPlayerSearchRequest(old);
        if (search == null) return null;
        search._positions ??= [];
        search.playersFound ??= [];
        return search;
    }

    private sealed class TransferSaveData
    {
        [JsonProperty] public Dictionary<PlayingPosition, List<PlayerSearchRequest>>? _searchRequests;
        [JsonProperty] public Dictionary<int, PlayerOfferList>? _activeOffers;
        [JsonProperty] public Dictionary<int, SaleTalk>? saleTalks;
        [JsonProperty] public Dictionary<int, PlayerBidDetails>? _openPlayerBids;
        [JsonProperty] public int IDIter;
        [JsonProperty] public int searchDay;
        [JsonProperty] public List<SearchRequest>? searchRequests;
        [JsonProperty] public SearchRequest? managersWish;
        [JsonProperty] public int cyclesToSign;

        // Read, never written: answers to bids as saves kept them once, and scouts' searches that are given as a club's.
        public Dictionary<int, DateTime>? answeredBids { get; set; }
        public PlayerSearchRequest? headScoutSearch { get; set; }
        public PlayerSearchRequest? overseasScoutSearch { get; set; }
        public PlayerSearchRequest? youthScoutSearch { get; set; }

        [JsonProperty] public List<TransferHistory>? transferHistory;
        [JsonProperty] public List<TransferHistory>? globalTransferHistory;
        [JsonProperty] public Dictionary<int, ShortlistInfo>? playerShortlist;
        [JsonProperty] public List<int>? preOffers;
        [JsonProperty] public List<PlayerScoutReport>? scoutReports;
        [JsonProperty] public int paidToApproach;
        [JsonProperty] public UserPlayerSearchRequest? headScoutSearchNew, overseasScoutSearchNew, youthScoutSearchNew;
    }
}
