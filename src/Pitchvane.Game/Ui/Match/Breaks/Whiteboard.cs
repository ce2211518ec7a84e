using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The side on the dressing room's board, attacking to the right, and what the user draws between the men.</summary>
internal sealed class Whiteboard(FormationID formation, DiarySession focus, Action? clicked = null) : Tile(clicked)
{
    private const float frame = 8;

    private static readonly Color metal = Color.Hex(0xC9D3CD), sheet = Color.Hex(0xF8F7F1), line = Color.Hex(0x2C8A5C), pen = Palette.Ink;

    /// <summary>Parts of the pitch, from the own goal line and from the left wing.</summary>
    private static readonly Dictionary<DiarySession, Rect[]> zones = new()
    {
        [DiarySession.defendingTheBox] = [new(0, 0.22f, 0.17f, 0.56f)],
        [DiarySession.defendingWideAreas] = [new(0.04f, 0.02f, 0.42f, 0.2f), new(0.04f, 0.78f, 0.42f, 0.2f)],
        [DiarySession.defendingCentrally] = [new(0.12f, 0.32f, 0.34f, 0.36f)],
        [DiarySession.defendingCrosses] = [new(0.02f, 0.02f, 0.16f, 0.18f), new(0.02f, 0.8f, 0.16f, 0.18f)],
    };

    /// <summary>From, by way of, to.</summary>
    private static readonly Dictionary<DiarySession, (Vector2 From, Vector2 Way, Vector2 To)[]> arrows = new()
    {
        [DiarySession.shootingFinishing] = [(new(0.72f, 0.26f), new(0.84f, 0.36f), new(0.97f, 0.46f)),
            (new(0.7f, 0.5f), new(0.82f, 0.5f), new(0.96f, 0.5f)), (new(0.72f, 0.74f), new(0.84f, 0.64f), new(0.97f, 0.54f))],
        [DiarySession.attackingCrosses] =
            [(new(0.86f, 0.06f), new(0.97f, 0.24f), new(0.9f, 0.44f)), (new(0.86f, 0.94f), new(0.97f, 0.76f), new(0.9f, 0.56f))],
        [DiarySession.attackingWideAreas] =
            [(new(0.46f, 0.12f), new(0.66f, 0.02f), new(0.9f, 0.1f)), (new(0.46f, 0.88f), new(0.66f, 0.98f), new(0.9f, 0.9f))],
        [DiarySession.attackingCentrally] =
            [(new(0.44f, 0.5f), new(0.56f, 0.36f), new(0.68f, 0.5f)), (new(0.7f, 0.5f), new(0.8f, 0.58f), new(0.9f, 0.5f))],
        [DiarySession.defendingCrosses] =
            [(new(0.16f, 0.1f), new(0.03f, 0.26f), new(0.09f, 0.44f)), (new(0.16f, 0.9f), new(0.03f, 0.74f), new(0.09f, 0.56f))],
    };

    /// <summary>The words below it do.</summary>
    protected override bool TakesFocus => false;

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box, metal, 3);
        canvas.Fill(box.Shrink(frame), sheet);
        var field = box.Shrink(frame + 12);
        PaintLines(canvas, field);
        foreach (var zone in zones.GetValueOrDefault(focus, []))
        {
            var from = On(field, new(zone.X, zone.Y));
            canvas.Fill(new(from.X, from.Y, zone.Width * field.Width, zone.Height * field.Height), Palette.Warn.Fade(0.35f), 6);
        }
        for (var slot = 0; slot < MatchSquad.Slots; slot++)
        {
            var place = FormationManager.GetPositionOrigin(formation, slot);
            canvas.Disc(On(field, new(0.03f + place.y / 28f * 0.94f, place.x / 20f)),
                Math.Clamp(field.Height / 22, 5, 9), Palette.ClubOnPaper);
        }
        foreach (var (from, way, to) in arrows.GetValueOrDefault(focus, []))
            PaintArrow(canvas, On(field, from), On(field, way), On(field, to));
    }

    private static Vector2 On(Rect field, Vector2 part) => new(field.X + part.X * field.Width, field.Y + part.Y * field.Height);

    private static void PaintLines(Canvas canvas, Rect field)
    {
        canvas.Frame(field, line, 2.5f);
        canvas.Line(field.Centre.X, field.Y, field.Centre.X, field.Bottom, line, 2.5f);
        canvas.Ring(field.Centre, field.Height * 0.16f, line, 2.5f);
        var area = new Rect(field.X, field.Y + field.Height * 0.22f, field.Width * 0.14f, field.Height * 0.56f);
        canvas.Frame(area, line, 2.5f);
        canvas.Frame(area with { X = field.Right - area.Width }, line, 2.5f);
    }

    private static void PaintArrow(Canvas canvas, Vector2 from, Vector2 way, Vector2 to)
    {
        Span<Vector2> points = stackalloc Vector2[13];
        for (var i = 0; i < points.Length; i++)
        {
            var part = i / (points.Length - 1f);
            points[i] = Vector2.Lerp(Vector2.Lerp(from, way, part), Vector2.Lerp(way, to, part), part);
        }
        canvas.StrokeShape(Shape.Polyline(points), pen, 3.5f);
        var back = Vector2.Normalize(way - to) * 13;
        var side = new Vector2(-back.Y, back.X) * 0.6f;
        canvas.StrokeShape(Shape.Polyline(to + back + side, to, to + back - side), pen, 3.5f);
    }
}
