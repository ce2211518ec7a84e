namespace Pitchvane.Tests.Start;

/// <summary>What a player gets is a folder, and folders are unpacked by half, copied in part and tidied up.</summary>
public sealed class FolderTests
{
    [Fact]
    public void The_first_file_that_is_missing_is_named()
    {
        using var own = new OwnFolder();
        var folder = Files.DataFolder;
        Files.WriteText(folder + "/files.txt", "program\nart/badge.svg\nart/flag.svg\n");
        Files.WriteText(folder + "/program", "");
        Files.WriteText(folder + "/art/badge.svg", "");
        Assert.Equal("art/flag.svg", Assets.FindMissing(folder));
        Files.WriteText(folder + "/art/flag.svg", "");
        Assert.Null(Assets.FindMissing(folder));
    }

    /// <summary>Nobody can read that the texts are missing in a text that is missing.</summary>
    [Fact]
    public void That_the_texts_are_missing_is_said_in_every_language() => Assert.All(Texts.Languages.Where(x => x != "en-US"),
        x => Assert.Contains("{0}", Texts.ReadPacked(x).GetValueOrDefault("UI_FolderIncomplete")));
}
