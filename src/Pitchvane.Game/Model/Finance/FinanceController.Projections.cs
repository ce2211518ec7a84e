/*
 * Looks ahead with zeros: cup income, gate, merchandise and television money are all given as 0,
 * so adding them to a total leaves it unchanged.
 */
namespace Pitchvane.Game;

/// <summary>What the rest of the season should bring.</summary>
public sealed partial class FinanceController
{
    [NotYet("looks ahead")]
    public int GetProjectedDomesticCupIncomeInGamesNotYetPlayed() => 0;

    [NotYet("looks ahead")]
    public int GetProjectedContinentalCupIncomeInGamesNotYetPlayed() => 0;

    [NotYet("looks ahead")]
    public void GetProjectedGateAndMerchIncom(out int projectedGateIncome, out int projectedMerchIncome) =>
        (projectedGateIncome, projectedMerchIncome) = (0, 0);

    [NotYet("looks ahead")]
    public int GetProjectedFinishingPositionTVMoney() => 0;
}
