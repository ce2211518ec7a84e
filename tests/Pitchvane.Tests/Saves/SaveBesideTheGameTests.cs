using System.Collections;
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
        Assert.True(NotificationPopUp.Instance!.IsAwaitingSave);
        world.Host.Tick(1);
        Assert.False(NotificationPopUp.Instance!.IsAwaitingSave);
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

    /// <summary>He can't be at two clubs after a crash, nor at none, nor can he have come for nothing.</summary>
    [Fact]
    public void Who_signs_while_it_runs_is_saved_with_all_that_he_cost()
    {
        LongWork.IsFrameEndless = false;
        var player = DataManager.Players.First(x => x._currentClub is { } club && club != world.Club);
        var (seller, buyer) = (player._currentClub!, world.Club);
        var trouble = new IOException("it has not ended");
        var save = DataManager.SaveInParts(x => trouble = x);
        Assert.True(save.MoveNext());
        buyer._squadController.Hire(player, 2_000, 750_000, 3, 10_000);
        var after = Describe();
        Finish(save);
        Assert.Null(trouble);
        Assert.Equal(DataManager.LoadResult.Career, CareerWorld.Load());
        Assert.Equal(after, Describe());

        string Describe() => string.Join(", ", new[] { seller, buyer }.Select(x => DataManager.GetClub(x._clubID)!)
            .Select(x => (x._financeController._balance, x._squadController._allPlayers.Exists(y => y._pID == player._pID))));
    }

    /// <summary>What happens while the files are written is in none of them, so the title must not know of it either.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void The_title_tells_of_the_career_that_was_saved(bool resigns)
    {
        LongWork.IsFrameEndless = false;
        var save = DataManager.SaveInParts(Assert.Null);
        while (save.MoveNext() && save.Current is not Until) { }
        if (resigns) CareerChoices.LeaveClub(fired: false);
        else world.Club._clubName = "Renamed again";
        Finish(save);
        Settings.Reload();
        Assert.Equal("Renamed", Settings.GetString(DataManager.localSaveClubPref));
        Assert.Equal(DataManager.LoadResult.Career, CareerWorld.Load());
        Assert.Equal("Renamed", DataManager.GetClub(DataManager.CurrentUser!._club)?._clubName);
    }

    private static void Finish(IEnumerator save)
    {
        while (save.MoveNext()) SpinWait.SpinUntil(() => save.Current is not Until { Holds: false });
    }

    private static bool IsSaved(string clubName) =>
        Files.ReadBytes(DataManager.GlobalFilePath + DataManager.clubsBinary).AsSpan().IndexOf(Encoding.UTF8.GetBytes(clubName)) >= 0;
}
