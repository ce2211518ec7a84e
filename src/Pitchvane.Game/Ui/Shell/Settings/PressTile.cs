namespace Pitchvane.Game;

/// <summary>A choice whose whole face is the button. What is chosen is dark.</summary>
internal sealed class PressTile : Tile
{
    private static readonly Color edge = Color.Hex(0xCFC5AF);
    private readonly Color frame;

    /// <param name="frame">For what must not be pressed in passing.</param>
    public PressTile(Action? pressed, Color? frame = null) : base(pressed)
    {
        (Flow, Align, Justify, Gap, Padding, Corner) = (Flow.Column, Align.Centre, Justify.Centre, 6, (4, 6), 4);
        this.frame = frame ?? edge;
    }

    public PressTile(Action? pressed, Element picture, Phrase caption) : this(pressed)
    {
        Add(picture);
        Add(Caption(caption));
    }

    /// <summary>In the middle, and on two lines rather than smaller.</summary>
    public static Label Caption(Phrase caption, Font? font = null, Color? color = null) =>
        new Label(caption, font ?? Font.Bold15, color, TextAlign.Centre, lines: 2).With(x => x.Width = Length.Part(1));

    public PressTile Choose(bool isChosen)
    {
        (Selected, Theme) = (isChosen, isChosen ? Theme.On(Palette.Ink) : Theme.On(Palette.Sheet));
        return this;
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box, Selected ? Palette.Ink : Palette.Sheet, Corner);
        if (!Selected) canvas.Frame(box, frame, 1, Corner);
        if (IsActive && (IsHovered || IsPressed)) canvas.Fill(box, Colours.Text.Fade(IsPressed ? 0.14f : 0.07f), Corner);
    }
}

/// <summary>Tiles of the same size side by side, one of them chosen.</summary>
internal sealed class TileChoice : Row
{
    private readonly Action<int> chosen;

    public TileChoice(Action<int> chosen, params ReadOnlySpan<(Element Picture, Phrase Caption)> options)
        : base(gap: 8, align: Align.Stretch)
    {
        this.chosen = chosen;
        foreach (var (picture, caption) in options)
        {
            var index = Children.Count;
            Add(new PressTile(() => Choose(index), picture, caption).Part(1));
        }
    }

    public int Selected
    {
        set
        {
            foreach (var (index, tile) in Children.OfType<PressTile>().Index()) tile.Choose(index == value);
        }
    }

    private void Choose(int index)
    {
        Selected = index;
        chosen(index);
    }
}
