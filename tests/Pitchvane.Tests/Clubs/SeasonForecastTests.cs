namespace Pitchvane.Tests.Clubs;

public sealed class SeasonForecastTests : IDisposable
{
    private readonly MoneyWorld world = new(20, PVXUser.UserRole.Director);

    public void Dispose() => world.Dispose();

    /// <summary>Nobody buys, sells or plays: whatever day one looks, the season ends with the same money, and it does.</summary>
    [Theory, InlineData(2023), InlineData(2024), InlineData(2026)]
    public void What_a_quiet_season_leaves_is_known_on_every_day_of_it(int year)
    {
        var (club, money) = (MoneyWorld.Club, MoneyWorld.Money);
        (club._tier, money._financialHealth, money._balance) = (2, 3, 100_000_000); // no cup abroad is played here
        DateManager.SetDate(new DateTime(year, 6, 7));
        money.CalculateBudgets(resetSeasonValues: true, simulateAnyClubMode: false);
        Dictionary<DateTime, int> forecasts = [];
        for (var day = new DateTime(year, 6, 8); day < new DateTime(year + 1, 6, 7); day = day.AddDays(1))
        {
            DateManager.SetDate(day);
            forecasts[day] = money.GetForecast().ClosingBalance;
            if (day is { Month: 6, Day: 15 }) money.FinaliseSeasonTicketSales();
            if (!DateManager.IsWeeklyProcessDay()) continue;
            if (day is { Month: 5, Day: >= 24 and <= 30 }) club.AwardFinalTvMoney();
            var isLast = DateManager.CountWeeklyCloses() == 1;
            if (isLast) money.SpendDevFunds(money.GetUnspentForBuilding());
            money.UpdateWeeklyFinances();
            if (!isLast) continue;
            money.ProcessTaxAndDividends(boradWillDevelopNewStadium: false);
            break;
        }
        // What is left of a pound at every close is lost, and the tax is a round sum.
        Assert.All(forecasts, x => Assert.InRange(x.Value - money._balance, -200, 200));
        DateManager.SetDate(new DateTime(year + 1, 6, 7));
        Assert.Equal(money._balance, money.GetForecast().ClosingBalance);
    }
}
