namespace Pitchvane.Game;

/// <summary>A competition's match days side by side, a column for each.</summary>
internal sealed class MatchDays : Row
{
    private const float narrowest = 300;

    private readonly List<List<Fixture>> days;
    private readonly Button earlier, later;
    private readonly Row columns = new(gap: 16, align: Align.Stretch, grow: 1);
    private int first;

    public MatchDays(IEnumerable<Fixture> matches) : base(gap: 8, align: Align.Stretch, grow: 1)
    {
        days = [.. matches.GroupBy(x => (x._compID, x._round, x._fixtureType == FixtureType.Friendly ? x._matchDate : default))
            .SelectMany(ByWeek).OrderBy(x => x[0]._matchDate)];
        Add(earlier = new Button("", () => Leaf(-Shown), ButtonStyle.Quiet, "back") { AlignSelf = Align.Centre });
        Add(columns);
        Add(later = new Button("", () => Leaf(Shown), ButtonStyle.Quiet, "chevron-right") { AlignSelf = Align.Centre });
        var next = days.FindIndex(x => x.Exists(y => !y._played));
        first = next < 0 ? days.Count : next - 1;
        Leaf(0);
    }

    private static int Shown => Math.Max(1, (int)((Ui.Size.X - 140) / narrowest));

    /// <summary>The legs of a tie lie weeks apart, and so do the matches of a group.</summary>
    private static IEnumerable<List<Fixture>> ByWeek(IEnumerable<Fixture> round)
    {
        var first = round.Min(x => x._matchDate.Date);
        return round.OrderBy(x => x._matchDate).GroupBy(x => (x._matchDate.Date - first).Days / 7).Select(x => x.ToList());
    }

    private void Leaf(int by)
    {
        first = Math.Clamp(first + by, 0, Math.Max(0, days.Count - Shown));
        (earlier.Enabled, later.Enabled) = (first > 0, first + Shown < days.Count);
        columns.Replace(days.Skip(first).Take(Shown).Select(Column));
    }

    public static string RoundOf(Fixture match) => RoundOf(match._compID, match._round);

    /// <summary>By its name, where it has one.</summary>
    public static string RoundOf(string? competition, int round)
    {
        if (CompetitionManager.GetRoundName(competition, round) is { Length: > 0 } name) return name;
        if (CompetitionManager.FindContinental(competition) is not { } cup) return Texts.Get("UI_RoundNumber", round);
        return round == cup.GroupRound ? Texts.Get("GroupStage") : (cup.FinalRound - round) switch
        {
            0 => Texts.Get("Final"),
            1 => Texts.Get("UI_SemiFinals"),
            2 => Texts.Get("UI_QuarterFinals"),
            3 => Texts.Get("UI_LastSixteen"),
            _ => Texts.Get("UI_RoundNumber", round),
        };
    }

    private static Card Column(List<Fixture> day)
    {
        var match = day[0];
        return new Card(padding: 0, gap: 0, grow: 1, width: 1)
        {
            new Row(gap: 10, padding: (12, 16), fill: Theme.Paper.SheetAlt)
            {
                new Text(RoundOf(match), Font.Head20).Grow(), new Text(Locale.ShortDate(match._matchDate), Font.Text14).Soft(),
            },
            new ScrollArea { day.SelectMany(Match) },
        };
    }

    private static IEnumerable<Element> Match(Fixture match)
    {
        yield return new Line();
        yield return new Row(gap: 10, padding: (6, 14))
        {
            new Column(gap: 3, grow: 1) { Side(match, match._homeTeam), Side(match, match._awayTeam) },
            match._played
                ? new Column(gap: 3) { Goals(match.HomeGoals), Goals(match.AwayGoals) }
                : new Text(Locale.ShortWeekday(match._matchDate), Font.Text12).Soft(),
        };
    }

    private static Row Side(Fixture match, Club? club) => new(gap: 8)
    {
        new ClubBadge(club, 20).Shown(club is not null),
        new Text(club?._clubName ?? "???", club is not null && club == MyClub ? Font.Bold14 : Font.Text14).Grow(),
        MatchOutcome.Kicks(match, club),
    };

    private static Text Goals(int goals) => new($"{goals}", Font.Head17, align: TextAlign.Right);
}
