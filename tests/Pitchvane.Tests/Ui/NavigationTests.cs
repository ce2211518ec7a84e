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

    /// <summary>What has settled itself overnight, and what was just stuck in, is counted no longer.</summary>
    [Fact]
    public void The_bar_counts_what_waits()
    {
        AchievementManager.UnlockAchievement(AchievementManager.Achievement.HireU23Manager);
        MailManager.ClearMail();
        MailManager.AddMail(Mail.MailType.YouthPlayerPromoted, "x", player: world.Game._myClub!._squadController._allPlayers[0]);
        PanelManager.Show<AchievementPanel>();
        world.Host.Tick(1);
        Assert.Equal(["1", "1"], Numbers);
        MailManager.GetMail(unreadOnly: false)[0]._read = true;
        world.Game.StopAdvance();
        world.Host.Tick(1);
        Assert.Equal(["1"], Numbers);
        world.Host.Click(Ui.Root.Find<Button>(x => x.Caption == "UI_StickItIn" && x.IsShown)!);
        world.Host.Tick(1);
        Assert.Empty(Numbers);
    }

    private static List<string> Numbers => FindAll<Plate>().ConvertAll(x => x.Words.Value);

    private static List<Tile> Icons => FindAll<Tile>();

    private static List<T> FindAll<T>() where T : Element
    {
        List<T> found = [];
        Bar.Find<T>(x =>
        {
            found.Add(x);
            return false;
        });
        return found;
    }
}
