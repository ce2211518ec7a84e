using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A drawn place behind a screen. It is painted once for its size and copied from then on.</summary>
public sealed class Scenery(Action<Canvas, Rect> paint) : Element
{
    private Bitmap? picture;
    private Vector2 size;
    private float pixelScale;

    /// <summary>The place itself looks different now.</summary>
    public void PaintAnew()
    {
        Forget();
        Repaint();
    }

    protected override void Left() => Forget();

    protected override void Paint(Canvas canvas, Rect box)
    {
        if (box.IsEmpty) return;
        if (picture is null || size != new Vector2(box.Width, box.Height) || pixelScale != Ui.PixelScale)
        {
            Forget();
            (size, pixelScale) = (new(box.Width, box.Height), Ui.PixelScale);
            picture = Picture.Paint(box.Width, box.Height, x => paint(x, box), pixelScale);
        }
        canvas.Draw(picture, box);
    }

    private void Forget()
    {
        picture?.Dispose();
        picture = null;
    }
}
