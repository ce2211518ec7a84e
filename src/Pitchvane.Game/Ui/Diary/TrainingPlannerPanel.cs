namespace Pitchvane.Game;

/// <summary>The rest of the week at the training ground. Nothing counts before the plan is set.</summary>
public sealed partial class TrainingPlannerPanel : BasePanel
{
    private TrainingWeek week = new();
    private TrainingPlannerDay? chosenDay;
    private int chosenSlot;
    private bool isChoosingPlayers;

    /// <summary>The user only looks at something else, and comes back to his plan.</summary>
    private bool skipSetupOnReturn;

    protected override bool AllowBackOnEsc => !isChoosingPlayers;

    protected override void Created()
    {
        base.Created();
        HomeScreen_Panel.OnReturnHome += ClearOnReturnHome;
    }

    internal override void BringIn(bool calledByManager)
    {
        if (!skipSetupOnReturn)
        {
            week = new TrainingWeek();
            (chosenDay, chosenSlot) = (week.Days.FirstOrDefault(x => x.HasSessions), 0);
        }
        (skipSetupOnReturn, isChoosingPlayers) = (false, false);
        base.BringIn(calledByManager);
    }

    protected override void ActivePanelUpdate()
    {
        if (!isChoosingPlayers || !Keys.IsBack) return;
        Input.Clear();
        ShowPlayers(false);
    }

    private void ClearOnReturnHome() => skipSetupOnReturn = false;

    private void OnSubmit()
    {
        week.Submit();
        GoToLastPanel();
    }

    private void OnTacticalEffectiveness()
    {
        skipSetupOnReturn = true;
        PanelManager.Show<TacticalEffectivenessPanel>();
    }

    private void Choose(TrainingPlannerDay day, int slot)
    {
        (chosenDay, chosenSlot, isChoosingPlayers) = (day, slot, false);
        Refresh();
    }

    /// <summary>Whatever was chosen may be a day off now.</summary>
    private void Change(TrainingPlannerDay day, Action change)
    {
        change();
        if (day.HasSessions) chosenDay = day;
        else if (chosenDay is { HasSessions: false }) chosenDay = week.Days.FirstOrDefault(x => x.HasSessions);
        isChoosingPlayers = false;
        Refresh();
    }

    private void OnSelected(DiarySession session) => Change(chosenDay!, () => chosenDay!.ChangeSession(chosenSlot, session));

    private void ShowPlayers(bool show)
    {
        isChoosingPlayers = show;
        Refresh();
    }

    /// <summary>When everybody is in, so is whoever is fit again by then.</summary>
    private void OnSubmitPlayers(PlayerPicker picker)
    {
        chosenDay!.ChangePlayers(chosenSlot, picker.IsEverybody ? null : [.. picker.Selected.Where(x => x._pID >= 0).Select(x => x._pID)]);
        ShowPlayers(false);
    }
}
