using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// Builds a ground out of simple pieces. x runs east along the pitch, z south towards the road, and the centre spot is 0, 0;
/// every piece stands in the frame that <see cref="At"/> has set.
/// </summary>
internal sealed partial class GroundModel
{
    /// <summary>Patches of ground lie on each other in thin layers, or nobody could tell which one is seen.</summary>
    private const float layer = 0.06f;

    private const float stadiumLength = 96, stadiumWidth = 78;

    private Matrix4x4 frame = Matrix4x4.Identity;

    public Model Model { get; } = new();

    /// <summary>Who has a seat; without anybody all seats have the club's colours.</summary>
    public SeatHolders? SeatHolders { get; init; }

    /// <summary>Nothing of the stadium is built that would hide the pitch from above.</summary>
    public bool IsOpen { get; init; }

    /// <summary>Nobody stands around, and whoever sits is seen from the west.</summary>
    public bool IsForClip { get; init; }

    /// <summary>What is drawn now would be new: it is shown in lime.</summary>
    public bool IsPreview { get; set; }

    /// <summary>Builds something at this place, turned against the clock and enlarged.</summary>
    public void At(float x, float z, float turn, Action<GroundModel> build, float size = 1, float y = 0)
    {
        var before = frame;
        frame = Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(turn) * Matrix4x4.CreateTranslation(x, y, z) * before;
        build(this);
        frame = before;
    }

    /// <summary>A flat face that is seen from its outer side; any direction on that side will do.</summary>
    public void Face(Color color, Vector3 outward, params ReadOnlySpan<Vector3> corners)
    {
        if (IsOpen && IsOverhead(color, corners)) return;
        if (IsPreview) color = Color.Lerp(color, Palette.Lime, 0.72f);
        var isTurned = Vector3.Dot(Vector3.Cross(corners[1] - corners[0], corners[2] - corners[0]), outward) < 0;
        var first = Vector3.Transform(corners[0], frame);
        var last = Vector3.Transform(corners[1], frame);
        for (var i = 2; i < corners.Length; i++)
        {
            var next = Vector3.Transform(corners[i], frame);
            if (isTurned) Model.Triangle(first, next, last, color);
            else Model.Triangle(first, last, next, color);
            last = next;
        }
    }

    /// <summary>Roofs and whatever hangs from them, posts, and the panes of the upper floors.</summary>
    private bool IsOverhead(Color color, ReadOnlySpan<Vector3> corners)
    {
        var (lowest, highest) = (float.PositiveInfinity, 0f);
        foreach (var corner in corners)
        {
            var place = Vector3.Transform(corner, frame);
            if (MathF.Abs(place.X) >= stadiumLength || MathF.Abs(place.Z) >= stadiumWidth) return false;
            (lowest, highest) = (MathF.Min(lowest, place.Y), MathF.Max(highest, place.Y));
        }
        return lowest > 10.4f || color == GroundColours.Steel || color == GroundColours.Glass && highest > 5;
    }

    public void Flat(float x, float z, float width, float depth, Color color, float height = 1)
    {
        var (w, d, y) = (width / 2, depth / 2, height * layer);
        Face(color, Vector3.UnitY, new(x - w, y, z - d), new(x - w, y, z + d), new(x + w, y, z + d), new(x + w, y, z - d));
    }

    public void Disc(float x, float z, float across, float down, Color color, float height = 1, int sides = 20)
    {
        Span<Vector3> rim = stackalloc Vector3[sides];
        for (var i = 0; i < sides; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / sides);
            rim[i] = new(x + across * cosine, height * layer, z + down * sine);
        }
        Face(color, Vector3.UnitY, rim);
    }

    public void Way(float x0, float z0, float x1, float z1, float width, Color color, float height = 2)
    {
        var length = Vector2.Distance(new(x0, z0), new(x1, z1));
        var (a, b, y) = ((z1 - z0) / length * width / 2, (x1 - x0) / length * width / 2, height * layer);
        Face(color, Vector3.UnitY, new(x0 - a, y, z0 + b), new(x1 - a, y, z1 + b), new(x1 + a, y, z1 - b), new(x0 + a, y, z0 - b));
    }

    /// <summary>It stands on something, so nobody sees it from below.</summary>
    public void Box(float x, float y, float z, float width, float height, float depth, Color color, Color? top = null)
    {
        var (west, east, north, south, high) = (x - width / 2, x + width / 2, z - depth / 2, z + depth / 2, y + height);
        Face(top ?? color, Vector3.UnitY, new(west, high, north), new(west, high, south), new(east, high, south), new(east, high, north));
        Face(color, Vector3.UnitZ, new(west, y, south), new(east, y, south), new(east, high, south), new(west, high, south));
        Face(color, -Vector3.UnitZ, new(west, y, north), new(east, y, north), new(east, high, north), new(west, high, north));
        Face(color, Vector3.UnitX, new(east, y, north), new(east, y, south), new(east, high, south), new(east, high, north));
        Face(color, -Vector3.UnitX, new(west, y, north), new(west, y, south), new(west, high, south), new(west, high, north));
    }

    /// <summary>A square bar between any two points.</summary>
    public void Beam(Vector3 from, Vector3 to, float thickness, Color color)
    {
        var along = to - from;
        var side = Vector3.Normalize(Vector3.Cross(along, MathF.Abs(along.Y) > along.Length() * 0.9f
            ? Vector3.UnitX : Vector3.UnitY)) * thickness / 2;
        var up = Vector3.Normalize(Vector3.Cross(side, along)) * thickness / 2;
        ReadOnlySpan<Vector3> edges = [side + up, side - up, -side - up, up - side];
        for (var i = 0; i < 4; i++)
        {
            var (a, b) = (edges[i], edges[(i + 1) % 4]);
            Face(color, a + b, from + a, from + b, to + b, to + a);
        }
    }

    /// <summary>A round tower, or a cone when its upper end has no width.</summary>
    public void Tower(float x, float y, float z, float foot, float head, float height, int sides, Color color, Color? top = null)
    {
        Span<Vector3> rim = stackalloc Vector3[sides];
        for (var i = 0; i < sides; i++)
        {
            var middle = (i + 0.5f) * MathF.Tau / sides;
            rim[i] = Rim(i, head, y + height);
            Face(color, new(MathF.Cos(middle), 0.3f, MathF.Sin(middle)), Rim(i, foot, y), Rim(i + 1, foot, y),
                Rim(i + 1, head, y + height), rim[i]);
        }
        if (head > 0) Face(top ?? color, Vector3.UnitY, rim);

        Vector3 Rim(int at, float radius, float level)
        {
            var (sine, cosine) = MathF.SinCos(at * MathF.Tau / sides);
            return new(x + radius * cosine, level, z + radius * sine);
        }
    }
}
