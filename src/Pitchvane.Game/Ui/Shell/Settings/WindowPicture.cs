using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The game in a window, as small as a stamp.</summary>
internal static class WindowPicture
{
    private static readonly Color lawn = Color.Hex(0x4F9168), bar = Color.Hex(0x3A443F), card = Color.Hex(0xC9BC9E);

    public static Element Wide(float high) => Draw(high, new(98, 62), PaintWide);

    public static Element Upright(float high) => Draw(high, new(44, 70), PaintUpright);

    /// <summary>It fills the monitor.</summary>
    public static Element Full(float high) => Draw(high, new(106, 68), (canvas, box) =>
    {
        canvas.Fill(new(0, 0, 106, 60), Palette.Ink, 4);
        canvas.Frame(new(0, 0, 106, 60), bar, 1, 4);
        canvas.Fill(new(44, 60, 18, 5), bar);
        canvas.Fill(new(34, 64, 38, 4), bar, 2);
        canvas.Move(4, 4);
        PaintWide(canvas, new(0, 0, 98, 52));
    });

    private static Element Draw(float high, Vector2 size, Action<Canvas, Rect> paint)
    {
        var scale = Math.Min(high, 2 * size.Y) / size.Y;
        return new Drawing((canvas, box) =>
        {
            canvas.Save();
            canvas.Scale(scale);
            paint(canvas, new(0, 0, size.X, size.Y));
            canvas.Restore();
        }).Size(size.X * scale, size.Y * scale);
    }

    private static void PaintWide(Canvas canvas, Rect box)
    {
        canvas.Fill(box, Palette.Paper, 2);
        Fill(0, 0, 1, 0.12f, Palette.Club1);
        Fill(0, 0.12f, 0.08f, 0.88f, bar);
        Fill(0.08f, 0.12f, 0.92f, 0.48f, lawn);
        Fill(0.7f, 0.2f, 0.25f, 0.34f, Palette.Sheet);
        Fill(0.74f, 0.42f, 0.17f, 0.08f, Palette.Lime);
        foreach (var left in (float[])[0.14f, 0.42f, 0.7f]) Fill(left, 0.7f, 0.22f, 0.2f, card);

        void Fill(float x, float y, float width, float height, Color color) =>
            canvas.Fill(new(x * box.Width, y * box.Height, width * box.Width, height * box.Height), color);
    }

    private static void PaintUpright(Canvas canvas, Rect box)
    {
        canvas.Fill(box, Palette.Paper, 2);
        canvas.Fill(new(0, 0, 44, 8), Palette.Club1);
        canvas.Fill(new(0, 8, 44, 21), lawn);
        canvas.Fill(new(4, 33, 36, 14), Palette.Sheet);
        canvas.Fill(new(9, 41, 26, 4), Palette.Lime);
        canvas.Fill(new(4, 50, 36, 10), card);
        canvas.Fill(new(0, 64, 44, 6), bar);
    }
}
