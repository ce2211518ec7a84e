using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Pitchvane.Engine;

/// <summary>A triangle in the world, with its colour in the sun and in the shade.</summary>
internal readonly record struct Facet(Vector3 A, Vector3 B, Vector3 C, Vector3 Normal, uint Lit, uint Shaded, float Alpha, float Sun);

/// <summary>
/// Paints a space into a bitmap, on all processors, so that it looks the same with and without a graphics card. Four
/// samples a pixel make smooth edges; what moves on a slow machine does with one.
/// </summary>
internal sealed class SpacePainter : IDisposable
{
    /// <summary>Lines that are worked on at a time, few enough to stay close to the processor.</summary>
    private const int StripeHeight = 8;

    private readonly SunLight light = new();
    private readonly List<Facet> facets = [];
    private readonly List<FlatTriangle> triangles = [];
    private Scratch<uint>? pixels;
    private (int Width, int Height) size;

    /// <summary>Samples a pixel, across and down.</summary>
    private int fineness;

    private ThreadLocal<DepthMap>? maps;
    private int solidsVersion = -1;
    private (Vector3 Middle, float Reach) shaded;

    /// <param name="isKept">The picture outlives the next one.</param>
    /// <param name="isQuick">Edges may be rough.</param>
    public Bitmap Paint(Space space, int width, int height, bool isKept = false, bool isQuick = false)
    {
        if (solidsVersion != space.SolidsVersion)
        {
            CollectFacets(space);
            solidsVersion = space.SolidsVersion;
            shaded = default;
        }
        if (shaded != space.Shade)
        {
            shaded = space.Shade;
            light.Shine(space.Sun, facets, shaded.Middle, shaded.Reach);
        }
        if ((width, height) != size)
        {
            size = (width, height);
            pixels?.Dispose();
            pixels = new(width * height);
            fineness = 0;
        }
        if (fineness != (isQuick ? 1 : 2))
        {
            var samples = fineness = isQuick ? 1 : 2;
            ForgetMaps();
            maps = new(() => new DepthMap(width * samples, StripeHeight * samples, keepsOwners: true), trackAllValues: true);
        }
        Project(space);
        var isOpen = space.Sky.A <= 0;
        var sky = isOpen ? 0 : Pack(new Vector3(space.Sky.R, space.Sky.G, space.Sky.B));
        var eye = new Ray(space, light.View, width * fineness, height * fineness);
        Parallel.For(0, (height + StripeHeight - 1) / StripeHeight, i => PaintStripe(i * StripeHeight, eye, sky));
        var info = new SKImageInfo(width, height, SkiaTypes.QuickPixels, isOpen ? SKAlphaType.Premul : SKAlphaType.Opaque);
        return new Bitmap(isKept ? SKImage.FromPixelCopy(info, pixels!.Start) : SKImage.FromPixels(info, pixels!.Start));
    }

    /// <summary>A picture that was not to be kept goes with it.</summary>
    public void Dispose()
    {
        light.Dispose();
        pixels?.Dispose();
        ForgetMaps();
    }

    private void ForgetMaps()
    {
        foreach (var map in maps?.Values ?? []) map.Dispose();
        maps?.Dispose();
        maps = null;
    }

    private void CollectFacets(Space space)
    {
        facets.Clear();
        facets.EnsureCapacity(space.Solids.Sum(x => x.Model.Colors.Count));
        foreach (var solid in space.Solids)
        {
            if (!solid.Visible) continue;
            var (corners, colors) = (solid.Model.Corners, solid.Model.Colors);
            for (var i = 0; i < colors.Count; i++)
            {
                var a = Vector3.Transform(corners[3 * i], solid.Place);
                var b = Vector3.Transform(corners[3 * i + 1], solid.Place);
                var c = Vector3.Transform(corners[3 * i + 2], solid.Place);
                var normal = Vector3.Normalize(Vector3.Cross(b - a, c - a));
                var color = colors[i] * solid.Tint;
                var paint = new Vector3(MathF.Pow(color.R, 2.2f), MathF.Pow(color.G, 2.2f), MathF.Pow(color.B, 2.2f));
                var sun = Math.Max(0, Vector3.Dot(normal, space.Sun));
                facets.Add(new(a, b, c, normal, ForScreen(paint * (space.Skylight + space.Sunlight * sun)),
                    ForScreen(paint * space.Skylight), color.A, sun));
            }
        }
    }

    private void Project(Space space)
    {
        triangles.Clear();
        triangles.EnsureCapacity(facets.Count);
        var view = space.View((float)size.Width / size.Height);
        Span<Vector4> corners = stackalloc Vector4[4];
        for (var i = 0; i < facets.Count; i++)
        {
            var facet = facets[i];
            if (Vector3.Dot(facet.Normal, space.Eye - facet.A) <= 0 && facet.Alpha >= 1) continue;
            var count = ClipNear(space.Nearest,
                Vector4.Transform(facet.A, view), Vector4.Transform(facet.B, view), Vector4.Transform(facet.C, view), corners);
            for (var corner = 2; corner < count; corner++)
                triangles.Add(new(OnMap(corners[0]), OnMap(corners[corner - 1]), OnMap(corners[corner]), i, facet.Alpha));
        }
    }

    /// <summary>Cuts off what lies too near or behind the eye, and says how many corners are left.</summary>
    private static int ClipNear(float nearest, Vector4 a, Vector4 b, Vector4 c, Span<Vector4> result)
    {
        ReadOnlySpan<Vector4> corners = [a, b, c];
        var count = 0;
        for (var i = 0; i < 3; i++)
        {
            var (from, to) = (corners[i], corners[(i + 1) % 3]);
            if (from.W >= nearest) result[count++] = from;
            if (from.W >= nearest != to.W >= nearest)
                result[count++] = Vector4.Lerp(from, to, (nearest - from.W) / (to.W - from.W));
        }
        return count;
    }

    private Vector3 OnMap(Vector4 seen) =>
        new((seen.X / seen.W + 1) / 2 * size.Width * fineness, (1 - seen.Y / seen.W) / 2 * size.Height * fineness, 1 / seen.W);

    private void PaintStripe(int top, in Ray eye, uint sky)
    {
        var (map, bottom) = (maps!.Value!, Math.Min(size.Height, top + StripeHeight));
        map.Top = top * fineness;
        map.Draw(triangles, 0, top * fineness, bottom * fineness);
        var all = CollectionsMarshal.AsSpan(facets);
        var lines = pixels!.Numbers;
        for (var y = top; y < bottom; y++)
            for (var x = 0; x < size.Width; x++)
                lines[y * size.Width + x] = fineness == 1 ? Sample(map, all, eye, x, y, sky) : Pixel(map, all, eye, 2 * x, 2 * y, sky);
    }

    /// <summary>The mean of four samples. Where the first and the last show the same thing, so do the others.</summary>
    private uint Pixel(DepthMap map, ReadOnlySpan<Facet> all, in Ray eye, int x, int y, uint sky)
    {
        var at = (y - map.Top) * map.Width + x;
        var (first, last) = (Sample(map, all, eye, x, y, sky), Sample(map, all, eye, x + 1, y + 1, sky));
        if (first == last && map.Owners[at] == map.Owners[at + 1] && map.Owners[at] == map.Owners[at + map.Width]) return first;
        return Mean(Mean(first, last), Mean(Sample(map, all, eye, x + 1, y, sky), Sample(map, all, eye, x, y + 1, sky)));
    }

    private uint Sample(DepthMap map, ReadOnlySpan<Facet> all, in Ray eye, int x, int y, uint sky)
    {
        var at = (y - map.Top) * map.Width + x;
        var owner = map.Owners[at];
        if (owner < 0) return sky;
        ref readonly var facet = ref all[owner];
        if (facet.Sun <= 0) return facet.Shaded;
        return light.Reaches(eye.OnSunMap(x + 0.5f, y + 0.5f, 1 / map.Nearest[at]), facet.Sun) ? facet.Lit : facet.Shaded;
    }

    /// <summary>Of two packed colours, all channels at once.</summary>
    private static uint Mean(uint a, uint b) => (a & b) + (((a ^ b) & 0xFEFEFEFE) >> 1);

    private static uint Pack(Vector3 color)
    {
        color = Vector3.Clamp(color, Vector3.Zero, Vector3.One) * 255 + new Vector3(0.5f);
        return (uint)color.Z | (uint)color.Y << 8 | (uint)color.X << 16 | 0xFF000000;
    }

    /// <summary>From light as it adds up to the numbers of a screen.</summary>
    private static uint ForScreen(Vector3 light) =>
        Pack(new(MathF.Pow(light.X, 1 / 2.2f), MathF.Pow(light.Y, 1 / 2.2f), MathF.Pow(light.Z, 1 / 2.2f)));

    /// <summary>Finds what a sample shows on the map of the sun, by its place in the picture and its distance.</summary>
    private readonly struct Ray
    {
        private readonly Vector4 start, ahead, right, down;

        public Ray(Space space, Matrix4x4 sun, float width, float height)
        {
            var forward = Vector3.Normalize(space.Target - space.Eye);
            var side = Vector3.Normalize(Vector3.Cross(forward, Vector3.UnitY));
            var up = Vector3.Cross(side, forward);
            var reach = MathF.Tan(space.FieldOfView * MathF.PI / 360);
            var (across, high) = (side * (reach * width / height), up * reach);
            start = new(Vector3.Transform(space.Eye, sun), 0);
            ahead = new(Vector3.TransformNormal(forward - across * (1 + space.Shift.X) + high * (1 + space.Shift.Y), sun), 0);
            right = new(Vector3.TransformNormal(across * 2 / width, sun), 0);
            down = new(Vector3.TransformNormal(-high * 2 / height, sun), 0);
        }

        public Vector4 OnSunMap(float x, float y, float distance) => start + distance * (ahead + x * right + y * down);
    }
}
