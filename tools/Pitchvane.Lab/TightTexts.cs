namespace Pitchvane.Lab;

/// <summary>Finds the texts of a screen that can't be read whole: cut, broken, outside of their box, or one over the other.</summary>
internal static class TightTexts
{
    public static IEnumerable<(Text Text, string Trouble)> Find(Element foreground)
    {
        var texts = Below(foreground).Select(x => (Text: x, Seen: Seen(x))).Where(x => x.Seen is { Width: > 0, Height: > 0 }).ToList();
        foreach (var (text, _) in texts)
        {
            if (!text.IsWhole && !EndsInName(text)) yield return (text, "is cut");
            else if (FindLeft(text) is { } box) yield return (text, $"leaves its {box.GetType().Name}");
        }
        for (var i = 0; i < texts.Count; i++)
            for (var j = i + 1; j < texts.Count; j++)
                if (Common(texts[i].Seen, texts[j].Seen) is { Width: > 2, Height: > 5 } && !AreMeantTo(texts[i].Text, texts[j].Text))
                    yield return (texts[j].Text, $"lies over \"{texts[i].Text.Shown}\"");
    }

    public static IEnumerable<Text> Below(Element element)
    {
        if (!element.Visible || element.Alpha <= 0) return [];
        return element is Text text && text.Shown.Trim().Length > 0 ? [text] : element.Children.SelectMany(Below);
    }

    /// <summary>Of people, clubs and grounds the first letters will do.</summary>
    private static bool EndsInName(Text text)
    {
        var shown = text.Shown.TrimEnd();
        var left = shown.Length - text.CharactersFitted;
        return Names().Any(x => x.Length >= left && shown.EndsWith(x, StringComparison.OrdinalIgnoreCase));
    }

    private static IEnumerable<string> Names() =>
    [
        .. DataManager.Clubs.SelectMany(x => (string[])[x._clubName, x.GetGroundName(), BoardMember.ChairmanOf(x).Name]),
        .. DataManager.Players.Select(x => x._playerName), .. DataManager.Staffs.Select(x => x._name),
        .. Enumerable.Range(0, 4).Select(x => Utils.GetAgentName(x)), DataManager.CurrentUser?.GetFormalName() ?? "",
    ];

    /// <summary>The words without the empty part of their box.</summary>
    public static Rect Stands(Text text)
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

    /// <summary>The innermost box that the words reach out of. What was placed by hand may do so, but not leave the window.</summary>
    private static Element? FindLeft(Text text)
    {
        var words = Stands(text);
        var isPlaced = IsPlaced(text);
        for (Element? around = text.Parent; around is not null; around = around.Parent)
        {
            var box = around.InWindow;
            if (around is ScrollArea area)
                words = area.IsAcross ? words with { X = box.X, Width = 0 } : words with { Y = box.Y, Height = 0 };
            if (isPlaced && around.Clips) words = Common(words, box);
            var isIn = words.X >= box.X - 1 && words.Right <= box.Right + 1 && words.Y >= box.Y - 4 && words.Bottom <= box.Bottom + 4;
            if (!isIn && (!isPlaced || around == Ui.Root)) return around;
            isPlaced |= IsPlaced(around);
        }
        return null;
    }

    private static bool IsPlaced(Element element) =>
        element.Place is not null || element.Margin is { Left: < 0 } or { Top: < 0 } or { Right: < 0 } or { Bottom: < 0 };

    /// <summary>Layers lie over each other on purpose.</summary>
    private static bool AreMeantTo(Text below, Text above)
    {
        Element? element = above;
        for (; element is not null && !element.Contains(below); element = element.Parent)
            if (element.Background is { A: > 0 } || element.Place is not null) return true;
        return element is Layers;
    }

    private static Rect Common(Rect a, Rect b)
    {
        var (x, y) = (Math.Max(a.X, b.X), Math.Max(a.Y, b.Y));
        return new(x, y, Math.Min(a.Right, b.Right) - x, Math.Min(a.Bottom, b.Bottom) - y);
    }
}
