/*
 * Defines the replies of staff to clubs and answers with fixed ones: attractiveness is 0,
 * approaches meet no interest, and new contracts and roles are turned down. The club, role and
 * morale are not looked at.
 */
namespace Pitchvane.Game;

public sealed partial class Staff
{
    public enum ClubApproachResponse { NotInterested, Interested, Persuadable }

    public enum ManagementRoleResponse { NotInterested, NotReady, Accept }

    public enum StaffCompensationResponse { AcceptOffer, AcceptLargeOffer, RejectOffer }

    [NotYet("how a staff member answers a club")]
    public float GetAttractiveness(Club interestedClub) => 0;

    [NotYet("how a staff member answers a club")]
    public float GetAtrractivenessWithMorale() => 0;

    [NotYet("how a staff member answers a club")]
    public bool IsStaffMemberAtractedToNewContract() => false;

    /// <summary>
    /// True for any club, null included, so the facilities alone do not stand in the way.
    /// </summary>
    [NotYet("how a staff member answers a club")]
    public bool AreFacilitiesGoodEnoughForStaff(Club? interestedClub) => true;

    [NotYet("how a staff member answers a club")]
    public ClubApproachResponse GetApproachResponsForRole(Club? interestedClub, StaffType role) => ClubApproachResponse.NotInterested;

    [NotYet("how a staff member answers a club")]
    public bool WillStaffAcceptRoleFromClub(StaffType role, Club? club) => false;

    /// <summary>
    /// Has its own type of reply, so that a refusal can also be NotReady, where
    /// WillStaffAcceptRoleFromClub knows only yes or no.
    /// </summary>
    [NotYet("how a staff member answers a club")]
    public ManagementRoleResponse WillStaffAcceptManagementRoleFromClub(StaffType role, Club? club) => ManagementRoleResponse.NotInterested;
}
