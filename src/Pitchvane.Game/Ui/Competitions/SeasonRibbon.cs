namespace Pitchvane.Game;

/// <summary>A club's season along a pitch: wins stand above the line, defeats hang below, and what is to come waits on it.</summary>
public sealed class SeasonRibbon : Element
{
    private const float edge = 16, tallestGoal = 22, widestStep = 27, badgeSize = 20, months = 28, score = 18;
    private const int tallest = 4;

    private static readonly Color stripe = Color.Hex(0x15382B), chalk = Color.White.Fade(0.3f);

    private readonly Club club;
    private readonly List<Fixture> season;

    /// <summary>How far a goal's difference reaches from the line.</summary>
    private float goal;

    public SeasonRibbon(Club club, List<Fixture> season)
    {
        (this.club, this.season) = (club, season);
        (Height, Clips, Corner, Theme) = (288, true, 4, Theme.Night);
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box, Palette.PitchDeep, Corner);
        if (season.Count == 0) return;
        var step = Math.Min(widestStep, (box.Width - 2 * edge) / season.Count);
        var middle = (box.Height - months) / 2;
        goal = Math.Min(tallestGoal, (middle - badgeSize - 8) / tallest);
        PaintMonths(canvas, box, step);
        canvas.Line(0, middle, box.Width, middle, chalk, 2);
        for (var i = 0; i < season.Count; i++) PaintMatch(canvas, season[i], edge + step * i, step, middle);
        PaintToday(canvas, box, step);
    }

    private void PaintMonths(Canvas canvas, Rect box, float step)
    {
        for (int first = 0, count = 0; first < season.Count; first += count)
        {
            var month = season[first]._matchDate.Month;
            count = season.Skip(first).TakeWhile(x => x._matchDate.Month == month).Count();
            var left = first == 0 ? 0 : edge + step * first;
            var right = first + count == season.Count ? box.Width : edge + step * (first + count);
            if (month % 2 == 0) canvas.Fill(new(left, 0, right - left, box.Height), stripe);
            if (count * step > 30)
                canvas.Write(Locale.Month(month)[..Math.Min(3, Locale.Month(month).Length)],
                    new(Math.Max(left, edge) + 4, box.Height - 32, count * step, 24), Font.Head17, Theme!.Soft);
        }
    }

    private void PaintMatch(Canvas canvas, Fixture match, float x, float step, float middle)
    {
        var opponent = match.GetOpponentOf(club);
        var badge = new Rect(x + (step - badgeSize) / 2, middle - badgeSize / 2, badgeSize, badgeSize);
        if (match._played)
        {
            var outcome = MatchOutcome.Of(match, club);
            var size = outcome == 0 ? 8 : goal * Math.Clamp(Math.Abs(match.HomeGoals - match.AwayGoals), 1, tallest);
            var bar = new Rect(x + 1, outcome < 0 ? middle : middle - size, step - 2, size);
            canvas.Fill(bar, MatchOutcome.Colour(outcome));
            if (outcome != 0 && step >= 22)
            {
                var place = new Rect(x, outcome < 0 ? middle : middle - score, step, score);
                canvas.Write(Scoreline.OfPlay(match, club), place, Font.Bold12, Color.White, TextAlign.Centre);
            }
            badge = badge with { Y = outcome < 0 ? bar.Bottom + 4 : bar.Y - badgeSize - 4 };
        }
        ClubBadge.Draw(canvas, badge, opponent);
    }

    private void PaintToday(Canvas canvas, Rect box, float step)
    {
        var x = edge + step * season.Count(x => x._played);
        canvas.Line(x, 0, x, box.Height, Palette.Lime, 2);
        var words = TextBlock.Set(Texts.Get("UI_Today"), Font.Caption);
        var plate = new Rect(Math.Min(x, box.Width - words.Width - 16), 0, words.Width + 16, 22);
        canvas.Fill(plate, Palette.Lime);
        canvas.Write(words, plate, Palette.Ink, TextAlign.Centre);
    }
}
