using System.Numerics;
using static Pitchvane.Game.GroundColours;

namespace Pitchvane.Game;

/// <summary>Flags, fences, benches and lights.</summary>
internal sealed partial class GroundModel
{
    public void Flag(float x, float z, float height = 9, Color? first = null, Color? second = null)
    {
        Box(x, 0, z, 0.22f, height, 0.22f, Cream);
        for (var half = 0; half < 2; half++)
        {
            var (top, color) = (height - 0.2f - half * 1.1f, half == 0 ? first ?? Club1 : second ?? Club2);
            foreach (var side in new[] { 1, -1 })
            {
                var at = z + side * 0.02f;
                Face(color, new(0, 0, side), new(x + 0.1f, top, at), new(x + 3.6f, top - 0.3f, at),
                    new(x + 3.6f, top - 1.4f, at), new(x + 0.1f, top - 1.1f, at));
            }
        }
    }

    public void Banner(float x, float z, float height = 7, Color? color = null)
    {
        Box(x, 0, z, 0.25f, height, 0.25f, Iron);
        Box(x + 0.8f, height - 5, z, 1.4f, 4.8f, 0.12f, color ?? Club1);
        Box(x + 0.8f, height - 3.4f, z, 1.4f, 0.8f, 0.16f, Club2);
    }

    /// <summary>A table under an umbrella.</summary>
    public void Shade(float x, float z, Color? color = null)
    {
        Box(x, 0, z, 0.2f, 2.7f, 0.2f, Steel);
        Tower(x, 2.5f, z, 2.5f, 0, 1.1f, 6, color ?? Club1);
        Box(x, 0, z, 1.6f, 0.9f, 1.6f, Cream);
    }

    public void Rail(float x0, float z0, float x1, float z1, float height = 1.1f,
        float gap = 6, Color? color = null, float thickness = 0.14f)
    {
        var posts = Math.Max(1, (int)MathF.Round(Vector2.Distance(new(x0, z0), new(x1, z1)) / gap));
        var paint = color ?? White;
        for (var i = 0; i <= posts; i++)
            Box(x0 + (x1 - x0) * i / posts, 0, z0 + (z1 - z0) * i / posts, thickness * 1.3f, height, thickness * 1.3f, paint);
        Beam(new(x0, height, z0), new(x1, height, z1), thickness * 1.4f, paint);
    }

    /// <summary>A high fence that keeps the balls in.</summary>
    public void Cage(float x, float z, float width, float depth, float height = 3)
    {
        var (w, d) = (width / 2, depth / 2);
        Side(-w, -d, w, -d);
        Side(w, -d, w, d);
        Side(w, d, -w, d);
        Side(-w, d, -w, -d);

        void Side(float x0, float z0, float x1, float z1)
        {
            Rail(x + x0, z + z0, x + x1, z + z1, height, 7, Iron, 0.12f);
            Beam(new(x + x0, height / 2, z + z0), new(x + x1, height / 2, z + z1), 0.12f, Iron);
        }
    }

    /// <summary>Lights on a pole that look at a place.</summary>
    public void Lights(float x, float z, float height, float toX = 0, float toZ = 0) => At(x, z, MathF.Atan2(toX - x, toZ - z), m =>
    {
        m.Box(0, 0, 0, 0.5f, height, 0.5f, Steel);
        m.Box(0, height, 0.1f, 4.6f, 1.9f, 0.4f, Iron);
        for (var i = 0; i < 3; i++) m.Lit(-1.9f + i * 1.4f, height + 0.35f, 0.34f, 1, 1.15f);
    });

    /// <summary>A lattice tower of lights that look at the centre spot.</summary>
    public void Floodlight(float x, float z, float height) => At(x, z, MathF.Atan2(-x, -z), m =>
    {
        var (wide, storeys) = (height * 0.045f, (int)MathF.Round(height / 5));
        foreach (var a in new[] { -wide, wide })
            foreach (var b in new[] { -wide, wide }) m.Beam(new(a * 1.5f, 0, b * 1.5f), new(a * 0.7f, height, b * 0.7f), 0.4f, Steel);
        for (var i = 1; i < storeys; i++)
        {
            var width = wide * (1.5f - 0.8f * i / storeys) * 2 + 0.3f;
            m.Box(0, height * i / storeys, 0, width, 0.3f, width, Steel);
        }
        var (across, high) = (height * 0.33f, height * 0.2f);
        m.Box(0, height - 1, 0.4f, across, high, 0.7f, Iron);
        for (var i = 0; i < 5; i++)
            for (var j = 0; j < 3; j++)
                m.Lit(-across / 2 + across * (i + 0.14f) / 5, height - 1 + high * (j + 0.14f) / 3, 0.8f, across * 0.144f, high * 0.24f);
    });

    public void Sign(float x, float y, float z, float width, float height)
    {
        Box(x, y, z, width, height, 0.35f, Club2);
        Box(x, y + height * 0.32f, z + 0.1f, width * 0.72f, height * 0.36f, 0.35f, Club1);
    }

    /// <summary>The cross of a clinic, on a wall or on a roof.</summary>
    public void Cross(float x, float y, float z, float size, bool isLying = false)
    {
        if (isLying)
        {
            Box(x, y, z, size, 0.25f, size * 0.3f, ClinicGreen);
            Box(x, y, z, size * 0.3f, 0.25f, size, ClinicGreen);
            return;
        }
        Box(x, y + size * 0.35f, z, size, size * 0.3f, 0.25f, ClinicGreen);
        Box(x, y, z, size * 0.3f, size, 0.25f, ClinicGreen);
    }

    /// <summary>Flowers in a box.</summary>
    public void Bed(float x, float z, float width, float depth, Color? color = null)
    {
        Box(x, 0, z, width, 0.7f, depth, Cream, BrightLeaf);
        foreach (var part in new[] { -0.3f, 0, 0.3f }) Box(x + part * width, 0.7f, z, width * 0.14f, 0.4f, depth * 0.4f, color ?? Club2);
    }

    public void Bench(float x, float z, float turn = 0) => At(x, z, turn, m =>
    {
        m.Box(0, 0.4f, 0, 3.4f, 0.15f, 0.6f, Timber);
        m.Box(0, 0.5f, -0.3f, 3.4f, 0.6f, 0.12f, Timber);
    });

    public void Dugout(float x, float z, float width)
    {
        Box(x, 0, z - 0.6f, width, 2.2f, 0.2f, Glass);
        Box(x, 2.2f, z, width + 0.4f, 0.2f, 1.8f, Club1);
        Box(x, 0, z - 0.2f, width - 0.6f, 0.6f, 0.5f, Club2);
    }

    /// <summary>A hedge round a plot, open at the gate, with flowers on both sides of it.</summary>
    public void Yard(float width, float depth)
    {
        const float Gate = 6, High = 1.3f, Thick = 1.5f;
        var (w, d) = (width / 2, depth / 2);
        Hedge(-w, -d, w, -d, High, Thick);
        foreach (var side in new[] { -1, 1 })
        {
            Hedge(side * w, -d, side * w, d, High, Thick);
            Hedge(side * w, d, side * Gate, d, High, Thick);
            Box(side * (Gate + 0.6f), 0, d, 1.3f, 2.3f, 1.3f, PaleBrick, Cream);
            Bed(side * (Gate + 5), d - 2.6f, 7, 1.8f, side > 0 ? Club1 : Club2);
        }
    }

    /// <summary>A few steps with seats beside a training pitch.</summary>
    public void Terrace(float x, float z, float width, int steps)
    {
        for (var i = 0; i < steps; i++)
        {
            Box(x, 0, z + i * 1.1f, width, 0.5f + i * 0.6f, 1.1f, Concrete);
            Box(x, 0.5f + i * 0.6f, z + i * 1.1f + 0.1f, width - 1, 0.5f, 0.5f, i % 2 == 0 ? Club1 : Club2);
        }
    }

    private void Lit(float x, float y, float z, float width, float height) =>
        Face(Lamp, Vector3.UnitZ, new(x, y, z), new(x + width, y, z), new(x + width, y + height, z), new(x, y + height, z));
}
