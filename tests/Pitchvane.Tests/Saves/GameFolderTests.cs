using Pitchvane.Lab;

namespace Pitchvane.Tests.Saves;

/// <summary>The player names a folder of his own; the game keeps to one below it, and to itself.</summary>
public sealed class GameFolderTests : IDisposable
{
    private readonly OwnFolder folder = new();
    private readonly string named = Files.DataFolder + "/stick";

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Careers_of_earlier_games_come_in_and_the_players_own_things_stay()
    {
        string[] ours = ["1/UserBinary.pvx", "1_2/PlayerBinary.pvx", "settings.json", "account.key", "account/values.json"];
        string[] his = ["2/holiday.jpg", "draft/novel.txt", "notes.txt"];
        foreach (var name in ours.Concat(his)) Files.WriteText($"{named}/{name}", name);
        Assert.True(GameFolder.Open(named));
        GameFolder.MoveIn(named);
        Assert.All(ours, x => Assert.Equal(x, Files.ReadText($"{named}/Pitchvane/{x}")));
        Assert.All(his, x => Assert.Equal(x, Files.ReadText($"{named}/{x}")));
    }

    [Fact]
    public void Settings_that_lie_beside_no_career_are_not_the_games()
    {
        Files.WriteText(named + "/settings.json", "{}");
        Assert.True(GameFolder.Open(named));
        GameFolder.MoveIn(named);
        Assert.True(Files.Exists(named + "/settings.json"));
    }

    [Fact]
    public void Whoever_names_the_games_own_folder_finds_the_same_careers()
    {
        GameFolder.Open(named);
        Files.WriteText(Files.DataFolder + "/1/UserBinary.pvx", "");
        var own = Files.DataFolder;
        Assert.True(GameFolder.Open(own));
        GameFolder.MoveIn(own);
        Assert.True(Files.Exists($"{named}/Pitchvane/1/UserBinary.pvx"));
    }

    [Fact]
    public void One_game_at_a_time_works_in_a_folder()
    {
        GameFolder.Open(named);
        var held = Files.DataFolder;
        Files.UseFolder(named + "/elsewhere");
        using (new FileStream(held + "/pitchvane.lock", FileMode.Open, FileAccess.ReadWrite, FileShare.None))
            Assert.False(GameFolder.Open(named));
        Assert.True(GameFolder.Open(named));
    }

    /// <summary>Twice in every folder: the first time, it is new to them all.</summary>
    [Fact]
    public void Of_copies_started_in_the_same_instant_one_gets_the_careers()
    {
        using var copies = new CopiesAtOnce(6);
        Assert.All(Enumerable.Range(0, 30), x => Assert.Equal(1, copies.Open($"{named}/{x / 2}")));
    }
}
