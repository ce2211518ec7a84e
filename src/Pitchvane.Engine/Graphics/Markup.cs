namespace Pitchvane.Engine;

/// <summary>Colours within a text: "&lt;color=#C9E265&gt;goal&lt;/color&gt;". Nothing else is understood.</summary>
public static class Markup
{
    private const string Opening = "<color=";
    private const string Closing = "</color>";

    public static IReadOnlyList<TextSpan> Read(string text)
    {
        var spans = new List<TextSpan>();
        var colors = new Stack<Color>();
        var from = 0;
        for (var i = text.IndexOf('<'); i >= 0; i = text.IndexOf('<', i + 1))
        {
            var rest = text.AsSpan(i);
            var end = rest.IndexOf('>');
            var isClosing = rest.StartsWith(Closing) && colors.Count > 0;
            var color = rest.StartsWith(Opening) && end > 0 ? Color.Parse(rest[Opening.Length..end].ToString()) : null;
            if (!isClosing && color is null) continue;
            Take(i);
            if (isClosing) colors.Pop();
            else colors.Push(color!.Value);
            from = i + end + 1;
        }
        Take(text.Length);
        return spans;

        void Take(int end)
        {
            if (end > from) spans.Add(new(text[from..end], null, colors.Count > 0 ? colors.Peek() : null));
        }
    }
}
