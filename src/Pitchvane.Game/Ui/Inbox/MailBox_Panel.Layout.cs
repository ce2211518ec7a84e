namespace Pitchvane.Game;

public sealed partial class MailBox_Panel
{
    private const float listWidth = 460, mostAsking = 4.4f;

    private TitleBand band = null!;
    private Column page = null!, list = null!, purse = null!;
    private Element sheet = null!, empty = null!, asking = null!;
    private Button clearMailBtn = null!;
    private RowList<Mail> askers = null!, rows = null!;
    private MailDisplay_Panel mailDisplay = null!;

    protected override Element Layout()
    {
        askers = new RowList<Mail>(EmailEntry.TallAsking, Entry, grow: 0);
        rows = new RowList<Mail>(EmailEntry.Tall, (x, i) => Entry(x, i + askers.Items.Count));
        list = new Column(width: Ui.IsUpright ? Length.Auto : Math.Min(listWidth, Ui.Size.X * 0.34f), fill: Palette.Sheet)
        {
            (asking = new Column { Heading("UI_TheyWantAnswer"), askers }),
            Heading("UI_TheyOnlyTell",
                clearMailBtn = new Button("UI_ClearSettled", OnClearMail, ButtonStyle.Quiet, "delete", ButtonSize.Small)),
            rows,
        };
        if (Ui.IsUpright) list.Grow = 1;
        sheet = mailDisplay = new MailDisplay_Panel(MailSettled) { Grow = 1 };
        empty = new EmptyNote(EmptyScenes.Tray, "UI_NoMailText", "UI_NoMail", EmptyNote.To(Destination.Home, "UI_GoHome"));
        return page = new Column(fill: Palette.Paper)
        {
            (band = new TitleBand("UI_Inbox", GoBack)),
            new Row(align: Align.Stretch, grow: 1) { list, sheet, empty }.With(x => x.Basis = 0),
            (purse = new Column { PurseBelow }),
        };
    }

    private EmailEntry Entry(Mail mail, int index) =>
        new(mail, index, SetMail, DeleteMail) { Selected = mail == reading && !Ui.IsUpright };

    private static Row Heading(Phrase title, Button? action = null) => new(padding: new Sides(16, 0, 6, 0), height: 38, fill: Palette.Paper)
    {
        new Label(title, Font.Head20).Grow(), action, new Line().At(0, 37, 0),
    };

    /// <summary>The reader first, since what it opens looks different in the list.</summary>
    private void ShowMail()
    {
        var isRead = reading is not null && (!Ui.IsUpright || isReaderInFront);
        mailDisplay.SetMail(isRead ? reading : null,
            next: mails.Find(x => x != reading && IsNext(x) && EmailEntry.IsAsking(x)));
        (list.Visible, sheet.Visible, empty.Visible) = (mails.Count > 0 && !IsListCovered, isRead, mails.Count == 0);
        purse.Visible = isRead && Letter.Of(reading!).Beside == Letter.Enclosure.EndingContracts;
        var toAnswer = mails.Count(EmailEntry.IsAsking);
        band.Note.Value = toAnswer == 0 ? "" : Texts.Get("UI_LettersToAnswer", toAnswer);
        clearMailBtn.Visible = MailManager.AreThereEmailsToClear();
        ShowRows();
    }

    /// <summary>The keyboard stays where it was, or goes to the mail that is being read.</summary>
    private void ShowRows()
    {
        var before = Ui.Focus is null ? null : list.Find<EmailEntry>(x => x.Contains(Ui.Focus));
        mails = [.. mails.OrderByDescending(EmailEntry.IsAsking)]; // what has been read may want nothing any more
        var count = mails.Count(EmailEntry.IsAsking);
        askers.Items = mails[..count];
        askers.Height = Math.Min(count, mostAsking) * EmailEntry.TallAsking;
        asking.Visible = count > 0;
        rows.Items = mails[count..];
        if (!list.Visible) return;
        var focused = before is null ? reading! : mails.Contains(before.Mail) ? before.Mail : MailAt(before.Index)!;
        var place = mails.IndexOf(focused);
        if (place < count) askers.Reveal(place);
        else rows.Reveal(place - count);
        if (Ui.Focus is null || !page.Contains(Ui.Focus)) Ui.Focus = list.Find<EmailEntry>(x => x.Mail == focused);
    }
}
