namespace Pitchvane.Engine;

/// <summary>Breaks texts into lines.</summary>
internal static class TextSetter
{
    /// <summary>
    /// A text may stand over by this much: boxes end on whole pixels, texts don't. In small windows a pixel is larger, and a box within
    /// another has lost one twice.
    /// </summary>
    private static float Tolerance => Ui.PixelScale < 1 ? 2 * Ui.Pixel : 1;

    public static TextBlock Set(IReadOnlyList<TextSpan> spans, Font font, float width, int maxLines)
    {
        var text = new Paragraph(spans, font);
        var lines = new List<TextLine>();
        var start = 0;
        bool isCut = false, breaksWord = false;
        while (start <= text.Length && !isCut)
        {
            var end = text.EndOfLine(start, width + Tolerance);
            var isLast = lines.Count + 1 >= maxLines;
            isCut = isLast && text.SkipBreak(end) < text.Length;
            lines.Add(isCut ? text.CutLine(start, width + Tolerance) : text.Line(start, end));
            if (end >= text.Length) break;
            breaksWord |= !isCut && !text.EndsWord(end);
            start = text.SkipBreak(end);
        }
        return new([.. lines], font, isCut, breaksWord);
    }

    public static float Width(ShapedText text, Font font, int from, int to) =>
        (text.Edges[to] - text.Edges[from]) * font.Size + (to - from) * font.Spacing;

    public static string SmallLetters(string text) =>
        (Texts.Code == "tr" ? text.Replace('I', 'ı').Replace('İ', 'i') : text).ToLowerInvariant();
}
