namespace Pitchvane.Game;

public sealed partial class DiaryPanel
{
    private const int daysInWeek = 7;

    private readonly List<DiaryPanelEntry> cells = [];
    private Page page = null!;
    private Text clubPays = null!, userPays = null!;
    private Row costs = null!;
    private Button confirm = null!, clearAll = null!, training = null!, next = null!;
    private Element month = null!, day = null!;

    protected override Element Layout()
    {
        costs = new Row(gap: 24, padding: new Sides(Right: 14))
        {
            Cost("UI_ClubPays", clubPays = new Text(Font.Head22, align: TextAlign.Right)),
            Cost("UI_YouPay", userPays = new Text(Font.Head22, align: TextAlign.Right), new Icon("coin", 18)),
        };
        clearAll = Ui.IsUpright
            ? new Button("", OnClearAll, icon: "delete").Tip(Texts.Get("UI_ClearAll"))
            : new Button("UI_ClearAll", OnClearAll);
        confirm = new Button("UI_ConfirmMonth", OnConfirm, ButtonStyle.Strong);
        training = new Button("Training", PanelManager.Show<TrainingSchedulePanel>, icon: "training-cone");
        next = new Button("", () => SetDiaryMonth(next: true), iconAfter: "chevron-right");
        month = new Column(grow: 1);
        day = new Card(padding: 0, gap: 0, width: Ui.IsUpright ? Length.Auto : 336);
        return page = new Page("UI_Diary", GoToLastPanel, actions: [costs, clearAll, confirm, training, next])
        {
            month.Least(height: Ui.IsUpright ? 700 : 560), day.Least(height: 440),
        };
    }

    protected override void Fill()
    {
        var isPlanning = plan is { IsReadOnly: false };
        costs.Visible = clearAll.Visible = confirm.Visible = isPlanning;
        training.Visible = plan is { IsReadOnly: true };
        next.Visible = training.Visible && MonthPlan.IsNextMonthOpen;
        next.Caption = Phrase.Plain(Locale.MonthAndYear(DateManager.gameDate.AddMonths(1)));
        page.Band.Note.Value = isPlanning ? Ui.IsUpright ? "" : Texts.Get("UI_MonthAhead") : Texts.Get("CalText");
        if (plan is null)
        {
            page.Band.Title = "UI_Diary";
            month.Replace([new Label("UI_NoSquadWithoutClub", Font.Text17, lines: 0)]);
            day.Clear();
            return;
        }
        page.Band.Title = Phrase.Plain(Locale.MonthAndYear(plan.Start));
        (clubPays.Value, userPays.Value) = (Money(plan.ClubCost), Locale.Number(plan.CoinCost));
        confirm.Enabled = CanConfirm;
        confirm.Tip = CanConfirm ? "" : Texts.Get(plan.CanPlayerProceed ? "UI_NotEnoughCoins" : "UI_ArrangeThreeFriendlies");
        ShowMonth(plan);
        ShowDay();
    }

    private static Column Cost(Phrase who, Text amount, Icon? icon = null) => new()
    {
        new Row(gap: 6, justify: Justify.End) { icon, amount }, new Label(who, Font.Text14, align: TextAlign.Right),
    };

    private void ShowMonth(MonthPlan plan)
    {
        var following = plan.GetFollowingDays();
        cells.Clear();
        for (var i = 0; i < plan.Days.Count; i++) cells.Add(new(plan.Start.AddDays(i), plan.Days[i], isOfMonth: true, OnSelectEntry));
        for (var day = plan.Start.AddMonths(1); DiaryWeek.WeekdayOf(day) > 0 && day.Day <= following.Count; day = day.AddDays(1))
            cells.Add(new(day, following[day.Day - 1], isOfMonth: false, null));
        var weeks = new Column(grow: 1);
        foreach (var week in Enumerable.Repeat<DiaryPanelEntry?>(null, DiaryWeek.WeekdayOf(plan.Start)).Concat(cells).Chunk(daysInWeek))
            weeks.Add(new DiaryWeek([.. week], plan, OnSelectEntry, OnMoveEvent, OnRemoveEvent));
        month.Replace([DiaryWeek.Head(plan.Start), weeks]);
    }

    private void ShowDay()
    {
        foreach (var cell in cells) cell.IsChosen = cell.Date == chosen;
        if (plan is null) return;
        var boosts = plan.IsReadOnly && chosen == DateManager.gameDate.Date ? Boosts.GetOffers() : [];
        var offers = DiaryDay.Offers(plan, chosen, boosts, OnAddEvent, OnRemoveEvent, OnEditFriendly);
        var entry = plan.On(chosen);
        var hasCoach = DiaryDay.HasRoomForCoach(entry, offers.Children.Count);
        day.Replace([DiaryDay.Head(chosen, entry, hasCoach), offers.Grow(), hasCoach ? DiaryDay.Coach(entry) : null, DiaryDay.Key()]);
    }
}
