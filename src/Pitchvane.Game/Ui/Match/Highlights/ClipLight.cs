using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The grass at the hour and in the weather of the match, as the ground's own picture has it.</summary>
internal sealed class ClipLight
{
    /// <summary>Where each begins on the left and on the right, and how wide it is there.</summary>
    private static readonly (float Left, float Right, float Wide)[] beams = [(-58, -34, 9), (-22, 12, 11), (14, 40, 8)];

    private readonly HourLight light;
    private readonly bool hasBeams;

    public ClipLight(GroundDay day)
    {
        light = HourLight.Of(day.Hour, day.Weather);
        hasBeams = day.Weather == Weather.Fine;
        var isVillage = day.Plan.Tier == 1;
        var isWet = day.Weather == Weather.Rain;
        Dark = Shine(isVillage ? GroundColours.Park : isWet ? Color.Hex(0x256A4A) : GroundColours.Turf);
        Light = Shine(isVillage ? GroundColours.ParkStripe : isWet ? Color.Hex(0x2D7653) : GroundColours.TurfStripe);
        Middle = Color.Lerp(Dark, Light, 0.55f);
    }

    public Color Dark { get; }

    public Color Middle { get; }

    public Color Light { get; }

    /// <summary>Broad beams lie over the pitch: of the floodlights, or of a sun between clouds. None when it rains or snows.</summary>
    public void PaintBeams(Canvas canvas, ClipCamera camera)
    {
        if (!hasBeams) return;
        foreach (var (left, right, wide) in beams)
        {
            Vector2 from = new(-ClipBoards.Beside, left), to = new(ClipBoards.Beside, right), up = new(0, wide);
            var area = camera.Area(from.X, Math.Min(left, right), to.X, Math.Max(left, right) + 2 * wide);
            if (!camera.Sees(area)) continue;
            var beam = Shape.Polygon(camera.At(from), camera.At(to), camera.At(to + 2 * up), camera.At(from + up));
            canvas.FillShape(beam, Color.White.Fade(0.045f));
        }
    }

    /// <summary>What looks up to the sky there.</summary>
    private Color Shine(Color color)
    {
        var shine = light.Skylight + light.Sunlight * Vector3.Normalize(light.Sun).Y;
        var seen = new Color(Seen(color.R, shine.X), Seen(color.G, shine.Y), Seen(color.B, shine.Z));
        return Color.Lerp(seen, color, light.Sunlight.X < 0.4f ? 0.6f : 0); // men have to be seen in any weather

        static float Seen(float part, float by) => Math.Clamp(MathF.Pow(MathF.Pow(part, 2.2f) * by, 1 / 2.2f), 0, 1);
    }
}
