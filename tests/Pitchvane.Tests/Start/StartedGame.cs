namespace Pitchvane.Tests.Start;

/// <summary>The game as it stands after the double click, with a data folder of its own.</summary>
public sealed class StartedGame : IDisposable
{
    private readonly OwnFolder folder = new();

    public StartedGame()
    {
        Settings.SetInt("Orientation", 0);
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
}
