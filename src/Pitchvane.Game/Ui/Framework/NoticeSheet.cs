namespace Pitchvane.Game;

/// <summary>What a scene's notice says, on a small sheet over everything else. It locks nothing.</summary>
public sealed class NoticeSheet : Row
{
    private const float SlideTime = 0.2f, Edge = 24, Above = 12;

    /// <summary>Whatever is this low and this wide at the foot of the window is a bar.</summary>
    private const float HighestBar = 130, NarrowestBar = 0.6f;
    private const int MostBars = 2, Places = 12, Rows = 6;

    private readonly NotificationPopUp notice;
    private readonly Text titleText = new(Font.Bold17, lines: 2), messageText = new(Font.Text15, lines: 2);

    public NoticeSheet(NotificationPopUp notice) : base(gap: 16, padding: (10, 20), fill: Palette.Ink)
    {
        this.notice = notice;
        Theme = Theme.On(Palette.Ink);
        this.Corner(4).Frame(Palette.Lime, 1.5f).Most(width: 560);
        Add([new Icon("bell", color: Palette.Lime), new Column { titleText, messageText }]);
    }

    public void Update()
    {
        (titleText.Value, messageText.Value, messageText.Visible) = (notice.Title, notice.Message, notice.Message.Length > 0);
        if (!notice.IsShown)
        {
            Remove();
            return;
        }
        var isNew = Parent is null;
        if (isNew) Ui.Top.Add(this);
        Stand();
        if (isNew) Motion.Start(SlideTime, x => Offset = new(0, 12 * (1 - x)));
    }

    /// <summary>Above the bars at the foot, wherever it hides the least, and rather low than high.</summary>
    private void Stand()
    {
        this.At(left: 0, top: 0);
        Ui.Layout();
        var (size, foot) = (Bounds, Ui.Size.Y);
        var isMoment = Ui.Root.Find<MatchMoment>(x => x.IsPlaying) is not null;
        var most = isMoment ? 1 : MostBars;
        for (var i = 0; i < most && Ui.Root.Find<Element>(x => IsBar(x, foot)) is { } bar; i++) foot = bar.InWindow.Y;
        if (isMoment) // it hides the match, and has nobody below its words
        {
            this.At(left: Edge, top: foot - Above - size.Height);
            return;
        }
        var band = new Rect(0, foot - Rows * (Above + size.Height), Ui.Size.X, Rows * (Above + size.Height));
        List<Rect> things = [];
        Ui.Root.Find<Element>(x =>
        {
            if (Seen(x) is { } box && box.Touches(band)) things.Add(box);
            return false;
        });
        var first = Edge + (Ui.IsUpright ? 0 : Ui.Root.Find<NavigationBar>(x => x.IsShown)?.Bounds.Width ?? 0);
        var last = band.Width - Edge - size.Width;
        var places = from row in Enumerable.Range(1, Rows)
                     from x in Enumerable.Range(0, Places)
                     select size.Move(last - (last - first) * x / (Places - 1), foot - row * (Above + size.Height));
        var best = places.MinBy(x => things.Sum(y => x.Intersect(y) is var hidden ? hidden.Width * hidden.Height : 0));
        this.At(left: best.X, top: best.Y);
    }

    /// <summary>What one looks at: words, buttons, and of people their faces.</summary>
    private static Rect? Seen(Element element) => !element.IsShown ? null : element switch
    {
        StillFigure man => man.Face,
        StandingFigure { Avatar.Position: null } man => man.Face,
        Text { Value.Length: > 0 } or Portrait or Locker or Control and not ScrollArea => element.InWindow,
        _ => null,
    };

    private static bool IsBar(Element element, float foot) => element.IsShown && element.InWindow is var box
        && MathF.Abs(box.Bottom - foot) < 1 && box.Height is > 1 and <= HighestBar && box.Width >= Ui.Size.X * NarrowestBar;
}
