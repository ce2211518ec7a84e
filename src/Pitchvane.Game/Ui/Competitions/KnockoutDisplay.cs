using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The last four rounds of a cup as a tree; the final stands under its trophy.</summary>
public sealed class KnockoutDisplay : Element
{
    private const int treeRounds = 3;
    private const float linkWidth = 28;

    private readonly string compID;
    private readonly int rounds;
    private readonly Dictionary<int, List<(Fixture First, Fixture? Second)>> ties = [];

    public KnockoutDisplay(string compID)
    {
        this.compID = compID;
        rounds = CompetitionManager.GetRoundCount(compID);
        FindTies();
        (Flow, Gap, Align) = (Ui.IsUpright ? Flow.Column : Flow.Row, 0, Align.Stretch);
        var tree = new Row(align: Align.Stretch, grow: 1);
        for (var i = 0; i < treeRounds; i++)
        {
            var round = rounds - treeRounds + i;
            tree.Add(Round(round, 8 >> i));
            if (Ui.IsUpright && i == treeRounds - 1) continue;
            tree.Add(Links(8 >> i, FindOurWin(round)).Width(linkWidth).Margin(new Sides(Top: 34)));
        }
        var final = Final();
        Add((IEnumerable<Element>)(Ui.IsUpright ? [final.Height(260).Margin(new Sides(Bottom: 14)), tree] : [tree, final.Width(376)]));
    }

    /// <summary>Each round in the order in which its winners meet, where that is known.</summary>
    private void FindTies()
    {
        var all = PairUp(FixtureManager.GetAllFixturesForCompetition(compID)).ToLookup(x => (int)x.First._round);
        List<Club?> next = [];
        for (var round = rounds; round >= rounds - treeRounds; round--)
        {
            ties[round] = [.. all[round].OrderBy(x =>
                next.FindIndex(club => club is not null && x.First.Involves(club)) is >= 0 and var place ? place : int.MaxValue)];
            next = [.. ties[round].SelectMany(x => new[] { x.First._homeTeam, x.First._awayTeam })];
        }
    }

    /// <summary>Whoever plays on has won; before the next draw the last game tells.</summary>
    private Club? FindWinner(Fixture first, Fixture? second) =>
        ties.GetValueOrDefault(first._round + 1)?.SelectMany(x => new[] { x.First._homeTeam, x.First._awayTeam })
            .FirstOrDefault(x => x is not null && first.Involves(x))
        ?? (second is null ? first.GetWinner() : FindWinnerOfBoth(first, second));

    /// <summary>A replay follows a draw, so it too is decided by the sum.</summary>
    private static Club? FindWinnerOfBoth(Fixture first, Fixture second) =>
        first._played && second._played ? ContinentalCompetition.GetTieWinner(first, second) : null;

    /// <summary>The place in its round of the tie that the user's club has won; -1 for none.</summary>
    private int FindOurWin(int round) => MyClub is { } club ? ties[round].FindIndex(x => FindWinner(x.First, x.Second) == club) : -1;

    /// <summary>A second leg or a replay names the game that it belongs to.</summary>
    private static IEnumerable<(Fixture First, Fixture? Second)> PairUp(IReadOnlyList<Fixture> fixtures)
    {
        var returns = fixtures.Where(x => x.IsReturn).GroupBy(x => x._replay).ToDictionary(x => x.Key, x => x.First());
        return fixtures.Where(x => !x.IsReturn).Select(x => (x, returns.GetValueOrDefault(x._gameID)));
    }

    private Column Round(int round, int count)
    {
        var games = ties[round];
        var column = new Column(grow: 1) { new Text(MatchDays.RoundOf(compID, round), Font.Head17).Height(34) };
        var places = new Column(grow: 1);
        for (var i = 0; i < count; i++)
            places.Add(new Column(justify: Justify.Centre, grow: 1)
            {
                i < games.Count ? new KnockoutEntry(games[i].First, games[i].Second, FindWinner(games[i].First, games[i].Second))
                    : new KnockoutEntry(null, null, null),
            });
        column.Add(places);
        return column;
    }

    /// <summary>Two ties lead to one; the way of the user's club stands out.</summary>
    private static Drawing Links(int count, int ourWin) => new((canvas, box) =>
    {
        var (step, middle, colour) = (box.Height / count, box.Width / 2, Color.Hex(0xC9C0AC));
        for (var i = 0; i < count; i++)
        {
            var y = (i + 0.5f) * step;
            canvas.Line(0, y, middle, y, colour, 2);
            if (i % 2 == 1) continue;
            canvas.Line(middle, y, middle, y + step, colour, 2);
            canvas.Line(middle, y + step / 2, box.Width, y + step / 2, colour, 2);
        }
        if (ourWin < 0) return;
        var (from, to) = ((ourWin + 0.5f) * step, (ourWin / 2 * 2 + 1) * step);
        canvas.Line(0, from, middle, from, Palette.ClubOnPaper, 4);
        canvas.Line(middle, from, middle, to, Palette.ClubOnPaper, 4);
        canvas.Line(middle, to, box.Width, to, Palette.ClubOnPaper, 4);
    });

    private Layers Final()
    {
        var (final, replay) = ties[rounds].FirstOrDefault();
        var trophy = TrophyManager.GetTrophy(compID);
        var foot = new Column(gap: 10, padding: (20, 16), align: Align.Centre, fill: Color.Hex(0x0A1C16))
        {
            new Label("UI_TheFinal", Font.Head34),
            new Text(final is null ? "" : Locale.FullDate(final._matchDate), Font.Text15).Soft(),
            final is null ? null : new KnockoutEntry(final, replay, FindWinner(final, replay)).Width(300),
        };
        return new Layers(fill: Palette.PitchDeep)
        {
            new Drawing((canvas, box) =>
            {
                for (var i = 0; i < 3; i++)
                {
                    var (top, foot) = (box.Width * (0.15f + 0.28f * i), box.Width * (0.5f * i - 0.1f));
                    var beam = Shape.Polygon(new Vector2(top, 0), new(top + box.Width * 0.14f, 0),
                        new(foot + box.Width * 0.2f, box.Height), new(foot, box.Height));
                    canvas.FillShape(beam, Color.White.Fade(0.05f));
                }
            }),
            Ui.IsUpright
                ? new Row(align: Align.Stretch)
                {
                    new Image(trophy, height: 210).Margin(24).Align(Align.Centre).Grow(), foot.With(x => x.Justify = Justify.Centre),
                }
                : new Column { new Image(trophy).Grow().Margin(24).Align(Align.Centre), foot },
        }.Corner(4).Clip().In(Theme.Night);
    }
}
