using SkiaSharp;

namespace Pitchvane.Engine;

/// <summary>The few paints that everything is drawn with, set anew for each stroke so that none is made per frame.</summary>
internal static class Paints
{
    private static readonly SKPaint fill = new() { IsAntialias = true };
    private static readonly SKPaint stroke = new() { IsAntialias = true, IsStroke = true };
    private static readonly SKPaint letters = new() { IsAntialias = true };
    private static readonly Dictionary<Color, SKShader> inks = [];
    private static readonly SKPaint tint = new();
    private static Color tinted = Color.White;

    public static SKPaint Fill(Color color)
    {
        fill.Color = color.ToSkia();
        return fill;
    }

    public static SKPaint Stroke(Color color, float width, bool round = false)
    {
        stroke.Color = color.ToSkia();
        stroke.StrokeWidth = width;
        stroke.StrokeCap = round ? SKStrokeCap.Round : SKStrokeCap.Butt;
        stroke.StrokeJoin = round ? SKStrokeJoin.Round : SKStrokeJoin.Miter;
        return stroke;
    }

    /// <summary>
    /// For letters. Left to itself, the library makes dark ones thinner and light ones fatter than they were designed, by
    /// the mean colour of their paint; so this paint is grey on average, with all but one colour far outside the picture.
    /// </summary>
    public static SKPaint Letters(Color color)
    {
        if (!inks.TryGetValue(color, out var ink))
        {
            if (inks.Count > 500) inks.Clear();
            var opposite = new Color(1 - color.R, 1 - color.G, 1 - color.B, color.A);
            inks[color] = ink = SKShader.CreateLinearGradient(
                new(0, -20_000), new(0, -10_000), [opposite.ToSkia(), color.ToSkia()], SKShaderTileMode.Clamp);
        }
        letters.Shader = ink;
        return letters;
    }

    /// <summary>Multiplies what is drawn by a colour; null for white, which changes nothing.</summary>
    public static SKPaint? Tint(Color color)
    {
        if (color == Color.White) return null;
        if (color == tinted) return tint;
        tint.ColorFilter?.Dispose();
        tint.ColorFilter = SKColorFilter.CreateBlendMode(color.ToSkia(), SKBlendMode.Modulate);
        tinted = color;
        return tint;
    }
}
