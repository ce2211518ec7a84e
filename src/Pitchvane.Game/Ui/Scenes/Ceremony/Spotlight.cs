using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A lamp throws its light on the floor. It is one flat shape; where two cross it is brighter by itself.</summary>
public static class Spotlight
{
    private const float lamp = 16, flat = 0.11f;

    /// <param name="reach">Half the width of what it lights up.</param>
    public static void Paint(Canvas canvas, Vector2 from, Vector2 floor, float reach, Color colour)
    {
        var aside = new Vector2(reach, 0);
        canvas.FillShape(Shape.Polygon(from - new Vector2(lamp, 0), from + new Vector2(lamp, 0), floor + aside, floor - aside), colour);
        canvas.Ellipse(Rect.Around(floor, 2 * reach, 2 * reach * flat), colour);
    }
}
