using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Rain or snow near the camera. A drop lives for a second, falls to the left and comes down again somewhere else.</summary>
internal sealed class ClipWeather(Weather weather)
{
    private const int drops = 64, splashes = 12, life = 59, splashLife = 11;

    /// <summary>A yard in the units that the drops fall by.</summary>
    private const float yard = 22.5f;

    private readonly Particle[] falling =
        [.. Enumerable.Range(0, drops).Select(_ => new Particle { Count = Rng.Show.Next(60, 150), Size = Rng.Show.Next(2f, 6f) })];
    private readonly Particle[] onGround = [.. Enumerable.Range(0, splashes).Select(_ => new Particle { Count = Rng.Show.Next(13, 45) })];

    private sealed class Particle
    {
        public Vector2 At;
        public int Count;
        public float Size, Alpha;
    }

    public void Step(Vector2 camera)
    {
        if (weather == Weather.Fine) return;
        foreach (var drop in falling)
        {
            var isSeen = Age(drop, life, camera);
            if (weather == Weather.Snow) Drift(drop, isSeen);
            else if (isSeen) drop.At -= new Vector2(4.8f, 12) / yard;
        }
        if (weather == Weather.Rain) foreach (var splash in onGround) Age(splash, splashLife, camera);
    }

    public void Paint(Canvas canvas, ClipCamera camera)
    {
        if (weather == Weather.Fine) return;
        var unit = camera.Scale / yard;
        foreach (var drop in falling)
        {
            if (drop.Count >= life) continue;
            var at = camera.At(drop.At);
            if (weather == Weather.Snow) canvas.Disc(at, drop.Size * unit, Color.White.Fade(drop.Alpha));
            else canvas.Line(at.X, at.Y, at.X + 5 * unit, at.Y - 12 * unit, Color.White.Fade(0.5f), 1.6f * unit);
        }
        if (weather != Weather.Rain) return;
        foreach (var splash in onGround)
        {
            if (splash.Count >= splashLife) continue;
            var part = 1 - splash.Count / (float)splashLife;
            var at = camera.At(splash.At);
            canvas.StrokeShape(Shape.Arc(Rect.Around(at, (3 + 9 * part) * unit, (2 + 5 * part) * unit), 0, 360),
                Color.White.Fade(0.6f * (1 - part)), unit);
        }
    }

    /// <summary>False on the frame in which it begins anew, and before its first time.</summary>
    private static bool Age(Particle it, int life, Vector2 camera)
    {
        var count = it.Count--;
        if (count != life + 2 && count != 0) return it.Count <= life;
        it.At = camera + new Vector2(Rng.Show.Next(-30f, 30f), Rng.Show.Next(-10, 30));
        (it.Count, it.Alpha, it.Size) = (life, 0, Rng.Show.Next(3f, 8f));
        return false;
    }

    private static void Drift(Particle flake, bool isSeen)
    {
        if (!isSeen) return;
        flake.Alpha += (1 - flake.Alpha) * 0.1f;
        flake.Size *= 0.985f;
        var drift = (flake.Count & 16) != 0 ? new Vector2(-0.1f, -0.2f) : (flake.Count & 7) != 0 ? new(0.1f, -0.2f) : new(0.2f, -0.1f);
        flake.At += drift * flake.Size / yard;
    }
}
