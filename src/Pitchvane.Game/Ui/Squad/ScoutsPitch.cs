using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// An opponent on a sketched pitch, attacking to the right: in red how they mean to hurt us, and a ring around whom to watch.
/// </summary>
public sealed class ScoutsPitch : Element
{
    private const float wide = 936, high = 632, mostOfMarker = 98, belowFace = 36, markerWidth = 96, furthest = 190;

    /// <summary>Beside the pitch in a window, and from one line of four to the next, as a part of it.</summary>
    private const float besidePitch = 246, apart = 0.2f;

    private static readonly Color stripe = Color.Hex(0xF8F3E6), line = Color.Hex(0xD3C9B2), red = Color.Hex(0xC22A1F);
    private static readonly Shape
        field = Shape.Svg("M1 1h934v630H1zM468 0v632M0 132h148v368H0M936 132H788v368h148M0 234h54v164H0M936 234h-54v164h54"
            + "M148 258a72 72 0 010 116M788 258a72 72 0 000 116"),
        upperWing = Shape.Svg("M604 84Q720 70 834 84M812 60l26 24-30 20"),
        lowerWing = Shape.Svg("M604 548Q720 562 834 548M812 572l26-24-30-20"),
        middle = Shape.Svg("M640 316H800M776 292l26 24-26 24"),
        crosses = Shape.Svg("M866 100q38 44 12 118M866 532q38-44 12-118"), crossTips = Shape.Svg("M868 202l8 22 20-12M868 430l8-20 20 12"),
        shot = Shape.Svg("M598 316H908"), shotTip = Shape.Svg("M896 302l20 14-20 14"),
        block = Shape.Svg("M396 140Q372 316 396 492"),
        deep = Shape.Svg("M378 196h-30m12-11l-12 11 12 11M372 316h-30m12-11l-12 11 12 11M378 436h-30m12-11l-12 11 12 11"),
        press = Shape.Svg("M410 196h30m-12-11l12 11-12 11M404 316h30m-12-11l12 11-12 11M410 436h30m-12-11l12 11-12 11"),
        ring = Shape.Svg("M-44 -48c-20 24-22 72 4 94 28 24 76 16 90-16 14-34 6-84-26-100-26-12-56-4-72 22");

    /// <summary>Beside what each note is about.</summary>
    private static readonly Vector2[] wantedPlaces =
        [new(388, 502), new(610, 18), new(610, 576), new(590, 264), new(790, 18), new(16, 576)];

    private static readonly Vector2 noteSize = new(136, 44), ringSize = new(128, 142);

    private readonly OpponentReport report;
    private readonly List<Vector2> watched = [], men = [];

    public ScoutsPitch(OpponentReport report)
    {
        this.report = report;
        var stars = report.Stars;
        var eleven = report.Opponent._squadController.GetPredictedFormation();
        var places = Enumerable.Range(0, MatchSquad.Slots)
            .Select(x => (Slot: x, Origin: FormationManager.GetPositionOrigin(report.Formation, x)));
        foreach (var (slot, origin) in places.OrderByDescending(x => x.Origin.x)) // a name lies over the next man's hair
        {
            var at = new Vector2(58 + origin.y * 33, high / 2 + (origin.x - 10) * 0.85f * high / 21);
            if (eleven[slot] is not { } player) continue;
            if (stars.Contains(player)) watched.Add(at);
            men.Add(at);
            Add(Marker(player).Centred(Length.Part(at.X / wide), Length.Part(at.Y / high)));
        }
    }

    /// <summary>Writes the notes between the men; false when there is no room for one of them near what it is about.</summary>
    public bool Write(IReadOnlyList<Element> notes)
    {
        List<Rect> places = [];
        foreach (var wanted in wantedPlaces.Take(notes.Count))
        {
            var free = Places().Where(x => Vector2.Distance(x, wanted) < furthest && IsFree(x, places)).ToList();
            if (free.Count == 0) return false;
            var best = free.MinBy(x => Vector2.Distance(x, wanted));
            places.Add(new(best.X, best.Y, noteSize.X, noteSize.Y));
        }
        foreach (var (note, place) in notes.Zip(places))
            Add(note.At(left: Length.Part(place.X / wide), top: Length.Part(place.Y / high)).Most(width: noteSize.X));
        return true;

        static IEnumerable<Vector2> Places()
        {
            for (var x = 10f; x + noteSize.X < wide; x += 20)
                for (var y = 18f; y + noteSize.Y < high; y += 18) yield return new(x, y);
        }
    }

    private bool IsFree(Vector2 note, List<Rect> others)
    {
        var place = new Rect(note.X, note.Y, noteSize.X, noteSize.Y);
        return !others.Exists(place.Touches) && !Strokes().Any(place.Touches) && !men.Exists(x => place.Touches(
            watched.Contains(x) ? Rect.Around(x, ringSize.X, ringSize.Y) : Rect.Around(x, markerWidth, mostOfMarker)));
    }

    /// <summary>Where <see cref="PaintPlan"/> draws: nobody reads words under an arrow.</summary>
    private IEnumerable<Rect> Strokes()
    {
        if (report.Defending == DefensiveTactic.DropOff) yield return new(340, 136, 62, 360);
        else if (report.Defending != DefensiveTactic.Balanced) yield return new(380, 136, 64, 360);
        if (report.Attack is ExploitTactic.BothSides or ExploitTactic.LeftSide) yield return new(598, 64, 244, 42);
        if (report.Attack is ExploitTactic.BothSides or ExploitTactic.RightSide) yield return new(598, 526, 244, 48);
        if (report.Attack == ExploitTactic.Centrally) yield return new(632, 288, 176, 56);
        if (report.Shooting == ShootingTactic.WhenPossible) yield return new(594, 298, 320, 36);
        if (report.FinalThird != Final3rdTactic.CrossEarly) yield break;
        yield return new(862, 96, 34, 130);
        yield return new(862, 406, 34, 130);
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Save();
        canvas.Scale(box.Width / wide, box.Height / high);
        for (var i = 1; i < 8; i += 2) canvas.Fill(new(i * wide / 8, 0, wide / 8, high), stripe);
        canvas.StrokeShape(field, line, 2);
        canvas.Ring(new(468, 316), 84, line, 2);
        PaintPlan(canvas);
        foreach (var at in watched)
        {
            canvas.Save();
            canvas.Move(at.X, at.Y);
            canvas.StrokeShape(ring, red, 4);
            canvas.Restore();
        }
        canvas.Restore();
    }

    private void PaintPlan(Canvas canvas)
    {
        if (report.Defending != DefensiveTactic.Balanced)
        {
            canvas.StrokeShape(block, Palette.Ink, 6);
            canvas.StrokeShape(report.Defending == DefensiveTactic.DropOff ? deep : press, Palette.Ink, 5);
        }
        if (report.Attack is ExploitTactic.BothSides or ExploitTactic.LeftSide) canvas.StrokeShape(upperWing, red, 12);
        if (report.Attack is ExploitTactic.BothSides or ExploitTactic.RightSide) canvas.StrokeShape(lowerWing, red, 12);
        if (report.Attack == ExploitTactic.Centrally) canvas.StrokeShape(middle, red, 12);
        if (report.FinalThird == Final3rdTactic.CrossEarly)
        {
            canvas.Dash(crosses, red, 5, 1, 11);
            canvas.StrokeShape(crossTips, red, 5);
        }
        if (report.Shooting != ShootingTactic.WhenPossible) return;
        canvas.Dash(shot, red, 5, 1, 11);
        canvas.StrokeShape(shotTip, red, 5);
    }

    /// <summary>Nobody's head hides the name behind him.</summary>
    private static float MarkerHeight => Ui.IsUpright ? mostOfMarker : Math.Min(mostOfMarker, (Ui.Size.Y - besidePitch) * apart);

    private static Tile Marker(Player player) =>
        new(() => Destinations.Go(new Way(Destination.Player, player)), width: markerWidth, height: MarkerHeight)
    {
        PlayerInfoEntry.Face(player, MarkerHeight - belowFace).Centred(Length.Part(0.5f), (MarkerHeight - belowFace) / 2),
        new Column(gap: 1)
        {
            PlayerAdvice_Display.Name(player),
            new Row(gap: 3, justify: Justify.Centre)
            {
                PlayerInfoEntry.PositionPlate(player._position, 28, 16), new RatingColour((int)player._overall, Font.Head12, 24, 16),
            },
        }.At(0, default, 0, 0),
    };
}
