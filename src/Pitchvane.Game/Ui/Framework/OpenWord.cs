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
    private readonly Func<Element>? choices;
    private readonly Action? pressed;
    private readonly Text words;

    /// <param name="says">What is chosen now, as the sentence has it.</param>
    /// <param name="choices">Made when they are asked for, and shown below.</param>
    public OpenWord(Func<string> says, Font font, Func<Element> choices) : this(says, font)
    {
        (this.choices, Padding) = (choices, new(10, 0, 6, 0));
        Add(new Icon("chevron-down", 16));
    }

    /// <param name="pressed">Shows the choices elsewhere.</param>
    public OpenWord(Func<string> says, Font font, Action pressed) : this(says, font) => (this.pressed, Padding) = (pressed, (0, 9));

    private OpenWord(Func<string> says, Font font)
    {
        this.says = says;
        (Flow, Align, Gap, Corner, Height) = (Flow.Row, Align.Centre, 4, 3, font.LineHeight + 4);
        Add(words = new Text(says(), font.Bold) { IsName = true });
    }

    /// <summary>Its choices are in sight elsewhere.</summary>
    public bool IsOpen { get; set => SetLook(ref field, value); }

    protected override Color TextColor => IsOpen ? Color.White : Palette.Ink;

    protected override float Bleed => tip;

    /// <summary>Something else may be chosen now.</summary>
    public void Refresh() => words.Value = says();

    protected override void Clicked()
    {
        pressed?.Invoke();
        if (choices is null || Ui.CloseList()) return;
        var sheet = new WordSheet { choices() };
        Ui.OpenList(sheet, this);
        sheet.ShowChosen();
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        var ground = IsOpen ? Palette.Ink : Yellow;
        canvas.Fill(box, IsHovered || IsPressed ? Color.Lerp(ground, TextColor, IsPressed ? 0.2f : 0.1f) : ground, Corner);
        if (!IsOpen) return;
        var middle = box.Width / 2;
        canvas.FillShape(Shape.Polygon(
            new(middle - tip, box.Height - 1), new(middle + tip, box.Height - 1), new(middle, box.Height + tip)), ground);
    }

    protected override void PaintOver(Canvas canvas, Rect box) => PaintFocus(canvas, box);
}
