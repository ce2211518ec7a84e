namespace Pitchvane.Engine;

/// <summary>Children side by side, in the middle of the row's height unless told otherwise.</summary>
public class Row : Element
{
    public Row(float gap = 0, Sides padding = default, Align align = Align.Centre, Justify justify = Justify.Start,
        bool wraps = false, Length width = default, Length height = default, float grow = 0, Color? fill = null)
    {
        Flow = Flow.Row;
        (Gap, Padding, Align, Justify, Wraps) = (gap, padding, align, justify, wraps);
        (Width, Height, Grow, Background) = (width, height, grow, fill);
    }
}

/// <summary>Children one below the other, as wide as the column unless told otherwise.</summary>
public class Column : Element
{
    public Column(float gap = 0, Sides padding = default, Align align = Align.Stretch, Justify justify = Justify.Start,
        Length width = default, Length height = default, float grow = 0, Color? fill = null)
    {
        (Gap, Padding, Align, Justify) = (gap, padding, align, justify);
        (Width, Height, Grow, Background) = (width, height, grow, fill);
    }
}

/// <summary>Children on top of each other, each as large as the whole.</summary>
public class Layers : Element
{
    public Layers(Sides padding = default, Align align = Align.Stretch, Length width = default, Length height = default,
        float grow = 0, Color? fill = null)
    {
        Flow = Flow.Layers;
        (Padding, Align, Width, Height, Grow, Background) = (padding, align, width, height, grow, fill);
    }
}

/// <summary>
/// Children in the cells of a table, row after row: <c>new Grid([44, Length.Rest, Length.Auto], gap: 12)</c>. Rows are as
/// high as their content unless they are given as well.
/// </summary>
public class Grid : Element
{
    public Grid(Length[] columns, Length[]? rows = null, float gap = 0, float? rowGap = null, Sides padding = default,
        Align align = Align.Stretch, Length width = default, Length height = default, float grow = 0, Color? fill = null)
    {
        Flow = new GridFlow(columns, rows ?? [], rowGap ?? gap);
        (Gap, Padding, Align) = (gap, padding, align);
        (Width, Height, Grow, Background) = (width, height, grow, fill);
    }

    public void SetColumns(Length[] columns) => Flow = new GridFlow(columns, [], Gap);
}

/// <summary>Takes the room that is left, and so pushes its neighbours apart.</summary>
public sealed class Spacer : Element
{
    public Spacer() => Grow = 1;
}
