/*
 * Measures and draws one set line, made of pieces that each have one font and colour. TextLine
 * picks the piece for a character or position, and TextPiece turns shaped text, stored in units of
 * font size, into pixels. Pieces must be in text order, because lookups and drawing stop at the
 * first that settles the matter.
 */
using SkiaSharp;

namespace Pitchvane.Engine;

/// <summary>Part of a line in one font and colour.</summary>
internal sealed record TextPiece(ShapedText Text, Font Font, Color? Color, int Start, float X)
{
    private SKTextBlob? letters;

    public float Width => TextSetter.Width(Text, Font, 0, Text.Text.Length);

    public SKTextBlob? Letters => letters ??= Build(Text.Text.Length);

    public float EdgeOf(int character) => X + TextSetter.Width(Text, Font, 0, Math.Clamp(character - Start, 0, Text.Text.Length));

    /// <summary>The first so many characters as something to draw; null when they leave no mark.</summary>
    public SKTextBlob? Build(int characters)
    {
        using var builder = new SKTextBlobBuilder();
        // Edge of the first character left out; in a partial build only glyphs starting left of it
        // count.
        var right = Text.Edges[characters];
        foreach (var run in Text.Runs)
        {
            var count = characters == Text.Text.Length ? run.Glyphs.Length : run.X.Count(x => x < right);
            if (count == 0) continue;
            var places = new SKPoint[count];
            for (var i = 0; i < count; i++)
                places[i] = new(run.X[i] * Font.Size + Spaces(run.X[i]) * Font.Spacing, run.Y[i] * Font.Size);
            builder.AddPositionedRun(run.Glyphs.AsSpan(0, count), run.File.At(Font.Size), places);
        }
        return builder.Build();
    }

    /// <summary>How many characters stand left of here.</summary>
    private int Spaces(float x)
    {
        // With edges 0, 0.5 and 1, a glyph at 0.5 searches for 0.5001, lands at index 2 and gets
        // one spacing. The small addition keeps a glyph on an edge from missing its own character.
        if (Font.Spacing == 0) return 0;
        var at = Array.BinarySearch(Text.Edges, x + 0.0001f);
        return Math.Max(0, (at < 0 ? ~at : at) - 1);
    }
}

internal sealed class TextLine(TextPiece[] pieces, int end, float baseline)
{
    public float Width { get; } = pieces.Length == 0 ? 0 : pieces[^1].X + pieces[^1].Width;

    /// <summary>The character behind the last that stands here.</summary>
    public int End => end;

    public float EdgeOf(int character)
    {
        foreach (var piece in pieces)
            if (character <= piece.Start + piece.Text.Text.Length) return piece.EdgeOf(character);
        return Width;
    }

    public int CharacterAt(float x)
    {
        var best = 0;
        // Runs up to end itself, so the place behind the last character can win; ties keep the
        // earlier one.
        for (var i = 1; i <= end; i++)
            if (Math.Abs(EdgeOf(i) - x) < Math.Abs(EdgeOf(best) - x)) best = i;
        return best;
    }

    public void Draw(Canvas canvas, float x, float y, Color color, int shown)
    {
        foreach (var piece in pieces)
        {
            // With shown 5, a piece starting at 3 draws two characters.
            var count = Math.Min(shown - piece.Start, piece.Text.Text.Length);
            if (count <= 0) break;
            var letters = count == piece.Text.Text.Length ? piece.Letters : piece.Build(count);
            if (letters is not null) canvas.Letters(letters, x + piece.X, y + baseline, piece.Color ?? color);
        }
    }
}
