using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The pattern of a shirt on a small body, whichever way it leans.</summary>
public static class ClipShirt
{
    private static readonly Color shade = Color.Bytes(4, 16, 12, 66);

    /// <param name="isTurned">He shows his back, so left and right are exchanged.</param>
    public static void Paint(Canvas canvas, Vector2[] body, Vector2 chest, Vector2 hip, float size, ClipStrip strip, bool isTurned)
    {
        var up = chest == hip ? -Vector2.UnitY : Vector2.Normalize(chest - hip);
        var across = new Vector2(-up.Y, up.X) * (isTurned ? -1 : 1);
        canvas.FillShape(Shape.Polygon(body), strip.First);
        canvas.Save();
        canvas.Clip(Shape.Polygon(body));
        foreach (var shape in Pattern(strip.Style))
            canvas.FillShape(Shape.Polygon([.. shape.Select(x => hip + (up * x.Y + across * x.X) * size)]), strip.Second);
        Shade(canvas, body, size);
        canvas.Restore();
    }

    /// <summary>In yards: to the side of his middle, and up from his hips.</summary>
    private static Vector2[][] Pattern(int style) => style switch
    {
        2 => Row(7, i => Band((i - 3) * 0.15f - 0.037f, -1, (i - 3) * 0.15f + 0.037f, 1.5f)),
        3 => Row(6, i => Band(-1, (i - 1) * 0.15f - 0.04f, 1, (i - 1) * 0.15f + 0.035f)),
        5 => [Band(0, -1, 1, 1.5f)],
        6 => [Band(0, 0.22f, 1, 1.5f), Band(-1, -1, 0, 0.22f)],
        7 => [[new(-0.3f, -0.1f), new(-0.36f, 0.06f), new(0.22f, 0.56f), new(0.34f, 0.42f)]],
        8 => [[new(-0.4f, 0.5f), new(0, 0.24f), new(0.4f, 0.5f), new(0.4f, 0.34f), new(0, 0.08f), new(-0.4f, 0.34f)]],
        9 => Row(9, i => Band((i - 4) * 0.085f - 0.012f, -1, (i - 4) * 0.085f + 0.012f, 1.5f)),
        _ => [],
    };

    private static Vector2[] Band(float left, float foot, float right, float top) =>
        [new(left, foot), new(right, foot), new(right, top), new(left, top)];

    private static Vector2[][] Row(int count, Func<int, Vector2[]> shape) => [.. Enumerable.Range(0, count).Select(shape)];

    /// <summary>It lies on the right of every body.</summary>
    private static void Shade(Canvas canvas, Vector2[] body, float size)
    {
        var width = body.Max(x => x.X) - body.Min(x => x.X);
        var right = Math.Max(width * 0.3f, 0.09f * size);
        var lit = body.MaxBy(x => x.X).X - right;
        var (top, foot) = (body.Min(x => x.Y), body.Max(x => x.Y));
        canvas.Fill(new(lit, top, right, foot - top), shade);
    }
}
