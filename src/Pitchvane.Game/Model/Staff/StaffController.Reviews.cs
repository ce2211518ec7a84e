/*
 * Takes the calls for periodic staff checks, which raise nothing and change nobody; the two that
 * return a result give 0 and false.
 */
namespace Pitchvane.Game;

public sealed partial class StaffController
{
    [NotYet("reviews and reminders of staff")]
    public int RefreshStaffInLongTermRoleDifferentThanPreffered() => 0;

    [NotYet("reviews and reminders of staff")]
    public void StaffReview(int reviewIndex) { }

    [NotYet("reviews and reminders of staff")]
    public void ManagerContractReminder(int delay) { }

    [NotYet("reviews and reminders of staff")]
    public void CheckForAndWarnAboutEndingContracts(DateTime today) { }

    /// <summary>
    /// Accepts a null manager, and returns false without setting _wontRenew.
    /// </summary>
    [NotYet("reviews and reminders of staff")]
    public bool FindPoacherForManagerOrSetWontRenew(Staff? manager) => false;
}
