using System.Numerics;

namespace Pitchvane.Game;

public sealed partial class FigureDrawing
{
    private const float gloveSize = 1.3f;

    private static readonly (Color Lit, Color Shade) gloves = (Color.Hex(0xF4F6F0), Color.Hex(0xBAC0B6));

    private static readonly Color[] boots = [.. ((int[])[0xF4F6F0, 0xC9E265, 0x2D3337, 0xE8702A, 0xD01C2B]).Select(Color.Hex)];

    /// <summary>Where he stands is the origin, so a unit of the canvas is one of his body.</summary>
    /// <param name="isKeeper">With long sleeves and gloves.</param>
    /// <param name="paintHead">Around the neck, upright; whoever plays keeps pictures of it.</param>
    /// <param name="card">How far a referee has raised his card.</param>
    internal void PaintAtPlay(Canvas canvas, Stance stance, bool isKeeper, Action<Canvas> paintHead, float card = 0)
    {
        var (pen, joints) = (new FigurePen(canvas), new Joints(stance));
        var seen = new SeenAtPlay(joints);
        var isFront = Joints.Move(joints.Chest, 0, 0, 1).Z > -0.1f;
        List<(float Depth, Action Paint)> parts =
        [
            (0, () => PaintTrunk(pen, seen, joints)),
            .. joints.Legs.Select(x => (x.Knee.Z - 150 + (x.Knee.Z > 150 ? 0 : x.Ankle.Z * 0.1f), (Action)(() => PaintLeg(pen, seen, x)))),
            .. joints.Arms.Select(x => ((x.Elbow.Z + x.Wrist.Z) / 2 + (isFront ? 12 : -12),
                (Action)(() => PaintArm(pen, seen, x, isKeeper, x.Side < 0 ? card : 0)))),
            (isFront ? 6 : -30, () => PaintNeck(pen, seen, joints, hasCollar: isFront)),
            (isFront ? 24 : 10, () => PlaceHead(canvas, seen, joints, stance, paintHead)),
        ];
        foreach (var (_, paint) in parts.OrderBy(x => x.Depth)) paint();
    }

    private void PaintLeg(FigurePen pen, SeenAtPlay seen, Joints.Leg leg)
    {
        Vector3 hip = seen.At(leg.Hip), knee = seen.At(leg.Knee), ankle = seen.At(leg.Ankle);
        pen.Limb(Ball.Bend(new(hip, 38), new(knee, 28), new(ankle, 18), 40), flesh.Lit, flesh.Shade, thin: 0.3f);
        var top = Vector3.Lerp(knee, ankle, 0.26f);
        Tube([new(top, 28), new(Vector3.Lerp(knee, ankle, 0.5f), 28), new(ankle, 21)], outfit.Shorts, 0.2f);
        Tube([new(top, 29), new(Vector3.Lerp(knee, ankle, 0.36f), 29)], outfit.Second, 0.2f);
        foreach (var along in (ReadOnlySpan<float>)[0, 0.3f, 0.75f, 1])
            pen.Canvas.Disc(Flat(seen.At(Vector3.Lerp(leg.Heel, leg.Toe, along) + leg.Down * 15)), 5, Palette.Ink); // studs
        var boot = boots[Math.Abs(number % boots.Length)];
        pen.Limb([new(ankle, 19), new(seen.At(leg.Heel), 16), new(seen.At(leg.Toe), 12.5f)], boot, boot.Shaded(0.72f), thin: 0.24f);
        var end = Vector3.Lerp(hip, knee, 0.72f);
        Tube([new(hip, 50), new(Vector3.Lerp(hip, knee, 0.4f), 50), new(end, 47)], outfit.Shorts, 0.16f);

        void Tube(ReadOnlySpan<Ball> balls, Color color, float cut) => pen.Limb(balls, color, color.Shaded(0.8f), 0.3f, cut);
    }

    private void PaintArm(FigurePen pen, SeenAtPlay seen, Joints.Arm arm, bool isKeeper, float card)
    {
        var wrist = seen.At(arm.Wrist);
        var hand = isKeeper ? HandShape.Open : card > 0 ? HandShape.Pinching : HandShape.Loose;
        var near = isKeeper ? gloveSize : SeenAtPlay.Near(arm.Wrist);
        var held = new Arm(arm.Side, new ArmPose { Raised = 1, Hand = hand }, seen.At(arm.Shoulder), seen.At(arm.Elbow), wrist, near,
            arm.Fingers, arm.Palm, IsBehind: false);
        if (isKeeper) PaintSleevedArm(pen, held with { Glove = gloves });
        else PaintBareArm(pen, held);
        if (card > 0) PaintCard(pen.Canvas, Flat(wrist), Flat(Ball.Unit(arm.Fingers)), card);
    }

    private static void PaintCard(Canvas canvas, Vector2 wrist, Vector2 up, float raised)
    {
        var middle = wrist + up * 92;
        canvas.Save();
        canvas.Turn(float.RadiansToDegrees(MathF.Atan2(up.X, -up.Y)) + 8, middle.X, middle.Y);
        canvas.Fill(new(middle.X - 34, middle.Y - 48, 68, 96 * raised), Color.Hex(0xD8322A), 5);
        canvas.Fill(new(middle.X + 14, middle.Y - 48, 20, 96 * raised), Color.Hex(0xB5241E), 5);
        canvas.Restore();
    }

    private void PaintNeck(FigurePen pen, SeenAtPlay seen, Joints joints, bool hasCollar)
    {
        var (neck, head) = (seen.At(joints.Neck), seen.At(joints.Head));
        if (hasCollar) pen.Canvas.Disc(Flat(neck), 39, outfit.Second);
        pen.Limb([new(neck, 31), new(Vector3.Lerp(neck, head, 0.8f), 31)], flesh.Shade);
    }

    private static void PlaceHead(Canvas canvas, SeenAtPlay seen, Joints joints, Stance stance, Action<Canvas> paintHead)
    {
        var (neck, head) = (Flat(seen.At(joints.Neck)), Flat(seen.At(joints.Head)));
        var up = head - neck;
        canvas.Save();
        canvas.Move(head.X, head.Y);
        canvas.Turn(float.RadiansToDegrees(MathF.Atan2(up.X, -up.Y)) * 0.9f + stance.Head.Y);
        canvas.Move(-Middle, -176);
        paintHead(canvas);
        canvas.Restore();
    }
}
