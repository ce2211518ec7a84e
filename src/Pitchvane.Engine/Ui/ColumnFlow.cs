namespace Pitchvane.Engine;

/// <summary>One below the other.</summary>
internal sealed class ColumnFlow : Flow
{
    internal override float Width(Element box)
    {
        var width = 0f;
        foreach (var child in box.InFlow) width = Math.Max(width, child.NaturalWidth + child.Margin.Across);
        return width;
    }

    internal override float Height(Element box, float width, bool least)
    {
        var height = Math.Max(0, box.InFlow.Length - 1) * box.Gap;
        foreach (var child in box.InFlow) height += child.HeightAt(WidthOf(child, box, width), least) + child.Margin.Down;
        return height;
    }

    internal override void Arrange(Element box, Rect inner)
    {
        var items = box.InFlow;
        Span<float> heights = items.Length <= 128 ? stackalloc float[items.Length] : new float[items.Length];
        Span<float> least = items.Length <= 128 ? stackalloc float[items.Length] : new float[items.Length];
        var room = inner.Height - Math.Max(0, items.Length - 1) * box.Gap;
        for (var i = 0; i < items.Length; i++)
        {
            var item = items[i];
            var content = item.Height.IsPart ? item.Height.In(inner.Height) : item.HeightAt(WidthOf(item, box, inner.Width));
            heights[i] = item.Grow > 0 ? item.Basis.In(inner.Height) : content;
            least[i] = item.HeightAt(WidthOf(item, box, inner.Width), least: true);
            room -= item.Margin.Down;
        }
        Fit(items, heights, least, room, across: false);
        var spare = Math.Max(0, room - Sum(heights));
        var y = inner.Y + box.Justify switch { Justify.Centre => spare / 2, Justify.End => spare, _ => 0 };
        var gap = box.Gap + (box.Justify == Justify.Between && items.Length > 1 ? spare / (items.Length - 1) : 0);
        for (var i = 0; i < items.Length; i++)
        {
            var item = items[i];
            var width = WidthOf(item, box, inner.Width);
            var shift = Shift(AlignOf(item, box.Align), inner.Width - width - item.Margin.Across);
            item.Arrange(inner.X + item.Margin.Left + shift, y + item.Margin.Top, width, heights[i]);
            y += heights[i] + item.Margin.Down + gap;
        }
    }
}
