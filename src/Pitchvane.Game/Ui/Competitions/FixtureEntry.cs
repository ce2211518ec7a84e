namespace Pitchvane.Game;

/// <summary>A match as a line of a list: when, in what, between whom, and how it ended.</summary>
public static class FixtureEntry
{
    public static Element Make(FixtureList.Line line)
    {
        if (line.Fixture is not { } fixture)
            return new Row(padding: (0, 18), fill: Theme.Paper.SheetAlt) { new Text(line.Round, Font.Head17) };
        var row = new Grid([92, 30, Length.Rest, 30, 92, 30, Length.Rest, Ui.IsUpright ? 4 : 190],
            gap: 8, padding: (0, 18), align: Align.Centre)
        {
            new Text(Locale.ShortDateWithWeekday(fixture._matchDate), Font.Text14).Soft(), new CompetitionBadge(fixture._compID ?? "", 20),
            Name(fixture._homeTeam, TextAlign.Right), Badge(fixture._homeTeam),
            new ScoreText(fixture, fixture._played ? Font.Bold15 : Font.Text15),
            Badge(fixture._awayTeam), Name(fixture._awayTeam, TextAlign.Left),
            Ui.IsUpright ? new Element()
                : new Text(CompetitionManager.GetCompetitionName(fixture._compID), Font.Text14, align: TextAlign.Right).Soft(),
        };
        return row;
    }

    private static Text Name(Club? club, TextAlign align) =>
        new(club?._clubName ?? "???", club is not null && club == MyClub ? Font.Bold15 : Font.Text15, align: align);

    private static ClubBadge Badge(Club? club) => new ClubBadge(club, 22).Shown(club is not null);
}
