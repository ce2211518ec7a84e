using Pitchvane.Tests.Messages;

namespace Pitchvane.Tests.Start;

public sealed class SettingsPageTests : IDisposable
{
    private readonly HubWorld world = new();

    public SettingsPageTests()
    {
        Talks.HearOut(world.Host);
        PanelManager.Show<SettingsPanel>();
        world.Host.Tick(1);
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void What_is_pressed_counts_at_once()
    {
        var user = DataManager.CurrentUser!;
        foreach (var caption in (Phrase[])["GameSpeedFast", "Highlightsoff"])
            world.Host.Click(Ui.Root.Find<Label>(x => x.Value == caption && x.IsShown)!);
        world.Host.Click(Ui.Root.Find<Text>(x => x.IsShown && x.Value == Utils.GetCountryString(Country.Brazil))!);
        world.Host.Click(Ui.Root.Find<Toggle>(x => x.IsShown)!);
        Assert.Equal((MatchSpeed.Fast, ActiveMatch_Panel.HighlightMode.Off, Country.Brazil, 0),
            (user.matchSpeed, user.highlightMode, user._prefCountry, Settings.GetInt("playAudio", 1)));
    }

    /// <summary>Otherwise the page would not tell all of them, or tell them wrong.</summary>
    [Fact]
    public void No_room_has_keys_of_its_own()
    {
        var game = Path.Combine(Path.GetDirectoryName(Assets.Root)!, "src", "Pitchvane.Game");
        var files = Directory.GetFiles(game, "*.cs", SearchOption.AllDirectories);
        Assert.NotEmpty(files);
        Assert.DoesNotContain(files, x => File.ReadAllText(x).Contains("(Key."));
    }
}
