/*
 * Keeps one club's staff in an array indexed by role, where null means a vacant slot. The lookups
 * read that array directly, and GetAllStaff hands out the array itself. The static role tests give
 * one answer for any role and need no controller.
 */
namespace Pitchvane.Game;

/// <summary>The staff of one club: a slot for each role, and the club's open searches.</summary>
public sealed partial class StaffController
{
    /// <summary>
    /// The null! only quiets the compiler: the field is null until something assigns a club.
    /// </summary>
    public Club _parentClub = null!;
    public List<StaffSearchRequest> _currentSearches = [];
    /// <summary>
    /// The length is Max, so each role below Max has its own slot at (int)role.
    /// </summary>
    public Staff?[] _allStaff = new Staff?[(int)StaffType.Max];

    [NotYet("the slots of a club's staff")]
    public void Initialise(Club parentClub) { }

    /// <summary>
    /// Max and anything above it yields null instead of running past the end of the array, so a
    /// null result can mean a vacancy or no role at all.
    /// </summary>
    [NotYet("the slots of a club's staff")]
    public Staff? GetStaffMember(StaffType role) => role < StaffType.Max ? _allStaff[(int)role] : null;

    /// <summary>
    /// Returns the live array, not a copy; writing to an element changes the club's staff.
    /// </summary>
    public Staff?[] GetAllStaff() => _allStaff;

    /// <summary>
    /// Looks at the first assistant's slot alone, so it can return null while AssistantManager2 is
    /// filled.
    /// </summary>
    [NotYet("the slots of a club's staff")]
    public Staff? GetAssistantManager() => _allStaff[(int)StaffType.AssistantManager1];

    /// <summary>
    /// StaffTransferMarket.ProcessSearches uses this as its gate: a role answered with false has
    /// its requests passed over, neither aged nor removed.
    /// </summary>
    [NotYet("the slots of a club's staff")]
    public static bool IsKeyRole(StaffType role) => false;

    [NotYet("the slots of a club's staff")]
    public static bool IsSupportRole(StaffType role) => false;

    [NotYet("the slots of a club's staff")]
    public static bool ShouldHireCaretaker(StaffType staffType, Club? forClub) => false;

    [NotYet("the slots of a club's staff")]
    public static string? GetStaffRoleString(StaffType role) => null;

    /// <summary>
    /// 150 for anybody, with either value of forInit.
    /// </summary>
    [NotYet("the slots of a club's staff")]
    public int GetDefaultWage(Staff staff, bool forInit) => Staff.minStaffWage;

    [NotYet("the slots of a club's staff")]
    public void InitialiseWages() { }

    public static int GetDefaultSeverence(Staff staff) => staff.GetDefaultSeverence();
}
