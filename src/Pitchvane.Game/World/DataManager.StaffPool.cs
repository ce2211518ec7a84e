namespace Pitchvane.Game;

/// <summary>Keeps every management trade supplied with people.</summary>
public static partial class DataManager
{
    private const int leastRatingOfClubsWithNewStaff = 53;
    private const int mostActiveStaffForU23Managers = 4499;
    private const int highestNewStaffRating = 92;
    private const int longestRetirement = -Club.JustRetired;

    /// <summary>How many of each the world wants, in the order in which they are supplied.</summary>
    private static readonly (StaffType Role, int Limit)[] staffLimits =
    [
        (StaffType.Manager, 1150), (StaffType.AssistantManager1, 1150), (StaffType.HeadCoach, 850), (StaffType.AcademyManager, 850),
        (StaffType.U23Manager, 450),
    ];

    /// <summary>Somebody retired who would take such a post, and only then a new record, which is in no list yet.</summary>
    public static Staff GetEmptyStaff(StaffType staffType, List<Staff> retiredStaff)
    {
        var place = retiredStaff.FindIndex(x => x.IsDesiredRole(staffType, includeBackupRoles: false));
        if (place < 0) place = retiredStaff.FindIndex(x => x.IsDesiredRole(staffType, includeBackupRoles: true));
        if (place < 0) return new Staff();
        var staff = retiredStaff[place];
        retiredStaff.RemoveAt(place);
        return staff;
    }

    private static int? GetStaffLimit(StaffType role)
    {
        foreach (var (limited, limit) in staffLimits)
            if (limited == role) return limit;
        return null;
    }

    private static void FillStaffRoles(int activeStaff)
    {
        var reusable = Staffs.Where(x => x.IsRetired && StaffController.IsKeyRole(x._position) && IsForgotten(x))
            .OrderByDescending(x => x.SeasonsRetired).ThenByDescending(x => x.GetRating()).ThenByDescending(x => x.GetAge()).ToList();
        var clubs = Clubs.FindAll(x => x.GetClubRating() >= leastRatingOfClubsWithNewStaff);
        var countrymen = Players.GroupBy(x => x._countryID).ToDictionary(x => x.Key, x => x.ToList());
        foreach (var (role, limit) in staffLimits)
        {
            var pool = _managersOrdered.FindAll(x => !x.IsRetired && Staff.IsReal(x) && !x._retiring && IsOfTrade(x, role));
            TrimFreeAgentStaffInOverwhelmedRoles(role, pool);
            while (clubs.Count > 0 && pool.Count < limit && (role != StaffType.U23Manager || activeStaff <= mostActiveStaffForU23Managers))
            {
                pool.Add(MakeStaff(role, reusable, clubs[Rng.Next(0, clubs.Count)], countrymen));
                activeStaff++;
            }
        }
    }

    private static bool IsOfTrade(Staff staff, StaffType role)
    {
        if (!staff.IsFreeAgent) return Staff.IsSameWish(staff._position, role);
        return staff.IsDesiredRole(role, includeBackupRoles: false);
    }

    private static Staff MakeStaff(StaffType role, List<Staff> reusable, Club club, Dictionary<Country, List<Player>> countrymen)
    {
        var staff = GetEmptyStaff(role, reusable);
        var isNew = staff._staffID == 0;
        var formation = staff._preferredFormation;
        int rating;
        if (isNew)
        {
            staff = TakeForgottenRecord(reusable) ?? AddRecord(staff);
            rating = GetNewStaffRating(role, club);
        }
        else
        {
            staff.GetDesiredRoles(out var trade, out _);
            rating = GetRenewedStaffRating(role, (int)staff.GetRatingForRole(trade));
        }
        var nation = club.DrawNationality();
        staff.InitialiseAsNewStaffMember(BorrowName(countrymen, nation), rating, nation, role);
        if (!isNew) staff._preferredFormation = formation;
        return staff;
    }

    /// <summary>Some trades lose more people than they take in. Those retired longest make room for newcomers to any other.</summary>
    private static Staff? TakeForgottenRecord(List<Staff> reusable)
    {
        if (reusable is not [{ SeasonsRetired: longestRetirement } staff, ..]) return null;
        reusable.RemoveAt(0);
        return staff;
    }

    private static Staff AddRecord(Staff staff)
    {
        staff._staffID = GetNextFreeStaffID();
        Staffs.Add(staff);
        return staff;
    }

    private static int GetNewStaffRating(StaffType role, Club club) => role switch
    {
        StaffType.U23Manager => Rng.Next(54, 90),
        StaffType.Manager => Math.Min(club.GetClubRating() + Rng.Next(1, 5), highestNewStaffRating),
        _ => Math.Min(club.GetClubRating() + Rng.Next(1, 4), highestNewStaffRating),
    };

    private static int GetRenewedStaffRating(StaffType role, int rating) => role switch
    {
        StaffType.U23Manager => rating > 54 ? rating : Rng.Next(53, 84),
        StaffType.Manager => rating > 49 ? rating : Rng.Next(49, 53),
        _ => rating > 49 ? rating : Rng.Next(48, 55),
    };

    /// <summary>People are called what footballers of their country are called.</summary>
    private static string BorrowName(Dictionary<Country, List<Player>> countrymen, Country nation)
    {
        var namesakes = countrymen.GetValueOrDefault(nation) ?? Players;
        return namesakes[Rng.Next(0, namesakes.Count)].InventNamesake();
    }
}
