using System.Numerics;
using Move = Pitchvane.Game.KRBData.Frame;

namespace Pitchvane.Game;

/// <summary>One of the 22: where he is, which way he runs, and how far he is in his stride.</summary>
internal sealed class RunningMan(Player player, int side, bool isKeeper, Vector2 at)
{
    /// <summary>Metres a second; however fast a match is played, nobody's legs go faster than that.</summary>
    private const float startsToRun = 1.6f, stopsRunning = 0.8f, mostStrides = 2.4f;

    private const float stride = 5.5f, turnsWithin = 0.15f;
    private const int steps = 8;

    private Vector2 pace, before = at;
    private float step = player._pID % steps;
    private SeenMan seen = new(new(Move.STAND, side == 0 ? 2 : 6));
    private bool runs;

    public Player Player => player;

    /// <summary>In parts of the pitch.</summary>
    public Vector2 At { get; set; } = at;

    public bool IsGone { get; set; }

    public ClipLook Look { get; } = ClipLook.Of(player, side == 0, isKeeper);

    public FigureFrame Frame => seen.Frame;

    /// <summary>His name as it stands below him, and louder while everybody talks of him.</summary>
    public Bitmap? Name { get; set; }

    public Bitmap? LoudName { get; set; }

    /// <summary>He looks where he runs, and standing at the ball.</summary>
    public void Run(Vector2 ball, float seconds)
    {
        var way = (At - before) * MenInMotion.Metres;
        before = At;
        if (seconds <= 0) return;
        pace = Vector2.Lerp(pace, way / seconds, 1 - MathF.Exp(-seconds / turnsWithin));
        var speed = pace.Length();
        runs = speed > (runs ? stopsRunning : startsToRun);
        var looks = runs ? pace : (ball - At) * MenInMotion.Metres;
        var direction = (int)MathF.Round(MathF.Atan2(looks.X, -looks.Y) / (MathF.PI / 4)) & 7;
        step = (step + Math.Min(speed / stride, mostStrides) * steps * seconds) % steps;
        seen = seen.Follow(runs ? new(Move.RUN, direction, (int)step) : new(Move.STAND, direction));
    }

    public void ForgetNames()
    {
        Name?.Dispose();
        LoudName?.Dispose();
        Name = LoudName = null;
    }
}
