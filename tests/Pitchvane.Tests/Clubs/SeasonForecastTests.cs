namespace Pitchvane.Tests.Clubs;

public sealed class SeasonForecastTests : IDisposable
{
    private readonly MoneyWorld world = new(20, PVXUser.UserRole.Director);

    public void Dispose() => world.Dispose();

    /// <summary>Nobody buys, sells or plays: whatever day one looks, the season ends with the same money, and it does.</summary>
    [Theory, InlineData(2023), InlineData(2024), InlineData(2026)]
    public void What_a_quiet_season_leaves_is_known_on_every_day_of_it(int year)
    {
        var money = MoneyWorld.Money;
        Begin(year);
        Dictionary<DateTime, int> forecasts = [];
        PlayOn(day => forecasts[day] = money.GetForecast().ClosingBalance);
        // What is left of a pound at every close is lost, and the tax is a round sum.
        Assert.All(forecasts, x => Assert.InRange(x.Value - money._balance, -200, 200));
        DateManager.SetDate(new DateTime(year + 1, 6, 7));
        Assert.Equal(money._balance, money.GetForecast().ClosingBalance);
    }

    /// <summary>The league's last payment saves the season, but the bank doesn't wait for it.</summary>
    [Theory, InlineData(0, true), InlineData(3_000_000, false)]
    public void A_chairman_hears_in_summer_that_his_bank_will_come_in_spring(int overdraft, bool isShort)
    {
        var money = MoneyWorld.Money;
        Begin(2023);
        MoneyWorld.User.userRole = PVXUser.UserRole.Chairman;
        DateManager.SetDate(new DateTime(2023, 7, 1));
        MoneyWorld.User.ApplyOverDraft(overdraft);
        money._balance -= money.GetForecast().Lowest + 2_000_000;
        var told = money.GetForecast();
        Assert.True(told.ClosingBalance > 0 && money._balance > 0);
        Assert.Equal((isShort, isShort), (told.Short > 0, told.Shortfall is not null));
        int lowest = money._balance, visits = 0;
        PlayOn(day =>
        {
            lowest = Math.Min(lowest, money._balance);
            if (day.Day == 1 && money.IsOverdrawn()) visits++;
        });
        Assert.InRange(lowest, -2_000_000, -2_000_000 + 3 * money.GetTotalWageBill(true)); // the last weeks are counted, too
        Assert.Equal(isShort, visits > 0);
    }

    private static void Begin(int year)
    {
        var (club, money) = (MoneyWorld.Club, MoneyWorld.Money);
        (club._tier, money._financialHealth, money._balance) = (2, 3, 100_000_000); // no cup abroad is played here
        club._clubRating = 99; // a table without matches ends as it began, with him on top
        DateManager.SetDate(new DateTime(year, 6, 7));
        money.CalculateBudgets(resetSeasonValues: true, simulateAnyClubMode: false);
    }

    private static void PlayOn(Action<DateTime> look)
    {
        var (club, money) = (MoneyWorld.Club, MoneyWorld.Money);
        for (var day = DateManager.gameDate.AddDays(1); ; day = day.AddDays(1))
        {
            DateManager.SetDate(day);
            look(day);
            if (day is { Month: 6, Day: 15 }) money.FinaliseSeasonTicketSales();
            if (!DateManager.IsWeeklyProcessDay()) continue;
            if (day is { Month: 5, Day: >= 24 and <= 30 }) club.AwardFinalTvMoney();
            var isLast = DateManager.CountWeeklyCloses() == 1;
            if (isLast) money.SpendDevFunds(money.GetUnspentForBuilding());
            money.UpdateWeeklyFinances();
            if (!isLast) continue;
            money.ProcessTaxAndDividends(boradWillDevelopNewStadium: false);
            return;
        }
    }
}
