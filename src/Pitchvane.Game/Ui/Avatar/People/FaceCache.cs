namespace Pitchvane.Game;

/// <summary>Faces painted lately, so that a person costs nothing the second time he is seen.</summary>
public static class FaceCache
{
    private static readonly PictureCache<(Person Who, Expression Expression, int Pixels)> faces = new(mostWindows: 2);

    /// <param name="side">In points of the screen; the picture has as many pixels as it takes there.</param>
    public static Bitmap Get(Person who, Expression expression, float side)
    {
        var pixels = Math.Max(1, (int)MathF.Ceiling(side * Ui.PixelScale));
        return faces.Get((who, expression, pixels), () => Picture.Paint(pixels, pixels, canvas =>
        {
            canvas.Scale(pixels / side);
            FacePainter.Paint(canvas, side, who, expression);
        }));
    }

    public static void Clear() => faces.Clear();
}
