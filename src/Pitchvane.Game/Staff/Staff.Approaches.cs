namespace Pitchvane.Game;

public sealed partial class Staff
{
    public enum ClubApproachResponse { NotInterested, Interested, Persuadable }

    public enum ManagementRoleResponse { NotInterested, NotReady, Accept }

    public enum StaffCompensationResponse { AcceptOffer, AcceptLargeOffer, RejectOffer }

    /// <summary>How attractive a club is to him.</summary>
    public float GetAttractiveness(Club interestedClub)
    {
        float rating = interestedClub.GetClubRating(), size = interestedClub.GetClubSizeRating();
        var facilities = interestedClub.GetFacilitiesReputation();
        float value;
        if (interestedClub == MyClub && DataManager.CurrentUser is { } user)
        {
            value = facilities + user.userRole switch
            {
                PVXUser.UserRole.Manager => (user.GetRating() + 4 * rating + 3 * size) / 8,
                PVXUser.UserRole.Coach => (0.8f * user.GetRating() + 4 * rating + 3.2f * size) / 8,
                _ => (user.GetRating() + 4.5f * rating + 3.5f * size) / 9,
            };
        }
        else
        {
            value = (2.5f * rating + 3.5f * size) / 6 + facilities / 1.5f;
        }
        if (_currentClub?._currentLeague != null && interestedClub._currentLeague != null)
            value += 2.5f * Math.Max(_currentClub.GetTier(true) - interestedClub.GetTier(true), 0);
        return value;
    }

    /// <summary>How much one of the user's staff likes to stay; 0 when he'd rather go.</summary>
    public float GetAtrractivenessWithMorale()
    {
        if (DataManager.CurrentUser is not { } user || _currentClub == null || _currentClub != MyClub
            || morale < 20 || _currentClub.GetStaffMember(StaffType.Manager) == null)
            return 0;
        var value = (user.GetRating() + 3 * _currentClub.GetClubRating() + 3 * _currentClub.GetClubSizeRating()) / 7
            + _currentClub.GetFacilitiesReputation() + (morale - 50) * 0.2f;
        return value >= _rating ? value : 0;
    }

    public bool IsStaffMemberAtractedToNewContract() => !_wontRenew && GetAtrractivenessWithMorale() > 0;

    /// <summary>Physios and sports scientists look at what they'd work with.</summary>
    public bool AreFacilitiesGoodEnoughForStaff(Club? interestedClub)
    {
        if (interestedClub == null) return false;
        var needed = _rating switch { <= 50 => 0, <= 55 => 2, <= 65 => 3, <= 75 => 4, <= 85 => 5, _ => 6 };
        return _position switch
        {
            StaffType.Physiotherapist => interestedClub._medicalLevel >= needed,
            StaffType.SportsScientist => interestedClub._fitnessLevel >= needed,
            _ => true,
        };
    }

    public ClubApproachResponse GetApproachResponsForRole(Club? interestedClub, StaffType role)
    {
        if (IsRetired || _retiring || interestedClub == null || DataManager.CurrentUser is not { } user
            || GetRoleType(role) != GetStaffType() || _lastClub == interestedClub._clubID
            || (_currentClub != null && GetMoveValue(_currentClub, interestedClub, role) < 1.5f))
            return ClubApproachResponse.NotInterested;

        var missing = GetRatingForRole(role) - GetAttractiveness(interestedClub);
        var interested = missing <= 0
            || (interestedClub == MyClub && user.HasPaidToApproachPlayerStaff(_staffID));
        if ((!interested && missing > 2.5f) || !WillStaffAcceptRoleFromClub(role, interestedClub))
            return ClubApproachResponse.NotInterested;
        return interested ? ClubApproachResponse.Interested : ClubApproachResponse.Persuadable;
    }

    public bool WillStaffAcceptRoleFromClub(StaffType role, Club? club) => club != null && GetRoleType(role) == GetStaffType()
        && ViewRole(role).Answer(club.GetClubRating(), club.GetClubAttractiveness()) == ManagementRoleResponse.Accept;

    /// <summary>What a role is to him, whichever club offers it.</summary>
    internal RoleView ViewRole(StaffType role)
    {
        GetDesiredRoles(out var main, out _);
        var rating = GetRatingForRole(role);
        if (GetStaffType() != StaffType.Manager) return new RoleView(rating, IsDesiredRole(role, true), 0, float.MaxValue);
        var stepDown = GetRoleRank(main) - GetRoleRank(role);
        var value = (rating + stepDown)
            * ((GetManagementRolePriority(role) - GetManagementRolePriority(main)) * 5 / 100 + 1);
        return new RoleView(rating, IsSameWish(role, main), stepDown, value);
    }

    /// <summary>He takes what he wishes for; another post only from a club that is worth it, and not too good for him.</summary>
    internal readonly record struct RoleView(float Rating, bool IsWish, float StepDown, float Value)
    {
        public ManagementRoleResponse Answer(int clubRating, float clubAttractiveness)
        {
            if (IsWish) return ManagementRoleResponse.Accept;
            if (Value > clubRating || (StepDown > 2 && Rating < clubRating)) return ManagementRoleResponse.NotInterested;
            return Value >= 0.92f * clubAttractiveness ? ManagementRoleResponse.Accept : ManagementRoleResponse.NotReady;
        }
    }

    /// <summary>What speaks for leaving his club.</summary>
    private float GetMoveValue(Club from, Club to, StaffType role) =>
        (to.GetClubSizeRating() - from.GetClubSizeRating()) * 0.125f
        + (to.GetClubRating() - from.GetClubRating()) / 10f
        + 4 - GetRemainingContractMonths() / 6f
        + (from._financeController._financialHealth - to._financeController._financialHealth) / 3f
        + (GetRoleRank(role) - GetRoleRank(_position)) / 3;
}
