namespace Pitchvane.Game;

/// <summary>
/// The match from left to right: who was on top in every five minutes, in the cloth of his shirt, and on the line what happened.
/// The home side's part is the upper one.
/// </summary>
internal sealed class MatchTimeline(MatchNotes notes) : Element
{
    public const float Tall = 136;

    private const float edge = 24, tallestBar = 38, tag = 28, toTag = 30;
    private const int halfTime = 45;

    private static readonly Color night = Color.Hex(0x0B1714), line = Color.Hex(0x98B3A6), plain = Color.Hex(0x22362E),
        yellow = Color.Hex(0xF2C230), red = Color.Hex(0xE0402F);

    private readonly Cloth home = MatchColours.ClothOf(notes.Match._homeTeam, atHome: true),
        away = MatchColours.ClothOf(notes.Match._awayTeam, atHome: false);

    private readonly List<(int Minute, bool IsOfHome, string Name, Color? Card)> events =
    [
        .. notes.Shots.Where(x => x.End == MatchNotes.ShotEnd.Goal)
            .Select(x => (x.Minute, x.IsOfHome, x.Shooter.GetSurname(), (Color?)null))
            .Concat(notes.Cards.Select(x => (x.Minute, x.IsOfHome, x.Player.GetSurname(), (Color?)(x.IsRed ? red : yellow))))
            .OrderBy(x => x.Minute),
    ];

    /// <summary>How far the match has been told.</summary>
    public float Minute { get; set => SetLook(ref field, value); }

    public int Last => Math.Max(90, notes.Pressure.Count * MatchNotes.Span);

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
        float[] free = [0, 0];
        foreach (var happened in events.Where(x => x.Minute <= Minute))
            PaintEvent(canvas, box, happened, edge + happened.Minute * step, free);
    }

    /// <param name="free">How far to the right there are tags above and below the line.</param>
    private static void PaintEvent(
        Canvas canvas, Rect box, (int Minute, bool IsOfHome, string Name, Color? Card) happened, float x, float[] free)
    {
        var (isGoal, middle, side) = (happened.Card is null, box.Height / 2, happened.IsOfHome ? 0 : 1);
        canvas.Fill(new(x - 1, happened.IsOfHome ? middle - toTag : middle, 2, toTag), isGoal ? Palette.Lime : Palette.NightText);
        var name = TextBlock.Set(happened.Name, Font.Bold14);
        var width = name.Width + 62;
        var left = Math.Min(Math.Max(x - 14, free[side]), box.Width - width - 4);
        free[side] = left + width + 4;
        var plate = new Rect(left, happened.IsOfHome ? middle - toTag - tag + 4 : middle + toTag - 4, width, tag);
        var words = isGoal ? Palette.Ink : Color.White;
        canvas.Fill(plate, isGoal ? Palette.Lime : plain, 3);
        if (happened.Card is { } card) canvas.Fill(new(plate.X + 10, plate.Y + 7, 11, 15), card, 2);
        else canvas.Draw(Picture.Icon("goal"), new(plate.X + 7, plate.Y + 5, 18, 18), words);
        canvas.Write($"{happened.Minute}", plate with { X = plate.X + 31, Y = plate.Y + 4, Height = 20 }, Font.Head17.Counting, words);
        canvas.Write(name, plate with { X = plate.X + 54, Y = plate.Y + 5, Height = 18 }, words);
    }
}
