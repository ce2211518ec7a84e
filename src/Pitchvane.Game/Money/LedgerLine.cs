namespace Pitchvane.Game;

/// <summary>One line of the season's books, and the room where one sees how it comes about.</summary>
/// <param name="LastSeason">Null where nobody has kept it.</param>
/// <param name="How">In words, where there is no such room.</param>
public readonly record struct LedgerLine(Phrase Name, int LastWeek, int Season, int? LastSeason = null, Destination Room = Destination.Nowhere, string How = "")
{
    public static LedgerLine[] Income(FinanceController money) =>
    [
        new("UI_LedgerGate", money._lwGateIncome, money._netGateIncome, money._lastYearsGateReceipts, Destination.Commerce),
        new("UI_LedgerTelevision", money._lwTVIncome, money._netTVIncome, money._lastYearsTVRevenue,
            How: Say("UI_HowTelevision", Utils.GetFormattedCurrency((long)money._tvMoney))),
        new("UI_LedgerSponsors", money._lwSponsorshipIncome, money._netSponsorshipIncome, money._lastYearsSponsorshipRevenue, Destination.Sponsors),
        new("UI_LedgerTransfers", money._lwTransferFeesIncome, money._netTransferFeesIncome, Room: Destination.TransferMarket),
        new("UI_LedgerCommercial", money._lwCommercialIncome, money._netCommercialIncome, money._lastYearsCommercialSalesRevenue, Destination.Commerce),
        new("UI_LedgerMerchandise", money._lwMerchIncome, money._netMerchIncome, money._lastYearsMerchandiseRevenue, Destination.Commerce),
        new("UI_LedgerCompetitions", money._lwCompetitionIncome, money._netCompetitionIncome, money._lastYearsCompetitionIncome, Destination.Fixtures),
        new("UI_LedgerOther", money._lwOtherIncome, money._netOtherIncome, How: Say("UI_HowOther", Utils.GetFormattedCurrency((long)money._supplementaryMoney))),
    ];

    public static LedgerLine[] Costs(FinanceController money) =>
    [
        new("UI_LedgerWages", money._lwWageCosts, money._netWageCosts, Room: Destination.Budgets),
        new("UI_LedgerOtherWages", money._lwOtherWageCosts, money._netOtherWageCosts, How: Say("UI_HowOtherWages")),
        new("UI_LedgerOperating", money._lwOperatingCosts, money._netOperatingCosts, How: Say("UI_HowOperating", money.GetOperatingCostsScalar())),
        new("UI_LedgerTransfers", money._lwTransferCosts, money._netTransferCosts, Room: Destination.TransferMarket),
        new("UI_LedgerAgents", money._lwAgentCosts, money._netAgentCosts, How: Say("UI_HowAgents")),
        new("UI_LedgerBuilding", money._lwDevCosts, money._netDevCosts, Room: Destination.Stadium),
        new("UI_LedgerStadium", money._lwStadCosts, money._netStadCosts, Room: Destination.Stadium),
        new("UI_LedgerTraining", money._lwTrainingCosts, money._netTrainingCosts, How: Say("UI_HowTraining", money._parentClub._trainingLevel)),
        new("UI_LedgerAcademy", money._lwAcademyCosts, money._netAcademyCosts, Room: Destination.Academy),
        new("UI_LedgerSelling", money._lwCommercialCosts, money._netCommercialCosts, Room: Destination.Commerce),
        new("UI_LedgerInterest", money._lwInterestCharged, money._netInterestCharged, How: Say("UI_HowInterest")),
    ];

    private static string Say(Phrase key, params object[] arguments) => Utils.StringFormat(Texts.Get(key), arguments);
}
