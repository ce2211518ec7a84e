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

    [Fact]
    public void Emerging_markets_grow_in_four_weekly_steps_and_end_with_a_report()
    {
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
        Assert.Equal(MoneyWorld.Club._fanbase - 1_000_000, CampaignResult.Of(MoneyWorld.LastMail(Mail.MailType.CampaignReport)).Fans);
        Assert.InRange(MoneyWorld.Club._fanbase, 1_044_500, 1_045_000);
    }
}
