namespace Pitchvane.Tests.Start;

/// <summary>The game as it stands after the double click, with a data folder of its own.</summary>
public sealed class StartedGame : IDisposable
{
    private readonly OwnFolder folder = new();

    public StartedGame()
    {
        Settings.SetInt("Orientation", 0);
        Settings.SetString("prefLanguage", "en-US"); // whatever this machine speaks
        Stage.Reset(); // a game of an earlier test may still be at work
        Ui.Reset();
        Host = new HeadlessHost();
        GameScenes.Start();
        Host.Tick(0.5f);
    }

    public HeadlessHost Host { get; }

    public void Dispose()
    {
        Host.Dispose();
        Stage.Reset();
        Ui.Reset();
        TestWorld.Clear();
        Window.MayClose = null;
        folder.Dispose();
    }

    /// <param name="door">Without one, the door that stands open is taken.</param>
    public void FillInPass(string? door = "Director of Football")
    {
        Write(0, "Sam");
        Write(1, "Whitlock");
        if (door is not null) Press(door);
        Press("Continue");
    }

    public void Press(string caption)
    {
        var label = Ui.Root.Find<Label>(x => x.Value == caption && x.IsShown);
        Assert.True(label is not null, $"Nothing says {caption}");
        Host.Click(label);
        Host.Tick(1);
    }

    private void Write(int field, string text)
    {
        var fields = new List<TextField>();
        Ui.Root.Find<TextField>(x =>
        {
            if (x.IsShown) fields.Add(x);
            return false;
        });
        Host.Click(fields[field]);
        Host.Type(text);
    }
}
