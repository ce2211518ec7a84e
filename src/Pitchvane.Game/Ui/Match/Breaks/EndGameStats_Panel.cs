namespace Pitchvane.Game;

/// <summary>The match man by man, where the window has no room for it beside the posts.</summary>
public sealed class EndGameStats_Panel : TodaysMatchPanel
{
    protected override IEnumerable<Element?> Show(Fixture fixture, Club club) =>
    [
        new MatchHeader(fixture, MatchHeader.FinalScore(fixture), "UI_FullTime"),
        new Column(gap: 16, padding: 16, grow: 1)
        {
            new LineupTable(fixture, Ui.Size.X - 32), new Button("Continue", Leave, ButtonStyle.Main, size: ButtonSize.Large, iconAfter: "chevron-right"),
        },
    ];

    /// <summary>The assistant looks back at a match that counted; after any other the day is over, and leaving it has no price.</summary>
    internal static void Leave()
    {
        if (Today is { _fixtureType: not (FixtureType.Friendly or FixtureType.U23) })
        {
            PanelManager.Show<PostMatchFeedbackPanel>();
            return;
        }
        if (Settings.GetInt(GameController.ForceLossKey) == 1)
        {
            Settings.SetInt(GameController.ForceLossKey, 0);
            Settings.Save();
        }
        LoadingScene.Open(SceneID.Hub);
    }
}
