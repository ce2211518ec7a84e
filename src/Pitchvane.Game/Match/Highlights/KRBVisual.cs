using System.Numerics;
using static Pitchvane.Game.KRBData;

namespace Pitchvane.Game;

/// <summary>
/// Plays a clip with the men of today's match: where everybody is, what he does, and where the camera looks. Places are in yards
/// from the centre spot, to the right and up the screen.
/// </summary>
public sealed partial class KRBVisual
{
    /// <summary>Sprites 0 to 10 wear the home kit, 11 to 21 the away kit.</summary>
    public const int Men = 11;

    private const float replayLead = 60, replayTail = 40, slowest = 0.05f, slow = 0.5f, flagged = 0.25f;

    /// <summary>
    /// Moments of the clip: so long before a shot is decided somebody kicks the ball with whom it begins, and so long he is seen before
    /// he does. What comes earlier is midfield, without a line or a goal to tell where it is.
    /// </summary>
    private const int leastMove = 200, beforeKick = 22;

    /// <summary>How many yards from the middle the camera may show.</summary>
    private static readonly Vector2 maxCameraExtent = new(54, 68);

    private Replay? rep;
    private ETeam focusTeam;
    private Vector2 mirror = Vector2.One;
    private float fProgress, fOffsidePassProgress, fOffsideFlagProgress;
    private bool bOffsideFound, bOffsideReplay;
    private int goalAt;

    /// <summary>Who has just hit the ball, and for how many steps he is seen to.</summary>
    private (int Sprite, int Steps) kick;

    public enum ETeam { HOME, AWAY }

    /// <summary>The end that is attacked: the upper or the lower one on the screen.</summary>
    public enum EEnd { NORTH, SOUTH }

    public enum EPitch { Squares, Lines, Circles }

    public enum Mood { None, Kicks, Scorer, Glad, Sad }

    public Sprite[] tSprites { get; } = new Sprite[Replay.Players];

    public BallSprite Ball { get; private set; }

    public GoalNets Nets { get; } = new();

    /// <summary>The assistant referee of the half that is attacked.</summary>
    public Vector2 Linesman { get; private set; }

    public Vector2 Camera { get; private set; }

    /// <summary>Half of what the camera shows, in yards.</summary>
    public Vector2 View { get; set; } = new(32, 20);

    public bool bShowCelebration { get; set; } = true;

    /// <summary>The goal is seen again, and does not count.</summary>
    public bool bShowFlagUp { get; private set; }

    /// <summary>So many moments of the clip are left until the ball is in the net; none when it never is.</summary>
    public float? ToGoal => rep is null || fCutSceneTime > 0 || goalAt < 0 ? null : goalAt - fProgress;

    /// <summary>1 when the upper goal is attacked, -1 for the lower one.</summary>
    public int Ahead => (int)mirror.Y;

    /// <summary>Who attacks, and where. What was mirrored no longer is.</summary>
    public void SetFocusTeamEnd(ETeam team, EEnd end)
    {
        focusTeam = team;
        mirror = new(1, end == EEnd.SOUTH ? -1 : 1);
        for (var i = 0; i < PlayerOrder.Length; i++) PlayerOrder[i] = team == ETeam.HOME ? i : (i + Men) % PlayerOrder.Length;
        Array.Clear(isGone);
    }

    public void SetMirror(bool state) => mirror.X = state ? -1 : 1;

    /// <summary>Where the ball will be so many moments of the clip later, or at its end.</summary>
    public Vector2 BallIn(int moments)
    {
        if (rep is null) return Ball.At;
        var (x, z) = ((float)rep.current.tBall.iPX, (float)rep.current.tBall.iPZ);
        for (var i = rep.iCurentFrame; i < Math.Min(rep.iCurentFrame + moments, rep.iFrameCount - 1); i++)
            (x, z) = (x + rep.frames[i].tBall.iPX, z + rep.frames[i].tBall.iPZ);
        return new Vector2(x, z) * mirror / iUnitsPerYard;
    }

    /// <summary>False when the clip is missing or broken.</summary>
    public bool Load(Replay? clip)
    {
        rep = clip;
        fProgress = fCutSceneTime = fOffsidePassProgress = fOffsideFlagProgress = 0;
        bShowFlagUp = bOffsideFound = bOffsideReplay = false;
        if (clip is null) return false;
        goalAt = Array.FindIndex(clip.frames, x => x.iFlags.HasFlag(HighlightEvents.GOAL_ANIM));
        Seek(Beginning(clip));
        Linesman = LineToWatch();
        Camera = CamConstrain(Ball.At);
        return true;
    }

    /// <summary>One step; true when the highlight is over.</summary>
    public bool Update(float fRate)
    {
        if (rep is null) return true;
        var last = rep.iFrameCount - 1;
        if (bOffsideReplay && fProgress > fOffsidePassProgress - 2) fRate *= fProgress < fOffsidePassProgress ? slowest
            : fProgress < fOffsideFlagProgress ? slow : flagged;
        if (fCutSceneTime > 0) ApplyPlayers(fRate);
        else if (fProgress < last)
        {
            fProgress = Math.Min(fProgress + fRate, last);
            rep.ProgressTo(fProgress);
            ApplyCurrentFrame();
            Camera = (CamConstrain(Ball.At) + 3 * Camera) / 4;
            React(rep.current.iFlags);
        }
        Nets.Step();
        Linesman = Vector2.Lerp(Linesman, LineToWatch(), 0.06f);
        if (bOffsideReplay) return fProgress >= last || fProgress > fOffsideFlagProgress + replayTail;
        if (bOffsideFound && fProgress >= last) StartReplay();
        if (fCutSceneTime <= 0) return fProgress >= last;
        fCutSceneTime -= fRate;
        return fCutSceneTime <= 0;
    }

    /// <summary>What has happened since it was last asked.</summary>
    public HighlightEvents GetFrameEvents()
    {
        if (rep is null) return HighlightEvents.None;
        var events = rep.current.iFlags;
        rep.current.iFlags = HighlightEvents.None;
        return events;
    }

    private void React(HighlightEvents events)
    {
        kick.Steps--;
        if (events.HasFlag(HighlightEvents.SFX_BALL)) SeeKick();
        if (events.HasFlag(HighlightEvents.FLAG_UP))
        {
            if (bOffsideReplay) bShowFlagUp = true;
            else if (!bOffsideFound) (bOffsideFound, fOffsideFlagProgress) = (true, fProgress);
        }
        if (events.HasFlag(HighlightEvents.INTENTPASS) && !bOffsideReplay && !bOffsideFound) fOffsidePassProgress = fProgress;
        if (events.HasFlag(HighlightEvents.GOAL_ANIM)) Nets.Hit(Ball);
        if (events.HasFlag(HighlightEvents.CELEBRATION)) SetCelebration();
    }

    /// <summary>A pass or a shot takes a swing of the leg; a touch on the run doesn't.</summary>
    private void SeeKick()
    {
        const float hard = 2.4f, high = 0.8f, near = 1.3f;
        const int steps = 8;
        var man = Enumerable.Range(0, tSprites.Length).MinBy(x => Vector2.DistanceSquared(tSprites[x].At, Ball.At));
        var away = rep!.frames[Math.Min(rep.iCurentFrame + 2, rep.iFrameCount - 1)].tBall;
        if (new Vector3(away.iPX, away.iPY, away.iPZ).Length() > hard && Ball.Height < high
            && Vector2.Distance(tSprites[man].At, Ball.At) < near) kick = (man, steps);
    }

    private void StartReplay()
    {
        bOffsideReplay = true;
        Seek(Math.Max(fOffsidePassProgress - replayLead, 0));
    }

    private static int Beginning(Replay clip)
    {
        const HighlightEvents decided = HighlightEvents.GOAL_ANIM | HighlightEvents.CROWD_OOH;
        var end = Array.FindIndex(clip.frames, x => (x.iFlags & decided) != 0);
        var kick = end < leastMove ? -1
            : Array.FindLastIndex(clip.frames, end - leastMove, x => x.iFlags.HasFlag(HighlightEvents.SFX_BALL));
        return Math.Max(kick - beforeKick, 0);
    }

    /// <summary>To another moment; what was to be heard until then is not.</summary>
    private void Seek(float progress)
    {
        fProgress = progress;
        rep!.SetCurrent(0);
        rep.ProgressTo(progress);
        rep.current.iFlags = HighlightEvents.None;
        ApplyCurrentFrame();
    }

    private void ApplyCurrentFrame()
    {
        for (var s = 0; s < tSprites.Length; s++)
        {
            var (at, height) = Place(PlayerOrder[s]);
            tSprites[s] = new(at, height, Seen(PlayerOrder[s]), kick.Steps > 0 && kick.Sprite == s ? Mood.Kicks : Mood.None);
        }
        var (ball, high) = Place(Replay.Players);
        Ball = new(ball, high, rep!.current.tBall.iAnimFrame, BallTurn());
    }

    /// <summary>The clip holds the moment after the one that is shown, unless that is shown itself: so it goes back a little.</summary>
    private (Vector2 At, float Height) Place(int man)
    {
        var it = man < Replay.Players ? rep!.current.tPlayers[man] : rep!.current.tBall;
        var place = new Vector3(it.iPX, it.iPY, it.iPZ) - (rep.iCurentFrame - fProgress) * Step(man);
        return (new Vector2(place.X, place.Z) * mirror / iUnitsPerYard, place.Y / iUnitsPerYard);
    }

    /// <summary>How far he came with the last step.</summary>
    private Vector3 Step(int man)
    {
        if (rep!.iCurentFrame == 0) return default;
        var delta = rep.frames[rep.iCurentFrame - 1];
        var it = man < Replay.Players ? delta.tPlayers[man] : delta.tBall;
        return new(it.iPX, it.iPY, it.iPZ);
    }

    private FigureFrame Seen(int man)
    {
        var frame = FigureFrame.Of(rep!.current.tPlayers[man].iAnimFrame);
        if (mirror.X < 0) frame = frame.FlipX();
        return mirror.Y < 0 ? frame.FlipY() : frame;
    }

    private float BallTurn()
    {
        int turn = rep!.current.tBall.iDir;
        if (mirror.X < 0) turn = -turn & 4095;
        if (mirror.Y < 0) turn = 2048 - turn & 4095;
        return turn * MathF.PI / 2048;
    }

    /// <summary>Level with the last defender but one, or with the ball.</summary>
    private Vector2 LineToWatch()
    {
        var defence = focusTeam == ETeam.HOME ? Men : 0;
        var line = Enumerable.Range(defence, Men).Where(IsOnPitch)
            .Select(x => tSprites[x].At.Y * mirror.Y).OrderDescending().Skip(1).FirstOrDefault();
        return new(39.4f * mirror.Y, Math.Clamp(Math.Max(line, Ball.At.Y * mirror.Y), 0, 58) * mirror.Y);
    }

    private Vector2 CamConstrain(Vector2 place)
    {
        var limit = Vector2.Max(maxCameraExtent - View, Vector2.Zero);
        return Vector2.Clamp(place, -limit, limit);
    }

    /// <param name="Height">Of his feet above the grass.</param>
    public readonly record struct Sprite(Vector2 At, float Height, FigureFrame Frame, Mood Mood);

    /// <param name="Turn">In radians, clockwise.</param>
    public readonly record struct BallSprite(Vector2 At, float Height, int Frame, float Turn);
}
