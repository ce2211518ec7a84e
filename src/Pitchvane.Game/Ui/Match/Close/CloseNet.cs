using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A side of a goal's net between four corners, clockwise from the upper left.</summary>
internal sealed record CloseNet(Vector2 A, Vector2 B, Vector2 C, Vector2 D)
{
    private const int fine = 24;

    /// <summary>How far a push reaches to the side and up, in parts of the net.</summary>
    private static readonly Vector2 reach = new(0.055f, 0.2f);

    /// <summary>A ball that flies in pushes it out round one spot.</summary>
    /// <param name="hit">From 0 to 1 across and down the net.</param>
    /// <param name="deep">0 for a net that hangs still.</param>
    public void Paint(Canvas canvas, int across, int down, Color thread, float width, Vector2 hit = default, float deep = 0)
    {
        for (var i = 0; i <= across; i++) Thread(new((float)i / across, 0), new((float)i / across, 1));
        for (var i = 0; i <= down; i++) Thread(new(0, (float)i / down), new(1, (float)i / down));

        void Thread(Vector2 from, Vector2 to)
        {
            if (deep <= 0 || from.X == to.X && Math.Abs(from.X - hit.X) > 3 * reach.X)
            {
                var (a, b) = (At(from), At(to));
                canvas.Line(a.X, a.Y, b.X, b.Y, thread, width);
                return;
            }
            Span<Vector2> points = stackalloc Vector2[fine * 2 + 1];
            for (var i = 0; i < points.Length; i++) points[i] = Pushed(Vector2.Lerp(from, to, i / (points.Length - 1f)));
            canvas.StrokeShape(Shape.Polyline(points), thread, width);
        }

        Vector2 Pushed(Vector2 place)
        {
            var (aside, far) = (place - hit, (place - hit) / reach);
            return At(place) + (new Vector2(10, -12) + 900 * aside) * deep * MathF.Exp(-far.LengthSquared());
        }
    }

    /// <summary>Which spot of it is seen there.</summary>
    public Vector2 Find(Vector2 place) => new((place.X - A.X) / (B.X - A.X), (place.Y - A.Y) / (D.Y - A.Y));

    private Vector2 At(Vector2 place) => Vector2.Lerp(Vector2.Lerp(A, B, place.X), Vector2.Lerp(D, C, place.X), place.Y);
}
