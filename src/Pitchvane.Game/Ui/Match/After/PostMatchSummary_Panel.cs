namespace Pitchvane.Game;

/// <summary>Both sides in figures.</summary>
public sealed class PostMatchSummary_Panel : BasePanel
{
    private static readonly (Phrase Name, Func<MatchStats, float> Read)[] figures =
    [
        ("UI_ShotsOnTarget", x => x._shotsOnTarget), ("UI_ShotsOffTarget", x => x._shotsOffTarget), ("UI_Corners", x => x._corners),
        ("UI_YellowCards", x => x._yellowCards), ("UI_RedCards", x => x._redCards),
    ];

    private static Fixture Today => GameController.Instance!._todaysFixture!;

    protected override Element Layout()
    {
        var (home, away) = (Today.homeTeamStats ?? new(), Today.awayTeamStats ?? new());
        return new Column(fill: Theme.Night.Ground)
        {
            new DayHead(Today),
            new Column(gap: 22, padding: 24, align: Align.Centre, justify: Justify.Centre, grow: 1)
            {
                new Grid([Length.Rest, 84, 190, 84, Length.Rest], gap: 16, align: Align.Centre, width: Length.Part(1))
                {
                    new Text(Today._homeTeam!._clubName, Font.Head34, align: TextAlign.Right, lines: 2), new ClubBadge(Today._homeTeam, 84),
                    new ScoreText(Today, Font.Head66.Counting),
                    new ClubBadge(Today._awayTeam, 84), new Text(Today._awayTeam!._clubName, Font.Head34, lines: 2),
                },
                new Card(gap: 14, padding: (24, 32), width: Length.Part(1))
                {
                    Line("Possession", MatchFigures.Possession(home, away), MatchFigures.Possession(away, home), "%"),
                    Line("UI_PassAccuracy", MatchFigures.PassAccuracy(home), MatchFigures.PassAccuracy(away), "%"),
                    figures.Select(x => Line(x.Name, x.Read(home), x.Read(away))),
                }.Most(width: 860),
                new Button("Continue", GoOn, ButtonStyle.Main, size: ButtonSize.Large, iconAfter: "chevron-right")
                    .Least(width: 280).Height(64),
            },
        }.In(Theme.Night);
    }

    private static void GoOn() => PanelManager.Show<PMResults_Panel>();

    private static Grid Line(Phrase name, float home, float away, string unit = "") =>
        new([64, Length.Rest, 64], gap: 16, align: Align.Centre)
    {
        new Text($"{home}{unit}", Font.Head28.Counting, align: TextAlign.Right),
        new Column(gap: 4)
        {
            new Label(name, align: TextAlign.Centre).Soft(),
            new Row(height: 6, gap: 3, align: Align.Stretch)
            {
                new Element { Grow = home + 0.01f, Background = home > away ? Palette.Lime : Theme.Night.Track },
                new Element { Grow = away + 0.01f, Background = away > home ? Palette.Lime : Theme.Night.Track },
            },
        },
        new Text($"{away}{unit}", Font.Head28.Counting),
    };
}
