namespace Pitchvane.Engine;

/// <summary>
/// A list with a head, of which only the rows in sight exist. Columns stand in the braces: caption, width, what a cell
/// shows, and what to sort by when the caption is pressed:
/// <c>new Table&lt;Player&gt;(OnChoose) { { "Age", 40, x => new Text($"{x.Age}"), x => x.Age } }</c>.
/// </summary>
public sealed class Table<T> : Element where T : class
{
    private sealed class RowTile(T item, Action? clicked, float height, Color? ground) : Tile(clicked, height: height)
    {
        public T Item => item;

        /// <param name="colours">Of the whole row; null for a mark at its edge.</param>
        public void Mark(bool isMarked, Theme? colours) => (Selected, Theme, Background) =
            (isMarked && colours is null, isMarked ? colours : null, isMarked && colours is not null ? colours.Ground : ground);
    }

    private sealed record Column(Phrase Caption, Length Width, Func<T, Element> Cell, Func<T, IComparable?>? SortBy, TextAlign Align,
        Func<Icon>? Sign);

    private const float headHeight = 36;

    private readonly List<Column> columns = [];
    private readonly Grid head;
    private readonly RowList<T> rows;
    private readonly Action<T>? chosen;
    private readonly float rowHeight;
    private IReadOnlyList<T> items = [];
    private (Column Column, bool IsDown)? sorting;
    private (int Count, Func<IReadOnlyList<T>, Element?> Show)? feature;
    private Element? overRows;

    public Table(Action<T>? chosen = null, float rowHeight = 44, float grow = 1)
    {
        (this.chosen, this.rowHeight, Grow) = (chosen, rowHeight, grow);
        head = new Grid([], align: Align.Centre, height: headHeight - 1);
        rows = new RowList<T>(rowHeight, Row);
        base.Add(head);
        base.Add(new Line());
        base.Add(rows);
    }

    /// <summary>In the order given until a caption is pressed. Set it anew when something changed.</summary>
    public IReadOnlyList<T> Items
    {
        get => items;
        set
        {
            items = value;
            Sort();
        }
    }

    /// <summary>A ground of its own for some rows.</summary>
    public Func<T, Color?>? RowColour { get; set; }

    /// <summary>The row that is marked.</summary>
    public T? Selected
    {
        get;
        set
        {
            field = value;
            foreach (var row in rows.Children.OfType<RowTile>()) row.Mark(row.Item == value, SelectedColours);
        }
    }

    /// <summary>The marked row stands out as a whole; null marks only its edge.</summary>
    public Theme? SelectedColours { get; set; }

    /// <summary>As long as nobody sorts them, a strong line parts rows of different groups.</summary>
    public Func<T, object>? GroupOf { get; set; }

    /// <summary>Whose row the pointer rests on, or the keyboard has reached.</summary>
    public T? Pointed => ItemAt(Ui.Hovered) ?? (Ui.ShowsFocus ? ItemAt(Ui.Focus) : null);

    /// <summary>What it shows now is read from the first row on.</summary>
    public void BeginAnew() => rows.Position = 0;

    /// <param name="sign">Stands in place of the caption, which is told to whoever rests on it.</param>
    public void Add(Phrase caption, Length width, Func<T, Element> cell,
        Func<T, IComparable?>? sortBy = null, TextAlign align = TextAlign.Left, Func<Icon>? sign = null)
    {
        columns.Add(new(caption, width, cell, sortBy, align, sign));
        ShowHead();
    }

    /// <summary>The first so many stand above the head in large. They move away with the rows; the head stays in sight.</summary>
    public void Feature(int count, Func<IReadOnlyList<T>, Element?> show)
    {
        (feature, Flow, rows.RoomBelowLead) = ((count, show), Flow.Layers, headHeight);
        Replace([rows, overRows = new Engine.Column(fill: Colours.SheetAlt) { head, new Line() }.At(left: 0, top: 0, right: 0)]);
        rows.Moved += PlaceHead;
        Sort();
    }

    protected override void Arranged() => PlaceHead();

    /// <summary>Between the large ones and the rows, as far as that is in sight.</summary>
    private void PlaceHead()
    {
        var lowest = Math.Max(0, Bounds.Height - headHeight);
        if (overRows is not null) overRows.Offset = new(0, Math.Clamp(rows.LeadHeight - rows.Position, 0, lowest));
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        if (overRows is null) canvas.Fill(head.Bounds, Colours.SheetAlt);
    }

    private T? ItemAt(Element? element)
    {
        while (element is not null and not RowTile) element = element.Parent;
        return element is RowTile row && Contains(row) ? row.Item : null;
    }

    private Element Row(T item, int index) => new RowTile(
        item, chosen is null ? null : () => chosen(item), rowHeight, RowColour?.Invoke(item))
    {
        new Grid([.. columns.Select(x => x.Width)], align: Align.Centre, grow: 1) { columns.Select(x => Cell(x, x.Cell(item))) },
        EndsGroup(index) ? new Line(color: Palette.Ink).Least(height: 2).At(0, rowHeight - 2, 0) : new Line().At(0, rowHeight - 1, 0),
    }.With(x => x.Mark(item == Selected, SelectedColours));

    private bool EndsGroup(int index) => GroupOf is { } group && sorting is null && index + 1 < items.Count
        && !group(items[index]).Equals(group(items[index + 1]));

    private static Element Cell(Column column, Element content)
    {
        if (content is Text text) text.TextAlign = column.Align;
        if (column.Align == TextAlign.Left || content is Text) return content;
        return new Row(justify: column.Align == TextAlign.Right ? Justify.End : Justify.Centre) { content };
    }

    private void ShowHead()
    {
        head.SetColumns([.. columns.Select(x => x.Width)]);
        head.Replace(columns.Select(x => new TableHead(x.Caption, x.Align, sorting?.Column == x ? sorting.Value.IsDown : null,
            x.SortBy is null ? null : () => SortBy(x), x.Sign?.Invoke())));
    }

    /// <summary>The largest number or the first name on top; pressed again, the other way round. What has no value counts least.</summary>
    private void SortBy(Column column)
    {
        var isNamed = items.Select(column.SortBy!).FirstOrDefault(x => x is not null) is string;
        sorting = (column, sorting?.Column == column ? !sorting.Value.IsDown : !isNamed);
        ShowHead();
        Sort();
    }

    private void Sort()
    {
        IReadOnlyList<T> sorted = sorting is not { } by ? items
            : by.IsDown ? [.. items.OrderByDescending(Value)]
            : [.. items.OrderBy(Value)];
        if (feature is var (count, show))
        {
            rows.Lead = sorted.Count == 0 ? null : show([.. sorted.Take(count)]);
            sorted = [.. sorted.Skip(count)];
            overRows?.Visible = sorted.Count > 0;
        }
        rows.Items = sorted;

        IComparable? Value(T item)
        {
            var value = sorting!.Value.Column.SortBy!(item);
            return value is string name ? Alphabet.KeyOf(name) : value;
        }
    }
}

/// <summary>The caption of a column; an arrow shows which one the rows are sorted by.</summary>
internal sealed class TableHead : Tile
{
    private static readonly Font font = new(Face.Bold, 12, 16, 0.6f);

    public TableHead(Phrase caption, TextAlign align, bool? isDown, Action? clicked, Icon? sign) : base(clicked, gap: 4, height: 35)
    {
        Justify = align switch { TextAlign.Left => Justify.Start, TextAlign.Centre => Justify.Centre, _ => Justify.End };
        Enabled = clicked is not null;
        if (sign is not null) Add(sign.Tip($"{caption}"));
        else Add(new Label(caption, font) { IsSoft = true });
        if (isDown is { } down) Add(new Icon(down ? "arrow-solid-down" : "arrow-solid-up", 10));
    }
}
