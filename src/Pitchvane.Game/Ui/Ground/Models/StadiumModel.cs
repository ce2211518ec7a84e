using System.Numerics;
using static Pitchvane.Game.GroundColours;

namespace Pitchvane.Game;

/// <summary>The stadium at one of its steps.</summary>
internal sealed partial class StadiumModel(GroundModel model, int tier, int step)
{
    private readonly StadiumTier plan = StadiumTier.Of(tier);

    private string Sides => plan.StepOf(step);

    private RimPoint[][] Rim { get; } = RimPoint.Around(StadiumTier.Of(tier).HalfLength, StadiumTier.Of(tier).HalfWidth,
        StadiumTier.Of(tier).Corner,
        tier > 5 ? 8 : 10, tier > 5 ? 5 : 7, tier > 5 ? 5 : tier > 4 ? 4 : 3);

    /// <param name="standing">The step that is there today, when this one is only looked at; 0 otherwise.</param>
    public void Build(int standing)
    {
        LayGround();
        for (var i = 0; i < Sides.Length; i++)
        {
            if (StandKind.Of(Sides[i]) is not { } kind) continue;
            model.IsPreview = standing > 0 && plan.StepOf(standing)[i] != Sides[i];
            var side = i;
            new StandBuilder(model, Rim[i], kind, tier > 4 ? [White, RoofTop] : [RoofTop, RoofStripe], (part, deck, row, rows) =>
                IsSecond(side, part, deck, row, rows))
                .Build(Joins(i + 7), Joins(i + 1));
            model.IsPreview = false;

            bool Joins(int other) => Sides[other % 8] == Sides[side] && kind.Short == 0;
        }
        SurroundPitch();
        PutUpLights();
        if (tier == 1) FurnishField();
        else if (tier == 2) FurnishParish();
        else if (tier == 3) FurnishTown();
        else FurnishForecourt();
        if (tier < 6) return;
        new StadiumShell(model, Rim, Depth(0), Height(0)).Build(isStriped: tier == 7);
        if (tier == 6) PutUpMasts();
        else PutUpArches();
    }

    private float Depth(int side) => StandKind.Of(Sides[side])?.Depth ?? 0;

    private float Height(int side) => StandKind.Of(Sides[side])?.RoofHeight ?? 0;

    /// <summary>The last rows, and from the fourth stadium on blocks and letters among the others.</summary>
    private bool IsSecond(int side, int part, int deck, int row, int rows) => tier switch
    {
        < 5 => row >= rows - 2 && rows > 6,
        < 7 => row >= rows - 2 || deck == 1 && (part + row * 2) % (tier == 5 ? 10 : 8) < 2,
        _ => deck == 1 || deck == 2 && (row > rows - 3 || side % 4 == 0 && (part + row) % 8 < 2) || deck == 0 && side % 4 == 2
            && (row + part * 3) % 9 == 0,
    };

    private void LayGround()
    {
        var (x, z) = (plan.EdgeX, plan.EdgeZ);
        if (tier == 1)
        {
            model.Disc(0, 0, 78, 58, Meadow, 1, 24);
            model.Flat(0, 0, 116, 80, Mown, 2);
        }
        else if (tier < 4)
        {
            Octagon(x, z, 10, tier == 2 ? Gravel : Tar, 1);
            model.Flat(0, 0, 120, 84, Gravel, 2);
        }
        else
        {
            var cut = tier > 5 ? 48 : 30;
            Octagon(x, z, cut, Paving, 1);
            Octagon(x - 5, z - 5, cut - 2, PavingEdge, 1.6f);
            Octagon(x - 7, z - 7, cut - 3, Paving, 2.2f);
            model.Flat(0, 0, 122, 86, Turf, 2.6f);
        }
        model.Field(0, 0, 104, 68, tier == 1 ? Grass.Park : Grass.Turf, tier == 1 ? 8 : 12);
        foreach (var side in new[] { -1, 1 })
        {
            if (tier == 1) model.Disc(side * 50, 0, 3.5f, 5, Mud, 4.5f, 8);
            foreach (var corner in new[] { -34, 34 })
            {
                model.Box(side * 52, 0, corner, 0.15f, 1.6f, 0.15f, White);
                model.Box(side * 52 + 0.4f, 1.1f, corner, 0.8f, 0.5f, 0.1f, Club2);
            }
        }
    }

    private void Octagon(float x, float z, float cut, Color color, float height)
    {
        var y = height * 0.06f;
        model.Face(color, Vector3.UnitY, new(-x + cut, y, -z), new(x - cut, y, -z), new(x, y, -z + cut), new(x, y, z - cut),
            new(x - cut, y, z), new(-x + cut, y, z), new(-x, y, z - cut), new(-x, y, -z + cut));
    }

    /// <summary>A rail, or boards with the sponsors' colours; and the benches of both teams.</summary>
    private void SurroundPitch()
    {
        if (tier == 1)
        {
            foreach (var side in new[] { -1, 1 })
            {
                model.Rail(-55.4f, side * 37, 55.4f, side * 37);
                model.Rail(side * 55.4f, -37, side * 55.4f, 37);
                model.Dugout(side * 9, -35.6f, 5);
            }
            if (step > 1) return;
            foreach (var x in new[] { -14, 0, 14 }) model.Bench(x, -39.5f);
            return;
        }
        Color[] boards = [White, Club1, Navy, Club2, Palette.Pitch, White, Color.Hex(0xD9572B)];
        const float X = 55.6f, Z = 37.3f;
        var count = tier > 4 ? 14 : 12;
        foreach (var side in new[] { -1, 1 })
        {
            for (var i = 0; i < count; i++)
                model.Box(-X + 2 + (i + 0.5f) * (2 * X - 4) / count, 0, side * Z, (2 * X - 4) / count - 0.4f, 1, 0.25f,
                    boards[(i * 3 + side + 1) % 7]);
            for (var i = 0; i < 8; i++)
                model.Box(side * X, 0, -Z + 3 + (i + 0.5f) * (2 * Z - 6) / 8, 0.25f, 1, (2 * Z - 6) / 8 - 0.4f,
                    boards[(i * 5 + side + 2) % 7]);
            model.Dugout(side * 11, -36, tier > 3 ? 10 : 8);
        }
    }

    /// <summary>Poles, then towers; the great stadiums carry their lights under the roof.</summary>
    private void PutUpLights()
    {
        if (Lights is not var (x, z, high)) return;
        foreach (var east in new[] { -x, x })
            foreach (var south in new[] { -z, z })
                if (tier < 3) model.Lights(east, south, high);
                else model.Floodlight(east, south, high);
    }

    /// <summary>How far from the middle its four towers stand, and how high; null where lamps hang under the roofs, or nowhere.</summary>
    public static (float X, float Z, float Height)? LightsOf(GroundPlan ground) =>
        new StadiumModel(new(), ground.Tier, ground.Seating).Lights;

    /// <summary>Over the roof on one of the eight sides, a little before its middle; null where no stand is.</summary>
    public static Vector3? RoofOf(GroundPlan ground, int side)
    {
        var stadium = StadiumTier.Of(ground.Tier);
        if (StandKind.Of(stadium.StepOf(ground.Seating)[side]) is not { } kind) return null;
        var (sine, cosine) = MathF.SinCos((side - 2) * MathF.PI / 4);
        var middle = new Vector3(cosine * (stadium.HalfLength + kind.Depth / 2), kind.RoofHeight + 1,
            sine * (stadium.HalfWidth + kind.Depth / 2));
        return middle + new Vector3(sine, 0, -cosine) * stadium.HalfLength * 0.45f;
    }

    private (float X, float Z, float Height)? Lights
    {
        get
        {
            if (tier > 4 || (tier == 1 && step < 5)) return null;
            var (near, share) = (tier == 4 ? 13 : 8, tier == 4 ? 1 : 0.4f);
            return (plan.HalfLength + MathF.Max(near, MathF.Min(Depth(2), Depth(6)) * share + 5),
                plan.HalfWidth + MathF.Max(6, MathF.Min(Depth(0), Depth(4)) * share + 5),
                    tier switch { 1 => 12, 2 => 20, 3 => 30, _ => 37 });
        }
    }
}
