/*
 * Holds the personal side of a staff member: birth date, club, role and morale. The club, the role
 * and the birth date are read straight from fields, while the age is a constant and the morale
 * call changes nothing.
 */
namespace Pitchvane.Game;

public sealed partial class Staff
{
    [NotYet("club, age and morale of a staff member")]
    public int GetDobIndex() => 0;

    [NotYet("club, age and morale of a staff member")]
    public void SetDateOfBirth(int dayNumber) { }

    [NotYet("club, age and morale of a staff member")]
    public void SetDateOfBirth(DateTime date) { }

    public DateTime GetDateOfBirth() => _dob;

    /// <summary>
    /// Not worked out from _dob, so two people with different birth dates both get 40.
    /// </summary>
    [NotYet("club, age and morale of a staff member")]
    public int GetAge() => 40;

    [NotYet("club, age and morale of a staff member")]
    public void SetClub(Club? club) { }

    [NotYet("club, age and morale of a staff member")]
    public void SetClubForYouAsManager(Club? club) { }

    /// <summary>
    /// Reads the object reference, whereas the applicant search tells a free agent by _clubID; code
    /// that moves somebody has to keep the two in step.
    /// </summary>
    public Club? GetClub() => _currentClub;

    /// <summary>
    /// Returns _position for either value of the flag, with or without a club.
    /// </summary>
    [NotYet("club, age and morale of a staff member")]
    public StaffType GetStaffRole(bool useDefaultTypeWhenNoClub) => _position;

    /// <summary>
    /// Writes the field alone; the person stays in the same slot of the controller's _allStaff.
    /// </summary>
    public void SetStaffRole(StaffType newPosition) => _position = newPosition;

    public static bool IsAssistantRole(StaffType role) => role is StaffType.AssistantManager1 or StaffType.AssistantManager2;

    [NotYet("club, age and morale of a staff member")]
    public bool IsMajorStaffMember() => false;

    [NotYet("club, age and morale of a staff member")]
    public void AdjustMorale(float change) { }

    [NotYet("club, age and morale of a staff member")]
    public void IncrementClubID() { }
}
