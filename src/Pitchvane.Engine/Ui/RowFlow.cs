namespace Pitchvane.Engine;

/// <summary>One beside the other, in several lines if the row wraps.</summary>
internal sealed class RowFlow : Flow
{
    internal override float Width(Element box)
    {
        var width = Math.Max(0, box.InFlow.Length - 1) * box.Gap;
        foreach (var child in box.InFlow) width += child.NaturalWidth + child.Margin.Across;
        return width;
    }

    internal override float Height(Element box, float width, bool least)
    {
        var items = box.InFlow;
        Span<float> widths = items.Length <= 128 ? stackalloc float[items.Length] : new float[items.Length];
        var height = 0f;
        for (var start = 0; start < items.Length;)
        {
            var end = Line(box, items, widths, start, width);
            height += (start > 0 ? box.Gap : 0) + LineHeight(box, items, widths, start, end, least);
            start = end;
        }
        return height;
    }

    internal override void Arrange(Element box, Rect inner)
    {
        var items = box.InFlow;
        Span<float> widths = items.Length <= 128 ? stackalloc float[items.Length] : new float[items.Length];
        var y = inner.Y;
        for (var start = 0; start < items.Length;)
        {
            var end = Line(box, items, widths, start, inner.Width);
            var isAll = start == 0 && end == items.Length;
            var height = isAll ? inner.Height : LineHeight(box, items, widths, start, end);
            ArrangeLine(box, items.AsSpan(start, end - start), widths[start..end], new(inner.X, y, inner.Width, height));
            y += height + box.Gap;
            start = end;
        }
    }

    /// <summary>Settles the widths of the line that begins here, and says where the next one does.</summary>
    private static int Line(Element box, Element[] items, Span<float> widths, int start, float width)
    {
        var (end, used) = (start, 0f);
        for (; end < items.Length; end++)
        {
            var item = items[end];
            widths[end] = !item.Basis.IsAuto || item.Grow > 0 && item.Width.IsAuto ? item.Basis.In(width) : item.WidthIn(width);
            var more = (end > start ? box.Gap : 0) + item.Margin.Across + (box.Wraps ? Math.Max(widths[end], item.MinWidth) : widths[end]);
            if (box.Wraps && end > start && used + more > width + 0.5f) break;
            used += more;
        }
        var line = items.AsSpan(start, end - start);
        Span<float> least = line.Length <= 128 ? stackalloc float[line.Length] : new float[line.Length];
        var room = width - Math.Max(0, line.Length - 1) * box.Gap;
        for (var i = 0; i < line.Length; i++)
        {
            least[i] = line[i].MinWidth;
            room -= line[i].Margin.Across;
        }
        Fit(line, widths[start..end], least, room, across: true);
        return end;
    }

    private static float LineHeight(Element box, Element[] items, Span<float> widths, int start, int end, bool least = false)
    {
        var (height, above) = (0f, box.Align == Align.Baseline ? Baseline(items.AsSpan(start, end - start)) : 0);
        for (var i = start; i < end; i++)
        {
            var shift = box.Align == Align.Baseline ? above - items[i].Baseline : 0;
            height = Math.Max(height, items[i].HeightAt(widths[i], least) + items[i].Margin.Down + shift);
        }
        return height;
    }

    private static void ArrangeLine(Element box, ReadOnlySpan<Element> items, ReadOnlySpan<float> widths, Rect line)
    {
        var used = Sum(widths) + (items.Length - 1) * box.Gap;
        foreach (var item in items) used += item.Margin.Across;
        var spare = Math.Max(0, line.Width - used);
        var x = line.X + box.Justify switch { Justify.Centre => spare / 2, Justify.End => spare, _ => 0 };
        var gap = box.Gap + (box.Justify == Justify.Between && items.Length > 1 ? spare / (items.Length - 1) : 0);
        var baseline = box.Align == Align.Baseline ? Baseline(items) : 0;
        for (var i = 0; i < items.Length; i++)
        {
            var item = items[i];
            var align = AlignOf(item, box.Align);
            var height = item.Height.IsPart ? item.Height.In(line.Height)
                : align == Align.Stretch && item.Height.IsAuto ? item.ClampHeight(line.Height - item.Margin.Down)
                : item.HeightAt(widths[i]);
            var y = align == Align.Baseline ? baseline - item.Baseline : Shift(align, line.Height - height - item.Margin.Down);
            item.Arrange(x + item.Margin.Left, line.Y + item.Margin.Top + y, widths[i], height);
            x += widths[i] + item.Margin.Across + gap;
        }
    }

    private static float Baseline(ReadOnlySpan<Element> items)
    {
        var lowest = 0f;
        foreach (var item in items) lowest = Math.Max(lowest, item.Baseline);
        return lowest;
    }
}
