namespace Pitchvane.Game;

/// <summary>Seven days side by side; whatever lasts for several of them lies across, and can be dragged to another day.</summary>
public sealed class DiaryWeek : Layers
{
    private const int daysInWeek = 7, roomToRemove = 1300;

    private static readonly Color abroad = Color.Hex(0xDCE5EA), gold = Color.Hex(0xF3C13A);

    private readonly MonthPlan plan;
    private readonly Action<DateTime> chosen, removed;
    private readonly Action<DateTime, DateTime> moved;

    /// <param name="days">From Monday to Sunday; null before the month's first day.</param>
    /// <param name="chosen">A day was pressed.</param>
    /// <param name="moved">What begins on the first day was dragged to the second.</param>
    /// <param name="removed">What begins on that day is not to be.</param>
    public DiaryWeek(List<DiaryPanelEntry?> days, MonthPlan plan, Action<DateTime> chosen, Action<DateTime, DateTime> moved,
        Action<DateTime> removed) : base(grow: 1)
    {
        (this.plan, this.chosen, this.moved, this.removed) = (plan, chosen, moved, removed);
        (MinHeight, Basis) = (Ui.IsUpright ? 112 : 84, 0);
        Add(new Row(align: Align.Stretch) { days.Select(x => Cell(x).Width(DaysWide(1))) });
        for (var i = 0; i < days.Count; i++)
        {
            if (days[i] is not { } day) continue;
            var before = i > 0 ? days[i - 1] : null;
            if (IsBreak(day) && !IsBreak(before))
                Add(Break(days.Skip(i).TakeWhile(IsBreak).Count()).At(left: DaysWide(i), top: Ui.IsLow ? 30 : 33));
            var activity = day.Entry.Away;
            var begins = day.Entry.todaysEvent != DiaryEvent.none;
            if (activity == DiaryEvent.none || (before is not null && !begins)) continue;
            var length = 1 + days.Skip(i + 1).TakeWhile(x => x?.Entry is { todaysEvent: DiaryEvent.none } entry && entry.Away == activity)
                .Count();
            Add(Event(day, length, begins && !plan.IsReadOnly).At(left: DaysWide(i), bottom: Ui.IsLow ? 4 : 10));
        }
    }

    public static Row Head(DateTime month)
    {
        var monday = month.AddDays(-WeekdayOf(month));
        return new Row(height: 26)
        {
            Enumerable.Range(0, daysInWeek).Select(x => Weekday(monday.AddDays(x)).Width(DaysWide(1)).Padding((0, 10))),
        };
    }

    /// <summary>0 for a Monday.</summary>
    public static int WeekdayOf(DateTime date) => ((int)date.DayOfWeek + daysInWeek - 1) % daysInWeek;

    private static Length DaysWide(int days) => Length.Part((float)days / daysInWeek);

    private static Text Weekday(DateTime day) =>
        new Text(Ui.IsUpright ? Locale.ShortWeekday(day) : Locale.Weekday(day), Font.Bold12).Soft();

    /// <summary>In the lower leagues the matches go on.</summary>
    private static bool IsBreak(DiaryPanelEntry? day) =>
        day is { Entry.todaysEvent: not (DiaryEvent.match or DiaryEvent.friendly) } && CompetitionManager.IsInternationalBreak(day.Date);

    private static Row Break(int days) =>
        new Row(padding: (0, 10), height: 20, fill: abroad)
        {
            days == 1 && Ui.IsUpright ? null : new Label("UI_InternationalBreak", Font.Bold12, Color.Hex(0x3E5A73)),
        }.Width(DaysWide(days));

    private Element Cell(DiaryPanelEntry? day) => day is null ? new Element()
        : plan.IsReadOnly || !day.IsOfMonth ? day
        : new DropZone(x => x is DateTime from && plan.CanMove(from, day.Date), x => moved((DateTime)x, day.Date)) { day.Grow() };

    private Layers Event(DiaryPanelEntry day, int days, bool canMove)
    {
        var banner = Banner(day.Entry.Away, days == 1, canMove && days > 1 ? plan.GetCoinCost(day.Entry) : 0);
        var canRemove = canMove && (days > 1 || Ui.Size.X >= roomToRemove); // else only its name fits, and the day itself removes it
        if (canRemove) banner.Padding = banner.Padding with { Right = 44 };
        var tile = new Tile(() => chosen(day.Date), padding: (0, 5)) { banner.Grow() };
        if (canMove) (tile.Drags, tile.DragPicture) = (() => day.Date, () => Banner(day.Entry.Away, isNarrow: false, 0));
        return new Layers
        {
            tile,
            !canRemove ? null : new Button("", () => removed(day.Date), ButtonStyle.Quiet, "close", ButtonSize.Small)
                .In(Theme.On(gold)).Tip(Texts.Get("UI_Remove")).At(right: 8, top: Ui.IsLow ? 1 : 6),
        }.Width(DaysWide(days));
    }

    private static Row Banner(DiaryEvent activity, bool isNarrow, int coins) =>
        new Row(gap: 10, padding: (Ui.IsLow ? 2 : 6, isNarrow ? 6 : 10), fill: gold)
    {
        isNarrow ? null : new Icon(DiaryDay.IconOf(activity), 24, Palette.Ink),
        new Text(DiaryManager.GetEventStr(activity), isNarrow ? Font.Bold12 : Font.Bold15, Palette.Ink,
            lines: !isNarrow ? 1 : Ui.IsLow ? 2 : 3)
        { IsName = true }.Grow(),
        coins == 0 ? null : new Row(gap: 4) { new Icon("coin", 16, Palette.Ink), new Text(Locale.Number(coins), Font.Bold14, Palette.Ink) },
    }.Corner(4).Least(height: Ui.IsLow ? 34 : 44);
}
