/*
 * Answers the user's requests to the board without granting any. The Request, Accept and Give
 * methods have empty bodies, CanIncreaseBudgets is false, and the preview methods hand back
 * present figures through their out parameters.
 */
namespace Pitchvane.Game;

/// <summary>What the user may ask of his board.</summary>
public sealed partial class FinanceController
{
    [NotYet("asks the board for money")]
    public void RequestWageBudgetIncrease() { }

    [NotYet("asks the board for money")]
    public bool GetNewBudgetsIfWageIncreaseRequestAccepted(out int newWageBudget, out int newTransferBudget)
    {
        // Both out values must be set even though the answer is no, so the present budgets are
        // shown. This preview uses the total wage budget, while the two for all budgets give the
        // plain _wageBudget field.
        newWageBudget = GetTotalWageBudget();
        newTransferBudget = _transferBudget;
        return false;
    }

    /// <summary>
    /// Asks the preview and drops its figures, so the two cannot disagree; whatever the preview
    /// answers, now false, is the answer here.
    /// </summary>
    public bool CanAffordWageBudgetIncrease() => GetNewBudgetsIfWageIncreaseRequestAccepted(out _, out _);

    [NotYet("asks the board for money")]
    public void AcceptWageBudgetIncreaseRequest() { }

    [NotYet("asks the board for money")]
    public void AcceptEmergencyWageBudgetIncreaseRequest(float emergencyAmount) { }

    [NotYet("asks the board for money")]
    public void RequestAllBudgetsIncrease() { }

    [NotYet("asks the board for money")]
    public bool CanIncreaseBudgets() => false;

    /// <summary>
    /// Has no return value to say whether the board agrees; a caller sees unchanged figures only by
    /// comparing them with the present ones.
    /// </summary>
    [NotYet("asks the board for money")]
    public void GetNewBudgetsIfIncreaseAccepted(out int newWageBudget, out int newTransferBudget) =>
        (newWageBudget, newTransferBudget) = (_wageBudget, _transferBudget);

    [NotYet("asks the board for money")]
    public void AcceptAllBudgetIncreaseRequest() { }

    [NotYet("asks the board for money")]
    public void GiveAllBudgetBoost() { }

    [NotYet("asks the board for money")]
    public void GetNewBudgetsIfTargetsLowered(out int newWageBudget, out int newTransferBudget) =>
        (newWageBudget, newTransferBudget) = (_wageBudget, _transferBudget);

    [NotYet("asks the board for money")]
    public void AcceptAllBudgetDecreaseRequest() { }

    [NotYet("asks the board for money")]
    public void RequestBudgetIncreaseForSeating() { }

    [NotYet("asks the board for money")]
    public void RequestWageCapIncrease() { }

    /// <summary>
    /// Empty and not null, so it can be joined to other text without a check.
    /// </summary>
    [NotYet("tells how far the wages may go over the budget")]
    public string GetWageCapMultiplierText() => "";
}
