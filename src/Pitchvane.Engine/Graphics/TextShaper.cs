using System.Text;
using HarfBuzzSharp;

namespace Pitchvane.Engine;

/// <summary>Letters in their places, in units of the font's size.</summary>
internal sealed record GlyphRun(FontFile File, ushort[] Glyphs, float[] X, float[] Y);

/// <summary>A piece of text whose letters have found their places. Good for every size.</summary>
/// <param name="Edges">Where each character begins, and behind the last where the text ends.</param>
/// <param name="Writer">The font that writes all of it, whatever letters the face's own has.</param>
internal sealed record ShapedText(string Text, GlyphRun[] Runs, float[] Edges, FontFile? Writer);

/// <summary>Puts letters in their places, with kerning and figures of one width. Each text is shaped once.</summary>
internal static class TextShaper
{
    private const int Remembered = 8_000;
    private static readonly Dictionary<(string, Face, bool, FontFile?), ShapedText> known = [];
    private static readonly Feature[] tabular = [Feature.Parse("tnum")];
    private static readonly Feature[] proportional = [];
    private static readonly HarfBuzzSharp.Buffer buffer = new();

    /// <param name="text">What to set.</param>
    /// <param name="font">The font that it is set in.</param>
    /// <param name="partOf">A line is written like the whole text.</param>
    public static ShapedText Shape(string text, Font font, ShapedText? partOf = null)
    {
        var key = (text, font.Face, font.Tabular, partOf?.Writer);
        if (known.TryGetValue(key, out var shaped)) return shaped;
        if (known.Count >= Remembered) known.Clear();
        return known[key] = ShapeNew(text, font.Face, font.Tabular ? tabular : proportional, partOf?.Writer ?? FindWriter(text, font.Face));
    }

    private static ShapedText ShapeNew(string text, Face face, Feature[] features, FontFile? writer)
    {
        var runs = new List<GlyphRun>();
        var edges = new float[text.Length + 1];
        var x = 0f;
        for (var start = 0; start < text.Length;)
        {
            var (file, end) = writer is null ? SameFont(text, start, face) : (writer, text.Length);
            runs.Add(Run(text, start, end, file, features, edges, ref x));
            start = end;
        }
        edges[^1] = x;
        return new(text, [.. runs], edges, writer);
    }

    /// <summary>
    /// The one font that writes a Cyrillic or Greek text, with the figures and names in it. Chinese and Korean leave those
    /// to the face's own, lighter font.
    /// </summary>
    private static FontFile? FindWriter(string text, Face face)
    {
        var own = Fonts.For(face);
        foreach (var letter in text)
            if (letter is >= '\u0370' and <= '\u052F' && !own.Has(letter))
                return Fonts.SubstituteFor(letter, face) is { } file && text.All(x => char.IsWhiteSpace(x) || file.Has(x)) ? file : null;
        return null;
    }

    /// <summary>How far one font can go on from here.</summary>
    private static (FontFile File, int End) SameFont(string text, int start, Face face)
    {
        FontFile? file = null;
        var at = start;
        while (at < text.Length)
        {
            Rune.DecodeFromUtf16(text.AsSpan(at), out var letter, out var length);
            var next = FileFor(letter.Value, face);
            if (file is not null && next != file && !Rune.IsWhiteSpace(letter)) break;
            file ??= next;
            at += length;
        }
        return (file!, at);
    }

    private static FontFile FileFor(int letter, Face face)
    {
        var own = Fonts.For(face);
        return own.Has(letter) ? own : Fonts.SubstituteFor(letter, face) ?? own;
    }

    private static GlyphRun Run(string text, int start, int end, FontFile file, Feature[] features, float[] edges, ref float x)
    {
        buffer.ClearContents();
        buffer.AddUtf16(text, start, end - start);
        buffer.GuessSegmentProperties();
        file.Shaper.Shape(buffer, features);
        var infos = buffer.GetGlyphInfoSpan();
        var positions = buffer.GetGlyphPositionSpan();
        var run = new GlyphRun(file, new ushort[infos.Length], new float[infos.Length], new float[infos.Length]);
        var em = file.UnitsPerEm;
        Array.Fill(edges, float.NaN, start, end - start);
        for (var i = 0; i < infos.Length; i++)
        {
            var character = Math.Clamp((int)infos[i].Cluster, start, end - 1);
            if (float.IsNaN(edges[character])) edges[character] = x;
            run.Glyphs[i] = (ushort)infos[i].Codepoint;
            run.X[i] = x + positions[i].XOffset / em;
            run.Y[i] = -positions[i].YOffset / em;
            x += positions[i].XAdvance / em;
        }
        FillGaps(edges, start, end, x);
        return run;
    }

    /// <summary>Characters that share one letter share its width as well.</summary>
    private static void FillGaps(float[] edges, int start, int end, float right)
    {
        for (var i = start; i < end; i++)
        {
            if (!float.IsNaN(edges[i])) continue;
            var next = i;
            while (next < end && float.IsNaN(edges[next])) next++;
            var (from, to) = (i == start ? right : edges[i - 1], next == end ? right : edges[next]);
            for (var gap = i; gap < next; gap++) edges[gap] = from + (to - from) * (gap - i + 1) / (next - i + 1);
        }
    }
}
