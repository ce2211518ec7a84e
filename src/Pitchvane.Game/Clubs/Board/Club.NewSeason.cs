using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>What the user hears as a season begins.</summary>
public sealed partial class Club
{
    public void ShowNewSeasonMessagesFromClub(int delay)
    {
        if (DataManager.CurrentUser is not { } user) return;
        if (user.userRole == PVXUser.UserRole.Chairman) AdviseChairman(delay);
        else SetTargetsAndBudgets(user, delay);
        if (user.InBoardroom && DateManager.gameDate is { Month: 6, Day: < 30 }) _staffController.ManagerContractReminder(delay);
    }

    /// <summary>Agents look for clients while the user has none.</summary>
    public static void ShowNewSeasonMessagesFromMisc(int delay)
    {
        if (DataManager.CurrentUser is { HasAgent: false })
            PanelManager.ShowTickerTapeMessage(Utils.GetRandomAgent(), TickerTapePanelType.AgentOffer, "NotNow", "ViewAgents", delay);
    }

    private void AdviseChairman(int delay)
    {
        Tell(delay, TickerTapePanelType.AdvisorTargets);
        Tell(delay, TickerTapePanelType.AdvisorBudgets);
        PanelManager.ShowTickerTapeMessage(this, TickerTapePanelType.AdvisorSetBudgets, "ButtonOkay", "Budgets", delay);
        Tell(delay, TickerTapePanelType.AdvisorBoardTargets);
    }

    private void SetTargetsAndBudgets(PVXUser user, int delay)
    {
        Tell(delay, TickerTapePanelType.BoardTargetsIntro);
        // After a review the targets are still to be chosen; these two find their words when they are read.
        Tell(delay, TickerTapePanelType.BoardTargetForSlot, new TargetSlot(0));
        Tell(delay, TickerTapePanelType.BoardTargetForSlot, new TargetSlot(1));
        if (user.userRole == PVXUser.UserRole.Coach) Tell(delay, TickerTapePanelType.BoardBudgetsSetHC);
        else PanelManager.ShowTickerTapeMessage(this, TickerTapePanelType.BoardBudgetsSet, "BtnNo", "BtnYes", delay);
    }
}
