/*
 * Answers wage and compensation questions with constants, the wage floor being minStaffWage (150)
 * for any role or club.
 */
namespace Pitchvane.Game;

public sealed partial class Staff
{
    [NotYet("what a staff member asks")]
    public static float GetWageModifier(StaffType role) => 0.1f;

    [NotYet("what a staff member asks")]
    public float GetMinimumWage() => minStaffWage;

    /// <summary>
    /// The cast cuts off the fraction towards zero: 199.9 becomes 199.
    /// </summary>
    [NotYet("what a staff member asks")]
    public static int RoundWage(float wage) => (int)wage;

    /// <summary>
    /// The chained assignment gives both out values the same 150.
    /// </summary>
    [NotYet("what a staff member asks")]
    public void GetNewMinimumAndAgentDemands(Club biddingClub, StaffType forRole, out int agentDemands, out int minWage) => agentDemands = minWage = minStaffWage;

    /// <summary>
    /// Sets compensation to 0 and casts that same 0 to the enum, so the response is whichever
    /// member has the value 0.
    /// </summary>
    [NotYet("what a staff member asks")]
    public StaffCompensationResponse GetCompensationValue(Club biddingClub, out int compensation) => (StaffCompensationResponse)(compensation = 0);
}
