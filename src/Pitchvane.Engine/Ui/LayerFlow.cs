namespace Pitchvane.Engine;

/// <summary>All in the same place.</summary>
internal sealed class LayerFlow : Flow
{
    internal override float Width(Element box) => Column.Width(box);

    internal override float Height(Element box, float width, bool least)
    {
        var height = 0f;
        foreach (var child in box.InFlow) height = Math.Max(height, child.HeightAt(WidthOf(child, box, width), least) + child.Margin.Down);
        return height;
    }

    internal override void Arrange(Element box, Rect inner)
    {
        foreach (var child in box.InFlow)
        {
            var align = AlignOf(child, box.Align);
            var width = WidthOf(child, box, inner.Width);
            var height = child.Height.IsPart ? child.Height.In(inner.Height)
                : align == Align.Stretch && child.Height.IsAuto ? child.ClampHeight(inner.Height - child.Margin.Down)
                : child.HeightAt(width);
            var x = Shift(align, inner.Width - width - child.Margin.Across);
            var y = Shift(align, inner.Height - height - child.Margin.Down);
            child.Arrange(inner.X + child.Margin.Left + x, inner.Y + child.Margin.Top + y, width, height);
        }
    }
}
