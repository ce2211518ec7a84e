namespace Pitchvane.Tests.Market;

public sealed class ContractScreenTests : IDisposable
{
    private readonly HubWorld world = new();
    private readonly StaffRenewContractPopUp popUp = PanelManager.Get<StaffRenewContractPopUp>()!;

    private Player Player => world.Club._squadController._allPlayers[0];

    public void Dispose() => world.Dispose();

    [Fact]
    public void The_agent_comes_to_the_point_and_the_user_may_leave()
    {
        Destinations.Go(new Way(Destination.Renewal, Player));
        world.Host.Tick(1);
        Assert.Null(Find("SUBMIT OFFER"));
        world.Host.Tick(20);
        Assert.NotNull(Find("SUBMIT OFFER"));
        world.Host.Click(Find("No Thanks")!);
        world.Host.Tick(1);
        Assert.False(popUp.IsShown || Ui.IsLocked);
    }

    [Fact]
    public void What_is_on_the_table_is_signed_and_home_follows()
    {
        var (player, end) = (Player, Player._contractEndDate);
        (world.Club._financeController._transferBudget, DataManager.CurrentUser!.userRole) = (900_000_000, PVXUser.UserRole.Chairman);
        Destinations.Go(new Way(Destination.ContractTalks, player));
        world.Host.Tick(20);
        for (var i = 0; i < 60 && Find("ButtonOkay") is null; i++)
        {
            world.Host.Click(Find("Accept") ?? Find("SUBMIT OFFER")!);
            world.Host.Tick(0.2f);
            if (popUp.GetParentGroup()!.View.Find<StepButton>(x => x.IsShown) is null) continue;
            foreach (var plus in Steppers().Where((_, n) => n is 1 or 5)) world.Host.Click(plus);
        }
        Assert.True(player._contractEndDate > end);
        world.Host.Click(Find("ButtonOkay")!);
        world.Host.Tick(1);
        Assert.False(popUp.IsShown);
    }

    [Fact]
    public void A_new_signing_is_shown_once_and_only_while_he_is_there()
    {
        var panel = PanelManager.Get<NewSigningPanel>()!;
        var story = DataManager.UserMsgData()!;
        story.ShowNewSigningPlayerID = DataManager.Players.Find(x => x._currentClub is null)!._pID;
        Assert.False(panel.IsPending);
        story.ShowNewSigningPlayerID = Player._pID;
        Assert.True(panel.IsPending);
        panel.ShowNext();
        for (var i = 0; i < 10; i++) world.Host.Tick(0.5f);
        world.Host.Click(Find("ButtonOkay")!);
        world.Host.Tick(1);
        Assert.False(panel.IsShown || panel.IsPending);
    }

    private static Label? Find(Phrase caption) =>
        PanelManager.Foremost?.GetParentGroup()?.View.Find<Label>(x => x.IsShown && x.Value == caption);

    private List<StepButton> Steppers()
    {
        List<StepButton> found = [];
        popUp.GetParentGroup()!.View.Find<StepButton>(x =>
        {
            if (x.IsShown) found.Add(x);
            return false;
        });
        return found;
    }
}
