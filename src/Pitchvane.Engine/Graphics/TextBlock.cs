namespace Pitchvane.Engine;

/// <summary>A stretch of text, in a font or colour of its own where it has one.</summary>
public readonly record struct TextSpan(string Text, Font? Font = null, Color? Color = null);

public enum TextAlign { Left, Centre, Right }

/// <summary>A text set in lines, ready to be drawn as often as wanted.</summary>
public sealed class TextBlock
{
    private readonly TextLine[] lines;

    internal TextBlock(TextLine[] lines, Font font, bool isCut, bool breaksWord)
    {
        this.lines = lines;
        Font = font;
        IsCut = isCut;
        BreaksWord = breaksWord;
        Width = lines.Length == 0 ? 0 : lines.Max(x => x.Width);
    }

    public float Width { get; }

    public float Height => lines.Length * Font.LineHeight;

    public int LineCount => lines.Length;

    /// <summary>The font that it took in the end.</summary>
    public Font Font { get; }

    /// <summary>Something was left out for want of room.</summary>
    public bool IsCut { get; }

    /// <summary>A word is longer than a line.</summary>
    public bool BreaksWord { get; }

    private bool IsWhole => !IsCut && !BreaksWord;

    /// <summary>How many characters stand in the lines.</summary>
    public int CharactersFitted => lines.Length == 0 ? 0 : lines[^1].End;

    /// <summary>A text in lines no longer than the width. What goes beyond the last line ends in an ellipsis.</summary>
    public static TextBlock Set(string text, Font font, float width = float.PositiveInfinity, int maxLines = int.MaxValue) =>
        TextSetter.Set([new(text)], font, width, maxLines);

    public static TextBlock Set(IReadOnlyList<TextSpan> spans, Font font,
        float width = float.PositiveInfinity, int maxLines = int.MaxValue) =>
        TextSetter.Set(spans, font, width, maxLines);

    /// <summary>
    /// Set so that it fits: as it is, else one size smaller, else in narrower letters, else cut off. Words stay whole for as long
    /// as sizes get smaller.
    /// </summary>
    /// <param name="isName">Names are never cut off as long as sizes get smaller.</param>
    public static TextBlock Fit(IReadOnlyList<TextSpan> spans, Font font, float width, int maxLines, bool isName = false)
    {
        var block = Set(spans, font, width, maxLines);
        if (!block.IsWhole) SetIn(x => x.Smaller);
        if (!block.IsWhole) SetIn(x => x.Narrower);
        while ((block.BreaksWord || isName && block.IsCut) && font != font.Smaller) SetIn(x => x.Smaller);
        return block;

        void SetIn(Func<Font, Font> other)
        {
            spans = [.. spans.Select(x => x with { Font = x.Font is null ? null : other(x.Font) })];
            font = other(font);
            block = Set(spans, font, width, maxLines);
        }
    }

    /// <summary>Where a character of the first line begins.</summary>
    public float EdgeOf(int character) => lines.Length == 0 ? 0 : lines[0].EdgeOf(character);

    /// <summary>The character of the first line whose left edge is nearest.</summary>
    public int CharacterAt(float x) => lines.Length == 0 ? 0 : lines[0].CharacterAt(x);

    /// <param name="shown">Only the first so many characters are drawn; the lines stay as they are.</param>
    internal void Draw(Canvas canvas, float x, float y, float width, Color color, TextAlign align, int shown = int.MaxValue)
    {
        foreach (var line in lines)
        {
            var room = width - line.Width;
            var left = x + align switch { TextAlign.Left => 0, TextAlign.Centre => room / 2, _ => room };
            line.Draw(canvas, left, y, color, shown);
            y += Font.LineHeight;
        }
    }
}
