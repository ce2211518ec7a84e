namespace Pitchvane.Game;

/// <summary>What is new at a club: a player, one of the staff, or a trophy.</summary>
public sealed class SocialMediaNewsEntry(SocialMediaNewsEntry.EntryType entryType, Club? club, Player? player = null, Staff? staff = null)
{
    public enum EntryType
    {
        NewsBarEndofDec, NewsBarEndofSeason, NewsBarFreeTransfer, NewsBarLoan, NewsBarLoan1m, NewsBarLoan3m, NewsBarTransfer,
        NewsBarYouthPromoted, NewsBarManagerAppointed, NewsBarStaffAppointed, NewsBarStaffLeft, NewsBarManagerSacked,
        NewsBarInjury, NewsNoRenew, NewsBarTitleWon, NewsBarFirstTitle, NewsBarGreatFall, NewsBarMostTitles,
    }

    private static readonly PhraseFamily<EntryType> sentences = new("{0}", Enum.GetValues<EntryType>());

    public readonly EntryType entryType = entryType;
    public readonly Club? club = club;
    public readonly Player? player = player;
    public readonly Staff? staff = staff;
    public int daysInFeed;

    /// <summary>The club that a player comes from, and what it gets for him.</summary>
    public (Club? Club, int Fee) Seller { get; init; }

    /// <summary>What one of the staff does there, and for how many years he has signed.</summary>
    public (StaffType Role, int Years) Post { get; init; }

    /// <summary>What it has won, or the league that it goes down to.</summary>
    public string? Competition { get; init; }

    /// <summary>Null for a length that nobody talks about.</summary>
    /// <param name="month">In which he is lent.</param>
    public static EntryType? OfLoan(int monthExpires, int month)
    {
        if (monthExpires == 0 || monthExpires == DateManager.GetEndOfSeasonDate().Month)
            return month is 7 or 8 ? EntryType.NewsBarLoan : EntryType.NewsBarEndofSeason;
        if (monthExpires == 12) return EntryType.NewsBarEndofDec;
        return ((monthExpires - month + 12) % 12) switch
        {
            1 => EntryType.NewsBarLoan1m,
            3 => EntryType.NewsBarLoan3m,
            _ => null,
        };
    }

    /// <summary>Somebody is new at the club.</summary>
    public bool IsArrival => entryType is <= EntryType.NewsBarStaffAppointed;

    /// <summary>Null while somebody whom the news needs is missing.</summary>
    public string? GetNews()
    {
        if (club?._clubName is not { } name) return null;
        return entryType switch
        {
            EntryType.NewsBarTransfer when player != null && Seller.Club != null =>
                Say(player._playerName, name, Seller.Club._clubName, Utils.GetSumInShort(Seller.Fee)),
            EntryType.NewsBarFreeTransfer or EntryType.NewsBarYouthPromoted when player != null => Say(player._playerName, name),
            <= EntryType.NewsBarTransfer when player != null && Seller.Club != null =>
                Say(player._playerName, name, Seller.Club._clubName),
            EntryType.NewsBarManagerAppointed when staff != null => Say(staff._name, Role, name, Post.Years),
            EntryType.NewsBarStaffAppointed when staff != null => Say(staff._name, name, Role),
            EntryType.NewsBarStaffLeft when staff != null => Say(Role, staff._name, name),
            EntryType.NewsBarManagerSacked when staff != null => Say(staff._name, Role, name),
            EntryType.NewsBarInjury when player != null => Say(name, player._playerName,
                player.GetEstimatedDaysLeftUntilRecoveryString(), InjuryData.GetInjuryName(player._injuryIndex)),
            EntryType.NewsNoRenew when (player?._playerName ?? staff?._name) is { } person => Say(person, name),
            >= EntryType.NewsBarTitleWon => Say(name, CompetitionManager.GetCompetitionName(Competition)),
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

    private string Role => Utils.GetRoleString(Post.Role);

    private string Say(params object?[] values) => Texts.Get(sentences[entryType], values);
}
