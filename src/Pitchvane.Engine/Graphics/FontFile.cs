using System.Runtime.InteropServices;
using HarfBuzzSharp;
using SkiaSharp;

namespace Pitchvane.Engine;

/// <summary>One font file: its letters for the drawing library, its tables for shaping.</summary>
internal sealed class FontFile
{
    private readonly Dictionary<float, SKFont> sizes = [];
    private readonly float scale;

    public FontFile(SKTypeface typeface, float scale = 1)
    {
        (Typeface, this.scale) = (typeface, scale);
        var face = new HarfBuzzSharp.Face((_, tag) => Table(typeface, tag));
        var units = Math.Max(1, typeface.UnitsPerEm);
        UnitsPerEm = units / scale;
        Shaper = new HarfBuzzSharp.Font(face);
        Shaper.SetScale(units, units);
        Shaper.SetFunctionsOpenType();
    }

    public SKTypeface Typeface { get; }

    public HarfBuzzSharp.Font Shaper { get; }

    public float UnitsPerEm { get; }

    public static FontFile? Load(string path, float scale) =>
        File.Exists(path) && SKTypeface.FromFile(path) is { } typeface ? new FontFile(typeface, scale) : null;

    public bool Has(int letter) => Shaper.TryGetNominalGlyph(letter, out _);

    /// <summary>The letters at one size. Metrics stay linear, so a text is as wide at every display scale.</summary>
    public SKFont At(float size)
    {
        if (sizes.TryGetValue(size, out var font)) return font;
        font = new SKFont(Typeface, size * scale)
        {
            Edging = SKFontEdging.Antialias,
            Hinting = SKFontHinting.None,
            Subpixel = true,
            LinearMetrics = true,
        };
        return sizes[size] = font;
    }

    /// <summary>How far below the top of a line its letters stand.</summary>
    public float Baseline(Font font)
    {
        var metrics = At(font.Size).Metrics;
        var (above, below) = (MathF.Round(-metrics.Ascent), MathF.Round(metrics.Descent));
        return MathF.Floor((font.LineHeight - above - below) / 2) + above;
    }

    private static Blob? Table(SKTypeface typeface, Tag tag)
    {
        var size = typeface.GetTableSize(tag);
        if (size <= 0) return null;
        var data = Marshal.AllocCoTaskMem(size);
        var release = () => Marshal.FreeCoTaskMem(data);
        return typeface.TryGetTableData(tag, 0, size, data) ? new Blob(data, size, MemoryMode.ReadOnly, () => release()) : null;
    }
}
