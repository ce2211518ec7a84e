using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Pitchvane.Engine;

/// <summary>An outline that is made anew for each picture: filled or clipped to once, it is empty again.</summary>
public sealed class ShapeBuilder
{
    private readonly SKPathBuilder builder = new();

    /// <summary>A closed line.</summary>
    public void Add(ReadOnlySpan<Vector2> line) => builder.AddPoly(MemoryMarshal.Cast<Vector2, SKPoint>(line), close: true);

    public void AddDisc(Vector2 centre, float radius) => builder.AddCircle(centre.X, centre.Y, radius, SKPathDirection.Clockwise);

    /// <summary>Goes on along a circle, from one angle over another, in radians.</summary>
    public void ArcTo(Vector2 centre, float radius, float start, float sweep, bool isFirst = false) => builder.ArcTo(
        new SKRect(centre.X - radius, centre.Y - radius, centre.X + radius, centre.Y + radius),
        start * 180 / MathF.PI, sweep * 180 / MathF.PI, isFirst);

    public void LineTo(Vector2 point) => builder.LineTo(point.X, point.Y);

    public void Close() => builder.Close();

    internal SKPath Take()
    {
        var path = builder.Detach();
        builder.Reset();
        return path;
    }
}
