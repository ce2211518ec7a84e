namespace Pitchvane.Game;

/// <summary>The tables of the world on a card that turns its pages by itself.</summary>
internal sealed class PMLeagueTable_Panel : Card
{
    private const float viewLeagueDuration = 8;

    private static readonly FigureColumn<LeagueInfo>[] columns =
    [
        new("UI_LeaguePlayed", 34, x => x.played), new("UI_LeagueWon", 34, x => x.won), new("UI_LeagueDrawn", 34, x => x.drawn),
        new("UI_LeagueLost", 34, x => x.lost), new("UI_GoalDifference", 48, x => $"{x.goalDiff:+0;−0;0}"),
        new("UI_LeaguePoints", 48, x => $"{x.points}", IsLarge: true),
    ];
    private static readonly Length[] widths = [4, 30, 26, 28, Length.Rest, .. columns.Select(x => (Length)x.Width)];

    private readonly LeagueTour tour;
    private readonly Text name = new(Font.Head22) { IsName = true }, next = new(Font.Text14);
    private readonly CompetitionBadge badge = new(28);
    private readonly Bar progress = new(0, Theme.Night.Soft, 4, 92);
    private readonly Column rows = new();
    private readonly ScrollArea area;

    /// <summary>The line of the user's club.</summary>
    private Element? ours;
    private float timeOnLeague;
    private bool isNew;

    public PMLeagueTable_Panel(League start) : base(padding: 0, gap: 0, grow: 1)
    {
        tour = new(start);
        Add(new Row(gap: 10, padding: (0, 16), height: 52) { badge, name.Grow(), next.Soft().With(x => x.Shrink = 0), progress });
        Add(new Grid(widths, height: 28, align: Align.Centre, padding: new Sides(Right: 14), fill: Theme.Night.SheetAlt)
        {
            new Element().Cells(4), new Label("UI_Club", Font.Text12).Soft().Padding(new Sides(Left: 8)),
            columns.Select(x => x.Head),
        });
        Add(area = new ScrollArea { rows });
        ShowTable();
    }

    /// <summary>While it can be seen, it goes on.</summary>
    public void Move(float seconds)
    {
        var before = (int)(timeOnLeague * 4);
        timeOnLeague += seconds;
        if (timeOnLeague >= viewLeagueDuration)
        {
            tour.MoveOn();
            ShowTable();
        }
        else if ((int)(timeOnLeague * 4) != before)
        {
            progress.GoTo(timeOnLeague / viewLeagueDuration);
            if (isNew) Scroll();
        }
    }

    /// <summary>A table begins at its top, unless the user's club stands further down than there is room.</summary>
    private void Scroll()
    {
        isNew = false;
        if (ours is null) area.GlideTo(0);
        else area.Reveal(ours);
    }

    private void ShowTable()
    {
        (timeOnLeague, isNew) = (0, true);
        progress.GoTo(0);
        var league = tour.Current;
        badge.SetCompetition(league._compID ?? "");
        name.Value = CompetitionManager.GetCompetitionName(league._compID);
        next.Value = Texts.Get("UI_NextTable", CompetitionManager.GetCompetitionName(tour.Next._compID));
        var clubs = league.GetLeagueTable();
        var height = Math.Clamp((Ui.Size.Y - (Ui.IsUpright ? 700 : 352)) / clubs.Count, 22, 34);
        var lines = clubs.Select((x, i) => Line(x, i, league, clubs.Count, height)).ToList();
        ours = lines.ElementAtOrDefault(clubs.FindIndex(x => x == MyClub));
        rows.Replace(lines);
    }

    private static Grid Line(Club club, int index, League league, int clubs, float height)
    {
        var isOurs = club == MyClub;
        var font = isOurs ? Font.Bold15 : Font.Text15;
        return new Grid(widths, height: height, align: Align.Centre, padding: new Sides(Right: 14), fill: isOurs ? Palette.Club1 : null)
        {
            new Element().Height(height).With(x => x.Background = LeagueBand.Of(league, clubs, index).Colour),
            new Text($"{index + 1}", font.Counting, align: TextAlign.Right),
            LeagueTable_Display.Trend(club), new ClubBadge(club, 20),
            new Text(club._clubName, font) { IsName = true, Padding = new(Left: 8) },
            columns.Select(x => x.Cell(club._leagueInfo, font.Counting, large: Font.Head20.Counting)), new Line().At(0, default, 0, 0),
        }.With(x => x.Theme = isOurs ? Theme.On(Palette.Club1) : null);
    }
}
