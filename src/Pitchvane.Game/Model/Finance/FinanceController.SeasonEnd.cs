/*
 * Receives the calls for the season's settlement, for other clubs and for the user's, and leaves
 * all balances as they are.
 */
namespace Pitchvane.Game;

/// <summary>The settlement at the season's end.</summary>
public sealed partial class FinanceController
{
    [NotYet("settles the season")]
    public void ProcessEndOfSeasonCostsForAIClubs() { }

    [NotYet("settles the season")]
    public void ProcessEndOfSeasonCostsForOurClub(bool boradWillDevelopNewStadium) { }

    [NotYet("settles the season")]
    public void ProcessTaxAndDividends(bool boradWillDevelopNewStadium) { }
}
