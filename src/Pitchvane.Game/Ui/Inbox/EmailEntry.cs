namespace Pitchvane.Game;

/// <summary>One mail in the list: who writes about what, and until when he wants an answer.</summary>
public sealed class EmailEntry : Tile
{
    public const float Tall = 62, TallAsking = 76;

    private readonly Action<Mail> deleted;

    public EmailEntry(Mail mail, int index, Action<Mail> pressed, Action<Mail> deleted)
        : base(() => pressed(mail), gap: 12, padding: (0, 16), height: IsAsking(mail) ? TallAsking : Tall)
    {
        (Mail, Index, this.deleted) = (mail, index, deleted);
        var (isAsking, isNew) = (IsAsking(mail), mail.IsUnread());
        Add(Face(mail, isAsking ? 52 : 44));
        Add(new Column(grow: 1)
        {
            new Text(mail.GetHeader(), isAsking ? Font.Bold17 : isNew ? Font.Bold15 : Font.Text15, lines: isAsking ? 2 : 1)
            { IsName = true },
            new Label(mail._sender, Font.Text14).Soft(),
        });
        Add(isAsking ? Deadline.Plate(mail) : new Column(gap: 2, align: Align.End)
        {
            new Text(Locale.ShortDate(mail._appearDate), Font.Text14).Soft(),
            MailManager.IsFinished(mail)
                ? new Button("", Delete, ButtonStyle.Quiet, "delete", ButtonSize.Small).Size(28, 24).Tip(Texts.Get("Delete"))
                : new Drawing((canvas, box) => canvas.Disc(box.Centre, 4.5f, Accent)).Size(28, 24),
        });
        Add(new Line().At(0, (isAsking ? TallAsking : Tall) - 1, 0));
    }

    public Mail Mail { get; }

    /// <summary>In the list, from the top.</summary>
    public int Index { get; }

    /// <summary>The club's colour, where it can be told from the paper.</summary>
    private static Color Accent => Palette.ClubOnPaper;

    /// <summary>Something comes of the answer. All others only tell something.</summary>
    public static bool IsAsking(Mail mail) => mail.IsOpen && !Letter.Of(mail).OnlyTells;

    public static Element Face(Mail mail, float size)
    {
        if (mail.Writer is not { } writer)
            return new Row(justify: Justify.Centre, fill: HomeCards.FaceGround) { new Icon("mail", size / 2) }.Size(size, size).Corner(4);
        var face = new Portrait(size);
        face.Avatar.Show(writer);
        return face.Fill(HomeCards.FaceGround).Corner(4).Clip();
    }

    protected override bool KeyDown(Key key)
    {
        if (!Keys.IsDelete(key)) return false;
        Delete();
        return true;
    }

    /// <summary>What is unread or wants something cannot be thrown away.</summary>
    private void Delete()
    {
        if (MailManager.IsFinished(Mail)) deleted(Mail);
    }
}
