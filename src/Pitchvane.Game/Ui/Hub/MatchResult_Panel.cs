namespace Pitchvane.Game;

/// <summary>The user's match, played at once, and how it ended.</summary>
[NotYet("gives way to the match-day screens")]
public sealed class MatchResult_Panel : BasePanel
{
    private readonly Text home = new(Font.Head28, align: TextAlign.Right, lines: 2), away = new(Font.Head28, lines: 2), score = new(Font.Head66, align: TextAlign.Centre);
    private readonly Text attendance = new(Font.Text15, align: TextAlign.Centre), star = new(Font.Text15, align: TextAlign.Centre);
    private readonly ClubBadge homeBadge = new(72), awayBadge = new(72);
    private Fixture? fixture;
    private Grid figures = null!;
    private Button done = null!;

    /// <summary>Nobody goes on before the result is safe.</summary>
    protected override bool AllowBackOnEsc => !PanelManager.WaitingForNotifiedSave();

    public void PlayTodaysMatch()
    {
        if (GameController.Instance is not { _matchDay: true, _todaysFixture: { } match } game) return;
        game.PlayMyMatch();
        if (!match._played) return;
        fixture = match;
        SoundManager.PlayMatchSound("EndHalfGood");
        PanelManager.DoNotifiedSave();
        BringIn();
    }

    protected override Element Layout() => new Layers(fill: Palette.Dim)
    {
        new PopUpSheet("UI_FullTime", [done = new Button("UI_Done", Dismiss, ButtonStyle.Strong)], width: 720)
        {
            new Grid([Length.Rest, Length.Auto, Length.Rest], gap: 18, align: Align.Centre)
            {
                new Column(gap: 8, align: Align.End) { homeBadge, home }, score, new Column(gap: 8, align: Align.Start) { awayBadge, away },
            },
            attendance.Soft(), star,
            (figures = new Grid([Length.Share(1), Length.Share(1), Length.Share(1)], rowGap: 6)),
        },
    };

    protected override void ActivePanelUpdate() => done.Enabled = !PanelManager.WaitingForNotifiedSave();

    protected override void Fill()
    {
        if (fixture is not { homeTeamStats: { } ours, awayTeamStats: { } theirs }) return;
        homeBadge.SetBadge(fixture._homeTeam);
        awayBadge.SetBadge(fixture._awayTeam);
        (home.Value, away.Value) = (fixture._homeTeam!._clubName, fixture._awayTeam!._clubName);
        score.Value = $"{fixture._homeScore} - {fixture._awayScore}";
        attendance.Value = Utils.StringFormat(Texts.Get("UI_Attendance"), Locale.Number(fixture.GetAttendance(false)));
        star.Value = fixture.GetStarPlayer() is { } best ? Utils.StringFormat(Texts.Get("UI_BestOnPitch"), best._playerName) : "";
        figures.Replace(
        [
            .. Line("UI_ShotsOnTarget", x => x._shotsOnTarget), .. Line("UI_ShotsOffTarget", x => x._shotsOffTarget),
            .. Line("UI_CompletePasses", x => x._successfulPasses), .. Line("UI_Corners", x => x._corners), .. Line("UI_Fouls", x => x._foulsMade),
        ]);

        IEnumerable<Element> Line(Phrase caption, Func<MatchStats, int> read) =>
            [new Text($"{read(ours)}", Font.Bold17, align: TextAlign.Right), new Label(caption, align: TextAlign.Centre).Soft(), new Text($"{read(theirs)}", Font.Bold17)];
    }
}
