/*
 * Moves the ball on by one Film.Step at a time: Next slows and shifts a copy of the state, and
 * while the ball is up Fall changes its height and bounces it. The old state stays as it was, so
 * whoever calls Next must keep the result.
 */
using System.Numerics;

namespace Pitchvane.Lab.Clips;

/// <summary>The ball at one moment.</summary>
public record struct BallState(Vector2 Place, float Height, Vector2 Speed, float Rise)
{
    /// <summary>Speed lost in a second: rolling on grass, and knocked ahead by a dribbler, whose ball waits for him.</summary>
    public const float Roll = 0.5f, Dribble = 2.6f;

    public const float Gravity = 10.7f;

    private const float Air = 0.16f, BounceUp = 0.55f, BounceAlong = 0.8f;

    public bool HasBounced { get; private set; }

    public readonly float Pace => Speed.Length();

    public readonly BallState Next(float roll = Roll, float gravity = Gravity, bool mayRest = true)
    {
        var ball = this;
        var isUp = Height > 0.01f || Rise > 0.01f;
        ball.Speed *= MathF.Exp(-(isUp ? Air : roll) * Film.Step);
        ball.Place += ball.Speed * Film.Step;
        if (isUp) ball.Fall(gravity);
        else if (mayRest && ball.Pace < 0.25f) ball.Speed = Vector2.Zero;
        return ball;
    }

    private void Fall(float gravity)
    {
        Rise -= gravity * Film.Step;
        Height += Rise * Film.Step;
        if (Height > 0) return;
        Height = 0;
        HasBounced = true;
        // Landing with Rise -4 sends it up again at 2.2 with 80% of its Speed; at -1.3 or gentler
        // it stays down and rolls.
        if (Rise < -1.3f)
        {
            Rise *= -BounceUp;
            Speed *= BounceAlong;
        }
        else Rise = 0;
    }
}
