using static Pitchvane.Game.PVXUser.UserRole;
using static Pitchvane.Tests.Voices.VoiceWorld;

namespace Pitchvane.Tests.Voices;

/// <summary>The last day of a month.</summary>
public sealed class MonthEndTests
{
    [Fact]
    public void Whoever_earns_in_the_market_pays_for_everything_once_before_it_comes_again()
    {
        using var world = new VoiceWorld(Director, new DateTime(2023, 9, 30));
        var money = Ours._financeController;
        money._netTransferFeesIncome = 3 * money.GetThreshold();
        List<int> matters = [];
        for (var i = 0; i < 17; i++)
        {
            var before = money._twOperatingCosts;
            Listen();
            Ours.CheckForMonthlyMessages();
            var letter = Assert.Single(MailManager.GetMail(false), x => x._mailType is Mail.MailType.FineMsg or Mail.MailType.IncidentMsg);
            var (matter, amount) = Fine.Of(letter);
            Assert.Equal(matter < Club.FineClubMessages.IncAcademy, letter._mailType == Mail.MailType.FineMsg);
            Assert.Equal(amount, money._twOperatingCosts - before);
            Assert.InRange(amount, money.GetThreshold() / 101, money.GetThreshold() / 19);
            matters.Add((int)matter);
        }
        Assert.Equal(16, matters.Take(16).Distinct().Count());
    }

    [Theory]
    [InlineData(Director, 12, Mail.MailType.QtrBudgetReview)]
    [InlineData(Manager, 9, Mail.MailType.QtrBudgetReview)]
    [InlineData(Chairman, 12, Mail.MailType.QtrBudgetReviewCM)]
    [InlineData(Coach, 12, null)]
    [InlineData(Director, 11, null)]
    public void The_books_are_looked_at_every_quarter(PVXUser.UserRole role, int month, Mail.MailType? review)
    {
        using var world = new VoiceWorld(role, new DateTime(2023, month, DateTime.DaysInMonth(2023, month)));
        Ours.CheckForMonthlyMessages();
        Assert.Equal(review is { } letter ? [letter] : [],
            MailManager.GetMail(false).Select(x => x._mailType)
                .Where(x => x is Mail.MailType.QtrBudgetReview or Mail.MailType.QtrBudgetReviewCM));
    }

    /// <summary>Whoever keeps his budgets can still ruin the club; he hears it before the review does.</summary>
    [Theory]
    [InlineData(12, 5, MoneyOutlook.Profit), InlineData(3, 2, MoneyOutlook.Loss), InlineData(12, 1, MoneyOutlook.Weaker)]
    [InlineData(9, 1, MoneyOutlook.Weaker)]
    public void The_board_says_how_the_season_will_look_to_it(int month, int health, MoneyOutlook outlook)
    {
        using var world = new VoiceWorld(Director, new DateTime(2023, month, DateTime.DaysInMonth(2023, month)));
        var money = Ours._financeController;
        money._financialHealth = (sbyte)health;
        money.UpdateBalance((health == 2 ? 20 : 0) * money.GetThreshold() - money._balance);
        money._netOperatingCosts += outlook == MoneyOutlook.Loss ? money.GetForecast().Income - money.GetForecast().Outgoings + 1 : 0;
        Ours.CheckForMonthlyMessages();
        Assert.Equal(outlook, BudgetReview.Of(MailManager.GetMail(false).Find(x => x._mailType == Mail.MailType.QtrBudgetReview)!).Outlook);
    }

    [Fact]
    public void A_forecast_adds_up()
    {
        using var world = new VoiceWorld(Chairman, new DateTime(2023, 12, 31));
        var money = Ours._financeController;
        var forecast = money.GetForecast();
        // The season began with what is in the bank now, less what has come of it so far.
        Assert.Equal(money._balance - money.GetAnnualNet() + forecast.Income - forecast.Outgoings - forecast.LoanRepayments - forecast.Tax,
            forecast.ClosingBalance);
        Assert.True(forecast.Income > money.GetAnnualRevenue());
    }

    [Fact]
    public void Those_who_behave_worst_make_most_trouble()
    {
        using var world = new VoiceWorld(Director, new DateTime(2023, 9, 30));
        List<Player> players = [new() { _behaviour = 20 }, new() { _behaviour = 90 }, new() { _behaviour = 50 }];
        var drawn = Enumerable.Range(0, 3600).Select(_ => Ours.GetRandomPoorlyBehavedPlayer(players)!._behaviour)
            .CountBy(x => x).ToDictionary();
        Assert.InRange(drawn[20], 2600, 2800);
        Assert.InRange(drawn[50], 720, 880);
        Assert.Null(Ours.GetRandomPoorlyBehavedPlayer([]));
    }
}
