namespace Pitchvane.Game;

/// <summary>What the user has won, on the grass where he won it.</summary>
internal sealed class ProfileBanner : Layers
{
    private const int trophiesShown = 8, besideFigures = 3;

    private static readonly Color stripe = Color.Hex(0x15382B);

    public ProfileBanner(PVXUser user) : base(fill: Palette.PitchDeep)
    {
        (Clips, Theme) = (true, Theme.Night);
        var total = CareerRecords.GetTotal(user);
        Add(new Drawing(PaintGrass).At(0, 0, 0, 0));
        Add(new Column(gap: Ui.IsLow ? 10 : 16, padding: Ui.IsLow ? (12, 24) : new Sides(24, 20, 24, 16))
        {
            Balance(total),
            user.trophiesWon.Count switch
            {
                0 => Figures(total),
                <= besideFigures when !Ui.IsUpright => new Row(gap: 14) { Figures(total).Grow(), Trophies(user) },
                _ => new Column(gap: 16) { Figures(total), Trophies(user) },
            },
        });
    }

    private static void PaintGrass(Canvas canvas, Rect box)
    {
        for (var x = 0f; x < box.Width; x += 348) canvas.Fill(new(x + 174, 0, 174, box.Height), stripe);
    }

    /// <summary>The latest on the right.</summary>
    private static Row Trophies(PVXUser user) => new(gap: 8, align: Align.End)
    {
        user.trophiesWon.TakeLast(Ui.IsUpright ? 4 : trophiesShown).Select(x => new Column(gap: 2, align: Align.Centre, width: 96)
        {
            new Image(TrophyManager.GetTrophy(x.competitionID), 70, Ui.IsLow ? 46 : 72),
            new Text($"{x.year}", Font.Head15, Palette.Legible(Palette.Club2, Palette.PitchDeep)),
            new Text(CompetitionManager.GetCompetitionName(x.competitionID), Font.Text12) { IsName = true },
        }),
    };

    private static Row Balance(PVXUser.ClubRecord total) => new Row(height: 28, align: Align.Stretch)
    {
        Share(total._won, "UI_Won", Palette.Good), Share(total._drawn, "UI_Drawn", Palette.InkSoft),
        Share(total._lost, "UI_Lost", Palette.Bad),
    }.Corner(3).Clip();

    private static Row Share(int count, Phrase word, Color ground) =>
        new Row(gap: 5, padding: (0, 9), fill: ground, grow: Math.Max(count, 1))
    {
        new Text($"{count}", Font.Bold14), new Label(word, Font.Bold14),
    }.Least(width: 132).In(Theme.On(ground)); // its words at least

    private static Row Figures(PVXUser.ClubRecord x) => new(gap: 14, justify: Justify.Between)
    {
        Figure("UI_Games", $"{x._played}"), Figure("UI_PointsAGame", Locale.Decimal(x.GetPointsAGame(), "0.00")),
        Figure("UI_Titles", $"{x.leagueTitles}"),
        Figure("UI_Cups", $"{x.cupWins}"), Figure("UI_Promoted", $"{x.promotions}"), Figure("UI_Relegated", $"{x.relegations}"),
    };

    private static Column Figure(Phrase caption, string value) => new()
    {
        new Text(value, Ui.IsUpright ? Font.Head34 : Ui.IsLow ? Font.Head38 : Font.Head66), new Label(caption, Font.Text14).Soft(),
    };
}
