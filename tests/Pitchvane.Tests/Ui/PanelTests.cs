namespace Pitchvane.Tests.UserInterface;

public sealed class PanelTests : IDisposable
{
    private readonly HeadlessHost host;
    private readonly FirstPanel first = new();
    private readonly SecondPanel second = new();
    private readonly PopUp popUp = new();
    private readonly PanelGroup main;

    public PanelTests()
    {
        Ui.Reset();
        host = new HeadlessHost();
        main = new PanelGroup { first, second };
        PanelManager.Open(first, main, new PanelGroup(isPopupGroup: true) { popUp });
        host.Tick();
    }

    public void Dispose()
    {
        host.Dispose();
        Stage.Reset();
        Ui.Reset();
    }

    [Fact]
    public void One_screen_replaces_the_other_and_holds_the_lock_until_it_has_arrived()
    {
        Assert.True(first.IsActive);
        second.BringIn();
        Assert.True(Ui.IsLocked);
        Assert.Equal(second, main.ActivePanel);
        host.Tick(0.1f);
        Assert.True(second.IsShown && !first.IsShown && Ui.IsLocked);
        host.Tick(0.5f);
        Assert.False(Ui.IsLocked);
        Assert.True(second.IsActive);
        Assert.Equal(1, second.Fills);
    }

    [Fact]
    public void Escape_closes_the_pop_up_first_and_then_goes_back()
    {
        second.BringIn();
        host.Tick(0.5f);
        popUp.BringIn();
        host.Tick(0.5f);
        host.Press(Key.Escape);
        host.Tick(0.5f);
        Assert.False(popUp.IsShown);
        Assert.True(second.IsActive);
        host.Press(Key.Escape);
        host.Tick(0.5f);
        Assert.True(first.IsActive);
        Assert.Empty(main.History);
    }

    [Fact]
    public void A_window_of_another_size_gets_a_layout_of_its_own()
    {
        Ui.Resize(1280, 720);
        host.Tick();
        var low = Ui.Root.Find<Page>();
        Ui.Resize(1440, 900);
        host.Tick();
        Assert.NotSame(low, Ui.Root.Find<Page>());
    }

    [Fact]
    public void Only_the_last_ten_screens_are_remembered()
    {
        for (var i = 0; i < 12; i++)
        {
            (i % 2 == 0 ? (BasePanel)second : first).BringIn();
            host.Tick(0.5f);
        }
        Assert.Equal(10, main.History.Count);
    }

    [Fact]
    public void The_way_back_through_a_house_ends_where_it_began()
    {
        FirstPanel home = new(), room = new(), next = new();
        var house = new PanelGroup { Navigation = new() };
        foreach (var panel in (FirstPanel[])[home, room, next]) house.Add(panel);
        PanelManager.Open(home, house);
        for (var i = 0; i < 15; i++) (i % 2 == 0 ? room : next).BringIn();
        for (var i = 0; i < 10; i++) house.PreviousPanel();
        Assert.Same(home, house.ActivePanel);
    }

    [Fact]
    public void A_screen_that_throws_says_so_and_can_be_left()
    {
        second.Throws = true;
        second.BringIn();
        host.Tick(0.5f);
        Assert.NotNull(Ui.Root.Find<FailurePage>());
        Assert.False(Ui.IsLocked);
        host.Press(Key.Escape);
        host.Tick(0.5f);
        Assert.True(first.IsActive);
    }

    [Fact]
    public void A_pop_up_that_fails_can_be_put_away()
    {
        popUp.Throws = true;
        popUp.BringIn();
        host.Tick(0.5f);
        host.Click(Ui.Root.Find<FailurePage>()!.Find<Button>()!);
        host.Tick(0.5f);
        Assert.False(popUp.IsShown);
    }

    [Fact]
    public void From_one_pop_up_to_the_next_the_screens_below_stay_dark_and_only_one_is_seen()
    {
        PopUp before = new(), next = new();
        var popUps = new PanelGroup(isPopupGroup: true) { before, next };
        PanelManager.Open(null, popUps);
        before.BringIn();
        host.Tick(0.5f);
        before.Dismiss();
        next.BringIn();
        host.Tick();
        Assert.Equal(1, popUps.Background!.View.Alpha);
        Assert.Single(popUps.View.Children, x => x.Visible);
    }

    [Fact]
    public void The_screen_that_the_last_scene_wished_for_comes_in_once()
    {
        Objects.Destroy(PanelManager.Instance);
        PanelManager.OnSceneLoadTrasition = PanelManager.Get<SecondPanel>;
        var (start, wished) = (new FirstPanel(), new SecondPanel());
        Objects.Destroy(PanelManager.Open(null, new PanelGroup { new FirstPanel() })); // on the way there something is loaded
        PanelManager.Open(start, new PanelGroup { start, wished });
        host.Tick(0.5f);
        Assert.True(wished.IsActive);
        Assert.Null(PanelManager.OnSceneLoadTrasition);
    }

    private class FirstPanel : BasePanel
    {
        public bool Throws { get; set; }

        public int Fills { get; private set; }

        protected override Element Layout() => new Page("UI_ScreenFailed");

        protected override void Fill() => Fills++;

        protected override void ActivePanelUpdate()
        {
            if (Throws) throw new InvalidOperationException("as it must");
        }
    }

    private sealed class SecondPanel : FirstPanel;

    private sealed class PopUp : FirstPanel;
}
