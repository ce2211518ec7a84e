namespace Pitchvane.Tests.Saves;

/// <summary>A career needs nothing but its own files.</summary>
public sealed class LostSettingsTests : IDisposable
{
    private readonly CareerWorld world = new("Holmesea", PVXUser.UserRole.Manager);

    public void Dispose() => world.Dispose();

    [Fact]
    public void The_title_still_knows_the_career_and_its_manager_is_as_famous_as_before()
    {
        DataManager.CurrentUser!.managerReputation = 10;
        DataManager.SaveGame();
        Files.DeleteFile(Files.DataFolder + "/settings.json");
        Settings.Reload();
        DataManager.RecallNote(1);
        Assert.Equal("Holmesea", Settings.GetString(DataManager.localSaveClubPref));
        Assert.Equal("6/7/2023", Settings.GetString(DataManager.localSaveGameDatePref));
        Assert.NotEmpty(Settings.GetString(DataManager.localSaveGroundPref + 1));
        world.Reload();
        Assert.Equal(10, DataManager.CurrentUser!.managerReputation);
    }

    /// <summary>Somebody tidies up while the game is on. What it writes then is as safe from a second copy as before.</summary>
    [Fact]
    public void A_data_folder_that_was_deleted_is_claimed_anew()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "There, nobody can delete it while the game is on");
        Assert.True(Files.Claim());
        Files.DeleteFolder(Files.DataFolder);
        DataManager.SaveGame();
        Assert.Throws<IOException>(() => Lock(FileMode.Open));

        Files.DeleteFolder(Files.DataFolder);
        Directory.CreateDirectory(Files.DataFolder);
        using var other = Lock(FileMode.Create);
        Assert.False(DataManager.TrySave(out var trouble));
        Assert.Equal(Texts.Get("UI_OtherCopy", Files.ShownFolder), trouble);

        static FileStream Lock(FileMode mode) => new(Files.DataFolder + "/pitchvane.lock", mode, FileAccess.ReadWrite, FileShare.None);
    }
}
