namespace Pitchvane.Game;

/// <summary>What those are called whom a mail is about; nothing for whoever is gone.</summary>
public sealed partial class Mail
{
    internal string? PlayerName => GetPlayer()?._playerName;

    internal string? StaffName => GetStaff()?._name;

    internal string? ClubName => GetClub()?._clubName;

    /// <summary>The player, else the member of staff.</summary>
    internal string? Subject => PlayerName ?? StaffName;

    /// <summary>Of several whose names it carries, as many as a header has room for.</summary>
    internal string Several => Locale.ListCutShort((_fixedString1 ?? "").Split(", "));
}
