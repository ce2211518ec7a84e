using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Where the camera stands when it looks at a building, and how far it may go from there.</summary>
internal sealed record CameraSettings(Vector3 Focus, float defaultDistance, float defaultXAngle, float defaultYAngle)
{
    private const float nearest = 0.35f, farthest = 1.6f;

    /// <summary>Lower, it would look from under the ground.</summary>
    public const int yMinLimit = 12, yMaxLimit = 80;

    /// <summary>For each stadium: how far north and how high the middle of the picture lies, and from how far away.</summary>
    private static readonly (float Up, float South, float Distance)[] stadiums =
        [(0, 2, 236), (2, 2, 262), (3, 2, 296), (4, 4, 326), (7, 6, 356), (10, 8, 404), (14, 6, 440)];

    public float minDistance => defaultDistance * nearest;

    public float maxDistance => defaultDistance * farthest;

    public static CameraSettings Of(FocusTarget target, int stadiumTier)
    {
        var place = GroundPlan.PlaceOf(target);
        return target switch
        {
            FocusTarget.Facilities => At(8, 13, 172, 18, 27),
            FocusTarget.YouthGround => At(0, 4, 168, 24, 38),
            FocusTarget.TrainingGround => At(0, 3, 240, 22, 38),
            FocusTarget.FitnessCenter => At(0, 7, 150, 24, 36),
            FocusTarget.MedicalCenter => At(0, 9, 142, 24, 34),
            _ => stadiums[stadiumTier - 1] is var (up, south, distance)
                ? new(new(0, up, south), distance, 24, 40)
                : throw new InvalidOperationException(),
        };

        CameraSettings At(float east, float up, float distance, float yaw, float pitch) =>
            new(new(place.X + east, up, place.Y), distance, yaw, pitch);
    }
}
