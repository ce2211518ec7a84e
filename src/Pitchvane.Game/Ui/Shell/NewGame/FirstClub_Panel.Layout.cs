namespace Pitchvane.Game;

public sealed partial class FirstClub_Panel
{
    private static readonly Color newsprint = Color.Hex(0xF6F1E2);

    private RatingColour rating = null!;
    private Table<Club> vacancies = null!;
    private Card summary = null!;

    protected override Element Layout() => new Page("UI_FindAClub", GoToLastPanel, Locale.FullDate(DateManager.GetDate()),
        actions: [new Label("UI_YourRating").Soft(), rating = new RatingColour()])
    {
        new Card(padding: 0, gap: 0)
        {
            new Row(padding: new Sides(16, 14, 16, 8), align: Align.End)
            {
                new Label("UI_SituationsVacant", Font.Serif22.Bold with { Size = 34, LineHeight = 38 }).Grow(), new Label("UI_CountyPost", Font.Serif17),
            },
            new Column(height: 4) { new Line(color: Palette.Ink), new Spacer(), new Line(color: Palette.Ink) }.Margin((0, 16)),
            (vacancies = new Table<Club>(SelectClub, rowHeight: 62)
            {
                { "", 64, x => new Row(justify: Justify.Centre) { new ClubBadge(x, 40) } },
                { "UI_Club", Length.Rest, NameOf, x => x._clubName },
                { "UI_Target", 176, x => new Text(Target(x)), x => x._expectedRank },
                { "UI_Rating", 64, x => new RatingColour((int)x.GetClubRating()), x => x.GetClubRating() },
            }).Margin(new Sides(Top: 8)),
        }.Fill(newsprint).Least(height: 320).With(x => (x.Grow, x.Basis) = (632, 0)),
        (summary = new Card(padding: 0, gap: 0).With(x => (x.Grow, x.Basis) = (744, 0))),
    }.With(x => x.Band.Ground = Palette.Ink);

    private static string Target(Club club) => Utils.GetExpectedFinishAsString(club.GetExpectedFinish(), club._countryID);

    private static Column NameOf(Club club) => new()
    {
        new Text(club._clubName, Font.Bold17), League(club, 18, Font.Text14).With(x => x.Children[1].Alpha = 0.75f),
    };

    private static Row League(Club club, float flag, Font font) => new(gap: 6)
    {
        new Image(AvatarManager.GetFlag(club._countryID), flag, flag * 0.75f),
        new Text($"{CompetitionManager.GetCompetitionName(club._currentLeague?._compID)}", font),
    };

    private IEnumerable<Element> Summary(Club club)
    {
        var (first, second) = (Utils.HexToColor(club._color1), Utils.HexToColor(club._color2));
        var money = club._financeController;
        yield return new Layers(height: 136)
        {
            new Drawing((canvas, box) =>
            {
                canvas.Fill(box, first);
                TitleBand.DrawStripes(canvas, new(box.Width - 520, 0, 520, box.Height), second.Fade(0.16f));
            }),
            new Row(gap: 20, padding: (0, 24))
            {
                new ClubBadge(club, 96),
                new Column(gap: 4, grow: 1) { new Text(club._clubName, Font.Head38, lines: 2), League(club, 21, Font.Text17) },
                new Column(padding: (10, 14), fill: Palette.Sheet) { new KitColorer(52, withShorts: true) { Kit = Kit.Of(club) } }.Corner(4),
            },
        }.In(Theme.On(first));
        yield return new Column(gap: 24, padding: 24, grow: 1)
        {
            new Row
            {
                new Column(grow: 1) { new Label("UI_WhatTheyAsk").Soft(), new Text(Target(club), Font.Head38) },
                new RatingColour((int)club.GetClubRating(), Font.Head28, 56, 36),
            },
            new Line(),
            new Grid([Length.Rest, Length.Rest, Length.Rest], gap: 16)
            {
                Person(club, StaffType.Manager), Person(club, StaffType.AssistantManager1), Person(club, StaffType.HeadCoach),
            },
            new Line(),
            new Grid([Length.Rest, Length.Rest, Length.Rest], gap: 16, rowGap: 18)
            {
                Fact("UI_Football", Utils.GetPlayingStyleString(club._playingStyle)), Fact("UI_Board", club.GetBoardStyleString()),
                Fact("UI_Finances", money.GetFinancialHealthString(), Palette.Legible(money.GetFinancialHealthStringColour(), Palette.Sheet)),
                Fact("UI_ToSpend", Utils.GetFormattedCurrency(money.GetRemainingTransferBudget(excludeWitheld: true))),
                Fact("UI_WagesAWeek", Utils.GetFormattedCurrency(money.GetTotalWageBill(true))),
                Fact("UI_Ground", club._ground),
            },
        };
        yield return new Row(padding: (16, 24), justify: Justify.End, fill: Palette.SheetAlt)
        {
            new Button("UI_TakeTheJob", TakeJob, ButtonStyle.Main, iconAfter: "chevron-right"), new Line().At(0, 0, 0),
        };
    }

    private static Row? Person(Club club, StaffType role) => club.GetStaffMember(role) is not { } person ? null : new Row(gap: 14)
    {
        new Layers(fill: Palette.Rule) { new Portrait(88).With(x => x.Avatar.SetFromStaff(person)) }.Corner(4).Clip(),
        new Column(grow: 1) { new Text(Utils.GetRoleString(role), Font.Text14).Soft(), new Text(person._name, Font.Bold17, lines: 2) },
    };

    private static Column Fact(Phrase caption, string? value, Color? color = null) => new()
    {
        new Label(caption, Font.Text14).Soft(), new Text(value ?? "", Font.Bold17, color),
    };
}
