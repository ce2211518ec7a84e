using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// Eleven places on a pitch, attack at the top. Whoever plays in one line stands in one row, so that no figure covers another,
/// however close to each other they play.
/// </summary>
public static class FormationPitch
{
    private const float Top = 0.1f, Bottom = 0.9f, Across = 0.9f, LeastApart = 0.21f;
    private const int Middle = 10, Columns = 21, DeepestLine = 3, NearestNeighbour = 5;

    /// <summary>By slot, in parts of the pitch.</summary>
    public static Vector2[] PlacesOf(FormationID formation)
    {
        var places = new Vector2[MatchSquad.Slots];
        var lines = LinesOf(formation);
        for (var i = 0; i < lines.Count; i++)
        {
            var height = Bottom - (Bottom - Top) * i / (lines.Count - 1);
            var first = lines[i][0].Cell.y;
            foreach (var (slot, cell) in lines[i])
                places[slot] = new(0.5f + Across * (cell.x - Middle) / Columns, height - 0.008f * (cell.y - first));
            PushApart(places, [.. lines[i].Select(x => x.Slot).OrderBy(x => places[x].X)]);
        }
        return places;
    }

    public static int CountLines(FormationID formation) => LinesOf(formation).Count;

    private static List<List<(int Slot, PitchCoord Cell)>> LinesOf(FormationID formation)
    {
        List<List<(int Slot, PitchCoord Cell)>> lines = [];
        foreach (var place in Enumerable.Range(0, MatchSquad.Slots)
            .Select(x => (Slot: x, Cell: FormationManager.GetPositionOrigin(formation, x))).OrderBy(x => x.Cell.y))
        {
            if (lines is [.., var line] && Fits(line, place.Cell)) line.Add(place);
            else lines.Add([place]);
        }
        return lines;
    }

    private static bool Fits(List<(int Slot, PitchCoord Cell)> line, PitchCoord cell) => cell.y - line[0].Cell.y <= DeepestLine
        && (line[^1].Cell.y == cell.y || line.TrueForAll(x => Math.Abs(x.Cell.x - cell.x) >= NearestNeighbour));

    private static void PushApart(Vector2[] places, int[] line)
    {
        for (var i = 1; i < line.Length; i++)
        {
            var missing = LeastApart - (places[line[i]].X - places[line[i - 1]].X);
            if (missing <= 0) continue;
            places[line[i - 1]].X -= missing / 2;
            places[line[i]].X += missing / 2;
        }
    }
}
