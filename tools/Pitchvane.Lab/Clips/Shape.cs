using System.Numerics;

namespace Pitchvane.Lab.Clips;

/// <summary>Two lines of four and two forwards, moving with the ball.</summary>
public sealed class Shape(Scene scene)
{
    private static readonly float[]
        defence = [-13.5f, -4.6f, 4.6f, 13.5f],
        cover = [-17, -5.8f, 5.8f, 17],
        backs = [-25, -8, 8, 25],
        midfield = [-23, -7, 7, 23],
        support = [4, -8, -4, 4];

    private readonly int judged = scene.Script.Judged is { } pass ? Film.Frames(pass.Time) : int.MinValue / 2;
    private readonly float runner = scene.Script.Judged is { } pass ? scene.Actor(pass.Man, Film.Frames(pass.Time)).Place.Y : 0;

    /// <summary>Until the pass is struck, the back line waits at the striker's height; for an offside it steps up in time.</summary>
    public bool IsWaiting(int frame) => frame < judged;

    public float LastAttacker(int frame) => frame < judged + 4 ? runner - 0.3f : float.MaxValue;

    public Vector2 Of(Player player, int frame, Vector2 ball)
    {
        if (player.Id == 0) return new(ball.X * 0.1f, Math.Clamp(ball.Y - 62, -52, -38));
        var i = (player.Id - 1) % 11;
        return player.Defends ? Defender(i, player.Habit, frame, ball) : Attacker(i, player.Habit, frame, ball);
    }

    private float BackLine(int frame, Vector2 ball)
    {
        if (!IsWaiting(frame)) return Math.Clamp(0.55f * ball.Y + (scene.Script.IsHighLine ? 23 : 26.5f), 22, 52);
        return scene.Script.IsOffside
            ? Film.Mix(runner + 0.8f, runner - 3, Math.Clamp((frame - judged + 125) / 70f, 0, 1))
            : runner + 0.75f;
    }

    private Vector2 Defender(int i, Vector2 habit, int frame, Vector2 ball)
    {
        var line = BackLine(frame, ball);
        var width = 1 - 0.38f * Math.Clamp((ball.Y - 18) / 32, 0, 1);
        if (i < 4) return new(ball.X * 0.42f + defence[i] * width + habit.X * 0.5f, line - (i is 0 or 3 ? 0 : 0.4f));
        if (i < 8) return new(ball.X * 0.5f + cover[i - 4] * width + habit.X,
            Math.Min(line - 6.5f, Math.Max(line - 10, ball.Y + 1.5f)) + habit.Y);
        return new(ball.X * 0.35f + (i == 8 ? -6 : 7) + habit.X, Math.Clamp(ball.Y - 13, -6, 26) - (i == 8 ? 0 : 5) + habit.Y);
    }

    private Vector2 Attacker(int i, Vector2 habit, int frame, Vector2 ball)
    {
        if (i < 4)
        {
            var isWide = i is 0 or 3;
            return new(ball.X * 0.35f + backs[i] * 0.95f + habit.X,
                Math.Clamp(ball.Y - (isWide ? 13 : 25), -22, isWide ? 36 : 16) + habit.Y * 2);
        }
        if (i < 8)
        {
            var width = 1 - 0.25f * Math.Clamp((ball.Y - 30) / 20, 0, 1);
            return new(ball.X * 0.28f + midfield[i - 4] * width + habit.X * 2,
                Math.Clamp(ball.Y + support[i - 4], -6, i is 4 or 7 ? 49 : 42) + habit.Y * 2);
        }
        var line = BackLine(frame, ball);
        return new(ball.X * 0.3f + (i == 8 ? -6 : 6) + habit.X * 1.5f,
            Math.Min(line - 1.1f, Math.Max(ball.Y + 9, line - 3)) + habit.Y * 0.4f);
    }
}
