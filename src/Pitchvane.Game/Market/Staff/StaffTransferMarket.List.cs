namespace Pitchvane.Game;

public static partial class StaffTransferMarket
{
    /// <summary>The staff that the market's screen shows.</summary>
    public static List<Staff> GetAvailableStaff(StaffFilter? filter)
    {
        var staffs = DataManager.Staffs;
        if (filter == null) return staffs.FindAll(x => !x.IsRetired);
        if (StaffController.IsSupportRole(filter._staffRole))
            MyClub?._staffController.GenerateApplicantsForSupportStaffRole(filter._staffRole, false, 6);
        return staffs.FindAll(x => !x.IsRetired && Passes(x, filter));
    }

    private static bool Passes(Staff staff, StaffFilter filter)
    {
        if (staff._currentClub != null && staff._currentClub == MyClub) return false;
        if (!filter.HasName(staff._name)) return false;
        if (filter._staffRole != StaffType.Max && !SuitsRole(staff, filter._staffRole, filter.suitability)) return false;
        var wantsClub = string.Equals(filter.contractStatus, "Under Contract", StringComparison.OrdinalIgnoreCase);
        var wantsNone = string.Equals(filter.contractStatus, "Free Agent", StringComparison.OrdinalIgnoreCase);
        if ((wantsClub && staff._currentClub == null) || (wantsNone && staff._currentClub != null)) return false;
        if (staff._wage != 0 && (staff._wage < filter._minWage || staff._wage > filter._maxWage)) return false;
        if (filter.AsksForRating
            && !filter.HasRating(filter._staffRole == StaffType.Max ? staff.GetRating() : staff.GetRatingForRole(filter._staffRole)))
            return false;
        if (!filter.HasStyle(staff._preferredPlaystyle)) return false;
        return filter._interested == InterestedFilterStstus.NotInterested
            || IsWithin(filter._interested, AnswerMyClub(staff, filter._staffRole));
    }

    private static bool SuitsRole(Staff staff, StaffType role, int suitability) => suitability switch
    {
        0 => staff.IsDesiredRole(role, false),
        1 => staff.IsDesiredRole(role, true),
        _ => staff.GetPotentialRolesForStaff()?.Contains(role) ?? false,
    };

    /// <summary>Asked for no role in particular, he thinks of the one he wants.</summary>
    internal static Staff.ClubApproachResponse AnswerMyClub(Staff staff, StaffType role)
    {
        if (role == StaffType.Max) staff.GetDesiredRoles(out role, out _);
        return staff.GetApproachResponsForRole(MyClub, role);
    }

    private static bool IsWithin(InterestedFilterStstus wanted, Staff.ClubApproachResponse answer) =>
        answer == Staff.ClubApproachResponse.Interested
        || (wanted == InterestedFilterStstus.Persuadable && answer != Staff.ClubApproachResponse.NotInterested);
}
