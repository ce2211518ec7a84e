using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A photographer's flash: at once at its brightest, then shut.</summary>
public static class Flash
{
    private const float lasts = 0.16f;
    private const int points = 9;

    private static readonly (float Size, Color Colour)[] stars =
        [(1.55f, Color.Hex(0xF8D364)), (1.12f, Color.Hex(0xFFF1B8)), (0.72f, Color.White)];

    /// <param name="moments">When it goes off, in seconds.</param>
    public static void Paint(Canvas canvas, Vector2 at, float size, float time, params ReadOnlySpan<float> moments)
    {
        foreach (var moment in moments)
            if (time >= moment && time < moment + lasts) Paint(canvas, at, size * (1 - 0.45f * (time - moment) / lasts));
    }

    public static void Paint(Canvas canvas, Vector2 at, float size)
    {
        foreach (var (larger, colour) in stars) canvas.FillShape(Star(at, size * larger), colour);
    }

    private static Shape Star(Vector2 at, float size) => Shape.Polygon([.. Enumerable.Range(0, 2 * points).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(MathF.PI * i / points - 0.2f);
        return at + new Vector2(cos, sin) * size * (i % 2 == 1 ? 0.42f : i % 4 == 0 ? 0.72f : 1);
    })]);
}
