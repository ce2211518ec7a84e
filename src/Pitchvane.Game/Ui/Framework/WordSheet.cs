namespace Pitchvane.Game;

/// <summary>What lies open below a yellow word.</summary>
internal sealed class WordSheet : ScrollArea
{
    private const float rowHeight = 42;

    public WordSheet() : base(grow: 0) => (Corner, Theme) = (4, Theme.Paper);

    protected override float Bleed => 20;

    /// <summary>One of a few, as a list that falls shut.</summary>
    public static Element Of<T>(IEnumerable<T> options, Predicate<T> isChosen, Func<T, string> nameOf, Action<T> choose) => new Column
    {
        options.Select(x => new Choice(nameOf(x), isChosen(x), () =>
        {
            Ui.CloseList();
            choose(x);
        })),
    };

    /// <summary>From here to there, while the sentence follows.</summary>
    public static Element Range(float least, float most, (float From, float To) now, (string From, string To) ends,
        Action<float, float> changed) => new Column(gap: 4, padding: (16, 20), width: 300)
    {
        new RangeSlider(least, most, Math.Clamp(now.From, least, most), Math.Clamp(now.To, least, most), changed),
        new Row(justify: Justify.Between) { new Text(ends.From, Font.Text14).Soft(), new Text(ends.To, Font.Text14).Soft() },
    };

    /// <summary>The keyboard begins with what is chosen now.</summary>
    public void ShowChosen()
    {
        Ui.Layout();
        if (Find<Choice>(x => x.IsChosen) is not { } chosen) return;
        Reveal(chosen);
        Ui.Focus = chosen;
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Shadow(box, Corner);
        canvas.Fill(box, Colours.Sheet, Corner);
    }

    protected override void PaintOver(Canvas canvas, Rect box)
    {
        base.PaintOver(canvas, box);
        canvas.Frame(box, Colours.Rule, 1, Corner);
        canvas.Fill(new(0, 0, box.Width, 2), OpenWord.Yellow);
    }

    private sealed class Choice : Tile
    {
        public Choice(string name, bool isChosen, Action choose) : base(choose, gap: 16, padding: (0, 14), height: rowHeight)
        {
            IsChosen = isChosen;
            Add(new Text(name, isChosen ? Font.Bold15 : Font.Text15).Grow());
            if (isChosen) Add(new Icon("check", 18));
            Add(new Line().At(0, rowHeight - 1, 0));
            if (isChosen) (Background, Theme) = (Palette.Ink, Theme.On(Palette.Ink));
        }

        public bool IsChosen { get; }
    }
}
