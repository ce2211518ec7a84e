using System.Text;
using Pitchvane.Tests.Messages;

namespace Pitchvane.Tests.Saves;

public sealed class SaveBesideTheGameTests : IDisposable
{
    private readonly HubWorld world = new();

    public SaveBesideTheGameTests()
    {
        Talks.HearOut(world.Host);
        DataManager.SaveGame();
        world.Club._clubName = "Renamed";
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void It_ends_behind_its_notice_while_the_days_wait()
    {
        PanelManager.DoNotifiedSave();
        world.Host.Tick(0.4f);
        Assert.True(PanelManager.WaitingForNotifiedSave());
        world.Host.Tick(1);
        Assert.False(PanelManager.WaitingForNotifiedSave());
        Assert.NotNull(Ui.Top.Find<Text>(x => x.Value == Texts.Get("GameSaved")));
        Assert.True(IsSaved("Renamed"));
    }

    /// <summary>Who leaves the game at once must not find a save of two halves.</summary>
    [Fact]
    public void A_save_at_once_comes_first()
    {
        LongWork.IsFrameEndless = false;
        var hasEnded = false;
        var slow = DataManager.SaveInParts(_ => hasEnded = true);
        Assert.True(slow.MoveNext());
        world.Club._clubName = "Renamed again";
        DataManager.SaveGame();
        Assert.False(slow.MoveNext() || hasEnded);
        Assert.True(IsSaved("Renamed again"));
    }

    private static bool IsSaved(string clubName) =>
        Files.ReadBytes(DataManager.GlobalFilePath + DataManager.clubsBinary).AsSpan().IndexOf(Encoding.UTF8.GetBytes(clubName)) >= 0;
}
