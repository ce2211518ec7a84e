namespace Pitchvane.Game;

public sealed partial class Mail
{
    /// <summary>How another club's manager signs.</summary>
    public static string GetManagerAtClubAddressLine(Club? managersClub) => managersClub is null
        ? ""
        : $"{managersClub.GetStaffMember(StaffType.Manager)?._name ?? Texts.Get("Caretaker")} - {managersClub._clubName}";
}
