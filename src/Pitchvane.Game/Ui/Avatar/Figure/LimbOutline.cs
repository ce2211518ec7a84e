using System.Numerics;

namespace Pitchvane.Game;

/// <summary>One line around a row of balls: out along one side, round the last ball, and back along the other.</summary>
internal static class LimbOutline
{
    /// <summary>Two neighbours and the directions in which the skin touches them, on either side.</summary>
    private readonly record struct Link(Vector2 From, float FromRadius, Vector2 To, float ToRadius, float Way, float Open)
    {
        public float Left => Way - Open;

        public float Right => Way + Open;
    }

    /// <param name="cut">The last ball ends flat, bulging by so much of its radius.</param>
    public static void Trace(ShapeBuilder shape, ReadOnlySpan<Ball> balls, float? cut)
    {
        Span<Link> all = stackalloc Link[balls.Length];
        var links = all[..Join(balls, all)];
        if (links.Length == 0)
        {
            shape.AddDisc(Flat(balls[0]), Math.Max(balls[0].Radius, balls[^1].Radius));
            return;
        }
        var (first, last) = (links[0], links[^1]);
        shape.ArcTo(first.From, first.FromRadius, first.Right, 2 * (MathF.PI - first.Open), isFirst: true);
        for (var i = 0; i < links.Length - 1; i++) Turn(shape, links[i].To, links[i].ToRadius, links[i].Left, links[i + 1].Left);
        if (cut is { } bulge) EndFlat(shape, last, bulge);
        else shape.ArcTo(last.To, last.ToRadius, last.Left, 2 * last.Open);
        for (var i = links.Length - 1; i > 0; i--) Turn(shape, links[i].From, links[i].FromRadius, links[i].Right, links[i - 1].Right);
        shape.Close();
    }

    /// <summary>A ball within its neighbour adds nothing.</summary>
    private static int Join(ReadOnlySpan<Ball> balls, Span<Link> links)
    {
        var (count, from) = (0, balls[0]);
        foreach (var to in balls[1..])
        {
            var (a, b) = (Flat(from), Flat(to));
            var distance = Vector2.Distance(a, b);
            if (distance > Math.Abs(from.Radius - to.Radius) + 0.01f)
            {
                var (way, open) = (MathF.Atan2(b.Y - a.Y, b.X - a.X), MathF.Acos((from.Radius - to.Radius) / distance));
                links[count++] = new(a, from.Radius, b, to.Radius, way, open);
            }
            else if (from.Radius > to.Radius) continue;
            from = to;
        }
        return count;
    }

    /// <summary>Round the outside of a bend; on its inside through the middle, where the limb covers it.</summary>
    private static void Turn(ShapeBuilder shape, Vector2 middle, float radius, float from, float to)
    {
        var bend = MathF.IEEERemainder(to - from, 2 * MathF.PI);
        shape.LineTo(middle + Direction(from) * radius);
        if (bend > 0.25f) shape.ArcTo(middle, radius, from, bend);
        else if (bend < -0.25f) shape.LineTo(middle);
        shape.LineTo(middle + Direction(to) * radius);
    }

    private static void EndFlat(ShapeBuilder shape, Link last, float bulge)
    {
        var turn = Matrix3x2.CreateRotation(last.Way);
        for (var i = -4; i <= 4; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 8);
            shape.LineTo(last.To + Vector2.Transform(new(cos * last.ToRadius * bulge, sin * last.ToRadius), turn));
        }
    }

    private static Vector2 Flat(Ball ball) => new(ball.At.X, ball.At.Y);

    private static Vector2 Direction(float angle) => new(MathF.Cos(angle), MathF.Sin(angle));
}
