/*
 * Takes offers for staff without storing or settling them, so ActiveOffers stays as it was. The
 * hire term is the one value returned.
 */
namespace Pitchvane.Game;

public static partial class StaffTransferMarket
{
    [NotYet("offers for staff")]
    public static void MakeOffer(Staff? offeree, StaffTransferOffer offer) { }

    [NotYet("offers for staff")]
    public static void ProcessOffers() { }

    [NotYet("offers for staff")]
    public static void ProcessOffersForMyStaff() { }

    /// <summary>
    /// The term is 2 for any person, club or role.
    /// </summary>
    [NotYet("offers for staff")]
    public static int GetStaffHireTermForAIClub(Staff staff, Club club, StaffType role) => 2;

    [NotYet("offers for staff")]
    public static void InformMyClubIfNeeded(Club? joingingClub, bool anyBidsFromOurClub, Staff staff) { }

    [NotYet("offers for staff")]
    public static void NotifyActiveOffersOfStaffMovementWhenForceHiring(Staff forStaff) { }
}
