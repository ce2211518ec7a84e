namespace Pitchvane.Game;

public sealed partial class Newspaper_Panel
{
    private const float width = 780, tallest = 830, tallestUpright = 900, leastForLargeType = 800;
    private static readonly Font masthead = new(Face.SerifBold, 66, 74), lowMasthead = new(Face.SerifBold, 38, 46),
        shout = new(Face.Condensed, 38, 44, Capitals: true, Tabular: false);

    private Portrait portrait = null!, interviewManager = null!;
    private Button shareButton = null!, fold = null!;

    private static float PaperHeight => Math.Min(Ui.Size.Y - 44, Ui.IsUpright ? tallestUpright : tallest);

    private static bool IsSmall => PaperHeight < leastForLargeType;

    private static int PlacesShown => IsSmall ? 3 : 5;

    protected override Element Layout()
    {
        portrait = new Portrait { Width = default, Height = default };
        interviewManager = new Portrait(56);
        var sheet = new Sheet(isTabloid ? 1.2f : -1.5f) { isTabloid ? Tabloid() : Broadsheet() };
        sheet.Size(Math.Min(width, Ui.Size.X - 40), PaperHeight);
        return new Column(align: Align.Centre, justify: Justify.Centre) { sheet }.With(x => (x.TrapsFocus, x.FirstFocus) = (true, fold));
    }

    private IEnumerable<Element> Broadsheet() =>
    [
        new Row { TitlePageAndDate().Grow(), new Label("UI_PaperPrice", Font.Bold14) },
        new Line(color: Palette.Ink),
        new Label("UI_Broadsheet", IsSmall ? lowMasthead : masthead, align: TextAlign.Centre),
        new Column(gap: 3) { new Line(color: Palette.Ink), new Line(color: Palette.Ink) },
        Headline().Margin(new Sides(Top: IsSmall ? 4 : 12)),
        SubHeading(),
        new Row(gap: 24, align: Align.Stretch, grow: 1)
        {
            Photo().With(x => (x.Grow, x.Basis) = (1.35f, 0)),
            new Column(gap: 12)
            {
                Quote(Font.Serif17), Table(), IsSmall ? null : Interview(),
            }.With(x => (x.Grow, x.Basis, x.Clips) = (1, 0, true)),
        }.With(x => x.Basis = 0),
        new Line(color: Palette.Ink),
        Foot(),
    ];

    private IEnumerable<Element> Tabloid() =>
    [
        new Row(gap: 18, padding: (IsSmall ? 4 : 10, 16), fill: Palette.Bad)
        {
            new Label("UI_Tabloid", shout).Grow(), TitlePageAndDate(), new Label("UI_PaperPrice", Font.Bold14),
        }.In(Theme.On(Palette.Bad)),
        Headline(),
        new Row(gap: 24, align: Align.Stretch, grow: 1)
        {
            new Column(gap: 14)
            {
                SubHeading(lines: 6), new Line(color: Palette.Ink), Quote(IsSmall ? Font.Serif17 : Font.Serif22),
            }.With(x => (x.Grow, x.Basis, x.Clips) = (1, 0, true)),
            Photo().With(x => (x.Grow, x.Basis) = (1.1f, 0)),
        }.With(x => x.Basis = 0),
        new Row(gap: 24, align: Align.End)
        {
            new Column { Interview() }.With(x => (x.Grow, x.Basis) = (1, 0)),
            new Column { Table() }.With(x => (x.Grow, x.Basis) = (1.1f, 0)),
        },
        Foot(),
    ];

    private Text TitlePageAndDate() =>
        new(Texts.Get("NewspaperTitlePageAndDate", Locale.FullDateWithinSentence(page?.Date ?? DateManager.gameDate)), Font.Bold14);

    private Text Headline() => new(headline, Font.Head66, lines: 2) { IsName = true };

    private Text SubHeading(int lines = 3) => new(subHeading, IsSmall ? Font.Serif17 : Font.Serif22, lines: lines);

    /// <summary>The words that were said first catch the eye. German ends them with the mark that begins them elsewhere.</summary>
    private Text Quote(Font font)
    {
        var end = quote.IndexOfAny(['”', '“'], Math.Min(1, quote.Length)) + 1;
        return new Text(font, lines: 0) { { quote[..end], font.Bold }, quote[end..] };
    }

    private Layers Photo() => new Layers
    {
        new Drawing((canvas, box) =>
        {
            const float Stripe = 56;
            canvas.Fill(box, Palette.Pitch);
            for (var x = Stripe; x < box.Width; x += 2 * Stripe) canvas.Fill(new(x, 0, Stripe, box.Height), Color.White.Fade(0.06f));
        }),
        portrait.Margin(new Sides(Top: 12, Bottom: -12)),
    }.Clip();

    /// <summary>Around the club's own place: before the first match nobody has one.</summary>
    private Column? Table()
    {
        var club = page?.ClubInTable;
        if (club is not { _leagueInfo.played: > 0, _currentLeague: { } league }) return null;
        var clubs = league.GetLeagueTable();
        var first = Math.Clamp(clubs.IndexOf(club) - PlacesShown / 2, 0, Math.Max(clubs.Count - PlacesShown, 0));
        var table = new Grid([26, Length.Rest, 30, 30], rowGap: 4);
        for (var i = first; i < Math.Min(first + PlacesShown, clubs.Count); i++)
        {
            var (info, font) = (clubs[i]._leagueInfo, clubs[i] == club ? Font.Bold14 : Font.Text14);
            table.Add(
            [
                new Text($"{i + 1}", font), new Text(clubs[i]._clubName, font), new Text($"{info.played}", font, align: TextAlign.Right),
                new Text($"{info.points}", Font.Bold14, align: TextAlign.Right),
            ]);
        }
        return new Column(gap: 6)
        {
            new Line(color: Palette.Ink),
            new Text(CompetitionManager.GetCompetitionName(league._compID), Font.Head17),
            table,
        };
    }

    private Column? Interview() => interviewed is null ? null : new Column(gap: 8)
    {
        new Line(color: Palette.Ink),
        new Row(gap: 12)
        {
            interviewManager,
            new Column(grow: 1) { new Label("UI_PaperInside", Font.Text14), new Text(interviewed._name, Font.Head20) },
        },
    };

    private Row Foot() => new(gap: 12, justify: Justify.End)
    {
        (shareButton = new Button("SHARE HEADLINE WITH FRIENDS", Share)).Shown(Platform.Sharing.IsAvailable), new Spacer(),
        (fold = new Button("UI_FoldAway", Dismiss, ButtonStyle.Strong)),
    };

    /// <summary>It was thrown on the desk, and lies as it fell.</summary>
    private sealed class Sheet : Column
    {
        public Sheet(float turn) : base(gap: 10, padding: IsSmall ? (18, 28) : (26, 34)) => (Turn, Theme) = (turn, Theme.Paper);

        protected override float Bleed => 40;

        protected override void Paint(Canvas canvas, Rect box)
        {
            canvas.Shadow(box, corner: 0, blur: 36, opacity: 0.45f);
            canvas.Fill(box, Palette.SheetAlt);
        }
    }
}
