using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The club's best man stands for all of it; a light for each row of the club's health lies where it hurts.</summary>
internal sealed class Scanner : Layers
{
    private const float above = 26, units = 985, grid = 40;

    /// <summary>By row, in units of his body: who leads him sits in his head, money in his pocket, football in his boots.</summary>
    private static readonly Vector2[] places =
    [
        new(128, 196), new(66, 66), new(226, 528), new(100, 420), new(160, 332), new(134, 404), new(82, 742), new(168, 800), new(178, 944),
        new(166, 262), new(84, 560), new(222, 306), new(172, 44),
    ];

    private static readonly Color glass = Color.Hex(0x12382F), wire = Color.Hex(0x1C4A3E), frame = Palette.Ink;

    private readonly StandingFigure body = new() { Units = units, Top = above };

    public Scanner()
    {
        Add(new Drawing(PaintGlass));
        Add(body.At(0, 0, 0, 0));
    }

    public void Show(Player? star)
    {
        if (star is not null) body.Avatar.Show(Person.Of(star));
    }

    /// <summary>How far down his body it lies.</summary>
    public static float HeightOf(int row) => places[row].Y;

    /// <summary>Where a row's light is, in the scanner.</summary>
    public Vector2 PlaceOf(int row)
    {
        var unit = (Bounds.Height - above) / units;
        return new(Bounds.Width / 2 + (places[row].X - BodyShape.Middle) * unit, above + (places[row].Y - BodyShape.Hair) * unit);
    }

    private static void PaintGlass(Canvas canvas, Rect box)
    {
        canvas.Fill(box, frame);
        var inside = box.Shrink(12);
        canvas.Fill(inside, glass);
        for (var y = inside.Y + grid; y < inside.Bottom; y += grid) canvas.Line(inside.X + 14, y, inside.Right - 14, y, wire, 1.5f);
        for (var x = inside.X + grid; x < inside.Right; x += grid) canvas.Line(x, inside.Y + 14, x, inside.Bottom - 14, wire, 1.5f);
        var beam = box.Height * 0.7f;
        canvas.Fill(inside with { Y = beam - 54, Height = 54 }, Palette.Lime.Fade(0.12f));
        canvas.Fill(inside with { Y = beam, Height = 4 }, Palette.Lime);
    }
}
