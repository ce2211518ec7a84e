namespace Pitchvane.Game;

/// <summary>Somebody in the round, alive as long as he can be seen.</summary>
public sealed class StandingFigure : Element
{
    /// <summary>More pictures a second than that nobody needs of a person who talks.</summary>
    private const float Picture = 1 / 24f;

    private const float HeadFollows = 0.85f, FurthestTurn = 30;

    private readonly Acting acting = new();
    private FigureDrawing? drawing;
    private Motion? life;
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

    /// <summary>Half turned to somebody beside him, in degrees to the right.</summary>
    public float Facing { get; set => SetLook(ref field, value); }

    protected override void Left() => life?.Stop();

    protected override void Paint(Canvas canvas, Rect box)
    {
        if (life is not { IsRunning: true }) Live();
        drawing ??= new(Avatar.Shown, Avatar.Outfit);
        var size = (box.Height - Top) / Units;
        canvas.Save();
        canvas.Move(box.Width / 2 - BodyShape.Middle * size, Top - drawing.Top * size);
        canvas.Scale(size);
        drawing.Paint(canvas, Turned(acting.Pose));
        canvas.Restore();
    }

    private Pose Turned(Pose pose) => pose with
    {
        Turn = pose.Turn + Facing,
        Head = pose.Head with { Turn = Math.Clamp(pose.Head.Turn + Facing * HeadFollows, -FurthestTurn, FurthestTurn) },
    };

    private void Change()
    {
        drawing = null;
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
        life = Motion.Start(Math.Max(Picture, acting.Rest), _ => { }, GoOn);
    }

    private void GoOn()
    {
        if (!IsShown) return;
        acting.Advance((float)(Clock.UnscaledTime - last));
        Repaint();
        Live();
    }
}
