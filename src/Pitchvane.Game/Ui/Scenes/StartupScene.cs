namespace Pitchvane.Game;

/// <summary>The title, and what is asked before a career begins.</summary>
public static class StartupScene
{
    public static void Open()
    {
        var title = new LoadSaveGamePanel();
        PanelManager.Open(title,
            new PanelGroup("Main") { title, new SettingsPanel() },
            new PanelGroup("Pop-ups", isPopupGroup: true)
            {
                new StartNewGameWarning(), new SelectDataSetPanel(), new OrientationSelectPanel(), new CorruptData(),
            });
    }
}
