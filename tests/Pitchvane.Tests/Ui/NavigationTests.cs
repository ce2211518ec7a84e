namespace Pitchvane.Tests.UserInterface;

public sealed class NavigationTests : IDisposable
{
    private readonly HubWorld world = new();

    public NavigationTests()
    {
        TickerTapeList.ClearAllMessages();
        while (PanelManager.Instance is { IsPopUpActive: true })
        {
            PanelManager.Foremost!.Dismiss();
            world.Host.Tick(1);
        }
    }

    private static NavigationBar Bar => Ui.Root.Find<NavigationBar>()!;

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(true, 10)]
    [InlineData(false, 7)]
    public void From_every_screen_each_icon_leads_to_another_room(bool hasClub, int rooms)
    {
        if (!hasClub) world.Game._myClub = null;
        world.Host.Tick(1);
        HashSet<BasePanel?> reached = [];
        for (var i = 0; i < rooms; i++)
        {
            world.Host.Click(Icons[i]);
            world.Host.Tick(1);
            reached.Add(PanelManager.Foremost);
        }
        Assert.Equal((rooms, rooms), (Icons.Count, reached.Count));
    }

    [Fact]
    public void The_tab_key_reaches_the_bar_after_the_screen()
    {
        List<bool> isBar = [];
        for (var i = 0; i < 60; i++)
        {
            world.Host.Press(Key.Tab);
            isBar.Add(Bar.Contains(Ui.Focus));
        }
        Assert.False(isBar[0]);
        Assert.Equal(Icons.Count, isBar.SkipWhile(x => !x).TakeWhile(x => x).Count());
    }

    [Fact]
    public void Whoever_has_clicked_his_way_home_has_the_next_day_at_hand()
    {
        world.Host.Press(Key.Tab);
        world.Host.Click(Icons[0]);
        world.Host.Tick(1);
        Assert.False(Bar.Contains(Ui.Focus));
        Assert.NotNull(Ui.Focus);
    }

    private static List<Tile> Icons
    {
        get
        {
            List<Tile> found = [];
            Bar.Find<Tile>(x =>
            {
                found.Add(x);
                return false;
            });
            return found;
        }
    }
}
