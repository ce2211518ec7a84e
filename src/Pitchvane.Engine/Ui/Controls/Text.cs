namespace Pitchvane.Engine;

/// <summary>
/// Words exactly as given. One that doesn't fit shrinks a step, then ends in an ellipsis. Pieces in another font or colour
/// go into the braces: <c>new Text(Font.Text15) { "Asked: ", { "£2,600", Font.Bold15 } }</c>.
/// </summary>
public class Text : Element
{
    private readonly List<TextSpan> pieces = [];
    private IReadOnlyList<TextSpan>? spans;
    private TextBlock? block;
    private float blockWidth;
    private Phrase said;

    /// <param name="lines">How many lines it may take; 0 for as many as it needs.</param>
    public Text(string value, Font? font = null, Color? color = null, TextAlign align = TextAlign.Left, int lines = 1)
        : this(Phrase.Plain(value), font, color, align, lines) { }

    public Text(Font font, Color? color = null, TextAlign align = TextAlign.Left, int lines = 1) : this("", font, color, align, lines) { }

    private protected Text(Phrase said, Font? font, Color? color, TextAlign align, int lines)
    {
        this.said = said;
        (Font, Color, TextAlign, Lines) = (font ?? Font.Text15, color, align, lines);
    }

    public string Value
    {
        get => said.ToString();
        set => Said = Phrase.Plain(value);
    }

    /// <summary>What can be read, in the language of the moment.</summary>
    public string Shown => string.Concat(Spans.Select(x => x.Text));

    public Font Font { get; set { field = value; Changed(); } }

    /// <summary>Null for the colour of texts around it.</summary>
    public Color? Color { get; set => SetLook(ref field, value); }

    public TextAlign TextAlign { get; set => SetLook(ref field, value); }

    public int Lines { get; set { field = value; Changed(); } }

    /// <summary>Somebody's name, or the name of a thing: set smaller until it stands there whole.</summary>
    public bool IsName { get; set { field = value; Changed(); } }

    /// <summary>Only so many characters are seen, for a text that is being spoken; the lines stay as they are.</summary>
    public int CharactersShown { get; set => SetLook(ref field, value); } = int.MaxValue;

    /// <summary>How many characters found room when it was last laid out.</summary>
    public int CharactersFitted => Block(Inner.Width).CharactersFitted;

    /// <summary>Nothing of it is left out, no word is broken, and its lines stand within its box.</summary>
    public bool IsWhole => Block(Inner.Width) is { IsCut: false, BreaksWord: false } text && text.Height <= Inner.Height + 1;

    /// <summary>How wide it would be in one line.</summary>
    public float PreferredWidth => TextBlock.Set(Spans, Font).Width;

    /// <summary>Less important than its neighbours.</summary>
    public bool IsSoft { get; set => SetLook(ref field, value); }

    protected internal override float Baseline => Padding.Top + Fonts.For(Font.Face).Baseline(Font);

    private protected Phrase Said
    {
        get => said;
        set
        {
            if (said == value && pieces.Count == 0) return;
            said = value;
            pieces.Clear();
            Changed();
        }
    }

    private bool IsFigure => Spans.All(x => !x.Text.Any(char.IsLetter));

    private int MostLines => Lines <= 0 ? int.MaxValue : Lines;

    private IReadOnlyList<TextSpan> Spans => spans ??= pieces.Count > 0 ? pieces : [new(Value)];

    public void Add(string text, Font? font = null, Color? color = null)
    {
        pieces.Add(new(text, font, color));
        Changed();
    }

    /// <summary>Drawn in the softer of the two text colours.</summary>
    public Text Soft()
    {
        IsSoft = true;
        return this;
    }

    private protected void Changed()
    {
        (spans, block) = (null, null);
        Relayout();
        Repaint();
    }

    /// <summary>Words give way to figures, which say nothing once they are cut.</summary>
    internal override float Yields(bool across) => base.Yields(across) * (across && Shrink is null && IsFigure ? 0.05f : 1);

    protected internal override float ContentWidth() => TextBlock.Set(Spans, Font, maxLines: MostLines).Width;

    protected internal override float ContentHeight(float width, bool least) => Math.Max(1, Block(width).LineCount) * Font.LineHeight;

    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        var inner = Inner;
        var color = Color ?? (IsSoft ? Colours.Soft : TextColor);
        var text = Block(inner.Width);
        text.Draw(canvas, inner.X, inner.Y + Math.Max(0, (inner.Height - text.Height) / 2), inner.Width, color, TextAlign, CharactersShown);
    }

    /// <summary>Boxes end on whole pixels: one that has lost less than that still holds the lines it was measured for.</summary>
    private TextBlock Block(float width)
    {
        if (block is not null && (Math.Abs(width - blockWidth) < Ui.Pixel
            || !block.IsCut && MostLines == 1 && block.Font == Font && width >= block.Width)) return block;
        blockWidth = width;
        return block = TextBlock.Fit(Spans, Font, width, MostLines, IsName);
    }
}
