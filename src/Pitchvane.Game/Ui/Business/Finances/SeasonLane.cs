namespace Pitchvane.Game;

/// <summary>
/// How far an income has come on the way to last season's, and where it should be after so many weeks. A club's first season in
/// the books has only its own incomes to compare.
/// </summary>
internal sealed class SeasonLane : Element
{
    /// <summary>A little more than last season still finds room behind the mark.</summary>
    private const float Beyond = 1.1f;

    private readonly float reached;
    private readonly bool hasLast;

    /// <param name="most">The largest of this season's incomes, where there is no last season.</param>
    public SeasonLane(int now, int last, int most)
    {
        (hasLast, Height) = (last > 0, 20);
        reached = hasLast ? Math.Clamp(now / (float)last, 0, Beyond) : most > 0 ? (float)now / most : 0;
    }

    public static float Pace => 1 - Math.Clamp(DateManager.GetWeeksUntilEndOfSeason() / (float)weeksInYear, 0, 1);

    protected override void Paint(Canvas canvas, Rect box)
    {
        var whole = box.Width / Beyond;
        if (!hasLast)
        {
            canvas.Fill(new(0, 4, whole * reached, 12), Palette.Good);
            return;
        }
        canvas.Fill(new(0, 4, whole, 12), Colours.Track);
        canvas.Fill(new(0, 4, whole * reached, 12), reached < Pace ? Palette.Warn : Palette.Good);
        canvas.Fill(new(whole - 1, 0, 2, 20), Palette.Ink);
        canvas.Dash(Shape.Polyline(new(whole * Pace, 0), new(whole * Pace, 20)), Palette.Ink, 1.5f, 2, 3, round: false);
    }
}
