using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Where a ground is looked at from, in degrees and metres, and how far from the middle of the picture it stands.</summary>
/// <param name="Distance">For the middle of the seven stadiums; the others are seen from nearer or farther.</param>
/// <param name="Shift">1 is the picture's edge.</param>
/// <param name="Beyond">How far behind the centre spot it looks; then it may stand on the pitch.</param>
/// <param name="Across">
/// How much it sees from left to right at least, in degrees: then the pitch is as large whatever stands around it.
/// </param>
public readonly record struct GroundCamera(
    float Yaw, float Pitch, float Distance, float FieldOfView, Vector2 Shift, float Beyond = 0, float Across = 0)
{
    /// <summary>The whole pitch from above, as a match is followed. No mast of the near stand stands before it.</summary>
    public static readonly GroundCamera OverPitch = new(0, 55, 172, 27, default, Across: 44) { LeavesOut = 132 };

    /// <summary>From the centre spot to behind a goal, boards and all.</summary>
    private const float behindGoal = 57;

    private const float targetHeight = 4;

    /// <summary>From there everything is as large as if it were near, and lines that run side by side never meet.</summary>
    private const float afar = 5_000;

    /// <summary>For each stadium how much room it takes, against the third, and how much steeper one has to look to see into it.</summary>
    private static readonly (float Size, float Steeper)[] stadiums =
        [(0.82f, 0), (0.9f, 0), (1, 0), (1.14f, 2), (1.3f, 5), (1.55f, 9), (1.7f, 11)];

    /// <summary>It looks along the pitch, over the stand behind one goal. That pitch is the same in every stadium.</summary>
    private bool IsAlongPitch { get; init; }

    /// <summary>Whatever is nearer isn't seen; 0 for nothing.</summary>
    private float LeavesOut { get; init; }

    /// <summary>So far ahead of the centre spot it looks.</summary>
    public float Ahead { get; private init; }

    public static GroundCamera AlongPitch(float pitch, float distance, float fieldOfView, float down, float ahead = 0) =>
        new(-90, pitch, distance, fieldOfView, new(0, down)) { IsAlongPitch = true, Ahead = ahead };

    /// <summary>
    /// Along the pitch, but from afar: a metre is as long everywhere, and what is high stands up by so much of its height.
    /// </summary>
    /// <param name="ahead">Of the centre spot, where the middle of the picture lies on the ground.</param>
    /// <param name="wide">So much ground it shows, in metres.</param>
    public static GroundCamera FromAfar(float ahead, float right, float wide, float up)
    {
        var slant = MathF.Atan(1 / up);
        return new(-90, float.RadiansToDegrees(slant), afar, 0, default, -right, float.RadiansToDegrees(2 * MathF.Atan(wide / 2 / afar)))
        {
            Ahead = ahead - targetHeight * up,
        };
    }

    /// <summary>
    /// From the lawn before the far goal to all that stands behind the other one. The goal and the lawn are left out: whoever plays
    /// there is drawn before it.
    /// </summary>
    /// <param name="tall">How much higher the picture is, all of it sky and roofs.</param>
    public static GroundCamera BehindGoal(float tall = 1)
    {
        const float distance = 62, ahead = 40, boards = 55, sees = 15, shift = 0.1f;
        var high = float.RadiansToDegrees(2 * MathF.Atan(tall * MathF.Tan(float.DegreesToRadians(sees / 2))));
        return new(-90, -3, distance, high, new(0, (shift + tall - 1) / tall)) { Ahead = ahead, LeavesOut = boards - ahead + distance };
    }

    /// <summary>How far around its target things throw shadows.</summary>
    internal float ShadowReach(float distance) => distance < afar ? distance * 0.7f : 70;

    /// <summary>Over so many metres of ground round one place, whatever stands there.</summary>
    public static GroundCamera Over(Vector2 place, float wide, float yaw, float pitch)
    {
        const float distance = 400;
        return new(yaw, pitch, distance, 0, default, -place.Y, float.RadiansToDegrees(2 * MathF.Atan(wide / 2 / distance)))
        {
            Ahead = place.X,
        };
    }

    /// <summary>For what is drawn on the pitch in a picture of this size.</summary>
    public PitchSight Sight(float width, float height) =>
        new(Set(1, 0, HourLight.Of(DayHour.Noon, Weather.Fine), width / height), width, height);

    /// <param name="shape">The picture's width against its height.</param>
    internal Space Set(GroundPlan plan, HourLight light, float shape)
    {
        var (size, steeper) = Across > 0 || IsAlongPitch || LeavesOut > 0 ? (1, 0) : stadiums[plan.Tier - 1];
        return Set(size, steeper, light, shape);
    }

    private Space Set(float size, float steeper, HourLight light, float shape)
    {
        var target = new Vector3(Ahead, targetHeight + (size - 1) * 12, -Beyond * size);
        var wide = MathF.Tan(float.DegreesToRadians(Across / 2));
        var (sineX, cosineX) = MathF.SinCos(float.DegreesToRadians(Yaw));
        var (sineY, cosineY) = MathF.SinCos(float.DegreesToRadians(Pitch + steeper));
        return new Space
        {
            Target = target,
            Eye = target + Distance * size * new Vector3(cosineY * sineX, sineY, cosineY * cosineX),
            FieldOfView = Math.Max(FieldOfView, float.RadiansToDegrees(2 * MathF.Atan(wide / shape))),
            Nearest = LeavesOut > 0 ? LeavesOut : IsAlongPitch ? Distance - (behindGoal + Ahead) * cosineY : 1,
            Shift = Shift,
            Sky = Color.None,
            Sun = Vector3.Normalize(light.Sun),
            Skylight = light.Skylight,
            Sunlight = light.Sunlight,
        };
    }
}
