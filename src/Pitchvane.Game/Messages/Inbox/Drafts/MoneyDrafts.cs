using static Pitchvane.Game.Mail.MailType;
using static Pitchvane.Game.Talk;

namespace Pitchvane.Game;

/// <summary>What the club earns, owes and pays.</summary>
internal static class MoneyDrafts
{
    public static readonly Draft[] Rows =
    [
        new(WeeklyFinance, OverdraftExceeded2, OverdraftExceeded3) { Header = "EH_Finances" },
        new(EndOfYearFinance) { Header = "EH_Finances", Text = "E_Endofyearfinance" },
        new(UnexpectedCosts, InjectedFunds, LoanRecieved) { Header = "EH_Finances", Says = m => [Money(Amount.Of(m))] },
        new(Dividends) { Header = "EH_Finances", Text = "E_Dividend", Says = m => [Money(Amount.Of(m))] },
        new(PromotionWageRise) { Header = "EH_Finances", Text = "PromotionWageRise", Says = m => [Amount.Of(m)] },
        new(RelegationWageFall) { Header = "EH_Finances", Text = "RelegationWageFall", Says = m => [Amount.Of(m)] },
        new(OverdraftExceeded) { Header = "EH_Finances", Says = m => [Money(Overdraft.Of(m).Balance), Money(Overdraft.Of(m).Limit)] },
        new(QtrBudgetReview) { Header = "EH_Finances", Says = m => Tell(BudgetReview.Of(m)) },
        new(QtrBudgetReviewCM) { Header = "EH_Finances", Says = m => Tell(BalanceForecast.Of(m)) },
        new(AdminPointsDeduction, AdminPointsDeductionDelay) { Header = "PointsDeduction" },
        new(AnnualTaxPaid, AnnualTaxRebate)
            { Header = "EH_AnnualTax", Says = m => [Money(TaxBill.Of(m).Amount), Money(TaxBill.Of(m).Balance)] },
        new(FineMsg, IncidentMsg) { Header = "EH_Re-{0}", About = m => [Reason(m)], Says = m => [Money(Fine.Of(m).Amount), Reason(m)] },

        new(TVMoney) { Header = "EH_TV", Says = m => MyClub?._currentLeague is { } league ? Tell(TVShares.Of(m), league) : null },
        new(TVMoneyAwarded)
        {
            Header = "EH_TV",
            Text = "E_TVMoneyAward",
            Says = m => [Money(TVPrize.Of(m).Amount), Club.GetPositionString(TVPrize.Of(m).Place)],
        },
        new(CupGameTV) { Header = "EH_TV", Says = m => MatchDrafts.Tell(m, x => [Competition(x), MatchDrafts.Opponent(x), TVMoneyFor(x)]) },
        new(CupGameAutoTV) { Header = "EH_TV", Says = m => MatchDrafts.Tell(m, x => [Competition(x), Stage(x), TVMoneyFor(x)]) },

        new(SeasonTicketSales)
        {
            Header = "EH_SeasonTicketSales",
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

    private static object?[] Tell(BudgetReview review) =>
        [Money(review.Budgets), Money(review.Wages), Money(review.Transfers), Money(review.Left), Judge(review), Foresee(review.Outlook)];

    private static Phrase Judge(BudgetReview review) =>
        review.Left >= 0 ? "BudgetReviewSurplus" : review.IsCut ? "BudgetReviewSerious" : "BudgetReviewDeficit";

    private static Phrase Foresee(MoneyOutlook outlook) => outlook switch
    {
        MoneyOutlook.Profit => "BudgetReviewProfitAhead",
        MoneyOutlook.Loss => "BudgetReviewLossAhead",
        MoneyOutlook.Weaker => "BudgetReviewWeakerAhead",
        _ => default,
    };

    private static object?[] Tell(BalanceForecast forecast) =>
        [Money(forecast.Balance), Money(forecast.Result), Money(forecast.ClosingBalance), Money(forecast.OverdraftLimit), Judge(forecast)];

    private static Phrase Judge(BalanceForecast forecast) => forecast switch
    {
        { ClosingBalance: >= 0 } => default,
        { OverdraftLimit: < 1 } => "E_QBRCMNoOD",
        _ when forecast.ClosingBalance < -forecast.OverdraftLimit => "E_QBRCMOverOD",
        _ => "E_QBRCMInOD",
    };

    private static object?[] Tell(TVShares shares, League league) =>
        [Money((long)shares.First * (league.GetTeamCount() + 1) / 2), Money(shares.First), Money(shares.Last)];

    private static string Reason(Mail mail) => Club.GetClubFineString(Fine.Of(mail).Matter);

    private static string Competition(Fixture match) => CompetitionManager.GetCompetitionName(match._compID);

    private static string Stage(Fixture match) => match._fixtureType == FixtureType.Playoffs
        ? Texts.Get("Playoffs")
        : CompetitionManager.GetRoundName(match._compID, match._round);

    private static string TVMoneyFor(Fixture match) => Money(CompetitionManager.GetBroadcastMatchTVMoney(match));
}
