namespace Pitchvane.Game;

/// <summary>After the whistle: the day's results, and both managers before the press.</summary>
public static class PostMatchScene
{
    public static void Open()
    {
        HubScene.WearClubColours();
        var results = new PMResults_Panel();
        PanelManager.Open(results,
            GameScenes.Screens(results, new PMPressConference_Panel(), new PostMatchSummary_Panel()), GameScenes.Notices());
        SoundManager.PlayTrack("office");
    }
}
