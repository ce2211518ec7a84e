using System.Numerics;

namespace Pitchvane.Lab.Clips;

/// <summary>How a ball is played so that it arrives: the way is known, the speed is found.</summary>
public sealed record Flight
{
    public float Roll { get; init; } = BallState.Roll;

    public float Gravity { get; init; } = BallState.Gravity;

    /// <summary>The share of the time after which a lofted ball comes down; 0 for one along the ground or straight to its height.</summary>
    public float Lands { get; init; }

    /// <summary>How far it swings out of the straight line, in yards.</summary>
    public float Curl { get; init; }

    /// <summary>Losses are shares of the speed, so the way grows with the first speed: one try with speed 1 tells the right one.</summary>
    public List<BallState> Fly(BallState from, Vector2 to, float height, int frames)
    {
        var rise = FirstRise(from.Height, height, frames);
        var distance = Math.Max(1e-4f, (to - from.Place).Length());
        var way = (to - from.Place) / distance;
        var reach = (Path(from, way, rise, frames)[^1].Place - from.Place).Length();
        var path = Path(from, way * (distance / reach), rise, frames);
        if (Curl != 0) Bend(path, new(-way.Y, way.X));
        return path;
    }

    private float FirstRise(float from, float to, int frames)
    {
        var time = frames * Film.Step;
        if (Lands > 0) return Gravity * time * Lands / 2 - from / (time * Lands);
        return from > 0.01f || to > 0.01f ? (to - from + Gravity * Film.Step * Film.Step * frames * (frames + 1) / 2) / time : 0;
    }

    private List<BallState> Path(BallState from, Vector2 speed, float rise, int frames)
    {
        var path = new List<BallState>(frames);
        var ball = new BallState(from.Place, from.Height, speed, rise);
        for (var i = 0; i < frames; i++) path.Add(ball = ball.Next(Roll, Gravity, mayRest: false));
        return path;
    }

    private void Bend(List<BallState> path, Vector2 aside)
    {
        for (var i = 0; i < path.Count; i++)
        {
            var share = (i + 1f) / path.Count;
            var ball = path[i];
            ball.Place += aside * (Curl * 4 * share * (1 - share));
            ball.Speed += aside * (Curl * 4 * (1 - 2 * share) / (path.Count * Film.Step));
            path[i] = ball;
        }
    }
}
