using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// Who was on top in each part of a match, as a range of hills: a soft line through the middles of all spans, which touches the ground
/// where the upper hand changes.
/// </summary>
internal sealed class MatchRidge
{
    private readonly List<Vector2> points = [default];

    public MatchRidge(IReadOnlyList<float> pressure, float last)
    {
        var most = pressure.Select(Math.Abs).DefaultIfEmpty().Max();
        for (var i = 0; i < pressure.Count; i++)
        {
            if (i > 0 && MathF.Sign(pressure[i]) != MathF.Sign(pressure[i - 1])) points.Add(new(i * MatchNotes.Span, 0));
            var high = MathF.Sqrt(MathF.Abs(pressure[i]) / Math.Max(1, most));
            points.Add(new(Math.Min((i + 0.5f) * MatchNotes.Span, last - 1), Math.Max(high, 0.1f)));
        }
        points.Add(new(last, 0));
        float[] changes = [.. points.Where(x => x.Y == 0).Select(x => x.X)];
        Hills = [.. changes.Zip(changes.Skip(1), (from, to) => (from, to, IsOfHome(pressure, from)))];
    }

    /// <summary>From which minute to which, and whose it is.</summary>
    public IReadOnlyList<(float From, float To, bool IsOfHome)> Hills { get; }

    /// <summary>From 0 to 1.</summary>
    public float HeightAt(float minute)
    {
        var i = 0;
        while (i < points.Count - 2 && minute > points[i + 1].X) i++;
        var (a, b) = (points[i], points[i + 1]);
        var wide = Math.Max(b.X - a.X, 0.1f);
        var u = Math.Clamp((minute - a.X) / wide, 0, 1);
        var rise = 1.5f * (b.Y - a.Y) / wide;
        var (begins, ends) = ((a.Y > 0 ? SlopeAt(i) : rise) * wide, (b.Y > 0 ? SlopeAt(i + 1) : rise) * wide);
        var (square, cube) = (u * u, u * u * u);
        return Math.Max(0, (2 * cube - 3 * square + 1) * a.Y + (cube - 2 * square + u) * begins
            + (3 * square - 2 * cube) * b.Y + (cube - square) * ends);
    }

    private static bool IsOfHome(IReadOnlyList<float> pressure, float minute) =>
        pressure.ElementAtOrDefault((int)(minute + 0.1f) / MatchNotes.Span) >= 0;

    private float SlopeAt(int i) =>
        (points[i + 1].Y - points[i - 1].Y) / Math.Max(points[i + 1].X - points[i - 1].X, 0.1f);
}
