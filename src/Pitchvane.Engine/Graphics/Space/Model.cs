using System.Numerics;

namespace Pitchvane.Engine;

/// <summary>
/// A shape in space, made of flat coloured triangles. Lengths are in metres, y points up, and a corner order against the
/// clock shows the side that the light falls on.
/// </summary>
public sealed class Model
{
    private readonly List<Vector3> corners = [];
    private readonly List<Color> colors = [];

    internal IReadOnlyList<Vector3> Corners => corners;

    internal IReadOnlyList<Color> Colors => colors;

    /// <summary>Those of its triangles that this is true for.</summary>
    public Model Part(Func<Vector3, Vector3, Vector3, bool> belongs)
    {
        var part = new Model();
        for (var i = 0; i < colors.Count; i++)
        {
            var (a, b, c) = (corners[3 * i], corners[3 * i + 1], corners[3 * i + 2]);
            if (belongs(a, b, c)) part.Triangle(a, b, c, colors[i]);
        }
        return part;
    }

    public Model Triangle(Vector3 a, Vector3 b, Vector3 c, Color color)
    {
        corners.Add(a);
        corners.Add(b);
        corners.Add(c);
        colors.Add(color);
        return this;
    }

    public Model Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Color color) => Triangle(a, b, c, color).Triangle(a, c, d, color);

    /// <summary>A rectangle lying on the ground or a little above it, around its middle.</summary>
    public Model Flat(float width, float depth, Color color, float x = 0, float z = 0, float y = 0.02f)
    {
        var (w, d) = (width / 2, depth / 2);
        return Quad(new(x - w, y, z + d), new(x + w, y, z + d), new(x + w, y, z - d), new(x - w, y, z - d), color);
    }

    /// <summary>A box standing at this place, around its middle.</summary>
    public Model Box(float width, float height, float depth, Color color, float x = 0, float y = 0, float z = 0) =>
        Prism(width, height, depth, color, x, y, z, 1, 1);

    /// <summary>A box whose upper side is so much wider and deeper than its foot: 0 and 0 make a pyramid, 1 and 0 a roof.</summary>
    public Model Prism(float width, float height, float depth, Color color, float x, float y, float z, float topWidth, float topDepth)
    {
        var (w, d, tw, td) = (width / 2, depth / 2, width / 2 * topWidth, depth / 2 * topDepth);
        Span<Vector3> foot = [new(x - w, y, z + d), new(x + w, y, z + d), new(x + w, y, z - d), new(x - w, y, z - d)];
        var high = y + height;
        Span<Vector3> top = [new(x - tw, high, z + td), new(x + tw, high, z + td), new(x + tw, high, z - td), new(x - tw, high, z - td)];
        for (var i = 0; i < 4; i++) Quad(foot[i], foot[(i + 1) % 4], top[(i + 1) % 4], top[i], color);
        return Quad(top[0], top[1], top[2], top[3], color).Quad(foot[3], foot[2], foot[1], foot[0], color);
    }

    /// <summary>A round thing of few faces: the crown of a tree.</summary>
    public Model Ball(float radius, Color color, float x = 0, float y = 0, float z = 0)
    {
        const int Sides = 6;
        ReadOnlySpan<(float Height, float Width)> rings = [(-1, 0), (-0.5f, 0.85f), (0.4f, 0.92f), (1, 0)];
        for (var ring = 0; ring < rings.Length - 1; ring++)
            for (var side = 0; side < Sides; side++)
            {
                var (low, high) = (rings[ring], rings[ring + 1]);
                Quad(At(low, side, ring), At(low, side + 1, ring), At(high, side + 1, ring + 1), At(high, side, ring + 1), color);
            }
        return this;

        Vector3 At((float Height, float Width) ring, int side, int turn)
        {
            var (sine, cosine) = MathF.SinCos((side + turn * 0.5f) * MathF.Tau / Sides);
            return new(x + sine * ring.Width * radius, y + ring.Height * radius, z + cosine * ring.Width * radius);
        }
    }

    /// <summary>Every triangle in another colour, by its three corners and the one that it has.</summary>
    public void Recolour(Func<Vector3, Vector3, Vector3, Color, Color> change)
    {
        for (var i = 0; i < colors.Count; i++) colors[i] = change(corners[3 * i], corners[3 * i + 1], corners[3 * i + 2], colors[i]);
    }

    /// <summary>Takes in another model, moved and turned.</summary>
    public Model Add(Model other, Matrix4x4 place)
    {
        foreach (var corner in other.corners) corners.Add(Vector3.Transform(corner, place));
        colors.AddRange(other.colors);
        return this;
    }
}
