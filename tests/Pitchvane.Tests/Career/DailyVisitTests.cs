namespace Pitchvane.Tests.Career;

public sealed class DailyVisitTests : IDisposable
{
    private readonly CareerWorld world = new("Hexborough United");

    private static PVXUser User => DataManager.CurrentUser!;

    public void Dispose() => world.Dispose();

    /// <param name="visits">The days since the last visit, by the machine's clock, which may have been ahead.</param>
    [Theory]
    [InlineData(new[] { 0 }, 5, 0), InlineData(new[] { 1 }, 6, 1), InlineData(new[] { 2 }, 1, 1), InlineData(new[] { 1, 0, 0 }, 6, 1)]
    [InlineData(new[] { -400 }, 5, 0), InlineData(new[] { -400, 1 }, 6, 1), InlineData(new[] { -1, 1, 1 }, 7, 2)]
    public void Every_day_in_a_row_counts_and_is_rewarded_once(int[] visits, int daysInARow, int bonuses)
    {
        RewardsList.HardReset();
        (User.ConsecutiveDaysPlayed, User._coins) = (5, 0);
        foreach (var days in visits)
        {
            Settings.SetString("LastLogOn", Clock.LocalNow.AddDays(-days).ToString(DataManager.DateCulture));
            DailyVisits.Welcome(User);
            Assert.Equal(DateTime.Today, DateTime.Parse(Settings.GetString("LastLogOn"), DataManager.DateCulture).Date);
        }
        Assert.Equal((daysInARow, bonuses), (User.ConsecutiveDaysPlayed, RewardsList.Unpaid.Count() + (User.DailyBonusStarted ? 1 : 0)));
    }
}
