using System.Numerics;
using SkiaSharp;

namespace Pitchvane.Engine;

/// <summary>What everything is drawn on. Coordinates are in points; the host scales them to the pixels of the screen.</summary>
public sealed partial class Canvas
{
    private readonly SKCanvas skia;
    private readonly bool isScreen;

    /// <param name="isScreen">Pixels that are seen as they are, so that small pictures may be copied.</param>
    internal Canvas(SKCanvas skia, bool isScreen = false) => (this.skia, this.isScreen) = (skia, isScreen);

    public void Clear(Color color) => skia.Clear(color.ToSkia());

    public void Fill(Rect box, Color color, float corner = 0)
    {
        if (color.A <= 0) return;
        if (corner <= 0) skia.DrawRect(box.X, box.Y, box.Width, box.Height, Paints.Fill(color));
        else skia.DrawRoundRect(box.X, box.Y, box.Width, box.Height, corner, corner, Paints.Fill(color));
    }

    public void FillShape(Shape shape, Color color) => skia.DrawPath(shape.Path, Paints.Fill(color));

    public void FillShape(ShapeBuilder shape, Color color)
    {
        using var path = shape.Take();
        skia.DrawPath(path, Paints.Fill(color));
    }

    /// <summary>A line along the inner edge of the box.</summary>
    public void Frame(Rect box, Color color, float width = 1, float corner = 0)
    {
        if (color.A <= 0 || width <= 0) return;
        var (middle, round) = (box.Shrink(width / 2), Math.Max(0, corner - width / 2));
        skia.DrawRoundRect(middle.X, middle.Y, middle.Width, middle.Height, round, round, Paints.Stroke(color, width));
    }

    public void StrokeShape(Shape shape, Color color, float width, bool round = true) =>
        skia.DrawPath(shape.Path, Paints.Stroke(color, width, round));

    /// <summary>A broken line: so much drawn, so much left out.</summary>
    public void Dash(Shape shape, Color color, float width, float on, float off, bool round = true)
    {
        using var paint = Paints.Stroke(color, width, round).Clone();
        using var effect = SKPathEffect.CreateDash([on, off], 0);
        paint.PathEffect = effect;
        skia.DrawPath(shape.Path, paint);
    }

    public void Line(float x1, float y1, float x2, float y2, Color color, float width = 1) =>
        skia.DrawLine(x1, y1, x2, y2, Paints.Stroke(color, width));

    public void Disc(Vector2 centre, float radius, Color color) => skia.DrawCircle(centre.X, centre.Y, radius, Paints.Fill(color));

    /// <summary>A circle whose line runs along its radius.</summary>
    public void Ring(Vector2 centre, float radius, Color color, float width) =>
        skia.DrawCircle(centre.X, centre.Y, radius, Paints.Stroke(color, width));

    public void Ellipse(Rect box, Color color) => skia.DrawOval(box.ToSkia(), Paints.Fill(color));

    /// <summary>Under a sheet that lies above the others.</summary>
    public void Shadow(Rect box, float corner = 4, float blur = 12, float opacity = 0.25f)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = Color.Black.Fade(opacity).ToSkia() };
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur / 2);
        paint.MaskFilter = filter;
        skia.DrawRoundRect(box.X, box.Y + blur / 4, box.Width, box.Height, corner, corner, paint);
    }

    /// <summary>Draws a picture where its own coordinates put it, as layers of one drawing need it.</summary>
    public void Draw(Picture picture, Color? tint = null) => picture.Draw(skia, tint ?? Color.White);

    /// <summary>Draws a picture as large as the box allows, in its middle; covering cuts off what stands over.</summary>
    public void Draw(Picture picture, Rect box, Color? tint = null, bool cover = false)
    {
        if (box.IsEmpty || picture.Box.IsEmpty) return;
        var place = picture.Box.FitInto(box, cover);
        if (isScreen && !cover && picture is VectorPicture vector && Stamps.Draw(skia, vector, place, tint ?? Color.White)) return;
        var scale = place.Width / picture.Width;
        skia.Save();
        if (cover) skia.ClipRect(box.ToSkia());
        skia.Translate(place.X, place.Y);
        skia.Scale(scale);
        skia.Translate(-picture.Box.X, -picture.Box.Y);
        picture.Draw(skia, tint ?? Color.White);
        skia.Restore();
    }

    /// <summary>One line in the middle of the box's height, as small as it takes to stand there whole.</summary>
    public void Write(string text, Rect box, Font font, Color color, TextAlign align = TextAlign.Left) =>
        Write(TextBlock.Fit([new(text)], font, box.Width, 1, isName: true), box, color, align);

    public void Write(TextBlock text, Rect box, Color color, TextAlign align = TextAlign.Left) =>
        text.Draw(this, box.X, box.Y + (box.Height - text.Height) / 2, box.Width, color, align);

    internal void Letters(SKTextBlob letters, float x, float y, Color color) => skia.DrawText(letters, x, y, Paints.Letters(color));

    /// <summary>Remembers place and clip until <see cref="Restore"/>.</summary>
    public void Save() => skia.Save();

    /// <summary>What follows is drawn apart and laid on with this opacity, until <see cref="Restore"/>.</summary>
    public void SaveFaded(float opacity)
    {
        if (opacity >= 1) skia.Save();
        else skia.SaveLayer(Paints.Fill(Color.Black.Fade(opacity)));
    }

    public void Restore() => skia.Restore();

    internal int Depth => skia.SaveCount;

    internal void RestoreTo(int depth) => skia.RestoreToCount(depth);

    public void Move(float x, float y) => skia.Translate(x, y);

    public void Scale(float by) => skia.Scale(by);

    public void Scale(float x, float y) => skia.Scale(x, y);

    /// <summary>Turns clockwise around a point.</summary>
    public void Turn(float degrees, float x = 0, float y = 0) => skia.RotateDegrees(degrees, x, y);

    /// <summary>What stands up from the origin lies on the ground, as a shadow does: so much to the right, and still so high.</summary>
    public void LayDown(float right, float high)
    {
        skia.Scale(1, high);
        skia.Skew(-right, 0);
    }

    /// <summary>What is drawn lies on something that is turned and bent away, as print does on cloth.</summary>
    public void LayOn(Matrix3x2 cloth) => skia.Concat(new SKMatrix(
        cloth.M11, cloth.M21, cloth.M31, cloth.M12, cloth.M22, cloth.M32, 0, 0, 1));

    /// <summary>Left becomes right, around the middle of the box.</summary>
    public void Mirror(Rect box) => skia.Scale(-1, 1, box.Centre.X, 0);

    public void Clip(Rect box, float corner = 0)
    {
        if (corner <= 0)
        {
            skia.ClipRect(box.ToSkia(), antialias: true);
            return;
        }
        using var round = new SKRoundRect(box.ToSkia(), corner);
        skia.ClipRoundRect(round, antialias: true);
    }

    public void Clip(Shape shape) => skia.ClipPath(shape.Path, antialias: true);

    public void Clip(ShapeBuilder shape)
    {
        using var path = shape.Take();
        skia.ClipPath(path, antialias: true);
    }
}
