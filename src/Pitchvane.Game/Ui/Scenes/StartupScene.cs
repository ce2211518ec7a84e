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
            GameScenes.PopUps(new StartNewGameWarning(), new SelectDataSetPanel(), new OrientationSelectPanel(), new CorruptData(),
                new DamagedSave()),
            GameScenes.Notices());
        SoundManager.PlayTrack("");
        SoundManager.PlayAmbience("crowd-calm");
        AskWhatIsOpen();
    }

    /// <summary>The very first start, or a career that begins anew in its slot.</summary>
    private static void AskWhatIsOpen()
    {
        var cycle = LoadSaveGamePanel.restartCycle;
        LoadSaveGamePanel.restartCycle = LoadSaveGamePanel.RestartCycle.Default;
        if (!Settings.Has("Orientation")) PanelManager.Show<OrientationSelectPanel>();
        else if (cycle == LoadSaveGamePanel.RestartCycle.GameRestart) DataManager.RestartLoadProcess();
    }
}
