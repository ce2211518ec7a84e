using System.Numerics;
using static Pitchvane.Game.MatchNotes;

namespace Pitchvane.Game;

/// <summary>
/// Every shot of a match on its way to the same goal, from where it was taken: goals in lime, with who scored them. They fly one
/// after the other as the time line passes their minutes.
/// </summary>
internal sealed class ShotsOnGoal : Layers
{
    private const float goalLine = 52.4f, postsApart = 5.4f, barHeight = 3, clear = 2.4f;

    private static readonly GroundCamera behindTheAttack = GroundCamera.AlongPitch(25, 41, 43, 0.02f, ahead: 40);

    private static readonly Color night = Color.Hex(0x0B1714), shade = Color.Hex(0x06241A).Fade(0.4f);

    private readonly MatchNotes notes;
    private readonly Drawing flights;
    private readonly Color homeColour = ColourOf(MatchKits.Home), awayColour = ColourOf(MatchKits.Away);
    private float minute;

    public ShotsOnGoal(MatchNotes notes) : base(grow: 1)
    {
        (this.notes, Clips) = (notes, true);
        var ground = new GroundScene(behindTheAttack);
        ground.Show(GroundDay.AtKickOff(notes.Match));
        Add([ground, flights = new Drawing(PaintShots), Legend().At(left: 16, bottom: 14)]);
    }

    public float Minute
    {
        set
        {
            minute = value;
            flights.Repaint();
        }
    }

    /// <summary>Of the shirt, as much lighter as it takes to see it on the grass.</summary>
    private static Color ColourOf(MatchKit kit)
    {
        var colour = kit.color1;
        for (var i = 0; i < 8 && colour.Contrast(Palette.Pitch) < clear; i++) colour = Color.Lerp(colour, Color.White, 0.14f);
        return colour;
    }

    private static Row Legend()
    {
        return new Row(gap: 18, padding: (0, 14), height: 32, fill: night)
        {
            Item("UI_ShotGoal", Palette.Lime, 5, isDotted: false), Item("UI_ShotHeld", Color.White, 2.5f, isDotted: false),
            Item("UI_ShotWide", Color.White, 2.5f, isDotted: true),
        }.Corner(4);

        static Row Item(Phrase words, Color colour, float width, bool isDotted) => new(gap: 7)
        {
            new Drawing((canvas, _) => Draw(canvas, [new(2, 12), new(9, 4), new(15, 2), new(21, 4), new(28, 12)], colour, width, isDotted))
                .Size(30, 14),
            new Label(words, Font.Text14),
        };
    }

    private static void Draw(Canvas canvas, ReadOnlySpan<Vector2> way, Color colour, float width, bool isDotted)
    {
        if (isDotted) canvas.Dash(Shape.Polyline(way), colour, width, 2, 7);
        else canvas.StrokeShape(Shape.Polyline(way), colour, width);
    }

    /// <summary>Goals lie above all others.</summary>
    private void PaintShots(Canvas canvas, Rect box)
    {
        var sight = behindTheAttack.Sight(box.Width, box.Height);
        Vector2[] goal = [Post(-1, 0), Post(-1, barHeight), Post(1, barHeight), Post(1, 0)];
        canvas.StrokeShape(Shape.Polyline(goal), Color.White, 6);
        var shown = notes.Shots.Where(x => x.Minute <= minute).ToLookup(x => x.End == ShotEnd.Goal);
        foreach (var shot in shown[false].Concat(shown[true])) PaintShot(canvas, sight, shot);
        List<Rect> names = [];
        foreach (var shot in shown[true]) names.Add(PaintName(canvas, box.Height, FeetOf(sight, shot), shot, names));

        Vector2 Post(int side, float above) => sight.At(goalLine, side * postsApart, above);
    }

    private void PaintShot(Canvas canvas, PitchSight sight, Shot shot)
    {
        var (isGoal, own) = (shot.End == ShotEnd.Goal, shot.IsOfHome ? homeColour : awayColour);
        var (ahead, right) = PitchSight.PlaceOf(shot.From);
        var (from, to) = (new Vector3(ahead, right, 0), EndOf(shot));
        var lift = new Vector3(0, 0, 3 + (goalLine - ahead) * 0.22f);
        var way = sight.Way(from, (from + to) / 2 + lift, to);
        if (isGoal)
        {
            canvas.StrokeShape(Shape.Polyline(way[0], sight.At(to.X, to.Y)), shade, 6);
            canvas.StrokeShape(Shape.Polyline(way), night, 10);
        }
        Draw(canvas, way, isGoal ? Palette.Lime : own, isGoal ? 6 : 2.5f, isDotted: shot.End == ShotEnd.Wide);
        var feet = Rect.Around(way[0], isGoal ? 26 : 16, isGoal ? 14 : 9);
        canvas.Ellipse(feet, night);
        canvas.Ellipse(feet.Shrink(2), own);
        PaintEnd(canvas, way[^1], shot.End, own);
    }

    private static void PaintEnd(Canvas canvas, Vector2 at, ShotEnd end, Color own)
    {
        if (end == ShotEnd.Wide)
        {
            canvas.Line(at.X - 4, at.Y - 4, at.X + 4, at.Y + 4, own, 2.5f);
            canvas.Line(at.X - 4, at.Y + 4, at.X + 4, at.Y - 4, own, 2.5f);
            return;
        }
        var (radius, rim) = end == ShotEnd.Goal ? (8, Color.White) : (4.5f, night);
        canvas.Disc(at, radius, rim);
        if (end == ShotEnd.Goal) canvas.Disc(at, 2.8f, Palette.Ink);
        else canvas.Ring(at, radius, own, 2.5f);
    }

    private static Vector2 FeetOf(PitchSight sight, Shot shot)
    {
        var (ahead, right) = PitchSight.PlaceOf(shot.From);
        return sight.At(ahead, right);
    }

    /// <summary>Below his feet, and below the names that are there already, or above them where the picture ends.</summary>
    private static Rect PaintName(Canvas canvas, float high, Vector2 feet, Shot shot, List<Rect> others)
    {
        var (name, minute) = (TextBlock.Set(shot.Shooter.GetSurname(), Font.Bold17), TextBlock.Set($"{shot.Minute}", Font.Head20.Counting));
        var toName = Math.Max(38, 19 + minute.Width);
        var first = Rect.Around(new(feet.X, Math.Min(feet.Y + 31, high - 19)), toName + name.Width + 12, 30);
        var steps = Enumerable.Range(0, (int)high / 4);
        var plate = steps.Select(x => first.Move(0, 4 * x)).TakeWhile(x => x.Bottom < high)
            .Concat(steps.Select(x => first.Move(0, -4 * x))).FirstOrDefault(x => !others.Exists(x.Touches), first);
        canvas.Fill(plate, night, 3);
        canvas.Write(minute, plate with { X = plate.X + 10, Y = plate.Y + 4, Height = 22 }, Palette.Lime);
        canvas.Write(name, plate with { X = plate.X + toName, Y = plate.Y + 4, Height = 22 }, Color.White);
        return plate;
    }

    /// <summary>Nobody has noted where exactly it went; it goes somewhere else every time, and stays there.</summary>
    private static Vector3 EndOf(Shot shot)
    {
        var scatter = new Scatter(shot.Minute * 31 + shot.Shooter._pID % 97);
        var (across, high) = (scatter.Next() * 2 - 1, scatter.Next());
        return shot.End switch
        {
            ShotEnd.Goal => new(goalLine, across * (postsApart - 1), 0.4f + high * (barHeight - 0.6f)),
            ShotEnd.Held => new(goalLine - 2, across * (postsApart - 1.5f), 0.4f + high * 2),
            _ => new(goalLine + 2, MathF.CopySign(postsApart + 2 + MathF.Abs(across) * 7, across), 1 + high * 5),
        };
    }
}
