using System.Numerics;

namespace Pitchvane.Game;

/// <summary>What the choices of a side look like on the grass: where the ball is won, how it travels, which way they come.</summary>
internal sealed class TacticsDrawing(Canvas canvas, PitchSight sight, MatchSquad side, TacticsDraft draft)
{
    public const float PressLine = 12, DeepLine = -20;

    private const float wing = 19.5f, touchline = 33, half = 12;

    private static readonly Color danger = Color.Hex(0xE5533F).Fade(0.24f), shots = Color.Hex(0xF3C13A).Fade(0.3f),
        passes = Color.Hex(0xA9D2F5), shade = Color.Hex(0x06241A).Fade(0.35f);

    public void Paint()
    {
        PaintDefence();
        PaintLanes();
        PaintShots();
        PaintStyle();
        if (draft.Final3rd == Final3rdTactic.CrossEarly) PaintArrow(new(28, -29, 0), new(36, -16, 7), new(44, -3, 0), Color.White, 4);
        if (draft.Final3rd == Final3rdTactic.Patient)
            PaintArrow(new(46, -21, 0), new(44, -12, 0), new(40, -2, 0), Color.White, 4, isDotted: true);
    }

    /// <summary>The line where the ball is to be won; the higher it is, the more grass lies open behind it.</summary>
    private void PaintDefence()
    {
        if (draft.Defending == DefensiveTactic.Balanced) return;
        var isHigh = draft.Defending == DefensiveTactic.HighPressing;
        var line = isHigh ? PressLine : DeepLine;
        canvas.FillShape(sight.Area(line, -touchline, isHigh ? 46 : -46, touchline), Color.White.Fade(0.1f));
        canvas.Dash(Shape.Polyline(sight.At(line, -touchline), sight.At(line, touchline)), Color.White, 4, 14, 10, round: false);
        if (isHigh) canvas.FillShape(sight.Area(-24, -touchline, -36, touchline), danger);
    }

    private void PaintLanes()
    {
        if (draft.Exploit is ExploitTactic.LeftSide or ExploitTactic.BothSides) PaintLane(-1);
        if (draft.Exploit is ExploitTactic.RightSide or ExploitTactic.BothSides) PaintLane(1);
        if (draft.Exploit != ExploitTactic.Centrally) return;
        canvas.FillShape(sight.Area(10, -half, 49, half), Palette.Lime.Fade(0.2f));
        PaintArrow(new(14, 0, 0), new(24, 0, 0), new(33, 0, 0), Palette.Lime, 9);
    }

    private void PaintLane(int way)
    {
        canvas.FillShape(sight.Area(10, way * touchline, 49, way * wing), Palette.Lime.Fade(0.2f));
        PaintArrow(new(14, way * 29, 0), new(34, way * 35, 0), new(47, way * 25, 0), Palette.Lime, 9);
    }

    private void PaintShots()
    {
        if (draft.Shooting == ShootingTactic.Balanced) return;
        var (from, wide) = draft.Shooting == ShootingTactic.Patient ? (36f, 13f) : (24, 20);
        canvas.FillShape(Shape.Polygon(sight.At(from, -wide), sight.At(51, -5), sight.At(51, 5), sight.At(from, wide)), shots);
    }

    /// <summary>How the ball gets from the back to the front.</summary>
    private void PaintStyle()
    {
        var places = Enumerable.Range(1, MatchSquad.Slots - 1).Where(x => side._activePlayers[x] is not null)
            .Select(x => PitchSight.PlaceOf(FormationManager.GetPositionOrigin(draft.Formation, x, draft.Mentality)))
            .Select(x => new Vector3(x.Ahead, x.Right, 0)).ToList();
        var (leastAhead, mates) = draft.Style switch { PlayStyle.Possession => (-2f, 2), PlayStyle.Direct => (14, 1), _ => (30, 1) };
        foreach (var from in places)
        {
            var ahead = places.Where(x => x != from && x.X - from.X >= leastAhead);
            foreach (var to in ahead.OrderBy(x => Vector3.Distance(x, from)).Take(mates)) PaintPass(from, to);
        }
    }

    private void PaintPass(Vector3 from, Vector3 to)
    {
        var height = draft.Style == PlayStyle.LongBall ? 16 : 0;
        var way = Shape.Polyline(sight.Way(from, (from + to) / 2 + new Vector3(0, 0, height), to));
        if (draft.Style == PlayStyle.Counter) canvas.Dash(way, passes, 3, 12, 8);
        else canvas.StrokeShape(way, passes, 3);
    }

    private void PaintArrow(Vector3 from, Vector3 by, Vector3 to, Color color, float width, bool isDotted = false)
    {
        var points = sight.Way(from, by, to);
        var way = Shape.Polyline(points);
        var (tip, back) = (points[^1], Vector2.Normalize(points[^3] - points[^1]) * width * 2.6f);
        var side = new Vector2(-back.Y, back.X) * 0.8f;
        var head = Shape.Polyline(tip + back + side, tip, tip + back - side);
        if (isDotted) canvas.Dash(way, color, width, 1, 10);
        else
        {
            canvas.StrokeShape(way, shade, width + 4);
            canvas.StrokeShape(way, color, width);
        }
        canvas.StrokeShape(head, color, width);
    }
}
