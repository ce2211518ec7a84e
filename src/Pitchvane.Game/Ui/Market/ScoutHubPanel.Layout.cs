using static Pitchvane.Game.PlayerScoutReport.PlayerScoutReportType;

namespace Pitchvane.Game;

public sealed partial class ScoutHubPanel
{
    private const int fortnight = 14;
    private const float dayWidth = 92;

    private static readonly StaffType[] posts = [StaffType.HeadScout, StaffType.OverseasScout, StaffType.YouthScout];

    private Page page = null!;
    private Element scouts = null!;
    private ScrollArea calendar = null!;
    private Row days = null!;
    private EmptyNote nobody = null!;

    protected override Element Layout()
    {
        scouts = Ui.IsUpright ? new Column(gap: 16) : new Row(gap: 16, align: Align.Stretch, grow: 1);
        page = new Page("UI_Scouting", GoToLastPanel);
        page.Add(new Column(gap: 16, grow: 1)
        {
            scouts,
            new Card(padding: 0, gap: 0, grow: 1)
            {
                new Row(gap: 22, padding: (12, 18), fill: Palette.SheetAlt)
                {
                    new Label("UI_ReportsOnTheWay", Font.Head22).Grow(),
                    new Row(gap: 6) { ScoutedPlayerEntry.IconOf(ScoutReport), new Label("UI_ScoutReport", Font.Text14).Soft() },
                    new Row(gap: 6) { ScoutedPlayerEntry.IconOf(PotentialReport), new Label("PotentialReport", Font.Text14).Soft() },
                },
                new Line(),
                (nobody = new EmptyNote(EmptyScenes.Lookout, "UI_NobodyWatched",
                    way: EmptyNote.To(Destination.TransferMarket, "UI_Market"))),
                (calendar = new ScrollArea(across: true) { (days = new Row(align: Align.Stretch, grow: 1)) }),
            }.Least(height: Ui.IsLow ? 206 : 260),
        });
        return page;
    }

    private void UpdateScoutSearches()
    {
        SearchDisplay[] displays = [.. posts.Select(x => new SearchDisplay(x, UpdateScoutSearches))];
        var busy = displays.Count(x => x.IsSearching);
        var employed = posts.Count(x => Staff.IsReal(MyClub?.GetStaffMember(x)));
        page.Band.Note.Value = employed == 0 ? "" : Texts.Get("UI_ScoutsOnTheRoad", busy, employed);
        scouts.Replace(displays.OrderByDescending(x => x.IsSearching));
    }

    private void PopulatePlayersList()
    {
        var reports = FindReportsOnTheWay();
        (nobody.Visible, calendar.Visible) = (reports.Count == 0, reports.Count > 0);
        var last = Math.Max(fortnight, reports.Select(x => x.Key).DefaultIfEmpty().Max());
        days.Replace(Enumerable.Range(1, last).Select(x => Day(DateManager.gameDate.AddDays(x), reports[x])));
    }

    private static Column Day(DateTime date, IEnumerable<(Player Player, PlayerScoutReport.PlayerScoutReportType Report)> due)
    {
        var isWeekend = date.DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday;
        return new Column(grow: 1, fill: isWeekend ? Palette.SheetAlt : null)
        {
            new Text($"{Locale.ShortWeekday(date)} {date.Day}", Font.Text14, align: TextAlign.Centre).Soft().Padding((7, 0)),
            new ScrollArea { due.Select(x => new ScoutedPlayerEntry(x.Player, x.Report)) },
        }.Least(dayWidth);
    }
}
