using System.Numerics;
using static Pitchvane.Game.GroundColours;

namespace Pitchvane.Game;

/// <summary>Hoardings, a shell behind scaffolding, and a crane: somebody builds here.</summary>
internal sealed class BuildingSite(GroundModel model)
{
    /// <summary>
    /// The main block of each building at levels 1 to 5, which the new shell grows out of, and the free ground before it.
    /// </summary>
    private static readonly Dictionary<FocusTarget, (float X, float Z, float Width, float Depth, float Height, float Free)[]> blocks = new()
    {
        [FocusTarget.Facilities] = [(-6, 0, 8, 4, 3.6f, 7), (12, -3, 22, 10, 6.6f, 7), (4, -6, 40, 13, 5.8f, 8), (-4, -9, 50, 15, 10, 8),
            (-4, -9, 50, 15, 10, 8)],
        [FocusTarget.YouthGround] = [(-8, -14.5f, 15, 6, 3.8f, 5), (0, -14, 24, 10, 7.6f, 3.2f), (-14, -16, 34, 12, 11.2f, 8),
            (-14, -16, 34, 12, 11.2f, 8), (34, -18, 18, 28, 15.5f, 4)],
        [FocusTarget.TrainingGround] = [(-8, -24, 16, 5, 4.8f, 2.6f), (-8, -31, 20, 7, 6.3f, 8), (-4, -28, 34, 10, 7.4f, 8),
            (-4, -28, 42, 13, 7.8f, 8), (-4, -28, 42, 13, 7.8f, 8)],
        [FocusTarget.FitnessCenter] = [(-17, -11, 11, 6, 5.4f, 8), (0, -8, 18, 11, 5, 6), (0, -6, 34, 18, 6.8f, 8),
            (-8, -8, 38, 20, 10.4f, 8),
            (-8, -8, 38, 20, 10.4f, 8)],
        [FocusTarget.MedicalCenter] = [(0, -5, 14, 6.5f, 4.2f, 8), (0, -5, 17, 11, 7.4f, 8), (0, -5, 30, 20, 6.2f, 8),
            (-4, -7, 34, 22, 8.8f, 8),
            (-6, -8, 34, 22, 12.8f, 8)],
    };

    /// <summary>Puts it up where the work is done.</summary>
    /// <param name="level">What is being built.</param>
    public static void Fence(GroundModel model, GroundPlan plan, ConstructionType type, int level)
    {
        var site = new BuildingSite(model);
        if (type is ConstructionType.stadium or ConstructionType.seating)
        {
            site.BuildStands(plan.Tier, plan.Seating, type == ConstructionType.seating ? level : 0);
            return;
        }
        var building = GroundPlan.BuildingOf(type);
        var place = GroundPlan.PlaceOf(building);
        model.At(place.X, place.Y, 0, _ => site.Build(building, plan.LevelOf(building)));
    }

    private void Build(FocusTarget building, int level)
    {
        var (x, z, length, depth, high, free) = blocks[building][Math.Min(level, 5) - 1];
        var width = MathF.Max(10, length * 0.5f);
        var middle = x + length / 2 - width * 0.3f;
        var (height, deep, front) = (high + 3.4f, depth + 1.4f, z + depth / 2 + free);
        var (west, east, back) = (MathF.Min(x - length / 2 - 2, middle - width / 2 - 4), middle + width / 2 + 6, z - deep / 2 - 5);
        model.Flat((west + east) / 2, (z + depth / 2 + front) / 2, east - west, free, Sand, 3.6f);
        model.Flat(east - 3, (back + front) / 2, 6, front - back, Sand, 3.6f);
        Hoarding(west, front, east, front);
        Hoarding(east, front, east, back);
        Hoarding(west, front, west, z + depth / 2);
        RaiseShell(middle, z, width, height, deep);
        Scaffold(middle, z + deep / 2 + 0.3f, width, height + 1);
        Crane(middle + width / 2 + 3, z - deep / 2 - 1, height + 17, MathF.Max(18, width + 6), MathF.PI + 0.35f);
        if (free <= 6) return;
        Digger(west + 6, front - 3.2f, 1.4f);
        model.Box(middle + width * 0.1f, 0, front - 2, 5.5f, 1, 2, Timber);
        model.Box(middle + width * 0.1f, 1, front - 2, 4.6f, 0.9f, 1.8f, PaleBrick);
        model.Man(middle - width * 0.25f, front - 2, Amber);
        model.Man(middle + width * 0.4f, front - 2.4f, Amber);
    }

    /// <param name="target">The seating step that is built; 0 for a whole new stadium, which fences all four sides.</param>
    private void BuildStands(int tier, int step, int target)
    {
        var plan = StadiumTier.Of(tier);
        var (now, then) = (plan.StepOf(step), target > 0 ? plan.StepOf(target) : null);
        for (var side = 0; side < 8; side++)
        {
            if (then is null ? side % 2 == 1 : now[side] == then[side]) continue;
            var (isCorner, isEnd) = (side % 2 == 1, side % 4 == 2);
            var (old, next) = (StandKind.Of(now[side]), then is null ? null : StandKind.Of(then[side]));
            var height = MathF.Max(5, (old?.RoofHeight ?? next?.RoofHeight * 0.8f ?? 6) - 1);
            var (sine, cosine) = MathF.SinCos(side * MathF.PI / 4 - MathF.PI / 2);
            (sine, cosine) = (MathF.Round(sine, 4), MathF.Round(cosine, 4));
            var far = isCorner ? plan.Corner + (old?.Depth ?? 8) : (isEnd ? plan.HalfLength : plan.HalfWidth) + (old?.Depth ?? 1);
            var x = cosine * far + (isCorner ? MathF.Sign(cosine) * (plan.HalfLength - plan.Corner) : 0);
            var z = sine * far + (isCorner ? MathF.Sign(sine) * (plan.HalfWidth - plan.Corner) : 0);
            var length = isCorner ? 22 : (isEnd ? plan.HalfWidth : plan.HalfLength) * 1.6f;
            model.At(x + cosine * 1.4f, z + sine * 1.4f, MathF.Atan2(cosine, sine), _ => Stand(length, height, isCorner, isEnd));
        }
    }

    private void Stand(float length, float height, bool isCorner, bool isEnd)
    {
        var half = length / 2 + 1;
        model.Flat(0, 6.4f, length + 2, 12, Sand, 3.6f);
        Scaffold(0, 0.4f, length * 0.94f, height);
        Hoarding(-half, 12.6f, half, 12.6f);
        Hoarding(-half, 0, -half, 12.6f);
        Hoarding(half, 0, half, 12.6f);
        Crane(length * (isEnd ? 0.3f : -0.3f), 7.5f, height + 22, 32, isEnd ? 2.7f : 0.45f);
        Digger(length * 0.12f, 8, 1);
        if (isCorner) return;
        model.Box(-length * 0.05f, 0, 8.6f, 8, 1.2f, 3, Timber);
        model.Box(length * 0.36f, 0, 8.6f, 6, 1.6f, 3, PaleBrick);
    }

    private void RaiseShell(float x, float z, float width, float height, float depth)
    {
        model.Box(x, 0, z, width, height * 0.55f, depth, Concrete);
        var pillars = Math.Max(2, (int)MathF.Round(width / 5));
        for (var i = 0; i <= pillars; i++)
            foreach (var side in new[] { -1, 1 })
                model.Box(x - width / 2 + 0.5f + i * (width - 1) / pillars, height * 0.55f, z + side * (depth / 2 - 0.5f), 0.8f,
                    height * 0.45f, 0.8f, OldConcrete);
        model.Box(x - width * 0.1f, height, z, width * 0.8f, 0.6f, depth, Concrete);
        model.Box(x - width * 0.1f, height * 0.55f, z, width * 0.7f, height * 0.45f, depth * 0.5f, OldConcrete);
    }

    private void Hoarding(float x0, float z0, float x1, float z1)
    {
        var length = Vector2.Distance(new(x0, z0), new(x1, z1));
        var boards = Math.Max(1, (int)MathF.Round(length / 4));
        model.At(x0, z0, -MathF.Atan2(z1 - z0, x1 - x0), m =>
        {
            for (var i = 0; i < boards; i++) m.Box((i + 0.5f) * length / boards, 0, 0, length / boards - 0.1f, 2.2f, 0.25f, i % 2 == 1
                ? White : Amber);
        });
    }

    private void Scaffold(float x, float z, float width, float height) => model.At(x, z, 0, m =>
    {
        var (poles, floors) = (Math.Max(2, (int)MathF.Round(width / 4.2f)), Math.Max(1, (int)MathF.Round(height / 3.4f)));
        for (var i = 0; i <= poles; i++)
            foreach (var row in new[] { 0, 1.7f }) m.Box(-width / 2 + i * width / poles, 0, row, 0.24f, height + 1, 0.24f, Amber);
        for (var floor = 1; floor <= floors; floor++)
        {
            var (level, below, turn) = (floor * height / floors, (floor - 1) * height / floors, (floor - 1) % 2);
            m.Box(0, level, 0.85f, width, 0.25f, 2, CraneYellow);
            m.Beam(new(-width / 2, level + 1, 1.7f), new(width / 2, level + 1, 1.7f), 0.16f, Amber);
            m.Beam(new(-width / 2 + turn * width / poles, below, 1.8f), new(-width / 2 + (1 - turn) * width / poles, level, 1.8f), 0.18f,
                Amber);
        }
    });

    private void Crane(float x, float z, float height, float jib, float turn) => model.At(x, z, turn, m =>
    {
        m.Box(0, 0, 0, 4, 0.8f, 4, Concrete);
        foreach (var a in new[] { -0.8f, 0.8f })
            foreach (var b in new[] { -0.8f, 0.8f }) m.Box(a, 0, b, 0.3f, height, 0.3f, CraneYellow);
        for (var i = 1; i < height / 3.4f; i++)
        {
            m.Box(0, i * 3.4f, 0, 2, 0.22f, 2, CraneYellow);
            m.Beam(new(-0.8f, i * 3.4f, 0.9f), new(0.8f, i * 3.4f + 3, 0.9f), 0.2f, CraneYellow);
        }
        m.Box(0.2f, height, 1.4f, 1.8f, 2, 1.6f, Cream, CraneYellow);
        m.Box(0, height, 0, 1.4f, 6, 1.4f, CraneYellow);
        m.Box(jib / 2 - 6, height + 1.6f, 0, jib + 12, 1, 1.1f, CraneYellow);
        m.Beam(new(0, height + 6, 0), new(jib * 0.8f, height + 2.6f, 0), 0.22f, Iron);
        m.Beam(new(0, height + 6, 0), new(-11, height + 2.6f, 0), 0.22f, Iron);
        m.Box(-10, height - 0.4f, 0, 4, 2.6f, 2.4f, Steel);
        m.Box(jib * 0.66f, height * 0.5f, 0, 0.16f, height * 0.5f + 1.6f, 0.16f, Iron);
        m.Box(jib * 0.66f, height * 0.5f - 0.9f, 0, 5, 0.9f, 1.4f, Timber);
    });

    private void Digger(float x, float z, float turn) => model.At(x, z, turn, m =>
    {
        m.Box(0, 0, 0, 3, 0.9f, 4.4f, Iron);
        m.Box(0, 0.9f, -0.3f, 2.8f, 1.7f, 3.4f, CraneYellow);
        m.Box(-0.5f, 2.6f, 0.2f, 1.5f, 1.4f, 1.6f, DarkGlass, CraneYellow);
        m.Beam(new(0.8f, 2, 1), new(0.8f, 5, 4.4f), 0.6f, CraneYellow);
        m.Beam(new(0.8f, 5, 4.4f), new(0.8f, 1.4f, 6.6f), 0.5f, CraneYellow);
        m.Box(0.8f, 0.6f, 6.8f, 1.6f, 1.1f, 1.2f, Iron);
    });
}
