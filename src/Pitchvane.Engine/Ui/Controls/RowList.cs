namespace Pitchvane.Engine;

/// <summary>
/// Thousands of rows of one height, of which only those in sight exist: <c>new RowList&lt;Player&gt;(44, Row) { Items = squad }</c>.
/// </summary>
public sealed class RowList<T>(float rowHeight, Func<T, int, Element> row, float grow = 1) : ScrollArea(grow: grow)
{
    private readonly Dictionary<int, Element> rows = [];
    private readonly List<int> gone = [];
    private IReadOnlyList<T> items = [];

    /// <summary>Something above the first row, which moves away with them.</summary>
    public Element? Lead
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    /// <summary>Room between it and the first row, for whatever lies over the list and stays in sight.</summary>
    public float RoomBelowLead { get; set => Set(ref field, value); }

    /// <summary>Set it anew when its content changed.</summary>
    public IReadOnlyList<T> Items
    {
        get => items;
        set
        {
            items = value;
            Refresh();
        }
    }

    /// <summary>Makes the rows in sight anew, from what their items say now.</summary>
    public void Refresh()
    {
        rows.Clear();
        Clear();
        Add(Lead);
        Relayout();
    }

    /// <summary>Brings a row into sight.</summary>
    public void Reveal(int index)
    {
        Ui.Layout();
        var top = Above + index * rowHeight;
        if (top < Position) GlideTo(top);
        else if (top + rowHeight > Position + Length) GlideTo(top + rowHeight - Length);
    }

    /// <summary>How far down the rows begin.</summary>
    private float Above => LeadHeight + RoomBelowLead;

    internal float LeadHeight => Lead is { Visible: true } lead ? lead.HeightAt(Inner.Width) : 0;

    protected internal override float ContentHeight(float width, bool least) => Above + items.Count * rowHeight;

    protected override float ArrangeContent()
    {
        Lead?.Arrange(Padding.Left, 0, Inner.Width, LeadHeight);
        var (first, last) = InSight();
        foreach (var index in rows.Keys)
            if (index < first || index > last) gone.Add(index);
        foreach (var index in gone)
        {
            rows[index].Remove();
            rows.Remove(index);
        }
        gone.Clear();
        for (var i = first; i <= last; i++)
        {
            if (!rows.TryGetValue(i, out var element)) Add(rows[i] = element = row(items[i], i));
            element.Arrange(Padding.Left, Above + i * rowHeight, Inner.Width, rowHeight);
        }
        return Above + items.Count * rowHeight;
    }

    protected override void Scroll()
    {
        var (first, last) = InSight();
        if (!rows.ContainsKey(first) || !rows.ContainsKey(last)) Relayout();
    }

    /// <summary>One row more at both ends, so that the keyboard finds its way on.</summary>
    private (int First, int Last) InSight() =>
        (Math.Max(0, (int)((Position - Above) / rowHeight) - 1),
            Math.Min(items.Count - 1, (int)((Position - Above + Length) / rowHeight) + 1));
}
