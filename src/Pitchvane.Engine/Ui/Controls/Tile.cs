using System.Numerics;

namespace Pitchvane.Engine;

/// <summary>
/// Anything that can be pressed as a whole, a row of a list for instance. It lights up under the pointer, and can be dragged
/// when it says what is to be taken along.
/// </summary>
public class Tile : Control
{
    private readonly Action? clicked;
    private Vector2 start;

    public Tile(Action? clicked, float gap = 0, Sides padding = default, Length width = default, Length height = default, float grow = 0)
    {
        this.clicked = clicked;
        (Flow, Align) = (Flow.Row, Align.Centre);
        (Gap, Padding, Width, Height, Grow) = (gap, padding, width, height, grow);
    }

    /// <summary>Chosen among its neighbours.</summary>
    public bool Selected { get; set => SetLook(ref field, value); }

    /// <summary>What the pointer takes along when it is dragged; null for nothing.</summary>
    public Func<object?>? Drags { get; set; }

    /// <summary>The picture that follows the pointer meanwhile.</summary>
    public Func<Element>? DragPicture { get; set; }

    protected internal override bool KeepsDrag => Drags is not null;

    protected internal override PointerShape Pointer => clicked is null && Drags is null ? PointerShape.Arrow : base.Pointer;

    protected internal override void Clicked() => clicked?.Invoke();

    protected internal override void PointerDown(Vector2 point) => start = point;

    protected internal override void Dragged(Vector2 point)
    {
        if (Ui.Dragging is not null) Ui.MoveGhost();
        else if (Vector2.Distance(point, start) > 6 && Drags?.Invoke() is { } what && DragPicture?.Invoke() is { } picture)
            Ui.Drag(what, picture);
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        if (Selected)
        {
            var club = Palette.StandOut(Palette.Club1, Colours.Sheet);
            canvas.Fill(box, club.Fade(0.08f), Corner);
            canvas.Fill(new(0, 0, 4, box.Height), club);
        }
        if (clicked is null || !IsActive || !IsHovered && !IsPressed) return;
        canvas.Fill(box, Colours.Text.Fade(IsPressed ? 0.09f : 0.045f), Corner);
    }

    protected override void PaintOver(Canvas canvas, Rect box)
    {
        base.PaintOver(canvas, box);
        if (IsFocused && Ui.ShowsFocus) canvas.Frame(box.Shrink(1), FocusColor, 2, Corner);
    }
}
