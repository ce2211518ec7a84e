using static Pitchvane.Game.LedgerLine;

namespace Pitchvane.Game;

/// <summary>What a club's money comes in by (up to other income), goes out by (up to interest), or only passes through.</summary>
public enum LedgerLine
{
    Gate, Television, Sponsors, TransferFees, Commercial, Merchandise, Competitions, OtherIncome,
    Wages, OtherWages, Operating, Transfers, Agents, Building, Stadium, Training, Academy, Selling, Interest,
    LoansTaken, LoansRepaid,
}

/// <summary>A line of the ledger as one reads it, and the room where one sees how it comes about.</summary>
/// <param name="How">In words, where there is no such room.</param>
public readonly record struct LedgerEntry(Phrase Name, LedgerAmounts Amounts, Destination Room = Destination.Nowhere, string How = "")
{
    public static LedgerEntry[] Income(FinanceController money) =>
    [
        new("UI_LedgerGate", money[Gate], Destination.Commerce),
        new("UI_LedgerTelevision", money[Television], How: Texts.Get("UI_HowTelevision", Money((long)money._tvMoney))),
        new("UI_LedgerSponsors", money[Sponsors], Destination.Sponsors),
        new("UI_LedgerTransfers", money[TransferFees], Destination.TransferMarket),
        new("UI_LedgerCommercial", money[Commercial], Destination.Commerce),
        new("UI_LedgerMerchandise", money[Merchandise], Destination.Commerce),
        new("UI_LedgerCompetitions", money[Competitions], Destination.Fixtures),
        new("UI_LedgerOther", money[OtherIncome],
            How: Texts.Get("UI_HowOther", Money((long)money._supplementaryMoney))),
    ];

    public static LedgerEntry[] Costs(FinanceController money) =>
    [
        new("UI_LedgerWages", money[Wages], Destination.Budgets),
        new("UI_LedgerOtherWages", money[OtherWages], How: Texts.Get("UI_HowOtherWages")),
        new("UI_LedgerOperating", money[Operating], How: Texts.Get("UI_HowOperating", money.GetOperatingCostsScalar())),
        new("UI_LedgerTransfers", money[Transfers], Destination.TransferMarket),
        new("UI_LedgerAgents", money[Agents], How: Texts.Get("UI_HowAgents")),
        new("UI_LedgerBuilding", money[Building], Destination.Stadium),
        new("UI_LedgerStadium", money[Stadium], Destination.Stadium),
        new("UI_LedgerTraining", money[Training], How: Texts.Get("UI_HowTraining", money._parentClub._trainingLevel)),
        new("UI_LedgerAcademy", money[Academy], Destination.Academy),
        new("UI_LedgerSelling", money[Selling], Destination.Commerce),
        new("UI_LedgerInterest", money[Interest], How: Texts.Get("UI_HowInterest")),
    ];
}
