using System.Globalization;
using System.Numerics;

namespace Pitchvane.Game;

/// <summary>What is above a ground, and what falls on it.</summary>
internal static class Skies
{
    private const int drops = 260;

    /// <summary>Three flat bands, clouds, and hills where the land begins.</summary>
    public static void Paint(Canvas canvas, Rect box, HourLight light, float horizon)
    {
        var (width, down) = (box.Width, Math.Max(20, horizon));
        canvas.Fill(box, light.Sky[2]);
        canvas.Fill(box with { Height = down * 0.72f }, light.Sky[1]);
        canvas.Fill(box with { Height = down * 0.34f }, light.Sky[0]);
        if (!light.IsDark)
        {
            var cloud = Color.White.Fade(0.5f);
            canvas.FillShape(Line($"M{width * 0.44f} {down * 0.5f}q16-22 44-12 18-30 52-10 26-14 44 10 26-2 30 12z"), cloud);
            canvas.FillShape(Line($"M{width * 0.62f} {down * 0.8f}q12-14 32-8 14-20 38-6 22-10 32 14z"), cloud);
        }
        var (hill, half) = (width * 0.2f, width * 0.1f);
        canvas.FillShape(Line($"M0 {down}V{down - 10}q{half}-22 {hill}-6t{hill}-4 {hill} 2 {hill}-10 {hill} 8V{down + 4}H0z"), light.Hills);
    }

    /// <summary>Seen from indoors it hangs in the air; out there it falls.</summary>
    /// <param name="time">In seconds.</param>
    public static void Fall(Canvas canvas, Rect box, Weather weather, double time = 0)
    {
        var way = (float)(time / (weather == Weather.Snow ? 7 : 0.8) % 1000);
        var scatter = new Scatter(7);
        for (var i = 0; i < drops && weather != Weather.Fine; i++)
        {
            var (x, start, near) = (scatter.Next() * box.Width, scatter.Next(), scatter.Next());
            var y = (start + way * (1 + near * 0.4f)) % 1 * box.Height;
            if (weather == Weather.Snow) canvas.Disc(new(x, y), 1 + near * 1.6f, Color.White.Fade(0.75f));
            else canvas.Line(x, y, x - 3 - near * 4, y + 12 + near * 14, Color.White.Fade(0.14f + near * 0.16f), 1);
        }
    }

    /// <summary>From the lamps of each tower to the far half of the pitch.</summary>
    public static void PaintLights(Canvas canvas, Rect box, GroundPhotograph photograph, GroundPlan plan)
    {
        if (StadiumModel.LightsOf(plan) is not var (x, z, high)) return;
        foreach (var east in (ReadOnlySpan<int>)[-1, 1])
            foreach (var south in (ReadOnlySpan<int>)[-1, 1])
                Cone(new(east * x - 3, high, south * z), new(east * x + 3, high, south * z),
                    new(-east * 50, 0, south * 20), new(east * 30, 0, -south * 33), isTurned: south < 0);

        void Cone(Vector3 left, Vector3 right, Vector3 near, Vector3 far, bool isTurned)
        {
            if (At(left) is { } a && At(right) is { } b && At(isTurned ? far : near) is { } c && At(isTurned ? near : far) is { } d)
                canvas.FillShape(Shape.Polygon(a, b, c, d), Color.Hex(0xFFF8DC).Fade(0.09f));
        }

        Vector2? At(Vector3 place) => photograph.Find(place) * new Vector2(box.Width, box.Height);
    }

    private static Shape Line(FormattableString path) => Shape.Svg(path.ToString(CultureInfo.InvariantCulture));
}
