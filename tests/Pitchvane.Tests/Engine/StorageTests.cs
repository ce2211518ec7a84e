namespace Pitchvane.Tests.Engine;

public sealed class StorageTests : IDisposable
{
    private readonly string before = Files.DataFolder;
    private readonly string folder = Path.Combine(Path.GetTempPath(), "pitchvane-" + Guid.NewGuid());

    public StorageTests()
    {
        Files.UseFolder(folder);
        Settings.Reload();
    }

    public void Dispose()
    {
        Directory.Delete(folder, recursive: true);
        Files.UseFolder(before);
        Settings.Reload();
    }

    [Fact]
    public void A_write_that_is_not_finished_leaves_the_old_file()
    {
        var path = folder + "/save.bin";
        Files.WriteBytes(path, [1, 2, 3]);
        using (var half = Files.Create(path)) half.WriteByte(9);
        Assert.Equal([1, 2, 3], Files.ReadBytes(path));
        Assert.Single(Files.FilesIn(folder));
    }

    /// <summary>As scanners and backups do with whatever is new; on Windows nothing moves until they are done.</summary>
    [Fact]
    public async Task Whoever_looks_at_a_file_for_a_moment_is_waited_for()
    {
        Files.WriteText(folder + "/1/save", "old");
        await WhileSeen("1/save", () => Files.WriteText(folder + "/1/save", "new"));
        Files.WriteText(folder + "/draft/save", "newest");
        await WhileSeen("draft/save", () => Files.ReplaceFolder(folder + "/1/", folder + "/draft/"));
        Assert.Equal("newest", Files.ReadText(folder + "/1/save"));

        async Task WhileSeen(string file, Action work)
        {
            var look = File.OpenRead($"{folder}/{file}");
            var end = Task.Delay(200).ContinueWith(_ => look.Dispose());
            work();
            await end;
        }
    }

    [Fact]
    public void A_secret_is_for_the_eyes_of_its_user_only()
    {
        var path = folder + "/key";
        Files.WriteText(path, "known to all");
        Files.WriteText(path + ".new", "left behind");
        Files.WriteText(path, "secret", isSecret: true);
        Assert.Equal("secret", Files.ReadText(path));
        if (!OperatingSystem.IsWindows()) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(path));
    }

    [Fact]
    public void Settings_read_back_at_once_and_reach_the_disk_only_when_saved()
    {
        Settings.SetInt("a", 7);
        Settings.SetFloat("b", 0.5f);
        Settings.SetString("c", "ü");
        Assert.Equal(7, Settings.GetInt("a"));
        Assert.True(Settings.Save());
        Settings.SetInt("a", 8);
        Settings.Reload();
        Assert.Equal((7, 0.5f, "ü"), (Settings.GetInt("a"), Settings.GetFloat("b"), Settings.GetString("c")));
    }

    [Theory]
    [InlineData("")]
    [InlineData("{\"a\": 7")]
    [InlineData("[1, 2]")]
    public void Damaged_settings_become_standard_ones(string text)
    {
        Files.WriteText(folder + "/settings.json", text);
        Settings.Reload();
        Assert.Equal(3, Settings.GetInt("a", 3));
        Settings.SetInt("a", 4);
        Assert.True(Settings.Save());
    }

    [Fact]
    public void Side_files_name_types_but_never_choose_them()
    {
        var text = Json.Write(new List<object> { new Note { Text = "hello", Number = 0 } });
        Assert.Contains("\"$type\":\"Note\"", text);
        Assert.DoesNotContain("Number", text);
        Assert.Equal("hello", Json.Read<List<Note>>(text)![0].Text);
        Assert.Equal(0, Json.Read<List<Note>>(text)![0].Number);

        var foreign = text.Replace("\"Note\"", "\"System.IO.FileInfo, System.Private.CoreLib\"");
        Assert.IsType<Note>(Json.Read<List<Note>>(foreign)![0]);
    }

    [Theory]
    [InlineData("../settings.json")]
    [InlineData("local:../../other")]
    [InlineData("")]
    public void An_account_address_never_leads_out_of_its_folder(string address)
    {
        string? report = null;
        new LocalBackend().Put(address, [1], () => Assert.Fail("written"), x => report = x);
        Assert.NotNull(report);
    }

    private sealed class Note
    {
        public string Text = "";
        public int Number = 5;
    }
}
