namespace Pitchvane.Game;

public partial class Avatar : Element
{
    private const float LargestCloseUp = 48;

    public Avatar(float size = 44) => (Width, Height) = (size, size);

    /// <summary>The face is a square on the lower edge; a small one comes closer.</summary>
    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        var side = Math.Min(box.Width, box.Height);
        var pixels = (int)MathF.Ceiling(side * Ui.PixelScale);
        if (pixels < 1) return;
        var face = FaceCache.Get(look, outfit, expression, pixels, close: side <= LargestCloseUp);
        canvas.Draw(face, new Rect((box.Width - side) / 2, box.Height - side, side, side));
    }
}
