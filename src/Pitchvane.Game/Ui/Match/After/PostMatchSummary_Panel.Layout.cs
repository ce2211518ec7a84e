namespace Pitchvane.Game;

public sealed partial class PostMatchSummary_Panel
{
    private static readonly GroundCamera beforeTheStand = new(0, 7, 46, 34, new(0, -0.2f), Beyond: 40);

    private MatchTimeline? timeline;
    private ShotsOnGoal? shots;

    protected override Element Layout()
    {
        var notes = Notes;
        timeline = notes is null ? null : new(notes);
        shots = notes is null ? null : new(notes);
        var figures = new Column(padding: (Ui.IsLow ? 6 : 12, 20))
        {
            Duel.Of(Today, Today.homeTeamStats ?? new(), Today.awayTeamStats ?? new()).Select(x => x.Height(Ui.IsLow ? 22 : 27)),
        };
        var goOn = new Button("Continue", GoOn, ButtonStyle.Main, size: ButtonSize.Large, iconAfter: "chevron-right") { MinWidth = 280 };
        var foot = new Row(gap: 16, padding: (Ui.IsLow ? 10 : 18, 24)) { new Text(Words(), Font.Text20, lines: 2).Grow(), goOn };
        ShowUntil(timeline?.Last ?? 0);
        return new Column(fill: Theme.Night.Sheet)
        {
            MatchBand.Final(Today), timeline?.Height(MatchTimeline.Tall),
            Ui.IsUpright
                ? new ScrollArea { Scene().Height(460), BestMan().Height(320), figures }
                : new Row(align: Align.Stretch, grow: 1)
                {
                    new Column(grow: 1) { Scene().Grow(), foot },
                    new Column(width: Ui.Size.X < 1400 ? 340 : 380) { BestMan().Grow(), figures },
                },
            Ui.IsUpright ? foot : null,
        }.In(Theme.Night);
    }

    /// <summary>Nobody can draw the shots of a match that nobody has seen.</summary>
    private Element Scene()
    {
        if (shots is not null) return shots;
        var ground = new GroundScene(beforeTheStand);
        ground.Show(GroundDay.AtKickOff(Today));
        return ground;
    }

    private static string Words()
    {
        var (home, away) = (ShotsOf(Today.homeTeamStats), ShotsOf(Today.awayTeamStats));
        return Texts.Get("UI_ShotsInAll", home, away);

        static int ShotsOf(MatchStats? side) => side is null ? 0 : side._shotsOnTarget + side._shotsOffTarget;
    }

    /// <summary>Before the cloth of his shirt, with his mark.</summary>
    private static Layers BestMan()
    {
        if (Today.GetStarPlayer() is not { } star) return new Layers();
        var atHome = star._currentClub == Today._homeTeam;
        var cloth = MatchColours.ClothOf(atHome ? Today._homeTeam : Today._awayTeam, atHome);
        var (points, size) = (SquadController.GetPlayerMatchPoints(star), Ui.IsLow ? 76 : 104);
        var figure = new StandingFigure { Units = 330, Top = 30, Facing = -10 };
        figure.Avatar.Show(Person.Of(star) with { Outfit = MatchKits.Of(star, atHome), Mood = Mood.Overjoyed });
        return new Layers
        {
            new Drawing((canvas, box) => cloth.Draw(canvas, box, isUnderWords: true)),
            figure.At(left: Length.Part(0.3f), top: 0, right: 0, bottom: 0),
            new Column
            {
                new Label("UI_BestMan", Font.Bold15), new Text(Locale.Decimal(points), new Font(Face.Condensed, size, size)),
            }.At(left: 20, top: 14),
            new Row(gap: 10, padding: (0, 16), height: 44, fill: Color.Hex(0x0B1714))
            {
                new Text($"{ShirtNumbers.Of(star)}", Font.Head28.Counting, Palette.Lime),
                new Text(star.GetSurname(), Font.Head28) { IsName = true },
            }.In(Theme.Night).At(left: 0, bottom: 0),
        }.Clip().In(Theme.On(cloth.Ground));
    }
}
