using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Where the joints of a figure are: to the right, up the pitch and above the grass, in yards from where it stands.</summary>
internal sealed class ClipJoints
{
    private const float thigh = 0.43f, shin = 0.42f, spine = 0.5f, upperArm = 0.3f,
        forearm = 0.28f, shoulders = 0.235f, hips = 0.1f, neck = 0.29f;

    private readonly Vector3 right, up;

    /// <param name="direction">In eighths, clockwise from up the pitch.</param>
    /// <param name="tilt">Fallen over to the right, in radians.</param>
    /// <param name="height">Of the feet, or of a lying body.</param>
    public ClipJoints(ClipPose pose, int direction, float tilt, float height)
    {
        var (sin, cos) = MathF.SinCos(direction * MathF.PI / 4);
        (right, Forward, up) = (new(cos, -sin, 0), new(sin, cos, 0), Vector3.UnitZ);
        (right, up) = (right * MathF.Cos(tilt) - up * MathF.Sin(tilt), right * MathF.Sin(tilt) + up * MathF.Cos(tilt));
        var (leanSin, leanCos) = MathF.SinCos(pose.Lean);
        Hip = new Vector3(0, 0, height) + up * pose.Hip;
        Chest = Hip + Along(0, leanSin, leanCos) * spine;
        Head = Chest + Along(0, leanSin * neck + 0.03f, leanCos * neck);
        (LegR, LegL) = (MakeLeg(pose.LegR, 1), MakeLeg(pose.LegL, -1));
        (ArmR, ArmL) = (MakeArm(pose.ArmR, 1), MakeArm(pose.ArmL, -1));
    }

    internal readonly record struct Leg(Vector3 Hip, Vector3 Knee, Vector3 Ankle, Vector3 Toe);

    internal readonly record struct Arm(Vector3 Shoulder, Vector3 Elbow, Vector3 Wrist);

    public Vector3 Forward { get; }

    public Vector3 Hip { get; }

    public Vector3 Chest { get; }

    public Vector3 Head { get; }

    public Leg LegR { get; }

    public Leg LegL { get; }

    public Arm ArmR { get; }

    public Arm ArmL { get; }

    private Vector3 Along(float r, float f, float u) => right * r + Forward * f + up * u;

    private Leg MakeLeg(Vector3 bend, int side)
    {
        var (swing, below, spread) = (bend.X, bend.X - bend.Y, MathF.Sin(bend.Z));
        var hip = Hip + right * side * hips;
        var knee = hip + Along(side * spread, MathF.Sin(swing), -MathF.Cos(swing)) * thigh;
        var ankle = knee + Along(side * spread * 0.5f, MathF.Sin(below), -MathF.Cos(below)) * shin;
        return new(hip, knee, ankle, ankle + Along(side * 0.02f, MathF.Cos(below) * 0.15f, MathF.Sin(below) * 0.15f));
    }

    private Arm MakeArm(ClipPose.Arm arm, int side)
    {
        var shoulder = Chest + Along(side * shoulders, 0, -0.02f);
        var elbow = shoulder + Pointing(arm.Upper) * upperArm;
        return new(shoulder, elbow, elbow + Pointing(arm.Fore) * forearm);

        Vector3 Pointing(Vector3 way)
        {
            way = Vector3.Normalize(way);
            return Along(side * way.X, way.Y, way.Z);
        }
    }
}
