using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// A match that nobody has watched, from left to right: hills in the cloth of whoever was on top, and on them the men who changed
/// something, at their minute. Scorers are large and stand in a light of their own.
/// </summary>
internal sealed class MatchStory : Element
{
    private const float edge = 24, stageWide = 1440, stageHigh = 620, plates = 110, plateHigh = 42, rowHigh = 48, hillHigh = 120;
    private const float springs = 2.5f, manyGoals = 6, besideScorer = 40;

    private static readonly Color night = Color.Hex(0x07140F), line = Color.Hex(0x98B3A6), stem = Color.Hex(0x6E8C7E),
        plain = Color.Hex(0x22362E), yellow = Color.Hex(0xF2C230), red = Color.Hex(0xE0402F), warm = Color.Hex(0xF8ECB4);

    private static readonly Stance[] scoring = [Stance.Wheels, Stance.Strikes, Stance.Cheers];

    private readonly MatchRidge ridge;
    private readonly Cloth home, away;
    private readonly List<Twist> all;
    private readonly float last;
    private List<Twist> twists = [];
    private CrowdRows? crowd;
    private float unit;

    public MatchStory(MatchNotes notes)
    {
        last = Math.Max(90, notes.Pressure.Count * MatchNotes.Span) + 3;
        ridge = new(notes.Pressure, last);
        home = MatchColours.ClothOf(notes.Match._homeTeam, atHome: true);
        away = MatchColours.ClothOf(notes.Match._awayTeam, atHome: false);
        all = [.. Tell(notes)];
    }

    /// <summary>How far the match has been told.</summary>
    public float Minute { get; set => SetLook(ref field, value); }

    public float Last => last;

    /// <summary>Something that happened: who, how he is seen, and what stands on his plate.</summary>
    private sealed record Twist(int Minute, Player Who, bool IsOfHome, Stance Stance, float Size, string Result = "", Color? Card = null,
        bool IsHurt = false)
    {
        public string Name { get; } = Who.GetSurname();

        public bool IsGoal => Result.Length > 0;

        /// <summary>In points of the stage.</summary>
        public float Wide { get; } = ThirdFigure(Minute) + (Result.Length > 0 ? 92 : Card is null ? 70 : 66)
            + TextBlock.Set(Who.GetSurname(), Font.Bold17).Width;

        public float Left { get; set; }

        public int Row { get; set; }

        public Bitmap? Picture { get; set; }
    }

    protected override void Left()
    {
        crowd?.Dispose();
        foreach (var twist in all)
        {
            twist.Picture?.Dispose();
            twist.Picture = null;
        }
        (crowd, unit) = (null, 0);
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        var size = Math.Min(box.Height / stageHigh, box.Width / (Ui.IsUpright ? stageWide / 1.6f : stageWide));
        if (unit != size)
        {
            Left();
            (unit, twists) = (size, FindPlaces(box.Width / size));
        }
        canvas.Clip(box);
        var foot = box.Height - plates * unit;
        PaintStand(canvas, box, foot);
        foreach (var (from, to, isOfHome) in ridge.Hills) PaintHill(canvas, box, foot, from, Math.Min(to, Minute), isOfHome ? home : away);
        canvas.Fill(new(0, foot, box.Width, plates * unit), Palette.NightSheet);
        canvas.Fill(new(edge, foot, box.Width - 2 * edge, 2), line);
        foreach (var twist in twists.OrderBy(x => x.IsGoal))
            if (twist.Minute <= Minute && !IsBehindScorer(box, twist)) PaintMan(canvas, box, foot, twist);
        foreach (var twist in twists.Where(x => x.Minute <= Minute))
        {
            var (x, left) = (X(box, twist.Minute), twist.Left * unit);
            canvas.Line(x, foot, Math.Clamp(x, left + 4, left + twist.Wide * unit - 4), PlateTop(foot, twist),
                twist.IsGoal ? Palette.Lime : stem, 2);
        }
        foreach (var twist in twists)
            if (twist.Minute <= Minute) PaintPlate(canvas, foot, twist);
    }

    private static IEnumerable<Twist> Tell(MatchNotes notes)
    {
        var goals = notes.Shots.Where(x => x.End == MatchNotes.ShotEnd.Goal).ToList();
        for (var i = 0; i < goals.Count; i++)
        {
            var goal = goals[i];
            var scored = goals.Take(i + 1).Count(x => x.IsOfHome);
            yield return new(goal.Minute, goal.Shooter, goal.IsOfHome, scoring[i % scoring.Length],
                goals.Count >= manyGoals ? 0.24f : 0.31f, Scoreline.Write(scored, i + 1 - scored));
        }
        foreach (var card in notes.Cards)
            yield return new(card.Minute, card.Player, card.IsOfHome, card.IsRed ? Stance.Walks : Stance.Sits, 0.2f,
                Card: card.IsRed ? red : yellow);
        foreach (var injury in notes.Injuries)
            yield return new(injury.Minute, injury.Player, injury.IsOfHome, Stance.Sits, 0.2f, IsHurt: true);
        foreach (var change in notes.Changes)
            yield return new(change.Minute, change.On, change.IsOfHome, Stance.Dribbles, 0.18f);
    }

    /// <summary>
    /// Goals come first, and move aside for one another. What finds no place between them is left out with its man.
    /// </summary>
    /// <param name="wide">Of the stage, on which plates are as large in every window.</param>
    private List<Twist> FindPlaces(float wide)
    {
        var placed = new List<Twist>();
        var byWeight = all.OrderByDescending(x => x.IsGoal).ThenByDescending(x => x.Card == red || x.IsHurt)
            .ThenByDescending(x => x.Card is not null);
        foreach (var twist in byWeight.ThenBy(x => x.Minute))
        {
            var middle = edge + (wide - 2 * edge) * twist.Minute / last;
            var furthest = Math.Max(edge, wide - edge - twist.Wide);
            var wanted = Math.Clamp(middle - twist.Wide / 2, edge, furthest);
            var free = from row in Enumerable.Range(0, 2)
                       let others = placed.FindAll(x => x.Row == row)
                       from left in others.SelectMany(x => new[] { x.Left - twist.Wide - 9, x.Left + x.Wide + 9 }).Prepend(wanted)
                       where left == wanted || twist.IsGoal && left >= edge && left <= furthest
                       where others.TrueForAll(x => left >= x.Left + x.Wide + 8 || left + twist.Wide + 8 <= x.Left)
                       orderby Math.Abs(left - wanted), row
                       select (row, left);
            if (!free.Any() && !twist.IsGoal) continue;
            (twist.Row, twist.Left) = free.FirstOrDefault((0, wanted));
            placed.Add(twist);
        }
        return placed;
    }

    /// <summary>What a minute of extra time takes more than others.</summary>
    private static int ThirdFigure(int minute) => minute > 99 ? 11 : 0;

    private float X(Rect box, float minute) => edge + (box.Width - 2 * edge) * minute / last;

    /// <summary>Nobody would see his face; his plate tells of him.</summary>
    private bool IsBehindScorer(Rect box, Twist twist) => !twist.IsGoal
        && twists.Exists(x => x.IsGoal && Math.Abs(X(box, x.Minute) - X(box, twist.Minute)) < besideScorer * unit);

    private void PaintStand(Canvas canvas, Rect box, float foot)
    {
        canvas.Fill(box, night);
        crowd ??= new(MatchKits.Home, ClipTerrace.Mood.Glad, 9 * unit, dark: 0.72f);
        crowd.Paint(canvas, new(0, 60 * unit, box.Width, foot - 60 * unit), 36 * unit, time: 0.3f, hop: 1);
        foreach (var goal in twists.Where(x => x.IsGoal && x.Minute <= Minute))
        {
            var x = X(box, goal.Minute);
            canvas.FillShape(Shape.Polygon(new Vector2(x - 190 * unit, 0), new(x - 120 * unit, 0), new(x + 150 * unit, foot),
                new(x - 110 * unit, foot)), warm.Fade(0.2f));
        }
    }

    private void PaintHill(Canvas canvas, Rect box, float foot, float from, float to, Cloth cloth)
    {
        if (to <= from) return;
        List<Vector2> top = [];
        for (var minute = from; minute < to; minute += 0.5f) top.Add(At(minute));
        top.Add(At(to));
        canvas.Save();
        canvas.Clip(Shape.Polygon([new(X(box, from), foot), .. top, new(X(box, to), foot)]));
        var high = hillHigh * unit * 1.1f;
        cloth.Draw(canvas, new(X(box, from), foot - high, X(box, to) - X(box, from), high));
        canvas.Restore();
        canvas.StrokeShape(Shape.Polyline([.. top]), Color.White.Fade(0.55f), 2.5f * unit);

        Vector2 At(float minute) => new(X(box, minute), foot - hillHigh * unit * ridge.HeightAt(minute));
    }

    /// <summary>He is painted once, when his minute comes, and springs up.</summary>
    private void PaintMan(Canvas canvas, Rect box, float foot, Twist twist)
    {
        const float wide = 900, high = 1250, below = 60;
        var size = twist.Size * unit;
        twist.Picture ??= Picture.Paint(wide * size, high * size, x =>
        {
            var isKeeper = twist.Who._position == PlayingPosition.GK;
            var mood = twist.IsGoal ? Mood.Overjoyed : twist.Card is null && !twist.IsHurt ? Mood.Neutral : Mood.Worried;
            var who = Person.Of(twist.Who) with { Outfit = MatchKits.Of(twist.Who, twist.IsOfHome), Mood = mood };
            using var man = new ManAtPlay(who, isKeeper);
            man.Paint(x, new Vector2(wide / 2, high - below) * size, size, twist.Stance, shouts: twist.IsGoal);
        }, Ui.PixelScale);
        var sprung = Easing.Back(Easing.Part(Minute, twist.Minute, twist.Minute + springs));
        var feet = new Vector2(X(box, twist.Minute), foot - hillHigh * unit * ridge.HeightAt(twist.Minute) + 5 * unit);
        var top = feet.Y - (high - below) * size * sprung;
        canvas.Draw(twist.Picture, new Rect(feet.X - wide / 2 * size, top, wide * size, high * size * sprung));
    }

    private float PlateTop(float foot, Twist twist) => foot + (10 + twist.Row * rowHigh) * unit;

    private void PaintPlate(Canvas canvas, float foot, Twist twist)
    {
        canvas.Save();
        canvas.Move(twist.Left * unit, PlateTop(foot, twist));
        canvas.Scale(unit);
        var words = twist.IsGoal ? Palette.Ink : Color.White;
        canvas.Fill(new(0, 0, twist.Wide, plateHigh), twist.IsGoal ? Palette.Lime : plain, 4);
        var third = ThirdFigure(twist.Minute);
        canvas.Write($"{twist.Minute}", new(10, 8, 34 + third, 26), Font.Head22.Counting, words);
        if (twist.Card is { } card) canvas.Fill(new(40 + third, 12, 12, 17), card, 2);
        else if (twist.IsHurt) canvas.Draw(Picture.Icon("injured"), new(37 + third, 12, 18, 18), Palette.NightBad);
        else if (!twist.IsGoal) canvas.Draw(Picture.Icon("sub-on"), new(37 + third, 12, 18, 18), Theme.Night.Good);
        canvas.Write(twist.Name, new((twist.IsGoal ? 42 : 60) + third, 10, twist.Wide, 22), Font.Bold17, words);
        if (twist.IsGoal) canvas.Write(twist.Result, new(0, 8, twist.Wide - 10, 26), Font.Head22.Counting, words, TextAlign.Right);
        canvas.Restore();
    }
}
