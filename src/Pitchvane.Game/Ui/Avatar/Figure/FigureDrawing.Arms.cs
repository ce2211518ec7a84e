using System.Numerics;

namespace Pitchvane.Game;

public sealed partial class FigureDrawing
{
    private static readonly (Color Lit, Color Shade) cuffs = (Color.Hex(0xF6F6F6), Color.Hex(0xD6D6D6));

    /// <summary>An arm where it is seen. The side is -1 on the viewer's left and 1 on his right.</summary>
    private sealed record Arm(
        int Side, ArmPose Pose, Vector3 Shoulder, Vector3 Elbow, Vector3 Wrist, float Near, Vector3 Fingers, Vector3 Palm, bool IsBehind)
    {
        public (Color Lit, Color Shade)? Glove { get; init; }
    }

    private Arm Hold(int side, ArmPose pose, BodyView view)
    {
        var shoulder = new Vector3(side * body.Shoulder.X, body.Shoulder.Y, -4);
        var hanging = new Vector3(body.Shoulder.X + 9, body.Shoulder.Y + body.Reach - 4, 14);
        var way = Mirror(pose.Wrist + hanging * (1 - pose.Raised)) - shoulder;
        var (distance, ahead) = (Math.Min(body.Reach, way.Length()), Ball.Unit(way));
        var pole = Ball.Unit(Mirror(pose.Elbow));
        var aside = Ball.Unit(pole - ahead * Vector3.Dot(pole, ahead));
        var along = (body.UpperArm * body.UpperArm - body.Forearm * body.Forearm + distance * distance) / (2 * distance);
        var elbow = shoulder + ahead * along + aside * MathF.Sqrt(Math.Max(0, body.UpperArm * body.UpperArm - along * along));
        var wrist = shoulder + ahead * distance;
        var (at, near) = view.Place(wrist);
        return new(side, pose, view.Place(shoulder).At, view.Place(elbow).At, at, near,
            Direction(pose.Fingers, Ball.Unit(wrist - elbow)), Direction(pose.Palm, new(-side, 0.05f, -0.25f)),
            pose.Behind > 0.5f || side * view.Turn > 8 * Degree && at.Z < 30);

        Vector3 Mirror(Vector3 v) => v with { X = v.X * side };

        Vector3 Direction(Vector3 said, Vector3 natural) => view.Way(Mirror(said) + natural * Math.Max(0, 1 - said.Length()));
    }

    /// <summary>From the neck to the shoulder's ball.</summary>
    private void PaintShoulder(FigurePen pen, BodyView view, Arm arm) => pen.Limb(
        [
            new(view.At(arm.Side * body.Shoulder.X * 0.45f, body.Shoulder.Y - 15, 0), body.Arm.X + 2),
            new(arm.Shoulder, body.Arm.X - 0.5f),
        ], sleeve.Color);

    /// <summary>An arm before the body throws its shadow on it.</summary>
    private void PaintShadow(FigurePen pen, BodyView view, Arm arm)
    {
        if (arm.Pose.Raised < 0.5f || arm.Wrist.Z <= 40 || arm.Pose.Hidden > 0.5f) return;
        var aside = new Vector3(9, 12, 0);
        pen.Inside(coat.Lines, view.On, () => pen.Limb(
            [
                new(arm.Elbow + aside, body.Arm.Y), new(arm.Wrist + aside, body.Arm.Z),
                new(arm.Wrist + Ball.Unit(arm.Fingers) * 40 + aside, 14),
            ], shadow));
    }

    private void PaintArm(FigurePen pen, Arm arm)
    {
        if (cut.IsShort) PaintBareArm(pen, arm);
        else PaintSleevedArm(pen, arm);
    }

    private void PaintSleevedArm(FigurePen pen, Arm arm)
    {
        var (shoulder, elbow, wrist, near) = (arm.Shoulder, arm.Elbow, arm.Wrist, arm.Near);
        var isFolded = Vector3.Dot(elbow - shoulder, wrist - elbow) < 0;
        var isTowardsViewer = arm.Fingers.Z > 0.75f;
        // Below the shoulder's ball the arm is thinner at once.
        Ball top = new(shoulder, body.Arm.X), upper = new(Vector3.Lerp(shoulder, elbow, 0.3f), body.Arm.X * 0.83f),
            joint = new(elbow, body.Arm.Y), end = new(BeforeWrist(cut.IsSuit ? 8 : cut.IsRibbed ? 17 : 5), body.Arm.Z * near);

        if (isFolded) pen.Limb([top, upper, joint], sleeve.Color, sleeve.Shaded());
        if (!isTowardsViewer) PaintHand(pen, arm);
        if (cut.IsSuit && arm.Pose.Hidden < 0.5f) pen.Limb([Cuff(16, 0.84f), Cuff(3, 0.84f)], cuffs.Lit, cuffs.Shade, cut: 0.2f);
        if (cut.IsRibbed) pen.Limb([new(Vector3.Lerp(wrist, elbow, 0.5f), body.Arm.Z * 0.9f * near), Cuff(4, 0.92f)], sleeve.Shaded(0.9f),
            sleeve.Shaded(0.76f), cut: 0.2f);
        pen.Limb(isFolded ? [joint, end] : [top, .. Ball.Bend(upper, joint, end)], sleeve.Color, sleeve.Shaded(), cut: 0.2f);
        if (isTowardsViewer) PaintHand(pen, arm);

        Vector3 BeforeWrist(float by) => Ball.Toward(wrist, elbow, by);

        Ball Cuff(float before, float size) => new(BeforeWrist(before), body.Arm.Z * size * near);
    }

    private void PaintHand(FigurePen pen, Arm arm)
    {
        var size = body.Hand * arm.Near * (1 - arm.Pose.Hidden);
        if (size > 0.05f) HandPainter.Paint(pen, arm.Wrist, arm.Fingers, arm.Palm, arm.Side, arm.Pose.Hand, size, arm.Glove ?? flesh);
    }

    /// <summary>The sleeve ends above the elbow.</summary>
    private void PaintBareArm(FigurePen pen, Arm arm)
    {
        const float sleeveLength = 0.74f;
        var (shoulder, elbow, wrist) = (arm.Shoulder, arm.Elbow, arm.Wrist);
        var end = Vector3.Lerp(shoulder, elbow, sleeveLength);
        pen.Limb(Ball.Bend(new(end, body.Arm.Y * 0.86f), new(elbow, body.Arm.Y * 0.8f),
            new(Ball.Toward(wrist, elbow, 2), body.Arm.Z * 0.74f * arm.Near)), flesh.Lit, flesh.Shade);
        PaintHand(pen, arm);

        var second = (outfit.Second, outfit.Second.Shaded());
        var isSecond = pattern.Sleeves == Sleeves.Second || pattern.Sleeves == Sleeves.LeftSecond && arm.Side < 0;
        Tube(isSecond ? second : (sleeve.Color, sleeve.Shaded()));
        var length = body.UpperArm * sleeveLength;
        if (pattern.HasTrim) Part(length - 9, -40, 30, 80);
        if (pattern.Sleeves == Sleeves.Rings)
            for (var x = 8; x < 90; x += 26) Part(x, -40, 13, 80);
        if (pattern.Sleeves == Sleeves.Line) Part(-20, -pattern.Line / 2, length + 30, pattern.Line);

        void Tube((Color Lit, Color Shade) tones) => pen.Limb(
            [new(shoulder, body.Arm.X), new(Vector3.Lerp(shoulder, end, 0.45f), body.Arm.X * 0.84f), new(end, body.Arm.Y * 1.16f)],
            tones.Lit, tones.Shade, cut: 0.15f);

        // A piece of the sleeve in the second colour, measured along the arm.
        void Part(float x, float y, float width, float height)
        {
            var along = Matrix3x2.CreateRotation(MathF.Atan2(elbow.Y - shoulder.Y, elbow.X - shoulder.X))
                * Matrix3x2.CreateTranslation(shoulder.X, shoulder.Y);
            pen.Inside([Silhouette.Box(x, y, width, height)], p => Vector2.Transform(p, along), () => Tube(second));
        }
    }
}
