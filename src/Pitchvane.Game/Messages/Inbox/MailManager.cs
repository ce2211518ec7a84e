namespace Pitchvane.Game;

/// <summary>The user's mail: what he can see, and what is still on its way.</summary>
public static partial class MailManager
{
    private static List<Mail> _mailBox = [];
    private static List<Mail> _pendingMail = [];

    public static event Action? MailBoxUpdated;

    public static event Action? MailArrived;

    /// <summary>From somebody with a name.</summary>
    public static void AddMail(Mail.MailType type, string sender, int mailExpiry = 30, int mailDelay = 0,
        int requiresAction = Mail.Done, Player? player = null, Staff? staff = null, Club? club = null,
        IMailContent? carries = null, string? fixedString = null) =>
        AddMail(type, Phrase.Plain(sender), mailExpiry, mailDelay, requiresAction, player, staff, club, carries, fixedString);

    /// <summary>From an office, which is called otherwise in every language.</summary>
    public static void AddMail(Mail.MailType type, Phrase sender, int mailExpiry = 30, int mailDelay = 0,
        int requiresAction = Mail.Done, Player? player = null, Staff? staff = null, Club? club = null,
        IMailContent? carries = null, string? fixedString = null)
    {
        if (requiresAction == Mail.DecideNow) requiresAction = GetDaysToAnswer(type, mailExpiry, mailDelay);
        var mail = new Mail(type, sender, mailExpiry, requiresAction, mailDelay, player, staff, club, carries, fixedString);
        if (mailDelay < 1) Deliver(mail);
        else _pendingMail.Add(mail);
        MailBoxUpdated?.Invoke();
        if (requiresAction == Mail.DecideNow || (requiresAction == Mail.WantsAttention && !CanWait(mail)))
            GameController.Instance?.HaltAdvance();
    }

    public static uint GetNewMailID()
    {
        var highest = 0u;
        foreach (var mail in _mailBox) highest = Math.Max(highest, mail._mailID);
        foreach (var mail in _pendingMail) highest = Math.Max(highest, mail._mailID);
        return highest + 1;
    }

    /// <summary>The daily ageing, after the game date has moved on.</summary>
    public static void AdvanceDate(int numDays)
    {
        for (var i = _mailBox.Count - 1; i >= 0; i--)
        {
            var mail = _mailBox[i];
            if (mail._requiresAction > 0) mail._requiresAction--;
            if (mail._requiresAction == Mail.DecideNow) GameController.Instance?.HaltAdvance();
            if (IsStale(mail)) mail._read = true;
            if (IsStillToBeTold(mail) || IsStillToBeRead(mail) || --mail._mailExpiry != 0) continue;
            mail.OnDestroy();
            DestroyMail(mail);
        }
        var today = DateManager.gameDate.Date;
        for (var i = _pendingMail.Count - 1; i >= 0; i--)
        {
            var mail = _pendingMail[i];
            if (mail._appearDate <= today.AddDays(-numDays) || mail._appearDate > today) continue;
            Deliver(mail);
            if (mail._requiresAction == Mail.DecideNow) GameController.Instance?.HaltAdvance();
            _pendingMail.RemoveAt(i);
            MailBoxUpdated?.Invoke();
        }
    }

    /// <summary>Nobody comes to his desk for so many days: what he has not read or answered stays so much longer.</summary>
    public static void HoldMail(int days)
    {
        foreach (var mail in _mailBox)
            if (!mail._read || mail.IsOpen) mail._mailExpiry += days;
    }

    public static void ReadMail() => MailBoxUpdated?.Invoke();

    /// <summary>The sender line of the user's own club, by his job.</summary>
    public static Phrase GetFromMyClubAddress() => DataManager.CurrentUser?.userRole switch
    {
        PVXUser.UserRole.Chairman or PVXUser.UserRole.Coach when MyClub is { } club => BoardMember.SpokesmanOf(club).Title,
        PVXUser.UserRole.Chairman => "Advisor",
        PVXUser.UserRole.Coach => "Director of Football",
        _ => "The Board",
    };

    /// <summary>Somebody of the user's club; the club itself where there is nobody.</summary>
    public static Phrase GetFromMyClubAddress(Staff? sender) => sender is null ? GetFromMyClubAddress() : Phrase.Plain(sender._name);

    public static void HardReset()
    {
        _mailBox = [];
        _pendingMail = [];
        MailBoxUpdated = null;
    }

    /// <summary>What is only told does not stop the days when they soon do so anyway.</summary>
    private static bool CanWait(Mail mail) => TickerTapeList.IsStopSoon && IsStillToBeTold(mail);

    /// <summary>It is of use in a few days as well, and stays until then. Internationals may be back before the next match.</summary>
    private static bool IsStillToBeTold(Mail mail) => Visitor.IsOne(mail) && mail._mailType is not (Mail.MailType.TransferWindowClosing
        or Mail.MailType.BoardContractsExpiring or Mail.MailType.InternationalCallups or Mail.MailType.InternationalCallupsU21);

    private static void Deliver(Mail mail)
    {
        // From the day on which it arrives the price stands.
        if (mail._mailType == Mail.MailType.LoanToBuy && mail.GetPlayer() is { _currentClub: { } owner } player && owner == mail.GetClub())
            new Bid(SigningDecisions.GetPriceAfterLoan(mail, player)).WriteTo(mail);
        _mailBox.Add(mail);
        MailArrived?.Invoke();
    }
}
