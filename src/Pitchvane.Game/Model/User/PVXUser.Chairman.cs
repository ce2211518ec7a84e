namespace Pitchvane.Game;

public sealed partial class PVXUser
{
    public void RemoveOverdraft() => _overdraftLimit = 0;

    /// <summary>An overdraft granted today ends with this month, a year on.</summary>
    public static DateTime GetOverdraftExpiryDate()
    {
        var next = DateManager.gameDate.AddYears(1);
        return new DateTime(next.Year, next.Month, DateTime.DaysInMonth(next.Year, next.Month));
    }

    [NotYet("what it takes to clear the club's debts from his own pocket")]
    public void GetPersonalInvestmentDetails(out int coinCost, out int moneyRaised) => coinCost = moneyRaised = 0;

    [NotYet("a billionaire keeps the user a year longer")]
    public void ExtendContractAfterInvestment(FinanceController.InvestmentType type) { }
}
