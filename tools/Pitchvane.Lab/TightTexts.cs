namespace Pitchvane.Lab;

/// <summary>Finds the texts of a picture that can't be read whole: cut, broken, beyond an edge, or one over the other.</summary>
public static class TightTexts
{
    public static IEnumerable<string> Find()
    {
        var texts = Below(Ui.Root).Select(x => (Text: x, Seen: Seen(x))).Where(x => x.Seen is { Width: > 0, Height: > 0 }).ToList();
        foreach (var (text, seen) in texts)
        {
            if (!text.IsWhole) yield return $"cut: {text.Shown}";
            else if (Stands(text) is var stands && (stands.Width > seen.Width + 1 || stands.Height > seen.Height + 4) && !IsScrolled(text))
                yield return $"beyond an edge: {text.Shown}";
        }
        for (var i = 0; i < texts.Count; i++)
            for (var j = i + 1; j < texts.Count; j++)
                if (Common(texts[i].Seen, texts[j].Seen) is { Width: > 2, Height: > 5 } && !AreMeantTo(texts[i].Text, texts[j].Text))
                    yield return $"one over the other: {texts[i].Text.Shown} / {texts[j].Text.Shown}";
    }

    private static IEnumerable<Text> Below(Element element)
    {
        if (!element.Visible || element.Alpha <= 0) return [];
        return element is Text text && text.Shown.Trim().Length > 0 ? [text] : element.Children.SelectMany(Below);
    }

    /// <summary>The words without the empty part of their box.</summary>
    private static Rect Stands(Text text)
    {
        var box = text.InWindow;
        var width = Math.Min(box.Width, text.PreferredWidth);
        var spare = box.Width - width;
        var shift = text.TextAlign switch { TextAlign.Left => 0, TextAlign.Centre => spare / 2, _ => spare };
        return new(box.X + shift, box.Y, width, box.Height);
    }

    private static Rect Seen(Text text)
    {
        var seen = Common(Stands(text), Ui.Root.InWindow);
        for (Element? element = text.Parent; element is not null; element = element.Parent)
            if (element.Clips) seen = Common(seen, element.InWindow);
        return seen;
    }

    private static bool IsScrolled(Element element)
    {
        for (Element? parent = element.Parent; parent is not null; parent = parent.Parent)
            if (parent is ScrollArea) return true;
        return false;
    }

    /// <summary>Layers lie over each other on purpose, and so do turned sheets, whose boxes are larger than their words.</summary>
    private static bool AreMeantTo(Text below, Text above)
    {
        Element? element = above;
        for (; element is not null && !element.Contains(below); element = element.Parent)
            if (element.Background is { A: > 0 } || element.Turn != 0 || element.Place is not null) return true;
        return element is Layers;
    }

    private static Rect Common(Rect a, Rect b)
    {
        var (x, y) = (Math.Max(a.X, b.X), Math.Max(a.Y, b.Y));
        return new(x, y, Math.Min(a.Right, b.Right) - x, Math.Min(a.Bottom, b.Bottom) - y);
    }
}
