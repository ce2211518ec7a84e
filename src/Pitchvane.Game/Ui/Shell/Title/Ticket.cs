namespace Pitchvane.Game;

/// <summary>
/// A seat at the ground, which is what a save slot looks like: a stub to the left, the rest to the right of the tear line.
/// A free seat is only outlined.
/// </summary>
internal sealed class Ticket : Element
{
    private const float Notch = 10, Tall = 188;

    private static readonly Color sheet = Palette.Sheet, freeSheet = Palette.PitchDeep, freeLine = Color.Hex(0x5F8573);
    private static readonly Font figure = new(Face.Condensed, 152, 152, Tabular: false);

    private readonly float stubWidth;
    private readonly string? number;
    private readonly Cloth? cloth;
    private Shape? shape;
    private Rect shapeBox;

    /// <param name="cloth">The stub is cut from it; none for a free seat.</param>
    /// <param name="number">Printed large behind the words.</param>
    public Ticket(Element stub, Element body, float stubWidth, Cloth? cloth = null, string? number = null)
    {
        (this.stubWidth, this.cloth, this.number) = (stubWidth, cloth, number);
        (Flow, Height, Theme) = (Flow.Row, Tall, cloth is null ? Theme.Night : Theme.Paper);
        Add(new Column(align: Align.Centre, justify: Justify.Centre, width: stubWidth) { stub }.With(x => x.Shrink = 0));
        Add(body.Grow());
    }

    protected override bool IsSolid => true;

    protected override void Paint(Canvas canvas, Rect box)
    {
        if (shape is null || shapeBox != box) (shape, shapeBox) = (Outline(box.Width, box.Height), box);
        canvas.FillShape(shape, cloth is null ? freeSheet : sheet);
        if (cloth is { } club)
        {
            canvas.Save();
            canvas.Clip(shape);
            club.Draw(canvas, new(0, 0, stubWidth, box.Height), isUnderWords: true);
            if (number is not null)
                canvas.Write(number, new(0, -4, box.Width - 24, figure.LineHeight), figure, Color.Hex(0xEFE7D6), TextAlign.Right);
            canvas.Restore();
        }
        else canvas.Dash(shape, freeLine, 2, 7, 6);
        canvas.Dash(Shape.Polyline(new(stubWidth, 16), new(stubWidth, box.Height - 14)),
            cloth is null ? freeLine : Palette.Rule, 2, 2, 7, round: false);
    }

    /// <summary>Half a hole above and below the tear line.</summary>
    private Shape Outline(float w, float h)
    {
        const float R = 4;
        var (from, to) = (stubWidth - Notch, stubWidth + Notch);
        return Shape.Svg($"M{R} 0H{from}A{Notch} {Notch} 0 0 0 {to} 0H{w - R}A{R} {R} 0 0 1 {w} {R}V{h - R}A{R} {R} 0 0 1 {w - R} {h}"
            + $"H{to}A{Notch} {Notch} 0 0 0 {from} {h}H{R}A{R} {R} 0 0 1 0 {h - R}V{R}A{R} {R} 0 0 1 {R} 0z");
    }
}
