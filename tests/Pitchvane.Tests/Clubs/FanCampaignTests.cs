namespace Pitchvane.Tests.Clubs;

public sealed class FanCampaignTests : IDisposable
{
    private readonly MoneyWorld world = new();

    private static FanbaseCampaignController Campaigns => MoneyWorld.User.campaignController;

    public void Dispose() => world.Dispose();

    [Fact]
    public void Social_media_win_fewer_fans_every_month_and_cost_money_every_week()
    {
        Campaigns.StartCampaign(FanbaseCampaignController.CampaignType.SocialMedia);
        List<int> months = [];
        for (var month = 0; month < 11; month++)
        {
            MoneyWorld.Club._fanbase = 1_000_000;
            Campaigns.MonthlyUpdate(MoneyWorld.Club);
            months.Add(Campaigns.socialMediaCampaignMonthlyFanbase);
        }
        Assert.Equal((5_000, 4_500, 500), (months[0], months[1], months[10]));
        Assert.Equal(months.Sum(), Campaigns.socialMediaCampaignTotalFanbase);
        MoneyWorld.Club._fanbase = 1_000_000;
        Assert.Equal(5_000, Campaigns.GetWeeklyCosts(MoneyWorld.Club));
    }

    /// <summary>The biggest clubs win fewer, and are told so.</summary>
    [Theory]
    [InlineData(1_000_000, 4.5)]
    [InlineData(4_300_000, 1.8)]
    public void Emerging_markets_grow_in_four_weekly_steps_and_end_with_a_report(int fansBefore, double growth)
    {
        MoneyWorld.Club._fanbase = fansBefore;
        MoneyWorld.Hire(StaffType.CommercialManager, 80);
        MoneyWorld.Club._clubRating = 70;
        Campaigns.StartCampaign(FanbaseCampaignController.CampaignType.EmergingMarkets);
        List<int> growthDays = [];
        for (var day = 1; day <= 28; day++)
        {
            Assert.Empty(MailManager.GetMail(false));
            var fans = MoneyWorld.Club._fanbase;
            Campaigns.DailyUpdate(MoneyWorld.Club);
            if (MoneyWorld.Club._fanbase > fans) growthDays.Add(day);
        }
        Assert.Equal([7, 14, 21, 28], growthDays);
        var won = MoneyWorld.Club._fanbase - fansBefore;
        Assert.Equal(won, CampaignResult.Of(MoneyWorld.LastMail(Mail.MailType.CampaignReport)).Fans);
        Assert.Equal(growth, Math.Round(won * 100.0 / fansBefore, 1));
    }
}
