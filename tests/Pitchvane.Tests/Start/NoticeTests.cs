namespace Pitchvane.Tests.Start;

public sealed class NoticeTests : IDisposable
{
    private readonly OwnFolder folder = new();
    private readonly HeadlessHost host;

    public NoticeTests()
    {
        Ui.Reset();
        host = new HeadlessHost();
        var panel = new SettingsPanel();
        PanelManager.Open(panel, new PanelGroup { panel });
        host.Tick();
    }

    public void Dispose()
    {
        host.Dispose();
        Stage.Reset();
        Ui.Reset();
        folder.Dispose();
    }

    [Fact]
    public void A_notice_leaves_by_itself_unless_it_waits()
    {
        PanelManager.ShowNotification("Hired", "A new scout", doWaitForDismiss: false);
        host.Tick(1.4f);
        Assert.True(IsUp("Hired"));
        host.Tick(0.3f);
        Assert.False(IsUp("Hired"));
        PanelManager.ShowProcessingMessage();
        host.Tick(60);
        Assert.True(IsUp("Loading the game"));
        PanelManager.DismissProcessingMessage();
        host.Tick(0.1f);
        Assert.False(IsUp("Loading the game"));
    }

    /// <summary>Here it fails, for there is no career: then a match that was run away from is still to be lost.</summary>
    [Fact]
    public void A_save_is_announced_before_it_runs()
    {
        ForcedLoss.Take();
        PanelManager.DoNotifiedSave();
        host.Tick(0.4f);
        Assert.True(NotificationPopUp.Instance!.IsAwaitingSave && IsUp("Saving the game"));
        host.Tick(0.3f);
        Assert.False(NotificationPopUp.Instance!.IsAwaitingSave || IsUp("Saving the game"));
        Assert.True(IsUp(Texts.Get("UI_NothingSaved")));
        ForcedLoss.TakeBack();
        Assert.True(ForcedLoss.IsDue);
    }

    private static bool IsUp(string title) => Ui.Top.Find<Text>(x => x.Value == title) is not null;
}
