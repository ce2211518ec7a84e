/*
 * Lays children out in a grid in steps that build on each other: PlaceCells gives each child its
 * cells, Widths settles the columns, and Heights measures the children at those widths to settle
 * the rows. Width asks with unlimited room and Height with NaN for the room, so both get what the
 * content needs; Arrange passes the real room and puts the children into their cells. The
 * placement is kept between calls until the box hands out another InFlow array.
 */
namespace Pitchvane.Engine;

/// <summary>Columns and rows that all children share; each child takes the next free cells.</summary>
internal sealed class GridFlow(Length[] columns, Length[] rows, float rowGap) : Flow
{
    private Element[]? placed;
    /// <summary>
    /// Runs parallel to placed: the same index means the same child.
    /// </summary>
    private (int Column, int Row)[] cells = [];
    private int rowCount;

    internal override float Width(Element box)
    {
        var widths = new float[columns.Length];
        Widths(box, widths, float.PositiveInfinity);
        return Sum(widths) + (columns.Length - 1) * box.Gap;
    }

    internal override float Height(Element box, float width, bool least)
    {
        PlaceCells(box);
        Span<float> widths = stackalloc float[columns.Length];
        Widths(box, widths, width);
        var heights = new float[rowCount];
        Heights(box, widths, heights, float.NaN, least);
        // With no children the count of gaps would be -1, so it is held at zero.
        return Sum(heights) + Math.Max(0, rowCount - 1) * rowGap;
    }

    internal override void Arrange(Element box, Rect inner)
    {
        PlaceCells(box);
        Span<float> widths = stackalloc float[columns.Length];
        Widths(box, widths, inner.Width);
        var heights = new float[rowCount];
        Heights(box, widths, heights, inner.Height, least: false);
        for (var i = 0; i < placed!.Length; i++)
        {
            var (child, (column, row)) = (placed[i], cells[i]);
            var (across, down) = Span(child);
            var cell = new Rect(
                inner.X + Sum(widths[..column]) + column * box.Gap + child.Margin.Left,
                inner.Y + Sum(heights.AsSpan(0, row)) + row * rowGap + child.Margin.Top,
                Extent(widths, column, across, box.Gap) - child.Margin.Across,
                Extent(heights, row, down, rowGap) - child.Margin.Down);
            var width = child.Width.IsAuto && !child.Hugs ? child.ClampWidth(cell.Width) : child.WidthIn(cell.Width);
            var align = AlignOf(child, box.Align);
            // HeightAt would measure a part by its content, so here it is taken of the cell's
            // height.
            var height = child.Height.IsPart ? child.Height.In(cell.Height)
                : align == Align.Stretch && child.Height.IsAuto ? child.ClampHeight(cell.Height)
                : child.HeightAt(width);
            child.Arrange(cell.X, cell.Y + Shift(align, cell.Height - height), width, height);
        }
    }

    private void Widths(Element box, Span<float> widths, float room)
    {
        PlaceCells(box);
        var isFree = float.IsPositiveInfinity(room);
        for (var i = 0; i < placed!.Length; i++)
        {
            var column = cells[i].Column;
            // A child across several columns widens none of them. Weighted columns are measured
            // only in unlimited room; otherwise Tracks replaces their size with a share.
            if (Span(placed[i]).Columns > 1 || !(columns[column].IsAuto || isFree && columns[column].Weight > 0)) continue;
            widths[column] = Math.Max(widths[column], placed[i].NaturalWidth + placed[i].Margin.Across);
        }
        Tracks(columns, widths, isFree ? float.NaN : room, box.Gap, canShrink: true);
    }

    private void Heights(Element box, ReadOnlySpan<float> widths, float[] heights, float room, bool least)
    {
        for (var i = 0; i < placed!.Length; i++)
        {
            var (child, (column, row)) = (placed[i], cells[i]);
            var (across, down) = Span(child);
            var width = Extent(widths, column, across, box.Gap) - child.Margin.Across;
            var height = child.HeightAt(child.Width.IsAuto && !child.Hugs ? width : child.WidthIn(width), least) + child.Margin.Down;
            // What a child lacks goes to the last row it covers: with rows of 30 and 20, a gap of
            // 8 and a need of 70, 12 is missing and the second row becomes 32.
            var missing = height - Extent(heights, row, down, rowGap);
            if (missing > 0) heights[row + down - 1] += missing;
        }
        Span<Length> tracks = new Length[rowCount];
        rows.AsSpan(0, Math.Min(rows.Length, rowCount)).CopyTo(tracks);
        // Comparing with NaN gives false, so a mere measurement never starts the second round, and
        // least keeps that round from starting a third.
        var isTooHigh = !least && Sum(heights) + (rowCount - 1) * rowGap > room;
        // The loop above only ever adds to heights, so the smaller needs would not show without
        // clearing.
        if (isTooHigh) Array.Clear(heights);
        if (isTooHigh) Heights(box, widths, heights, room, least: true);
        else Tracks(tracks, heights, room, rowGap, canShrink: false);
    }

    /// <summary>Settles fixed tracks and shares; the sizes hold what the others need.</summary>
    private static void Tracks(ReadOnlySpan<Length> tracks, Span<float> sizes, float room, float gap, bool canShrink)
    {
        // Room 220, gap 10, one fixed track of 50 and weights 1 and 2 leave 150, shared as 50 and
        // 100. Without weights, auto tracks split the rest evenly, or the lack if they can shrink.
        var (free, weights) = (room - (tracks.Length - 1) * gap, 0f);
        for (var i = 0; i < tracks.Length; i++)
        {
            if (tracks[i].Weight > 0) weights += tracks[i].Weight;
            else
            {
                if (!tracks[i].IsAuto) sizes[i] = tracks[i].In(float.IsNaN(room) ? 0 : room);
                free -= sizes[i];
            }
        }
        // Without a known room there is nothing to share, and weighted tracks keep their measured
        // size.
        if (float.IsNaN(room)) return;
        if (free < 0 && !canShrink) free = 0;
        var flexible = 0;
        foreach (var track in tracks) flexible += track.IsAuto ? 1 : 0;
        for (var i = 0; i < tracks.Length; i++)
        {
            if (tracks[i].Weight > 0) sizes[i] = Math.Max(0, free * tracks[i].Weight / weights);
            else if (tracks[i].IsAuto && weights == 0) sizes[i] = Math.Max(0, sizes[i] + free / flexible);
        }
    }

    private void PlaceCells(Element box)
    {
        // Compares the arrays themselves: Relayout drops the old one, so changed children or spans
        // lead to a new placement.
        if (placed == box.InFlow) return;
        placed = box.InFlow;
        cells = new (int, int)[placed.Length];
        var taken = new HashSet<(int, int)>();
        // Only moves forward, so skipped cells stay empty: in three columns, spans of 2, 2 and 1
        // leave the end of the first row free.
        var next = 0;
        rowCount = 0;
        for (var i = 0; i < placed.Length; i++)
        {
            var (across, down) = Span(placed[i]);
            while (next % columns.Length + across > columns.Length || IsTaken(taken, next, across)) next++;
            cells[i] = (next % columns.Length, next / columns.Length);
            for (var x = 0; x < across; x++)
                for (var y = 0; y < down; y++) taken.Add((cells[i].Column + x, cells[i].Row + y));
            rowCount = Math.Max(rowCount, cells[i].Row + down);
        }
    }

    private bool IsTaken(HashSet<(int, int)> taken, int cell, int across)
    {
        // The first row is enough: earlier children start no lower, so one that reaches into a row
        // below covers this row too.
        for (var x = 0; x < across; x++)
            if (taken.Contains((cell % columns.Length + x, cell / columns.Length))) return true;
        return false;
    }

    /// <summary>
    /// A span wider than the grid would never fit, and the search in PlaceCells would not end.
    /// </summary>
    private (int Columns, int Rows) Span(Element child) => (Math.Min(child.Cells.Columns, columns.Length), Math.Max(1, child.Cells.Rows));

    private static float Extent(ReadOnlySpan<float> sizes, int start, int count, float gap) =>
        Sum(sizes.Slice(start, count)) + (count - 1) * gap;
}
