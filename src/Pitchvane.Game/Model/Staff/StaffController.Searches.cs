/*
 * Takes a club's search calls and leaves _currentSearches as it was.
 */
namespace Pitchvane.Game;

public sealed partial class StaffController
{
    [NotYet("how a club searches staff")]
    public void ProcessStaffActions(bool myClub) { }

    [NotYet("how a club searches staff")]
    public void ProcessSearchRequests() { }

    [NotYet("how a club searches staff")]
    public int GetWageOffer(Staff forStaff, StaffType forRole) => 0;

    /// <summary>
    /// Returns false and stores the request neither in _currentSearches nor in the market, so the
    /// caller still holds the sole reference this call knows of.
    /// </summary>
    [NotYet("how a club searches staff")]
    public bool AddSearchRequest(StaffSearchRequest request) => false;

    [NotYet("how a club searches staff")]
    public void ClearSearchRequests(bool removeFromMarket) { }
}
