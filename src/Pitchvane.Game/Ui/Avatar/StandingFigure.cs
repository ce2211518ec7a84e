namespace Pitchvane.Game;

/// <summary>Somebody in the round, alive as long as he can be seen.</summary>
public sealed class StandingFigure : Element
{
    /// <summary>More pictures a second than that nobody needs of a person who talks.</summary>
    private const float Picture = 1 / 24f;

    /// <summary>From his middle to the fingers of an arm that he holds out.</summary>
    private const float HandsReach = 345;

    private const float HeadFollows = 0.85f, FurthestTurn = 30, MoodChanges = 0.4f;

    private readonly Acting acting = new();
    private FigureDrawing? drawing;
    private Person drawn;
    private Motion? changing;
    private Countdown? life;
    private double last;

    public StandingFigure()
    {
        Avatar.Changed += Change;
        Avatar.Moved += Move;
    }

    public Avatar3D Avatar { get; } = new();

    /// <summary>How much of him fills the height, from his hair down: 350 to the waist, 958 to the soles.</summary>
    public float Units { get; set => SetLook(ref field, value); } = 350;

    /// <summary>How far his hair begins below the upper edge.</summary>
    public float Top { get; set => SetLook(ref field, value); }

    /// <summary>Where he stands across his frame, from 0 to 1.</summary>
    public float Middle { get; set => SetLook(ref field, value); } = 0.5f;

    /// <summary>Half turned to somebody beside him, in degrees to the right.</summary>
    public float Facing { get; set => SetLook(ref field, value); }

    /// <summary>What both arms do, whatever he says; null leaves them to himself.</summary>
    public ArmPose? Arms { get; set => SetLook(ref field, value); }

    /// <summary>In the window, unless he stands far back in a room.</summary>
    public Rect Face
    {
        get
        {
            var (box, size) = (InWindow, (Bounds.Height - Top) / Units * BodyShape.Face);
            return new(box.X + box.Width * Middle - size / 2, box.Y + Top, size, size);
        }
    }

    /// <summary>In a narrow frame his hands come out of it.</summary>
    protected override float Bleed => Avatar.Position is null
        ? Math.Max(base.Bleed, HandsReach * (Bounds.Height - Top) / Units - Math.Min(Middle, 1 - Middle) * Bounds.Width)
        : base.Bleed;

    protected override void Left()
    {
        life?.Stop();
        changing?.Stop();
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        if (life is not { IsRunning: true }) Live();
        if (drawing is null) (drawing, drawn) = (new(Avatar.Shown), Avatar.Shown);
        drawing.SeenTo = Avatar.Position is null ? drawing.Top + Units : float.MaxValue;
        var (size, x, soles, turn) = Avatar.Position is { } position ? Placement.Of(position, box) : Framed(box);
        canvas.Save();
        canvas.Move(x - BodyShape.Middle * size, soles - BodyShape.Soles * size);
        canvas.Scale(size);
        drawing.Paint(canvas, Turned(acting.Pose, turn));
        canvas.Restore();
    }

    private Placement Framed(Rect box)
    {
        var size = (box.Height - Top) / Units;
        return new(size, box.Width * Middle, Top + (BodyShape.Soles - drawing!.Top) * size, Facing);
    }

    private Pose Turned(Pose pose, float turn) => pose with
    {
        Left = Arms ?? pose.Left,
        Right = Arms ?? pose.Right,
        Turn = pose.Turn + turn,
        Head = pose.Head with { Turn = Math.Clamp(pose.Head.Turn + turn * HeadFollows, -FurthestTurn, FurthestTurn) },
    };

    private void Change()
    {
        changing?.Stop();
        var (before, now) = (drawn, Avatar.Shown);
        drawn = now;
        if (IsShown && before with { Mood = now.Mood } == now) changing = Motion.Start(MoodChanges, x => Draw(new(now, before.Mood, x)));
        else Draw(null);
    }

    private void Draw(FigureDrawing? next)
    {
        drawing = next;
        Repaint();
    }

    private void Move()
    {
        acting.Play(Avatar.Animation);
        if (IsShown) Live();
    }

    /// <summary>Between two stirs he is not painted at all.</summary>
    private void Live()
    {
        life?.Stop();
        last = Clock.UnscaledTime;
        life = Countdown.Start(Math.Max(Picture, acting.Rest), GoOn);
    }

    private void GoOn()
    {
        if (!IsShown) return;
        if (acting.Rest <= 0 || !Ui.IsLeftAlone) // else he waits as long again
        {
            acting.Advance((float)(Clock.UnscaledTime - last));
            Repaint();
        }
        Live();
    }
}
