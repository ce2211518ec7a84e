using System.Numerics;
using static Pitchvane.Game.GroundColours;

namespace Pitchvane.Game;

/// <summary>Houses, halls and pitches.</summary>
internal sealed partial class GroundModel
{
    /// <param name="gable">How high the roof rises above the walls; 0 for a flat one.</param>
    /// <param name="glass">How much of each wall's width is windows.</param>
    /// <param name="band">A line round the house between its floors.</param>
    /// <param name="hasEnds">Windows on all four sides, not only in front and at the back.</param>
    /// <param name="hasRoofGear">Something stands on the flat roof.</param>
    public void House(float x, float z, float width, float depth, int floors = 1,
        Color? wall = null, Color? roof = null, float glass = 0.5f, float gable = 0, bool hasDoor = true,
        float floor = 3.5f, bool hasRoofGear = true, Color? band = null, float pane = 4, bool hasEnds = true) => At(x, z, 0, m =>
    {
        var (walls, cover, height) = (wall ?? Cream, roof ?? Club1, floors * floor);
        m.Box(0, 0, 0, width, height, depth, walls);
        for (var i = 0; i < floors; i++)
        {
            var isGlazed = glass > 0.8f;
            m.Windows(width, depth, i * floor + (isGlazed ? 0.3f : 0.95f), isGlazed ? floor - 0.7f : floor * 0.52f, glass, pane, hasEnds);
            if (band is { } line && i > 0) m.Box(0, i * floor - 0.2f, 0, width + 0.3f, 0.35f, depth + 0.3f, line);
        }
        if (gable > 0) m.GabledRoof(width, depth, height, gable, walls, cover);
        else
        {
            m.Box(0, height, 0, width + 0.9f, 0.75f, depth + 0.9f, cover);
            m.Flat(0, 0, width - 0.8f, depth - 0.8f, RoofStripe, (height + 0.8f) / layer);
            if (hasRoofGear)
            {
                m.Box(-width * 0.22f, height + 0.75f, -depth * 0.15f, MathF.Min(4, width * 0.2f), 1.1f, MathF.Min(3, depth * 0.25f), Steel);
                m.Box(width * 0.2f, height + 0.75f, depth * 0.1f, MathF.Min(3, width * 0.14f), 0.8f, MathF.Min(3, depth * 0.2f), UnderRoof);
            }
        }
        if (!hasDoor) return;
        var front = depth / 2;
        m.Box(0, 0, front + 1, MathF.Min(5, width * 0.3f), 3, 2, Cream);
        m.Box(0, 3, front + 1.2f, MathF.Min(6, width * 0.34f), 0.45f, 3, Club1);
        m.Face(Iron, Vector3.UnitZ, new(-1.1f, 0, front + 2.05f), new(1.1f, 0, front + 2.05f),
            new(1.1f, 2.4f, front + 2.05f), new(-1.1f, 2.4f, front + 2.05f));
    });

    /// <summary>One row of windows round a block that stands in the middle of the frame.</summary>
    public void Windows(float width, float depth, float y, float height, float share = 0.55f,
        float pane = 4, bool hasEnds = true, Color? color = null)
    {
        for (var side = 0; side < 4; side++)
        {
            if (side % 2 == 1 && !hasEnds) continue;
            var (length, front) = side % 2 == 0 ? (width, depth / 2 + 0.07f) : (depth, width / 2 + 0.07f);
            var count = Math.Max(1, (int)MathF.Round(length / pane));
            var step = length / count;
            At(0, 0, side * MathF.PI / 2, m =>
            {
                for (var i = 0; i < count; i++)
                {
                    var left = -length / 2 + step * (i + 0.5f - share / 2);
                    var right = left + step * share;
                    m.Face(color ?? BrightGlass, Vector3.UnitZ, new(left, y, front), new(right, y, front),
                        new(right, y + height, front), new(left, y + height, front));
                }
            });
        }
    }

    /// <summary>A hall under a round roof, with ribs and glazed ends.</summary>
    public void Hall(float x, float z, float width, float depth, float height, Color? cover = null, Color? rib = null, Color? end = null,
        float turn = 0) => At(x, z, turn, m =>
    {
        const int Parts = 8;
        var (roof, ribs, glass, count) = (cover ?? White, rib ?? Club1, end ?? BrightGlass, (int)MathF.Round(width / 7));
        for (var i = 0; i < Parts; i++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.PI * (i + 0.5f) / Parts);
            var up = new Vector3(0, sine, -cosine);
            m.Face(roof, up, Bow(-width / 2, i), Bow(width / 2, i), Bow(width / 2, i + 1), Bow(-width / 2, i + 1));
            for (var j = 0; j <= count; j++)
            {
                var at = -width / 2 + width * j / count;
                m.Face(ribs, up, Bow(at - 0.3f, i, 0.2f), Bow(at + 0.3f, i, 0.2f),
                    Bow(at + 0.3f, i + 1, 0.2f), Bow(at - 0.3f, i + 1, 0.2f));
            }
        }
        Span<Vector3> wall = stackalloc Vector3[Parts + 1];
        foreach (var side in new[] { -1, 1 })
        {
            for (var i = 0; i <= Parts; i++) wall[i] = Bow(side * width / 2, i);
            m.Face(glass, new(side, 0, 0), wall);
            m.Box(side * width / 2, 0, 0, 0.3f, height * 0.94f, 0.3f, ribs);
            m.Box(side * width / 2, height * 0.45f, 0, 0.3f, 0.3f, depth * 0.86f, ribs);
        }

        Vector3 Bow(float along, int part, float above = 0)
        {
            var (sine, cosine) = MathF.SinCos(MathF.PI * part / Parts);
            return new(along, sine * (height + above), -cosine * (depth / 2 + above));
        }
    });

    public void Field(float x, float z, float length, float width, Grass grass, int stripes = 12) => At(x, z, 0, m =>
    {
        var (ground, stripe) =
            grass switch { Grass.Turf => (Turf, TurfStripe), Grass.Park => (Park, ParkStripe), _ => (Rough, RoughStripe) };
        var (isLarge, line) = (length > 80, length > 80 ? 0.45f : 0.36f);
        m.Flat(0, 0, length * 1.08f, width + length * 0.08f, ground, 3);
        for (var i = 0; i < stripes; i += 2) m.Flat(-length / 2 + length / stripes * (i + 0.5f), 0, length / stripes, width, stripe, 4);
        foreach (var side in new[] { -1, 1 })
        {
            var (end, box, wide) = (side * length / 2, length * 0.157f, MathF.Min(width * 0.59f, length * 0.385f));
            Draw(length + line, line, 0, side * width / 2);
            Draw(line, width, end, 0);
            Area(end, side, box, wide);
            if (length > 50) Area(end, side, length * 0.052f, wide * 0.45f);
            m.Goal(end, side, isLarge ? 3.7f : MathF.Max(2, length * 0.042f), length);
        }
        Draw(line, width, 0, 0);
        var radius = width * 0.135f;
        for (var i = 0; i < 24; i++)
            m.Face(Chalk, Vector3.UnitY, Round(radius, i), Round(radius, i + 1), Round(radius + line, i + 1), Round(radius + line, i));

        void Draw(float w, float d, float atX, float atZ) => m.Flat(atX, atZ, w, d, Chalk, 5);

        void Area(float end, int side, float deep, float wide)
        {
            foreach (var half in new[] { -wide / 2, wide / 2 }) Draw(deep, line, end - side * deep / 2, half);
            Draw(line, wide, end - side * deep, 0);
        }
    });

    private void Goal(float x, int side, float half, float length)
    {
        const float Post = 0.26f;
        var height = half * 0.68f;
        foreach (var z in new[] { -half, half })
        {
            Box(x, 0, z, Post, height, Post, White);
            Beam(new(x, height, z), new(x + side * half * 0.55f, 0, z), length > 80 ? 0.14f : 0.12f, White);
        }
        Box(x, height, 0, Post, Post, 2 * half + Post, White);
    }

    private void GabledRoof(float width, float depth, float height, float gable, Color wall, Color cover)
    {
        var (w, d, eaves, top) = (width / 2 + 0.6f, depth / 2 + 0.7f, height - 0.25f, height + gable);
        foreach (var side in new[] { 1, -1 })
        {
            var (edge, end) = (side * d, side * width / 2);
            Face(cover, new(0, 1, side), new(-w, eaves, edge), new(w, eaves, edge), new(w, top, 0), new(-w, top, 0));
            Face(wall, new(side, 0, 0), new(end, height, -depth / 2), new(end, height, depth / 2), new(end, top - 0.3f, 0));
            Face(Cream, new(0, 0, side), new(-w, eaves - 0.35f, edge), new(w, eaves - 0.35f, edge),
                new(w, eaves, edge), new(-w, eaves, edge));
        }
    }

    private static Vector3 Round(float radius, int part)
    {
        var (sine, cosine) = MathF.SinCos(part * MathF.Tau / 24);
        return new(radius * cosine, 0.3f, radius * sine);
    }
}

internal enum Grass { Turf, Park, Rough }
