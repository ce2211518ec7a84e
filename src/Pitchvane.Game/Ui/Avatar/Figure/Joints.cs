using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// Where a stance puts every joint: from the hips outwards each bone is turned by its angles. X goes to the right, Y down, Z towards
/// the viewer, from the spot on the lawn below the hips.
/// </summary>
internal sealed class Joints
{
    private const float degree = MathF.PI / 180;
    private const float hip = 41, back = 130, shoulderAside = 101, shoulderHigh = 154, neck = 192, head = 222;
    private const float upperArm = 144, forearm = 126, thigh = 208, shin = 200, foot = 56;

    private readonly float lift;

    public Joints(Stance stance)
    {
        Hips = Turn(stance.Body.Y, stance.Body.X, stance.Body.Z);
        Chest = Turn(stance.Spine.X, 0, stance.Spine.Y) * Matrix4x4.CreateRotationY(stance.Spine.Z * degree) * Hips;
        Waist = Move(Hips, 0, -back, 0);
        (Neck, Head) = (Above(0, -neck, 4), Above(0, -head, 4));
        Legs = [Stretch(-1, stance.Legs.Left), Stretch(1, stance.Legs.Right)];
        Arms = [Hold(-1, stance.Arms.Left), Hold(1, stance.Arms.Right)];
        var lowest = Legs.SelectMany(x => (float[])[x.Toe.Y + 12, x.Heel.Y + 14, x.Knee.Y + 32, x.Hip.Y + 50])
            .Concat(Arms.SelectMany(x => (float[])[x.Shoulder.Y + 30, x.Elbow.Y + 20, x.Wrist.Y + 18]))
            .Append(Neck.Y + 40).Append(Head.Y + (MathF.Abs(stance.Body.Z) > 60 ? 62 : 0)).Max();
        lift = -lowest - stance.Air;
    }

    /// <summary>How hips and chest are turned.</summary>
    public Matrix4x4 Hips { get; }

    public Matrix4x4 Chest { get; }

    public Vector3 Waist { get; }

    public Vector3 Neck { get; }

    public Vector3 Head { get; }

    public Leg[] Legs { get; }

    public Arm[] Arms { get; }

    /// <param name="Side">-1 the viewer's left while he faces him.</param>
    /// <param name="Down">Where his sole looks.</param>
    public readonly record struct Leg(int Side, Vector3 Hip, Vector3 Knee, Vector3 Ankle, Vector3 Toe, Vector3 Heel, Vector3 Down);

    public readonly record struct Arm(int Side, Vector3 Shoulder, Vector3 Elbow, Vector3 Wrist, Vector3 Fingers, Vector3 Palm);

    /// <summary>Everything is worked out from the hips; this puts it on the lawn.</summary>
    public Vector3 OnLawn(Vector3 place) => place with { Y = place.Y + lift };

    /// <summary>A place on the upper body, from the waist.</summary>
    public Vector3 Above(float x, float y, float z) => Waist + Move(Chest, x, y, z);

    public static Vector3 Move(Matrix4x4 by, float x, float y, float z) => Vector3.TransformNormal(new(x, y, z), by);

    /// <summary>Folded forward first, then turned, then rolled.</summary>
    private static Matrix4x4 Turn(float forward, float turn, float roll) => Matrix4x4.CreateRotationX(-forward * degree)
        * Matrix4x4.CreateRotationY(turn * degree) * Matrix4x4.CreateRotationZ(roll * degree);

    private Leg Stretch(int side, Vector4 angles)
    {
        var upper = Turn(-angles.X, 0, -side * angles.Y) * Hips;
        var lower = Turn(angles.Z, 0, 0) * upper;
        var sole = Turn(angles.W, 0, 0) * lower;
        var top = Move(Hips, side * hip, 0, 0);
        var knee = top + Move(upper, 0, thigh, 0);
        var ankle = knee + Move(lower, 0, shin, 0);
        return new(side, top, knee, ankle, ankle + Move(sole, 0, 20, foot), ankle + Move(sole, 0, 18, -10), Move(sole, 0, 1, 0));
    }

    private Arm Hold(int side, Vector4 angles)
    {
        var upper = Matrix4x4.CreateRotationY(side * angles.Z * degree) * Turn(-angles.X, 0, -side * angles.Y) * Chest;
        var lower = Turn(-angles.W, 0, 0) * upper;
        var shoulder = Above(side * shoulderAside, -shoulderHigh, -4);
        var elbow = shoulder + Move(upper, 0, upperArm, 0);
        return new(side, shoulder, elbow, elbow + Move(lower, 0, forearm, 0), Move(lower, 0, 1, 0), Move(lower, -side, 0, 0.15f));
    }
}
