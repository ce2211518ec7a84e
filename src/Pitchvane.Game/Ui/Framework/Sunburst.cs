using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Beams behind somebody or something that is to be admired.</summary>
internal static class Sunburst
{
    private const int beams = 10;

    public static void Paint(Canvas canvas, Rect box, Color color)
    {
        var (middle, reach) = (new Vector2(box.Width / 2, box.Height * 0.62f), box.Width + box.Height);
        for (var i = 0; i < beams; i++) canvas.FillShape(Shape.Polygon(middle, At(i), At(i + 0.5f)), color);

        Vector2 At(float beam)
        {
            var (sine, cosine) = MathF.SinCos(beam * MathF.Tau / beams);
            return middle + reach * new Vector2(cosine, sine);
        }
    }
}
