namespace Pitchvane.Game;

/// <summary>A new world is loaded: who is the user, and where does he begin?</summary>
public static class UserCreationScene
{
    public static void Open()
    {
        var form = new NewGame_Panel();
        PanelManager.Open(form,
            GameScenes.Screens(form, new AvatarCreationPanel_3D(), new JobsScreen_Panel(), new ClubCreation_Panel(),
                new ClubOverviewPanel(), new InterviewPanel()),
            GameScenes.Notices());
        SoundManager.PlayAmbience("");
        SoundManager.PlayTrack("office");
    }
}
