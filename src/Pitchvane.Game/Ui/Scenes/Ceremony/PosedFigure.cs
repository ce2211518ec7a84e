using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Somebody in one pose. He is painted once, and from then on only moved.</summary>
public sealed class PosedFigure : IDisposable
{
    /// <summary>As far as arms and high hair reach, in units of the body.</summary>
    private const float wide = 680, above = 130;

    private readonly Bitmap picture;
    private readonly float size;

    /// <param name="size">Points for each unit of his body: see <see cref="BodyShape"/>.</param>
    /// <param name="tall">How many units are seen of him, from his hair down.</param>
    public PosedFigure(Person who, Pose pose, float size, float tall)
    {
        this.size = size;
        var figure = new FigureDrawing(who);
        picture = Picture.Paint(wide * size, (above + tall) * size, canvas =>
        {
            canvas.Scale(size);
            canvas.Move(wide / 2 - BodyShape.Middle, above - BodyShape.Hair);
            figure.Paint(canvas, pose);
        }, Ui.PixelScale);
    }

    /// <param name="hair">Where his hair begins, above the middle of his body.</param>
    public void Paint(Canvas canvas, Vector2 hair) =>
        canvas.Draw(picture, new Rect(hair.X - wide / 2 * size, hair.Y - above * size, picture.Width, picture.Height));

    public void Dispose() => picture.Dispose();
}
