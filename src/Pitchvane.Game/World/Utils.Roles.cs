namespace Pitchvane.Game;

/// <summary>Titles of posts, and colours for places on the pitch.</summary>
public static partial class Utils
{
    public static string GetRoleString(StaffType staffType) => Texts.Get(StaffTitle.Of(staffType).Full);

    /// <summary>His post, or that he only minds it or did so; for somebody without a club, his trade.</summary>
    public static string GetRoleString(Staff staff) =>
        staff is { IsCaretaker: true, _position: StaffType.Manager } ? Texts.Get("Caretaker")
        : staff.IsCaretaker ? Texts.Get("CaretakerFor", GetRoleString(staff._position))
        : staff._currentClub is null ? GetStaffTypeString(staff.GetStaffType())
        : staff.IsYourself && DataManager.CurrentUser is { } user ? user.GetRoleString()
        : GetRoleString(staff.GetStaffRole(true));

    /// <summary>The trade that a post belongs to.</summary>
    public static string GetStaffTypeString(StaffType staffType) => Texts.Get(StaffTitle.Of(staffType).Trade);

    public static Color GetRoleColour(PlayerRole role) => role switch
    {
        PlayerRole.GoalKeeper => Color.Hex(0x049810),
        PlayerRole.Defender => Color.Hex(0x0072FF),
        PlayerRole.Midfielder => Color.Hex(0xFF6A00),
        _ => Color.Hex(0xE90009),
    };

    public static Color GetRoleColour(PlayingPosition position) => GetRoleColour(Player.GetRole(position));
}
