namespace Pitchvane.Game;

/// <summary>
/// The one market for staff: every club's searches, the offers that wait for a decision, the user's approaches and the
/// latest moves.
/// </summary>
public static partial class StaffTransferMarket
{
    /// <summary>By role; a role's list is made when first needed.</summary>
    public static readonly List<StaffSearchRequest>?[] SearchRequests = new List<StaffSearchRequest>?[(int)StaffType.Max];

    /// <summary>By the id of the staff member.</summary>
    public static readonly OrderedDictionary<int, StaffOfferList> ActiveOffers = [];

    /// <summary>The user's approaches, by the id of the staff member.</summary>
    public static readonly OrderedDictionary<int, StaffBidDetails> openPlayerBids = [];

    /// <summary>When a club last asked for one of the user's staff, by his id.</summary>
    public static readonly Dictionary<int, DateTime> requestsForMyStaff = [];

    public static readonly List<StaffTransferHistory> globalStaffTransferHistory = [];

    public static int IDIter;

    /// <summary>A club accepted the compensation that the user offers.</summary>
    public static event Action? StaffCompensationAgreed;

    public static bool HasOfferBeenMadeForStaffMember(Staff staffMember) => ActiveOffers.ContainsKey(staffMember._staffID);

    public static void DailyUpdate()
    {
        UpdatePlayerBids();
        UpdateGlobalStaffTransferHistory();
    }

    public static void HardReset()
    {
        Array.Clear(SearchRequests);
        ActiveOffers.Clear();
        openPlayerBids.Clear();
        requestsForMyStaff.Clear();
        globalStaffTransferHistory.Clear();
        IDIter = 0;
    }
}
