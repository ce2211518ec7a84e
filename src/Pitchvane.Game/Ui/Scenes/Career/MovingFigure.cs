using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Somebody who goes from one pose to another, once. Before and after he is a picture that is only copied.</summary>
internal sealed class MovingFigure(Person who, Pose from, Pose to, float size, float tall = 560) : IDisposable
{
    private readonly PosedFigure before = new(who, from, size, tall), after = new(who, to, size, tall);
    private readonly FigureDrawing drawing = new(who);

    /// <param name="hair">Where it begins, above the middle of his body.</param>
    public void Paint(Canvas canvas, Vector2 hair, float part)
    {
        if (part <= 0) before.Paint(canvas, hair);
        else if (part >= 1) after.Paint(canvas, hair);
        else
        {
            canvas.Save();
            canvas.Move(hair.X - BodyShape.Middle * size, hair.Y - BodyShape.Hair * size);
            canvas.Scale(size);
            drawing.Paint(canvas, Pose.Between(from, to, part, part, part));
            canvas.Restore();
        }
    }

    public void Dispose()
    {
        before.Dispose();
        after.Dispose();
    }
}
