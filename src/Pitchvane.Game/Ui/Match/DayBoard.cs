namespace Pitchvane.Game;

/// <summary>The day's matches of a competition on the grass; the user's own is played in the centre circle.</summary>
internal sealed class DayBoard : Element
{
    private const float edge = 12, OwnHeight = 168, Lowest = 40, Highest = 74;

    private static readonly Color stripe = Color.Black.Fade(0.12f), chalk = Color.White.Fade(0.4f);

    private readonly bool isPlayed;
    private readonly List<Fixture> others;
    private readonly float rowHeight;

    /// <summary>Above the user's match; none where the list is too long to be seen at once.</summary>
    private readonly int rowsAtTop;

    /// <param name="isPlayed">Scores are told; before the match nobody knows them.</param>
    public DayBoard(Fixture ours, bool isPlayed)
    {
        this.isPlayed = isPlayed;
        (Clips, Corner, Background, Grow) = (true, 4, Color.Hex(0x216A49), 1);
        others = Others(ours);
        var room = (!Ui.IsUpright ? Ui.Size.Y - 200 : isPlayed ? Ui.Size.Y / 2 - 100 : Ui.Size.Y * 0.56f) - OwnHeight;
        rowHeight = Math.Clamp(room / Math.Max(1, others.Count), Lowest, Highest);
        var fits = rowHeight * others.Count <= room;
        rowsAtTop = fits ? others.Count / 2 : 0;
        Add(new ScrollArea
        {
            others.Take(rowsAtTop).Select(Line), Own(ours), others.Skip(rowsAtTop).Select(Line),
        }.With(x => (x.Justify, x.Margin) = (Justify.Centre, fits ? default : edge + 2)));
    }

    /// <summary>Nobody else plays.</summary>
    public bool IsOnlyOurs => others.Count == 0;

    /// <summary>All friendlies of the world would be too many: those of the user's country do.</summary>
    private static List<Fixture> Others(Fixture ours)
    {
        var fixtures = FixtureManager.GetFixturesForCompetitionForDate(ours._compID ?? "", ours._matchDate);
        var country = MyClub?._countryID;
        return fixtures.FindAll(x => x != ours && x is { _homeTeam: { } home, _awayTeam: { } away }
            && (ours._fixtureType != FixtureType.Friendly || home._countryID == country || away._countryID == country));
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        var field = box.Shrink(edge);
        canvas.Frame(field, chalk, 2);
        if (rowsAtTop < 2) return;
        var top = (box.Height - OwnHeight - rowHeight * others.Count) / 2;
        var area = new Rect(field.X + field.Width * 0.06f, field.Y, field.Width * 0.88f, top + 2 * rowHeight - field.Y);
        canvas.Frame(area, chalk, 2);
        canvas.Frame(area with { Y = field.Bottom - area.Height }, chalk, 2);
    }

    private Grid Line(Fixture fixture, int index)
    {
        var font = rowHeight < 52 ? Font.Head20 : Font.Head22;
        return new([Length.Rest, 30, 96, 30, Length.Rest], gap: 12, padding: (0, 26), align: Align.Centre, height: rowHeight,
            fill: index % 2 == 0 ? stripe : null)
        {
            Name(fixture, fixture._homeTeam!, font, TextAlign.Right), new ClubBadge(fixture._homeTeam, 30),
            Score(fixture, rowHeight < 52 ? Font.Head22 : Font.Head28),
            new ClubBadge(fixture._awayTeam, 30), Name(fixture, fixture._awayTeam!, font, TextAlign.Left),
        };
    }

    private Layers Own(Fixture fixture) => new(height: OwnHeight)
    {
        new Drawing((canvas, box) =>
        {
            canvas.Disc(box.Centre, box.Height / 2 - 4, Color.Hex(0x185239));
            canvas.Ring(box.Centre, box.Height / 2 - 4, Palette.Lime, 2.5f);
        }),
        new Grid([Length.Rest, 52, 124, 52, Length.Rest], gap: 8, padding: (0, 26), align: Align.Centre)
        {
            Name(fixture, fixture._homeTeam!, Font.Head28, TextAlign.Right, 2), new ClubBadge(fixture._homeTeam, 52),
            Score(fixture, Font.Head66),
            new ClubBadge(fixture._awayTeam, 52), Name(fixture, fixture._awayTeam!, Font.Head28, TextAlign.Left, 2),
        },
    };

    private Element Score(Fixture fixture, Font font) =>
        isPlayed ? new ScoreText(fixture, font.Counting) : new Label("UI_Versus", font, align: TextAlign.Centre);

    /// <summary>Whoever has lost stands back.</summary>
    private Text Name(Fixture fixture, Club club, Font font, TextAlign align, int lines = 1) =>
        new(club._clubName, font, isPlayed && fixture.GetLoser() == club ? Theme.Night.Soft : null, align, lines) { IsName = true };
}
