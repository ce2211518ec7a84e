namespace Pitchvane.Game;

/// <summary>The scout's report on today's opponent: what he says, how they will stand, and what he has found out.</summary>
internal sealed class OpponentBrief : Column
{
    private readonly OpponentReport report;
    private readonly bool isVisitor;

    public OpponentBrief(Club opponent, bool isVisitor) : base(gap: 10)
    {
        (report, this.isVisitor) = (new(opponent), isVisitor);
        Show();
    }

    private void Show() => Replace(
    [
        Words().Least(height: Ui.IsLow ? 108 : 142),
        new ScoutsBoard(report, isVisitor).Grow().Least(height: Ui.IsUpright ? 420 : 120),
        new Grid([Length.Rest, Length.Rest], gap: 20, rowGap: 0)
        {
            ScoutsNotes.Of(report, Theme.Night, inLines: true).Select(Ruled),
            ScoutsNotes.Secrets(report, Theme.Night, inLines: true).Select(Ruled),
        },
        LastMatch(),
        report.IsForSale
            ? new PricedButton("UI_FullReport", report.GetFullScoutReportCost(), Purchase, icon: "scout", size: ButtonSize.Normal) : null,
    ]);

    private static Element Ruled(Element note)
    {
        note.Height = Ui.IsLow ? 22 : 27;
        note.Add(new Line().At(0, 0, 0));
        return note;
    }

    private Element Words()
    {
        var summary = new Text(report.Summary, Font.Text15, lines: 0);
        return OpponentReport.Scout is { } scout ? new SpeakingBust(scout, summary, Ui.IsLow ? 96 : 122) : new Row { summary };
    }

    private Row? LastMatch() => report.LastMatch is not { } last ? null : new Row(gap: 8)
    {
        new Label("UI_LastMatch", Font.Text14).Soft().With(x => x.Shrink = 0),
        new Text(last._homeTeam?._clubName ?? "", Font.Bold14, align: TextAlign.Right) { IsName = true, Grow = 1 },
        new ScoreText(last, Font.Head17.Counting).With(x => x.Shrink = 0),
        new Text(last._awayTeam?._clubName ?? "", Font.Bold14) { IsName = true },
    };

    private void Purchase()
    {
        if (report.Purchase()) Show();
    }
}
