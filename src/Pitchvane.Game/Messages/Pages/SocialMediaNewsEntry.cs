namespace Pitchvane.Game;

public sealed class SocialMediaNewsEntry(SocialMediaNewsEntry.EntryType entryType, Club? club1, Club? club2, Player? player,
    Staff? staff, int arg1, int arg2)
{
    public enum EntryType
    {
        NewsBarEndofDec, NewsBarEndofSeason, NewsBarFreeTransfer, NewsBarLoan, NewsBarLoan1m, NewsBarLoan3m, NewsBarTransfer,
        NewsBarYouthPromoted, NewsBarManagerAppointed, NewsBarStaffAppointed, NewsBarStaffLeft, NewsBarManagerSacked,
        NewsBarInjury, NewsNoRenew,
    }

    private static readonly PhraseFamily<EntryType> sentences = new("{0}", Enum.GetValues<EntryType>());

    public readonly EntryType entryType = entryType;
    public readonly Club? club1 = club1;
    public readonly Club? club2 = club2;
    public readonly Player? player = player;
    public readonly Staff? staff = staff;
    public readonly int arg1 = arg1;
    public readonly int arg2 = arg2;
    public int daysInFeed;

    /// <summary>Somebody is new at the club.</summary>
    public bool IsArrival => entryType is <= EntryType.NewsBarStaffAppointed;

    /// <summary>Null while somebody whom the news needs is missing.</summary>
    public string? GetNews()
    {
        if (club1 is null) return null;
        var club = club1._clubName;
        return entryType switch
        {
            EntryType.NewsBarTransfer when player != null && club2 != null =>
                Say(player._playerName, club, club2._clubName, Utils.GetFormattedCurrency(arg1)),
            EntryType.NewsBarFreeTransfer or EntryType.NewsBarYouthPromoted when player != null => Say(player._playerName, club),
            <= EntryType.NewsBarTransfer when player != null && club2 != null => Say(player._playerName, club, club2._clubName),
            EntryType.NewsBarManagerAppointed when staff != null => Say(staff._name, Role, club, arg2),
            EntryType.NewsBarStaffAppointed when staff != null => Say(staff._name, club, Role),
            EntryType.NewsBarStaffLeft when staff != null => Say(Role, staff._name, club),
            EntryType.NewsBarManagerSacked when staff != null => Say(staff._name, Role, club),
            EntryType.NewsBarInjury when player != null =>
                Say(club, player._playerName, player.GetEstimatedDaysLeftUntilRecoveryString(), InjuryData.GetInjuryName(player._injuryIndex)),
            EntryType.NewsNoRenew when (player?._playerName ?? staff?._name) is { } name => Say(name, club),
            _ => null,
        };
    }

    /// <summary>Whose face stands next to the news; at most one of the two.</summary>
    public void GetAvatar(out Staff? staffAvatar, out Player? playerAvatar)
    {
        var aboutStaff = entryType is >= EntryType.NewsBarManagerAppointed and <= EntryType.NewsBarManagerSacked;
        playerAvatar = aboutStaff ? null : player;
        staffAvatar = aboutStaff || entryType == EntryType.NewsNoRenew && player == null ? staff : null;
    }

    private string Role => Utils.GetRoleString((StaffType)arg1);

    private string Say(params object?[] values) => Utils.StringFormat(Texts.Get(sentences[entryType]), values);
}
