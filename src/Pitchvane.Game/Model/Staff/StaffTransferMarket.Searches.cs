/*
 * Supplies what the applicant search asks for, a rating band and a pool of people, and takes calls
 * to add, remove or clear requests. Those calls leave SearchRequests unchanged, and lookups in it
 * answer null.
 */
namespace Pitchvane.Game;

public static partial class StaffTransferMarket
{
    [NotYet("searches of all clubs")]
    public static void AddSearchRequest(StaffSearchRequest request) { }

    [NotYet("searches of all clubs")]
    public static StaffSearchRequest? DoesRequestExistForClub(Club myClub, StaffType staffType) => null;

    [NotYet("searches of all clubs")]
    public static void RemoveSearchRequest(StaffSearchRequest request) { }

    [NotYet("searches of all clubs")]
    public static void ClearSearchRequests() { }

    [NotYet("searches of all clubs")]
    public static void ProcessSearches() { }

    /// <summary>
    /// FillShortlist reads both values as its band. With 0 and 0 it keeps free agents rated 0 to 2
    /// and employed people rated exactly 0.
    /// </summary>
    [NotYet("searches of all clubs")]
    public static void GetSearchRequestMinMaxRating(StaffSearchRequest searchRequest, out float min, out float max) => min = max = 0;

    /// <summary>
    /// ProcessSearches calls this at most once per pass and shares the list among all roles, so its
    /// order must hold until the pass ends.
    /// </summary>
    [NotYet("searches of all clubs")]
    public static List<Staff> GetBasePoolForSearchRequests() => [];

    [NotYet("searches of all clubs")]
    public static List<Staff> GetSuitableCandidatesForSearchRequest(StaffType staffType, StaffSearchRequest searchRequest, List<Staff>? basePool = null) => [];
}
