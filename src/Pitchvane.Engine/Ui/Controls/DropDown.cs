namespace Pitchvane.Engine;

/// <summary>One of many, in a list that opens. Options may be there but not to be had.</summary>
public sealed class DropDown : Control
{
    private readonly Action<int>? chosen;
    private readonly Func<string, string>? words;
    private readonly Func<string, Element?>? mark;
    private readonly Layers chosenMark = new();
    private readonly Text label;
    private int selected;

    /// <param name="prefix">Soft words before what is chosen: "From".</param>
    /// <param name="words">What an option is called, where it is something else, such as an id.</param>
    /// <param name="mark">A small picture before the words.</param>
    public DropDown(IEnumerable<string> options, Action<int>? chosen = null, int selected = 0, Phrase prefix = default,
        Func<string, string>? words = null, Func<string, Element?>? mark = null)
    {
        (this.chosen, this.words, this.mark, this.selected, Options) = (chosen, words, mark, selected, [.. options]);
        (Flow, Align, Gap, Corner, Height, Padding) = (Flow.Row, Align.Centre, 8, 4, 40, (0, 12));
        if (!prefix.IsNothing) Add(new Label(prefix, Font.Text14) { IsSoft = true, Shrink = 0 });
        Add(chosenMark);
        Add(label = new Text(Font.Bold14) { Grow = 1 });
        Add(new Icon("chevron-down", 18));
        ShowChosen();
    }

    public IReadOnlyList<string> Options { get; private set; }

    /// <summary>Says which options are greyed.</summary>
    public Func<int, bool>? IsOff { get; set; }

    public int Selected
    {
        get => selected;
        set
        {
            selected = value;
            ShowChosen();
        }
    }

    protected internal override Color TextColor => IsActive ? Colours.Text : Colours.Faint;

    public void SetOptions(IEnumerable<string> options, int selected = 0)
    {
        Options = [.. options];
        Selected = selected;
        Relayout();
    }

    /// <summary>As wide as its longest option, so that it keeps its size.</summary>
    protected internal override float ContentWidth()
    {
        var widest = Options.Count == 0 ? 0 : Options.Max(x => TextBlock.Set(WordsOf(x), label.Font).Width);
        return base.ContentWidth() - label.NaturalWidth + MathF.Ceiling(widest);
    }

    protected internal override void Clicked() => Open(this);

    /// <summary>Its list at another control, which shows in its own way what was chosen.</summary>
    public void Open(Control at)
    {
        if (Ui.CloseList()) return;
        var list = new ListSheet { Options.Select((option, index) => new Option(option, index, this)) };
        Ui.OpenList(list, at);
        if (list.Find<Option>(x => x.Selected) is not { } current) return;
        Ui.Layout();
        list.Reveal(current);
        Ui.Focus = current;
    }

    protected internal override bool KeyDown(Key key)
    {
        if (key is not (Key.Up or Key.Down) || !Ui.ShowsFocus || Ui.IsListOpen(this)) return false;
        Clicked();
        return true;
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        var colours = Colours;
        var isOpen = Ui.IsListOpen(this);
        canvas.Fill(box, IsActive ? colours.Field : colours.Track, Corner);
        canvas.Frame(box, isOpen ? colours.Strong : IsHovered && IsActive ? colours.Soft : colours.FieldEdge, isOpen ? 2 : 1, Corner);
    }

    protected override void PaintOver(Canvas canvas, Rect box) => PaintFocus(canvas, box);

    private void ShowChosen()
    {
        var option = selected >= 0 && selected < Options.Count ? Options[selected] : null;
        label.Value = option is null ? "" : WordsOf(option);
        chosenMark.Clear();
        chosenMark.Add(option is null ? null : mark?.Invoke(option));
        chosenMark.Visible = chosenMark.Children.Count > 0;
    }

    private string WordsOf(string option) => words?.Invoke(option) ?? option;

    private void Choose(int index)
    {
        Ui.CloseList();
        Selected = index;
        chosen?.Invoke(index);
    }

    private sealed class Option : Tile
    {
        public Option(string text, int index, DropDown owner) : base(() => owner.Choose(index), padding: (0, 12), height: 36)
        {
            Selected = index == owner.selected;
            Enabled = owner.IsOff?.Invoke(index) != true;
            Gap = 8;
            Add(owner.mark?.Invoke(text));
            Add(new Text(owner.WordsOf(text), Font.Text14));
        }

        protected internal override Color TextColor => Enabled ? Colours.Text : Colours.Faint;
    }
}

/// <summary>The sheet that an open list lies on.</summary>
public sealed class ListSheet : ScrollArea
{
    public ListSheet() : base(grow: 0, padding: (4, 0)) => (Corner, Background) = (4, Color.None);

    protected override float Bleed => 20;

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Shadow(box, Corner);
        canvas.Fill(box, Colours.Field, Corner);
    }

    protected override void PaintOver(Canvas canvas, Rect box)
    {
        base.PaintOver(canvas, box);
        canvas.Frame(box, Colours.FieldEdge, 1, Corner);
    }
}
