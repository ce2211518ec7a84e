using static Pitchvane.Game.PVXUser.UserRole;

namespace Pitchvane.Lab;

/// <summary>The club's purse and the people who have a say in it.</summary>
internal static class MoneyScreens
{
    private static readonly DateTime april = new(2024, 4, 6);

    private static readonly (string Name, Destination Room)[] pages =
    [
        ("finances", Destination.Finances), ("ledger", Destination.Ledger), ("budgets", Destination.Budgets),
        ("sponsors", Destination.Sponsors), ("fans", Destination.Commerce),
        ("board", Destination.Board), ("raise-finance", Destination.RaiseFinance), ("boosts", Destination.Boosts),
    ];

    public static void Define()
    {
        foreach (var (name, room) in pages)
        {
            Exhibits.Define(name, () => Show(room));
            Exhibits.Define(name + "-chairman", () => Show(room, Chairman,
                club => club._financeController._balance = -club._financeController.GetThreshold()));
            Exhibits.Define(name + "-coach", () => Show(room, Coach));
            Exhibits.Define(name + "-no-club", () => Show(room, change: _ => GameController.Instance!._myClub = null));
        }
        Exhibits.Define("board-april", () => Show(Destination.Board, day: april));
        Exhibits.Define("ticket-price", () => Show(Destination.TicketPrices));
        Exhibits.Define("ticket-price-april", () => Show(Destination.TicketPrices, day: april, change: club =>
        {
            club._fanbase += club._fanbase / 2;
            club._financeController.FinaliseSeasonTicketSales();
        }));
        Exhibits.Define("sponsors-full", () => Show(Destination.Sponsors, change: Sell));
        Exhibits.Define("sponsors-may", () => Show(Destination.Sponsors, day: new DateTime(2024, 5, 20)));
        Exhibits.Define("ledger-april", () => Show(Destination.Ledger, day: april));
        Exhibits.Define("ledger-old-career", () => Show(Destination.Ledger, change: ForgetLines));
        Exhibits.Define("fans-april", () => Show(Destination.Commerce, day: april));
        foreach (var (name, room) in pages[1..3])
            Exhibits.Define(name + "-short", () => Show(room, Chairman, club => MidSeason.LeadIntoDebt(club, 123_456_789)));
        Exhibits.Define("raise-finance-rich", () => Show(Destination.RaiseFinance, Chairman, club =>
        {
            (club._financeController._balance, club._financeController._financialHealth) = (90_000_000, 1);
            DataManager.CurrentUser!.RemoveOverdraft();
        }));
        Exhibits.Define("budgets-june", () => Show(Destination.Budgets, day: new DateTime(2023, 6, 20)));
    }

    /// <summary>Everything that can carry a name carries one.</summary>
    private static void Sell(Club club)
    {
        var money = club._financeController;
        for (var i = 0; i < money.GetNumStadiumAdvertisingSlots() - 1; i++) money.UpdateStadiumAdvertiser(i * 4, 2_000 + 150 * i);
        money.UpdatePremiumStadiumAdvertiser(PremiumAdvertisingType.ScoreboardPartner, 28, 9_000);
        money.UpdatePremiumStadiumAdvertiser(PremiumAdvertisingType.DigitalPartner, 13, 7_000);
        money.UpdateSponsorship(SponsorshipType.NamingRights, 30, 2026, 9_000_000);
    }

    /// <summary>As careers begun in an older game have it.</summary>
    private static void ForgetLines(Club club)
    {
        foreach (var line in new[] { LedgerLine.Television, LedgerLine.TransferFees, LedgerLine.OtherIncome })
            club._financeController[line].LastSeason = LedgerAmounts.NotKept;
    }

    /// <summary>Matches alone write no ledger: it is closed week by week.</summary>
    private static void KeepBooks(FinanceController money)
    {
        money.CalculateBudgets(resetSeasonValues: false, simulateAnyClubMode: false);
        (money._lastYearsGateReceipts, money._lastYearsTVRevenue, money._lastYearsSponsorshipRevenue) = (8_120_000, 12_400_000, 3_900_000);
        (money._lastYearsMerchandiseRevenue, money._lastYearsCommercialSalesRevenue, money._lastYearsCompetitionIncome) =
            (2_310_000, 1_150_000, 240_000);
        (money[LedgerLine.TransferFees].LastSeason, money[LedgerLine.OtherIncome].LastSeason) = (900_000, 620_000);
        (money._lastYearsRevenue, money._lastYearsNet) = (29_640_000, -1_210_000);
        for (var week = 52 - DateManager.GetWeeksUntilEndOfSeason(); week > 0; week--)
        {
            if (week % 2 == 0) (money._twGateIncome, money._twMerchIncome, money._homeGateReceiptsCollected) = (361_400, 74_800, 1);
            if (week == 9)
                (money._twTransferFeesIncome, money._twTransferCosts, money._twAgentCosts, money._twDevCosts) =
                    (1_250_000, 2_100_000, 190_000, 600_000);
            money.UpdateWeeklyFinances();
        }
    }

    private static void Show(Destination room, PVXUser.UserRole role = Director, Action<Club>? change = null, DateTime? day = null)
    {
        var club = MidSeason.Open(tier: 2, day: day, role: role);
        GameController.Instance!._myClub = club;
        KeepBooks(club._financeController);
        TickerTapeList.ClearAllMessages();
        HubScene.Open();
        change?.Invoke(club);
        Destinations.Go(new Way(room));
    }
}
