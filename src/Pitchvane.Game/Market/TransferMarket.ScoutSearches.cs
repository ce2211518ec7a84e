namespace Pitchvane.Game;

/// <summary>The user's three scouts look for players he describes.</summary>
public static partial class TransferMarket
{
    public static event Action? OnScoutSearchCreated;

    [NotYet("sends a scout to look for players")]
    public static void AddScoutSearch(Staff? scout, UserPlayerSearchRequest request) => OnScoutSearchCreated?.Invoke();

    [NotYet("ends the search of a scout")]
    public static void CancelScoutSearch(StaffType scoutRole) { }

    [NotYet("tells whether the scout is searching")]
    public static bool DoesScoutSearchAlreadyExist(StaffType scoutRole) => false;

    [NotYet("counts the scout's searches")]
    public static int GetActiveScoutSearchCount(Staff? scout) => 0;

    public static int GetMaxScoutSearches(Staff? scout) => 1;

    public static int GetRemainingScoutSearches(Staff? scout) => 1 - GetActiveScoutSearchCount(scout);

    public static int GetSearchDuration() => 15;

    public static void ClearScoutSearches() => headScoutSearch = overseasScoutSearch = youthScoutSearch = null;

    [NotYet("one more day for every search")]
    public static void UpdateScoutSearches() { }

    [NotYet("one more day for one search")]
    public static bool UpdateScoutSearch(UserPlayerSearchRequest? searchRequest, StaffType scoutRole, Club? club) => false;

    [NotYet("how many players the scout finds at a time")]
    public static int GetNumScoutSearchResults(UserPlayerSearchRequest searchRequest, StaffType scoutRole, Club? club) => 0;

    [NotYet("how good the players are that he finds")]
    public static int GetScoutSearchRange(UserPlayerSearchRequest searchRequest, StaffType scoutRole, Club? club) => 0;

    [NotYet("how much promise makes a wonder")]
    public static int GetScoutWonderkidSearchMin(UserPlayerSearchRequest searchRequest, StaffType scoutRole, Club? club) => -1;
}
