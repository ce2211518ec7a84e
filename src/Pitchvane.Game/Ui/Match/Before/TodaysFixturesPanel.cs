namespace Pitchvane.Game;

/// <summary>What else is played today in the competition.</summary>
public sealed class TodaysFixturesPanel : BasePanel
{
    private static Fixture Today => GameController.Instance!._todaysFixture!;

    protected override Element Layout() => new Column(fill: Theme.Night.Ground)
    {
        new DayHead(Today),
        new Column(gap: 16, padding: new Sides(24, 16, 24, 24), grow: 1)
        {
            new DayBoard(Today, isPlayed: false),
            new Row(gap: 12, justify: Justify.End)
            {
                new Button("Back", GoToLastPanel, size: ButtonSize.Large), new Spacer(),
                new Button("UI_ToTheSides", Continue, icon: "squad", size: ButtonSize.Large),
                new Button("UI_StartMatch", MatchDayScene.StartMatch, ButtonStyle.Main, size: ButtonSize.Large, iconAfter: "chevron-right"),
            },
        },
    }.In(Theme.Night);

    private static void Continue() => PanelManager.Show<SquadPreviewPanel>(x => x.SetTeam(Today._homeTeam!));
}
