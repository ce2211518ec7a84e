using System.Numerics;
using static Pitchvane.Game.GroundColours;

namespace Pitchvane.Game;

/// <summary>The land round a ground: fields at first, and a town that comes closer with every new stadium.</summary>
internal sealed partial class Surroundings(GroundModel model, GroundPlan plan)
{
    /// <summary>Where the road runs; the town lies south of it.</summary>
    private const float roadZ = 174;

    private const int landSides = 24;

    private static readonly (float X, float Z, float Width, float Depth, Color Color, int LastTier)[] fields =
    [
        (-190, -60, 90, 120, Wheat, 4), (-196, 70, 96, 110, Cabbage, 3), (-70, 120, 120, 50, Meadow, 2), (150, 92, 90, 90, Cabbage, 3),
        (-20, -118, 150, 56, Meadow, 3),
        (100, -290, 260, 60, Wheat, 4), (-180, -300, 240, 70, Cabbage, 5), (-290, -60, 90, 260, Meadow, 7), (330, -60, 110, 240, Wheat, 5),
        (330, 90, 110, 90, Meadow, 7),
    ];

    private static readonly Vector2[] river = [new(262, -420), new(256, -260), new(240, -140), new(244, -20), new(236, 90), new(244, 172),
        new(256, 420)];

    /// <summary>For each stadium, where its visitors leave their cars: the place, how many side by side, and the rows.</summary>
    private static readonly (float X, float Z, int Places, int Rows)[][] carParks =
    [
        [], [(-56, 124, 13, 1)], [(-64, 122, 20, 2)], [(-66, 122, 26, 3)], [(-66, 122, 30, 3), (-70, -132, 28, 2)],
        [(-72, 124, 32, 3), (-74, -136, 34, 2), (30, -136, 20, 2)], [(-72, 126, 34, 3), (-74, -138, 36, 2), (38, -138, 24, 2)],
    ];

    private readonly int tier = plan.Tier;

    private float RoadWidth => tier < 3 ? 7 : tier < 5 ? 11 : 17;

    public void Build()
    {
        LayLand();
        LayFields();
        LayRiver();
        LayRoads();
        foreach (var (x, z, places, rows) in carParks[tier - 1])
        {
            model.Flat(x - 1, z + (rows - 1) * 6, places * 2.9f + 6, rows * 12 - 2, tier < 3 ? Gravel : Tar, 1.6f);
            model.Cars(x, z, places, rows, places + rows);
        }
        if (tier > 4) ParkBuses();
        BuildTown();
        PlantTrees();
    }

    /// <summary>In rings, so that each of them can lie in a haze of its own.</summary>
    private void LayLand()
    {
        ReadOnlySpan<float> rings = [0, 300, 380, 480, 620, 800, 1050, 1500, 2200, 4500];
        for (var i = 1; i < rings.Length; i++)
        {
            var (near, far) = (rings[i - 1], rings[i]);
            for (var side = 0; side < landSides; side++)
            {
                var ((sine, cosine), (nextSine, nextCosine)) = (MathF.SinCos(side * MathF.Tau / landSides),
                    MathF.SinCos((side + 1) * MathF.Tau / landSides));
                model.Face(Land, Vector3.UnitY, new(cosine * near, 0, sine * near), new(cosine * far, 0, sine * far),
                    new(nextCosine * far, 0, nextSine * far),
                    new(nextCosine * near, 0, nextSine * near));
            }
        }
    }

    private void LayFields()
    {
        foreach (var (x, z, width, depth, color, last) in fields)
        {
            if (tier > last) continue;
            model.Flat(x, z, width, depth, color, 0.4f);
            for (var i = 1; i < width / 12 && color != Meadow; i++)
                model.Flat(x - width / 2 + i * 12, z, 3, depth, color == Wheat ? Color.Hex(0xBFB97F) : Color.Hex(0x94AD75), 0.7f);
            model.Hedge(x - width / 2, z + depth / 2, x + width / 2, z + depth / 2, 1.6f, 2);
            model.Hedge(x + width / 2, z - depth / 2, x + width / 2, z + depth / 2, 1.6f, 2);
        }
        var scatter = new Scatter(17);
        for (var i = 0; i < 46; i++)
        {
            var (x, z) = (-330 + scatter.Next() * 560, -270 + scatter.Next() * 430);
            model.Patch(x, z, 9 + scatter.Next() * 16, i % 3 != 0 ? Color.Hex(0xAFC199) : Color.Hex(0xA2B68B), i + 3, 0.02f + i * 0.008f);
        }
    }

    private void LayRiver()
    {
        for (var i = 1; i < river.Length; i++)
        {
            var (a, b) = (river[i - 1], river[i]);
            model.Face(Water, Vector3.UnitY, new(a.X - 15, 0.03f, a.Y), new(b.X - 15, 0.03f, b.Y), new(b.X + 15, 0.03f, b.Y),
                new(a.X + 15, 0.03f, a.Y));
            foreach (var bank in new[] { -16.5f, 16.5f }) model.Way(a.X + bank, a.Y, b.X + bank, b.Y, 3, tier > 3 ? Paving : Lawn, 0.9f);
        }
        model.Boat(248, -78, 0.1f);
        if (tier > 2)
        {
            model.Boat(240, 40, 0, Club2);
            model.Boat(246, 130, -0.1f, Slate);
        }
        if (tier > 5)
        {
            model.Boat(236, 78, 0.05f);
            model.Boat(242, -170, -0.1f, Club2);
        }
    }

    private void LayRoads()
    {
        model.Flat(0, roadZ, 1400, RoadWidth, tier < 2 ? Sand : Road, 1.2f);
        for (var i = -30; i < 30 && tier > 1; i++) model.Flat(i * 12, roadZ, 4, 0.4f, RoadLine);
        foreach (var side in new[] { -1, 1 })
        {
            if (tier > 2) model.Flat(0, roadZ + side * (RoadWidth / 2 + 2), 1400, 3, Paving, 1.4f);
            model.Box(244, 0.9f, roadZ + side * (RoadWidth / 2 + 1.5f), 44, 1.1f, 0.7f, Cream);
        }
        model.Box(244, 0.1f, roadZ, 40, 0.8f, RoadWidth + 3, Concrete);

        var (surface, width) = tier < 3 ? (Sand, 3.4f) : (Paving, 6 + tier * 0.4f);
        var medical = GroundPlan.PlaceOf(FocusTarget.MedicalCenter);
        var lane = medical.X - 44;
        model.Way(0, roadZ, 0, StadiumTier.Of(tier).EdgeZ - 3, width, surface, 1);
        model.Way(lane, roadZ, lane, -164, width, surface, 1);
        model.Way(lane, -164, -176, -158, width, surface, 1);
        foreach (var (place, gate) in new[] { (medical, 12), (GroundPlan.PlaceOf(FocusTarget.FitnessCenter), 14) })
            model.Way(place.X - 44, place.Y + gate, place.X - 18, place.Y + gate, 4, surface, 0.8f);
    }

    private void ParkBuses()
    {
        Color[] colors = [Club1, Cream, Blue, Club2];
        model.Flat(166, 70, 62, 70, Tar, 1.5f);
        for (var i = 0; i < 6; i++)
            foreach (var z in new[] { 48, 66, 84 })
                if ((i * 5 + z) % 7 != 0) model.Bus(144 + i * 9, z, 0, colors[(i + z) % 4]);
    }
}
