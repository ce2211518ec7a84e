using static Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Game;

/// <summary>What the club earns, owes and pays.</summary>
internal static class MoneyDrafts
{
    public static readonly Draft[] Rows =
    [
        new(WeeklyFinance) { Header = "EH_Finances" },
        new(OverdraftExceeded2) { Header = "EH_SecondNotice" },
        new(OverdraftExceeded3) { Header = "EH_FinalNotice" },
        new(EndOfYearFinance) { Header = "EH_SeasonsAccounts", Text = "E_Endofyearfinance" },
        new(UnexpectedCosts) { Header = "EH_BillOf", About = Sum, Says = m => [Money(Amount.Of(m))] },
        new(InjectedFunds, LoanRecieved) { Header = "EH_ComesIn", About = Sum, Says = m => [Money(Amount.Of(m))] },
        new(Dividends)
        {
            Header = "EH_DividendsOf",
            About = Sum,
            Text = "E_Dividend",
            Says = m => [Money(Amount.Of(m))],
        },
        new(PromotionWageRise)
        {
            Header = "EH_WagesRise",
            About = m => [$"{Amount.Of(m)}"],
            Text = "PromotionWageRise",
            Says = m => [Amount.Of(m)],
        },
        new(RelegationWageFall)
        {
            Header = "EH_WagesFall",
            About = m => [$"{Amount.Of(m)}"],
            Text = "RelegationWageFall",
            Says = m => [Amount.Of(m)],
        },
        new(OverdraftExceeded)
        {
            Header = "EH_InTheBank",
            About = m => [BalanceToday(m)],
            Says = m => [BalanceToday(m), Money(Overdraft.Of(m).Limit)],
        },
        new(QtrBudgetReview)
        {
            Header = Phrase.Plain("{0}"),
            About = m => [Texts.Get(BudgetReview.Of(m) switch
            {
                { Left: < 0 } => "EH_BudgetsTooSmall",
                { Outlook: MoneyOutlook.Debt } => "EH_DebtAhead",
                _ => "EH_BudgetsLast",
            })],
            Says = m => Tell(BudgetReview.Of(m)),
        },
        new(QtrBudgetReviewCM)
        {
            Header = "EH_InTheBank",
            About = m => [Money(BalanceForecast.Of(m).Balance)],
            Says = m => Tell(BalanceForecast.Of(m)),
        },
        new(AdminPointsDeduction) { Header = "PointsDeduction" },
        new(AdminPointsDeductionDelay)
        {
            Header = "PointsDeduction",
            Says = m => [Texts.Get(Amount.Of(m) > 0 ? "PointsOffAfterLastMatch" : "PointsOffNextSeason")],
        },
        new(AnnualTaxPaid)
        {
            Header = "EH_TaxOf",
            About = m => [Money(TaxBill.Of(m).Amount)],
            Says = m => Tell(TaxBill.Of(m)),
        },
        new(AnnualTaxRebate)
        {
            Header = "EH_TaxBack",
            About = m => [Money(TaxBill.Of(m).Amount)],
            Says = m => Tell(TaxBill.Of(m)),
        },
        new(FineMsg, IncidentMsg)
        {
            Header = "EH_BillOf",
            About = m => [Money(Fine.Of(m).Amount)],
            Says = m => [Money(Fine.Of(m).Amount), Reason(m)],
        },

        new(TVMoney)
        {
            Header = "EH_TVRange",
            About = m => [Money(TVShares.Of(m).Last), Money(TVShares.Of(m).First)],
            Says = m => MyClub?._currentLeague is { } league ? Tell(TVShares.Of(m), league) : null,
        },
        new(TVMoneyAwarded)
        {
            Header = "EH_TVOf",
            About = m => [Money(TVPrize.Of(m).Amount)],
            Text = "E_TVMoneyAward",
            Says = m => [Money(TVPrize.Of(m).Amount), Club.GetPositionString(TVPrize.Of(m).Place)],
        },
        new(CupGameTV)
        {
            Header = "EH_TVOf",
            About = FromTV,
            Says = m => MatchDrafts.Tell(m, x => [Competition(x), MatchDrafts.Opponent(x), TVMoneyFor(x)]),
        },
        new(CupGameAutoTV)
        {
            Header = "EH_TVOf",
            About = FromTV,
            Says = m => MatchDrafts.Tell(m, x => [Competition(x), Stage(x), TVMoneyFor(x)]),
        },

        new(PlayoffTelevision) { Header = "EH_TVOf", About = Sum, Says = m => [Money(Amount.Of(m))] },

        new(SeasonTicketSales)
        {
            Header = "EH_TicketsSold",
            About = m => [Locale.Number(TicketSales.Of(m).Tickets)],
            Says = m => [Locale.Number(TicketSales.Of(m).Tickets), Money(TicketSales.Of(m).Revenue)],
        },
        new(SetSeasonTicketPrice)
        {
            Header = "EH_TicketPrices",
            Text = "SetSeasonTicketPrice",
            Says = _ => MyClub is { } club ? [Money(club._financeController.GetSeasonTicketPrice(
                FinanceController.GetHomeVenueTicketPrice(club)))] : null,
        },
    ];

    /// <summary>The bank speaks of the account as it stands when its letter is read.</summary>
    private static string BalanceToday(Mail mail) => Money(MyClub?._financeController._balance ?? Overdraft.Of(mail).Balance);

    private static string[] Sum(Mail mail) => [Money(Amount.Of(mail))];

    private static string?[] FromTV(Mail mail) => [NextMatch.Of(mail) is { } match ? TVMoneyFor(match) : null];

    /// <summary>What went into the ground is named as the ledger has it.</summary>
    private static object?[] Tell(TaxBill bill) =>
    [
        Money(bill.Amount), Money(bill.Balance),
        bill.Building > 0 ? Texts.Get("UnspentFeesBuilt", Money(bill.Building), Texts.Get("UI_LedgerBuilding")) : "",
    ];

    private static object?[] Tell(BudgetReview review) =>
        [Money(review.Budgets), Money(review.Wages), Money(review.Transfers), Money(review.Left), Judge(review), Foresee(review.Outlook)];

    private static Phrase Judge(BudgetReview review) =>
        review.Left >= 0 ? "BudgetReviewSurplus" : review.IsCut ? "BudgetReviewSerious" : "BudgetReviewDeficit";

    private static Phrase Foresee(MoneyOutlook outlook) => outlook switch
    {
        MoneyOutlook.Profit => "BudgetReviewProfitAhead",
        MoneyOutlook.Loss => "BudgetReviewLossAhead",
        MoneyOutlook.Weaker => "BudgetReviewWeakerAhead",
        MoneyOutlook.Debt => "BudgetReviewDebtAhead",
        _ => default,
    };

    private static object?[] Tell(BalanceForecast forecast) =>
        [Money(forecast.Balance), Money(forecast.Result), Money(forecast.ClosingBalance), Money(forecast.Overdraft), Judge(forecast)];

    /// <summary>Letters of older careers don't name what is short.</summary>
    private static Phrase Judge(BalanceForecast forecast) => forecast switch
    {
        { ClosingBalance: >= 0, Short: 0 } => default,
        { Overdraft: < 1 } => "E_QBRCMNoOD",
        _ when forecast.Short > 0 || forecast.ClosingBalance < -forecast.Overdraft => "E_QBRCMOverOD",
        _ => "E_QBRCMInOD",
    };

    private static object?[] Tell(TVShares shares, League league) =>
        [Money((long)shares.First * (league.GetTeamCount() + 1) / 2), Money(shares.First), Money(shares.Last)];

    private static string Reason(Mail mail) => Club.GetClubFineString(Fine.Of(mail).Matter);

    private static string Competition(Fixture match) => CompetitionManager.GetCompetitionName(match._compID);

    private static string Stage(Fixture match) => match._fixtureType == FixtureType.Playoffs
        ? Texts.Get("Playoffs")
        : CompetitionManager.GetRoundName(match._compID, match._round);

    private static string TVMoneyFor(Fixture match) => Money(CompetitionManager.GetTVShare(match));
}
