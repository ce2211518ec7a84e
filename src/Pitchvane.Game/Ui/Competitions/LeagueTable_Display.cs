namespace Pitchvane.Game;

/// <summary>A league's table; beside it every club's badge stands where its points have brought it.</summary>
public sealed class LeagueTable_Display : Element
{
    public enum ToggleState { Default, TeamInfo, ClubInfo }

    private const int matchesForTrend = 2;

    private readonly League league;
    private readonly ToggleState state;
    private readonly List<FigureColumn<Club>> columns;
    private readonly Action<Club> pressed;
    private readonly List<Club> clubs;
    private readonly float rowHeight;
    private readonly int mostPoints, pointsBetweenLines;

    public LeagueTable_Display(League league, ToggleState state, Action<Club> pressed)
    {
        (this.league, this.state, this.pressed, clubs) = (league, state, pressed, league.GetLeagueTable());
        columns = state switch
        {
            ToggleState.Default => [.. Played()],
            ToggleState.TeamInfo => [.. Squads()],
            _ => [.. Means()],
        };
        rowHeight = Math.Clamp((Ui.Size.Y - 206) / Math.Max(clubs.Count, 1) - 1, 23, 36);
        mostPoints = clubs.Max(x => (int?)x._leagueInfo.points) is > 0 and var most ? most : 10;
        pointsBetweenLines = mostPoints > 40 ? 10 : 5;
        var rows = new ScrollArea();
        for (var i = 0; i < clubs.Count; i++) rows.Add([new Line(), MakeRow(clubs[i], i)]);
        Add(new Card(padding: 0, gap: 0, grow: 1) { Head(), rows });
    }

    private bool HasTrack => state == ToggleState.Default && !Ui.IsUpright;

    private static int Wide => Ui.IsUpright ? 92 : 180;

    private Length[] Widths => [4, 38, 30, 30, HasTrack ? 210 : Length.Rest, .. columns.Select(x => (Length)x.Width),
        .. HasTrack ? [Length.Rest] : Array.Empty<Length>()];

    private Grid Head()
    {
        var head = new Grid(Widths, height: 38, align: Align.Centre, padding: new Sides(Right: 14), fill: Theme.Paper.SheetAlt)
        {
            new Element(), new Element(), new Element(), new Element(), new Label("UI_Club", Font.Text12).Soft(),
            columns.Select(x => x.Head),
        };
        if (!HasTrack) return head;
        var scale = new Layers(height: 16);
        for (var points = 0; points <= mostPoints; points += pointsBetweenLines)
            scale.Add(new Text($"{points}", Font.Text12).Soft().Centred(Length.Part(PlaceOf(points)), Length.Part(0.5f)));
        head.Add(scale.Margin(new Sides(Left: 20)));
        return head;
    }

    private Tile MakeRow(Club club, int index)
    {
        var isOurs = club == MyClub;
        var font = isOurs ? Font.Bold15 : Font.Text15;
        var band = LeagueBand.Of(league, clubs.Count, index);
        var row = new Grid(Widths, height: rowHeight, align: Align.Centre, padding: new Sides(Right: 14))
        {
            band.Colour is { } colour ? new Element().Fill(colour).Height(rowHeight) : new Element(),
            new Text($"{index + 1}", font, align: TextAlign.Right), Trend(club), new ClubBadge(club, Math.Min(rowHeight - 4, 24)),
            new Text(club._clubName, font).Padding(new Sides(Left: 4)),
            columns.Select(x => x.Cell(club, font, large: Font.Head17.AsWritten)),
        };
        if (HasTrack) row.Add(Track(club, club._leagueInfo.points, band, IsMiddleOfBand(index)).Margin(new Sides(Left: 20)));
        if (isOurs) row.Background = Palette.ClubOnPaper.Fade(0.08f);
        return new Tile(() => pressed(club)) { row.Grow() }.Since($"table {club._clubID}", index, rowHeight + 1);
    }

    private static IEnumerable<FigureColumn<Club>> Played() =>
    [
        new("UI_LeaguePlayed", 42, x => x._leagueInfo.played), new("UI_LeagueWon", 42, x => x._leagueInfo.won),
        new("UI_LeagueDrawn", 42, x => x._leagueInfo.drawn), new("UI_LeagueLost", 42, x => x._leagueInfo.lost),
        new("UI_GoalsFor", 54, x => x._leagueInfo.goalsFor), new("UI_GoalsAgainst", 54, x => x._leagueInfo.goalsAgainst),
        new("UI_GoalDifference", 54, x => $"{x._leagueInfo.goalDiff:+0;−0;0}"),
        new("UI_LeaguePoints", 60, x => $"{x._leagueInfo.points}", IsLarge: true),
    ];

    private static IEnumerable<FigureColumn<Club>> Squads() =>
    [
        new("UI_TablePlayers", Wide, x => $"{x._squadController._allPlayers.Count}"),
        new("UI_TableAge", Wide, x => $"{x._squadController.GetSquadAverageAge()}"),
        new("UI_TableForeigners", Wide, x => $"{x._squadController._allPlayers.Count(y => y._countryID != x._countryID)}"),
        new("UI_TableValue", Wide, x => Money(x._squadController._allPlayers.Sum(y => (long)y.GetGenericPlayerValuation()))),
    ];

    private static IEnumerable<FigureColumn<Club>> Means() =>
    [
        new("UI_TableFinances", Wide, x => x._financeController.GetFinancialHealthString() ?? ""),
        new("UI_TableBalance", Wide, x => Money(x._financeController._balance)),
        new("UI_TableSeats", Wide, x => Locale.Number(x.GetCapacity(true))),
        new("UI_TableAttendance", Wide, x => Locale.Number(GetAverageAttendance(x))),
    ];

    /// <summary>An estimate from the fullest house and the fans.</summary>
    private static int GetAverageAttendance(Club club)
    {
        var most = club._seasonStats.highestAttendance;
        return most < 1 ? 0 : Math.Min((most + (int)(club._fanbase * 0.018f)) / 2, (int)(club.GetCapacity(false) * 0.98f));
    }

    internal static Icon Trend(Club club)
    {
        var (icon, colour) = club._leagueInfo.played < matchesForTrend || club._leagueRank == club._oldRank
            ? ("arrow-solid-level", Palette.InkFaint)
            : club._leagueRank < club._oldRank ? ("arrow-solid-up", Palette.Good)
            : ("arrow-solid-down", Palette.Bad);
        return new Icon(icon, 12, colour).Margin(new Sides(Left: 9, Right: 9));
    }

    private Layers Track(Club club, int points, (Color? Colour, Phrase Name) band, bool showName)
    {
        var track = new Layers(height: rowHeight)
        {
            new Drawing((canvas, box) =>
            {
                for (var line = 0; line <= mostPoints; line += pointsBetweenLines)
                    canvas.Fill(new Rect(PlaceOf(line) * box.Width, 0, 1, box.Height), Theme.Paper.Rule);
            }),
            new ClubBadge(club, Math.Min(rowHeight - 2, 26)).Centred(Length.Part(PlaceOf(points)), Length.Part(0.5f)),
        };
        if (showName && band.Colour is { } colour)
        {
            var name = new Label(band.Name, Font.Bold14, Palette.Legible(colour, Palette.Paper));
            track.Add(points * 2 > mostPoints
                ? name.At(left: Length.Part(0.045f), top: (rowHeight - 18) / 2)
                : name.At(right: 24, top: (rowHeight - 18) / 2));
        }
        return track;
    }

    private float PlaceOf(int points) => 0.02f + 0.94f * points / mostPoints;

    private bool IsMiddleOfBand(int index)
    {
        var colour = LeagueBand.Of(league, clubs.Count, index).Colour;
        int first = index, last = index;
        while (first > 0 && LeagueBand.Of(league, clubs.Count, first - 1).Colour == colour) first--;
        while (last + 1 < clubs.Count && LeagueBand.Of(league, clubs.Count, last + 1).Colour == colour) last++;
        return index == (first + last) / 2;
    }
}
