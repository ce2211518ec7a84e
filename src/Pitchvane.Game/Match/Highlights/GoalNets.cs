using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The nets of both goals: one of them swings when the ball is in it.</summary>
public sealed class GoalNets
{
    private const float hit = 12, loss = 37 / 38f;

    /// <summary>How far it swings; the net hangs still below 1.</summary>
    public float fAmplitude { get; private set; }

    public float t { get; private set; }

    public bool IsTop { get; private set; }

    /// <summary>Where it was hit, in yards from its middle, and how high.</summary>
    public Vector2 Where { get; private set; }

    public bool IsMoving => fAmplitude >= 1;

    public void Hit(KRBVisual.BallSprite ball) => (IsTop, fAmplitude, Where) = (ball.At.Y > 0, hit, new(ball.At.X, ball.Height));

    public void Step()
    {
        if (!IsMoving) return;
        fAmplitude *= loss;
        t += 0.1f;
    }
}
