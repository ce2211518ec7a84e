namespace Pitchvane.Game;

/// <summary>Both sides man by man: those who began, then those who came on.</summary>
internal sealed class LineupTable : Card
{
    private const int starters = 11, roomy = 900;

    public LineupTable(Fixture fixture, float width) : base(padding: 0, gap: 0, grow: 1)
    {
        var star = fixture.GetStarPlayer();
        var isRoomy = width >= roomy;
        var (home, away) = (Of(fixture, fixture._homeTeam), Of(fixture, fixture._awayTeam));
        Add(Head(fixture, isRoomy));
        Add(new Line());
        for (var i = 0; i < Math.Max(home.Count, away.Count); i++)
        {
            if (i == starters) Add(new Line(color: Theme.Night.FieldEdge));
            var (left, right) = (new HTPlayerDisplay(isHome: true, isRoomy), new HTPlayerDisplay(isHome: false, isRoomy));
            left.SetPlayer(home.ElementAtOrDefault(i), home.ElementAtOrDefault(i) == star);
            right.SetPlayer(away.ElementAtOrDefault(i), away.ElementAtOrDefault(i) == star);
            Add(new Grid([Length.Rest, Length.Rest], [Length.Rest], gap: 2, grow: 1) { left, right }.Most(height: 58).Least(height: 34));
        }
    }

    private static List<Player> Of(Fixture fixture, Club? club) =>
        club is null ? [] : [.. club._squadController.GetLastStarters(fixture), .. club._squadController.GetLastUsedSubs(fixture)];

    private static Grid Head(Fixture fixture, bool isRoomy)
    {
        var head = new Grid([Length.Rest, Length.Auto, Length.Rest], gap: 16, padding: (0, 14), align: Align.Centre, height: 44);
        head.Add([new Text(fixture._homeTeam?._clubName ?? "", Font.Head20) { IsName = true }, new Label(isRoomy ? "UI_FitnessAndRating" : "UI_Rating", Font.Text14).Soft(),
            new Text(fixture._awayTeam?._clubName ?? "", Font.Head20, align: TextAlign.Right) { IsName = true }]);
        return head;
    }
}
