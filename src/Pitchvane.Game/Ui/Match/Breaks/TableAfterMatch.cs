namespace Pitchvane.Game;

/// <summary>The league around the user's club, with what each of them has done today. Rows climb from where they were seen last.</summary>
internal sealed class TableAfterMatch : Column
{
    private static readonly Color ground = Color.Hex(0x183C2F);

    private readonly League league;
    private readonly List<Club> clubs;
    private readonly DateTime day;

    public TableAfterMatch(League league, Club ours, DateTime day, int rows) : base(gap: 6)
    {
        (this.league, clubs, this.day) = (league, league.GetLeagueTable(), day);
        Add(new Text(CompetitionManager.GetCompetitionName(league._compID), Font.Head22) { IsName = true });
        var around = Math.Clamp(clubs.IndexOf(ours) - rows / 2, 0, Math.Max(0, clubs.Count - rows));
        Add(new Column
        {
            clubs.Skip(around).Take(rows).Select((x, i) => Line(x, x == ours).Since($"after match {x._clubID}", around + i, RowHeight)),
        }.Clip());
    }

    private static float RowHeight => TodaysMatchPanel.IsLow ? 28 : 31;

    private Row Line(Club club, bool isOurs)
    {
        var cloth = Cloth.Of(club);
        var place = clubs.IndexOf(club);
        var today = FixtureManager.GetLastXFixturesForClub(club._clubID, 1).Find(x => x._matchDate.Date == day.Date);
        var row = new Row(gap: 8, padding: (0, 10), height: RowHeight - 2, fill: isOurs ? cloth.Ground : ground)
        {
            new Element().Size(4, RowHeight - 10).Corner(2).Fill(LeagueBand.Of(league, clubs.Count, place).Colour ?? Color.None),
            new Text($"{place + 1}", Font.Head17.Counting, align: TextAlign.Right).Width(20), LeagueTable_Display.Trend(club),
            new ClubBadge(club, 18) { IsOnCloth = isOurs },
            new Text(club._clubName, isOurs ? Font.Bold15 : Font.Text15) { IsName = true, Grow = 1 },
            new Text(today is null ? "" : Scoreline.OfPlay(today, club), Font.Bold15.Counting, align: TextAlign.Right).Width(44),
            today is null
                ? new Element().Width(18)
                : new FormSlot(LetterOf(today, club), 18).With(x => x.Words.Font = Font.Head14.AsWritten),
            new Text($"{club._leagueInfo.points}", Font.Head20.Counting, align: TextAlign.Right).Width(34),
        }.Corner(3).Margin(new Sides(Bottom: 2));
        return isOurs ? row.In(Theme.On(cloth.Ground)) : row;
    }

    private static char LetterOf(Fixture match, Club club) =>
        Texts.Get(match.GetWinner() is not { } winner ? "DrawnShort" : winner == club ? "WonShort" : "LostShort")[0];
}
