using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A brass plate on a table, with the name of whoever sits behind it.</summary>
internal sealed class NamePlate : Element
{
    private static readonly Color brass = Color.Hex(0xD9B04A), shine = Color.Hex(0xF0D080);

    private readonly TextBlock name;

    public NamePlate(string name)
    {
        this.name = TextBlock.Set([new(name)], Font.Head22);
        Height = 52;
    }

    protected override float ContentWidth() => name.Width + 72;

    protected override void Paint(Canvas canvas, Rect box)
    {
        var w = box.Width;
        canvas.FillShape(Shape.Polygon(new Vector2(12, 0), new(w - 12, 0), new(w, 52), new(0, 52)), Palette.Ink);
        canvas.FillShape(Shape.Polygon(new Vector2(19, 6), new(w - 19, 6), new(w - 10, 46), new(10, 46)), brass);
        canvas.FillShape(Shape.Polygon(new Vector2(19, 6), new(w - 19, 6), new(w - 18, 11), new(18, 11)), shine);
        canvas.Write(name, new(0, 14, w, 24), Palette.Ink, TextAlign.Centre);
    }
}
