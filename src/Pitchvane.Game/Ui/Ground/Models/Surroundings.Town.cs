using System.Numerics;
using static Pitchvane.Game.GroundColours;

namespace Pitchvane.Game;

internal sealed partial class Surroundings
{
    /// <summary>For each stadium: houses behind the road, houses in the west, and towers at the horizon.</summary>
    private static readonly (int Houses, int WestHouses, int Towers)[] towns =
        [(5, 0, 0), (10, 0, 0), (22, 4, 0), (30, 10, 0), (34, 20, 14), (36, 30, 24), (36, 30, 34)];

    private static readonly Color[] walls = [PaleBrick, Brick, Color.Hex(0xBE8468), Color.Hex(0xC9A98A)];
    private static readonly Color[] roofs = [Slate, PaleSlate];
    private static readonly Color[] towers = [Color.Hex(0xC3CABF), Color.Hex(0xD2D2C2), Color.Hex(0xBAC5BC), Color.Hex(0xDAD4C2)];

    private void BuildTown()
    {
        var (houses, west, skyline) = towns[tier - 1];
        for (var i = 0; i < houses; i++) BuildHouse(i);
        for (var i = 0; i < west; i++)
        {
            var (row, place) = (i / 10, i % 10);
            var isFlat = tier > 5 && place % 4 == 1;
            model.At(-222 - row * 34, 140 - place * 25, MathF.PI / 2,
                m => TownHouse(0, 0, 23, 11, tier < 5 ? 2 : isFlat ? 6 : 3, isFlat, i * 3 + row, i));
            if (place == 0) model.Flat(-207 - row * 34, 28, 7, 282, Road, 1.1f);
        }
        for (var i = 0; i < (tier - 4) * 9; i++)
            model.House(292 + i / 9 * 40, 150 - i % 9 * 38, 24, 16, 3 + i * 5 % 4 + tier - 5,
                new[] { Cream, PaleBrick, Plaster, Blue }[i % 4],
                Plaster, hasDoor: false, pane: 6, hasEnds: false);
        if (tier < 5) BuildChurch();
        BuildSkyline(skyline);
    }

    private void BuildHouse(int index)
    {
        var (place, row, gap) = (index % 18, index / 18, tier < 3 ? 36 : 21);
        var x = (tier < 3 ? -160 + index * gap % 360 : -176 + place * gap) + place % 3;
        var z = roadZ + (tier < 3 ? 24 : 27) + row * 28;
        if (MathF.Abs(x - 244) < 24) return;
        var floors = tier < 3 ? 1 : tier < 5 ? 2 : 3;
        TownHouse(x, z, tier < 3 ? 11 : gap - 1.6f, 10, floors, tier > 5 && index % 3 == 0, index, index);
        model.Box(x + 4, floors * 3.1f + 2, z, 1.1f, 3, 1.1f, Brick);
        if (tier > 2) return;
        model.Hedge(x - 9, z - 8, x + 9, z - 8, 1.2f, 1);
        model.Tree(x + 10, z + 6, 1.1f);
    }

    private void TownHouse(float x, float z, float width, float depth, int floors, bool isFlat, int wall, int roof) =>
        model.House(x, z, width, depth, floors,
            wall: isFlat ? Cream : walls[wall % 4], roof: isFlat ? Plaster : roofs[roof % 2], glass: 0.36f, gable: isFlat ? 0 : 4,
            hasDoor: false, floor: 3.1f, hasRoofGear: false, pane: 5.2f, hasEnds: false);

    private void BuildChurch() => model.At(118, roadZ + 30, 0, m =>
    {
        m.House(0, 0, 20, 10, 2, Concrete, Slate, 0.25f, 6, hasDoor: false);
        m.Box(-13, 0, 0, 7, 17, 7, Concrete);
        m.Tower(-13, 17, 0, 5, 0, 10, 4, Slate);
    });

    private void BuildSkyline(int count)
    {
        var scatter = new Scatter(99);
        var top = Color.Hex(0xE4DFD0);
        for (var i = 0; i < count; i++)
        {
            var x = -330 + i % 17 * 42 + scatter.Next() * 12;
            var z = (i < 17 ? -318 : -362) - scatter.Next() * 20;
            var height = 18 + scatter.Next() * (tier * 7 - 10) + (i < 17 ? 0 : 14);
            var width = 16 + scatter.Next() * 12;
            model.Box(x, 0, z, width, height, 15, towers[i % 4], top);
            if (i % 3 == 0) model.Box(x + 2, height, z, width * 0.5f, 4 + i % 5 * 2, 8, towers[(i + 1) % 4], top);
            var (left, right, front) = (x - width / 2 + 1.4f, x + width / 2 - 1.4f, z + 7.6f);
            for (var y = 4f; y < height - 3; y += 5.5f)
                model.Face(Color.Hex(0xA4B6B4), Vector3.UnitZ, new(left, y, front), new(right, y, front),
                    new(right, y + 2.4f, front), new(left, y + 2.4f, front));
        }
    }
}
