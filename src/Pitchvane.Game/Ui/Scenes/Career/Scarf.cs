using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A loop under the chin and two ends, in units of the body that wears it.</summary>
internal static class Scarf
{
    private const int stripes = 9, threads = 6;

    /// <param name="fallen">How far the ends hang already.</param>
    public static void Paint(Canvas canvas, (Color First, Color Second) club, float fallen)
    {
        End(70, 196, -0.05f);
        End(146, 160, 0.06f);
        Loop(184, 199, club.First);
        Loop(198.5f, 209, club.Second);
        Loop(208.5f, 224, club.First);

        void End(float left, float length, float lean)
        {
            const float wide = 40;
            for (var i = 0; i < stripes; i++)
            {
                var (from, to) = (i / (float)stripes * length * fallen, (i + 1) / (float)stripes * length * fallen + 0.6f);
                var stripe = Shape.Polygon(new(left + lean * from, 212 + from), new(left + wide + lean * from, 212 + from),
                    new(left + wide + lean * to, 212 + to), new Vector2(left + lean * to, 212 + to));
                canvas.FillShape(stripe, i % 2 == 0 ? club.First : club.Second);
            }
            for (var i = 0; i < threads; i++)
                canvas.Fill(
                    new(left + lean * length * fallen + i * wide / threads + 1, 212 + length * fallen, wide / threads - 2, 12 * fallen),
                    i % 2 == 0 ? club.First : club.Second);
        }

        void Loop(float top, float foot, Color colour)
        {
            var (u, v) = ((top - 186) / 2, (foot - 186) / 2);
            canvas.FillShape(Shape.Svg(FormattableString.Invariant(
                $"M{76 - u} {top}Q128 {top + 42 + u} {180 + u} {top}L{180 + v} {foot}Q128 {foot + 42 + v} {76 - v} {foot}z")), colour);
        }
    }
}
