namespace Pitchvane.Game;

public partial class Avatar : Element
{
    public Avatar(float size = 44) => (Width, Height) = (size, size);

    /// <summary>The face is a square and stands on the lower edge.</summary>
    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        var side = Math.Min(box.Width, box.Height);
        var pixels = (int)MathF.Ceiling(side * canvas.PixelScale);
        if (pixels > 0)
            canvas.Draw(FaceCache.Get(look, outfit, expression, pixels), new Rect((box.Width - side) / 2, box.Height - side, side, side));
    }
}
