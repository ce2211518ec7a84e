namespace Pitchvane.Game;

public sealed partial class PMResults_Panel
{
    private readonly Label saved = new("GameSaved", Font.Text15);
    private readonly Text trouble = new(Font.Text15, Theme.Night.Bad, lines: 3);
    private PMLeagueTable_Panel? tables;
    private NewsBar scores = null!;
    private Button home = null!, press = null!, tryAgain = null!, goOnUnsaved = null!;

    protected override Element Layout()
    {
        tables = MyClub?._currentLeague is { } league ? new PMLeagueTable_Panel(league) : null;
        scores = new NewsBar("UI_Scores", Palette.Lime);
        var results = new DayBoard(Today, isPlayed: true);
        var side = new Column(gap: 16, grow: 1)
        {
            tables?.Least(height: Ui.IsUpright ? Ui.Size.Y * 0.33f : 0), trouble,
            new Row(gap: 8, justify: Justify.End) { new Icon("check", 20, Theme.Night.Good), saved.Soft() },
            new Row(gap: 12, height: 64, align: Align.Stretch)
            {
                new Button("UI_InFigures", PanelManager.Show<PostMatchSummary_Panel>, icon: "stats", size: ButtonSize.Large),
                new Button("", SocialManager.ShareScreenshot, icon: "photo", size: ButtonSize.Large, width: 64)
                    .Tip(Texts.Get("UI_SharePicture")),
                (tryAgain = new Button("UI_TryAgain", () => StartRoutine(Save()), ButtonStyle.Strong, size: ButtonSize.Large, grow: 1)),
                (goOnUnsaved = new Button("UI_GoOnUnsaved", GoOnUnsaved, size: ButtonSize.Large, grow: 1)),
                (press = new Button("UI_PressConference", PostMatchScene.Show<PMPressConference_Panel>, ButtonStyle.Strong,
                    size: ButtonSize.Large, grow: 1) { Padding = (0, 8) }),
                (home = new Button("UI_GoHome", PostMatchScene.GoHome, ButtonStyle.Main, size: ButtonSize.Large, grow: 1,
                    iconAfter: "chevron-right") { Padding = (0, 8) }),
            },
        };
        return new Column(fill: Theme.Night.Ground)
        {
            MatchBand.Final(Today),
            Ui.IsUpright
                ? new Column(gap: 16, padding: 20, grow: 1) { results.With(x => x.Basis = 0), side }
                : new Row(gap: 16, padding: new Sides(24, 16, 24, 16), align: Align.Stretch, grow: 1)
                {
                    results.Grow(54).With(x => x.Basis = 0), side.Grow(46).With(x => x.Basis = 0),
                },
            scores,
        }.In(Theme.Night);
    }

    /// <summary>The way on opens when the match is safe, or when the user takes it unsaved.</summary>
    protected override void Fill()
    {
        scores.Show(NewsBarTexts.GetFixtureMessages());
        saved.Parent!.Visible = home.Visible = IsSaved;
        press.Visible = IsSaved && IsPressWaiting;
        tryAgain.Visible = goOnUnsaved.Visible = trouble.Visible = error is not null;
        trouble.Value = error is null ? "" : Locale.Sentences([$"{DataManager.FailedSave}", error]);
    }
}
