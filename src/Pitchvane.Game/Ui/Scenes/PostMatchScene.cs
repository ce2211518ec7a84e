namespace Pitchvane.Game;

/// <summary>After the whistle: how it ended, the day's results, and both managers before the press.</summary>
public static class PostMatchScene
{
    /// <summary>Whoever has watched the match knows how it ended.</summary>
    private static bool IsWatched => GameController.Instance is { Notes: { } notes, _todaysFixture: { } today } && notes.Match == today;

    public static void Open()
    {
        HubScene.WearClubColours();
        var (results, summary) = (new PMResults_Panel(), new EndMatchPanel());
        var isWatched = IsWatched;
        PanelManager.Open(isWatched ? results : null,
            GameScenes.Screens(results, summary, new PostMatchFeedbackPanel(), new PMPressConference_Panel(), new PostMatchSummary_Panel()),
            GameScenes.Notices());
        if (!isWatched) summary.BringIn();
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
