using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Slanted strokes that come round again; all of them are one shape.</summary>
public static class Rain
{
    private const float again = 0.7f, slant = 0.12f, thick = 1.6f;

    private static readonly ShapeBuilder shape = new();

    public static void Paint(Canvas canvas, Rect box, int drops, float time, Color colour)
    {
        var random = new RandomSource(drops);
        for (var i = 0; i < drops; i++)
        {
            var (x, length) = (random.Next(0f, box.Width + 120), random.Next(16f, 38f));
            var y = (random.Next(0f, 1f) + time / again) % 1 * (box.Height + 80) - 40;
            if (y < 0 || y + length > box.Height) continue;
            var from = new Vector2(box.X + x - y * slant, box.Y + y);
            var to = from + new Vector2(-length * slant, length);
            shape.Add([from, from + new Vector2(thick, 0), to + new Vector2(thick, 0), to]);
        }
        canvas.FillShape(shape, colour);
    }
}
