namespace Pitchvane.Engine;

/// <summary>A text of several spans while it is being set.</summary>
internal sealed class Paragraph
{
    private readonly record struct Part(ShapedText Text, Font Font, Color? Color, int Start)
    {
        public int End => Start + Text.Text.Length;
    }

    private readonly Part[] parts;
    private readonly string text;
    private readonly float baseline;
    private readonly Font font;

    public Paragraph(IReadOnlyList<TextSpan> spans, Font font)
    {
        this.font = font;
        parts = new Part[spans.Count];
        var start = 0;
        for (var i = 0; i < spans.Count; i++)
        {
            var own = spans[i].Font ?? font;
            var words = own.Capitals ? Capitals.Of(spans[i].Text) : spans[i].Text;
            parts[i] = new(TextShaper.Shape(words, own), own, spans[i].Color, start);
            start += words.Length;
        }
        text = parts.Length == 1 ? parts[0].Text.Text : string.Concat(parts.Select(x => x.Text.Text));
        baseline = Fonts.For(font.Face).Baseline(font);
    }

    public int Length => text.Length;

    /// <summary>How far a line goes that begins here: to the last word that fits, and one letter at the least.</summary>
    public int EndOfLine(int start, float width)
    {
        var breakAt = -1;
        for (var i = start; i < text.Length; i++)
        {
            if (text[i] == '\n') return i;
            if (i > start && CanBreakBefore(i)) breakAt = i;
            if (!char.IsWhiteSpace(text[i]) && Width(start, i + 1) > width)
                return breakAt > 0 ? TrimEnd(start, breakAt) : Math.Max(i, start + 1);
        }
        return text.Length;
    }

    /// <summary>A line may end here; else it has broken a word that is longer than itself.</summary>
    public bool EndsWord(int end) => text[end] is ' ' or '\n' || CanBreakBefore(end);

    /// <summary>Where the next line begins: behind the spaces or the one line break that ended the last.</summary>
    public int SkipBreak(int end)
    {
        while (end < text.Length && text[end] == ' ') end++;
        return end < text.Length && text[end] == '\n' ? end + 1 : end;
    }

    public TextLine Line(int start, int end) => new([.. Pieces(start, end)], end, baseline);

    /// <summary>As much as fits together with an ellipsis.</summary>
    public TextLine CutLine(int start, float width)
    {
        var dots = TextShaper.Shape("…", font);
        var room = width - TextSetter.Width(dots, font, 0, 1);
        var end = start;
        while (end < text.Length && text[end] != '\n' && Width(start, end + 1) <= room) end++;
        end = TrimEnd(start, end);
        var pieces = Pieces(start, end).ToList();
        pieces.Add(new(dots, font, pieces.LastOrDefault()?.Color, end, Width(start, end)));
        return new([.. pieces], end, baseline);
    }

    private IEnumerable<TextPiece> Pieces(int start, int end)
    {
        var x = 0f;
        foreach (var part in parts)
        {
            var (from, to) = (Math.Max(start, part.Start), Math.Min(end, part.End));
            if (from >= to) continue;
            var isWhole = from == part.Start && to == part.End;
            var words = isWhole ? part.Text : TextShaper.Shape(text[from..to], part.Font, part.Text);
            var piece = new TextPiece(words, part.Font, part.Color, from, x);
            yield return piece;
            x += piece.Width;
        }
    }

    private float Width(int start, int end)
    {
        var width = 0f;
        foreach (var part in parts)
        {
            var (from, to) = (Math.Max(start, part.Start), Math.Min(end, part.End));
            if (from < to) width += TextSetter.Width(part.Text, part.Font, from - part.Start, to - part.Start);
        }
        return width;
    }

    private int TrimEnd(int start, int end)
    {
        while (end > start && text[end - 1] == ' ') end--;
        return end;
    }

    /// <summary>After spaces and hyphens, and anywhere between Chinese characters that no bracket or stop holds together.</summary>
    private bool CanBreakBefore(int i) => text[i] != ' ' && (text[i - 1] is ' ' or '/' || IsHyphenOfWords(i - 1)
        || (IsIdeograph(text[i]) || IsIdeograph(text[i - 1]) || "，。、！？；：".Contains(text[i - 1]))
            && !"，。、！？；：）」』”’》…%".Contains(text[i]) && !"（「『“‘《".Contains(text[i - 1]));

    /// <summary>Those of "4-4-2" and "3-Jahres-Vertrag" hold figures to what follows.</summary>
    private bool IsHyphenOfWords(int i) => text[i] is '-' or '–' && !char.IsDigit(text[i + 1]) && (i == 0 || !char.IsDigit(text[i - 1]));

    private static bool IsIdeograph(char letter) => letter is >= '\u3040' and <= '\u9FFF';
}
