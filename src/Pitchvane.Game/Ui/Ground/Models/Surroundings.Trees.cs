namespace Pitchvane.Game;

internal sealed partial class Surroundings
{
    /// <summary>The same trees for ever: one stands until something is built on its place.</summary>
    private void PlantTrees()
    {
        var scatter = new Scatter(41);
        for (var i = 0; i < 230; i++)
        {
            var (x, z, size) = (-225 + scatter.Next() * 445, -262 + scatter.Next() * 425, 1 + scatter.Next() * 0.9f);
            if (IsFree(x, z))
                model.Tree(x, z, size * (tier > 4 ? 0.9f : 1), i % 5 == 0 ? TreeKind.Fir : i % 4 == 0 ? TreeKind.Small : TreeKind.Large);
        }
        for (var i = 0; i < 44; i++)
            model.Tree(-250 + i * 11.4f + scatter.Next() * 4, -270 - scatter.Next() * 12, 1.7f + scatter.Next() * 0.7f,
                i % 6 == 0 ? TreeKind.Fir : i % 3 != 0 ? TreeKind.Large : TreeKind.Small);
        for (var i = 0; i < 28 && tier > 2; i++)
        {
            var x = -196 + i * 15;
            if (Math.Abs(x) > 9 && Math.Abs(x - 128) > 8 && x < 222) model.Tree(x, roadZ - RoadWidth / 2 - 6, 0.9f, TreeKind.Small);
        }
        for (var i = 0; i < 34; i++)
        {
            var (x, z) = (112 + scatter.Next() * 104, -176 - scatter.Next() * 78);
            if (IsFree(x, z))
                model.Tree(x, z, 1.1f + scatter.Next() * 0.8f, i % 5 == 0 ? TreeKind.Fir : i % 3 != 0 ? TreeKind.Large : TreeKind.Small);
        }
        if (tier < 4) return;
        for (var i = 0; i < 22; i++)
        {
            var z = 156 - i * 15;
            model.Tree((z > -20 ? 240 : z > -140 ? 242 : 248) - 24.5f, z, 0.85f, TreeKind.Small);
        }
        for (var i = 0; i < 19; i++)
            if (Math.Abs(138 - i * 16) > 3) model.Tree(121, 150 - i * 16, 0.8f, TreeKind.Small);
        for (var i = 0; i < 16 && tier > 4; i++) model.Tree(131 + i % 2 * 72, 36 + i / 2 * 10, 0.8f, TreeKind.Small);
    }

    private bool IsFree(float x, float z)
    {
        var stadium = StadiumTier.Of(tier);
        var (east, south) = (MathF.Abs(x), MathF.Abs(z));
        if (east < stadium.EdgeX + 5 && south < stadium.EdgeZ + 5 && east + south < stadium.EdgeX + stadium.EdgeZ - (tier > 2 ? 22 : 6))
            return false;
        foreach (var building in GroundPlan.Buildings)
        {
            var (place, (width, depth)) = (GroundPlan.PlaceOf(building), BuildingPieces.PlotOf(building, plan.LevelOf(building)));
            if (MathF.Abs(x - place.X) < width / 2 + 2 && z > place.Y - depth / 2 - 2 && z < place.Y + depth / 2 + 15) return false;
        }
        foreach (var park in carParks[tier - 1])
            if (MathF.Abs(x - park.X) < park.Places * 1.45f + 6 && z > park.Z - 8 && z < park.Z + park.Rows * 12 - 2) return false;
        return !(z > roadZ - 16 || tier > 2 && x < -200 || MathF.Abs(x - 245) < 24 || east < 7 && z > 0 || MathF.Abs(x - 128) < 7
            || MathF.Abs(z + 161) < 6 || tier > 4 && MathF.Abs(x - 166) < 34 && MathF.Abs(z - 70) < 38);
    }
}
