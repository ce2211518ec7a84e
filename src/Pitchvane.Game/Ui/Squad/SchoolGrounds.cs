namespace Pitchvane.Game;

/// <summary>The hills and the meadow behind a school photograph.</summary>
internal static class SchoolGrounds
{
    private const float wide = 1374;

    public static readonly Color Wood = Color.Hex(0x7A5233);

    private static readonly Color sky = Color.Hex(0xBFDCE8), meadow = Color.Hex(0x2B8055);
    private static readonly (Shape Shape, Color Color)[] hills =
    [
        (Shape.Svg("M0 96c40-34 90-30 120-8 30-40 100-44 140-4 40-30 100-26 130 6 40-40 120-36 150 4 30-30 90-30 130 0 40-44 120-40 160 0 "
            + "40-34 100-30 130 4 40-40 110-36 150 0 40-30 100-26 134 4 40-34 90-26 130 10v200H0z"), Color.Hex(0x3F7F5C)),
        (Shape.Svg("M0 140h1374v100H0z"), Color.Hex(0x2F6A4B)),
    ];

    public static void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box, sky);
        canvas.Save();
        canvas.Scale(Math.Max(1, box.Width / wide), box.Height / 474);
        foreach (var (shape, color) in hills) canvas.FillShape(shape, color);
        canvas.Restore();
        canvas.Fill(new(0, box.Height / 2, box.Width, box.Height / 2), meadow);
    }
}
