using System.Numerics;
using static Pitchvane.Game.GroundColours;

namespace Pitchvane.Game;

/// <summary>What lies between the eye and a ground: haze by day, darkness by night, and snow on whatever looks up.</summary>
internal sealed class Atmosphere(GroundPlan plan, HourLight light, Weather weather, Vector3 eye, Vector3 target)
{
    /// <summary>Distances fade in steps, as on a print.</summary>
    private const int hazeSteps = 9;

    /// <summary>Inside a lit stadium these stay dark all the same.</summary>
    private static readonly HashSet<Color> unlit =
    [
        RoofTop, RoofStripe, UnderRoof, White, Cream, Plaster, Brick, PaleBrick, Slate, Steel, Glass, Wood,
        Tar, Gravel, Paving, PavingEdge, Leaf, BrightLeaf, YellowLeaf,
    ];

    private static readonly Color lamplight = Color.Hex(0xF6D88A), fallen = Color.Hex(0xF4F7F5), wetTurf = Color.Hex(0x256A4A),
        wetStripe = Color.Hex(0x2D7653);

    private readonly StadiumTier stadium = StadiumTier.Of(plan.Tier);
    private readonly float distance = Vector3.Distance(eye, target), depth = plan.Tier < 5 ? 21 : plan.Tier == 5 ? 34 : 50;
    private readonly Vector3 ahead = Vector3.Normalize((target - eye) with { Y = 0 });

    public Color Paint(Vector3 a, Vector3 b, Vector3 c, Color color)
    {
        var middle = (a + b + c) / 3;
        if (weather == Weather.Rain && color == Turf) color = wetTurf;
        if (weather == Weather.Rain && color == TurfStripe) color = wetStripe;
        var isInside = IsInside(a) && IsInside(b);
        if (light.Dark is { } dark && color != Lamp && !(isInside && !unlit.Contains(color)))
            color = color == Glass && IsOccupied(a) ? lamplight : Color.Lerp(color, dark, 0.74f);
        if (weather == Weather.Snow && !IsOnPitch(middle) && !(isInside && middle.Y is > 1 and < 14) && LooksUp(a, b, c))
            color = Color.Lerp(color, light.Dark is { } night ? Color.Lerp(fallen, night, 0.6f) : fallen, 0.82f);
        var far = Vector3.Dot(middle - eye, ahead) - distance * 1.15f;
        var step = MathF.Round(MathF.Min(1, far / (distance * 2.6f)) * hazeSteps);
        return far <= 0 ? color : Color.Lerp(color, light.Haze, step / (hazeSteps + 1));
    }

    /// <summary>The floodlights shine on the stands as well, and the great ones are deep.</summary>
    private bool IsInside(Vector3 corner) =>
        MathF.Abs(corner.X) < stadium.HalfLength + depth && MathF.Abs(corner.Z) < stadium.HalfWidth + depth;

    private static bool IsOnPitch(Vector3 place) => MathF.Abs(place.X) < 56 && MathF.Abs(place.Z) < 37;

    private static bool LooksUp(Vector3 a, Vector3 b, Vector3 c) => Vector3.Normalize(Vector3.Cross(b - a, c - a)).Y > 0.5f;

    /// <summary>Two windows of three have a light on.</summary>
    private static bool IsOccupied(Vector3 window) =>
        ((int)MathF.Round(window.X) * 7 + (int)MathF.Round(window.Y) * 3 + (int)MathF.Round(window.Z) * 5) % 3 != 0;
}
