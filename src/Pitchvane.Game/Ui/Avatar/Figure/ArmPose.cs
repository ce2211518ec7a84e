using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// How an arm is held. Directions are out from the body, down and forward, so the same numbers serve both arms; the elbow
/// follows from the lengths of the arm.
/// </summary>
public sealed record ArmPose
{
    public static readonly ArmPose Hanging = new();

    /// <summary>Where the wrist is, from the middle of the body.</summary>
    public Vector3 Wrist { get; init; }

    /// <summary>0 lets the arm hang, 1 holds the wrist where it is said to be.</summary>
    public float Raised { get; init; }

    /// <summary>Where the elbow points.</summary>
    public Vector3 Elbow { get; init; } = new(0.35f, 0.4f, -1);

    /// <summary>Where the fingers point; as far as this is short, they go on like the forearm.</summary>
    public Vector3 Fingers { get; init; }

    /// <summary>Where the palm looks; as far as this is short, towards the body.</summary>
    public Vector3 Palm { get; init; }

    public HandShape Hand { get; init; } = HandShape.Loose;

    /// <summary>1 when the hand is not seen, in a pocket or behind the other arm.</summary>
    public float Hidden { get; init; }

    /// <summary>1 behind the back.</summary>
    public float Behind { get; init; }

    public static ArmPose To(
        Vector3 wrist, Vector3? elbow = null, Vector3 fingers = default, Vector3 palm = default, HandShape? hand = null) => new()
        {
            Wrist = wrist,
            Raised = 1,
            Elbow = elbow ?? Hanging.Elbow,
            Fingers = Ball.Unit(fingers),
            Palm = Ball.Unit(palm),
            Hand = hand ?? HandShape.Loose,
        };

    public static ArmPose Between(ArmPose a, ArmPose b, float t) => ReferenceEquals(a, b) ? a : new()
    {
        Wrist = Vector3.Lerp(a.Wrist, b.Wrist, t),
        Raised = float.Lerp(a.Raised, b.Raised, t),
        Elbow = Vector3.Lerp(a.Elbow, b.Elbow, t),
        Fingers = Vector3.Lerp(a.Fingers, b.Fingers, t),
        Palm = Vector3.Lerp(a.Palm, b.Palm, t),
        Hand = HandShape.Between(a.Hand, b.Hand, t),
        Hidden = float.Lerp(a.Hidden, b.Hidden, t),
        Behind = float.Lerp(a.Behind, b.Behind, t),
    };
}

/// <param name="Curl">How far each finger bends at each joint, in radians, from the one beside the thumb.</param>
/// <param name="Spread">Between the fingers.</param>
/// <param name="Thumb">Away from the palm, and over it.</param>
public readonly record struct HandShape(Vector4 Curl, Vector2 Thumb, float Spread = 0.05f)
{
    public static readonly HandShape
        Loose = new(new(0.28f, 0.34f, 0.4f, 0.48f), new(0.25f, 0.2f)),
        Open = new(new(0.1f, 0.15f, 0.2f, 0.28f), new(0.85f, 0.1f), 0.13f),
        Flat = new(new(0.08f, 0.08f, 0.1f, 0.12f), new(0.5f, 0.05f)),
        Pointing = new(new(0.06f, 1.35f, 1.42f, 1.48f), new(0.2f, 0.6f)),
        Pinching = new(new(0.72f, 0.5f, 0.42f, 0.36f), new(0.25f, 0.7f), 0.1f),
        Fist = new(new(1.45f, 1.48f, 1.5f, 1.5f), new(0, 0.85f));

    public static HandShape Between(HandShape a, HandShape b, float t) =>
        new(Vector4.Lerp(a.Curl, b.Curl, t), Vector2.Lerp(a.Thumb, b.Thumb, t), float.Lerp(a.Spread, b.Spread, t));
}
