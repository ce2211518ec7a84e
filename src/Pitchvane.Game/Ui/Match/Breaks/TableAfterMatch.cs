namespace Pitchvane.Game;

/// <summary>The league around the user's club, with what each of them has done today.</summary>
internal sealed class TableAfterMatch : Column
{
    private const float wait = 1.2f, climb = 0.35f;

    private static readonly Color ground = Color.Hex(0x183C2F);

    private readonly League league;
    private readonly List<Club> clubs, before;
    private readonly List<Fixture> today;

    /// <param name="climbs">The rows are seen on their way from where they were before today.</param>
    public TableAfterMatch(League league, Club ours, DateTime day, int rows, bool climbs) : base(gap: 6)
    {
        today = FixtureManager.GetFixturesForCompetitionForDate(league._compID ?? "", day).FindAll(x => x._played);
        (this.league, clubs) = (league, league.GetLeagueTable());
        before = clubs.Exists(x => x._leagueInfo.played > 1) ? league.GetTableBefore(today) : clubs; // nobody had a place before
        Add(new Text(CompetitionManager.GetCompetitionName(league._compID), Font.Head22) { IsName = true });
        var around = Math.Clamp(clubs.IndexOf(ours) - rows / 2, 0, Math.Max(0, clubs.Count - rows));
        var lines = clubs.Skip(around).Take(rows).Select(x => (Club: x, Row: Line(x, x == ours))).ToList();
        Add(new Column { lines.Select(x => x.Row) }.Clip());
        if (!climbs) return;
        foreach (var (club, row) in lines) Climb(row, before.IndexOf(club) - clubs.IndexOf(club));
    }

    private static void Climb(Row row, int places)
    {
        if (places == 0) return;
        var seconds = climb * Math.Abs(places);
        Motion.Start(wait + seconds, x =>
        {
            var part = Math.Clamp((x * (wait + seconds) - wait) / seconds, 0, 1);
            row.Offset = new(0, places * RowHeight * (1 - part));
        }, isEven: true);
    }

    public static float RowHeight => Ui.IsLow ? 28 : 31;

    private Row Line(Club club, bool isOurs)
    {
        var cloth = Cloth.Of(club);
        var place = clubs.IndexOf(club);
        var match = today.Find(x => x.Involves(club));
        var row = new Row(gap: 8, padding: (0, 10), height: RowHeight - 2, fill: isOurs ? cloth.Ground : ground)
        {
            new Element().Size(4, RowHeight - 10).Corner(2).Fill(LeagueBand.Of(league, clubs.Count, place).Colour ?? Color.None),
            new Text($"{place + 1}", Font.Head17.Counting, align: TextAlign.Right).Width(20), Moved(before.IndexOf(club) - place),
            new ClubBadge(club, 18) { IsOnCloth = isOurs },
            new Text(club._clubName, isOurs ? Font.Bold15 : Font.Text15) { IsName = true, Grow = 1 },
            new Text(match is null ? "" : Scoreline.OfPlay(match, club), Font.Bold15.Counting, align: TextAlign.Right).Width(44),
            match is null
                ? new Element().Width(18)
                : new FormSlot(LetterOf(match, club), 18).With(x => x.Words.Font = Font.Head14.AsWritten),
            new Text($"{club._leagueInfo.points}", Font.Head20.Counting, align: TextAlign.Right).Width(34),
        }.Corner(3).Margin(new Sides(Bottom: 2));
        return isOurs ? row.In(cloth.Colours) : row;
    }

    private static Icon Moved(int places) => new(
        places > 0 ? "arrow-solid-up" : places < 0 ? "arrow-solid-down" : "arrow-solid-level", 12,
        places > 0 ? Palette.NightGood : places < 0 ? Palette.NightBad : Palette.NightFaint);

    private static char LetterOf(Fixture match, Club club) =>
        Texts.Get(match.GetWinner() is not { } winner ? "DrawnShort" : winner == club ? "WonShort" : "LostShort")[0];
}
