namespace Pitchvane.Game;

/// <summary>From the team sheet to the last whistle. Tactics lie above the screen that asks for them.</summary>
public static class MatchDayScene
{
    public static void Open()
    {
        if (GameController.Instance is not { _todaysFixture: { } today, _myClub: not null })
        {
            Log.Error("No valid fixture for today");
            Scenes.Load(SceneName.GameHub);
            return;
        }
        HubScene.WearClubColours();
        MatchKits.Choose(today);
        var lineUp = new TeamSelection_Panel();
        PanelManager.Open(lineUp,
            GameScenes.Screens(lineUp, new TodaysFixturesPanel(), new SquadPreviewPanel(), new MatchDayPrePressConference(),
                new ActiveMatch_Panel(), new MatchChangesPanel(),
                new HalfTimePanel(), new ManagerHalfTimeTeamTalk(), new EndMatchPanel(), new PostMatchFeedbackPanel()),
            GameScenes.PopUps(new TacticalSelectionPanel()),
            GameScenes.Notices());
        SoundManager.PlayTrack("matchday");
        if (!Ui.IsUpright) MatchDisplayPanel_Pitch.PrepareFor(today, ActiveMatch_Panel.FieldSize);
    }

    /// <summary>By way of the press, when it has a question.</summary>
    internal static void StartMatch()
    {
        if (PanelManager.Get<MatchDayPrePressConference>() is { } press && press.ShowPressConference()) press.BringIn();
        else PanelManager.Show<ActiveMatch_Panel>();
    }
}
