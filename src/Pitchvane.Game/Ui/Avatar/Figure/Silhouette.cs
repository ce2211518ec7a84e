/*
 * Measures and reshapes outlines held as arrays of points, the last of which joins the first.
 * Contains and Fill rest on Crossings, which cuts outlines at one height, while HalfWidths walks
 * the edges itself and returns a function that keeps the finished table. Around does the work for
 * Hull, and both reorder the points they are given.
 */
using System.Numerics;

namespace Pitchvane.Game;

/// <summary>What can be measured on closed lines.</summary>
internal static class Silhouette
{
    /// <summary>
    /// The table of widths has one row per unit of height: row 0 is height -60, row 359 is height
    /// 299.
    /// </summary>
    private const int Top = -60, Height = 360;

    /// <summary>Where the outline crosses a height, and which way it goes there.</summary>
    public static List<(float X, int Way)> Crossings(IEnumerable<Vector2[]> lines, float y)
    {
        var found = new List<(float, int)>();
        foreach (var line in lines)
            for (var i = 0; i < line.Length; i++)
            {
                var (a, b) = (line[i], line[(i + 1) % line.Length]);
                // An edge counts only if its ends lie on different sides, with an end exactly at y
                // taken as above. So a corner passed through at y is found once, and a level edge
                // is skipped before it could divide by zero.
                if (a.Y <= y != b.Y <= y) found.Add((float.Lerp(a.X, b.X, (y - a.Y) / (b.Y - a.Y)), a.Y <= y ? 1 : -1));
            }
        return found;
    }

    /// <summary>
    /// Adds up the directions of the crossings to the left. Two outlines running the same way give
    /// 2 and still contain the point; a hole running the other way gives 1 - 1 = 0.
    /// </summary>
    public static bool Contains(IEnumerable<Vector2[]> lines, Vector2 point) =>
        Crossings(lines, point.Y).Where(x => x.X < point.X).Sum(x => x.Way) != 0;

    /// <summary>Half the width of a shape at each height, its bumps smoothed away.</summary>
    public static Func<float, float> HalfWidths(IEnumerable<Vector2[]> lines, int blur)
    {
        var raw = new float[Height];
        foreach (var line in lines)
            for (var i = 0; i < line.Length; i++)
            {
                var (a, b) = (line[i], line[(i + 1) % line.Length]);
                if (a.Y > b.Y) (a, b) = (b, a);
                for (var row = Math.Max(0, (int)MathF.Ceiling(a.Y - Top)); row < Height && row + Top < b.Y; row++)
                {
                    var x = float.Lerp(a.X, b.X, (row + Top - a.Y) / (b.Y - a.Y));
                    // The side reaching further from the middle wins, so one width serves both
                    // sides.
                    raw[row] = Math.Max(raw[row], Math.Abs(x - BodyShape.Middle));
                }
            }
        // Taking the maximum before the average, over the same rows, keeps the result from falling
        // below the raw width. With blur 1, rows 0 0 10 0 0 become 0 10 10 10 0, and the middle
        // row still averages 10.
        var most = Smooth(raw, x => x.Max());
        var widths = Smooth(most, x => x.Average());
        return y =>
        {
            // Stopping at 358.9 leaves a next row to blend with; heights beyond the table get the
            // values at its ends.
            var row = Math.Clamp(y - Top, 0, Height - 1.1f);
            return float.Lerp(widths[(int)row], widths[(int)row + 1], row - (int)row);
        };

        float[] Smooth(float[] rows, Func<IEnumerable<float>, float> sum) =>
            [.. rows.Select((_, i) => sum(rows[Math.Max(0, i - blur)..Math.Min(Height, i + blur + 1)]))];
    }

    /// <summary>
    /// Hair as one piece without the hole for the face: what shows between cheek and hair on the far side of a turned head.
    /// </summary>
    public static Vector2[][] Fill(Vector2[][] front, Vector2[][] behind, Func<float, float> skull)
    {
        const float middle = BodyShape.Middle;
        List<Vector2> left = [], right = [];
        for (var y = -20f; y < 230; y += 3)
        {
            float[] before = [.. Crossings(front, y).Select(x => x.X)], after = [.. Crossings(behind, y).Select(x => x.X)];
            var width = skull(y) + 2;
            // Touches needs a crossing on either side of the middle, so Min and Max below never
            // meet an empty row. Between 22 and 60 the 999 drops the demand that front hair be
            // close to the skull.
            if (y > 60 && Touches(after, Math.Max(width, 40)))
            {
                left.Add(new(after.Concat(before.Where(x => x < middle).Select(x => x + 4)).Min(), y));
                right.Add(new(after.Concat(before.Where(x => x >= middle).Select(x => x - 4)).Max(), y));
            }
            else if (Touches(before, y is > 22 and < 60 ? 999 : width))
            {
                left.Add(new(before.Min() + 1, y));
                right.Add(new(before.Max() - 1, y));
            }
            else if (left.Count > 0 && y > left[^1].Y + 30) break;
        }
        // Down the left and back up the right makes one closed outline. Gaps of up to 30 units
        // were bridged by a straight edge.
        right.Reverse();
        return left.Count > 1 ? [[.. left, .. right]] : [];

        static bool Touches(float[] crossings, float width) =>
            crossings.Any(x => x < middle && x > middle - width) && crossings.Any(x => x >= middle && x < middle + width);
    }

    /// <summary>A string drawn tight round some points, which are sorted for it.</summary>
    public static Vector2[] Hull(Span<Vector2> points)
    {
        var hull = new Vector2[2 * points.Length];
        return hull[..Around(points, hull)];
    }

    /// <summary>The same without a new array: how many corners the string has.</summary>
    public static int Around(Span<Vector2> points, Span<Vector2> hull)
    {
        // Sorts the caller's span in place; it must not be empty, and hull needs room for twice as
        // many points.
        points.Sort(static (a, b) => a.X != b.X ? a.X.CompareTo(b.X) : a.Y.CompareTo(b.Y));
        var count = 0;
        for (var way = 0; way < 2; way++)
        {
            var start = count;
            foreach (var point in points)
            {
                while (count > start + 1 && Bends(hull[count - 2], hull[count - 1], point) <= 0) count--;
                hull[count++] = point;
            }
            // The last point of this pass is also the first of the next, so it is dropped here.
            count--;
            points.Reverse();
        }
        return count;

        static float Bends(Vector2 from, Vector2 a, Vector2 b) => (a.X - from.X) * (b.Y - from.Y) - (a.Y - from.Y) * (b.X - from.X);
    }

    /// <summary>No edge is longer than 25, so that the shape can bend round a body.</summary>
    public static Vector2[] Finer(IReadOnlyList<Vector2> line)
    {
        var points = new List<Vector2>();
        for (var i = 0; i < line.Count; i++)
        {
            var (a, b) = (line[i], line[(i + 1) % line.Count]);
            // An edge of 60 becomes three of 20. At least one step keeps the first corner of an
            // edge without length.
            var steps = Math.Max(1, (int)MathF.Ceiling(Vector2.Distance(a, b) / 25));
            for (var j = 0; j < steps; j++) points.Add(Vector2.Lerp(a, b, (float)j / steps));
        }
        return [.. points];
    }

    public static Vector2[] Box(float x, float y, float width, float height) =>
        [new(x, y), new(x + width, y), new(x + width, y + height), new(x, y + height)];

    /// <summary>A soft line through points.</summary>
    public static Vector2[] Soft(ReadOnlySpan<Vector2> points, int steps = 6)
    {
        var line = new List<Vector2>();
        for (var i = 0; i < points.Length - 1; i++)
            for (var j = 0; j < steps; j++)
            {
                // At either end the missing neighbour is replaced by the end point itself.
                var (before, after) = (points[Math.Max(0, i - 1)], points[Math.Min(points.Length - 1, i + 2)]);
                line.Add(Between(before, points[i], points[i + 1], after, (float)j / steps));
            }
        line.Add(points[^1]);
        return [.. line];

        static Vector2 Between(Vector2 a, Vector2 b, Vector2 c, Vector2 d, float t) =>
            0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
    }
}
