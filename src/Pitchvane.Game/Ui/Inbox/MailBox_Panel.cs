namespace Pitchvane.Game;

/// <summary>The user's mail: the list, newest first, and the reader beside it or, in an upright window, over it.</summary>
public sealed partial class MailBox_Panel : BasePanel, IComesByItself
{
    private List<Mail> mails = [];
    private Mail? mailOnLoad, reading;
    private bool isReaderInFront;

    /// <summary>Somebody had to be answered before the days go on; all others have time.</summary>
    private bool isSentToAnswer;

    /// <summary>It is a new day. Whoever cannot wait any longer lays his letter before the user, until he leaves one unanswered.</summary>
    private bool isHeld;

    public Turn Turn => Turn.Letter;

    public bool IsPending => isHeld && PanelManager.Foremost is HomeScreen_Panel && Wish.IsAnyUrgent;

    protected override bool HasPurse => true;

    /// <summary>In an upright window there is a way back from the reader to the list first.</summary>
    protected override bool AllowBackOnEsc => !IsListCovered;

    private bool IsListCovered => Ui.IsUpright && isReaderInFront;

    public void ShowNext() => Destinations.Go(new Way(Destination.Inbox, Mail: Wish.MostUrgent));

    /// <summary>Whoever cannot wait is read first, the next time it comes in.</summary>
    public void SetMailOnLoad(Mail? mail) => mailOnLoad = mail;

    /// <summary>Shows what the mailbox holds now. In place of a mail that is gone, the next one is read.</summary>
    public void RefreshMailbox()
    {
        var place = reading is null ? 0 : mails.IndexOf(reading);
        mails = ReadMailbox();
        if (reading is null || !mails.Contains(reading)) (reading, isReaderInFront) = (MailAt(place), false);
        ShowMail();
    }

    protected override void Created()
    {
        base.Created();
        DateManager.DateChanged += () => isHeld = true;
        HomeScreen_Panel.OnReturnHome += Forget;
        TickerTapePopUp.OnUserDataChange += RefreshIfShown;
    }

    /// <summary>A letter can also be settled in the room to which it leads.</summary>
    internal override void Dismiss(bool calledByManager)
    {
        isHeld = isSentToAnswer && reading is { } last && !(last.WaitsForUser && MailManager.GetMail(unreadOnly: false).Contains(last));
        base.Dismiss(calledByManager);
    }

    protected override void Fill()
    {
        if (mailOnLoad is not null)
            (reading, isReaderInFront, isSentToAnswer, mailOnLoad) = (mailOnLoad, true, Wish.IsUrgent(mailOnLoad), null);
        RefreshMailbox();
    }

    protected override void ActivePanelUpdate()
    {
        if (!IsListCovered || IsTransitioning || !Keys.IsBack || PanelManager.Instance is not { IsPopUpActive: false })
            return;
        Input.Clear();
        GoBack();
    }

    private void GoBack()
    {
        if (!IsListCovered)
        {
            GoToLastPanel();
            return;
        }
        isReaderInFront = false;
        ShowMail();
    }

    private void SetMail(Mail mail)
    {
        (reading, isReaderInFront) = (mail, true);
        ShowMail();
    }

    /// <summary>Next comes what is new or waits; without any, the user is done here.</summary>
    private void MailSettled()
    {
        mails = ReadMailbox();
        (reading, isReaderInFront) = (mails.Find(IsNext), isSentToAnswer);
        if (reading is null) GoToLastPanel();
        else ShowMail();
    }

    private bool IsNext(Mail mail) => isSentToAnswer ? Wish.IsUrgent(mail) : mail.IsUnread() || mail.WaitsForUser;

    private void DeleteMail(Mail mail)
    {
        MailManager.DestroyMail(mail);
        RefreshMailbox();
    }

    private void OnClearMail()
    {
        MailManager.ClearReadAndActionedEmails();
        RefreshMailbox();
    }

    /// <summary>Whoever wants an answer comes first, the most pressing on top; of the others the newest.</summary>
    private static List<Mail> ReadMailbox() =>
    [
        .. MailManager.GetMail(false).Where(x => x._appearDate <= DateManager.gameDate)
            .OrderBy(x => EmailEntry.IsAsking(x) ? x._requiresAction : int.MaxValue)
            .ThenByDescending(x => x._appearDate).ThenByDescending(x => x._mailID),
    ];

    private Mail? MailAt(int place) => mails.Count == 0 ? null : mails[Math.Clamp(place, 0, mails.Count - 1)];

    private void Forget() => (reading, isReaderInFront, isSentToAnswer) = (null, false, false);

    private void RefreshIfShown()
    {
        if (IsShown) RefreshMailbox();
    }
}
