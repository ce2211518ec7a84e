namespace Pitchvane.Game;

/// <summary>The ground where the user's side plays today, as it is at kick-off, and who else plays in the competition.</summary>
public sealed class TodaysFixturesPanel : BasePanel
{
    private static readonly GroundCamera beside = new(-15, 24, 236, 46, new(0, 0.06f)), above = new(-15, 22, 176, 42, new(0, 0.24f)),
        alone = new(-15, 22, 190, 46, new(0, 0.12f)), tall = new(-15, 26, 400, 46, new(0, 0.06f));

    private static Fixture Today => GameController.Instance!._todaysFixture!;

    protected override Element Layout()
    {
        var board = new DayBoard(Today, isPlayed: false);
        var ways = new Row(gap: 12)
        {
            new Button(Ui.Size.X < 1400 ? "" : "Back", GoToLastPanel, icon: Ui.Size.X < 1400 ? "back" : null, size: ButtonSize.Large)
                .Tip(Texts.Get("Back")), new Spacer(),
            new Button("UI_ToTheSides", Continue, icon: "squad", size: ButtonSize.Large),
            new Button("UI_StartMatch", MatchDayScene.StartMatch, ButtonStyle.Main, size: ButtonSize.Large, iconAfter: "chevron-right"),
        };
        return new Column(fill: Theme.Night.Ground)
        {
            MatchBand.Before(Today),
            new Row(gap: 16, padding: new Sides(24, 16, 24, 24), align: Align.Stretch, grow: 1)
            {
                board.IsOnlyOurs ? new Column(gap: 16, grow: 1) { Ground(Ui.IsUpright ? tall : alone), ways }
                : Ui.IsUpright ? new Column(gap: 16, grow: 1) { Share(Ground(above), 3), Share(board, 7), ways }
                : new Row(gap: 16, align: Align.Stretch, grow: 1)
                {
                    Share(board, 54), Share(new Column(gap: 16) { Ground(beside), ways }, 46),
                },
            },
        }.In(Theme.Night);
    }

    private static Element Ground(GroundCamera camera)
    {
        var scene = new GroundScene(camera);
        scene.Show(GroundDay.AtKickOff(Today));
        return new Layers(grow: 1) { scene }.Corner(4).Clip();
    }

    private static Element Share(Element element, float parts) => element.With(x => (x.Grow, x.Basis) = (parts, 0));

    private static void Continue() => PanelManager.Show<SquadPreviewPanel>();
}
