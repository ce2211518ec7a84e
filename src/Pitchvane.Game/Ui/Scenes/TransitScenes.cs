namespace Pitchvane.Game;

/// <summary>The scenes that only lead to others.</summary>
internal static class TransitScenes
{
    public static void Loading()
    {
        ShowProgress();
        new SceneObject("Loading").Add<LoadingScene>();
    }

    public static void Restart()
    {
        ShowProgress();
        new SceneObject("Restart").Add<Restart>();
    }

    private static void ShowProgress()
    {
        var panel = new Loading_Panel();
        PanelManager.Open(panel, GameScenes.Screens(panel), GameScenes.Notices());
    }
}
