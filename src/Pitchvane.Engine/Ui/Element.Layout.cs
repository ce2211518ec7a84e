namespace Pitchvane.Engine;

/// <summary>Where an element stands and how large it is. Widths are settled from outside, heights follow from them.</summary>
public partial class Element
{
    private Element[]? inFlow;
    private float? naturalWidth;
    private (float Width, float Height)? height, leastHeight;

    internal bool IsArranged { get; private set; }

    /// <summary>The place within the parent.</summary>
    public Rect Bounds { get; private set; }

    public Length Width { get; set => Set(ref field, value); }

    public Length Height { get; set => Set(ref field, value); }

    public float MinWidth { get; set => Set(ref field, value); }

    public float MinHeight { get; set => Set(ref field, value); }

    public float MaxWidth { get; set => Set(ref field, value); } = float.PositiveInfinity;

    public float MaxHeight { get; set => Set(ref field, value); } = float.PositiveInfinity;

    /// <summary>Its share of what is left over in a row or column.</summary>
    public float Grow { get; set => Set(ref field, value); }

    /// <summary>How readily it gives way when there is too little room; null for what suits its kind.</summary>
    public float? Shrink { get; set => Set(ref field, value); }

    /// <summary>Where growing and shrinking start from, in place of its own size.</summary>
    public Length Basis { get; set => Set(ref field, value); }

    public Sides Margin { get; set => Set(ref field, value); }

    public Sides Padding { get; set => Set(ref field, value); }

    /// <summary>Room between children.</summary>
    public float Gap { get; set => Set(ref field, value); }

    public Align Align { get; set => Set(ref field, value); }

    public Justify Justify { get; set => Set(ref field, value); }

    /// <summary>Its own alignment, where it differs from its neighbours'.</summary>
    public Align? AlignSelf { get; set => Set(ref field, value); }

    /// <summary>Children of a row that find no room go on in the next line.</summary>
    public bool Wraps { get; set => Set(ref field, value); }

    /// <summary>Columns and rows that it takes in a grid.</summary>
    public (int Columns, int Rows) Cells { get; set => Set(ref field, value); } = (1, 1);

    /// <summary>Outside the order of its neighbours, at a place of its own.</summary>
    public Place? Place { get; set => Set(ref field, value); }

    protected internal Flow Flow { get; set => Set(ref field, value); } = Flow.Column;

    /// <summary>It keeps to its natural size where others are stretched.</summary>
    protected internal virtual bool Hugs => false;

    /// <summary>Its content may be larger than itself.</summary>
    protected internal virtual bool Scrolls => false;

    /// <summary>How far below its top the first line of text stands.</summary>
    protected internal virtual float Baseline => Padding.Top + (InFlow is [var first, ..] ? first.Margin.Top + first.Baseline : 0);

    internal virtual float Yields(bool across) => Shrink ?? ((across ? Width : Height).IsAuto && !Hugs ? 1 : 0);

    /// <summary>The children that follow one another.</summary>
    internal Element[] InFlow => inFlow ??= [.. children.Where(x => x.Visible && x.Place is null)];

    /// <summary>The box within the padding, in the element's own coordinates.</summary>
    protected internal Rect Inner =>
        new(Padding.Left, Padding.Top, Math.Max(0, Bounds.Width - Padding.Across), Math.Max(0, Bounds.Height - Padding.Down));

    /// <summary>Something about its size or its children changed; they find their places before the next picture.</summary>
    public void Relayout()
    {
        for (var element = this; element is not null; element = element.Parent)
        {
            element.inFlow = null;
            element.naturalWidth = null;
            element.height = element.leastHeight = null;
            element.IsArranged = false;
        }
    }

    /// <summary>As wide as its content would like to be.</summary>
    internal float NaturalWidth => naturalWidth ??=
        ClampWidth(Width.IsAuto || Width.IsPart ? ContentWidth() + Padding.Across : Width.In(0));

    /// <summary>Its width in a box of this width, as long as nobody stretches it.</summary>
    internal float WidthIn(float room) =>
        Width.IsAuto ? Math.Min(NaturalWidth, Math.Max(MinWidth, room - Margin.Across)) : ClampWidth(Width.In(room));

    /// <param name="least">Without what can be scrolled away.</param>
    internal float HeightAt(float width, bool least = false)
    {
        ref var known = ref least ? ref leastHeight : ref height;
        if (known is { } last && last.Width == width) return last.Height;
        var high = !Height.IsAuto && !Height.IsPart ? Height.In(0)
            : least && Scrolls ? 0
            : ContentHeight(Math.Max(0, width - Padding.Across), least) + Padding.Down;
        high = ClampHeight(high);
        known = (width, high);
        return high;
    }

    internal float ClampWidth(float width) => Math.Max(MinWidth, Math.Min(MaxWidth, width));

    internal float ClampHeight(float value) => Math.Max(MinHeight, Math.Min(MaxHeight, value));

    /// <summary>Puts the element into its place, edges on whole pixels, and its children into theirs.</summary>
    internal void Arrange(float x, float y, float width, float high)
    {
        var (left, top) = (Ui.Snap(x), Ui.Snap(y));
        var place = new Rect(left, top, Ui.Snap(x + width) - left, Ui.Snap(y + high) - top);
        if (place != Bounds)
        {
            RepaintAll();
            IsArranged &= place.Width == Bounds.Width && place.Height == Bounds.Height;
            Bounds = place;
            RepaintAll();
        }
        if (IsArranged) return;
        IsArranged = true;
        try
        {
            ArrangeChildren();
            for (var i = 0; i < children.Count; i++)
                if (children[i] is { Visible: true, Place: { } own } child) own.Put(child, Bounds.Width, Bounds.Height);
            Arranged();
        }
        catch (Exception e)
        {
            Fail(e);
        }
    }

    protected internal virtual float ContentWidth() => Flow.Width(this);

    protected internal virtual float ContentHeight(float width, bool least) => Flow.Height(this, width, least);

    protected virtual void ArrangeChildren() => Flow.Arrange(this, Inner);

    /// <summary>It and its children have their places.</summary>
    protected virtual void Arranged() { }
}
