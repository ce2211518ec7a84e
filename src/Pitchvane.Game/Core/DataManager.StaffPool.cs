namespace Pitchvane.Game;

/// <summary>The trade keeps so many people for each of its posts.</summary>
public static partial class DataManager
{
    private const int weakestStaff = 49, leastClubRating = 52, mostActiveStaff = 4499, bestNewStaff = 92;

    private static readonly (StaffType Role, int Limit)[] staffLimits =
    [
        (StaffType.Manager, 1150), (StaffType.AssistantManager1, 1150), (StaffType.HeadCoach, 850), (StaffType.AcademyManager, 850),
        (StaffType.U23Manager, 450),
    ];

    /// <summary>Free staff too weak for the role, or too many for it, give up.</summary>
    public static void TrimFreeAgentStaffInOverwhelmedRoles(StaffType role, List<Staff> staffForRole)
    {
        var limit = Array.Find(staffLimits, x => x.Role == role).Limit;
        if (limit == 0) return;
        var weak = staffForRole.FindAll(x => x._clubID == Club.FREE_AGENT && x.GetRatingForRole(role) < weakestStaff);
        RetireSome(weak, staffForRole, (int)(weak.Count * (staffForRole.Count > limit ? 0.9f : 0.5f)));
        var surplus = staffForRole.Count - (int)(limit * 1.06f);
        if (surplus > 0) RetireSome(staffForRole.FindAll(x => x._clubID == Club.FREE_AGENT), staffForRole, surplus);
    }

    /// <summary>Of the retired, one who wished for the role; a fresh record without any.</summary>
    public static Staff GetEmptyStaff(StaffType staffType, List<Staff> retiredStaff)
    {
        var found = retiredStaff.Find(x => x.IsDesiredRole(staffType, false)) ?? retiredStaff.Find(x => x.IsDesiredRole(staffType, true));
        if (found == null) return new Staff();
        retiredStaff.Remove(found);
        return found;
    }

    private static void RenewStaff(int active)
    {
        var retired = Staffs.Where(x => x._clubID <= 0 && StaffController.IsKeyRole(x.GetStaffRole(true)))
            .OrderByDescending(x => x._clubID).ThenByDescending(x => x.GetRating()).ThenByDescending(x => x.GetAge()).ToList();
        var clubs = Clubs.FindAll(x => x.GetClubRating() > leastClubRating);
        if (clubs.Count == 0 || Players.Count == 0) return;
        foreach (var (role, limit) in staffLimits)
        {
            var pool = _managersOrdered.FindAll(x => x._clubID >= 1 && Staff.IsReal(x) && !x._retiring && IsOfRole(x, role));
            TrimFreeAgentStaffInOverwhelmedRoles(role, pool);
            for (; pool.Count < limit && (role != StaffType.U23Manager || active <= mostActiveStaff); active++)
                pool.Add(MakeStaff(role, GetEmptyStaff(role, retired), clubs[Rng.Next(0, clubs.Count)]));
        }
    }

    private static bool IsOfRole(Staff staff, StaffType role)
    {
        var own = staff._position;
        if (staff._currentClub == null) staff.GetDesiredRoles(out own, out _);
        return own == role || (role == StaffType.AssistantManager1 && Staff.IsAssistantRole(own));
    }

    private static Staff MakeStaff(StaffType role, Staff staff, Club club)
    {
        var reused = Staffs.Contains(staff);
        var rating = reused ? GetFormerRating(staff, role) : GetNewRating(role, club);
        var formation = staff._preferredFormation;
        if (!reused) staff._staffID = GetNextFreeStaffID();
        var name = Utils.GetRandomLetter() + Players[Rng.Next(0, Players.Count)]._playerName[1..];
        staff.InitialiseAsNewStaffMember(name, rating, club._countryID, role);
        if (reused) staff._preferredFormation = formation;
        else Staffs.Add(staff);
        return staff;
    }

    private static int GetFormerRating(Staff staff, StaffType role)
    {
        staff.GetDesiredRoles(out var wish, out _);
        var rating = (int)staff.GetRatingForRole(wish);
        return role switch
        {
            StaffType.U23Manager => rating <= 54 ? Rng.Next(53, 84) : rating,
            StaffType.Manager => rating <= 49 ? Rng.Next(49, 53) : rating,
            _ => rating <= 49 ? Rng.Next(48, 55) : rating,
        };
    }

    private static int GetNewRating(StaffType role, Club club) => role == StaffType.U23Manager
        ? Rng.Next(54, 90)
        : Math.Min(club.GetClubRating() + Rng.Next(1, role == StaffType.Manager ? 5 : 4), bestNewStaff);

    private static void RetireSome(List<Staff> from, List<Staff> pool, int number)
    {
        for (; number > 0 && from.Count > 0; number--)
        {
            var pick = Rng.Next(0, from.Count);
            var staff = from[pick];
            from.RemoveAt(pick);
            pool.Remove(staff);
            staff.Retire();
        }
    }
}
