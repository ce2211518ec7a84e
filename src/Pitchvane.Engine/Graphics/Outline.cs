using System.Numerics;
using SkiaSharp;

namespace Pitchvane.Engine;

/// <summary>A shape of a picture as closed lines through many points, so that each point can be moved by itself.</summary>
public sealed record Outline(string Name, Color Fill, Vector2[][] Lines)
{
    /// <summary>Nobody sees a corner that stands out by less.</summary>
    private const float Fineness = 0.2f;

    /// <summary>Longer than this a straight edge could not follow a bend.</summary>
    private const float Longest = 16;

    internal static Vector2[][] Walk(SKPath path)
    {
        var lines = new List<Vector2[]>();
        var line = new List<Vector2>();
        using var iterator = path.CreateIterator(forceClose: false);
        var points = new SKPoint[4];
        while (iterator.Next(points) is var verb and not SKPathVerb.Done)
        {
            var (a, b, c, d) = (At(0), At(1), At(2), At(3));
            if (verb is SKPathVerb.Move or SKPathVerb.Close) EndLine();
            if (verb is SKPathVerb.Move) line.Add(a);
            else if (verb is SKPathVerb.Line) Walk(a, Vector2.Lerp(a, b, 1 / 3f), Vector2.Lerp(a, b, 2 / 3f), b);
            else if (verb is SKPathVerb.Quad or SKPathVerb.Conic) Walk(a, Vector2.Lerp(a, b, 2 / 3f), Vector2.Lerp(c, b, 2 / 3f), c);
            else if (verb is SKPathVerb.Cubic) Walk(a, b, c, d);
        }
        EndLine();
        return [.. lines];

        Vector2 At(int i) => new(points[i].X, points[i].Y);

        void Walk(Vector2 a, Vector2 b, Vector2 c, Vector2 d)
        {
            var bend = Math.Max((a - 2 * b + c).Length(), (b - 2 * c + d).Length());
            var length = Vector2.Distance(a, b) + Vector2.Distance(b, c) + Vector2.Distance(c, d);
            var steps = (int)MathF.Ceiling(Math.Max(MathF.Sqrt(0.75f * bend / Fineness), length / Longest));
            for (var i = 1; i <= steps; i++) line.Add(Curve(a, b, c, d, (float)i / steps));
        }

        void EndLine()
        {
            if (line.Count > 2) lines.Add([.. line]);
            line.Clear();
        }
    }

    private static Vector2 Curve(Vector2 a, Vector2 b, Vector2 c, Vector2 d, float t)
    {
        var u = 1 - t;
        return u * u * u * a + 3 * u * u * t * b + 3 * u * t * t * c + t * t * t * d;
    }
}
