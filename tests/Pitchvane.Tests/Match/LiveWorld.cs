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

    public MatchMoment Moment => Ui.Root.Find<MatchMoment>()!;

    public MatchSquad Ours => Engine.GetTeam(0);

    /// <summary>Lets the match go on; nobody keeps the sides in the dressing room. Says how long it took.</summary>
    public float Watch(Func<bool>? until = null, float frame = 1 / 60f)
    {
        var seconds = 0f;
        while (!Fixture._played && until?.Invoke() != true)
        {
            if (Engine.IsPaused && !Moment.IsPlaying) Engine.Resume();
            Host.Tick(frame);
            seconds += frame;
        }
        return seconds;
    }

    /// <summary>The match stands at its first minute until somebody scores; then everybody stops to look at it.</summary>
    public void PlayToGoal()
    {
        while (!Moment.IsPlaying || Engine.HomeGoals + Engine.AwayGoals == 0)
        {
            if (Moment.IsPlaying) Moment.Skip();
            Engine._matchTicks = 10;
            Host.Tick();
        }
    }

    /// <summary>Extra time is all but over, and whoever scores now has done so for nothing.</summary>
    public void GoToShootout()
    {
        var engine = Engine;
        (engine._stateIndex, engine._matchTicks, engine._halfTime, engine._inInjuryTime) = (4, 1207, 1208, true);
        engine.MatchUpdated_Event += () => engine._hGoals = engine._aGoals = 1;
    }

    /// <summary>Touches nothing until then, but no longer than that.</summary>
    public void Wait(Func<bool> until, float most = 5)
    {
        for (var time = 0f; time < most && !until(); time += 1 / 60f) Host.Tick();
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
