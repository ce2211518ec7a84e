using System.Numerics;
using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>A save over the shoulder of the man who shoots: fingertips, and round the post.</summary>
public sealed class CloseSave : CloseScene
{
    private const float kick = 0.36f, touch = 0.98f;
    private const float post = 2.35f, goalLine = 8.5f, goalWide = 7.32f, barHigh = 2.44f, netDeep = 2;

    private static readonly LawnCamera eye = new(2250, 604, 0.62f);
    private static readonly Vector3 foot = new(-0.75f, 0.12f, 6);
    private static readonly Vector2 stretched = new(0.85f, 7.1f);

    private static readonly Moves saving = new(Moves.Evenly,
        new(0, Stance.IsReady, 0.2f, 7.4f), new(0.42f, Stance.IsReady, 0.2f, 7.4f), new(0.64f, Stance.PushesOff, 0.4f, 7.3f),
        new(touch, Stance.Flies, stretched), new(1.12f, Stance.Flies, 1, 7.1f), new(1.45f, Stance.Lies, 1.1f, 7));
    private static readonly Moves shooting = new(Easing.Both,
        new(0, Stance.DrawsBack.FromBehind(172), -1.25f, 5.3f), new(0.2f, Stance.DrawsBack.FromBehind(172), -1.2f, 5.4f),
        new(kick, Stance.Strikes.FromBehind(172), -1.15f, 5.5f), new(0.62f, Stance.Follows.FromBehind(172), -1.1f, 5.6f),
        new(1.05f, Stance.Follows.FromBehind(172) with { Air = 0 }, -1.05f, 5.7f),
        new(1.5f, Stance.Despairs.FromBehind(172), -1.05f, 5.7f));

    /// <summary>Where both gloves meet the ball.</summary>
    private static readonly Vector3 gloves = FindGloves();

    private readonly ManAtPlay shooter, keeper;
    private readonly bool isAtHome;

    /// <param name="isAtHome">The keeper is, and people are glad.</param>
    public CloseSave(GroundDay day, Player shooter, Player keeper, bool isAtHome) : base(day)
    {
        this.isAtHome = isAtHome;
        this.shooter = Cast(shooter, !isAtHome);
        this.keeper = Cast(keeper, isAtHome);
    }

    public override float Climax => touch;

    private protected override (float First, float Last) Middle => (540, 970);

    public override IReadOnlyList<(float At, SFX Sound)> Sounds => [(kick, SFX.BallKick), (touch, SFX.BallKick)];

    private protected override void PaintScene(Canvas canvas, float time)
    {
        Ground.Paint(canvas, eye, 1.5f, time, isAtHome ? Easing.Part(time, touch, touch + 0.3f) : 0);
        PaintGoal(canvas);
        var (saves, shoots) = (saving.At(time), shooting.At(time));
        PaintShadow(canvas, eye, saves);
        Paint(canvas, eye, keeper, saves, shouts: time is > 0.5f and < 1.2f);
        var (flown, turned) = (Easing.Part(time, kick, touch), Easing.Part(time, touch, touch + 0.45f));
        var at = turned > 0 ? RoundThePost(turned) : OnWay(flown);
        if (flown > 0) PaintTrail(canvas, eye, turned > 0 ? OnWay(1) : OnWay(Math.Max(0, flown - 0.3f)), at);
        PaintBall(canvas, eye, at, flown * 3 + turned);
        PaintShadow(canvas, eye, shoots);
        Paint(canvas, eye, shooter, shoots);
    }

    private static Vector3 FindGloves()
    {
        var joints = new Joints(Stance.Flies);
        var hands = joints.Arms.Select(x => joints.OnLawn(x.Wrist + Ball.Unit(x.Fingers) * 44) * LawnCamera.Unit).ToList();
        return new(stretched.X + hands.Max(x => x.X) + 0.02f, -hands.Average(x => x.Y) + 0.03f, stretched.Y - 0.1f);
    }

    private static Vector3 OnWay(float part) => Flight(foot, gloves, part);

    private static Vector3 RoundThePost(float part) =>
        new(gloves.X + 1.7f * part, gloves.Y + 0.9f * part * (1 - part), float.Lerp(gloves.Z, goalLine + 0.6f, part));

    /// <summary>The net first, then the frame.</summary>
    private static void PaintGoal(Canvas canvas)
    {
        const float left = post - goalWide, back = goalLine + netDeep, backHigh = 2;
        Vector2 A(float right, float ahead, float high = 0) => eye.At(right, ahead, high);
        new CloseNet(A(left, back, backHigh), A(post, back, backHigh), A(post, back), A(left, back))
            .Paint(canvas, 60, 16, Thread.Fade(0.3f), 1.2f);
        new CloseNet(A(post, goalLine, barHigh), A(post, back, backHigh), A(post, back), A(post, goalLine))
            .Paint(canvas, 12, 16, Thread.Fade(0.26f), 1.2f);
        PaintLine(canvas, eye, goalLine);
        var bar = A(post, goalLine, barHigh);
        PaintBar(canvas, eye, bar, goalLine);
        PaintPost(canvas, eye, post, goalLine, bar.Y);
    }
}
