namespace Pitchvane.Game;

/// <summary>
/// A league that has not begun: who plays in it, in the order in which they come from last season, and who scored the most. Each
/// badge stands where its points had brought it.
/// </summary>
public sealed class LastSeasonTable : Row
{
    private const int scorersNamed = 4;
    private const int pointsBetweenLines = 20;
    private const float scorersWide = 376, roomForScorers = 1240;

    private static readonly FigureColumn<LastSeason>[] columns =
    [
        new("UI_LeaguePlayed", 42, x => x.Played), new("UI_LeagueWon", 42, x => x.Won), new("UI_LeagueDrawn", 42, x => x.Drawn),
        new("UI_LeagueLost", 42, x => x.Lost), new("UI_GoalDifference", 54, x => $"{x.GoalDifference:+0;−0;0}"),
        new("UI_LeaguePoints", 60, x => $"{x.Points}", IsLarge: true),
    ];

    private readonly League league;
    private readonly Action<Club> pressed;
    private readonly float rowHeight;
    private readonly int leastPoints, mostPoints;

    public LastSeasonTable(League league, Action<Club> pressed) : base(gap: 16, align: Align.Stretch)
    {
        List<Club> clubs =
            [.. league._teams.OrderBy(x => x.LastSeason.Tier == 0).ThenBy(x => x.LastSeason.Tier).ThenBy(x => x.LastSeason.Place)];
        (this.league, this.pressed) = (league, pressed);
        leastPoints = clubs.Where(x => x.LastSeason.Played > 0).Min(x => x.LastSeason.Points) / pointsBetweenLines * pointsBetweenLines;
        mostPoints = Math.Max(clubs.Max(x => x.LastSeason.Points), leastPoints + pointsBetweenLines);
        rowHeight = Math.Clamp((Ui.Size.Y - 206) / clubs.Count - 1, 23, 36);
        var rows = new ScrollArea();
        for (var i = 0; i < clubs.Count; i++)
        {
            var isAnotherLeague = i > 0 && clubs[i].LastSeason.Tier != clubs[i - 1].LastSeason.Tier;
            rows.Add([new Line(color: isAnotherLeague ? Palette.Ink : null), MakeRow(clubs[i])]);
        }
        Add(new Card(padding: 0, gap: 0, grow: 1) { Head(), rows });
        if (!Ui.IsUpright && Ui.Size.X >= roomForScorers) Add(Scorers()?.Width(scorersWide));
    }

    private static Length[] Widths => Ui.IsUpright
        ? [4, 150, 30, Length.Rest, .. columns.Select(x => (Length)x.Width)]
        : [4, 168, 30, 200, .. columns.Select(x => (Length)x.Width), Length.Rest];

    private Grid Head()
    {
        var head = new Grid(Widths, height: 38, align: Align.Centre, padding: new Sides(Right: 14), fill: Theme.Paper.SheetAlt)
        {
            new Element(), new Label("UI_LastSeason", Font.Text12).Soft().Padding(new Sides(Left: 14)), new Element(),
            new Label("UI_Club", Font.Text12).Soft(), columns.Select(x => x.Head),
        };
        if (Ui.IsUpright) return head;
        var scale = new Layers(height: 16);
        for (var points = leastPoints; points <= mostPoints; points += pointsBetweenLines)
            scale.Add(new Text($"{points}", Font.Text12).Soft().Centred(PlaceOf(points), Length.Part(0.5f)));
        head.Add(scale.Margin(new Sides(Left: 20)));
        return head;
    }

    private Tile MakeRow(Club club)
    {
        var (last, isOurs) = (club.LastSeason, club == MyClub);
        var font = isOurs ? Font.Bold15 : Font.Text15;
        var place = Club.GetPositionString(last.Place);
        var (whence, colour) = last.Tier == 0 ? (Texts.Get("UI_CameUpFromBelow"), Palette.Good)
            : last.Tier > league._tier ? (Texts.Get("UI_CameUp", place), Palette.Good)
            : last.Tier < league._tier ? (Texts.Get("UI_CameDown", place), Palette.Bad)
            : (place, (Color?)null);
        var row = new Grid(Widths, height: rowHeight, align: Align.Centre, padding: new Sides(Right: 14))
        {
            colour is null ? new Element() : new Element().Fill(colour.Value).Height(rowHeight),
            new Text(whence, colour is null ? Font.Text14 : Font.Bold14, colour ?? Palette.InkSoft).Padding(new Sides(Left: 14)),
            new ClubBadge(club, Math.Min(rowHeight - 4, 24)), new Text(club._clubName, font) { IsName = true, Padding = new(Left: 4) },
            columns.Select(x => x.Cell(last, font, large: Font.Head17.AsWritten)),
        };
        if (!Ui.IsUpright)
            row.Add(new Layers(height: rowHeight)
            {
                last.Played == 0 ? null
                    : new ClubBadge(club, Math.Min(rowHeight - 2, 26)).Centred(PlaceOf(last.Points), Length.Part(0.5f)),
            }.Margin(new Sides(Left: 20)));
        if (isOurs) row.Background = Palette.ClubOnPaper.Fade(0.08f);
        return new Tile(() => pressed(club)) { row.Grow() };
    }

    private Length PlaceOf(int points) => Length.Part(0.08f + 0.84f * (points - leastPoints) / (mostPoints - leastPoints));

    /// <summary>Wherever they scored: they will be met here.</summary>
    private Card? Scorers()
    {
        var scorers = LastSeason.FindScorers(league.GetLeaguePlayers(), scorersNamed + 1);
        if (scorers is not [var best, .. var others]) return null;
        var cloth = Cloth.Of(best._currentClub);
        var figure = new StandingFigure { Units = 330, Top = 24, Middle = 0.62f, Facing = -10 };
        figure.Avatar.Show(Person.Of(best));
        return new Card(padding: 0, gap: 0)
        {
            new Layers(grow: 1, fill: cloth.Ground)
            {
                figure,
                new Column(padding: (8, 16), fill: Palette.Sheet)
                {
                    new Text($"{best._goalsLastSeason}", Font.Head66.AsWritten), new Label("UI_GoalsColumn", Font.Bold14),
                }.Corner(3).At(left: 16, top: 16),
            }.Clip(),
            new Column(padding: (14, 16))
            {
                new Text(Texts.Get("UI_ScoredMost", best.GetSurname()), Font.Head28) { IsName = true },
                new Text(best._currentClub!._clubName, Font.Text15) { IsName = true, IsSoft = true },
            },
            others.Select(x => Scorer(x, x._goalsLastSeason)),
        };
    }

    public static Tile Scorer(Player player, int goals) =>
        new(() => Destinations.Go(new Way(Destination.Player, player)), gap: 12, padding: (0, 16), height: 48)
    {
        PlayerInfoEntry.Face(player, 36).Fill(HomeCards.FaceGround).Corner(4).Clip(),
        new Column(grow: 1)
        {
            new Text(player.GetSurname(), Font.Bold15) { IsName = true },
            new Text(player._currentClub!._clubName, Font.Text12) { IsName = true, IsSoft = true },
        },
        new Text($"{goals}", Font.Head22.AsWritten), new Line().At(0, 0, 0),
    };
}
