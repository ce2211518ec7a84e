using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>The user's three scouts look for players he describes, each for one kind at a time.</summary>
public static partial class TransferMarket
{
    private const int searchDays = 15, daysBetweenFinds = 3;

    public static event Action? OnScoutSearchCreated;

    public static void AddScoutSearch(Staff? scout, UserPlayerSearchRequest request)
    {
        if (scout == null) return;
        var role = scout.GetStaffRole(true);
        if (DoesScoutSearchAlreadyExist(role))
        {
            PanelManager.ShowWarning(scout, Texts.Get("AlreadySearchingForPlayersChangeCriteria"));
            return;
        }
        SetScoutSearch(role, request);
        if (DoesScoutSearchAlreadyExist(role)) OnScoutSearchCreated?.Invoke();
    }

    public static void CancelScoutSearch(StaffType scoutRole) => SetScoutSearch(scoutRole, null);

    public static bool DoesScoutSearchAlreadyExist(StaffType scoutRole) => GetScoutSearch(scoutRole) != null;

    public static int GetActiveScoutSearchCount(Staff? scout) =>
        scout != null && DoesScoutSearchAlreadyExist(scout.GetStaffRole(true)) ? 1 : 0;

    public static int GetRemainingScoutSearches(Staff? scout) => 1 - GetActiveScoutSearchCount(scout);

    public static int GetSearchDuration() => searchDays;

    /// <summary>How many days he has been away, and how many it will be in all; fewer when the market is busy.</summary>
    public static (int Gone, int All) GetDaysAway(UserPlayerSearchRequest search)
    {
        int gone = 0, left = 0;
        for (var done = search._searchDuration; done > 0; gone++) done -= GetSteps(DateManager.gameDate.AddDays(-gone - 1));
        for (var open = searchDays - search._searchDuration; open > 0; left++) open -= GetSteps(DateManager.gameDate.AddDays(left));
        return (gone, gone + left);
    }

    /// <summary>On the last day he comes home anyway, and with whom he has found.</summary>
    public static bool CanHurry(UserPlayerSearchRequest search) => !search.expedited && search._searchDuration < searchDays - 1;

    public static void ClearScoutSearches() => headScoutSearch = overseasScoutSearch = youthScoutSearch = null;

    public static void UpdateScoutSearches()
    {
        foreach (var role in (ReadOnlySpan<StaffType>)[StaffType.HeadScout, StaffType.OverseasScout, StaffType.YouthScout])
            if (UpdateScoutSearch(GetScoutSearch(role), role, MyClub)) CancelScoutSearch(role);
    }

    /// <summary>True when the search is over.</summary>
    public static bool UpdateScoutSearch(UserPlayerSearchRequest? searchRequest, StaffType scoutRole, Club? club)
    {
        if (searchRequest == null) return false;
        if (club == null) return true;
        var day = ++searchRequest._searchDuration;
        if (day < searchDays && day % daysBetweenFinds != 0 && !searchRequest.expedited) return false;
        var found = ScoutSearch.Find(searchRequest, scoutRole, club);
        foreach (var player in found.Take(GetNumScoutSearchResults(searchRequest, scoutRole, club)))
        {
            AddShortlistedPlayer(player, scoutRole);
            AddScoutReport(player._pID, PlayerScoutReport.PlayerScoutReportType.ScoutReport, scoutRole, 0);
            searchRequest.playersFound.Add(player._pID);
        }
        if (day < searchDays) return false;
        var scout = club.GetStaffMember(scoutRole);
        if (searchRequest.playersFound.Count > 0)
            PanelManager.ShowTickerTapeMessage(scout, TickerTapePanelType.ScoutAssignmentEnded, "ButtonOkay", "PlayerShortlists");
        else PanelManager.ShowTickerTapeMessage(scout, TickerTapePanelType.ScoutSearchNoResults, null, "ButtonOkay",
            carries: new SoughtPosition(searchRequest._positions.FirstOrDefault()));
        return true;
    }

    /// <summary>How many players he finds at a time; fewer outside his own field.</summary>
    public static int GetNumScoutSearchResults(UserPlayerSearchRequest searchRequest, StaffType scoutRole, Club? club)
    {
        if (club?.GetStaffMember(scoutRole) is not { } scout) return 0;
        var (skill, field) = searchRequest._age == ScoutSearch.Young ? (scout.ScoutingOfYouth, StaffType.YouthScout)
            : searchRequest._country == club._countryID ? (scout.ScoutingAtHome, StaffType.HeadScout)
            : (scout.ScoutingAbroad, StaffType.OverseasScout);
        return (int)((field == scoutRole ? 1 : 0.7f) * 12 * skill / club.GetClubRating());
    }

    /// <summary>How good, or how promising, the players are at best.</summary>
    public static int GetScoutSearchRange(UserPlayerSearchRequest searchRequest, StaffType scoutRole, Club? club)
    {
        if (club?.GetStaffMember(scoutRole) is not { } scout) return 0;
        float rating = club.GetClubRating();
        return searchRequest._age == ScoutSearch.Young
            ? (int)((rating + 10) * scout.ScoutingOfYouth / rating)
            : (int)((scout.ScoutingAtHome + rating + scout.ScoutingAbroad) / 3) + 5;
    }

    /// <summary>Now and then a scout comes across a wonder: the potential it has at least, or -1.</summary>
    public static int GetScoutWonderkidSearchMin(StaffType scoutRole, Club? club)
    {
        if (club?.GetStaffMember(scoutRole) is not { } scout) return -1;
        var luck = Rng.Next(0, Math.Max((int)(club.GetClubRating() - scout.ScoutingOfYouth) * 2 + 30, 1));
        return luck switch { < 2 => 94, < 4 => 85, < 7 => 82, < 10 => 78, _ => -1 };
    }

    public static UserPlayerSearchRequest? GetScoutSearch(StaffType scoutRole) => scoutRole switch
    {
        StaffType.HeadScout => headScoutSearch,
        StaffType.OverseasScout => overseasScoutSearch,
        StaffType.YouthScout => youthScoutSearch,
        _ => null,
    };

    private static void SetScoutSearch(StaffType scoutRole, UserPlayerSearchRequest? search)
    {
        if (scoutRole == StaffType.HeadScout) headScoutSearch = search;
        else if (scoutRole == StaffType.OverseasScout) overseasScoutSearch = search;
        else if (scoutRole == StaffType.YouthScout) youthScoutSearch = search;
    }
}
