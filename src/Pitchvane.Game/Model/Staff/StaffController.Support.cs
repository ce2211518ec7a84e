/*
 * Answers support staff questions with false or null and changes no slots when the user joins or
 * leaves a club.
 */
namespace Pitchvane.Game;

public sealed partial class StaffController
{
    /// <summary>
    /// False means no applicants were produced, whatever number was asked for.
    /// </summary>
    [NotYet("support staff of the user's club")]
    public bool GenerateApplicantsForSupportStaffRole(StaffType supportRole, bool email, int numApplicants) => false;

    [NotYet("support staff of the user's club")]
    public bool IsWithinSupportStaffRating(StaffType position, int rating, int age) => false;

    /// <summary>
    /// Null, not an empty string, so test it before building a message.
    /// </summary>
    [NotYet("support staff of the user's club")]
    public static string? GetFacilitiesRequiredForSupportStaff(StaffType position) => null;

    [NotYet("support staff of the user's club")]
    public void GenerateSupportingStaffWhenPlayerJoinsClub() { }

    [NotYet("support staff of the user's club")]
    public void DestroySupportStaffUponLeavingYourClub() { }
}
