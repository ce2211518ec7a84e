namespace Pitchvane.Game;

/// <summary>
/// The user's campaigns for more fans: two that run from month to month and cost money every week, and one of 28 days that is
/// bought with coins.
/// </summary>
public sealed partial class FanbaseCampaignController : IRecord
{
    public enum CampaignType { SocialMedia, Community, EmergingMarkets, Max }

    private static readonly Phrase[] names = ["SocialMediaCampaign", "CommunityCampaign", "EmergingMarketsCampaign"];

    public const int emergingMarketsCampaignLength = 28;

    public static event Action? CampaignStarted;

    public static string GetName(CampaignType type) => (uint)type < names.Length ? Texts.Get(names[(int)type]) : "";

    public bool socialMediaCampaignRunning;
    public int socialMediaCampaignMonthlyFanbase;
    public int socialMediaCampaignTotalFanbase;
    public int socialMediaCampaignDurationMonths;
    public bool communityCampaignRunning;
    public int communityCampaignMonthlyFanbase;
    public int communityCampaignTotalFanbase;
    public int communityCampaignDurationMonths;

    /// <summary>Counts on below 0 after the end.</summary>
    public int emergingMarketsCampaignDaysLeft;

    public int emergingMarketsCampaignWeeklyFanbase;
    public int emergingMarketsCampaignTotalFanbase;

    /// <summary>The club's fans a month ago.</summary>
    public int lastMonthsFanbase;

    public void PassFields(RecordPass pass)
    {
        pass.Bool(ref socialMediaCampaignRunning);
        pass.Int32(ref socialMediaCampaignMonthlyFanbase);
        pass.Int32(ref socialMediaCampaignTotalFanbase);
        pass.Int32(ref socialMediaCampaignDurationMonths);
        pass.Bool(ref communityCampaignRunning);
        pass.Int32(ref communityCampaignMonthlyFanbase);
        pass.Int32(ref communityCampaignTotalFanbase);
        pass.Int32(ref communityCampaignDurationMonths);
        pass.Int32(ref emergingMarketsCampaignDaysLeft);
        pass.Int32(ref emergingMarketsCampaignWeeklyFanbase);
        pass.Int32(ref emergingMarketsCampaignTotalFanbase);
        pass.Int32(ref lastMonthsFanbase);
    }

    public bool IsCampaignRuning(CampaignType campaign) => campaign switch
    {
        CampaignType.SocialMedia => socialMediaCampaignRunning,
        CampaignType.Community => communityCampaignRunning,
        CampaignType.EmergingMarkets => emergingMarketsCampaignDaysLeft > 0,
        _ => false,
    };
}
