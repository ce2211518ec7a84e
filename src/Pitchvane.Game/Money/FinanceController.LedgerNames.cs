using static Pitchvane.Game.LedgerLine;

namespace Pitchvane.Game;

/// <summary>
/// The ledger's figures by name: the open week's (tw, "this week"), last week's (lw) and the season's (net). What is only worked
/// out at the weekly close has no name for the open week.
/// </summary>
public sealed partial class FinanceController
{
    public ref int _twGateIncome => ref this[Gate].ThisWeek;
    public ref int _lwGateIncome => ref this[Gate].LastWeek;
    public ref int _netGateIncome => ref this[Gate].Season;
    public ref int _twTVIncome => ref this[Television].ThisWeek;
    public ref int _lwTVIncome => ref this[Television].LastWeek;
    public ref int _netTVIncome => ref this[Television].Season;
    public ref int _twSponsorshipIncome => ref this[Sponsors].ThisWeek;
    public ref int _lwSponsorshipIncome => ref this[Sponsors].LastWeek;
    public ref int _netSponsorshipIncome => ref this[Sponsors].Season;
    public ref int _twTransferFeesIncome => ref this[TransferFees].ThisWeek;
    public ref int _lwTransferFeesIncome => ref this[TransferFees].LastWeek;
    public ref int _netTransferFeesIncome => ref this[TransferFees].Season;
    public ref int _lwCommercialIncome => ref this[Commercial].LastWeek;
    public ref int _netCommercialIncome => ref this[Commercial].Season;
    public ref int _twMerchIncome => ref this[Merchandise].ThisWeek;
    public ref int _lwMerchIncome => ref this[Merchandise].LastWeek;
    public ref int _netMerchIncome => ref this[Merchandise].Season;
    public ref int _twCompetitionIncome => ref this[Competitions].ThisWeek;
    public ref int _lwCompetitionIncome => ref this[Competitions].LastWeek;
    public ref int _netCompetitionIncome => ref this[Competitions].Season;
    public ref int _twOtherIncome => ref this[OtherIncome].ThisWeek;
    public ref int _lwOtherIncome => ref this[OtherIncome].LastWeek;
    public ref int _netOtherIncome => ref this[OtherIncome].Season;

    public ref int _lwWageCosts => ref this[Wages].LastWeek;
    public ref int _netWageCosts => ref this[Wages].Season;
    public ref int _lwOtherWageCosts => ref this[OtherWages].LastWeek;
    public ref int _netOtherWageCosts => ref this[OtherWages].Season;
    public ref int _twOperatingCosts => ref this[Operating].ThisWeek;
    public ref int _lwOperatingCosts => ref this[Operating].LastWeek;
    public ref int _netOperatingCosts => ref this[Operating].Season;
    public ref int _twTransferCosts => ref this[Transfers].ThisWeek;
    public ref int _lwTransferCosts => ref this[Transfers].LastWeek;
    public ref int _netTransferCosts => ref this[Transfers].Season;
    public ref int _twAgentCosts => ref this[Agents].ThisWeek;
    public ref int _lwAgentCosts => ref this[Agents].LastWeek;
    public ref int _netAgentCosts => ref this[Agents].Season;
    public ref int _twDevCosts => ref this[Building].ThisWeek;
    public ref int _lwDevCosts => ref this[Building].LastWeek;
    public ref int _netDevCosts => ref this[Building].Season;
    public ref int _lwStadCosts => ref this[Stadium].LastWeek;
    public ref int _netStadCosts => ref this[Stadium].Season;
    public ref int _lwTrainingCosts => ref this[Training].LastWeek;
    public ref int _netTrainingCosts => ref this[Training].Season;
    public ref int _lwAcademyCosts => ref this[Academy].LastWeek;
    public ref int _netAcademyCosts => ref this[Academy].Season;
    public ref int _lwCommercialCosts => ref this[Selling].LastWeek;
    public ref int _netCommercialCosts => ref this[Selling].Season;
    public ref int _twInterestCharged => ref this[Interest].ThisWeek;
    public ref int _lwInterestCharged => ref this[Interest].LastWeek;
    public ref int _netInterestCharged => ref this[Interest].Season;

    public ref int _twLoansRecieved => ref this[LoansTaken].ThisWeek;
    public ref int _lwLoansRecieved => ref this[LoansTaken].LastWeek;
    public ref int _netLoansRecieved => ref this[LoansTaken].Season;
    public ref int _twLoanRepayements => ref this[LoansRepaid].ThisWeek;
    public ref int _lwLoanRepayements => ref this[LoansRepaid].LastWeek;
    public ref int _netLoanRepayements => ref this[LoansRepaid].Season;

    public ref int _lastYearsGateReceipts => ref this[Gate].LastSeason;
    public ref int _lastYearsTVRevenue => ref this[Television].LastSeason;
    public ref int _lastYearsSponsorshipRevenue => ref this[Sponsors].LastSeason;
    public ref int _lastYearsCommercialSalesRevenue => ref this[Commercial].LastSeason;
    public ref int _lastYearsMerchandiseRevenue => ref this[Merchandise].LastSeason;
    public ref int _lastYearsCompetitionIncome => ref this[Competitions].LastSeason;
}
