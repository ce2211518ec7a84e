namespace Pitchvane.Tests.Match;

/// <summary>The user's match on its screen, kicked off; nobody touches anything unless the test does.</summary>
internal sealed class LiveWorld : IDisposable
{
    private readonly MatchWorld world;

    public LiveWorld(
        PVXUser.UserRole role = PVXUser.UserRole.Director, MatchSpeed speed = MatchSpeed.Ultra, bool isCup = false, bool hasClips = false)
    {
        Stage.Reset();
        Ui.Reset();
        Host = new HeadlessHost();
        world = new MatchWorld(userPlays: true, role);
        DataManager.CurrentUser!.matchSpeed = speed;
        DataManager.CurrentUser.highlightMode = hasClips ? ActiveMatch_Panel.HighlightMode.On : ActiveMatch_Panel.HighlightMode.Off;
        GameController.Instance!._todaysFixture = Fixture = world.NewFixture(isCup);
        foreach (var club in (Club[])[world.Home, world.Away])
            club._squadController.AutoSelectSquad(SquadController.SelectionPreference.Default);
        Rng.Seed(5);
        PanelManager.Open(null, new PanelGroup { Panel, Changes });
        Panel.BringIn();
        Host.Tick(0.5f);
    }

    public HeadlessHost Host { get; }

    public Fixture Fixture { get; }

    public ActiveMatch_Panel Panel { get; } = new();

    public MatchChangesPanel Changes { get; } = new();

    public MatchEngine Engine => Panel.GetEngine()!;

    public MatchSquad Ours => Engine.GetTeam(0);

    /// <summary>Lets the match go on; nobody keeps the sides in the dressing room. Says how long it took.</summary>
    public float Watch(Func<bool>? until = null, float frame = 1 / 60f)
    {
        var seconds = 0f;
        while (!Fixture._played && until?.Invoke() != true)
        {
            Host.Tick(frame);
            seconds += frame;
            if (Engine.IsPaused) Engine.Resume();
        }
        return seconds;
    }

    public void Press(Phrase caption) => Host.Click(Ui.Root.Find<Button>(x => x.IsShown && x.Caption == caption)!);

    public void Dispose()
    {
        Host.Dispose();
        Stage.Reset();
        Ui.Reset();
        world.Dispose();
    }
}
