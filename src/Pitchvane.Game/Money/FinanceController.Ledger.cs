namespace Pitchvane.Game;

/// <summary>
/// The ledger. Money moves within the open week (tw, "this week"). The weekly close makes it last week's figure (lw) and adds
/// that to the season's (net). What has no figure for the open week is only worked out at the close.
/// </summary>
public sealed partial class FinanceController
{
    public int _lwCommercialIncome, _netCommercialIncome;
    public int _twCompetitionIncome, _lwCompetitionIncome, _netCompetitionIncome;
    public int _twMerchIncome, _lwMerchIncome, _netMerchIncome;
    public int _twSponsorshipIncome, _lwSponsorshipIncome, _netSponsorshipIncome;
    public int _twTVIncome, _lwTVIncome, _netTVIncome;
    public int _twGateIncome, _lwGateIncome, _netGateIncome;
    public int _twTransferFeesIncome, _lwTransferFeesIncome, _netTransferFeesIncome;
    public int _twOtherIncome, _lwOtherIncome, _netOtherIncome;
    public int _twLoansRecieved, _lwLoansRecieved, _netLoansRecieved;

    public int _twDevCosts, _lwDevCosts, _netDevCosts;
    public int _twTransferCosts, _lwTransferCosts, _netTransferCosts;
    public int _twAgentCosts, _lwAgentCosts, _netAgentCosts;
    public int _lwWageCosts, _netWageCosts;
    public int _lwOtherWageCosts, _netOtherWageCosts;
    public int _twOperatingCosts, _lwOperatingCosts, _netOperatingCosts;
    public int _lwStadCosts, _netStadCosts;
    public int _lwCommercialCosts, _netCommercialCosts;
    public int _lwTrainingCosts, _netTrainingCosts;
    public int _lwAcademyCosts, _netAcademyCosts;
    public int _twInterestCharged, _lwInterestCharged, _netInterestCharged;
    public int _twLoanRepayements, _lwLoanRepayements, _netLoanRepayements;

    /// <summary>Fills during the open week, whatever its name says; the close takes it off the wages.</summary>
    public int _lwWageFines;

    // Matches that brought gate money: the whole gate, a shared one, or one at a neutral ground.
    public int _homeGateReceiptsCollected, _netHomeGateReceiptsCollected;
    public int _awayGateReceiptsCollected, _netAwayGateReceiptsCollected;
    public int _neutralGateReceiptsCollected, _netNeutralGateReceiptsCollected;

    /// <summary>The ticket prices of those matches added up: the open week's, and the season's.</summary>
    public int _seasonTotalTicketPrice, _netSeasonTotalTicketPrice;
}
