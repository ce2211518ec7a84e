namespace Pitchvane.Game;

/// <summary>The scout's report in a narrow column, for whoever picks his team against it.</summary>
public sealed class OpponentBrief : Card
{
    private readonly OpponentReport report;

    public OpponentBrief(Club opponent, MatchSquad? squad) : base(gap: 12)
    {
        report = new OpponentReport(opponent, squad);
        Show();
    }

    private void Show() => Replace(
    [
        new Grid([Length.Rest, Length.Rest], gap: 16, rowGap: 8) { ScoutsNotes.Of(report, Theme.Night), ScoutsNotes.Secrets(report, Theme.Night) },
        new Row(gap: 12, justify: Justify.Centre) { report.Stars.Select(x => new PlayerAdvice_Display(x)) },
        report.GetFullScoutReportCost() is > 0 and var price ? new PricedButton("UI_FullReport", price, Purchase) : null,
    ]);

    private void Purchase()
    {
        if (report.Purchase()) Show();
    }
}
