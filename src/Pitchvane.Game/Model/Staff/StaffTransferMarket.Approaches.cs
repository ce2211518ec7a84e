/*
 * Takes the user's approaches to staff without recording them: openPlayerBids is neither read nor
 * written, so the queries report no bids, no acceptance and an amount of 0. The one visible effect
 * is the StaffCompensationAgreed event.
 */
namespace Pitchvane.Game;

public static partial class StaffTransferMarket
{
    /// <summary>
    /// Raises the event on each call without reading fee or accepted. Subscribers run before the
    /// call returns, and the null test covers having none.
    /// </summary>
    [NotYet("the user's approaches to staff")]
    public static void PlayerBidMade(Staff staff, int fee, bool accepted) => StaffCompensationAgreed?.Invoke();

    [NotYet("the user's approaches to staff")]
    public static void PlayerWagesProposed(Staff staff, bool rejectedOutright, StaffType forRole) { }

    [NotYet("the user's approaches to staff")]
    public static void PlayerWagesRejected(Staff staff) { }

    [NotYet("the user's approaches to staff")]
    public static int GetNumPlayerBids(Staff staff) => 0;

    [NotYet("the user's approaches to staff")]
    public static bool HasHadBidAccepted(Staff staff) => false;

    /// <summary>
    /// Null is accepted and gives 0, the same as for somebody without a bid.
    /// </summary>
    [NotYet("the user's approaches to staff")]
    public static int GetLastPlayerBidAmount(Staff? staff) => 0;

    /// <summary>
    /// Assigns none to the out value and compares it with 0 in one expression, so the result
    /// depends on the number behind none, not on the staff member.
    /// </summary>
    [NotYet("the user's approaches to staff")]
    public static bool IsPlayerBidOpen(Staff staff, out StaffTransferState bidState) => (bidState = StaffTransferState.none) != 0;

    [NotYet("the user's approaches to staff")]
    public static void ClearPlayerBid(Staff staff) { }

    [NotYet("the user's approaches to staff")]
    public static void ClearPlayerBids() { }

    [NotYet("the user's approaches to staff")]
    public static void UpdatePlayerBids() { }
}
