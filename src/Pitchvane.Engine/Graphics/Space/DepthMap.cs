using System.Numerics;
using System.Runtime.InteropServices;

namespace Pitchvane.Engine;

/// <summary>Three corners on a picture; z grows towards the eye.</summary>
internal readonly record struct FlatTriangle(Vector3 A, Vector3 B, Vector3 C, int Owner, float Alpha = 1);

/// <summary>Finds out which triangle is the nearest in each pixel of a picture, or of some lines of it.</summary>
internal sealed class DepthMap(int width, int height, bool keepsOwners) : IDisposable
{
    private readonly Scratch<float> nearest = new(width * height);
    private readonly Scratch<int> owners = new(keepsOwners ? width * height : 0);

    private static readonly Vector<float> steps = CountUp();

    public int Width => width;

    /// <summary>The line of the picture that the map begins with.</summary>
    public int Top { get; set; }

    public Span<float> Nearest => nearest.Numbers;

    public Span<int> Owners => owners.Numbers;

    public void Dispose()
    {
        nearest.Dispose();
        owners.Dispose();
    }

    /// <summary>Draws the lines from top to bottom anew.</summary>
    public void Draw(List<FlatTriangle> triangles, float farthest, int top, int bottom)
    {
        var (start, count) = ((top - Top) * width, (bottom - top) * width);
        Nearest.Slice(start, count).Fill(farthest);
        if (keepsOwners) Owners.Slice(start, count).Fill(-1);
        foreach (ref readonly var triangle in CollectionsMarshal.AsSpan(triangles)) Draw(triangle, top, bottom);
    }

    private void Draw(in FlatTriangle triangle, int top, int bottom)
    {
        var (a, b, c) = (triangle.A, triangle.B, triangle.C);
        top = Math.Max(top, (int)MathF.Ceiling(MathF.Min(a.Y, MathF.Min(b.Y, c.Y)) - 0.5f));
        bottom = Math.Min(bottom, (int)MathF.Ceiling(MathF.Max(a.Y, MathF.Max(b.Y, c.Y)) - 0.5f));
        if (top >= bottom) return;

        // The plane z = z0 + slopeX (x - a.X) + slopeY (y - a.Y) through the corners.
        var (ab, ac) = (b - a, c - a);
        var area = (double)ab.X * ac.Y - (double)ab.Y * ac.X;
        if (Math.Abs(area) < 1e-9) return;
        var slopeX = ((double)ab.Z * ac.Y - (double)ab.Y * ac.Z) / area;
        var slopeY = ((double)ab.X * ac.Z - (double)ab.Z * ac.X) / area;

        for (var y = top; y < bottom; y++)
        {
            var middle = y + 0.5f;
            var (left, right) = (float.MaxValue, float.MinValue);
            Cross(a, b, middle, ref left, ref right);
            Cross(b, c, middle, ref left, ref right);
            Cross(c, a, middle, ref left, ref right);
            var start = (int)Math.Clamp(MathF.Ceiling(left - 0.5f), 0, width);
            var end = (int)Math.Clamp(MathF.Ceiling(right - 0.5f), 0, width);
            if (start >= end) continue;
            var z = a.Z + slopeX * (start + 0.5 - a.X) + slopeY * (middle - a.Y);
            if (triangle.Alpha < 1) DrawThin(y, start, end, (float)z, (float)slopeX, triangle);
            else DrawLine((y - Top) * width + start, end - start, (float)z, (float)slopeX, triangle.Owner);
        }
    }

    /// <summary>Where an edge meets a line of pixels. It is always followed upwards, so that neighbours agree on it.</summary>
    private static void Cross(Vector3 from, Vector3 to, float y, ref float left, ref float right)
    {
        if (from.Y > to.Y) (from, to) = (to, from);
        if (from.Y > y || to.Y <= y) return;
        var x = from.X + (y - from.Y) * ((to.X - from.X) / (to.Y - from.Y));
        (left, right) = (MathF.Min(left, x), MathF.Max(right, x));
    }

    private void DrawLine(int at, int count, float z, float slope, int owner)
    {
        var nearest = Nearest.Slice(at, count);
        var owners = keepsOwners ? Owners.Slice(at, count) : default;
        var (ramp, mine, i) = (steps * slope, new Vector<int>(owner), 0);
        for (; i <= count - Vector<float>.Count; i += Vector<float>.Count)
        {
            var here = new Vector<float>(z + i * slope) + ramp;
            var before = new Vector<float>(nearest[i..]);
            var isNearer = Vector.GreaterThan(here, before);
            if (Vector.EqualsAll(isNearer, Vector<int>.Zero)) continue;
            Vector.ConditionalSelect(isNearer, here, before).CopyTo(nearest[i..]);
            if (keepsOwners) Vector.ConditionalSelect(isNearer, mine, new Vector<int>(owners[i..])).CopyTo(owners[i..]);
        }
        for (; i < count; i++)
        {
            if (z + i * slope <= nearest[i]) continue;
            nearest[i] = z + i * slope;
            if (keepsOwners) owners[i] = owner;
        }
    }

    /// <summary>What can be seen through covers only some pixels of each four.</summary>
    private void DrawThin(int y, int start, int end, float z, float slope, in FlatTriangle triangle)
    {
        ReadOnlySpan<float> limits = [0.125f, 0.625f, 0.875f, 0.375f];
        for (var x = start; x < end; x++)
        {
            var (at, here) = ((y - Top) * width + x, z + (x - start) * slope);
            if (triangle.Alpha <= limits[(y & 1) * 2 + (x & 1)] || here <= Nearest[at]) continue;
            Nearest[at] = here;
            if (keepsOwners) Owners[at] = triangle.Owner;
        }
    }

    private static Vector<float> CountUp()
    {
        Span<float> numbers = stackalloc float[Vector<float>.Count];
        for (var i = 0; i < numbers.Length; i++) numbers[i] = i;
        return new(numbers);
    }
}
