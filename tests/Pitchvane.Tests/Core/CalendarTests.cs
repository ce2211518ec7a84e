namespace Pitchvane.Tests.Core;

public sealed class CalendarTests : IDisposable
{
    public void Dispose() => DateManager.SetDate(DateManager.GetGameStartDate());

    [Theory]
    [InlineData("6/7/2023", 1, "7/4/2023", "6/7/2024")]
    [InlineData("6/6/2024", 366, "7/4/2023", "6/7/2024")]
    [InlineData("6/7/2024", 1, "7/2/2024", "6/7/2024")]
    [InlineData("6/8/2024", 2, "7/2/2024", "6/7/2025")]
    public void Seasons_run_from_7_June(string date, int dayIndex, string firstWeek, string seasonEnd)
    {
        DateManager.SetDate(date);
        Assert.Equal(dayIndex, DateManager.dayIndex);
        Assert.Equal(firstWeek, DateManager.fixtureWeekOne.ToString("M/d/yyyy"));
        Assert.Equal(seasonEnd, DateManager.GetEndOfSeasonDate().ToString("M/d/yyyy"));
    }

    [Fact]
    public void Every_season_has_52_weekly_days()
    {
        for (var year = 2023; year < 2100; year++)
        {
            var weeks = 0;
            for (var day = new DateTime(year, 6, 7); day < new DateTime(year + 1, 6, 7); day = day.AddDays(1))
            {
                DateManager.gameDate = day;
                if (DateManager.IsWeeklyProcessDay()) weeks++;
            }
            Assert.Equal(52, weeks);
        }
    }

    [Theory]
    [InlineData("7/4/2023", 1), InlineData("7/3/2023", 1), InlineData("6/27/2023", 0), InlineData("7/11/2023", 2)]
    public void Fixture_weeks_start_on_Tuesdays(string date, int week)
    {
        DateManager.SetDate(DateManager.GetGameStartDate());
        Assert.Equal(week, DateManager.GetFixtureWeek(DateTime.Parse(date, DataManager.DateCulture)));
    }

    [Fact]
    public void The_night_of_6_June_begins_a_season()
    {
        DateManager.SetDate("6/6/2024");
        DateManager.AdvanceDate();
        Assert.Equal((1, new DateTime(2024, 7, 2)), (DateManager.dayIndex, DateManager.fixtureWeekOne));
    }
}
