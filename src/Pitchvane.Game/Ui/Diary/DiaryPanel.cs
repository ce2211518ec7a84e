namespace Pitchvane.Game;

/// <summary>
/// The club's diary, a month on a page. The month that runs is fixed, but for something good that can begin today; the next one
/// is planned here, and paid for when it is confirmed.
/// </summary>
public sealed partial class DiaryPanel : BasePanel
{
    private MonthPlan? plan;
    private DateTime chosen;
    private bool isNextMonth;

    private bool CanConfirm => plan is { CanPlayerProceed: true, CoinCost: var price } && DataManager.CurrentUser!.CanAfford(price);

    /// <summary>The month that runs, or the next one to be planned; somebody may ask for it while the diary lies open.</summary>
    public void SetDiaryMonth(bool next)
    {
        isNextMonth = next;
        if (!IsShown) return;
        OpenMonth();
        Fill();
    }

    internal override void BringIn(bool calledByManager)
    {
        OpenMonth();
        base.BringIn(calledByManager);
    }

    /// <summary>What was not confirmed is forgotten, and the month is planned only when somebody asks for it.</summary>
    internal override void Dismiss(bool calledByManager)
    {
        plan?.Discard();
        (plan, isNextMonth) = (null, false);
        base.Dismiss(calledByManager);
    }

    private void OpenMonth()
    {
        plan?.Discard();
        plan = MyClub is null ? null : isNextMonth ? MonthPlan.OfNextMonth() : MonthPlan.OfThisMonth();
        chosen = isNextMonth && plan is not null ? plan.Start : DateManager.gameDate.Date;
    }

    private void OnSelectEntry(DateTime date)
    {
        chosen = date;
        ShowDay();
    }

    private void OnConfirm()
    {
        if (!plan!.Confirm()) return;
        plan = null;
        GoToLastPanel();
    }

    private void OnClearAll() => Change(x => x.ClearAll());

    private void OnAddEvent(DiaryEvent activity)
    {
        if (activity == DiaryEvent.friendly) OnEditFriendly();
        else if (!plan!.IsReadOnly) Change(x => x.SetEvent(chosen, activity));
        else if (Boosts.Buy(activity)) PanelManager.Show<HomeScreen_Panel>();
        else PanelManager.ShowNotification(Texts.Get("UI_NotEnoughCoins"), "", false);
    }

    private void OnMoveEvent(DateTime from, DateTime to) => Change(x =>
    {
        x.Move(from, to);
        chosen = to;
    });

    private void OnRemoveEvent() => OnRemoveEvent(chosen);

    private void OnRemoveEvent(DateTime date)
    {
        chosen = date;
        Change(x => x.ClearEvent(date));
    }

    private void OnEditFriendly() => PanelManager.Show<FriendlyTeamSelect>(x => x.SetGameDate(plan!, chosen, Refresh));

    private void Change(Action<MonthPlan> change)
    {
        change(plan!);
        Refresh();
    }

    /// <summary>The keyboard goes on from the day that has changed.</summary>
    private void Refresh()
    {
        Fill();
        Ui.Focus = cells.Find(x => x.IsChosen);
    }
}
