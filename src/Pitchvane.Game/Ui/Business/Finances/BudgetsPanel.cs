using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>How much goes into wages and how much into transfers, and what the board says about it.</summary>
public sealed partial class BudgetsPanel : FinancePage
{
    private const float timeToShowArrows = 2;

    private BudgetShifts? shifts;
    private float timeToRemoveArrows;

    /// <summary>Where the last step went: 1 to the transfers, -1 to the wages.</summary>
    private int moved;

    internal override void BringIn(bool calledByManager)
    {
        shifts = MyClub is { } club ? new BudgetShifts(club) : null;
        (moved, timeToRemoveArrows) = (0, 0);
        base.BringIn(calledByManager);
    }

    /// <summary>The ball rolls back to the middle.</summary>
    protected override void ActivePanelUpdate()
    {
        if (timeToRemoveArrows <= 0) return;
        timeToRemoveArrows -= Clock.FrameTime;
        if (timeToRemoveArrows > 0) return;
        (moved, timeToRemoveArrows) = (0, 0);
        Renew();
    }

    private void OnMoveToWageBudget() => Move(shifts!.MoveToWages, -1);

    private void OnMoveToAvailableFunds() => Move(shifts!.MoveToTransfers, 1);

    private void OnChangeWageBudget(int steps)
    {
        shifts!.ChangeWageBudget(steps);
        Renew();
    }

    private void OnChangeAvailableFunds(int steps)
    {
        shifts!.ChangeAvailableFunds(steps);
        Renew();
    }

    private void OnChangeSalary(int steps)
    {
        DataManager.CurrentUser!.DirectorSalary = Math.Clamp(DataManager.CurrentUser.DirectorSalary + steps * 10, leastSalary, mostSalary);
        Renew();
    }

    private static void OnMeetTheBoard() =>
        PanelManager.ShowTickerTapeMessage(MyClub, TickerTapePanelType.TalkToBoardIntro, null, "ButtonOkay");

    private void OnRequestWageBudgetIncrease() => Ask(x => x.RequestWageBudgetIncrease());

    private void OnRequestAllBudgetIncrease() => Ask(x => x.RequestAllBudgetsIncrease());

    /// <summary>The board answers by letter.</summary>
    private void Ask(Action<FinanceController> request)
    {
        request(MyClub!._financeController);
        PanelManager.ShowNotification(Texts.Get("UI_BoardWillWrite"), "", false);
        Renew();
    }

    private void Move(Action shift, int way)
    {
        shift();
        (moved, timeToRemoveArrows) = (way, timeToShowArrows);
        Renew();
    }
}
