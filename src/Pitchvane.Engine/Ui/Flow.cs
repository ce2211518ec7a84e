namespace Pitchvane.Engine;

/// <summary>How the children of an element follow each other.</summary>
public abstract class Flow
{
    public static Flow Row { get; } = new RowFlow();

    public static Flow Column { get; } = new ColumnFlow();

    /// <summary>All in the same place, the last on top.</summary>
    public static Flow Layers { get; } = new LayerFlow();

    /// <summary>The width that the children would like, without padding.</summary>
    internal abstract float Width(Element box);

    /// <summary>The height that the children need at this width, without padding.</summary>
    internal abstract float Height(Element box, float width, bool least = false);

    internal abstract void Arrange(Element box, Rect inner);

    /// <summary>Where something stands in a gap of so much spare room.</summary>
    internal static float Shift(Align align, float spare) =>
        align switch { Align.Centre => spare / 2, Align.End => spare, _ => 0 };

    internal static Align AlignOf(Element child, Align usual)
    {
        var align = child.AlignSelf ?? usual;
        return align == Align.Stretch && child.Hugs ? Align.Start : align;
    }

    /// <summary>How wide a child becomes that has the whole width to itself.</summary>
    internal static float WidthOf(Element child, Element box, float width)
    {
        var room = width - child.Margin.Across;
        return AlignOf(child, box.Align) == Align.Stretch && child.Width.IsAuto
            ? child.ClampWidth(room)
            : Math.Min(child.WidthIn(width), room);
    }

    /// <summary>Shares out what is left over, or takes away what is lacking, within what each child allows.</summary>
    internal static void Fit(ReadOnlySpan<Element> items, Span<float> sizes, ReadOnlySpan<float> least, float room, bool across)
    {
        Span<bool> settled = items.Length <= 128 ? stackalloc bool[items.Length] : new bool[items.Length];
        Span<float> start = items.Length <= 128 ? stackalloc float[items.Length] : new float[items.Length];
        Span<float> wanted = items.Length <= 128 ? stackalloc float[items.Length] : new float[items.Length];
        sizes.CopyTo(start);
        for (var i = 0; i < items.Length; i++) sizes[i] = Allowed(items[i], start[i], least[i], across);
        var grows = Sum(sizes) < room;
        for (var i = 0; i < items.Length; i++) settled[i] = grows ? start[i] > sizes[i] : start[i] < sizes[i];

        // Whoever reaches a limit keeps to it, and the others share again, until nobody does.
        for (var error = 1f; Math.Abs(error) > 0.01f;)
        {
            var (free, weights) = (room, 0f);
            for (var i = 0; i < items.Length; i++)
            {
                free -= settled[i] ? sizes[i] : start[i];
                if (!settled[i]) weights += Weight(items[i], start[i], grows, across);
            }
            if (weights <= 0) return;
            error = 0;
            for (var i = 0; i < items.Length; i++)
            {
                if (settled[i]) continue;
                wanted[i] = start[i] + free * Weight(items[i], start[i], grows, across) / weights;
                sizes[i] = Allowed(items[i], wanted[i], least[i], across);
                error += sizes[i] - wanted[i];
            }
            for (var i = 0; i < items.Length; i++) settled[i] |= error > 0 ? sizes[i] > wanted[i] : sizes[i] < wanted[i];
        }
    }

    internal static float Sum(ReadOnlySpan<float> values)
    {
        var sum = 0f;
        foreach (var value in values) sum += value;
        return sum;
    }

    private static float Allowed(Element item, float size, float least, bool across) =>
        Math.Max(least, Math.Min(across ? item.MaxWidth : item.MaxHeight, size));

    private static float Weight(Element item, float size, bool grows, bool across) => grows ? item.Grow : item.Yields(across) * size;
}
