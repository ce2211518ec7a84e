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

    protected internal override bool TakesFocus => false;

    protected internal override bool KeepsDrag => true;

    protected internal override PointerShape Pointer => PointerShape.Arrow;

    protected internal override void Dragged(Vector2 point) => Turned?.Invoke(Input.PointerMove);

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
}
