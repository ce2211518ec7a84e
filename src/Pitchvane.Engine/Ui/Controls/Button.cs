namespace Pitchvane.Engine;

/// <summary>Main is the one thing that a screen is for; Strong what comes next; Quiet hardly shows.</summary>
public enum ButtonStyle { Plain, Strong, Main, Danger, Quiet }

public enum ButtonSize { Small, Normal, Large }

/// <summary>A caption from the game's texts, an icon, or both.</summary>
public class Button : Control
{
    private readonly Action? clicked;
    private readonly Label label;
    private Motion? spinning;
    private float turn;

    public Button(Phrase caption, Action? clicked = null, ButtonStyle style = ButtonStyle.Plain, IconName icon = default,
        ButtonSize size = ButtonSize.Normal, float grow = 0, Length width = default, IconName iconAfter = default)
    {
        this.clicked = clicked;
        Style = style;
        (Flow, Align, Justify, Gap, Corner) = (Flow.Row, Align.Centre, Justify.Centre, 8, 4);
        (Grow, Width) = (grow, width);
        var isMain = style == ButtonStyle.Main;
        (Height, var sides, var font) = size switch
        {
            ButtonSize.Small => (32, 12, Font.Bold14),
            ButtonSize.Large => (52, 24, isMain ? Font.Head28 : Font.Bold17),
            _ => isMain ? (48, 24, Font.Head22) : (40, 18, Font.Bold15),
        };
        Padding = caption.IsNothing ? 0 : (0, sides);
        if (caption.IsNothing) Width = width.IsAuto ? Height : width;
        if (!icon.IsNothing) Add(new Icon(icon, size == ButtonSize.Small ? 18 : 20));
        Add(label = new Label(caption, font) { Visible = !caption.IsNothing });
        if (!iconAfter.IsNothing) Add(new Icon(iconAfter, size == ButtonSize.Small ? 16 : 20));
    }

    public ButtonStyle Style { get; set => SetLook(ref field, value); }

    /// <summary>Enter presses it where nothing else has the focus.</summary>
    protected internal virtual bool IsWayOn => Style == ButtonStyle.Main;

    public Font Font
    {
        get => label.Font;
        set => label.Font = value;
    }

    public Phrase Caption
    {
        get => label.Value;
        set => label.Value = value;
    }

    /// <summary>At work on what it was pressed for; it can't be pressed again meanwhile.</summary>
    public bool IsBusy { get; set => SetLook(ref field, value); }

    protected internal override bool Hugs => Parent?.Flow is RowFlow;

    protected internal override void Clicked()
    {
        if (!IsBusy) clicked?.Invoke();
    }

    protected internal override Color TextColor => IsBusy ? Color.None : Paints().Text;

    protected override void ArrangeChildren() => ArrangeCaption();

    protected override void Paint(Canvas canvas, Rect box)
    {
        var (fill, text, edge) = Paints();
        if (IsActive && IsPressed) fill = fill.A > 0 ? Color.Lerp(fill, text, 0.24f) : text.Fade(0.14f);
        else if (IsActive && IsHovered) fill = fill.A > 0 ? Color.Lerp(fill, text, 0.12f) : text.Fade(0.07f);
        canvas.Fill(box, fill, Corner);
        canvas.Frame(box, edge, 1.5f, Corner);
        if (!IsBusy) return;
        if (spinning is not { IsRunning: true }) spinning = Motion.Start(1, Spin, isEven: true);
        canvas.StrokeShape(Shape.Arc(Rect.Around(box.Centre, 18, 18), turn, 270), text, 2);
    }

    protected override void PaintOver(Canvas canvas, Rect box) => PaintFocus(canvas, box);

    private (Color Fill, Color Text, Color Edge) Paints()
    {
        var colours = Colours;
        var (fill, text, edge) = Style switch
        {
            ButtonStyle.Main => (Palette.Lime, Palette.Ink, Color.None),
            ButtonStyle.Strong => (colours.Strong, colours.OnStrong, Color.None),
            ButtonStyle.Danger => (Color.None, colours.Bad, colours.Bad),
            ButtonStyle.Quiet => (Color.None, colours.Text, Color.None),
            _ => (Color.None, colours.Text, colours.ButtonEdge),
        };
        return IsActive ? (fill, text, edge) : (fill.A > 0 ? colours.Track : fill, colours.Faint, edge.A > 0 ? colours.Track : edge);
    }

    private void Spin(float part)
    {
        turn = part * 360;
        Repaint();
    }
}
