using System.Numerics;
using SkiaSharp;

namespace Pitchvane.Engine;

/// <summary>An outline to fill or stroke. Made once, drawn often.</summary>
public sealed class Shape
{
    internal Shape(SKPath path) => Path = path;

    internal SKPath Path { get; }

    /// <summary>From the data of an SVG path: "M4 6h16v14H4z". Bad data gives an empty shape.</summary>
    public static Shape Svg(string data)
    {
        var path = SKPath.ParseSvgPathData(data);
        if (path is null) Log.Warning($"Not a path: {data[..Math.Min(40, data.Length)]}");
        return new(path ?? new SKPath());
    }

    public static Shape Polygon(params ReadOnlySpan<Vector2> corners) => Lines(corners, close: true);

    public static Shape Polyline(params ReadOnlySpan<Vector2> points) => Lines(points, close: false);

    /// <summary>Part of an ellipse; 0 degrees is to the right, the sweep goes clockwise.</summary>
    public static Shape Arc(Rect box, float startDegrees, float sweepDegrees)
    {
        using var builder = new SKPathBuilder();
        builder.AddArc(box.ToSkia(), startDegrees, sweepDegrees);
        return new(builder.Detach());
    }

    private static Shape Lines(ReadOnlySpan<Vector2> points, bool close)
    {
        using var builder = new SKPathBuilder();
        for (var i = 0; i < points.Length; i++)
            if (i == 0) builder.MoveTo(points[i].X, points[i].Y);
            else builder.LineTo(points[i].X, points[i].Y);
        if (close) builder.Close();
        return new(builder.Detach());
    }
}
