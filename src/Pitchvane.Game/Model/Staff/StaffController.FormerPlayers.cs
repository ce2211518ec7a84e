/*
 * Hands back a new, blank Staff for a player, with id 0 and an empty name.
 */
namespace Pitchvane.Game;

public sealed partial class StaffController
{
    /// <summary>
    /// The new object is not placed in _allStaff, and the player is not changed.
    /// </summary>
    [NotYet("players who join the staff")]
    public Staff MovePlayerIntoStaffRoleWithinClub(Player player, StaffType newRole) => new();

    [NotYet("players who join the staff")]
    public static Staff CreateStaffMemberFromPlayer(Player player) => new();
}
