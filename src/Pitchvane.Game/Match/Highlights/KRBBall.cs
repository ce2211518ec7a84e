using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The ball when nobody plays it any more: it flies on, bounces and rolls out.</summary>
internal sealed class KRBBall
{
    private const float drag = 0.97f, gravity = 0.01f, bounce = 0.7f;

    private Vector3 vPos, vVel;

    /// <param name="way">Of the last moment, in clip units.</param>
    public void Take(KRBVisual.BallSprite ball, Vector3 way)
    {
        vPos = new Vector3(ball.At.X, ball.Height, ball.At.Y) * KRBPlayer.WorldUnits;
        vVel = way * KRBPlayer.WorldUnits / KRBData.iUnitsPerYard;
    }

    public KRBVisual.BallSprite Step(KRBVisual.BallSprite ball)
    {
        vPos += vVel;
        vVel = new(vVel.X * drag, vVel.Y - gravity, vVel.Z * drag);
        if (vPos.Y <= 0) (vPos.Y, vVel.Y) = (0, -bounce * vVel.Y);
        StayInNet();
        return ball with { At = new Vector2(vPos.X, vPos.Z) / KRBPlayer.WorldUnits, Height = vPos.Y / KRBPlayer.WorldUnits, Turn = 0 };
    }

    /// <summary>The net holds it.</summary>
    private void StayInNet()
    {
        const float back = (58 + 1.9f) * KRBPlayer.WorldUnits, side = 3.9f * KRBPlayer.WorldUnits;
        if (Math.Abs(vPos.Z) <= 58 * KRBPlayer.WorldUnits) return;
        if (Math.Abs(vPos.Z) > back) (vPos.Z, vVel.Z) = (Math.Sign(vPos.Z) * back, 0);
        vPos.X = Math.Clamp(vPos.X, -side, side);
    }
}
