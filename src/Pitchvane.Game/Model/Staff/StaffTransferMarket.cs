namespace Pitchvane.Game;

/// <summary>The one market for staff: every club's searches, the offers of the day, the user's approaches and the latest moves.</summary>
public static partial class StaffTransferMarket
{
    public static List<StaffSearchRequest>?[] SearchRequests = new List<StaffSearchRequest>?[(int)StaffType.Max];
    public static Dictionary<int, StaffOfferList> ActiveOffers = [];
    public static Dictionary<int, StaffBidDetails> openPlayerBids = [];
    public static List<StaffTransferHistory> globalStaffTransferHistory = [];
    public static int IDIter;
    public static bool loadComplete;

    /// <summary>A club accepted the compensation that the user offers.</summary>
    public static event Action? StaffCompensationAgreed;

    [NotYet("the store of the staff market")]
    public static bool HasOfferBeenMadeForStaffMember(Staff staffMember) => false;

    [NotYet("the store of the staff market")]
    public static void DailyUpdate() { }

    [NotYet("the store of the staff market")]
    public static void HardReset() { }
}
