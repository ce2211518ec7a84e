namespace Pitchvane.Game;

/// <summary>The user's campaigns for more fans.</summary>
public partial class FanbaseCampaignController
{
    public enum CampaignType { SocialMedia, Community, EmergingMarkets, Max }
}
