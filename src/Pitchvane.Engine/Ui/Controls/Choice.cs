namespace Pitchvane.Engine;

/// <summary>One of a few, all in sight: tabs, a bar of segments, or loose chips.</summary>
public sealed class Choice : Element
{
    private readonly ToggleGroup group = new();

    /// <param name="icons">Before the words, or in their place.</param>
    public Choice(IEnumerable<Phrase> options, Action<int>? chosen = null, int selected = 0, ToggleStyle style = ToggleStyle.Tab,
        params IconName[] icons)
    {
        var isBar = style == ToggleStyle.Segment;
        (Flow, Align, Wraps, Gap) = (Flow.Row, Align.Centre, style == ToggleStyle.Chip, isBar ? 0 : style == ToggleStyle.Tab ? 4 : 6);
        foreach (var option in options)
        {
            var index = Children.Count;
            Add(new Toggle(option, Choose, index == selected, style, group, icons.ElementAtOrDefault(index)) { Grow = isBar ? 1 : 0 });

            void Choose(bool isOn)
            {
                if (isOn) chosen?.Invoke(index);
            }
        }
        (Clips, Corner, BorderWidth) = (isBar, 4, 1.5f);
    }

    public int Selected
    {
        get => group.Chosen is { } toggle ? group.IndexOf(toggle) : -1;
        set
        {
            for (var i = 0; i < group.Toggles.Count; i++) group.Toggles[i].Show(i == value);
        }
    }

    /// <summary>Segments are equal, unless one would be too narrow for its words.</summary>
    protected override void ArrangeChildren()
    {
        if (Clips)
        {
            var isTight = Children.Any(x => x.NaturalWidth > Inner.Width / Children.Count);
            var part = Math.Min(1, Inner.Width / Children.Sum(x => x.NaturalWidth));
            foreach (var option in Children) option.Basis = isTight ? part * option.NaturalWidth : 0;
        }
        base.ArrangeChildren();
    }

    protected override void PaintOver(Canvas canvas, Rect box)
    {
        if (!Clips) return;
        canvas.Frame(box, Colours.ButtonEdge, BorderWidth, Corner);
        for (var i = 1; i < Children.Count; i++) canvas.Fill(new(Children[i].Bounds.X - 0.75f, 0, 1.5f, box.Height), Colours.ButtonEdge);
    }
}
