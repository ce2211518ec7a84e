using System.Numerics;
using SkiaSharp;

namespace Pitchvane.Engine;

/// <summary>A picture of pixels.</summary>
public sealed class Bitmap : Picture, IDisposable
{
    /// <summary>In a smaller place a pixel shows so much of the picture that its four nearest ones don't speak for the others.</summary>
    private const float small = 0.7f;

    private static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear), reduced = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    private static readonly SKPngEncoderOptions quickly = new(SKPngEncoderFilterFlags.Sub, zLibLevel: 1);

    /// <param name="left">Where it stands in a larger picture, in pixels.</param>
    internal Bitmap(SKImage image, float scale = 1, int left = 0, int top = 0)
    {
        Image = image;
        Box = new(left / scale, top / scale, image.Width / scale, image.Height / scale);
    }

    /// <summary>From blue, green, red and a fourth byte that means nothing.</summary>
    public static Bitmap FromPixels(ReadOnlySpan<byte> pixels, int width, int height) =>
        new(SKImage.FromPixelCopy(new SKImageInfo(width, height, SkiaTypes.QuickPixels, SKAlphaType.Opaque), pixels));

    public override Rect Box { get; }

    /// <summary>How much memory it takes.</summary>
    public long Bytes => 4L * Image.Width * Image.Height;

    internal SKImage Image { get; }

    public byte[] ToPng()
    {
        using var pixels = Image.PeekPixels();
        using var data = pixels?.Encode(quickly) ?? Image.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    /// <summary>Four bytes a pixel, from the upper left corner.</summary>
    public byte[] ToPixels()
    {
        using var pixels = Image.PeekPixels();
        return pixels.GetPixelSpan().ToArray();
    }

    public Color PixelAt(int x, int y)
    {
        using var pixels = Image.PeekPixels();
        var color = pixels.GetPixelColor(x, y);
        return Color.Bytes(color.Red, color.Green, color.Blue, color.Alpha);
    }

    /// <summary>
    /// The same without its empty edges, which take as long to draw as what can be seen. In its own coordinates it stands where it
    /// stood; the whole one is gone.
    /// </summary>
    public Bitmap Trim()
    {
        using var pixels = Image.PeekPixels();
        var all = pixels.GetPixelSpan<int>();
        var (wide, high) = (Image.Width, Image.Height);
        var (left, top, right, foot) = (wide, all.IndexOfAnyExcept(0) / wide, 0, all.LastIndexOfAnyExcept(0) / wide + 1);
        for (var y = top; y < foot; y++)
        {
            var line = all.Slice(y * wide, wide);
            if (line.IndexOfAnyExcept(0) is >= 0 and var first) left = Math.Min(left, first);
            right = Math.Max(right, line.LastIndexOfAnyExcept(0) + 1);
        }
        // Enlarged or reduced, the outermost pixels fade into empty ones.
        var seen = new SKRectI(Math.Max(0, left - 1), Math.Max(0, top - 1), Math.Min(wide, right + 1), Math.Min(high, foot + 1));
        if (left > right || seen.Size == new SKSizeI(wide, high)) return this;
        using (Image) return new(Image.Subset(seen), wide / Box.Width, seen.Left, seen.Top);
    }

    public void Dispose() => Image.Dispose();

    internal override void Draw(SKCanvas canvas, Color tint)
    {
        canvas.DrawImage(Image, Box.ToSkia(), SamplingFor(canvas.TotalMatrix), Paints.Tint(tint));
    }

    private SKSamplingOptions SamplingFor(SKMatrix place)
    {
        var width = new Vector2(place.ScaleX, place.SkewY).Length() * Box.Width;
        if (place.SkewX == 0 && Math.Abs(width - Image.Width) < 0.01f) return SKSamplingOptions.Default;
        return width < Image.Width * small ? reduced : smooth;
    }
}
