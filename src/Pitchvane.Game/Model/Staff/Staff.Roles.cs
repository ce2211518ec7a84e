/*
 * Answers which roles somebody can fill or wants, using StaffType.Max as the role where one must
 * be returned. Max is also the length of the controller's slot array, so it is one past the last
 * valid index and must not be used to index the slots directly.
 */
namespace Pitchvane.Game;

public sealed partial class Staff
{
    [NotYet("which roles a staff member can fill and wants")]
    public static StaffType GetRoleType(StaffType role) => StaffType.Max;

    [NotYet("which roles a staff member can fill and wants")]
    public StaffType GetStaffType() => StaffType.Max;

    /// <summary>
    /// Returns null rather than an empty array, so test it before looping.
    /// </summary>
    [NotYet("which roles a staff member can fill and wants")]
    public StaffType[]? GetPotentialRolesForStaff() => null;

    /// <summary>
    /// Both out values receive Max; StaffController.GetStaffMember answers null for that role.
    /// </summary>
    [NotYet("which roles a staff member can fill and wants")]
    public void GetDesiredRoles(out StaffType mainRole, out StaffType backupRole) => mainRole = backupRole = StaffType.Max;

    /// <summary>
    /// False for any role, even one equal to _position.
    /// </summary>
    [NotYet("which roles a staff member can fill and wants")]
    public bool IsDesiredRole(StaffType role, bool includeBackupRoles) => false;

    [NotYet("which roles a staff member can fill and wants")]
    public static float GetRoleRank(StaffType role) => 0;

    [NotYet("which roles a staff member can fill and wants")]
    public static float GetManagementRolePriority(StaffType role) => 0;

    [NotYet("which roles a staff member can fill and wants")]
    public float GetStaffRoleChangeValue(StaffType newRole) => 0;

    /// <summary>
    /// The same value as _preferredFormation, so a caller that tries the second formation after the
    /// first gets no new choice.
    /// </summary>
    [NotYet("which roles a staff member can fill and wants")]
    public FormationID GetSecondaryFormation() => _preferredFormation;
}
