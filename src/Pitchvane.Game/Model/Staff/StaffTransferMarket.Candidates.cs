/*
 * Answers requests for candidates with an empty list, null or a suitability of 0, apart from the
 * filter, which gives back the pool it was handed.
 */
namespace Pitchvane.Game;

public static partial class StaffTransferMarket
{
    [NotYet("candidates for a role")]
    public static List<Staff> GetPotentialStaffForRole(Club forClub, StaffType staffType, bool interestedOnly, bool freeAgentsOnly, bool forceHireForMyClub, bool restrictByFacilities) => [];

    /// <summary>
    /// Returns the same list object, not a copy, so adding to or removing from the result also
    /// changes the caller's staffPool.
    /// </summary>
    [NotYet("candidates for a role")]
    public static List<Staff> FilterPotentialStaffForRole(StaffType role, List<Staff> staffPool, Club forClub, bool interestedOnly, bool restrictByFacilities) => staffPool;

    [NotYet("candidates for a role")]
    public static int GetStaffSuitability(Staff staffMember, Club? forClub, StaffType forRole) => 0;

    /// <summary>
    /// Null means nobody was found; both the club and the rejectees may be null as well.
    /// </summary>
    [NotYet("candidates for a role")]
    public static Staff? FindNextBestStaffMemberForClub(Club? forClub, StaffType staffType, List<int>? rejectees, bool forceHireForMyClub) => null;

    [NotYet("candidates for a role")]
    public static Staff? FindRumouredManagerForRole(Club forManagerOfClub) => null;
}
