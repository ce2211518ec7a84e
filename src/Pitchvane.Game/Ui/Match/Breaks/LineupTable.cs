namespace Pitchvane.Game;

/// <summary>Both sides man by man: those who began, then those who came on.</summary>
internal sealed class LineupTable : Card
{
    private const int starters = 11, roomy = 880;
    private const float headHeight = 44, lowestRow = 29, tallestRow = 56;

    public LineupTable(Fixture fixture, float width, float height) : base(padding: 0, gap: 0)
    {
        var star = fixture.GetStarPlayer();
        var isRoomy = width >= roomy;
        var (home, away) = (Of(fixture, fixture._homeTeam), Of(fixture, fixture._awayTeam));
        var count = Math.Max(home.Count, away.Count);
        var rowHeight = Math.Clamp(MathF.Floor((height - headHeight - 6) / Math.Max(count, 1)), lowestRow, tallestRow);
        Add(Head(fixture, isRoomy));
        Add(new Line());
        for (var i = 0; i < count; i++)
        {
            if (i == starters) Add(new Line(color: Theme.Night.FieldEdge));
            var left = new HTPlayerDisplay(isHome: true, isRoomy, rowHeight);
            var right = new HTPlayerDisplay(isHome: false, isRoomy, rowHeight);
            left.SetPlayer(home.ElementAtOrDefault(i), home.ElementAtOrDefault(i) == star);
            right.SetPlayer(away.ElementAtOrDefault(i), away.ElementAtOrDefault(i) == star);
            Add(new Grid([Length.Rest, Length.Rest], gap: 2) { left, right });
        }
    }

    private static List<Player> Of(Fixture fixture, Club? club) =>
        club is null ? [] : [.. club._squadController.GetLastStarters(fixture), .. club._squadController.GetLastUsedSubs(fixture)];

    private static Grid Head(Fixture fixture, bool isRoomy)
    {
        var head = new Grid([Length.Rest, Length.Auto, Length.Rest], gap: 16, padding: (0, 14), align: Align.Centre, height: headHeight);
        head.Add([new Text(fixture._homeTeam?._clubName ?? "", Font.Head20) { IsName = true },
            new Label(isRoomy ? "UI_FitnessAndRating" : "UI_Rating", Font.Text14).Soft(),
            new Text(fixture._awayTeam?._clubName ?? "", Font.Head20, align: TextAlign.Right) { IsName = true }]);
        return head;
    }
}
