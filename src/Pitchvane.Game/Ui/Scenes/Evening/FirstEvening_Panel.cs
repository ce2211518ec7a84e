namespace Pitchvane.Game;

/// <summary>
/// The first evening at a club, and later the first of every season: all that has to be settled lies on one table, each matter already
/// set to what fits. Whoever presses the button at once has chosen well.
/// </summary>
public sealed partial class FirstEvening_Panel : HubPopUp, IComesByItself
{
    private TableTalk? talk;
    private Answer? target, style;

    /// <summary>Where money is moved to: 1 for wages, -1 for players, 0 for nowhere.</summary>
    private int shift;

    public Turn Turn => Turn.Table;

    public bool IsPending => TableTalk.IsWaiting;

    /// <summary>Nobody leaves before he has answered.</summary>
    protected override bool AllowBackOnEsc => false;

    /// <summary>Only at home there is a table; elsewhere everybody comes with his own matter.</summary>
    public static bool Hears(TickerTapeEntry talk) => PanelManager.Get<FirstEvening_Panel>() is not null && TableTalk.Takes(talk);

    public void ShowNext()
    {
        talk = TableTalk.Take();
        GameController.Instance?.HaltAdvance();
        (target, style, shift) = (Advised(talk.Targets), Advised(talk.Styles), 0);
        Outdate();
        BringIn();
    }

    private static Answer? Advised(IReadOnlyList<Answer> answers) => answers.FirstOrDefault(x => x.IsAdvised) ?? answers.FirstOrDefault();

    private void OnPromise(Answer answer)
    {
        target = answer;
        ribbon.Promise(answer.StandsFor);
        Fill();
    }

    private void OnPlay(Answer answer)
    {
        style = answer;
        Fill();
    }

    private void OnShift(int way)
    {
        shift = way - 1;
        Fill();
    }

    private void OnShake()
    {
        talk?.Agree(target, style);
        MoveMoney();
        Dismiss();
    }

    private void OnRefuse()
    {
        talk?.Refuse(style);
        Dismiss();
    }

    private void MoveMoney()
    {
        if (shift == 0 || MyClub is not { } club) return;
        var budgets = new BudgetShifts(club);
        for (var step = 0; step < stepsAtOnce; step++)
        {
            if (shift > 0) budgets.MoveToWages();
            else budgets.MoveToTransfers();
        }
    }
}
