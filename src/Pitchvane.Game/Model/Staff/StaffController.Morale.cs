/*
 * Reports an average morale of 0 and leaves each person's morale unchanged.
 */
namespace Pitchvane.Game;

public sealed partial class StaffController
{
    [NotYet("morale of a club's staff")]
    public int GetAverageStaffMorale() => 0;

    /// <summary>
    /// Returns 0 without visiting the slots, so vacancies make no difference.
    /// </summary>
    [NotYet("morale of a club's staff")]
    public int GetAverageMajorStaffMorale() => 0;

    [NotYet("morale of a club's staff")]
    public void BoostStaffMoraleByAmount(float amount) { }

    [NotYet("morale of a club's staff")]
    public void AdjustStaffMoraleForAnyClubMode() { }

    [NotYet("morale of a club's staff")]
    public void MaxStaffMorale() { }
}
