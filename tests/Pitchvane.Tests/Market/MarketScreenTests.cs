using Pitchvane.Tests.Messages;

namespace Pitchvane.Tests.Market;

public sealed class MarketScreenTests : IDisposable
{
    private readonly HubWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void WishesAndNamesNarrowTheList()
    {
        var host = world.Host;
        Talks.HearOut(host);
        var market = PanelManager.Get<TransferMarket_Panel>()!;
        market.SetStartFilter(PlayingPosition.GK);
        market.BringIn();
        host.Tick(0.5f);
        var list = Ui.Root.Find<Table<Player>>(x => x.IsShown)!;
        Assert.NotEmpty(list.Items);
        Assert.All(list.Items, x => Assert.Equal((PlayingPosition.GK, false), (x._position, x._currentClub == world.Game._myClub)));
        Assert.Equal(list.Items.OrderByDescending(x => x._overall).Select(x => x._overall), list.Items.Select(x => x._overall));

        var wanted = DataManager.Players.First(x => x.IsProfessional && x._position == PlayingPosition.CF);
        host.Click(Ui.Root.Find<TextField>(x => x.IsShown)!);
        host.Type(wanted.GetSurname().ToLowerInvariant());
        host.Tick(0.5f);
        Assert.Contains(wanted, list.Items);
        Assert.All(list.Items, x => Assert.Contains(wanted.GetSurname(), x._playerName, StringComparison.OrdinalIgnoreCase));
    }
}
