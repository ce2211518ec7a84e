namespace Pitchvane.Game;

/// <summary>From the team sheet to the last whistle. Tactics lie above the screen that asks for them.</summary>
public static class MatchDayScene
{
    public static void Open()
    {
        HubScene.WearClubColours();
        var lineUp = new TeamSelection_Panel();
        PanelManager.Open(lineUp,
            GameScenes.Screens(lineUp, new TodaysFixturesPanel(), new SquadPreviewPanel(), new MatchDayPrePressConference(), new ActiveMatch_Panel(), new MatchChangesPanel(),
                new HalfTimePanel(), new ManagerHalfTimeTeamTalk(), new EndMatchPanel(), new EndGameStats_Panel(), new PostMatchFeedbackPanel()),
            GameScenes.PopUps(new TacticalSelectionPanel()),
            GameScenes.Notices());
        SoundManager.PlayTrack("");
    }
}
