namespace Pitchvane.Game;

/// <summary>The title, and what is asked before a career begins.</summary>
public static class StartupScene
{
    public static void Open()
    {
        LastSeen.Forget();
        var title = new LoadSaveGamePanel();
        PanelManager.Open(title,
            GameScenes.Screens(title, new SettingsPanel()),
            GameScenes.PopUps(new StartNewGameWarning(), new CorruptData(), new DamagedSave()),
            GameScenes.Notices());
        SoundManager.PlayTrack("");
        SoundManager.PlayAmbience("crowd-calm");
        BeginAnew();
    }

    /// <summary>A career whose user wants another one in its slot.</summary>
    private static void BeginAnew()
    {
        var cycle = LoadSaveGamePanel.restartCycle;
        LoadSaveGamePanel.restartCycle = LoadSaveGamePanel.RestartCycle.Default;
        if (cycle == LoadSaveGamePanel.RestartCycle.GameRestart) DataManager.RestartLoadProcess();
    }
}
