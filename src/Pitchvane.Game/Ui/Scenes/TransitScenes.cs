namespace Pitchvane.Game;

/// <summary>The scenes that only lead to others.</summary>
internal static class TransitScenes
{
    public static void Loading()
    {
        ShowProgress(new SaveFailed_Panel());
        new SceneObject("Loading").Add<LoadingScene>();
    }

    public static void Restart()
    {
        ShowProgress();
        new SceneObject("Restart").Add<Restart>();
    }

    private static void ShowProgress(params ReadOnlySpan<BasePanel> popUps)
    {
        var panel = new Loading_Panel();
        PanelManager.Open(panel, GameScenes.Screens(panel), GameScenes.PopUps(popUps), GameScenes.Notices());
    }
}
