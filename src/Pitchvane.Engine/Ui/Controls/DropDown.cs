namespace Pitchvane.Engine;

/// <summary>One of many, in a list that opens and goes to what is typed. Options may be there but not to be had.</summary>
public sealed class DropDown : Control
{
    /// <summary>After so many seconds a new word begins.</summary>
    private const float WordEnds = 1;

    private readonly Action<int>? chosen;
    private readonly Func<string, string>? words;
    private readonly Func<string, Element?>? mark;
    private readonly Layers chosenMark = new();
    private readonly Text label;
    private int selected;
    private string typed = "";
    private double lastTyped;
    private Option[] open = [];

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
        typed = "";
        open = [.. Options.Select((option, index) => new Option(option, index, this))];
        var list = new ListSheet { open };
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

    protected internal override void TextTyped(string text)
    {
        if (!char.IsLetterOrDigit(text[0])) return;
        Open(this);
        Seek(text);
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

    private bool IsInWord => typed.Length > 0 && Clock.UnscaledTime - lastTyped < WordEnds;

    /// <summary>
    /// To the next one that begins with what was typed, or has a word that does. One letter again and again goes through its names.
    /// </summary>
    private void Seek(string text)
    {
        typed = IsInWord ? typed + text : text.TrimStart();
        lastTyped = Clock.UnscaledTime;
        if (typed.Length == 0) return;
        var (word, at) = (Alphabet.PlainOf(typed), Array.FindIndex(open, x => x.IsFocused));
        var found = Find(word, word.Length == 1 ? at + 1 : Math.Max(at, 0));
        if (found is null && word.All(x => x == word[0])) found = Find(word[..1], at + 1);
        if (found is not null) Ui.Reach(found);
    }

    private Option? Find(string word, int from)
    {
        var inTurn = open.Skip(from).Concat(open.Take(from)).Where(x => x.IsActive).ToList();
        return inTurn.Find(x => x.Name.StartsWith(word, StringComparison.Ordinal))
            ?? inTurn.Find(x => x.Name.Contains($" {word}", StringComparison.Ordinal));
    }

    private void Choose(int index)
    {
        Ui.CloseList();
        Selected = index;
        chosen?.Invoke(index);
    }

    private sealed class Option : Tile
    {
        private readonly DropDown owner;

        public Option(string text, int index, DropDown owner) : base(() => owner.Choose(index), padding: (0, 12), height: 36)
        {
            (this.owner, Name) = (owner, Alphabet.PlainOf(owner.WordsOf(text)));
            Selected = index == owner.selected;
            Enabled = owner.IsOff?.Invoke(index) != true;
            Gap = 8;
            Add(owner.mark?.Invoke(text));
            Add(new Text(owner.WordsOf(text), Font.Text14));
        }

        /// <summary>As it is typed.</summary>
        public string Name { get; }

        protected internal override Color TextColor => Enabled ? Colours.Text : Colours.Faint;

        protected internal override void TextTyped(string text) => owner.Seek(text);

        /// <summary>Within a name a space is a letter, and chooses nothing.</summary>
        protected internal override bool KeyDown(Key key) => key == Key.Space && owner.IsInWord;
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
