namespace Pitchvane.Game;

public sealed partial class FanbaseCampaignController
{
    private const int daysResultStands = 30;

    /// <summary>By campaign, the share of the fanbase that a step brings.</summary>
    private static readonly float[] growth = [0.005f, 0.001f, 0.04f];

    public void ChangeClub(Club? newClub)
    {
        socialMediaCampaignRunning = communityCampaignRunning = false;
        socialMediaCampaignMonthlyFanbase = socialMediaCampaignTotalFanbase = socialMediaCampaignDurationMonths = 0;
        communityCampaignMonthlyFanbase = communityCampaignTotalFanbase = communityCampaignDurationMonths = 0;
        emergingMarketsCampaignDaysLeft = emergingMarketsCampaignWeeklyFanbase = emergingMarketsCampaignTotalFanbase = 0;
        lastMonthsFanbase = newClub?._fanbase ?? 0;
    }

    public void StartCampaign(CampaignType campaign)
    {
        switch (campaign)
        {
            case CampaignType.SocialMedia:
                socialMediaCampaignRunning = true;
                socialMediaCampaignTotalFanbase = socialMediaCampaignDurationMonths = 0;
                break;
            case CampaignType.Community:
                communityCampaignRunning = true;
                communityCampaignTotalFanbase = communityCampaignDurationMonths = 0;
                break;
            case CampaignType.EmergingMarkets:
                emergingMarketsCampaignDaysLeft = emergingMarketsCampaignLength;
                emergingMarketsCampaignTotalFanbase = 0;
                break;
        }
        CampaignStarted?.Invoke();
        DataManager.CurrentUser?.targets.OnStartFanbaseCampaign(campaign);
    }

    public void DailyUpdate(Club? myClub)
    {
        if (myClub is null) return;
        var day = emergingMarketsCampaignLength + 1 - emergingMarketsCampaignDaysLeft--;
        if (day > emergingMarketsCampaignLength)
        {
            if (emergingMarketsCampaignDaysLeft == -daysResultStands) emergingMarketsCampaignTotalFanbase = 0;
            return;
        }
        if (day % 7 == 0) ApplyFanbaseIncrease(myClub, CampaignType.EmergingMarkets);
        if (emergingMarketsCampaignDaysLeft == 0 && myClub.GetStaffMember(StaffType.CommercialManager) is { } seller)
            MailManager.AddMail(Mail.MailType.CampaignReport, seller._name, 14, 0, Mail.WantsAttention, staff: seller, club: myClub,
                carries: new CampaignResult(CampaignType.EmergingMarkets, emergingMarketsCampaignTotalFanbase));
    }

    public void MonthlyUpdate(Club? myClub)
    {
        if (myClub is null) return;
        lastMonthsFanbase = myClub._fanbase;
        if (socialMediaCampaignRunning) ApplyFanbaseIncrease(myClub, CampaignType.SocialMedia);
        else socialMediaCampaignMonthlyFanbase = 0;
        if (communityCampaignRunning) ApplyFanbaseIncrease(myClub, CampaignType.Community);
        else communityCampaignMonthlyFanbase = 0;
    }

    public void EndOfSeason() => socialMediaCampaignRunning = communityCampaignRunning = false;

    public void ApplyFanbaseIncrease(Club? myClub, CampaignType campaign)
    {
        if (myClub is null) return;
        var fans = GetFanbaseMultiplier(myClub, campaign) * myClub._fanbase;
        switch (campaign)
        {
            case CampaignType.SocialMedia:
                WinMonthly(myClub, fans,
                    ref socialMediaCampaignMonthlyFanbase, ref socialMediaCampaignTotalFanbase, ref socialMediaCampaignDurationMonths);
                break;
            case CampaignType.Community:
                WinMonthly(myClub, fans,
                    ref communityCampaignMonthlyFanbase, ref communityCampaignTotalFanbase, ref communityCampaignDurationMonths);
                break;
            case CampaignType.EmergingMarkets:
                emergingMarketsCampaignWeeklyFanbase = Win(myClub, fans * 0.25f);
                emergingMarketsCampaignTotalFanbase += emergingMarketsCampaignWeeklyFanbase;
                break;
        }
    }

    /// <summary>Money a week for the monthly campaigns, coins for the emerging markets.</summary>
    public int GetCampaignCost(Club? myClub, CampaignType campaign) => (myClub, campaign) switch
    {
        (null, _) => 0,
        (_, CampaignType.SocialMedia) => myClub._fanbase / 200,
        (_, CampaignType.Community) => myClub._fanbase / 350,
        (_, CampaignType.EmergingMarkets) => StoreManager.GetBasePrice(StoreManager.PurchaseID.EmergingMarketsCampaign),
        _ => 0,
    };

    public int GetWeeklyCosts(Club? myClub) =>
        (socialMediaCampaignRunning ? GetCampaignCost(myClub, CampaignType.SocialMedia) : 0)
        + (communityCampaignRunning ? GetCampaignCost(myClub, CampaignType.Community) : 0);

    public float GetCommercialManagerInfluence(Club? myClub) => myClub?.GetStaffMember(StaffType.CommercialManager) is { } seller
        ? 1 + (seller.GetRating() - myClub.GetClubRating()) / 100f
        : 1;

    public float GetFanbaseMultiplier(Club? myClub, CampaignType campaign) =>
        campaign < CampaignType.Max ? growth[(int)campaign] * GetCommercialManagerInfluence(myClub) : 0;

    /// <summary>Every month a campaign runs it wins a tenth less, down to a tenth.</summary>
    private static void WinMonthly(Club club, float fans, ref int monthly, ref int total, ref int months)
    {
        monthly = Win(club, fans * Math.Max(1 - 0.1f * months, 0.1f));
        total += monthly;
        months++;
    }

    /// <summary>How many have really come: the biggest clubs win fewer.</summary>
    private static int Win(Club club, float fans)
    {
        var before = club._fanbase;
        club.AdjustFanbase((int)fans);
        return club._fanbase - before;
    }
}
