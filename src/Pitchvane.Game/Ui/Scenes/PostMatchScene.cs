namespace Pitchvane.Game;

/// <summary>After the whistle: how it ended, the day's results, and both managers before the press.</summary>
public static class PostMatchScene
{
    public static void Open()
    {
        HubScene.WearClubColours();
        PanelManager.OnSceneLoadTrasition ??= PanelManager.Get<EndMatchPanel>;
        PanelManager.Open(null,
            GameScenes.Screens(new EndMatchPanel(), new PMResults_Panel(), new PostMatchFeedbackPanel(), new PMPressConference_Panel(),
                new PostMatchSummary_Panel()),
            GameScenes.Notices());
        SoundManager.PlayTrack("office");
    }

    /// <summary>One of these screens, also from the ground.</summary>
    internal static void Show<T>() where T : BasePanel
    {
        if (PanelManager.Get<T>() is { } screen)
        {
            screen.BringIn();
            return;
        }
        PanelManager.OnSceneLoadTrasition = PanelManager.Get<T>;
        LoadingScene.Open(SceneID.PostMatch);
    }

    /// <summary>What is not saved by now is saved on the way. Leaving a match that counts for nothing has no price.</summary>
    internal static void GoHome()
    {
        if (!GameController.HasPlayedMyMatch) ForcedLoss.Lift();
        if (PanelManager.Get<PMResults_Panel>() is { IsSaved: true }) Scenes.Load(SceneName.GameHub);
        else LoadingScene.Open(SceneID.Hub);
    }
}
