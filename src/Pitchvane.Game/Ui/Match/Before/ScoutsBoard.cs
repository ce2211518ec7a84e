using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Their likely eleven on the scout's board, coming down at us: whom to watch, and which way they attack.</summary>
internal sealed class ScoutsBoard : Layers
{
    private const int stripes = 6;
    private const float name = 19, smallest = 0.55f, largest = 1.4f;

    private static readonly Color grass = Color.Hex(0x1D6B49), lightGrass = Color.Hex(0x23774F), chalk = Color.White.Fade(0.75f),
        danger = Color.Hex(0xFF7A6B), dangerName = Color.Hex(0xFFB4A8);

    private readonly OpponentReport report;
    private readonly bool isVisitor;

    public ScoutsBoard(OpponentReport report, bool isVisitor)
    {
        (this.report, this.isVisitor, Clips, Corner) = (report, isVisitor, true, 3);
        Add(new Scenery(PaintBoard));
    }

    private void PaintBoard(Canvas canvas, Rect box)
    {
        canvas.Fill(box, grass);
        for (var i = 0; i < stripes; i += 2) canvas.Fill(new(0, box.Height * i / stripes, box.Width, box.Height / stripes), lightGrass);
        PaintLines(canvas, box);
        PaintWays(canvas, box);
        var eleven = report.Opponent._squadController.GetPredictedFormation();
        var places = FormationPitch.PlacesOf(report.Formation);
        var line = (box.Height - name) / FormationPitch.CountLines(report.Formation);
        var size = Math.Clamp(Math.Min(box.Height / 280, (line - name) / SmallMan.Tall), smallest, largest);
        var hasNames = line >= name + smallest * SmallMan.Tall; // else only those have one whom to watch
        foreach (var slot in Enumerable.Range(0, places.Length).OrderByDescending(x => places[x].Y))
        {
            if (eleven[slot] is not { } player) continue;
            var feet = new Vector2(box.Width * (0.04f + 0.92f * places[slot].X),
                float.Lerp(SmallMan.Tall * size + 8, box.Height - name - 4, Math.Clamp((0.9f - places[slot].Y) / 0.8f, 0, 1)));
            var isStar = report.Stars.Contains(player);
            if (isStar) canvas.StrokeShape(Shape.Arc(new(feet.X - 24, feet.Y - 8, 48, 16), 0, 360), danger, 3);
            var kit = MatchKits.Of(player, !isVisitor);
            SmallMan.Draw(canvas, feet, size, player.Look, kit, slot * 0.37f % 1, runsLeft: feet.X > box.Width / 2);
            if (!hasNames && !isStar) continue;
            var room = Math.Min(120, box.Width * 0.24f); // four names stand side by side
            var below = Rect.Around(feet + new Vector2(0, name / 2 + 1), room, name);
            canvas.Write(player.GetSurname(), below, Font.Bold14, isStar ? dangerName : Color.White, TextAlign.Centre);
        }
    }

    /// <summary>Their half, and the box in front of their goal.</summary>
    private static void PaintLines(Canvas canvas, Rect box)
    {
        var field = new Rect(8, 8, box.Width - 16, box.Height);
        canvas.Frame(field, chalk, 2);
        canvas.Frame(Rect.Around(new(box.Width / 2, 8 + box.Height * 0.06f), box.Width * 0.46f, box.Height * 0.12f), chalk, 2);
        canvas.Frame(Rect.Around(new(box.Width / 2, 8 + box.Height * 0.025f), box.Width * 0.22f, box.Height * 0.05f), chalk, 2);
    }

    private void PaintWays(Canvas canvas, Rect box)
    {
        if (report.Attack is ExploitTactic.LeftSide or ExploitTactic.BothSides) PaintArrow(canvas, box, 0.94f);
        if (report.Attack is ExploitTactic.RightSide or ExploitTactic.BothSides) PaintArrow(canvas, box, 0.06f);
        if (report.Attack == ExploitTactic.Centrally) PaintArrow(canvas, box, 0.5f);
    }

    private static void PaintArrow(Canvas canvas, Rect box, float across)
    {
        var (x, top, foot) = (box.Width * across, box.Height * 0.5f, box.Height * 0.93f);
        canvas.StrokeShape(Shape.Polyline(new(x, top), new(x, foot)), danger, 5);
        canvas.StrokeShape(Shape.Polyline(new(x - 10, foot - 12), new(x, foot), new(x + 10, foot - 12)), danger, 5);
    }
}
