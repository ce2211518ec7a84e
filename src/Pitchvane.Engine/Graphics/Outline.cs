using System.Numerics;
using SkiaSharp;

namespace Pitchvane.Engine;

/// <summary>A shape of a picture as closed lines through many points, so that each point can be moved by itself.</summary>
public sealed record Outline(string Name, Color Fill, Vector2[][] Lines)
{
    /// <summary>Finer than this nobody sees the corners.</summary>
    private const float Step = 3.5f;

    private const int MostSteps = 10;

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
            else if (verb is SKPathVerb.Line) Walk(Vector2.Distance(a, b), t => Vector2.Lerp(a, b, t));
            else if (verb is SKPathVerb.Quad or SKPathVerb.Conic) Walk(Vector2.Distance(a, b) + Vector2.Distance(b, c), t => Curve(a, Vector2.Lerp(a, b, 2f / 3), Vector2.Lerp(c, b, 2f / 3), c, t));
            else if (verb is SKPathVerb.Cubic) Walk(Vector2.Distance(a, b) + Vector2.Distance(b, c) + Vector2.Distance(c, d), t => Curve(a, b, c, d, t));
        }
        EndLine();
        return [.. lines];

        Vector2 At(int i) => new(points[i].X, points[i].Y);

        void Walk(float length, Func<float, Vector2> at)
        {
            var steps = Math.Clamp((int)MathF.Ceiling(length / Step), 1, MostSteps);
            for (var i = 1; i <= steps; i++) line.Add(at((float)i / steps));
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
