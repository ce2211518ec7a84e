using Pitchvane.Tests.Messages;

namespace Pitchvane.Tests.Clubs;

/// <summary>The rooms in which the user looks after the club's money.</summary>
public sealed class FinancePageTests
{
    [Fact]
    public void Tabs_turn_pages_and_back_leads_out_of_all_of_them()
    {
        using var world = new HubWorld();
        Talks.HearOut(world.Host);
        Destinations.Go(new Way(Destination.Finances));
        world.Host.Tick(1);
        foreach (var (tab, screen) in (Dictionary<string, BasePanel>)new()
        {
            ["UI_Ledger"] = PanelManager.Get<FinancialBreakdown_Panel>()!,
            ["UI_Budgets"] = PanelManager.Get<BudgetsPanel>()!,
            ["UI_Sponsors"] = PanelManager.Get<CommercialSponsorshipPanel>()!,
            ["UI_Fans"] = PanelManager.Get<MatchdayRevenuePanel>()!,
        })
        {
            Click(world, tab);
            Assert.True(screen.IsActive, tab);
        }
        world.Host.Press(Key.Escape);
        world.Host.Tick(1);
        Assert.True(PanelManager.Get<HomeScreen_Panel>()!.IsActive);
    }

    [Fact]
    public void A_season_tickets_price_answers_the_letter()
    {
        using var world = new HubWorld();
        MailManager.AddMail(Mail.MailType.SetSeasonTicketPrice, MailManager.GetFromMyClubAddress(), 7, 0, Mail.DecideNow);
        var letter = MailManager.GetMail(false).First(x => x._mailType == Mail.MailType.SetSeasonTicketPrice);
        Destinations.Go(new Way(Destination.TicketPrices, Mail: letter));
        world.Host.Tick(1);
        world.Host.Click(Ui.Root.Find<StepButton>(x => x.IsShown && x.IsActive)!);
        world.Host.Tick(1);
        Click(world, "UI_SetPrice");
        Assert.Equal(90, DataManager.CurrentUser!.GatePrice);
        Assert.DoesNotContain(letter, MailManager.GetMail(false));
    }

    [Fact]
    public void Fans_can_be_won_for_coins()
    {
        using var world = new HubWorld();
        Talks.HearOut(world.Host);
        DataManager.CurrentUser!._coins = 10_000;
        var fans = world.Club._fanbase;
        PanelManager.Show<MatchdayRevenuePanel>();
        world.Host.Tick(1);
        Click(world, "UI_WinFans");
        Click(world, "UI_Buy");
        Assert.Equal((fans + fans / 20, 0), (world.Club._fanbase, DataManager.CurrentUser._coins));
        Assert.NotNull(Ui.Root.Find<Text>(x => x.IsShown && x.Value == Locale.Number(world.Club._fanbase)));
    }

    [Fact]
    public void Trust_and_a_better_name_can_be_bought_where_they_are_shown()
    {
        using var world = new HubWorld();
        Talks.HearOut(world.Host);
        var user = DataManager.CurrentUser!;
        var trust = user.userMoraleData;
        (user._coins, user.reputation, trust.boardConfidenceInYou, trust.fansConfidenceInYou) = (8_000, 50, 40, 95);
        PanelManager.Show<BoardOfDirectorsPanel>();
        world.Host.Tick(1);
        Click(world, "PurchasePRCampaignName");
        Click(world, "UI_Buy");
        PanelManager.Show<MyProfilePanel>();
        world.Host.Tick(1);
        Click(world, "PurchaseBoostReputationName");
        Click(world, "UI_Buy");
        Assert.Equal((0, 55, 60, 100), (user._coins, user.reputation, trust.boardConfidenceInYou, trust.fansConfidenceInYou));
    }

    private static void Click(HubWorld world, Phrase caption)
    {
        world.Host.Click(Ui.Root.Find<Label>(x => x.IsShown && x.Value == caption)!);
        world.Host.Tick(1);
    }
}
