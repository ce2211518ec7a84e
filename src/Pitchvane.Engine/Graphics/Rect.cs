using System.Numerics;

namespace Pitchvane.Engine;

/// <summary>A box; y grows downwards.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public float Right => X + Width;

    public float Bottom => Y + Height;

    public Vector2 Centre => new(X + Width / 2, Y + Height / 2);

    public bool IsEmpty => Width <= 0 || Height <= 0;

    public static Rect Around(Vector2 centre, float width, float height) =>
        new(centre.X - width / 2, centre.Y - height / 2, width, height);

    public bool Contains(Vector2 point) => point.X >= X && point.X < Right && point.Y >= Y && point.Y < Bottom;

    public bool Touches(Rect other) => other.X < Right && other.Right > X && other.Y < Bottom && other.Bottom > Y;

    public Rect Shrink(float by) => new(X + by, Y + by, Width - 2 * by, Height - 2 * by);

    public Rect Move(float x, float y) => new(X + x, Y + y, Width, Height);

    public Rect Intersect(Rect other)
    {
        var (x, y) = (Math.Max(X, other.X), Math.Max(Y, other.Y));
        return new(x, y, Math.Max(0, Math.Min(Right, other.Right) - x), Math.Max(0, Math.Min(Bottom, other.Bottom) - y));
    }

    /// <summary>The smallest box that holds both; an empty one adds nothing.</summary>
    public Rect Union(Rect other)
    {
        if (IsEmpty) return other;
        if (other.IsEmpty) return this;
        var (x, y) = (Math.Min(X, other.X), Math.Min(Y, other.Y));
        return new(x, y, Math.Max(Right, other.Right) - x, Math.Max(Bottom, other.Bottom) - y);
    }

    /// <summary>The largest box of this shape in the middle of another, or the smallest that covers it.</summary>
    public Rect FitInto(Rect room, bool cover = false)
    {
        if (IsEmpty) return room;
        var (across, down) = (room.Width / Width, room.Height / Height);
        var scale = cover ? Math.Max(across, down) : Math.Min(across, down);
        return Around(room.Centre, Width * scale, Height * scale);
    }
}
