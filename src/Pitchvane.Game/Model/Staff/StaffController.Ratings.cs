/*
 * Rates a club's staff with zeros for any mix of occupants. The slots, the ratings and the wages
 * are not read, so hiring or firing does not move these figures.
 */
namespace Pitchvane.Game;

public sealed partial class StaffController
{
    [NotYet("what a club's staff is worth")]
    public int GetStaffRating() => 0;

    [NotYet("what a club's staff is worth")]
    public float GetWeightedStaffRating() => 0;

    /// <summary>
    /// The assignment runs from right to left, so one 0 reaches all six out values, as the compiler
    /// demands before the method returns.
    /// </summary>
    [NotYet("what a club's staff is worth")]
    public void GetCoachingTeamRating(out float goalkeeping, out float defence, out float midfield, out float attack, out float setPieces, out float coachingTeam) => goalkeeping = defence = midfield = attack = setPieces = coachingTeam = 0;

    [NotYet("what a club's staff is worth")]
    public void GetManagementTeamRating(out float reputation, out float tactical, out float playerDevelopment, out float coaching, out float manManagement, out float managementTeam) => reputation = tactical = playerDevelopment = coaching = manManagement = managementTeam = 0;

    [NotYet("what a club's staff is worth")]
    public float GetCoachingLevel(PlayerRole role) => 0;

    [NotYet("what a club's staff is worth")]
    public float GetCommercialLevel() => 0;

    /// <summary>
    /// Returns 0 without adding up _wage over the slots.
    /// </summary>
    [NotYet("what a club's staff is worth")]
    public int GetTotalStaffWage() => 0;

    /// <summary>
    /// Returns 0 even when slots in _allStaff are null.
    /// </summary>
    [NotYet("what a club's staff is worth")]
    public int GetNumKeyStaffRolesUnfilled() => 0;
}
