using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// Draws what moves: shapes whose every point is put somewhere else, and limbs made of balls. Light comes from the upper
/// left, always, and makes two tones: a limb is painted in the shade, then once more in the light, thinner and pushed
/// towards it. What is left is the crescent of the portraits.
/// </summary>
internal sealed class FigurePen(Canvas canvas)
{
    internal static readonly Vector2 TowardsLight = new(-0.83f, -0.55f);
    private static readonly ShapeBuilder shape = new();
    private static Vector2[] moved = new Vector2[512];

    public Canvas Canvas => canvas;

    public void Fill(Vector2[][] lines, Func<Vector2, Vector2>? move, Color color)
    {
        if (color.A <= 0 || lines.Length == 0) return;
        Trace(lines, move);
        canvas.FillShape(shape, color);
    }

    /// <summary>What is drawn ends at these lines.</summary>
    public void Inside(Vector2[][] lines, Func<Vector2, Vector2>? move, Action draw)
    {
        canvas.Save();
        Trace(lines, move);
        canvas.Clip(shape);
        draw();
        canvas.Restore();
    }

    /// <param name="thin">How much thinner the lit part is.</param>
    /// <param name="cut">The last ball ends flat like a sleeve, bulging by so much of its radius.</param>
    public void Limb(ReadOnlySpan<Ball> balls, Color lit, Color shade, float thin = 0.2f, float? cut = null)
    {
        Limb(balls, shade, cut);
        Span<Ball> inLight = stackalloc Ball[balls.Length];
        for (var i = 0; i < balls.Length; i++)
        {
            var (at, radius) = balls[i];
            inLight[i] = new(at + new Vector3(TowardsLight * radius * thin, 0), radius * (1.04f - thin));
        }
        Limb(inLight, lit, cut);
    }

    public void Limb(ReadOnlySpan<Ball> balls, Color color, float? cut = null)
    {
        LimbOutline.Trace(shape, balls, cut);
        canvas.FillShape(shape, color);
    }

    /// <summary>A string drawn tight round some balls, in two tones.</summary>
    public void Hull(ReadOnlySpan<Ball> balls, Color lit, Color shade)
    {
        Span<Vector2> points = stackalloc Vector2[balls.Length * 16], hull = stackalloc Vector2[balls.Length * 32];
        foreach (var (push, size, color) in new[] { (0f, 1f, shade), (0.2f, 0.84f, lit) })
        {
            for (var i = 0; i < points.Length; i++)
            {
                var (at, radius) = balls[i / 16];
                var (sin, cos) = MathF.SinCos(i % 16 * MathF.PI / 8);
                points[i] = new Vector2(at.X, at.Y) + (TowardsLight * push + new Vector2(cos, sin) * size) * radius;
            }
            shape.Add(hull[..Silhouette.Around(points, hull)]);
            canvas.FillShape(shape, color);
        }
    }

    private static void Trace(Vector2[][] lines, Func<Vector2, Vector2>? move)
    {
        foreach (var line in lines)
        {
            if (move is null)
            {
                shape.Add(line);
                continue;
            }
            if (line.Length > moved.Length) moved = new Vector2[line.Length * 2];
            for (var i = 0; i < line.Length; i++) moved[i] = move(line[i]);
            shape.Add(moved.AsSpan(0, line.Length));
        }
    }
}
