using SkiaSharp;

namespace Pitchvane.Engine;

/// <summary>
/// Small drawings as pixels, by size and colour. Screens show the same icons, flags and badges again and again, and a copy
/// costs a hundredth of their outlines.
/// </summary>
internal static class Stamps
{
    private const int Largest = 160;

    private static readonly PictureCache<(Picture, int, int, Color)> known = new(mostWindows: 2);
    private static readonly SKSamplingOptions exact = new(SKFilterMode.Nearest);

    /// <summary>Draws a picture from its stamp, on whole pixels; false when it is too large or stands askew.</summary>
    public static bool Draw(SKCanvas canvas, VectorPicture picture, Rect place, Color tint)
    {
        var matrix = canvas.TotalMatrix;
        var (width, height) = (place.Width * matrix.ScaleX, place.Height * matrix.ScaleY);
        if (matrix.SkewX != 0 || matrix.SkewY != 0 || width is < 1 or > Largest || height is < 1 or > Largest) return false;
        var (across, down) = ((int)MathF.Round(width), (int)MathF.Round(height));
        var left = (MathF.Round(place.X * matrix.ScaleX + matrix.TransX) - matrix.TransX) / matrix.ScaleX;
        var top = (MathF.Round(place.Y * matrix.ScaleY + matrix.TransY) - matrix.TransY) / matrix.ScaleY;
        var stamp = Get(picture, across, down, tint);
        canvas.DrawImage(stamp.Image, new SKRect(left, top, left + across / matrix.ScaleX, top + down / matrix.ScaleY), exact);
        return true;
    }

    private static Bitmap Get(VectorPicture picture, int width, int height, Color tint)
    {
        var key = (picture, width, height, tint);
        if (known.Find(key) is { } stamp) return stamp;
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SkiaTypes.QuickPixels, SKAlphaType.Premul));
        surface.Canvas.Scale(width / picture.Width, height / picture.Height);
        surface.Canvas.Translate(-picture.Box.X, -picture.Box.Y);
        picture.Draw(surface.Canvas, tint);
        return known.Add(key, new Bitmap(surface.Snapshot()));
    }
}
