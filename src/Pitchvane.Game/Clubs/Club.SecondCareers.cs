namespace Pitchvane.Game;

public partial class Club
{
    private const int MostRolesOffered = 4;

    /// <summary>In the order in which a former player would like them.</summary>
    private static readonly StaffType[] rolesForPlayers =
    [
        StaffType.AssistantManager1, StaffType.AssistantManager2, StaffType.AcademyManager, StaffType.U23Manager,
        StaffType.HeadCoach, StaffType.GKCoach, StaffType.HeadScout, StaffType.YouthScout, StaffType.OverseasScout,
        StaffType.Physiotherapist, StaffType.SportsScientist,
    ];

    /// <summary>The vacant posts that a player who ends his career could fill; a goalkeeper thinks of his gloves first.</summary>
    public List<StaffType> GetAvailableStaffRoleForRetiringPlayer(Player retiringPlayer)
    {
        StaffType[] wishes = retiringPlayer.GetRole() == PlayerRole.GoalKeeper ? [StaffType.GKCoach, .. rolesForPlayers] : rolesForPlayers;
        return [.. wishes.Distinct().Where(x => !Staff.IsReal(GetStaffMember(x))).Take(MostRolesOffered)];
    }
}
