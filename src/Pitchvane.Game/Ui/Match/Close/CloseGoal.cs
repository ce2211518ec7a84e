using System.Numerics;
using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>A goal from behind the net: the foot meets the ball, the keeper flies, and a hand's width is missing.</summary>
public sealed class CloseGoal : CloseScene
{
    private const float kick = 0.42f, inNet = 1.06f;
    private const float post = 1.74f, goalLine = 6.6f, netDeep = 4.6f, netHigh = 2.1f, barHigh = 2.44f;

    private static readonly LawnCamera eye = new(2500, 566, 0.72f);
    private static readonly Vector3
        foot = new(-2.15f, 0.12f, 10.7f), forehead = new(-1.85f, 2.25f, 10.9f), corner = new(0.98f, 1.42f, 4.75f);

    private static readonly Moves shooting = new(Easing.Both,
        new(0, Stance.Strides, -2.3f, 12.4f), new(0.2f, Stance.DrawsBack, -1.95f, 11.4f), new(kick, Stance.Strikes, -1.9f, 11.2f),
        new(0.62f, Stance.Follows, -1.85f, 11), new(1.1f, Stance.Follows with { Air = 0 }, -1.8f, 10.9f),
        new(1.5f, Stance.Wheels, -1.7f, 10.2f), new(1.75f, Stance.Wheels.Mirrored, -1.7f, 9.2f), new(2, Stance.Wheels, -1.7f, 8.1f));
    private static readonly Moves heading = new(Easing.Both,
        new(0, Stance.Strides, -2.5f, 12.4f), new(0.2f, Stance.Jumps, -2.1f, 11.4f), new(kick, Stance.Heads, -1.9f, 11.2f),
        new(0.8f, Stance.Stands, -1.85f, 11), new(1.3f, Stance.Wheels, -1.7f, 10.2f), new(1.54f, Stance.Wheels.Mirrored, -1.7f, 9.5f),
        new(1.78f, Stance.Wheels, -1.7f, 8.8f), new(2, Stance.Wheels.Mirrored, -1.7f, 8.1f));
    private static readonly Moves comingTooLate = new(Easing.Out,
        new(0, Stance.Dribbles.Mirrored, -4.4f, 12.9f), new(0.3f, Stance.Slides.Mirrored, -3.05f, 12.1f),
        new(1, Stance.Slides.Mirrored, -2.75f, 11.9f), new(1.5f, Stance.Sits.Mirrored, -2.95f, 12.4f));
    private static readonly Moves diving = new(Moves.Evenly,
        new(0, Stance.IsReady.FromBehind(), -0.5f, 7.2f), new(0.46f, Stance.IsReady.FromBehind(), -0.4f, 7.2f),
        new(0.66f, Stance.PushesOff.FromBehind(), -0.25f, 7.2f), new(0.94f, Stance.Flies.FromBehind() with { Air = 250 }, -0.1f, 7.1f),
        new(inNet + 0.36f, Stance.Lies.FromBehind(), 0.2f, 7));

    private readonly ManAtPlay scorer, keeper;
    private readonly ManAtPlay? defender;
    private readonly bool isAtHome, isHeader;

    /// <param name="isAtHome">The scorer's side is, and the people behind the goal cheer.</param>
    /// <param name="beaten">Who slides; nobody at a penalty or a free kick.</param>
    public CloseGoal(GroundDay day, Player scorer, bool isAtHome, Player keeper, Player? beaten, bool isHeader = false) : base(day)
    {
        (this.isAtHome, this.isHeader) = (isAtHome, isHeader);
        this.scorer = Cast(scorer, isAtHome, Mood.Overjoyed);
        this.keeper = Cast(keeper, !isAtHome);
        defender = beaten is null ? null : Cast(beaten, !isAtHome, Mood.Worried);
    }

    public override float Climax => inNet;

    private protected override (float First, float Last) Middle => (560, 970);

    public override IReadOnlyList<(float At, SFX Sound)> Sounds => [(kick, SFX.BallKick), (inNet, SFX.NetWhoosh)];

    private protected override void PaintScene(Canvas canvas, float time)
    {
        Ground.Paint(canvas, eye, 1, time, isAtHome ? Easing.Part(time, inNet, inNet + 0.25f) : 0);
        PaintLine(canvas, eye, 12.9f);
        PaintLine(canvas, eye, goalLine);
        var (shoots, late, dives) = ((isHeader ? heading : shooting).At(time), comingTooLate.At(time), diving.At(time));
        if (defender is not null) PaintShadow(canvas, eye, late);
        PaintShadow(canvas, eye, shoots);
        PaintShadow(canvas, eye, dives);
        if (defender is not null) Paint(canvas, eye, defender, late, shouts: time > 1.2f);
        Paint(canvas, eye, scorer, shoots, shouts: time is > 1 or > 0.25f and < 0.6f);
        var flown = Easing.Part(time, kick, inNet);
        if (flown <= 0.62f) PaintShot(canvas, time, flown);
        Paint(canvas, eye, keeper, dives);
        if (flown > 0.62f) PaintShot(canvas, time, flown);
        PaintNet(canvas, time);
    }

    private Vector3 OnWay(float part) => Flight(isHeader ? forehead : foot, corner, part);

    /// <summary>On the lawn until the foot meets it, or in from the wing, then towards us, and down along the net.</summary>
    private void PaintShot(Canvas canvas, float time, float flown)
    {
        var at = OnWay(flown);
        if (isHeader && flown <= 0) at += new Vector3(9, 1.4f, 0.5f) * (1 - time / kick);
        if (flown is > 0 and < 1) PaintTrail(canvas, eye, OnWay(Math.Max(0, flown - 0.22f)), at);
        var fallen = Easing.Part(time, inNet + 0.18f, inNet + 0.7f);
        PaintBall(canvas, eye, at with { Y = float.Lerp(at.Y, CloseBall.Radius, fallen * fallen) }, flown * 3 + fallen);
    }

    /// <summary>The net between the goal and us; only an upright window sees up to its bar.</summary>
    private static void PaintNet(Canvas canvas, float time)
    {
        const float left = -5.4f;
        Vector2 top = eye.At(post, netDeep, netHigh), down = eye.At(post, netDeep), bar = eye.At(post, goalLine, barHigh);
        PaintBar(canvas, eye, bar, goalLine);
        PaintPost(canvas, eye, post, goalLine, bar.Y);
        CloseNet back = new(eye.At(left, netDeep, netHigh), top, down, eye.At(left, netDeep)),
            side = new(bar, top, down, eye.At(post, goalLine)),
            roof = new(eye.At(left, netDeep, netHigh), top, bar, eye.At(left, goalLine, barHigh));
        var deep = Easing.Out(Easing.Part(time, inNet - 0.02f, inNet + 0.1f))
            * (1 - 0.55f * Easing.Both(Easing.Part(time, inNet + 0.15f, inNet + 0.6f)));
        back.Paint(canvas, 58, 17, Thread.Fade(0.34f), 2.2f, back.Find(eye.At(corner)), deep);
        side.Paint(canvas, 12, 17, Thread.Fade(0.26f), 1.8f);
        if (Ui.IsUpright) roof.Paint(canvas, 58, 8, Thread.Fade(0.26f), 1.8f);
    }
}
