using SkiaSharp;

namespace Pitchvane.Engine;

/// <summary>One painted outline of a picture; a stroke width of 0 fills it only.</summary>
internal readonly record struct Layer(SKPath Path, Color Fill, Color Stroke, float StrokeWidth, string Name);

/// <summary>Flat shapes, painted from the first to the last.</summary>
internal sealed class VectorPicture(Rect box, Layer[] layers) : Picture
{
    private Outline[]? outlines;

    public override Rect Box => box;

    public override Outline[] Outlines =>
        outlines ??= Array.ConvertAll(layers, x => new Outline(x.Name, x.Fill, Outline.Walk(x.Path)));

    public override Picture Recolour(Func<Color, Color> change) =>
        new VectorPicture(box, Array.ConvertAll(layers, x => x with { Fill = change(x.Fill), Stroke = change(x.Stroke) }));

    internal override void Draw(SKCanvas canvas, Color tint)
    {
        foreach (var (path, fill, stroke, width, _) in layers)
        {
            if (fill.A > 0) canvas.DrawPath(path, Paints.Fill(fill * tint));
            if (width > 0 && stroke.A > 0) canvas.DrawPath(path, Paints.Stroke(stroke * tint, width, round: true));
        }
    }
}
