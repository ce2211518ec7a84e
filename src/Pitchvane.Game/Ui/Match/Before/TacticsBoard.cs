using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Both sides on the pitch of today, and every choice drawn where it happens, with a word beside the touchline.</summary>
internal sealed class TacticsBoard : Layers
{
    private const float noteHeight = 48, edge = 12, closest = 8;

    private static readonly GroundCamera fromTheStand = GroundCamera.AlongPitch(33, 220, 19.5f, -0.1f);
    private static readonly Color plate = Color.Hex(0x0B1714);

    private readonly record struct Man(Player Player, float Ahead, float Right, bool IsOurs);

    private readonly MatchSquad ours, theirs;
    private readonly bool atHome;
    private readonly Scenery picture;
    private readonly Layers notes = new();
    private TacticsDraft? draft;

    public TacticsBoard(Fixture match, MatchSquad ours, MatchSquad theirs)
    {
        (this.ours, this.theirs, atHome, Clips) = (ours, theirs, match._homeTeam == MyClub, true);
        var ground = new GroundScene(fromTheStand);
        ground.Show(GroundDay.AtKickOff(match) with { IsOpen = true });
        Add([ground, picture = new Scenery(PaintBoard), notes]);
    }

    private static float NoteWidth => Ui.Size.X < 1400 ? 148 : 168;

    public void Show(TacticsDraft now)
    {
        draft = now;
        notes.Replace(Ui.IsUpright ? [] : TacticNote.Of(now).Select(View));
        picture.PaintAnew();
    }

    private static Element View(TacticNote note)
    {
        var colour = note.IsLit ? Palette.Ink : note.Colour;
        var view = new Row(gap: 9, padding: (4, 10), width: NoteWidth, fill: note.IsLit ? Palette.Lime : plate)
        {
            new Icon(note.Icon, 22, colour), new Text(note.Words, Font.Bold14, colour, lines: 3).Grow(),
        }.Least(height: noteHeight).Corner(3);
        return note.IsLeft ? view.At(left: edge, top: Length.Part(note.Top)) : view.At(right: edge, top: Length.Part(note.Top));
    }

    private void PaintBoard(Canvas canvas, Rect box)
    {
        if (draft is null) return;
        var sight = fromTheStand.Sight(box.Width, box.Height);
        new TacticsDrawing(canvas, sight, ours, draft).Paint();
        var men = Men(ours, draft.Formation, draft.Mentality).ToList();
        var others = Men(theirs, theirs.GetFormation(true), Mentality.Balanced)
            .Select(x => GoalSide(x with { Ahead = -x.Ahead, Right = -x.Right, IsOurs = false }, men));
        foreach (var man in men.Concat(others).OrderByDescending(x => x.Ahead)) PaintMan(canvas, sight, box.Height / 664, man);
        foreach (var man in men) PaintName(canvas, sight, box.Height / 664, man);
        if (!Ui.IsUpright) foreach (var note in TacticNote.Of(draft)) PaintThread(canvas, sight, box, note);
    }

    private static IEnumerable<Man> Men(MatchSquad side, FormationID formation, Mentality mentality)
    {
        for (var slot = 0; slot < MatchSquad.Slots; slot++)
        {
            if (side._activePlayers[slot] is not { } player) continue;
            var (ahead, right) = PitchSight.PlaceOf(FormationManager.GetPositionOrigin(formation, slot, mentality));
            yield return new(player, ahead, right, IsOurs: true);
        }
    }

    /// <summary>Whoever would stand on one of ours stands between him and the goal.</summary>
    private static Man GoalSide(Man man, List<Man> ours) =>
        ours.Exists(x => Math.Abs(x.Ahead - man.Ahead) < closest && Math.Abs(x.Right - man.Right) < closest)
            ? man with { Ahead = Math.Min(man.Ahead + closest, PitchSight.HalfLength - 3) }
            : man;

    private static (Vector2 Feet, float Size) StandOf(PitchSight sight, float scale, Man man) =>
        (sight.At(man.Ahead, man.Right), scale * (man.IsOurs ? 1.75f : 1.3f) * (1 - man.Ahead / 420));

    /// <summary>Ours stand on bases in the club's colours.</summary>
    private void PaintMan(Canvas canvas, PitchSight sight, float scale, Man man)
    {
        var (feet, size) = StandOf(sight, scale, man);
        var kit = MatchKits.Of(man.Player, atHome == man.IsOurs);
        if (man.IsOurs)
        {
            var disc = Rect.Around(feet, 34 * size, 12 * size);
            canvas.Ellipse(disc, kit.Second);
            canvas.Ellipse(disc.Shrink(2), kit.First);
        }
        SmallMan.Draw(canvas, feet, size, man.Player.Look, kit, man.Player._pID * 0.37f % 1, runsLeft: !man.IsOurs);
    }

    /// <summary>Ours are known by name. Nobody stands in front of one.</summary>
    private static void PaintName(Canvas canvas, PitchSight sight, float scale, Man man)
    {
        var (feet, size) = StandOf(sight, scale, man);
        var name = Rect.Around(feet + new Vector2(0, 8 * size + 8), 160, 20);
        canvas.Write(man.Player.GetSurname(), name with { Y = name.Y + 1.5f }, Font.Bold15, Color.Hex(0x123F2E), TextAlign.Centre);
        canvas.Write(man.Player.GetSurname(), name, Font.Bold15, Color.White, TextAlign.Centre);
    }

    private static void PaintThread(Canvas canvas, PitchSight sight, Rect box, TacticNote note)
    {
        var colour = note.IsLit ? Palette.Lime : note.Colour;
        var from = new Vector2(note.IsLeft ? edge + NoteWidth : box.Width - edge - NoteWidth, box.Height * note.Top + noteHeight / 2);
        var to = sight.At(note.Place.X, note.Place.Y);
        canvas.Line(from.X, from.Y, to.X, to.Y, colour, 2);
        canvas.Disc(to, 4, colour);
    }
}
