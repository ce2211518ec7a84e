/*
 * Covers searches for the user's own club, which ProcessSearches passes over when it meets MyClub.
 * The questions are answered with false or 0, and the calls leave SearchRequests alone.
 */
namespace Pitchvane.Game;

public static partial class StaffTransferMarket
{
    [NotYet("searches of the user's club")]
    public static void ProcessSearchesForMyClub() { }

    [NotYet("searches of the user's club")]
    public static bool NeedToSetUpStaffApplicatsForRole(StaffType role, Club? forClub) => false;

    [NotYet("searches of the user's club")]
    public static void SetUpStaffApplicants(StaffType staffType) { }

    [NotYet("searches of the user's club")]
    public static bool IsIntegralStaffRole(StaffType role) => false;

    /// <summary>
    /// Returns 0 without looking into ActiveOffers.
    /// </summary>
    [NotYet("searches of the user's club")]
    public static int NumOpenOffersForStaffInThisRole(StaffType role) => 0;
}
