using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The backs of their heads, and their flashes.</summary>
internal static class Photographers
{
    private static readonly Color glow = Color.Hex(0xF6CF5C);

    /// <summary>From the left in parts of the width, from the foot, and how large.</summary>
    private static readonly (float X, float Y, float Size)[] heads =
        [(0.04f, 70, 58), (0.2f, 40, 48), (0.34f, 24, 42), (0.66f, 26, 44), (0.82f, 44, 50), (0.95f, 66, 56)];

    private static readonly (float X, float Y, float Size)[] flashes = [(0.13f, 150, 48), (0.29f, 96, 30), (0.88f, 150, 56)];

    public static void Paint(Canvas canvas, Rect box)
    {
        var scale = Math.Clamp(box.Width / 1440, 0.55f, 1.2f);
        canvas.Save();
        canvas.Move(0, box.Height);
        canvas.Scale(scale);
        var width = box.Width / scale;
        foreach (var (x, y, size) in flashes)
        {
            var middle = new Vector2(width * x, -y);
            canvas.FillShape(Star(middle, size), glow);
            canvas.FillShape(Star(middle, size * 0.7f), Color.White);
            canvas.Fill(Rect.Around(middle + new Vector2(0, size * 0.8f), 72, 44), Palette.Night, 6);
            canvas.Fill(Rect.Around(middle + new Vector2(0, size * 0.8f + 90), 26, 150), Palette.Night, 10);
        }
        foreach (var (x, y, size) in heads)
        {
            var middle = new Vector2(width * x, -y);
            canvas.Disc(middle, size, Palette.Night);
            canvas.Fill(Rect.Around(middle + new Vector2(0, size * 1.7f), size * 3.2f, size * 1.6f), Palette.Night, size * 0.7f);
        }
        canvas.Restore();
    }

    private static Shape Star(Vector2 middle, float size)
    {
        var corners = new Vector2[20];
        for (var i = 0; i < corners.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 10);
            corners[i] = middle + new Vector2(cos, sin) * size * (i % 2 == 0 ? 1 : 0.5f);
        }
        return Shape.Polygon(corners);
    }
}
