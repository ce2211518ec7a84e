namespace Pitchvane.Game;

/// <summary>
/// A stroke for every match on the way to a title, up for a win and down for a defeat, and what came of it. Where a single match was
/// all of the way, its result.
/// </summary>
internal sealed class RoadToTitle : Row
{
    private const float widestStep = 13, stroke = 0.7f, axis = 44, wide = 340;

    private readonly List<int> goals;
    private readonly Club club;
    private readonly Drawing strokes;
    private readonly Text points = new(Font.Head66.Counting);
    private readonly bool isLeague;
    private float part;

    public RoadToTitle(Club club, string competition, bool isLeague, int pay) : base(gap: 24)
    {
        (this.club, this.isLeague) = (club, isLeague);
        var matches = FixtureManager.GetAllFixturesForClubInCompetition(club._clubID, competition).Where(x => x._played)
            .OrderBy(x => x._matchDate).ToList();
        goals = matches.ConvertAll(x => x.GetWinner() is not { } winner ? 0 : winner == club ? 1 : -1);
        strokes = new Drawing(PaintStrokes).Size(Math.Clamp(goals.Count * widestStep, 120, wide), 80);
        var isTold = Ui.Size.X >= 1400 && !Ui.IsUpright;
        Add(matches is [var only]
            ? new Text(Scoreline.WithClubs(only), Font.Head28, lines: 2).Most(width: wide)
            : new Column(gap: 6, width: isTold ? wide : Length.Auto)
            {
                strokes, isTold ? new Text(Told(), Font.Text15, lines: 2) : null,
            });
        if (isLeague) Add(new Column(align: Align.Centre) { points, new Label("UI_Points", Font.Text17).Soft() }.With(x => x.Shrink = 0));
        if (pay > 0)
            Add(new Row(gap: 8) { new Icon("coins", 28, Palette.Warn), new Text($"+{Locale.Number(pay)}", Font.Head34) }
                .With(x => x.Shrink = 0));
        GoTo(0);
    }

    public void GoTo(float part)
    {
        this.part = part;
        points.Value = $"{goals.Take(Shown).Sum(x => x switch { 1 => 3, 0 => 1, _ => 0 })}";
        strokes.Repaint();
    }

    private int Shown => (int)MathF.Round(part * goals.Count);

    private string Told()
    {
        var told = Texts.Get("UI_SeasonInResults", goals.Count(x => x > 0), goals.Count(x => x == 0), goals.Count(x => x < 0));
        if (!isLeague || club._currentLeague?.GetLeagueTable() is not [var first, var second, ..] || first != club) return told;
        var lead = first._leagueInfo.points - second._leagueInfo.points;
        return $"{told} {Texts.Get(lead > 0 ? "UI_SecondBehind" : "UI_SecondOnGoals", second._clubName, lead)}";
    }

    private void PaintStrokes(Canvas canvas, Rect box)
    {
        var step = Math.Min(widestStep, box.Width / goals.Count);
        canvas.Fill(new(0, axis, box.Width, 1.5f), Color.Hex(0x4B6B5C));
        for (var i = 0; i < Shown; i++)
        {
            var (top, height, colour) = goals[i] switch
            {
                > 0 => (axis - 40, 40f, CareerMoment.OnNight),
                0 => (axis - 10, 10, Color.Hex(0x7E9488)),
                _ => (axis, 30, Color.Hex(0xB5281E)),
            };
            canvas.Fill(new(i * step, top, step * stroke, height), colour, 1);
        }
    }
}
