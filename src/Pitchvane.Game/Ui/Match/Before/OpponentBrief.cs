using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The scout's report on today's opponent, as short as a team sheet has room for.</summary>
internal sealed class OpponentBrief : Card
{
    private readonly OpponentReport report;

    public OpponentBrief(Club opponent) : base(padding: 0, gap: 0)
    {
        report = new(opponent);
        Show();
    }

    private void Show() => Replace(
    [
        Words(),
        new Line(),
        new ScrollArea(gap: 12, padding: (14, 16), grow: Ui.IsUpright ? 0 : 1)
        {
            new Row(gap: 16, align: Align.Stretch)
            {
                new Sketch(report).Size(Ui.Size.X < 1400 ? 126 : 178, Ui.Size.Y < 820 ? 236 : 270),
                new Column(grow: 1, justify: Justify.Between)
                {
                    ScoutsNotes.Of(report, Theme.Night, inLines: true), ScoutsNotes.Secrets(report, Theme.Night, inLines: true),
                },
            },
            LastMatch(), Men(),
        },
        report.GetFullScoutReportCost() is > 0 and var price
            ? new PricedButton("UI_FullReport", price, Purchase, size: ButtonSize.Normal).Margin(new Sides(16, 10, 16, 12)) : null,
    ]);

    private Element Words()
    {
        var summary = new Text(report.Summary, Font.Text15, lines: 0);
        return OpponentReport.Scout is { } scout ? new SpeakingBust(scout, summary, 100) : new Row(padding: (14, 16)) { summary };
    }

    private Row? LastMatch() => report.LastMatch is not { } last ? null : new Row(gap: 8)
    {
        new Label("UI_LastMatch").Soft().With(x => x.Shrink = 0),
        new Text(last._homeTeam?._clubName ?? "", Font.Bold15, align: TextAlign.Right) { IsName = true, Grow = 1 },
        new ScoreText(last, Font.Head20.Counting).With(x => x.Shrink = 0),
        new Text(last._awayTeam?._clubName ?? "", Font.Bold15) { IsName = true },
    };

    /// <summary>Whom to watch.</summary>
    private Row Men() => new(gap: 12, wraps: true)
    {
        report.Stars.Select(x => new Row(gap: 6)
        {
            PlayerInfoEntry.Face(x, 44),
            new Column(gap: 2)
            {
                new Text(x.GetSurname(), Font.Bold15),
                new Row(gap: 5)
                {
                    PlayerInfoEntry.PositionPlate(x._position, 32, 18), new RatingColour(x.GetRoundedOverallRating(), Font.Head15, 26, 18),
                },
            },
        }),
    };

    private void Purchase()
    {
        if (report.Purchase()) Show();
    }

    /// <summary>Where they stand, and which way they come.</summary>
    private sealed class Sketch(OpponentReport report) : PitchView
    {
        protected override void PaintOver(Canvas canvas, Rect box)
        {
            var shirt = Utils.HexToColor(report.Opponent._color1);
            foreach (var place in FormationPitch.PlacesOf(report.Formation))
            {
                var at = new Vector2(place.X * box.Width, place.Y * box.Height);
                canvas.Disc(at, 8, Color.White);
                canvas.Disc(at, 6, shirt);
            }
            if (report.Attack is ExploitTactic.LeftSide or ExploitTactic.BothSides) PaintArrow(canvas, box, 0.06f);
            if (report.Attack is ExploitTactic.RightSide or ExploitTactic.BothSides) PaintArrow(canvas, box, 0.94f);
            if (report.Attack == ExploitTactic.Centrally) PaintArrow(canvas, box, 0.5f);
        }

        private static void PaintArrow(Canvas canvas, Rect box, float across)
        {
            var (x, top, foot) = (box.Width * across, box.Height * 0.16f, box.Height * 0.46f);
            canvas.Fill(new(x - 2, top + 8, 4, foot - top - 8), Palette.Lime);
            canvas.FillShape(Shape.Polygon(new(x, top), new(x + 9, top + 16), new(x - 9, top + 16)), Palette.Lime);
        }
    }
}
