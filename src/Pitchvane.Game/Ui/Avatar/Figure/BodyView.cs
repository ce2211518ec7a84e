using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Where the points of a turned body are seen. What comes nearer grows.</summary>
internal sealed class BodyView(BodyShape body, float turn)
{
    private const float Middle = BodyShape.Middle, Eye = 900, EyeHeight = 200;

    private readonly Roundness round = new(turn, 50 * MathF.PI / 180);

    public float Turn => turn;

    public float Sin { get; } = MathF.Sin(turn);

    public float Cos { get; } = MathF.Cos(turn);

    /// <summary>A place in the room, out from the middle of the body, and how much larger things are there.</summary>
    public (Vector3 At, float Near) Place(Vector3 place)
    {
        var way = Way(place);
        var near = Eye / (Eye - way.Z);
        return (new(Middle + way.X * near, EyeHeight + (place.Y - EyeHeight) * near, way.Z), near);
    }

    public Vector3 At(float x, float y, float z) => Place(new(x, y, z)).At;

    public Vector3 Way(Vector3 v) => new(v.X * Cos + v.Z * Sin, v.Y, v.Z * Cos - v.X * Sin);

    /// <summary>A point on the front of the clothes.</summary>
    public Vector2 On(Vector2 point)
    {
        var x = point.X - Middle;
        if (Math.Abs(x) > body.Cap && point.Y < 300)
            x = MathF.Sign(x) * (body.Cap + (Math.Abs(x) - body.Cap) * 0.3f * Math.Clamp((268 - point.Y) / 28, 0, 1));
        var (seen, depth) = round.Move(x, body.Half[point.Y], BodyShape.Depth[point.Y], 0);
        var near = Eye / (Eye - (depth * Cos - x * Sin - depth));
        return new(Middle + seen * near, EyeHeight + (point.Y - EyeHeight) * near);
    }
}
