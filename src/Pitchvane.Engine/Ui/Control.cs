using System.Numerics;

namespace Pitchvane.Engine;

/// <summary>An element that answers to pointer and keys.</summary>
public abstract class Control : Element
{
    private const float leastSide = 6;

    private bool enabled = true;

    /// <summary>Its own switch; <see cref="IsActive"/> asks the elements around it as well.</summary>
    public bool Enabled
    {
        get => enabled;
        set => SetLook(ref enabled, value);
    }

    public bool IsActive => enabled && IsUsable;

    public bool IsHovered => Ui.Hovered == this;

    /// <summary>The pointer went down on it and still is.</summary>
    public bool IsPressed => Ui.Held == this;

    public bool IsFocused => Ui.Focus == this;

    /// <summary>The Tab key stops here.</summary>
    protected internal virtual bool TakesFocus => true;

    /// <summary>Made anew, it has the focus again.</summary>
    public bool KeepsFocus { get; init; } = true;

    /// <summary>It wants the arrow keys for itself while it has the focus.</summary>
    protected internal virtual bool KeepsArrows => false;

    /// <summary>It follows a dragging pointer itself, in place of the scroll area around it.</summary>
    protected internal virtual bool KeepsDrag => false;

    protected internal virtual PointerShape Pointer => PointerShape.Hand;

    protected override bool IsSolid => true;

    protected internal virtual void PointerDown(Vector2 point) { }

    /// <summary>The pointer moves while it is held down on this control.</summary>
    protected internal virtual void Dragged(Vector2 point) { }

    protected internal virtual void PointerUp(Vector2 point) { }

    /// <summary>Pressed and let go on it, or Enter while it has the focus.</summary>
    protected internal virtual void Clicked() { }

    /// <summary>True when the key meant something here.</summary>
    protected internal virtual bool KeyDown(Key key) => false;

    protected internal virtual void TextTyped(string text) { }

    protected internal virtual void FocusChanged() { }

    /// <summary>A long caption may come nearer to the edges before it gets smaller.</summary>
    protected void ArrangeCaption()
    {
        var inner = Inner;
        var more = Math.Clamp((Flow.Width(this) - inner.Width) / 2, 0, Math.Max(0, Math.Min(Padding.Left, Padding.Right) - leastSide));
        Flow.Arrange(this, new(inner.X - more, inner.Y, inner.Width + 2 * more, inner.Height));
    }

    protected Color FocusColor => Colours.Text == Palette.Ink ? Palette.Pitch : Palette.Lime;

    /// <summary>A ring for those who walk by keyboard.</summary>
    protected void PaintFocus(Canvas canvas, Rect box)
    {
        if (!IsFocused || !Ui.ShowsFocus) return;
        canvas.Frame(box.Shrink(-3), FocusColor, 2, Corner + 3);
    }
}

public enum PointerShape { Arrow, Hand, Text, Sideways }
