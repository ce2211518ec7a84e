namespace Pitchvane.Game;

public sealed partial class FinanceController
{
    /// <summary>Keeps what last season's figures are compared with, and opens an empty ledger.</summary>
    private void CloseBooks()
    {
        _lastYearsSponsorshipRevenue = _netSponsorshipIncome;
        _lastYearsGateReceipts = _netGateIncome;
        _lastYearsMerchandiseRevenue = _netMerchIncome;
        _lastYearsCommercialSalesRevenue = _netCommercialIncome;
        _lastYearsCompetitionIncome = _netCompetitionIncome;
        _lastYearsTVRevenue = (int)_tvMoney;
        _lastYearsRevenue = GetAnnualRevenue();
        _lastYearsNet = GetAnnualNet();

        UpdateBalance(UnsettledThisWeek);
        _lwCommercialIncome = _lwCompetitionIncome = _lwMerchIncome = _lwSponsorshipIncome = _lwTVIncome = _lwGateIncome =
            _lwTransferFeesIncome = _lwOtherIncome = 0;
        _twMerchIncome = _twGateIncome = _twTransferFeesIncome = _twCompetitionIncome = _twOtherIncome = 0;
        _netCommercialIncome = _netMerchIncome = _netCompetitionIncome = _netSponsorshipIncome = _netTVIncome = _netGateIncome =
            _netTransferFeesIncome = _netOtherIncome = 0;
        _homeGateReceiptsCollected = _awayGateReceiptsCollected = _neutralGateReceiptsCollected = _netHomeGateReceiptsCollected =
            _netAwayGateReceiptsCollected = _netNeutralGateReceiptsCollected = 0;
        _seasonTotalTicketPrice = _netSeasonTotalTicketPrice = 0;

        _lwDevCosts = _lwTransferCosts = _lwAgentCosts = _lwWageCosts = _lwOtherWageCosts = _lwOperatingCosts = _lwStadCosts =
            _lwCommercialCosts = _lwTrainingCosts = _lwAcademyCosts = 0;
        _twOperatingCosts = _twDevCosts = _twTransferCosts = _twAgentCosts = 0;
        _netDevCosts = _netTransferCosts = _netAgentCosts = _netWageCosts = _netOtherWageCosts = _netOperatingCosts = _netStadCosts =
            _netCommercialCosts = _netTrainingCosts = _netAcademyCosts = 0;

        _twInterestCharged = _lwInterestCharged = _netInterestCharged = 0;
        _netLoanRepayements = _netLoansRecieved = 0;
        _witheldTransfer = _netWageChanges = _outsideLedger = 0;
    }

    /// <summary>What has moved since the last weekly close; it is paid before the ledger forgets it.</summary>
    private int UnsettledThisWeek =>
        _twMerchIncome + _twGateIncome + _twTransferFeesIncome + _twCompetitionIncome + _twOtherIncome
        - _twOperatingCosts - _twDevCosts - _twTransferCosts - _twAgentCosts - _twInterestCharged;
}
