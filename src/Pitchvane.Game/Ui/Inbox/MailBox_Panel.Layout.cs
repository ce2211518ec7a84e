namespace Pitchvane.Game;

public sealed partial class MailBox_Panel
{
    private Page page = null!;
    private Card list = null!, sheet = null!, empty = null!;
    private Text count = null!;
    private Button clearMailBtn = null!;
    private RowList<Mail> rows = null!;
    private MailDisplay_Panel mailDisplay = null!;

    protected override Element Layout()
    {
        list = new Card(padding: 0, gap: 0, width: Ui.IsUpright ? Length.Auto : Length.Part(0.33f), grow: Ui.IsUpright ? 1 : 0)
        {
            new Row(gap: 8, padding: new Sides(18, 0, 8, 0), height: 56, fill: Palette.SheetAlt)
            {
                (count = new Text(Font.Text15)).Soft().Grow(),
                (clearMailBtn = new Button("UI_ClearSettled", OnClearMail, ButtonStyle.Quiet, "delete", ButtonSize.Small)),
            },
            new Line(),
            (rows = new RowList<Mail>(EmailEntry.Tall,
                (x, i) => new EmailEntry(x, i, SetMail, DeleteMail) { Selected = x == reading && !Ui.IsUpright })),
        };
        sheet = new Card(padding: 0, gap: 0, grow: 1) { (mailDisplay = new MailDisplay_Panel(MailSettled)).Grow() };
        empty = new Card(grow: 1) { new EmptyNote("mail-read", "UI_NoMailText", "UI_NoMail") };
        return page = new Page("UI_Inbox", GoBack) { list, sheet, empty };
    }

    /// <summary>The reader first, since what it opens looks different in the list.</summary>
    private void ShowMail()
    {
        var isRead = reading is not null && (!Ui.IsUpright || isReaderInFront);
        mailDisplay.SetMail(isRead ? reading : null);
        (list.Visible, sheet.Visible, empty.Visible) = (mails.Count > 0 && !IsListCovered, isRead, mails.Count == 0);
        var toAnswer = mails.Count(x => x._requiresAction != Mail.Done);
        page.Band.Note.Value = toAnswer == 0 ? "" : Texts.Get("UI_LettersToAnswer", toAnswer);
        count.Value = Texts.Get("UI_LettersUnread", mails.Count, mails.Count(x => x.IsUnread()));
        clearMailBtn.Visible = MailManager.AreThereEmailsToClear();
        ShowRows();
    }

    /// <summary>The keyboard stays where it was, or goes to the mail that is being read.</summary>
    private void ShowRows()
    {
        var before = Ui.Focus is null ? null : rows.Find<EmailEntry>(x => x.Contains(Ui.Focus));
        rows.Items = mails;
        if (!list.Visible) return;
        var focused = before is null ? reading! : mails.Contains(before.Mail) ? before.Mail : MailAt(before.Index)!;
        rows.Reveal(mails.IndexOf(focused));
        Ui.Focus ??= rows.Find<EmailEntry>(x => x.Mail == focused);
    }
}
