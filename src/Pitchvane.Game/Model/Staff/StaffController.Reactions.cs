/*
 * Lets a change of manager pass without altering the staff, and reports nobody as low rated.
 */
namespace Pitchvane.Game;

public sealed partial class StaffController
{
    [NotYet("how the staff reacts to a change of manager")]
    public void CheckManagerWantsStaff(Staff newManager, bool forNewManager) { }

    /// <summary>
    /// Builds a new empty list on each call, so a caller may add to it without affecting the
    /// controller.
    /// </summary>
    [NotYet("how the staff reacts to a change of manager")]
    public List<Staff> GetLowRatedStaff() => [];

    [NotYet("how the staff reacts to a change of manager")]
    public void CheckAssistantAndCoachAfterFiringManager(bool wouldNotRenew) { }
}
