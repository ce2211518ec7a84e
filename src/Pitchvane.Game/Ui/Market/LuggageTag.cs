using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A label on a string, with its hole at the left.</summary>
internal sealed class LuggageTag : Column
{
    private const float cut = 34, hole = 13;

    private static readonly Color card = Color.Hex(0xEDDCB2), eyelet = Color.Hex(0xC9713A), cord = Color.Hex(0x8B6442);

    public LuggageTag(float gap = 0) : base(gap: gap, padding: new Sides(58, 18, 18, 18)) => Theme = Theme.Paper;

    protected override float Bleed => 64;

    protected override void Paint(Canvas canvas, Rect box)
    {
        var (w, h) = (box.Width, box.Height);
        canvas.FillShape(Shape.Polygon(new Vector2(cut, 0), new(w, 0), new(w, h), new(cut, h), new(0, h - cut), new(0, cut)), card);
        var place = new Vector2(28, h / 2);
        canvas.Disc(place, hole, eyelet);
        canvas.Disc(place, hole / 2, Palette.Sheet);
        canvas.Save();
        canvas.Move(place.X, place.Y);
        canvas.StrokeShape(Shape.Svg("M0 0c-22-20-40 34-64 12"), cord, 3);
        canvas.Restore();
    }
}
