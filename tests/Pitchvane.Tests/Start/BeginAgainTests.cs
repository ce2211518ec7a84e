using Pitchvane.Tests.Career;

namespace Pitchvane.Tests.Start;

/// <summary>Whoever begins again takes along what he has, into the same slot; until he has saved there, his old career waits.</summary>
public sealed class BeginAgainTests : IDisposable
{
    private readonly StartedGame game = new();

    public enum Place { Doors, Vacancies }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(Place.Doors, false), InlineData(Place.Vacancies, false), InlineData(Place.Doors, true), InlineData(Place.Vacancies, true)]
    public void Coins_are_neither_doubled_nor_lost_by_whoever_thinks_again(Place last, bool isKilled)
    {
        BecomeRich();
        AskForNewStart("SoftRestartTitle");
        if (last > Place.Doors) game.FillInPass(door: null);
        GoToTitle(isKilled);

        Assert.Equal((40_000, 50, 45), BeginIn(slot: 2));
        GoToTitle(isKilled);
        Assert.Equal((90_000, 76, 65), BeginIn(slot: 1));
        GoToTitle(isKilled);
        game.Press("UI_Continue");
        game.Host.Tick(2);
        Assert.Equal((120_000, 80, 65), Standing);
        GoToTitle(isKilled);
        Assert.Equal((40_000, 50, 65), BeginIn(slot: 1)); // a badge stays
    }

    [Fact]
    public void A_career_that_cannot_be_read_gives_back_what_its_user_had()
    {
        BecomeRich();
        Assert.True(DataManager.TrySave(out _));
        foreach (var folder in (string[])["/1/", "/1_2/"])
        {
            Files.DeleteFile(Files.DataFolder + folder + "Seal.txt");
            Files.WriteText(Files.DataFolder + folder + DataManager.clubsBinary, "?");
        }
        GoToTitle(isKilled: true);
        game.Press("UI_Continue");
        game.Host.Tick(2);
        game.Press("UI_CorruptBack");
        Assert.Equal((40_000, 50, 45), BeginIn(slot: 2));
        GoToTitle(isKilled: false);
        Assert.Equal((120_000, 76, 65), BeginIn(slot: 1));
    }

    private static bool IsAtTitle => Scenes.ActiveName == SceneName.Startup;

    private static PVXUser User => DataManager.CurrentUser!;

    private static (int Coins, int Reputation, int Badge) Standing => (User._coins, (int)User.managerReputation, User.managerialRating);

    private void BecomeRich()
    {
        game.Press("UI_NewGame");
        game.FillInPass(door: null);
        JobHunt.TakeJob(game.Host);
        (User._coins, User.managerReputation) = (120_000, 80);
        User.UpgradeToLevel(3);
        RewardsList.HardReset();
        DataManager.SaveGame();
    }

    private void AskForNewStart(string answer)
    {
        var talk = new TickerTapeEntry
        {
            panelType = TickerTapeEntry.TickerTapePanelType.Restart,
            Voice = Utils.GetRandomAgent(),
            backBtnText = "Back",
        };
        var chosen = new Conversation(talk, null, "").Answers.First(x => x.Caption == answer).Choose();
        Destinations.Go(chosen.Way!.Value);
        game.Host.Tick(2);
    }

    private (int Coins, int Reputation, int Badge) BeginIn(int slot)
    {
        DataManager.BeginCareer(slot);
        game.Host.Tick(1);
        game.FillInPass(door: null);
        return Standing;
    }

    /// <summary>By the way that the game offers, or by a power cut.</summary>
    private void GoToTitle(bool isKilled)
    {
        if (isKilled)
        {
            Settings.Reload();
            TestWorld.Clear();
            Scenes.Load(SceneName.Startup);
            game.Host.Tick(1);
            return;
        }
        if (Scenes.ActiveName == SceneName.GameHub) PanelManager.Get<Leave_Panel>()!.SaveAndGoToTitle();
        for (var i = 0; i < 3 && !IsAtTitle; i++)
        {
            game.Host.Press(Key.Escape);
            game.Host.Tick(2);
        }
        Assert.True(IsAtTitle);
    }
}
