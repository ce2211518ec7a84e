using System.Diagnostics;
using System.Numerics;

namespace Pitchvane.Engine;

/// <summary>
/// A window into a space. It is painted again only when something in there moved. On a slow machine its edges are rough as
/// long as it moves, and smooth once it rests.
/// </summary>
public sealed class SpaceView(Space space) : Control
{
    /// <summary>Thirty pictures a second look like a movement.</summary>
    private const double longestPainting = 0.033;

    /// <summary>Nothing has moved for so many seconds: it rests.</summary>
    private const float rest = 0.15f;

    private SpacePainter? painter;
    private readonly Stopwatch watch = new();
    private Countdown? resting;
    private bool isSlow;
    private Bitmap? picture;
    private (int Width, int Height, int Version, bool IsQuick) painted;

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
        Vector2? by = key switch
        {
            Key.Left => new(-Step, 0),
            Key.Right => new(Step, 0),
            Key.Up => new(0, -Step),
            Key.Down => new(0, Step),
            _ => null,
        };
        if (by is { } way) Turned?.Invoke(way);
        return by is not null;
    }

    /// <summary>
    /// Nobody looks through it for now. What it is painted with weighs more than all other things of a page; its picture stays for
    /// whoever comes back.
    /// </summary>
    public void PutAway()
    {
        if (painter is null) return;
        using var seen = picture!;
        picture = Picture.Paint(seen.Width, seen.Height, x => x.Draw(seen));
        painter.Dispose();
        painter = null;
    }

    protected override void Entered() => space.Touched += Repaint;

    protected override void Left()
    {
        space.Touched -= Repaint;
        picture?.Dispose();
        painter?.Dispose();
        (painter, picture) = (null, null);
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        var (width, height) = ((int)(box.Width * Ui.PixelScale), (int)(box.Height * Ui.PixelScale));
        var now = (width, height, space.Version, isSlow && resting is { IsRunning: true });
        if (width < 1 || height < 1) return;
        if (picture is null || painted != now) PaintSpace(now);
        canvas.Draw(picture!, box);
    }

    private void PaintSpace((int Width, int Height, int Version, bool IsQuick) now)
    {
        var hasMoved = painted.Version != now.Version;
        picture?.Dispose();
        watch.Restart();
        picture = (painter ??= new()).Paint(space, now.Width, now.Height, isQuick: now.IsQuick);
        if (resting is not { IsRunning: true }) isSlow = watch.Elapsed.TotalSeconds > longestPainting;
        painted = now;
        if (!hasMoved) return;
        resting?.Stop();
        resting = Countdown.Start(rest, () =>
        {
            if (isSlow) Repaint();
        });
    }

    protected override void PaintOver(Canvas canvas, Rect box)
    {
        if (IsFocused && Ui.ShowsFocus) canvas.Frame(box.Shrink(2), FocusColor, 2);
    }
}
