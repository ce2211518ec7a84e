/*
 * Takes hiring and role-change calls without filling a slot, moving anybody or storing the terms,
 * so _allStaff reads the same before and after.
 */
namespace Pitchvane.Game;

public sealed partial class StaffController
{
    [NotYet("hiring staff")]
    public void Hire(Staff hiree, int wage, int fee, int term, int withAlternateSigningOnFee, StaffType intoRole) { }

    [NotYet("hiring staff")]
    public void ChangeStaffRole(Staff staff, StaffType newRole) { }

    [NotYet("hiring staff")]
    public void HireFirstStaffForAnyClubMode() { }

    [NotYet("hiring staff")]
    public void ForceHireManagerIfPositionVacant() { }
}
