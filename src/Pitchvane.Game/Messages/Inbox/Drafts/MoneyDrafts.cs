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
        new(UnexpectedCosts, InjectedFunds, LoanRecieved) { Header = "EH_Finances", Says = m => [Money(m._value1)] },
        new(Dividends) { Header = "EH_Finances", Text = "E_Dividend", Says = m => [Money(m._value1)] },
        new(PromotionWageRise) { Header = "EH_Finances", Text = "PromotionWageRise", Says = m => [m._value1] },
        new(RelegationWageFall) { Header = "EH_Finances", Text = "RelegationWageFall", Says = m => [m._value1] },
        new(OverdraftExceeded) { Header = "EH_Finances", Says = m => [Money(m._value1), Money(m._value2)] },
        new(QtrBudgetReview) { Header = "EH_Finances", Says = m => [.. FourSums(m), JudgeBudget(m._value4, isSerious: m._value5 != 0)] },
        new(QtrBudgetReviewCM) { Header = "EH_Finances", Says = m => [.. FourSums(m), JudgeOverdraft(m._value3, limit: m._value4)] },
        new(AdminPointsDeduction, AdminPointsDeductionDelay) { Header = "PointsDeduction" },
        new(AnnualTaxPaid, AnnualTaxRebate) { Header = "EH_AnnualTax", Says = m => [Money(m._value1), Money(m._value2)] },
        new(FineMsg, IncidentMsg) { Header = "EH_Re-{0}", About = m => [Fine(m)], Says = m => [Money(m._value2), Fine(m)] },

        new(TVMoney)
        {
            Header = "EH_TV",
            Says = m => MyClub?._currentLeague is { } league
                ? [Money((long)m._value1 * (league.GetTeamCount() + 1) / 2), .. FourSums(m)[1..]]
                : null,
        },
        new(TVMoneyAwarded) { Header = "EH_TV", Text = "E_TVMoneyAward", Says = m => [Money(m._value1), Club.GetPositionString(m._value2)] },
        new(CupGameTV) { Header = "EH_TV", Says = m => MatchDrafts.Tell(m._value1, x => [Competition(x), MatchDrafts.Opponent(x), TVMoneyFor(x)]) },
        new(CupGameAutoTV) { Header = "EH_TV", Says = m => MatchDrafts.Tell(m._value1, x => [Competition(x), Stage(x), TVMoneyFor(x)]) },

        new(SeasonTicketSales) { Header = "EH_SeasonTicketSales", Says = m => [Locale.Number(m._value1), Money(m._value2)] },
        new(SetSeasonTicketPrice)
        {
            Header = "EH_TicketPrices",
            Text = "SetSeasonTicketPrice",
            Says = _ => MyClub is { } club ? [Money(club._financeController.GetDefaultSeasonTicketPrice())] : null,
        },
    ];

    private static string[] FourSums(Mail mail) => [Money(mail._value1), Money(mail._value2), Money(mail._value3), Money(mail._value4)];

    private static Phrase JudgeBudget(int margin, bool isSerious) =>
        margin >= 0 ? "BudgetReviewSurplus" : isSerious ? "BudgetReviewSerious" : "BudgetReviewDeficit";

    private static Phrase JudgeOverdraft(int expected, int limit) => expected switch
    {
        >= 0 => default,
        _ when limit < 1 => "E_QBRCMNoOD",
        _ when expected < -limit => "E_QBRCMOverOD",
        _ => "E_QBRCMInOD",
    };

    private static string Fine(Mail mail) => Club.GetClubFineString((Club.FineClubMessages)mail._value1);

    private static string Competition(Fixture match) => CompetitionManager.GetCompetitionName(match._compID);

    private static string Stage(Fixture match) => match._fixtureType == FixtureType.Playoffs
        ? Texts.Get("Playoffs")
        : CompetitionManager.GetRoundName(match._compID, match._round);

    private static string TVMoneyFor(Fixture match) => Money(CompetitionManager.GetBroadcastMatchTVMoney(match));
}
