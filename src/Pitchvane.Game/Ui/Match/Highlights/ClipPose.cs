using System.Numerics;

namespace Pitchvane.Game;

/// <summary>How a small figure holds itself, in yards and radians.</summary>
/// <param name="Hip">Its height above the ground.</param>
/// <param name="LegR">How far the thigh is swung forward, the knee bent, the thigh held out.</param>
internal sealed record ClipPose(float Hip, float Lean, Vector3 LegR, Vector3 LegL, ClipPose.Arm ArmR, ClipPose.Arm ArmL)
{
    /// <summary>Where the upper arm and the forearm point: outwards, forwards, up.</summary>
    internal readonly record struct Arm(Vector3 Upper, Vector3 Fore);

    private static readonly Arm hanging = new(new(0.24f, 0, -1), new(0.1f, 0.25f, -1));

    public static readonly ClipPose
        Stand = Both(0.87f, 0.04f, new(0, 0.05f, 0.14f), hanging),
        Hips = Both(0.87f, 0.02f, new(0, 0.05f, 0.15f), new(new(0.75f, -0.25f, -0.7f), new(-0.8f, 0.35f, -0.35f))),
        HandsOnHead = Both(0.87f, -0.04f, new(0, 0.05f, 0.13f), new(new(0.95f, 0, 0.55f), new(-0.95f, 0, 0.5f))),
        HandsOnKnees = Both(0.8f, 0.75f, new(0.2f, 0.3f, 0.2f), new(new(0.1f, 0.3f, -1), new(0, 0.05f, -1))),
        Sit = Both(0.16f, -0.1f, new(1.75f, 1.3f, 0.22f), new(new(0.3f, 0.8f, -0.2f), new(-0.3f, 0.7f, 0.05f))),
        Ready = Both(0.74f, 0.3f, new(0.5f, 0.75f, 0.3f), new(new(0.7f, 0.5f, -0.5f), new(0.5f, 0.7f, 0.1f))),
        Shield = Both(0.78f, 0.12f, new(0.3f, 0.5f, 0.3f), new(new(0.95f, -0.1f, -0.1f), new(0.7f, 0.4f, -0.2f))),
        Claim = Stand with { ArmR = new(new(0.3f, 0.15f, 0.95f), new(0.1f, 0.05f, 1)) },
        Slide = new(0.2f, -0.72f, new(1.5f, 0.12f, 0.08f), new(1.2f, 1.25f, 0.5f),
            new(new(0.6f, -0.7f, -0.3f), new(0.2f, -0.5f, -0.6f)), new(new(0.8f, 0.1f, 0.5f), new(0.5f, 0.5f, 0.6f))),
        Shot = new(0.84f, -0.12f, new(1.15f, 0.12f, 0), new(-0.18f, 0.2f, 0.1f),
            new(new(0.7f, -0.7f, -0.2f), new(0.5f, -0.6f, 0)), new(new(0.85f, 0.45f, 0.1f), new(0.6f, 0.6f, 0.2f))),
        Dive = new(0, 0, new(-0.25f, 0.5f, 0.1f), new(0.35f, 0.25f, 0.1f),
            new(new(0.16f, 0.1f, 1), new(0.05f, 0.1f, 1)), new(new(0.1f, 0.15f, 1), new(0, 0.1f, 1))),
        Flat = new(0, 0.1f, new(-0.1f, 0.35f, 0.1f), new(0.3f, 0.2f, 0.1f),
            new(new(0.2f, 0.1f, 1), new(0.05f, 0.1f, 1)), new(new(0.5f, 0.15f, 0.9f), new(0.2f, 0, 1))),
        Fly = new(0.15f, 1.35f, new(-1.3f, 0.2f, 0.1f), new(-1.2f, 0.5f, 0.1f),
            new(new(0.7f, 0.5f, 0.2f), new(0.5f, 0.7f, 0)), new(new(0.7f, 0.5f, 0.2f), new(0.5f, 0.7f, 0))),
        Crouch = Both(0.42f, 0.18f, new(0.7f, 1.65f, 0.12f), new(new(0.35f, 0.5f, -0.5f), new(-0.5f, 0.5f, 0.75f)));

    private static readonly ClipPose[] leap =
    [
        new(0.74f, 0.15f, new(0.6f, 1, 0.1f), new(0.2f, 0.8f, 0.1f),
            new(new(0.5f, -0.5f, -0.4f), new(0.4f, -0.4f, 0.2f)), new(new(0.5f, -0.5f, -0.4f), new(0.4f, -0.4f, 0.2f))),
        new(0.87f, -0.08f, new(-0.15f, 0.75f, 0.1f), new(0.15f, 1, 0.1f),
            new(new(0.9f, 0.25f, 0.15f), new(0.5f)), new(new(0.9f, 0.25f, 0.15f), new(0.5f))),
        new(0.87f, 0.25f, new(-0.15f, 0.75f, 0.1f), new(0.15f, 1, 0.1f),
            new(new(0.9f, 0.25f, 0.15f), new(0.5f)), new(new(0.9f, 0.25f, 0.15f), new(0.5f))),
    ];

    /// <summary>Both arms on the way to a throw, and behind the ball after it.</summary>
    public static ClipPose Throw(int step) => Stand with
    {
        Lean = step == 0 ? -0.15f : 0.2f,
        ArmR = step == 0 ? new(new(0.2f, -0.2f, 1), new(0, -0.4f, 0.8f)) : new(new(0.2f, 0.8f, 0.5f), new(0, 0.8f, 0.3f)),
        ArmL = step == 0 ? new(new(0.2f, -0.2f, 1), new(0, -0.4f, 0.8f)) : new(new(0.2f, 0.8f, 0.5f), new(0, 0.8f, 0.3f)),
    };

    public static ClipPose Leap(int step) => leap[step];

    /// <param name="step">From 0 to 1 through two steps.</param>
    /// <param name="stride">1 is a sprint.</param>
    public static ClipPose Run(float step, float stride = 1) => new(
        0.85f - 0.02f * stride + (0.02f + 0.03f * stride) * MathF.Cos(4 * MathF.PI * (step - 0.5f)), 0.04f + 0.16f * stride,
        RunningLeg(step, stride), RunningLeg(step + 0.5f, stride), RunningArm(step, stride), RunningArm(step + 0.5f, stride));

    /// <summary>Arms spread like wings: only who has scored runs like that.</summary>
    public static ClipPose Wheel(float step) => Run(step) with
    {
        Lean = 0.1f,
        ArmR = new(new(1, 0.05f, 0.12f), new(1, 0.1f, 0.42f)),
        ArmL = new(new(1, 0.05f, 0.12f), new(1, 0.1f, 0.42f))
    };

    public static ClipPose FistUp(float step) => Run(step) with { Lean = 0.12f, ArmR = new(new(0.5f, 0.1f, 0.9f), new(0.12f, 0.05f, 1)) };

    public static ClipPose ArmsUp(float step) => Run(step, 0.6f) with
    {
        Lean = 0.02f,
        ArmR = new(new(0.62f, 0.05f, 0.8f), new(0.2f, 0, 1)),
        ArmL = new(new(0.62f, 0.05f, 0.8f), new(0.2f, 0, 1))
    };

    private static ClipPose Both(float hip, float lean, Vector3 leg, Arm arm) =>
        new(hip, lean, leg + new Vector3(0.03f, 0, 0), leg - new Vector3(0.03f, 0, 0), arm, arm);

    private static Vector3 RunningLeg(float step, float stride)
    {
        var fold = (step - 0.93f - MathF.Floor(step - 0.93f + 0.5f)) / 0.17f;
        return new(stride * 0.86f * MathF.Sin(2 * MathF.PI * step) + 0.16f, 0.22f + stride * 1.55f * MathF.Exp(-fold * fold), 0.04f);
    }

    private static Arm RunningArm(float step, float stride)
    {
        var swing = -0.95f * stride * MathF.Sin(2 * MathF.PI * step);
        return new(new(0.28f, MathF.Sin(swing), -MathF.Cos(swing)), new(-0.12f, MathF.Sin(swing + 1.5f), -MathF.Cos(swing + 1.5f)));
    }
}
