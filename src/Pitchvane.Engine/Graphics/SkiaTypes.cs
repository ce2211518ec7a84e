using SkiaSharp;

namespace Pitchvane.Engine;

/// <summary>From the game's small types to those of the drawing library.</summary>
internal static class SkiaTypes
{
    /// <summary>The one order of red, green and blue that the drawing library is quick in: ten times as quick as the other.</summary>
    public const SKColorType QuickPixels = SKColorType.Bgra8888;

    public static SKRect ToSkia(this Rect box) => new(box.X, box.Y, box.Right, box.Bottom);

    public static SKColor ToSkia(this Color color) => new(Byte(color.R), Byte(color.G), Byte(color.B), Byte(color.A));

    private static byte Byte(float channel) => (byte)(Math.Clamp(channel, 0, 1) * 255 + 0.5f);
}
