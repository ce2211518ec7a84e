namespace Pitchvane.Game;

/// <summary>Which match it is, how it stands, and who has scored.</summary>
internal sealed class MatchHeader : Column
{
    private static bool IsSmall => Ui.IsUpright || TodaysMatchPanel.IsLow;

    /// <summary>About how high it is.</summary>
    public static float Tall => Ui.IsUpright ? 112 : IsSmall ? 92 : 128;

    /// <param name="moment">Half-time, full time, or whatever the clock says.</param>
    public MatchHeader(Fixture fixture, int home, int away, Phrase moment) : base(fill: Theme.Night.SheetAlt)
    {
        Add(new Text(string.Join(" · ", About(fixture, home, away).Where(x => x.Length > 0)), Font.Text14, align: TextAlign.Centre,
            lines: Ui.IsUpright ? 2 : 1).Soft().Margin(new Sides(24, TodaysMatchPanel.IsLow ? 4 : 10, 24, 0)));
        Add(new Grid([Length.Rest, Length.Auto, Length.Rest], gap: Ui.IsUpright ? 12 : 36,
            padding: new Sides(24, 2, 24, TodaysMatchPanel.IsLow ? 4 : 10), align: Align.Centre)
        {
            Side(fixture, fixture._homeTeam, isHome: true),
            new Column
            {
                new Text(Scoreline.Write(home, away), (IsSmall ? Font.Head38 : Font.Head66).Counting, align: TextAlign.Centre),
                new Label(moment, IsSmall ? Font.Head17 : Font.Head20, Palette.Lime, TextAlign.Centre),
            },
            Side(fixture, fixture._awayTeam, isHome: false),
        });
        Add(new Line());
    }

    /// <summary>At the end; after a shoot-out its kicks say so.</summary>
    public static MatchHeader Final(Fixture fixture) => new(fixture, fixture.HomeGoals, fixture.AwayGoals,
        fixture.WentToPenalties() ? Phrase.Plain(Scoreline.OfKicks(fixture)) : "UI_FullTime");

    private static IEnumerable<string> About(Fixture fixture, int home, int away)
    {
        yield return fixture.GetTitle();
        yield return Scoreline.OfBothLegs(fixture, home, away);
        yield return CompetitionManager.GetFixtureVenue(fixture);
        yield return $"{Texts.Get("Attendance")} {Locale.Number(GetCrowd(fixture))}";
        yield return Locale.FullDate(fixture._matchDate);
    }

    /// <summary>Those who came; a result changes only how many will come next time.</summary>
    private static int GetCrowd(Fixture fixture) =>
        PanelManager.Get<ActiveMatch_Panel>()?.GetEngine() is { attendance: > 0 } match && match._activeFixture == fixture
            ? match.attendance
            : fixture.GetAttendance(false);

    private static Row Side(Fixture fixture, Club? club, bool isHome)
    {
        var align = isHome ? TextAlign.Right : TextAlign.Left;
        var scorers = club?._squadController.GetLastStarters(fixture).Concat(club._squadController.GetLastUsedSubs(fixture))
            .Where(x => x._lastMatchStats?._goals > 0)
            .Select(x => x._lastMatchStats!._goals > 1 ? $"{x.GetSurname()} {x._lastMatchStats._goals}" : x.GetSurname()) ?? [];
        Element[] parts =
        [
            new Column(grow: 1)
            {
                new Text(club?._clubName ?? "", Ui.IsUpright ? Font.Head22 : IsSmall ? Font.Head28 : Font.Head38,
                    align: align, lines: Ui.IsUpright ? 2 : 1) { IsName = true },
                new Text(Locale.List(scorers), Font.Text14, align: align, lines: Ui.IsUpright ? 2 : 1).Soft(),
            },
            new ClubBadge(club, IsSmall ? 44 : 64),
        ];
        return new Row(gap: Ui.IsUpright ? 10 : 24) { isHome ? parts : parts.Reverse() };
    }
}
