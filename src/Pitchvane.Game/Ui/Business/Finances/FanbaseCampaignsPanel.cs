using static Pitchvane.Game.FanbaseCampaignController;
using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>Three campaigns for more fans, as posters on a wall. The commercial manager runs them.</summary>
internal static class FanbaseCampaignsPanel
{
    private static readonly (CampaignType Type, IconName Icon, Color Colour, float Turn)[] posters =
    [
        (CampaignType.SocialMedia, "social-media", Color.Hex(0x2B5D8C), -1),
        (CampaignType.Community, "community", Color.Hex(0x1D6B49), 0.7f),
        (CampaignType.EmergingMarkets, "emerging-markets", Color.Hex(0xB5601E), -0.5f),
    ];

    public static Element Of(Club club, PVXUser user) => new Layers(height: Ui.IsLow ? 260 : 380)
    {
        Poster.Wall(),
        new Grid([Length.Rest, Length.Rest, Length.Rest], [Length.Rest], gap: 16, padding: 20)
        {
            posters.Select(x => Sheet(club, user.campaignController, x)),
        },
    }.Corner(4).Clip();

    private static Poster Sheet(Club club, FanbaseCampaignController campaigns,
        (CampaignType Type, IconName Icon, Color Colour, float Turn) of)
    {
        var (type, icon, colour, turn) = of;
        var isRunning = campaigns.IsCampaignRuning(type);
        var cost = campaigns.GetCampaignCost(club, type);
        var won = type switch
        {
            CampaignType.SocialMedia => campaigns.socialMediaCampaignMonthlyFanbase,
            CampaignType.Community => campaigns.communityCampaignMonthlyFanbase,
            _ => campaigns.emergingMarketsCampaignTotalFanbase,
        };
        return new Poster(icon, colour, turn)
        {
            new Text(GetName(type), Font.Head20, align: TextAlign.Centre, lines: 2),
            new Text(Texts.Get("UI_FansWon", Locale.Number(won)), Font.Text14, align: TextAlign.Centre).Soft(),
            type == CampaignType.EmergingMarkets
                ? new Row(gap: 5) { new Icon("coin", 16, Palette.Warn), new Text(Locale.Number(cost), Font.Bold14) }
                : new Text(Texts.Get("CampaignCosts", Money(cost)), Font.Bold14, align: TextAlign.Centre),
            isRunning ? new Label("UI_CampaignRuns", Font.Head20, Palette.Good).Height(32)
                : new Button("UI_Start", () => Start(type), ButtonStyle.Strong, size: ButtonSize.Small) { Enabled = HasSeller(club) }
                    .Tip(HasSeller(club) ? "" : Texts.Get("UI_NoSeller")),
        };
    }

    private static bool HasSeller(Club club) => club.GetStaffMember(StaffType.CommercialManager) is not null;

    private static void Start(CampaignType type)
    {
        if (MyClub?.GetStaffMember(StaffType.CommercialManager) is { } seller)
            PanelManager.ShowTickerTapeMessage(seller,
                type == CampaignType.EmergingMarkets ? TickerTapePanelType.EMCampaignConf : TickerTapePanelType.CampaignConf,
                "BtnNo", "BtnYes", carries: new Campaign(type));
    }
}
