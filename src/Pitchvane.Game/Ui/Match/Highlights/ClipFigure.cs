using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A small jointed figure, seen from above at a slant and painted in two tones a shape. It stands on the origin.</summary>
/// <param name="size">Of a yard of it, in points.</param>
internal sealed partial class ClipFigure(Canvas canvas, float size, ClipLook look, Color? shadow = null)
{
    /// <summary>A yard of height is so much of a yard of ground on the screen.</summary>
    public const float Up = 0.8f;

    private const float depth = 0.7f;

    private static readonly Color night = Color.Hex(0x04140E), glove = Color.Hex(0xF4F1E8);

    private ClipJoints joints = null!;
    private int direction;

    /// <summary>Which way his right hand holds a linesman's flag, on the screen; null for none.</summary>
    public Vector2? Flag { get; init; }

    private ClipStrip Strip => look.Strip;

    private bool HasBack => direction is 0 or 1 or 7;

    public static Color Dark(Color color, float part = 0.24f) => Color.Lerp(color, night, part) with { A = color.A };

    public void Paint(ClipPose pose, int facing, float tilt = 0, float height = 0)
    {
        (joints, direction) = (new(pose, facing, tilt, height), facing);
        var isRightFar = Nearness(joints.LegR) < Nearness(joints.LegL);
        PaintLeg(isRightFar ? joints.LegR : joints.LegL, isFar: true);
        PaintLeg(isRightFar ? joints.LegL : joints.LegR, isFar: false);
        ClipJoints.Arm[] arms = [joints.ArmL, joints.ArmR];
        foreach (var arm in arms) if (!IsInFront(arm)) PaintArm(arm, isFar: true);
        PaintBody();
        foreach (var arm in arms) if (IsInFront(arm)) PaintArm(arm, isFar: false);
        PaintHead();
    }

    private static float Nearness(ClipJoints.Leg leg) => -leg.Knee.Y - leg.Ankle.Y;

    private bool IsInFront(ClipJoints.Arm arm) =>
        -arm.Wrist.Y - arm.Elbow.Y > -2 * joints.Chest.Y + 0.06f || arm.Wrist.Z > joints.Head.Z && direction is > 2 and < 6;

    private Vector2 Seen(Vector3 point) => new(point.X * size, -(point.Y * depth + point.Z * Up) * size);

    private void PaintLeg(ClipJoints.Leg leg, bool isFar)
    {
        var (hip, knee, ankle, toe) = (Seen(leg.Hip), Seen(leg.Knee), Seen(leg.Ankle), Seen(leg.Toe));
        var dark = isFar ? 0.2f : 0;
        Limb(look.Skin, 0.155f, dark, hip, knee, ankle);
        Limb(Strip.Socks, 0.175f, dark, Vector2.Lerp(knee, ankle, 0.3f), ankle);
        Cuff(Strip.Second, 0.185f, dark, Vector2.Lerp(knee, ankle, 0.16f), Vector2.Lerp(knee, ankle, 0.42f));
        Limb(Strip.Boots, 0.15f, dark, ankle, toe);
        Limb(Strip.Shorts, 0.25f, dark, hip, Vector2.Lerp(hip, knee, 0.62f));
        if (isFar || shadow is not null) return;
        var trim = new Vector2(0.09f * size, 0);
        Limb(Strip.First, 0.05f, 0, hip + trim, Vector2.Lerp(hip, knee, 0.66f) + trim);
    }

    private void PaintArm(ClipJoints.Arm arm, bool isFar)
    {
        var (shoulder, elbow, wrist) = (Seen(arm.Shoulder), Seen(arm.Elbow), Seen(arm.Wrist));
        var dark = isFar ? 0.2f : 0;
        Limb(look.Skin, 0.115f, dark, Vector2.Lerp(shoulder, elbow, 0.6f), elbow, wrist);
        if (look.IsKeeper)
        {
            Limb(Strip.First, 0.14f, dark, shoulder, elbow, Vector2.Lerp(elbow, wrist, 0.72f));
            Limb(glove, 0.19f, 0, wrist, Vector2.Lerp(elbow, wrist, 0.96f));
        }
        else
        {
            var isSecond = Strip.Style == 4 || Strip.Style is 5 or 6 && arm == joints.ArmL;
            Limb(isSecond ? Strip.Second : Strip.First, 0.165f, dark, shoulder, Vector2.Lerp(shoulder, elbow, 0.78f));
            Cuff(isSecond ? Strip.First : Strip.Second, 0.175f, dark,
                Vector2.Lerp(shoulder, elbow, 0.8f), Vector2.Lerp(shoulder, elbow, 1.05f));
        }
        if (Flag is { } way && arm == joints.ArmR && shadow is null) PaintFlag(wrist, way);
    }

    private void PaintBody()
    {
        var (chest, hip) = (Seen(joints.Chest), Seen(joints.Hip));
        var (left, right) = (Seen(joints.ArmL.Shoulder), Seen(joints.ArmR.Shoulder));
        var body = Hull([
            .. Disc(Seen(joints.LegL.Hip), 0.135f), .. Disc(Seen(joints.LegR.Hip), 0.135f),
            .. Disc(Vector2.Lerp(left, chest, 0.24f), 0.125f), .. Disc(Vector2.Lerp(right, chest, 0.24f), 0.125f),
            .. Disc(Vector2.Lerp(chest, hip, 0.35f), 0.19f)]);
        if (shadow is { } colour)
        {
            canvas.FillShape(Shape.Polygon(body), colour);
            return;
        }
        ClipShirt.Paint(canvas, body, chest, hip, size, Strip, HasBack);
        if (!HasBack) Ellipse(chest - new Vector2(0, 0.02f * size), 0.115f * size, 0.07f * size, Strip.Second);
    }

    /// <summary>Yellow and red quarters on a short stick.</summary>
    private void PaintFlag(Vector2 hand, Vector2 way)
    {
        var across = new Vector2(-way.Y, way.X) / way.Length() * 0.42f * size;
        canvas.StrokeShape(Shape.Polyline(hand, hand + way * size), Color.Hex(0xE9E2CF), 0.065f * size);
        for (var i = 0; i < 4; i++)
        {
            var (along, beside) = (0.35f + i / 2 * 0.34f, i % 2 * 0.5f);
            var quarter = Shape.Polygon(At(along, beside), At(along + 0.34f, beside),
                At(along + 0.34f, beside + 0.5f), At(along, beside + 0.5f));
            canvas.FillShape(quarter, i is 0 or 3 ? ClipGround.FlagYellow : ClipGround.FlagRed);
        }

        Vector2 At(float along, float beside) => hand + way * along * size + across * beside;
    }

    private void Limb(Color color, float width, float dark, params ReadOnlySpan<Vector2> joints) =>
        canvas.StrokeShape(Shape.Polyline(joints), shadow ?? Dark(color, dark), width * size);

    private void Cuff(Color color, float width, float dark, Vector2 from, Vector2 to)
    {
        if (shadow is null) canvas.Line(from.X, from.Y, to.X, to.Y, Dark(color, dark), width * size);
    }

    private void Ellipse(Vector2 centre, float across, float down, Color color) =>
        canvas.Ellipse(Rect.Around(centre, 2 * across, 2 * down), color);

    private IEnumerable<Vector2> Disc(Vector2 centre, float radius) =>
        Enumerable.Range(0, 14)
            .Select(i => centre + new Vector2(MathF.Cos(i * MathF.Tau / 14), MathF.Sin(i * MathF.Tau / 14)) * radius * size);

    /// <summary>The tightest line around all points.</summary>
    private static Vector2[] Hull(Vector2[] points)
    {
        var hull = new List<Vector2>();
        var sorted = points.OrderBy(x => x.X).ThenBy(x => x.Y).ToArray();
        foreach (var half in (Vector2[][])[sorted, [.. sorted.Reverse()]])
        {
            var first = hull.Count;
            foreach (var point in half)
            {
                while (hull.Count >= first + 2 && Cross(hull[^1] - hull[^2], point - hull[^2]) <= 0) hull.RemoveAt(hull.Count - 1);
                hull.Add(point);
            }
            hull.RemoveAt(hull.Count - 1);
        }
        return [.. hull];

        static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
    }
}
