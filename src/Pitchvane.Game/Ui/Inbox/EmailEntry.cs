namespace Pitchvane.Game;

/// <summary>One mail in the list: who writes about what, and whether it still wants something.</summary>
public sealed class EmailEntry : Tile
{
    public const float Tall = 62;

    private readonly Action<Mail> deleted;

    public EmailEntry(Mail mail, int index, Action<Mail> pressed, Action<Mail> deleted)
        : base(() => pressed(mail), gap: 14, padding: new Sides(18, 0, 18, 0), height: Tall)
    {
        (Mail, Index, this.deleted) = (mail, index, deleted);
        var isNew = mail.IsUnread();
        Add(new Icon(isNew ? "mail" : "mail-read", 24, isNew ? Accent : Palette.InkFaint));
        Add(new Column(grow: 1)
        {
            new Text(mail.GetHeader(), isNew ? Font.Bold17 : Font.Text17), new Label(mail._sender, Font.Text14).Soft(),
        });
        Add(new Column(gap: 1, align: Align.End)
        {
            new Text(Locale.ShortDate(mail._appearDate), Font.Text14).Soft(),
            MailManager.IsFinished(mail)
                ? new Button("", Delete, ButtonStyle.Quiet, "delete", ButtonSize.Small).Size(28, 24).Tip(Texts.Get("Delete"))
                : mail._requiresAction == Mail.Done ? new Element().Height(24)
                : Marker(mail._requiresAction == Mail.WantsAttention ? "UI_ReadThis" : "UI_AnswerThis"),
        });
        Add(new Line().At(0, Tall - 1, 0));
    }

    public Mail Mail { get; }

    /// <summary>In the list, from the top.</summary>
    public int Index { get; }

    /// <summary>The club's colour, where it can be told from the paper.</summary>
    private static Color Accent => Palette.ClubOnPaper;

    protected override bool KeyDown(Key key)
    {
        if (key != Key.Delete) return false;
        Delete();
        return true;
    }

    /// <summary>What is unread or wants something cannot be thrown away.</summary>
    private void Delete()
    {
        if (MailManager.IsFinished(Mail)) deleted(Mail);
    }

    private static Label Marker(Phrase caption) =>
        new Label(caption, Font.Bold14, Palette.Ink).Padding((0, 8)).Height(22).Fill(Color.Hex(0xF3C13A)).Corner(3);
}
