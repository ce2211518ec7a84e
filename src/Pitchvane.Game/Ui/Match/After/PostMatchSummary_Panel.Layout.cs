namespace Pitchvane.Game;

public sealed partial class PostMatchSummary_Panel
{
    /// <summary>In a small window the rest is scrolled to.</summary>
    private const float lowStory = 420;

    private MatchTimeline? timeline;
    private ShotsOnGoal? shots;
    private MatchStory? story;

    protected override Element Layout()
    {
        var notes = Notes;
        (timeline, shots, story) = (null, null, null);
        if (notes is { IsWatched: true }) (timeline, shots) = (new(notes), new(notes));
        else if (notes is not null) story = new(notes);
        ShowUntil(Last);
        return new Column(fill: Theme.Night.Sheet) { MatchBand.Final(Today), shots is null ? Told() : Seen() }.In(Theme.Night);
    }

    /// <summary>All shots once more, for whoever has seen them.</summary>
    private Column Seen()
    {
        var figures = new Column(padding: (Ui.IsLow ? 6 : 12, 20)) { Figures(Ui.IsLow ? 22 : 27) };
        var foot = new Row(gap: 16, padding: (Ui.IsLow ? 10 : 18, 24)) { new Text(Words(), Font.Text20, lines: 2).Grow(), Back() };
        return new Column(grow: 1)
        {
            timeline!.Height(MatchTimeline.Tall),
            Ui.IsUpright
                ? new ScrollArea { shots!.Height(460), BestMan().Height(320), figures }
                : new Row(align: Align.Stretch, grow: 1)
                {
                    new Column(grow: 1) { shots!.Grow(), foot },
                    new Column(width: Ui.Size.X < 1400 ? 340 : 380) { BestMan().Grow(), figures },
                },
            Ui.IsUpright ? foot : null,
        };
    }

    /// <summary>How it went, for whoever has not watched.</summary>
    private Column Told()
    {
        var figures = Figures(Ui.IsLow ? 24 : 32).ToList();
        var half = (figures.Count + 1) / 2;
        var words = new Column(gap: Ui.IsLow ? 2 : 8)
        {
            new Text(Stakes.Outcome(Today, MyClub!), Ui.IsLow ? Font.Head38 : Font.Head66, lines: Ui.IsUpright ? 2 : 1) { IsName = true },
            new Text(Words(), Font.Text20, lines: 2), story is null ? null : new Label("UI_HillsText", Font.Text15, lines: 3).Soft(),
        };
        if (Ui.IsUpright && Ui.IsLow)
            return new Column(grow: 1)
            {
                new ScrollArea
                {
                    story?.Height(lowStory), new Column(gap: 20, padding: 20) { words, new Column { figures }, BestInShort() },
                },
                new Column(padding: (10, 20)) { Back() },
            };
        var side = new Column(gap: 16, width: Ui.IsUpright ? Length.Auto : 232) { BestInShort(), Back() };
        return new Column(grow: 1)
        {
            story?.Grow(),
            Ui.IsUpright
                ? new Column(gap: 20, padding: 20) { words, new Column { figures }, side }
                : new Row(gap: 32, padding: (Ui.IsLow ? 12 : 22, 24), align: Align.Start, fill: Color.Hex(0x0B1714))
                {
                    words.Width(Ui.Size.X < 1400 ? 300 : 380), new Column(grow: 1) { figures.Take(half) },
                    new Column(grow: 1) { figures.Skip(half) }, side,
                },
        };
    }

    private Button Back() => new("Back", GoBack, ButtonStyle.Main, size: ButtonSize.Large, icon: "chevron-left") { MinWidth = 200 };

    private static IEnumerable<Element> Figures(float high) =>
        Duel.Of(Today, Today.homeTeamStats ?? new(), Today.awayTeamStats ?? new()).Select(x => x.Height(high));

    private static Row? BestInShort() => Today.GetStarPlayer() is not { } star ? null
        : new(gap: 14, padding: (0, 16), height: 68, fill: Color.Hex(0x22362E))
        {
            new Text(Locale.Decimal(SquadController.GetPlayerMatchPoints(star)), new Font(Face.Condensed, 50, 52)) { Shrink = 0 },
            new Column(grow: 1) { new Label("UI_BestMan").Soft(), new Text(star.GetSurname(), Font.Head22) { IsName = true } },
        };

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
                new Label("UI_BestMan", Font.Bold15, lines: 2) { MaxWidth = 84 }, // beside his hair
                new Text(Locale.Decimal(points), new Font(Face.Condensed, size, size)),
            }.At(left: 20, top: 14),
            new Row(gap: 10, padding: (0, 16), height: 44, fill: Color.Hex(0x0B1714))
            {
                new Text($"{ShirtNumbers.Of(star)}", Font.Head28.Counting, Palette.Lime),
                new Text(star.GetSurname(), Font.Head28) { IsName = true },
            }.In(Theme.Night).At(left: 0, bottom: 0),
        }.Clip().In(cloth.Colours);
    }
}
