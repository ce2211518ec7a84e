namespace Pitchvane.Game;

/// <summary>
/// A yellow word in a sentence, and behind it what could stand there instead. It opens its choices below itself, unless whoever
/// made it has a place of his own for them: then it turns dark and points to them.
/// </summary>
internal sealed class OpenWord : Control
{
    private const float tip = 11;

    public static readonly Color Yellow = Color.Hex(0xF3C13A);

    private readonly Func<string> says;
    private readonly Func<OpenWord, Element> choices;
    private readonly Action<OpenWord>? opened;
    private readonly Text words;

    /// <param name="says">What is chosen now, as the sentence has it.</param>
    /// <param name="choices">Made when they are asked for.</param>
    /// <param name="opened">Shows the choices elsewhere.</param>
    public OpenWord(Func<string> says, Func<OpenWord, Element> choices, Font font, Action<OpenWord>? opened = null)
    {
        (this.says, this.choices, this.opened) = (says, choices, opened);
        (Flow, Align, Gap, Corner, Height) = (Flow.Row, Align.Centre, 4, 3, font.LineHeight + 4);
        Padding = opened is null ? new Sides(10, 0, 6, 0) : (0, 9);
        Add(words = new Text(says(), font.Bold) { IsName = true });
        if (opened is null) Add(new Icon("chevron-down", 16));
    }

    /// <summary>Its choices are in sight.</summary>
    public bool IsOpen
    {
        get => opened is null ? Ui.IsListOpen(this) : field;
        set => SetLook(ref field, value);
    }

    public Element Choices => choices(this);

    protected override Color TextColor => IsOpen && opened is not null ? Color.White : Palette.Ink;

    protected override float Bleed => tip;

    /// <summary>Something else may be chosen now.</summary>
    public void Refresh() => words.Value = says();

    protected override void Clicked()
    {
        if (opened is not null) opened(this);
        else if (!Ui.CloseList())
        {
            var sheet = new WordSheet { Choices };
            Ui.OpenList(sheet, this);
            sheet.ShowChosen();
        }
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        var ground = TextColor == Color.White ? Palette.Ink : Yellow;
        canvas.Fill(box, IsHovered || IsPressed ? Color.Lerp(ground, TextColor, IsPressed ? 0.2f : 0.1f) : ground, Corner);
        if (!IsOpen || opened is null) return;
        var middle = box.Width / 2;
        canvas.FillShape(Shape.Polygon(
            new(middle - tip, box.Height - 1), new(middle + tip, box.Height - 1), new(middle, box.Height + tip)), ground);
    }

    protected override void PaintOver(Canvas canvas, Rect box) => PaintFocus(canvas, box);
}
