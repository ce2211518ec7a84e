using Pitchvane.Lab;

/// <summary>A second of the user's match on its screen, drawn without a graphics card.</summary>
static class LiveBench
{
    public static void Run()
    {
        foreach (var speed in Enum.GetValues<MatchSpeed>())
        {
            Rng.Seed(1);
            Stage.Reset();
            Ui.Reset();
            using var host = new HeadlessHost();
            LiveScreens.Kickoff(MidSeason.Open());
            DataManager.CurrentUser!.highlightMode = ActiveMatch_Panel.HighlightMode.Off;
            host.Tick(1);
            var engine = PanelManager.Get<ActiveMatch_Panel>()!.GetEngine()!;
            Stopwatches.Measure($"60 frames of a match, {speed}", () =>
            {
                engine.SetSpeed(speed);
                while (engine.IsPaused) engine.Resume(); // nobody waits in the dressing room
                for (var i = 0; i < 60; i++)
                {
                    host.Tick();
                    host.Draw();
                }
            });
        }
        Ui.Reset();
        MeasureClip();
    }

    /// <summary>As many pictures as a fast monitor asks for in a second and a half.</summary>
    private static void MeasureClip()
    {
        Stage.Reset();
        using var host = new HeadlessHost();
        LiveScreens.Kickoff(MidSeason.Open());
        Stopwatches.Measure("100 frames of a goal as a clip", () =>
        {
            LiveScreens.PlayClip(HighlightsDB.Outcome.Goal, ShotType.ShortShot);
            for (var i = 0; i < 100; i++)
            {
                host.Tick();
                host.Draw();
            }
        });
        Ui.Reset();
    }
}
