namespace Pitchvane.Engine;

/// <summary>A short word or a figure on a coloured plate: a rating, a position, a letter of the form.</summary>
public class Plate : Element
{
    public Plate(string text, Color color, Font? font = null, float width = 32, float height = 24)
    {
        (Flow, Align, Justify, Padding) = (Flow.Row, Align.Centre, Justify.Centre, (0, 5));
        (MinWidth, Height, Corner, Background) = (width, height, 3, color);
        Add(Words = new Text(text, (font ?? Font.Head17).AsWritten));
    }

    public Text Words { get; }

    protected internal override bool Hugs => true;

    /// <summary>What it is painted in; its own colour unless that is too loud.</summary>
    protected virtual Color? Painted => Background;

    /// <summary>White, but for words too small to be read like that.</summary>
    protected internal override Color TextColor =>
        Painted is { } ground && (ground == Color.White || Words.Font.Size < 15) ? Palette.TextOn(ground) : Color.White;

    protected override void Paint(Canvas canvas, Rect box)
    {
        if (Painted is { } ground) canvas.Fill(box, ground, Corner);
    }
}

/// <summary>A thin line between things, across a column or down a row.</summary>
public sealed class Line : Element
{
    public Line(Sides margin = default, Color? color = null) => (Margin, MinWidth, MinHeight, Background) = (margin, 1, 1, color);

    protected internal override bool Hugs => false;

    protected override void Paint(Canvas canvas, Rect box) => canvas.Fill(box, Background ?? Colours.Rule);
}
