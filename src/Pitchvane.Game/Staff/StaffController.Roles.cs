namespace Pitchvane.Game;

public sealed partial class StaffController
{
    // Sets of roles, a bit for each.
    private const int keyRoles = 1 << (int)StaffType.Manager | 1 << (int)StaffType.AssistantManager1
        | 1 << (int)StaffType.HeadCoach | 1 << (int)StaffType.AcademyManager | 1 << (int)StaffType.U23Manager
        | 1 << (int)StaffType.AssistantManager2;

    private const int supportRoles = 1 << (int)StaffType.Physiotherapist | 1 << (int)StaffType.HeadScout
        | 1 << (int)StaffType.CommercialManager | 1 << (int)StaffType.SportsScientist | 1 << (int)StaffType.OverseasScout
        | 1 << (int)StaffType.GKCoach | 1 << (int)StaffType.YouthScout;

    /// <summary>Support roles that the user is asked to fill; the two others are an extra.</summary>
    private const int mainSupportRoles = supportRoles & ~(1 << (int)StaffType.OverseasScout | 1 << (int)StaffType.YouthScout);

    public static bool IsKeyRole(StaffType role) => Contains(keyRoles, role);

    public static bool IsSupportRole(StaffType role) => Contains(supportRoles, role);

    /// <summary>Whether a vacant role is looked after by a caretaker.</summary>
    public static bool ShouldHireCaretaker(StaffType staffType) =>
        staffType >= StaffType.Max || (IsKeyRole(staffType) && staffType != StaffType.U23Manager);

    public static string GetStaffRoleString(StaffType role) => Texts.Get(StaffTitle.Of(role).Short);

    private static bool Contains(int roles, StaffType role) => role is >= 0 and < StaffType.Max && (roles & 1 << (int)role) != 0;
}
