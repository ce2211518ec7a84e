using System.Numerics;
using Move = Pitchvane.Game.KRBData.Frame;

namespace Pitchvane.Game;

/// <summary>
/// A man who moves by himself: he turns before he runs, and slows down before he stands. Places are in thirds of a yard; an angle
/// of 4096 is a full turn, 0 is up the screen, and it grows clockwise.
/// </summary>
internal sealed class KRBPlayer
{
    public const float WorldUnits = 3;

    private const float fSpeedScale = 0.18857144f, topSpeed = 2, farthest = 186;
    private const int fullTurn = 4096, eighth = fullTurn / 8, mostToRun = 725, timeToGetUp = 30;

    /// <summary>Where a scorer runs: out to a corner, or along the goal line to the other side.</summary>
    private static readonly Vector2[][] vCelebrateTab =
    [
        [new(43.5f, 171), new(15, 186), new(12, 183), new(-90, 183)],
        [new(66, 171), new(84, 177), new(114, 183), new(96, 171)],
        [new(66, 171), new(84, 177), new(114, 183), new(96, 171)],
        [new(114, 30), new(66, 177), new(78, 183), new(90, 183)],
        [new(114, 30), new(66, 177), new(78, 183), new(90, 183)],
    ];

    private readonly bool isKeeper;
    private Vector2 vDest;
    private Vector2[]? pPath;
    private int iHeading, iDir, iWayPointID, iFrame;
    private float fSpeed, fDestDist, fInterval;
    private bool bAccel, isRunning, celebrates;

    /// <summary>Steps until he is on his feet; whoever has nothing to celebrate stays down.</summary>
    private int down;

    /// <param name="step">His last one, in clip units.</param>
    public KRBPlayer(int man, Vector2 at, Vector2 step, FigureFrame seen)
    {
        isKeeper = man % KRBVisual.Men == 0;
        (vPos, Frame) = (at, seen);
        vDest = at + 3 * step;
        fSpeed = Math.Min(1.6f * step.Length(), topSpeed);
        iHeading = iDir = seen.Direction * eighth;
        isRunning = seen.Move is Move.RUN or Move.G_RUN;
        down = seen.Move is Move.DIVEHEAD or Move.FALL or Move.SLIDE or Move.G_DIVEL or Move.G_DIVER ? int.MaxValue : 0;
    }

    public Vector2 vPos { get; private set; }

    public FigureFrame Frame { get; private set; }

    public void CelebrateInit(KRBPlayer scorer, float end)
    {
        celebrates = true;
        down = Math.Min(down, timeToGetUp);
        if (this == scorer)
        {
            var flip = new Vector2(vPos.X < 0 ? -1 : 1, end);
            pPath = [.. vCelebrateTab[Rng.Show.Next(0, vCelebrateTab.Length)].Select(x => x * flip)];
            SetDest(pPath[0]);
        }
        else vDest = Near(scorer);
    }

    public void Update(float fRate, KRBPlayer? scorer)
    {
        if (down > 0)
        {
            down--;
            fSpeed = 0;
            return;
        }
        RunToPos(vDest, celebrates ? 0 : 1);
        if (celebrates && scorer is not null) Celebrate(scorer);
        var (sin, cos) = MathF.SinCos(iHeading * MathF.Tau / fullTurn);
        vPos += new Vector2(sin, cos) * fSpeedScale * fSpeed * fRate;
        vPos = vPos with { Y = Math.Clamp(vPos.Y, -farthest, farthest) };
        SetNewVelocity();
        Animate(isRunning && !isKeeper ? fSpeed * fSpeedScale * 8.8f * fRate : 1);
    }

    /// <summary>The way that is left to turn, to the right or to the left.</summary>
    private static int ANGDIFF(int iDest, int iStart) => (iDest - iStart + fullTurn / 2 & fullTurn - 1) - fullTurn / 2;

    private void SetDest(Vector2 vNewDest) => (vDest, fDestDist) = (vNewDest, 300);

    private void Celebrate(KRBPlayer scorer)
    {
        if (this != scorer) vDest = OutsideNet(Near(scorer));
        else if (fDestDist < 3 && ++iWayPointID < pPath!.Length) SetDest(pPath[iWayPointID]);
    }

    private static Vector2 Near(KRBPlayer scorer) => scorer.vPos + new Vector2(Rng.Show.Next(-2, 2), Rng.Show.Next(-2, 2)) * WorldUnits;

    /// <summary>Nobody runs through the goal to the scorer behind it.</summary>
    private Vector2 OutsideNet(Vector2 dest)
    {
        var end = Math.Sign(dest.Y);
        return dest.Y * end > 171 && vPos.Y * end < 177 && Math.Abs(vPos.X) < 15 ? dest with { Y = 169.5f * end } : dest;
    }

    private void RunToPos(Vector2 dest, int iDeccelClose)
    {
        var way = dest - vPos;
        fDestDist = way.Length();
        bAccel = false;
        if (fDestDist > 0.999f)
        {
            iDir = (int)(MathF.Atan2(way.X, way.Y) * fullTurn / MathF.Tau) & fullTurn - 1;
            var isClose = iDeccelClose > 0 && fDestDist < 16f / iDeccelClose * fSpeed * fSpeedScale;
            bAccel = !isClose && Math.Abs(ANGDIFF(iDir, iHeading)) < mostToRun;
            return;
        }
        vPos = (dest + 7 * vPos) / 8;
        fDestDist = 0;
        fSpeed *= 0.08f;
    }

    private void SetNewVelocity()
    {
        var left = ANGDIFF(iDir, iHeading);
        var most = 98 - 32.6144f * fSpeed;
        iHeading = iHeading + (int)Math.Clamp(left, -most, most) & fullTurn - 1;
        if (!bAccel)
        {
            fSpeed *= 0.9758f;
            if (fSpeed < 0.1f) (fSpeed, isRunning) = (0, false);
            return;
        }
        if (!isRunning) (isRunning, iFrame, fInterval) = (true, 0, 0);
        fSpeed += fSpeed switch
        {
            < 0.8f => 2 / (24 - 8.64f),
            < 1.4f => 2 / (42 - 14.4f),
            _ => 2 / (320 - 9.6f),
        };
        if (fSpeed > topSpeed) fSpeed -= (fSpeed - topSpeed) * 0.02f;
    }

    private void Animate(float tick)
    {
        const int steps = 8, interval = 8;
        for (fInterval += tick; fInterval >= interval; fInterval -= interval) iFrame = (iFrame + 1) % steps;
        var direction = iHeading + eighth / 2 >> 9 & 7;
        Frame = isRunning ? new(isKeeper ? Move.G_RUN : Move.RUN, direction, iFrame) : new(isKeeper ? Move.G_STAND : Move.STAND, direction);
    }
}
