namespace Pitchvane.Game;

/// <summary>The board watches whether the user's club keeps within its budgets.</summary>
public sealed partial class Club
{
    public void CheckBudgets(bool newDay)
    {
        if (DataManager.CurrentUser is not { userMessageData: var story } user) return;
        story.DaysOverBudget = 0;
        if (user.userRole == PVXUser.UserRole.Chairman)
        {
            story.DaysOverTransferBudget = 0;
            return;
        }
        var budgets = _financeController.GetTotalWageBudget() + _financeController._transferBudget;
        if ((1 + GetBudgetMargin()) * budgets >= _financeController.GetProjectedAnnualSpend()) story.DaysOverTransferBudget = 0;
        else if (newDay || story.DaysOverTransferBudget == 0) story.DaysOverTransferBudget++;
    }

    /// <summary>How far, as a share, the club may go over its budgets; less towards the end of a transfer window.</summary>
    public float GetBudgetMargin()
    {
        var today = DateManager.gameDate;
        if (today.Month == 7) return 0.2f;
        var margin = 0.04f + 0.01f * (6 - _boardStyle);
        return today is { Month: 1 or 8, Day: >= 15 } ? margin / 2 : margin;
    }
}
