using static Pitchvane.Game.LedgerLine;

namespace Pitchvane.Game;

public sealed partial class FinanceController
{
    /// <summary>Keeps what last season's figures are compared with, and opens an empty ledger.</summary>
    private void CloseBooks()
    {
        (_lastYearsRevenue, _lastYearsNet) = (GetAnnualRevenue(), GetAnnualNet());

        // What sponsors and television have paid since the last weekly close is the new season's; all else moves the cash today.
        UpdateBalance(Revenue.ThisWeek - _twSponsorshipIncome - _twTVIncome - Costs.ThisWeek);
        for (var line = Gate; line <= Interest; line++)
            this[line] = new()
            {
                ThisWeek = line is Sponsors or Television ? this[line].ThisWeek : 0,
                LastSeason = line <= OtherIncome ? this[line].Season : 0,
            };
        _netLoansRecieved = _netLoanRepayements = 0;

        _homeGateReceiptsCollected = _awayGateReceiptsCollected = _neutralGateReceiptsCollected = _netHomeGateReceiptsCollected =
            _netAwayGateReceiptsCollected = _netNeutralGateReceiptsCollected = 0;
        _seasonTotalTicketPrice = _netSeasonTotalTicketPrice = 0;
        _witheldTransfer = _netWageChanges = _outsideLedger = 0;
    }
}
