using Pitchvane.Tests.Messages;

namespace Pitchvane.Tests;

public sealed class StaffScreenTests : IDisposable
{
    private readonly HubWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void AnEmptyPostLeadsToSomebodyWhoTakesIt()
    {
        Talks.HearOut(world.Host);
        var staff = world.Club._staffController;
        staff._allStaff[(int)StaffType.YouthScout] = null;
        Destinations.Go(new Way(Destination.StaffRoom));
        world.Host.Tick(1);
        Press("YouthScout");
        Assert.Equal(StaffType.YouthScout, StaffTransferMarket_Panel.GetStaffRoleFilter());
        Press("FreeAgent", inList: true);
        world.Host.Click(Ui.Root.Find<Button>(x => x.IsShown && x.Caption.Equals((Phrase)"UI_HireNow"))!);
        world.Host.Tick(1);
        Assert.True(Staff.IsReal(staff._allStaff[(int)StaffType.YouthScout]));
        Assert.True(PanelManager.Get<HomeScreen_Panel>()!.IsShown);
    }

    [Fact]
    public void OnlyTheUsersOwnStaffCanBeDealtWith()
    {
        Talks.HearOut(world.Host);
        var other = DataManager.Clubs.Find(x => x != world.Club && x._tier == 1)!;
        Destinations.Go(new Way(Destination.StaffRoom, Club: other));
        world.Host.Tick(1);
        Assert.Null(Find("UI_FindSomebody"));
        world.Host.Click(Ui.Root.Find<Text>(x => x.IsShown && x.Value == other.GetStaffMember(StaffType.HeadCoach)!._name)!);
        world.Host.Tick(1);
        Assert.True(PanelManager.Get<Staff_Panel>()!.IsShown);
    }

    private void Press(string words, bool inList = false)
    {
        Element? place = Find(words, inList);
        while (place is not null and not Tile) place = place.Parent;
        world.Host.Click(place!);
        world.Host.Tick(1);
    }

    private static Text? Find(string words, bool inList = false) => Ui.Root.Find<Text>(x => x.IsShown && x.Shown == Texts.Get(words) && (!inList || x.Parent?.Parent?.Parent is Tile));
}
