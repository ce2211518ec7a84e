namespace Pitchvane.Game;

/// <summary>
/// The match from left to right: who was on top in every five minutes, in the cloth of his shirt, and on the line what happened.
/// The home side's part is the upper one.
/// </summary>
internal sealed class MatchTimeline(MatchNotes notes) : Element
{
    public const float Tall = 136;

    private const float edge = 24, tallestBar = 38, tag = 28, toTag = 30, between = 4;
    private const int halfTime = 45;

    private static readonly Color night = Color.Hex(0x0B1714), line = Color.Hex(0x98B3A6), plain = Color.Hex(0x22362E),
        yellow = Color.Hex(0xF2C230), red = Color.Hex(0xE0402F);

    private readonly Cloth home = MatchColours.ClothOf(notes.Match._homeTeam, atHome: true),
        away = MatchColours.ClothOf(notes.Match._awayTeam, atHome: false);

    private readonly List<Tag> tags =
    [
        .. notes.Shots.Where(x => x.End == MatchNotes.ShotEnd.Goal).Select(x => new Tag(x.Minute, x.IsOfHome, x.Shooter.GetSurname()))
            .Concat(notes.Cards.Select(x => new Tag(x.Minute, x.IsOfHome, x.Player.GetSurname(), x.IsRed ? red : yellow)))
            .OrderBy(x => x.Minute),
    ];

    /// <summary>How far the match has been told.</summary>
    public float Minute { get; set => SetLook(ref field, value); }

    public int Last => Math.Max(90, notes.Pressure.Count * MatchNotes.Span);

    /// <summary>A goal, or a card.</summary>
    private sealed record Tag(int Minute, bool IsOfHome, string Name, Color? Card = null)
    {
        public TextBlock Time { get; } = TextBlock.Set($"{Minute}", Font.Head17.Counting);

        public TextBlock Words { get; } = TextBlock.Set(Name, Font.Bold14);

        /// <summary>Minutes of extra time have three figures.</summary>
        public float ToName => Math.Max(54, 37 + Time.Width);

        public float Width => ToName + Words.Width + 8;

        public float Left { get; set; }
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box, night);
        var (step, middle) = ((box.Width - 2 * edge) / Last, box.Height / 2);
        var most = notes.Pressure.Select(Math.Abs).DefaultIfEmpty(1).Max();
        for (var span = 0; span < notes.Pressure.Count && span * MatchNotes.Span < Minute; span++)
        {
            var (value, x) = (notes.Pressure[span], edge + span * MatchNotes.Span * step + 2);
            var high = MathF.Sqrt(MathF.Abs(value) / Math.Max(1, most)) * tallestBar;
            if (high < 2) continue;
            canvas.Save();
            canvas.Clip(new Rect(x, value > 0 ? middle - 1 - high : middle + 2, MatchNotes.Span * step - 4, high), 1);
            (value > 0 ? home : away).Draw(canvas, new(x, value > 0 ? middle - 1 - high : middle + 2, MatchNotes.Span * step - 4, high));
            canvas.Restore();
        }
        canvas.Fill(new(edge, middle, box.Width - 2 * edge, 1), line);
        canvas.Fill(new(edge + halfTime * step, 8, 2, box.Height - 16), Theme.Night.FieldEdge);
        foreach (var side in tags.GroupBy(x => x.IsOfHome))
            foreach (var shown in FindPlaces([.. side], box.Width, step))
                if (shown.Minute <= Minute) PaintTag(canvas, middle, shown, edge + shown.Minute * step);
    }

    /// <summary>Each as near to its minute as the others allow. Where there are too many, yellow cards are left out.</summary>
    private static List<Tag> FindPlaces(List<Tag> side, float wide, float step)
    {
        while (side.Sum(x => x.Width + between) > wide - between && side.FindLastIndex(x => x.Card == yellow) is >= 0 and var last)
            side.RemoveAt(last);
        var free = between;
        foreach (var next in side)
        {
            next.Left = Math.Max(edge + next.Minute * step - 14, free);
            free = next.Left + next.Width + between;
        }
        free = wide;
        foreach (var next in side.AsEnumerable().Reverse())
        {
            next.Left = Math.Min(next.Left, free - between - next.Width);
            free = next.Left;
        }
        return side;
    }

    private static void PaintTag(Canvas canvas, float middle, Tag shown, float x)
    {
        var (isGoal, ofHome) = (shown.Card is null, shown.IsOfHome);
        canvas.Fill(new(x - 1, ofHome ? middle - toTag : middle, 2, toTag), isGoal ? Palette.Lime : Palette.NightText);
        var plate = new Rect(shown.Left, ofHome ? middle - toTag - tag + 4 : middle + toTag - 4, shown.Width, tag);
        var words = isGoal ? Palette.Ink : Color.White;
        canvas.Fill(plate, isGoal ? Palette.Lime : plain, 3);
        if (shown.Card is { } card) canvas.Fill(new(plate.X + 10, plate.Y + 7, 11, 15), card, 2);
        else canvas.Draw(Picture.Icon("goal"), new(plate.X + 7, plate.Y + 5, 18, 18), words);
        canvas.Write(shown.Time, plate with { X = plate.X + 31, Y = plate.Y + 4, Height = 20 }, words);
        canvas.Write(shown.Words, plate with { X = plate.X + shown.ToName, Y = plate.Y + 5, Height = 18 }, words);
    }
}
