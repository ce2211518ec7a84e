namespace Pitchvane.Game;

public sealed partial class StaffController
{
    private static readonly (StaffType Role, int Weight)[] staffWeights =
    [
        (StaffType.Manager, 3), (StaffType.AssistantManager1, 2), (StaffType.HeadCoach, 2), (StaffType.AcademyManager, 2),
        (StaffType.CommercialManager, 2), (StaffType.HeadScout, 1), (StaffType.Physiotherapist, 1), (StaffType.SportsScientist, 1),
    ];

    /// <summary>The average of the key people; at the user's club of everybody.</summary>
    public int GetStaffRating()
    {
        var mine = IsMyClub;
        int sum = 0, count = 0;
        for (var role = StaffType.Manager; role < StaffType.Max; role++)
        {
            if ((!mine && !IsKeyRole(role)) || GetStaffMember(role) is not { } holder) continue;
            sum += holder.GetRating();
            count++;
        }
        if (mine && sum >= 90 * count) AchievementManager.UnlockAchievement(AchievementManager.Achievement.Have90PlusRatedStaff);
        return sum / count;
    }

    public float GetWeightedStaffRating()
    {
        int sum = 0, weights = 0;
        foreach (var (role, weight) in staffWeights)
        {
            if (GetStaffMember(role) is not { } holder) continue;
            sum += weight * holder.GetRating();
            weights += weight;
        }
        return sum / (float)weights;
    }

    /// <summary>What the coaches are worth to each line of the side.</summary>
    public void GetCoachingTeamRating(out float goalkeeping, out float defence, out float midfield, out float attack,
        out float setPieces, out float coachingTeam)
    {
        var coach = GetStaffMember(StaffType.HeadCoach)!;
        goalkeeping = Line(StaffType.GKCoach, coach.Goalkeeping);
        defence = Line(StaffType.DefensiveCoach, coach.Defence);
        midfield = Line(StaffType.PossessionCoach, coach.Midfield);
        attack = Line(StaffType.AttackingCoach, coach.Attack);
        setPieces = Line(StaffType.SetPieceCoach, coach.SetPieces);
        coachingTeam = (goalkeeping + defence + midfield + attack + setPieces) / 5;

        float Line(StaffType role, float headCoach) => _allStaff[(int)role] is { } specialist && Staff.IsReal(specialist)
            ? Together(headCoach, specialist.GetRating())
            : headCoach;
    }

    /// <summary>What manager, assistants and academy are worth together.</summary>
    public void GetManagementTeamRating(out float reputation, out float tactical, out float playerDevelopment, out float coaching,
        out float manManagement, out float managementTeam)
    {
        Staff manager = GetStaffMember(StaffType.Manager)!, academy = GetStaffMember(StaffType.AcademyManager)!;
        Staff? first = _allStaff[(int)StaffType.AssistantManager1], second = _allStaff[(int)StaffType.AssistantManager2];
        GetCoachingTeamRating(out _, out _, out _, out _, out _, out var coachingTeam);

        reputation = (Assistants(first?.Reputation, second?.Reputation) + manager.Reputation) * 0.5f;
        tactical = (Assistants(first?.Tactics, second?.Tactics) + manager.Tactics) * 0.5f;
        playerDevelopment = Assistants(first?.PlayerDevelopment, second?.PlayerDevelopment) + manager.PlayerDevelopment
            + 2 * academy.PlayerDevelopment;
        playerDevelopment = _allStaff[(int)StaffType.U23Manager] is { } youth
            ? (playerDevelopment + 2 * youth.PlayerDevelopment) / 6
            : playerDevelopment / 4;
        coaching = (Assistants(first?.Coaching, second?.Coaching) + manager.Coaching + 2 * coachingTeam) / 4;
        manManagement = (Assistants(first?.ManManagement, second?.ManManagement) + manager.ManManagement) * 0.5f;
        managementTeam = (reputation + tactical + playerDevelopment + coaching + manManagement) / 5;

        static float Assistants(float? first, float? second) =>
            first is { } one && second is { } other ? Together(one, other) : first ?? second ?? 0;
    }

    /// <summary>How well players of a line are developed.</summary>
    public float GetCoachingLevel(PlayerRole role)
    {
        GetCoachingTeamRating(out var goalkeeping, out var defence, out var midfield, out var attack, out _, out var coachingTeam);
        GetManagementTeamRating(out _, out _, out var playerDevelopment, out _, out _, out _);
        var line = role switch
        {
            PlayerRole.GoalKeeper => goalkeeping,
            PlayerRole.Defender => defence,
            PlayerRole.Midfielder => midfield,
            PlayerRole.Forward => attack,
            _ => coachingTeam,
        };
        return (line + playerDevelopment) * 0.5f;
    }

    /// <summary>The share of its commercial chances that the club takes.</summary>
    public float GetCommercialLevel() => _allStaff[(int)StaffType.CommercialManager] is { } commercial
        ? 0.01f * commercial.GetRating()
        : 0.0075f * (_allStaff[0]?.GetRating() ?? 0);

    public int GetTotalStaffWage()
    {
        var sum = IsMyClub && DataManager.CurrentUser is { InBoardroom: true } user
            ? user.GetDirectorSalaryAsCash() : Finance._directorSalary;
        foreach (var staff in _allStaff) sum += staff?._wage ?? 0;
        return sum;
    }

    /// <summary>0 to 4.</summary>
    public int GetNumKeyStaffRolesUnfilled() =>
        Missing(_allStaff[0]) + Missing(GetAssistantManager()) + Missing(_allStaff[(int)StaffType.HeadCoach])
        + Missing(_allStaff[(int)StaffType.AcademyManager]);

    private static int Missing(Staff? staff) => Staff.IsReal(staff) ? 0 : 1;

    /// <summary>Two who work together are worth a little more than their mean.</summary>
    private static float Together(float one, float other) => Math.Min((one + other) / 2 * 1.05f, 100);
}
