namespace Pitchvane.Game;

/// <summary>Who the user is and what he has won, on the grass where he won it.</summary>
internal sealed class ProfileBanner : Layers
{
    private const int trophiesShown = 8;

    private static readonly Color stripe = Color.Hex(0x15382B);

    public ProfileBanner(PVXUser user, Action<bool> editName) : base(height: Ui.Size.Y < 800 ? 200 : 262, fill: Palette.PitchDeep)
    {
        (Clips, Theme) = (true, Theme.Night);
        var total = CareerRecords.GetTotal(user);
        Add(new Drawing(PaintGrass));
        Add(new Row(gap: 24, padding: new Sides(24, 18, 0, 0), align: Align.Stretch)
        {
            new Column(grow: 1)
            {
                new Row(gap: 8, align: Align.Centre)
                {
                    new Text($"{user._firstName} {user._lastName}".Trim(),
                        Ui.Size.Y < 800 || Ui.IsUpright ? Font.Head38 : Font.Head66) { IsName = true },
                    new Button("", () => editName(false), ButtonStyle.Quiet, "edit").Tip(Texts.Get("UI_FirstName")),
                    new Button("", () => editName(true), ButtonStyle.Quiet, "rename").Tip(Texts.Get("UI_LastName")),
                },
                new Row(gap: 10, padding: new Sides(Top: 6))
                {
                    new RatingColour((int)user.GetRating(), Font.Head22, 42, 32),
                    new Text(string.Join(" · ", new[] { user.GetRoleString(), MyClub?._clubName, user.GetNationality() }.OfType<string>()),
                        Font.Text17, lines: 2),
                },
                new Spacer(), Trophies(user).Margin(new Sides(Bottom: 8)),
            },
            Ui.IsUpright ? null : new Column(gap: 14, width: 460) { Balance(total), Figures(total) },
            new Layers(width: Ui.IsUpright ? 170 : 280)
            {
                new UserAvatar(Ui.Size.Y < 800 ? 180 : 240).At(right: 0, bottom: 0),
                new Button("", PanelManager.ShowAvatarEditorPopUp, ButtonStyle.Quiet, "hair").Tip(Texts.Get("UI_ChangeLook"))
                    .At(top: 0, right: 12),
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
            new Image(TrophyManager.GetTrophy(x.competitionID), 70, Ui.Size.Y < 800 ? 54 : 96),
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
    }.In(Theme.On(ground));

    private static Grid Figures(PVXUser.ClubRecord x) => new([Length.Rest, Length.Rest, Length.Rest], gap: 14, rowGap: 10)
    {
        Figure("UI_Games", $"{x._played}"), Figure("UI_PointsAGame", Locale.Decimal(x.GetPointsAGame(), "0.00")),
        Figure("UI_Titles", $"{x.leagueTitles}"),
        Figure("UI_Cups", $"{x.cupWins}"), Figure("UI_Promoted", $"{x.promotions}"), Figure("UI_Relegated", $"{x.relegations}"),
    };

    private static Column Figure(Phrase caption, string value) =>
        new() { new Text(value, Font.Head34), new Label(caption, Font.Text14).Soft() };
}
