using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// How somebody holds himself. Turns are in degrees, to the right if positive; the head's are seen, not added to the body's.
/// </summary>
public sealed record Pose
{
    public static readonly Pose Standing = new();

    public float Turn { get; init; }

    /// <summary>Sideways, from the hips.</summary>
    public float Lean { get; init; }

    /// <summary>From 0, breathed out, to 1.</summary>
    public float Breath { get; init; }

    public HeadPose Head { get; init; } = new();

    /// <summary>On a bench.</summary>
    public bool Sits { get; init; }

    public ArmPose Left { get; init; } = ArmPose.Hanging;

    public ArmPose Right { get; init; } = ArmPose.Hanging;

    /// <summary>On the way from one pose to another. The head is a little early, the hands a little late.</summary>
    public static Pose Between(Pose a, Pose b, float body, float head, float hands) => new()
    {
        Turn = float.Lerp(a.Turn, b.Turn, body),
        Lean = float.Lerp(a.Lean, b.Lean, body),
        Breath = float.Lerp(a.Breath, b.Breath, body),
        Sits = b.Sits,
        Head = HeadPose.Between(a.Head, b.Head, head),
        Left = ArmPose.Between(a.Left, b.Left, hands),
        Right = ArmPose.Between(a.Right, b.Right, hands),
    };
}

/// <param name="Nod">Up to 10 degrees down.</param>
/// <param name="Gaze">Where he looks, in units from the middle of the eye; 3 is far.</param>
/// <param name="Brow">How far the brows are raised.</param>
/// <param name="Talk">How far the mouth is open, 0 to 1.</param>
public readonly record struct HeadPose(
    float Turn = 0, float Nod = 0, float Tilt = 0, Vector2 Gaze = default, float Brow = 0, bool Blinks = false, float Talk = 0)
{
    public static HeadPose Between(HeadPose a, HeadPose b, float t) => new(
        float.Lerp(a.Turn, b.Turn, t), float.Lerp(a.Nod, b.Nod, t), float.Lerp(a.Tilt, b.Tilt, t),
        Vector2.Lerp(a.Gaze, b.Gaze, t), float.Lerp(a.Brow, b.Brow, t), t < 0.5f ? a.Blinks : b.Blinks, float.Lerp(a.Talk, b.Talk, t));
}
