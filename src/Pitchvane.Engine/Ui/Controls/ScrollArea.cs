using System.Numerics;

namespace Pitchvane.Engine;

/// <summary>
/// A window onto content that is larger than itself: by wheel, by dragging, by the bar at its side, and by the keyboard.
/// </summary>
public class ScrollArea : Control
{
    private const float Notch = 100;
    private const float BarWidth = 10;
    private Motion? motion;
    private Vector2 grip;
    private Vector2 speed;
    private bool isOnBar;

    public ScrollArea(bool across = false, float gap = 0, Sides padding = default,
        Length width = default, Length height = default, float grow = 1)
    {
        IsAcross = across;
        Flow = across ? Flow.Row : Flow.Column;
        Clips = true;
        (Gap, Padding, Width, Height, Grow) = (gap, padding, width, height, grow);
    }

    /// <summary>It moved, by whatever means.</summary>
    public event Action? Moved;

    /// <summary>Sideways in place of up and down.</summary>
    public bool IsAcross { get; }

    /// <summary>How far the content is scrolled, in points.</summary>
    public float Position
    {
        get => IsAcross ? Scrolled.X : Scrolled.Y;
        set => MoveTo(value);
    }

    public float Furthest => ContentLength - Length is var beyond && beyond > Ui.Pixel ? beyond : 0;

    /// <summary>How long the whole content is.</summary>
    public float ContentLength { get; private set; }

    protected float Length => IsAcross ? Bounds.Width : Bounds.Height;

    protected internal override bool Scrolls => true;

    protected internal override bool TakesFocus => false;

    protected internal override bool KeepsDrag => true;

    protected internal override PointerShape Pointer => PointerShape.Arrow;

    /// <summary>By notches of the wheel. What lies around it moves on when this one has reached its end.</summary>
    public void TurnWheel(Vector2 notches)
    {
        var by = IsAcross && notches.X != 0 ? notches.X : notches.Y;
        var before = Position;
        StopMoving();
        Position -= by * Notch;
        if (Position == before) OuterArea?.TurnWheel(notches);
    }

    /// <summary>Scrolls as little as it takes to see the element.</summary>
    public void Reveal(Element element)
    {
        var box = element.InWindow;
        var view = InWindow;
        var (start, end) = IsAcross ? (box.X - view.X, box.Right - view.Right) : (box.Y - view.Y, box.Bottom - view.Bottom);
        if (start < 0) GlideTo(Position + start - 8);
        else if (end > 0) GlideTo(Position + end + 8);
        OuterArea?.Reveal(element);
    }

    public void GlideTo(float position)
    {
        StopMoving();
        var from = Position;
        var to = Math.Clamp(position, 0, Furthest);
        motion = Motion.Start(0.2f, x => MoveTo(from + (to - from) * x));
    }

    internal void Jump(Key key) => GlideTo(key switch
    {
        Key.PageUp => Position - Length * 0.9f,
        Key.PageDown => Position + Length * 0.9f,
        Key.Home => 0,
        _ => Furthest,
    });

    protected internal override void PointerDown(Vector2 point)
    {
        StopMoving();
        (grip, speed) = (point, default);
        isOnBar = IsOverChildren(point);
        if (isOnBar && !Bar().Contains(point)) MoveBarTo(point);
    }

    protected internal override void Dragged(Vector2 point)
    {
        var by = point - grip;
        grip = point;
        if (isOnBar)
        {
            Position += (IsAcross ? by.X : by.Y) * ContentLength / Math.Max(1, Length);
            return;
        }
        Position -= IsAcross ? by.X : by.Y;
        speed = Vector2.Lerp(speed, by, 0.5f);
    }

    /// <summary>Let go in full swing, the content runs on for a while.</summary>
    protected internal override void PointerUp(Vector2 point)
    {
        var run = (IsAcross ? speed.X : speed.Y) * 12;
        if (isOnBar || Math.Abs(run) < 12) return;
        var from = Position;
        motion = Motion.Start(0.7f, x => MoveTo(from - run * x));
    }

    protected override bool IsOverChildren(Vector2 point) =>
        Furthest > 0 && (IsAcross ? point.Y > Bounds.Height - BarWidth : point.X > Bounds.Width - BarWidth);

    protected override void ArrangeChildren()
    {
        var before = ContentLength;
        ContentLength = ArrangeContent();
        if (ContentLength != before) Repaint(); // its bar is another one, or none
        MoveTo(Position);
    }

    /// <summary>Puts the content into its place, beside the bar when there is one, and says how long it is.</summary>
    protected virtual float ArrangeContent()
    {
        var inner = Inner;
        var content = IsAcross ? Flow.Width(this) : Flow.Height(this, inner.Width);
        if (!IsAcross && content > inner.Height + Ui.Pixel && Padding.Right < BarWidth)
        {
            inner = inner with { Width = inner.Width - BarWidth - 2 + Padding.Right };
            content = Flow.Height(this, inner.Width);
        }
        Flow.Arrange(this, IsAcross
            ? inner with { Width = Math.Max(inner.Width, content) }
            : inner with { Height = Math.Max(inner.Height, content) });
        return content + (IsAcross ? Padding.Across : Padding.Down);
    }

    /// <summary>The content lies elsewhere now.</summary>
    protected virtual void Scroll() { }

    protected override void PaintOver(Canvas canvas, Rect box)
    {
        base.PaintOver(canvas, box);
        if (Furthest > 0) canvas.Fill(Bar().Shrink(2), Palette.InkFaint.Fade(IsPressed && isOnBar ? 1 : 0.7f), BarWidth / 2);
    }

    private ScrollArea? OuterArea
    {
        get
        {
            var element = Parent;
            while (element is not null and not ScrollArea) element = element.Parent;
            return (ScrollArea?)element;
        }
    }

    private Rect Bar()
    {
        var size = Math.Max(28, Length * Length / ContentLength);
        var at = (Length - size) * Position / Math.Max(1, Furthest);
        return IsAcross ? new(at, Bounds.Height - BarWidth, size, BarWidth) : new(Bounds.Width - BarWidth, at, BarWidth, size);
    }

    private void MoveBarTo(Vector2 point) => Position = (IsAcross ? point.X : point.Y) / Length * ContentLength - Length / 2;

    private void MoveTo(float position)
    {
        position = Ui.Snap(Math.Clamp(position, 0, Furthest));
        if (position == Position) return;
        Scrolled = IsAcross ? new(position, 0) : new(0, position);
        Repaint();
        Scroll();
        Moved?.Invoke();
    }

    private void StopMoving()
    {
        motion?.Stop();
        motion = null;
    }
}
