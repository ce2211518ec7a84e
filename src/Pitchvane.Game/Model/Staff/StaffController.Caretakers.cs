/*
 * Takes the calls that swap managers, assistants and the user, and leaves _allStaff as it was. A
 * caller that reads a slot afterwards finds the same object as before.
 */
namespace Pitchvane.Game;

public sealed partial class StaffController
{
    [NotYet("caretakers and interim managers")]
    public void PromoteAssistantManagerToManager(StaffType assistantRole) { }

    [NotYet("caretakers and interim managers")]
    public void RestoreManagerToAssistantManager() { }

    [NotYet("caretakers and interim managers")]
    public void MakeAssistantManagerPromotionPermanent(StaffType assistantRole) { }

    [NotYet("caretakers and interim managers")]
    public void AskToMakeAssistantManagerPromotionPermanent(bool assistantOfferedResignation, StaffType assistantRole) { }

    /// <summary>
    /// Neither term nor wage is stored, and the manager's slot keeps its occupant.
    /// </summary>
    [NotYet("caretakers and interim managers")]
    public void SetPlayerAsManager(int term, int wage) { }

    [NotYet("caretakers and interim managers")]
    public void RestoreNonPlayerManager() { }

    [NotYet("caretakers and interim managers")]
    public void RemoveYouAsManager() { }
}
