namespace Pitchvane.Game;

/// <summary>The one player market of the world: who is for sale, who looks for whom, and what the user knows of it.</summary>
public static partial class TransferMarket
{
    public const int maxDailyOffers = 3;

    /// <summary>Bids for less of a player's value aren't worth the user's time, until he says otherwise.</summary>
    public const float transferOfferCutOff = 0.4f;

    /// <summary>Players whom their clubs have put up for sale.</summary>
    public static readonly List<Player> s_transferList = [];

    /// <summary>The id of the next search.</summary>
    public static int s_IDIter;

    /// <summary>The next step of the cycle: 0 plan the squads, 1 search, 2 settle the offers.</summary>
    public static int s_searchDay;

    /// <summary>The searches of the clubs; a position's list is made when first needed and stays.</summary>
    public static readonly Dictionary<PlayingPosition, List<PlayerSearchRequest>> s_searchRequests = [];

    /// <summary>By the id of the player, the oldest first: so it is, after a load too, with all that is gone through in order.</summary>
    public static readonly OrderedDictionary<int, PlayerOfferList> s_activeOffers = [];

    /// <summary>By the id of the player.</summary>
    public static readonly Dictionary<int, SaleTalk> saleTalks = [];

    /// <summary>The user's bids, by the id of the player.</summary>
    public static readonly OrderedDictionary<int, PlayerBidDetails> openPlayerBids = [];

    public static UserPlayerSearchRequest? headScoutSearch, overseasScoutSearch, youthScoutSearch;

    /// <summary>Whom the manager has asked for since the window opened, newest last.</summary>
    public static readonly List<SearchRequest> _prevManagerRequests = [];

    public static SearchRequest? _currentManagerRequest = new();

    /// <summary>Cycles left to sign him.</summary>
    public static int _manReqDeadline;

    /// <summary>The moves of the user's club this season, oldest first.</summary>
    public static readonly List<TransferHistory> transferHistory = [];

    /// <summary>What the user's part of the world talks about, oldest first.</summary>
    public static readonly List<TransferHistory> globalTransferHistory = [];

    /// <summary>By the id of the player.</summary>
    public static readonly OrderedDictionary<int, ShortlistInfo> playerShortlist = [];

    /// <summary>Players to be approached when the next window opens.</summary>
    public static readonly List<Player> preOffers = [];

    /// <summary>Back to the start, but for the players whom the user keeps an eye on.</summary>
    public static void HardReset()
    {
        s_transferList.Clear();
        s_IDIter = 0;
        s_searchDay = 0;
        s_searchRequests.Clear();
        s_activeOffers.Clear();
        saleTalks.Clear();
        openPlayerBids.Clear();
        ClearScoutSearches();
        _prevManagerRequests.Clear();
        _currentManagerRequest = new SearchRequest();
        _manReqDeadline = 0;
        transferHistory.Clear();
        globalTransferHistory.Clear();
        playerShortlist.Clear();
        ClearScoutReports();
    }

    /// <summary>A window opens.</summary>
    public static void Reset()
    {
        s_searchDay = 0;
        _prevManagerRequests.Clear();
    }
}
