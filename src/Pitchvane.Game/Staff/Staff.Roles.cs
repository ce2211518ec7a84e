namespace Pitchvane.Game;

public sealed partial class Staff
{
    private static readonly StaffType[] managementRoles =
    [
        StaffType.Manager, StaffType.AssistantManager1, StaffType.AssistantManager2, StaffType.AcademyManager,
        StaffType.U23Manager, StaffType.HeadCoach,
    ];

    private static readonly StaffType[] coachingRoles = [StaffType.GKCoach];
    private static readonly StaffType[] physioRoles = [StaffType.Physiotherapist];
    private static readonly StaffType[] scoutRoles = [StaffType.HeadScout, StaffType.YouthScout, StaffType.OverseasScout];
    private static readonly StaffType[] commercialMgrRoles = [StaffType.CommercialManager];
    private static readonly StaffType[] sportsScientistRoles = [StaffType.SportsScientist];

    /// <summary>How high a role stands when he weighs a move.</summary>
    private static readonly float[] roleRanks = [6, 3.5f, 3.5f, 0, 2.5f, 4, 0, 0, 2, 2.5f, 2.5f, 1, 2.5f, 2.5f, 2.5f, 1.5f, 1, 0];

    private static readonly float[] managementRolePriorities = [1, 2.5f, 3, 0, 3, 0, 0, 0, 0, 3.5f, 4];

    // What he wants most; worked out when first asked for, Max until then.
    private StaffType mainDesiredRole = StaffType.Max;
    private StaffType backupDesiredRole = StaffType.Max;

    /// <summary>The group of a role, named by a role of its own: a head coach belongs to the management.</summary>
    public static StaffType GetRoleType(StaffType role) => role switch
    {
        StaffType.Manager or StaffType.AssistantManager1 or StaffType.AssistantManager2 or StaffType.HeadCoach
            or StaffType.AcademyManager or StaffType.U23Manager => StaffType.Manager,
        >= StaffType.GKCoach and <= StaffType.SetPieceCoach => StaffType.HeadCoach,
        StaffType.Physiotherapist => StaffType.Physiotherapist,
        StaffType.HeadScout or StaffType.OverseasScout or StaffType.YouthScout => StaffType.HeadScout,
        StaffType.CommercialManager => StaffType.CommercialManager,
        StaffType.SportsScientist => StaffType.SportsScientist,
        _ => StaffType.Max,
    };

    public StaffType GetStaffType() => GetRoleType(_position);

    public StaffType[]? GetPotentialRolesForStaff() => GetStaffType() switch
    {
        StaffType.Manager => managementRoles,
        StaffType.HeadCoach => coachingRoles,
        StaffType.Physiotherapist => physioRoles,
        StaffType.HeadScout => scoutRoles,
        StaffType.CommercialManager => commercialMgrRoles,
        StaffType.SportsScientist => sportsScientistRoles,
        _ => null,
    };

    public static float GetRoleRank(StaffType role) => TableValue(roleRanks, role);

    public static float GetManagementRolePriority(StaffType role) => TableValue(managementRolePriorities, role);

    /// <summary>The two roles he is best at. Assistants always wish for the first assistant's post.</summary>
    public void GetDesiredRoles(out StaffType mainRole, out StaffType backupRole)
    {
        if (mainDesiredRole == StaffType.Max) FindDesiredRoles();
        mainRole = mainDesiredRole;
        backupRole = backupDesiredRole;
    }

    /// <summary>Both assistant roles count as one wish.</summary>
    public bool IsDesiredRole(StaffType role, bool includeBackupRoles)
    {
        GetDesiredRoles(out var main, out var backup);
        return IsSameWish(role, main) || (includeBackupRoles && IsSameWish(role, backup));
    }

    /// <summary>What he gains by another role within his club.</summary>
    public float GetStaffRoleChangeValue(StaffType newRole)
    {
        var current = GetStaffRole(true);
        var value = GetRatingForRole(newRole) + GetRoleRank(newRole) - (GetRatingForRole(current) + GetRoleRank(current));
        if (GetRemainingContractMonths() < 12) value += 1;
        if (GetTimeInJob() <= 364) value -= 2;
        return value + morale / 100 - 1;
    }

    internal static bool IsSameWish(StaffType role, StaffType wish) =>
        role == wish || (IsAssistantRole(role) && IsAssistantRole(wish));

    private void FindDesiredRoles()
    {
        mainDesiredRole = backupDesiredRole = StaffType.Max;
        if (GetPotentialRolesForStaff() is not { } roles) return;
        if (roles.Length == 1)
        {
            mainDesiredRole = roles[0];
            return;
        }
        float best = -1, second = -1;
        foreach (var role in roles)
        {
            if (role == StaffType.AssistantManager2) continue;
            var rating = GetRatingForRole(role);
            if (rating > best)
            {
                (backupDesiredRole, second) = (mainDesiredRole, best);
                (mainDesiredRole, best) = (role, rating);
            }
            else if (rating > second)
            {
                (backupDesiredRole, second) = (role, rating);
            }
        }
    }

    /// <summary>Now that he can do more, or less: what he wants, and what his club's staff is worth with him.</summary>
    private void ForgetRatings()
    {
        mainDesiredRole = backupDesiredRole = StaffType.Max;
        if (!IsCaretaker) _currentClub?.UpdateStaffRating();
    }

    private static float TableValue(float[] table, StaffType role) => (uint)role < (uint)table.Length ? table[(int)role] : 0;
}
