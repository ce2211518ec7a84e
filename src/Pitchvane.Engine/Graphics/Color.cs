using System.Globalization;

namespace Pitchvane.Engine;

/// <summary>Red, green, blue and alpha from 0 to 1. Rules may leave that range; drawing does not.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Grey = new(0.5f, 0.5f, 0.5f);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color None = new(0, 0, 0, 0);

    /// <summary>From 0xRRGGBB.</summary>
    public static Color Hex(int rgb) => Bytes(rgb >> 16 & 255, rgb >> 8 & 255, rgb & 255);

    public static Color Bytes(int r, int g, int b, int a = 255) => new(r / 255f, g / 255f, b / 255f, a / 255f);

    /// <summary>From "#RGB", "#RRGGBB" or "#RRGGBBAA"; null when it is none of them.</summary>
    public static Color? Parse(string text)
    {
        var digits = text.TrimStart('#');
        if (digits.Length == 3) digits = string.Concat(digits.Select(x => new string(x, 2)));
        if (digits.Length == 6) digits += "FF";
        if (digits.Length != 8 || !uint.TryParse(digits, NumberStyles.AllowHexSpecifier, null, out var all)) return null;
        return Bytes((int)(all >> 24), (int)(all >> 16 & 255), (int)(all >> 8 & 255), (int)(all & 255));
    }

    public static Color Lerp(Color from, Color to, float t) => new(
        from.R + (to.R - from.R) * t, from.G + (to.G - from.G) * t, from.B + (to.B - from.B) * t, from.A + (to.A - from.A) * t);

    /// <summary>The same colour, so much of it: 0 is invisible, 1 as it is.</summary>
    public Color Fade(float opacity) => this with { A = A * opacity };

    /// <summary>Colours a white layer: red by red, green by green, blue by blue.</summary>
    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    /// <summary>How well two colours can be told apart: 1 not at all, 4.5 for text, 21 black on white.</summary>
    public float Contrast(Color other)
    {
        var (a, b) = (Luminance, other.Luminance);
        return (Math.Max(a, b) + 0.05f) / (Math.Min(a, b) + 0.05f);
    }

    private float Luminance => 0.2126f * Linear(R) + 0.7152f * Linear(G) + 0.0722f * Linear(B);

    private static float Linear(float channel) =>
        channel <= 0.04045f ? channel / 12.92f : MathF.Pow((channel + 0.055f) / 1.055f, 2.4f);
}
