namespace Pitchvane.Game;

/// <summary>Titles of posts, and colours for places on the pitch.</summary>
public static partial class Utils
{
    public static string GetRoleString(StaffType staffType) => Texts.Get(staffType switch
    {
        StaffType.Manager => "1st Team Manager",
        StaffType.AssistantManager1 or StaffType.AssistantManager2 => "Assistant Manager",
        StaffType.HeadCoach => "Head Coach",
        StaffType.Physiotherapist => "Physiotherapist",
        StaffType.AcademyManager => "Academy Manager",
        StaffType.HeadScout => "Head Scout",
        StaffType.CommercialManager => "Commercial Manager",
        StaffType.SportsScientist => "SportsScientist",
        StaffType.OverseasScout => "OverseasScout",
        StaffType.U23Manager => "U23Manager",
        StaffType.GKCoach => "GKCoach",
        StaffType.DefensiveCoach => "DefCoach",
        StaffType.PossessionCoach => "PassCoach",
        StaffType.AttackingCoach => "AttCoach",
        StaffType.SetPieceCoach => "SetPieceCoach",
        StaffType.YouthScout => "YouthScout",
        _ => null,
    });

    /// <summary>His post; for somebody without a club, his trade.</summary>
    public static string GetRoleString(Staff staff, bool showFavouredRole) =>
        staff._currentClub is null ? GetStaffTypeString(staff.GetStaffType()) : GetRoleString(staff.GetStaffRole(true));

    /// <summary>The trade that a post belongs to.</summary>
    public static string GetStaffTypeString(StaffType staffType) => Texts.Get(staffType switch
    {
        StaffType.Manager or StaffType.AssistantManager1 or StaffType.AssistantManager2 or StaffType.AcademyManager
            or StaffType.U23Manager => "Management",
        StaffType.HeadCoach or (>= StaffType.GKCoach and <= StaffType.SetPieceCoach) => "Coach",
        StaffType.Physiotherapist => "Physiotherapist",
        StaffType.HeadScout or StaffType.OverseasScout or StaffType.YouthScout => "Scout",
        StaffType.CommercialManager => "Commercial Manager",
        StaffType.SportsScientist => "SportsScientist",
        _ => null,
    });

    public static Color GetRoleColour(PlayerRole role) => role switch
    {
        PlayerRole.GoalKeeper => Color.Hex(0x049810),
        PlayerRole.Defender => Color.Hex(0x0072FF),
        PlayerRole.Midfielder => Color.Hex(0xFF6A00),
        _ => Color.Hex(0xE90009),
    };

    public static Color GetRoleColour(PlayingPosition position) => GetRoleColour(Player.GetRole(position));
}
