namespace Pitchvane.Game;

/// <summary>
/// Every scene of the game by its name. Each has a file beside this one that lists its screens: what belongs into a scene
/// is added there.
/// </summary>
public static class GameScenes
{
    /// <summary>Sets up the game and opens the title.</summary>
    public static void Start()
    {
        Scenes.Define(SceneName.Startup, StartupScene.Open);
        Scenes.Define(SceneName.Loading, TransitScenes.Loading);
        Scenes.Define(SceneName.Restart, TransitScenes.Restart);
        Scenes.Define(SceneName.UserCreation, UserCreationScene.Open);
        Scenes.Define(SceneName.GameHub, HubScene.Open);
        SoundManager.CreateInstance();
        DataManager.SetupLanguage();
        Account.LogIn();
        Window.MayClose = Leave_Panel.MayClose;
        Scenes.Load(SceneName.Startup);
    }

    /// <summary>What any scene may have to ask, over everything else.</summary>
    internal static PanelGroup Notices() => new("Notices", isPopupGroup: true) { new Leave_Panel(), new DeleteData_Panel() };
}
