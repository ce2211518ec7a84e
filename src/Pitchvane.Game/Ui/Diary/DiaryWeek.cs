namespace Pitchvane.Game;

/// <summary>Seven days side by side; whatever lasts for several of them lies across.</summary>
public sealed class DiaryWeek : Layers
{
    private const int daysInWeek = 7;

    private static readonly Color abroad = Color.Hex(0xDCE5EA);

    /// <param name="first">Where the week begins in the list; less than 0 when the month begins later in it.</param>
    public DiaryWeek(List<DiaryPanelEntry> days, int first, MonthPlan plan) : base(grow: 1)
    {
        (MinHeight, Basis) = (84, 0);
        var week = new Row(align: Align.Stretch);
        for (var i = first; i < first + daysInWeek; i++) week.Add((i < 0 || i >= days.Count ? new Element() : days[i]).Width(Length.Part(1f / daysInWeek)));
        Add(week);
        for (var i = Math.Max(first, 0); i < Math.Min(first + daysInWeek, days.Count); i++)
        {
            var (day, weekday) = (days[i], i - first);
            var left = daysInWeek - weekday;
            if (CompetitionManager.IsInternationalBreak(day.Date) && day.Entry.todaysEvent != DiaryEvent.match
                && (weekday == 0 || i == 0 || !CompetitionManager.IsInternationalBreak(days[i - 1].Date)))
                Add(Break(Enumerable.Range(0, left).TakeWhile(x => CompetitionManager.IsInternationalBreak(day.Date.AddDays(x))).Count(), weekday));
            var isFirst = day.Entry.Away == day.Entry.todaysEvent;
            if (day.Entry.Away != DiaryEvent.none && (isFirst || weekday == 0 || i == 0))
                Add(Event(day.Entry.Away, weekday, 1 + days.Skip(i + 1).Take(left - 1).TakeWhile(x => x.Entry.todaysEvent == DiaryEvent.none && x.Entry.Away == day.Entry.Away).Count(),
                    plan.IsReadOnly || !isFirst ? 0 : plan.GetCoinCost(day.Entry)));
        }
    }

    public static Row Head(DateTime month)
    {
        var monday = month.AddDays(-(((int)month.DayOfWeek + 6) % daysInWeek));
        return new Row(height: 26) { Enumerable.Range(0, daysInWeek).Select(x => Weekday(monday.AddDays(x)).Width(Length.Part(1f / daysInWeek)).Padding((0, 10))) };
    }

    private static Text Weekday(DateTime day) => new Text(Ui.IsUpright ? Locale.ShortWeekday(day) : Locale.Weekday(day), Font.Bold12).Soft();

    private static Element Break(int days, int weekday) =>
        new Row(padding: (0, 10), height: 20, fill: abroad) { new Label("UI_InternationalBreak", Font.Bold12, Color.Hex(0x3E5A73)) }
            .Width(Length.Part((float)days / daysInWeek)).At(left: Length.Part((float)weekday / daysInWeek), top: 33);

    private static Element Event(DiaryEvent activity, int weekday, int days, int coins) => new Row(padding: (0, 5))
    {
        new Row(gap: 10, padding: (6, 10), grow: 1, fill: Color.Hex(0xF3C13A))
        {
            days == 1 && Ui.Size.X < 1400 ? null : new Icon(DiaryDay.IconOf(activity), 24, Palette.Ink), new Text(DiaryManager.GetEventStr(activity), Font.Bold15, Palette.Ink, lines: days == 1 ? 2 : 1).Grow(),
            coins == 0 || days == 1 ? null : new Row(gap: 4) { new Icon("coin", 16, Palette.Ink), new Text(Locale.Number(coins), Font.Bold14, Palette.Ink) },
        }.Corner(4).Least(height: 44),
    }.Width(Length.Part((float)days / daysInWeek)).At(left: Length.Part((float)weekday / daysInWeek), bottom: 10);
}
