namespace Pitchvane.Game;

/// <summary>The news of the day, a few at a time: the next ones stand there when these have been read, and nothing has to move.</summary>
public sealed class NewsBar : Row
{
    public const float Tall = 36;

    private const float readingTime = 8, besideHeadline = 96;
    private const string gap = "     •     ";

    private readonly Text line = new(Font.Text15), headline = new(Font.Bold15);
    private readonly Tile paper;
    private IReadOnlyList<string> news = [];

    /// <summary>The first that has not been shown yet.</summary>
    private int upcoming;

    private float shown;

    /// <summary>It lies there for whoever wants to read it.</summary>
    private Newspaper? page;

    /// <param name="more">Where there is more to read.</param>
    public NewsBar(Action? more = null) : this("UI_NewsBar", Color.Hex(0xF3C13A), more) { }

    public NewsBar(Phrase caption, Color colour, Action? more = null) : base(gap: 18, height: Tall, fill: Palette.Ink)
    {
        Theme = Theme.On(Palette.Ink);
        Add(new Tile(more, gap: 4, padding: (0, 14), height: Tall) { new Label(caption, Font.Head17),
            more is null ? null : new Icon("chevron-right", 16) }.Fill(colour).In(Theme.On(colour)));
        Add(paper = new Tile(Read, gap: 8, padding: (0, 14), height: Tall)
        {
            new Icon("newspaper", 18), headline, new Icon("chevron-right", 16),
        }.Fill(Palette.SheetAlt).In(Theme.Paper));
        (paper.Visible, headline.Visible) = (false, !Ui.IsUpright);
        Add(line.Grow());
    }

    protected override void Entered() => Margin = new(Left: -BasePanel.LeftOf(this));

    /// <summary>In an upright window its headline is one of the news.</summary>
    public void Lay(Newspaper? front)
    {
        if (front == page) return;
        page = front;
        headline.Value = page?.GetHeadlineText() ?? "";
        paper.Visible = headline.Value.Length > 0;
        news = []; // it has other room
    }

    public void Show(IReadOnlyList<string> today)
    {
        if (paper.Visible && Ui.IsUpright) today = [headline.Value, .. today];
        if (today.Count == 0) today = [paper.Visible ? "" : Texts.Get("UI_QuietDay")];
        if (news.SequenceEqual(today)) return;
        (news, upcoming, shown) = (today, 0, 0);
        line.Value = TakeFew();
    }

    public void Move(float seconds)
    {
        shown += seconds;
        if (shown < readingTime || !Visible || Ui.IsLeftAlone) return;
        shown = 0;
        line.Value = TakeFew();
    }

    private void Read()
    {
        if (page?.Take() is { } taken) PanelManager.Get<Newspaper_Panel>()?.Show(taken);
        Lay(Newspaper.AtHome);
    }

    /// <summary>As many as fit, and from the last on to the first again.</summary>
    private string TakeFew()
    {
        if (news.Count == 0) return "";
        if (upcoming >= news.Count) upcoming = 0;
        var few = news[upcoming++];
        var room = Ui.Size.X - 140;
        if (paper.Visible) room -= besideHeadline + (headline.Visible ? TextBlock.Set(headline.Value, headline.Font).Width : 0);
        while (upcoming < news.Count)
        {
            var more = few + gap + news[upcoming];
            if (TextBlock.Set(more, line.Font).Width > room) break;
            few = more;
            upcoming++;
        }
        return few;
    }
}
