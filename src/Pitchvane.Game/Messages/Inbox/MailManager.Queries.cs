namespace Pitchvane.Game;

public static partial class MailManager
{
    /// <summary>Some mail keeps the days from passing until the user has seen to it.</summary>
    public static bool IsMailWaiting() => _mailBox.Exists(x => x.WaitsForUser);

    /// <summary>The mailbox itself, or a new list of what is unread.</summary>
    public static List<Mail> GetMail(bool unreadOnly) =>
        unreadOnly ? _mailBox.FindAll(x => x.IsUnread() && x._appearDate <= DateManager.gameDate) : _mailBox;

    /// <summary>Also what is on its way.</summary>
    internal static IEnumerable<Mail> All => _mailBox.Concat(_pendingMail);

    public static Mail? GetMail(Mail.MailType type) => _mailBox.Find(x => x._mailType == type);

    public static bool DoesMailExist(Mail.MailType type) => Exists(x => x._mailType == type);

    public static bool DoesMailForPostExist(Mail.MailType type, StaffType post) => Exists(x => x._mailType == type && Post.Of(x) == post);

    /// <summary>Mail on its way counts as unread.</summary>
    public static bool DoesUnreadMailExist(Mail.MailType type) =>
        _mailBox.Exists(x => x._mailType == type && x.IsUnread()) || _pendingMail.Exists(x => x._mailType == type);

    public static bool DoesAdvertisingOfferExistForTypeMailExist(PremiumAdvertisingType type) =>
        Exists(x => x._mailType == Mail.MailType.PremiumAdvertisingOffer && BoardTerms.Of(x).BigBoard == type);

    public static bool DoesMailForPlayerExist(Mail.MailType type, Player player) => Exists(x => IsAbout(x, type, player));

    internal static bool IsAnyAbout(Player player) => Exists(x => x._playerID == player._pID);

    internal static bool IsAnyAbout(Staff member) => Exists(x => x._staffID == member._staffID);

    public static bool AreThereEmailsToClear() => _mailBox.Exists(IsFinished);

    /// <summary>It may go: the user has read it or it has settled itself, and nobody waits for anything.</summary>
    public static bool IsFinished(Mail mail) => mail._requiresAction == Mail.Done && (mail.GetRead() || mail.GetBody() is null);

    /// <summary>What is new or wants something.</summary>
    public static int CountUnfinished() => _mailBox.Count(x => !IsFinished(x));

    private static bool IsAbout(Mail mail, Mail.MailType type, Player player) =>
        mail._mailType == type && mail.GetPlayer() == player;

    private static bool Exists(Predicate<Mail> wanted) => _mailBox.Exists(wanted) || _pendingMail.Exists(wanted);
}
