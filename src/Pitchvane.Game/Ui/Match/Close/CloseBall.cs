using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A ball from near: twelve dark patches turn with it.</summary>
internal static class CloseBall
{
    public const float Radius = 0.11f;

    private static readonly Color shade = Color.Hex(0xAEBBB4), seam = Color.Hex(0x7C8983);
    private static readonly ShapeBuilder patches = new();
    private static readonly Vector3[] middles = MakeMiddles();

    public static void Paint(Canvas canvas, Vector2 at, float radius, float spin)
    {
        canvas.Disc(at, radius, shade);
        canvas.Disc(at - new Vector2(0.14f, 0.1f) * radius, radius * 0.87f, Color.White);
        var turn = Matrix4x4.CreateRotationX(-(spin * 130 + 14) * MathF.PI / 180)
            * Matrix4x4.CreateRotationZ((spin * 40 + 20) * MathF.PI / 180);
        List<(Vector2 From, Vector2 To)> seams = [];
        Span<Vector2> corners = stackalloc Vector2[5];
        foreach (var middle in middles)
        {
            var n = Vector3.TransformNormal(middle, turn);
            if (n.Z < -0.1f) continue;
            var u = Vector3.Normalize(new(n.Z + 0.001f, 0, -n.X));
            var v = Vector3.Cross(n, u);
            for (var i = 0; i < 5; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5 + spin);
                corners[i] = On(n + 0.36f * (cos * u + sin * v));
                seams.Add((corners[i], On(n + 0.64f * (cos * u + sin * v))));
            }
            patches.Add(corners);
        }
        canvas.Save();
        canvas.Clip(Rect.Around(at, 2 * radius, 2 * radius), radius);
        canvas.FillShape(patches, Palette.Ink);
        foreach (var (from, to) in seams) canvas.Line(from.X, from.Y, to.X, to.Y, seam, radius * 0.05f);
        canvas.Restore();

        Vector2 On(Vector3 place)
        {
            var surface = Vector3.Normalize(place);
            return at + new Vector2(surface.X, surface.Y) * radius;
        }
    }

    /// <summary>Where it came from: one pale wedge.</summary>
    public static void PaintTrail(Canvas canvas, Vector2 from, Vector2 to, float radius) =>
        new FigurePen(canvas).Limb([new(new(from, 0), radius * 0.12f), new(new(to, 0), radius * 0.94f)], Color.White.Fade(0.2f));

    /// <summary>The corners of a body with twenty sides.</summary>
    private static Vector3[] MakeMiddles()
    {
        var golden = (1 + MathF.Sqrt(5)) / 2;
        return
        [
            .. from a in (float[])[1, -1]
               from b in (float[])[golden, -golden]
               from place in (Vector3[])[new(0, a, b), new(a, b, 0), new(b, 0, a)]
               select Vector3.Normalize(place),
        ];
    }
}
