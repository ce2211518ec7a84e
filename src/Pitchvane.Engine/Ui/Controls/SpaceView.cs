using System.Numerics;

namespace Pitchvane.Engine;

/// <summary>A window into a space. It is painted again only when something in there moved.</summary>
public sealed class SpaceView(Space space) : Control
{
    private readonly SpacePainter painter = new();
    private Bitmap? picture;
    private (int Width, int Height, int Version) painted;

    /// <summary>The pointer was dragged across it by so much.</summary>
    public event Action<Vector2>? Turned;

    /// <summary>The arrow keys turn it as well.</summary>
    protected internal override bool KeepsArrows => true;

    protected internal override bool KeepsDrag => true;

    protected internal override PointerShape Pointer => PointerShape.Arrow;

    protected internal override void Dragged(Vector2 point) => Turned?.Invoke(Input.PointerMove);

    protected internal override bool KeyDown(Key key)
    {
        const float Step = 40;
        Vector2? by = key switch { Key.Left => new(-Step, 0), Key.Right => new(Step, 0), Key.Up => new(0, -Step), Key.Down => new(0, Step), _ => null };
        if (by is { } way) Turned?.Invoke(way);
        return by is not null;
    }

    protected override void Entered() => space.Touched += Repaint;

    protected override void Left() => space.Touched -= Repaint;

    protected override void Paint(Canvas canvas, Rect box)
    {
        var now = ((int)(box.Width * Ui.PixelScale), (int)(box.Height * Ui.PixelScale), space.Version);
        if (now.Item1 < 1 || now.Item2 < 1) return;
        if (picture is null || painted != now)
        {
            picture?.Dispose();
            picture = painter.Paint(space, now.Item1, now.Item2);
            painted = now;
        }
        canvas.Draw(picture, box);
    }

    protected override void PaintOver(Canvas canvas, Rect box)
    {
        if (IsFocused && Ui.ShowsFocus) canvas.Frame(box.Shrink(2), FocusColor, 2);
    }
}
