using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A label on a string: hanging down with its hole on top, or lying with its hole at the left.</summary>
internal sealed class LuggageTag : Column
{
    public const float Cut = 34;
    private const float hole = 13;

    private static readonly Color card = Color.Hex(0xEDDCB2), eyelet = Color.Hex(0xC9713A), cord = Color.Hex(0x8B6442);

    private readonly bool hangs;

    public LuggageTag(bool hangs, float gap = 0) : base(gap: gap, padding: hangs ? new Sides(20, 48, 20, 20) : new Sides(58, 18, 18, 18))
    {
        this.hangs = hangs;
        Theme = Theme.Paper;
    }

    protected override float Bleed => 64;

    protected override void Paint(Canvas canvas, Rect box)
    {
        var (w, h) = (box.Width, box.Height);
        canvas.FillShape(hangs
            ? Shape.Polygon(new Vector2(Cut, 0), new(w - Cut, 0), new(w, Cut), new(w, h), new(0, h), new(0, Cut))
            : Shape.Polygon(new Vector2(Cut, 0), new(w, 0), new(w, h), new(Cut, h), new(0, h - Cut), new(0, Cut)), card);
        var place = hangs ? new Vector2(w / 2, 26) : new(28, h / 2);
        canvas.Disc(place, hole, eyelet);
        canvas.Disc(place, hole / 2, Palette.Sheet);
        canvas.Save();
        canvas.Move(place.X, place.Y);
        canvas.StrokeShape(Shape.Svg(hangs ? "M0 0c8-24-9-42 0-68" : "M0 0c-22-20-40 34-64 12"), cord, 3);
        canvas.Restore();
    }
}
