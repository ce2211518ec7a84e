namespace Pitchvane.Game;

public sealed partial class PVXUser
{
    public void RemoveOverdraft() => _overdraftLimit = 0;

    [NotYet("what it takes to clear the club's debts from his own pocket")]
    public void GetPersonalInvestmentDetails(out int coinCost, out int moneyRaised) => coinCost = moneyRaised = 0;

    [NotYet("a billionaire keeps the user a year longer")]
    public void ExtendContractAfterInvestment(FinanceController.InvestmentType type) { }
}
