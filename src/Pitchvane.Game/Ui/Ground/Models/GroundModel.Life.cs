using System.Numerics;
using static Pitchvane.Game.GroundColours;

namespace Pitchvane.Game;

/// <summary>What lives, grows and drives on a ground.</summary>
internal sealed partial class GroundModel
{
    private const float golden = 1.618034f;

    private static readonly Vector3[] crown = [.. new Vector3[]
    {
        new(-1, golden, 0), new(1, golden, 0), new(-1, -golden, 0), new(1, -golden, 0), new(0, -1, golden), new(0, 1, golden),
        new(0, -1, -golden), new(0, 1, -golden), new(golden, 0, -1), new(golden, 0, 1), new(-golden, 0, -1), new(-golden, 0, 1),
    }.Select(Vector3.Normalize)];

    private static readonly (int A, int B, int C)[] crownFaces =
    [
        (0, 11, 5), (0, 5, 1), (0, 1, 7), (0, 7, 10), (0, 10, 11), (1, 5, 9), (5, 11, 4), (11, 10, 2), (10, 7, 6), (7, 1, 8),
        (3, 9, 4), (3, 4, 2), (3, 2, 6), (3, 6, 8), (3, 8, 9), (4, 9, 5), (2, 4, 11), (6, 2, 10), (8, 6, 7), (9, 8, 1),
    ];

    private static readonly Color[] skins = [Color.Hex(0xE0B896), Color.Hex(0x8A5A3C), Color.Hex(0xE0B896), Color.Hex(0x5E3B26)];

    private static readonly Color[] paints =
    [
        Color.Hex(0xB5281E), Color.Hex(0xE9EEF0), Navy, Iron, Color.Hex(0xD9A23A), Color.Hex(0x7C8A84), Color.White, Color.Hex(0x5B2A6E),
    ];

    public void Ball(float x, float y, float z, float radius, Color color, float flatness = 1)
    {
        foreach (var (a, b, c) in crownFaces) Face(color, crown[a] + crown[b] + crown[c], Of(crown[a]), Of(crown[b]), Of(crown[c]));

        Vector3 Of(Vector3 corner) => new(x + corner.X * radius, y + corner.Y * radius * flatness, z + corner.Z * radius);
    }

    /// <summary>Grass of another green, with an uneven edge.</summary>
    public void Patch(float x, float z, float radius, Color color, int seed, float height)
    {
        const int Corners = 9;
        var scatter = new Scatter(seed);
        Span<Vector3> rim = stackalloc Vector3[Corners];
        for (var i = 0; i < Corners; i++)
        {
            var (reach, (sine, cosine)) = (radius * (0.75f + scatter.Next() * 0.4f), MathF.SinCos(i * MathF.Tau / Corners));
            rim[i] = new(x + reach * 1.5f * cosine, height * layer, z + reach * sine);
        }
        for (var i = 0; i < Corners; i++) Face(color, Vector3.UnitY, new(x, height * layer, z), rim[i], rim[(i + 1) % Corners]);
    }

    public void Tree(float x, float z, float size = 1, TreeKind kind = TreeKind.Large)
    {
        Tower(x, 0, z, 0.4f * size, 0.3f * size, 2.4f * size, 4, Wood);
        if (kind == TreeKind.Fir)
        {
            Tower(x, 1.6f * size, z, 2.1f * size, 0, 6.6f * size, 6, Leaf);
            return;
        }
        Ball(x, 3.9f * size, z, 2.5f * size, kind == TreeKind.Small ? YellowLeaf : Leaf);
        if (kind == TreeKind.Large) Ball(x + 0.9f * size, 5.5f * size, z + 0.3f * size, 1.7f * size, BrightLeaf);
    }

    public void Hedge(float x0, float z0, float x1, float z1, float height = 1.6f, float thickness = 1.6f) =>
        At((x0 + x1) / 2, (z0 + z1) / 2, -MathF.Atan2(z1 - z0, x1 - x0),
            m => m.Box(0, 0, 0, Vector2.Distance(new(x0, z0), new(x1, z1)), height, thickness, Leaf, BrightLeaf));

    public void Man(float x, float z, Color shirt, float size = 1)
    {
        if (IsForClip) return;
        var skin = skins[(int)MathF.Floor(MathF.Abs(x * 7 + z * 3)) % 4];
        Box(x, 0, z, 0.7f * size, 0.85f * size, 0.4f * size, Ink);
        Box(x, 0.85f * size, z, size, 1.05f * size, 0.6f * size, shirt);
        Box(x, 1.95f * size, z, 0.6f * size, 0.65f * size, 0.6f * size, skin);
    }

    public void Crowd(float x, float z, float width, float depth, int people, int seed = 5)
    {
        var scatter = new Scatter(seed * 977 + 11);
        Color[] shirts = [Club1, Club2, Club1, White, Club2, Cream];
        for (var i = 0; i < people; i++)
            Man(x + scatter.Around(width), z + scatter.Around(depth), shirts[scatter.Below(6)], 1.05f);
    }

    /// <summary>Two sides in the club's colours at play.</summary>
    public void Players(float x, float z, float width, float depth, int people, int seed = 3)
    {
        var scatter = new Scatter(seed * 131 + 7);
        for (var i = 0; i < people; i++) Man(x + scatter.Around(width), z + scatter.Around(depth), i % 2 == 0 ? Club1 : Club2, 0.95f);
    }

    public void Sheep(float x, float z, float turn, float size = 1.25f) => At(x, z, turn, m =>
    {
        m.Box(0, 0.5f, 0, 1.1f, 0.95f, 1.7f, Cream);
        m.Box(0, 0.9f, 1.1f, 0.5f, 0.6f, 0.6f, Iron);
        m.Box(0, 0, 0, 0.7f, 0.5f, 1.2f, Iron);
    }, size);

    public void Car(float x, float z, float turn, Color color) => At(x, z, turn, m =>
    {
        m.Box(0, 0.3f, 0, 1.9f, 0.95f, 4.3f, color);
        m.Box(0, 1.25f, 0.1f, 1.65f, 0.7f, 2.2f, Ink, color);
    });

    public void Cars(float x, float z, int places, int rows = 1, int seed = 2)
    {
        const float Gap = 2.9f;
        var scatter = new Scatter(seed * 53 + 5);
        for (var row = 0; row < rows; row++)
            for (var i = 0; i < places; i++)
            {
                var (left, down) = (x + (i - (places - 1) / 2f) * Gap, z + row * 12);
                Flat(left - Gap / 2, down, 0.16f, 4.8f, RoadLine, 4);
                if (scatter.Next() < 0.74f) Car(left, down, scatter.Next() < 0.5f ? 0 : MathF.PI, paints[scatter.Below(8)]);
            }
    }

    public void Bus(float x, float z, float turn, Color? color = null) => At(x, z, turn, m =>
    {
        m.Box(0, 0.4f, 0, 2.7f, 1.5f, 12, color ?? Club1);
        m.Box(0, 1.9f, 0, 2.6f, 1.2f, 11.6f, Ink);
        m.Box(0, 3.1f, 0, 2.7f, 0.35f, 12, Cream);
    });

    public void Ambulance(float x, float z, float turn) => At(x, z, turn, m =>
    {
        m.Box(0, 0.4f, 0, 2.4f, 2.4f, 5.6f, White);
        m.Box(0, 1.2f, 0, 2.45f, 0.5f, 5.65f, ClinicGreen);
        m.Box(0, 1.7f, 2.3f, 2.3f, 0.9f, 1, Ink, White);
        m.Box(0, 2.8f, 1, 1.4f, 0.3f, 0.4f, Navy);
    });

    public void Helicopter(float x, float z, float y) => At(x, z, 0.6f, m =>
    {
        m.Ball(0, 1.9f, 0, 1.9f, Club1, 0.8f);
        m.Box(0, 1.8f, -3.6f, 0.5f, 0.5f, 5.4f, Club1);
        m.Box(0, 1.8f, -6.2f, 0.3f, 1.8f, 0.9f, Club2);
        m.Box(0, 3.5f, 0, 11, 0.12f, 0.5f, Iron);
        m.Box(0, 3.5f, 0, 0.5f, 0.12f, 11, Iron);
        foreach (var side in new[] { -1.1f, 1.1f }) m.Box(side, 0.1f, 0, 0.2f, 0.2f, 4, Iron);
    }, y: y);

    public void Boat(float x, float z, float turn, Color? color = null) => At(x, z, turn, m =>
    {
        m.Box(0, 0.1f, 0, 3.4f, 1.1f, 10, Cream, Timber);
        m.Box(0, 1.2f, -1, 2.6f, 1.6f, 4.4f, White, color ?? Club1);
    });
}

internal enum TreeKind { Large, Small, Fir }

/// <summary>Spreads things over a place, the same way every time.</summary>
internal sealed class Scatter
{
    private long state;

    public Scatter(int seed)
    {
        state = (seed * 92821L + 689287) % int.MaxValue;
        Next();
        Next();
    }

    /// <summary>From 0 to below 1.</summary>
    public float Next() => (state = state * 16807 % int.MaxValue) / (float)int.MaxValue;

    /// <summary>A distance from the middle of something this wide.</summary>
    public float Around(float width) => (Next() - 0.5f) * width;

    public int Below(int limit) => Math.Min((int)(Next() * limit), limit - 1);
}
