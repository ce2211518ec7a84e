namespace Pitchvane.Game;

/// <summary>A drawn place behind a screen. It is painted once for its size and copied from then on.</summary>
public sealed class Scenery(Action<Canvas, Rect> paint) : Element
{
    /// <summary>Of all rooms; one that nobody has been in for long is painted again.</summary>
    private static readonly PictureCache<Scenery> pictures = new(mostWindows: 5);

    private (float Width, float Height, float PixelScale) paintedFor;

    /// <summary>The place itself looks different now.</summary>
    public void PaintAnew()
    {
        pictures.Forget(this);
        Repaint();
    }

    protected override void Left() => pictures.Forget(this);

    protected override void Paint(Canvas canvas, Rect box)
    {
        if (box.IsEmpty) return;
        var now = (box.Width, box.Height, Ui.PixelScale);
        if (paintedFor != now) pictures.Forget(this);
        paintedFor = now;
        canvas.Draw(pictures.Get(this, () => Picture.Paint(box.Width, box.Height, x => paint(x, box), Ui.PixelScale)), box);
    }
}
