namespace Pitchvane.Game;

/// <summary>Marks and conduct of a scholar, signed by whoever runs the academy, and what he would sign for.</summary>
internal sealed class SchoolReport : Element
{
    public SchoolReport(Player player, Action viewProfile, Action<(int Wage, int SigningOnFee)> promote)
    {
        var isUpright = Ui.IsUpright;
        (Flow, Align) = (isUpright ? Flow.Column : Flow.Row, Align.Stretch);
        Add(new Row(gap: 28, padding: 20, align: Align.Start, wraps: isUpright, grow: 1)
        {
            Photograph(player), Who(player), Marks(player).Grow(2), Conduct(player).Least(isUpright ? 200 : 0).Grow(),
        });
        Add(Terms(player, viewProfile, promote));
    }

    private static Element? Photograph(Player player) => Ui.Size.X < 1400 ? null
        : new Layers(padding: 8, width: 196, height: 236, fill: Color.White)
        {
            new Layers { new Scenery(SchoolGrounds.Paint), PlayerInfoEntry.Face(player, 190).At(left: -5, bottom: 0) }.Clip(),
        }.Frame(Palette.Rule).With(x => x.Turn = -1.2f);

    private static Column Who(Player player) => new(gap: 10, width: Ui.IsUpright ? 150 : 220)
    {
        new Label("UI_SchoolReport", Font.Caption).Soft(), new Text(player.GetSurname(), Font.Head66) { IsName = true },
        new Row(gap: 8) { PlayerInfoEntry.PositionPlate(player._position, 40, 24), new Label(player.RoleInWords, Font.Text17) },
        new Row(gap: 8)
        {
            new Image(AvatarManager.GetFlag(player._countryID), 22, 16).Frame(Palette.Rule),
            new Text(Utils.GetCountryString(player._countryID), Font.Text17),
        },
        new Text($"{Texts.Get("UI_AgeOf", player.GetAge())} · {Texts.Get(player.ScholarYear == 2 ? "UI_SecondYear" : "UI_FirstYear")}",
            Font.Text17).Soft(),
    };

    private static Column Marks(Player player)
    {
        (Phrase Caption, float Value)[] marks =
        [
            ("UI_Rating", player.GetRoundedOverallRating()), ("UI_HandlingLong", player.GetGoalkeeping()),
            ("UI_AttackingLong", player.GetAttacking()), ("UI_DefendingLong", player.GetDefending()),
            ("UI_FinishingLong", player.GetFinishing()), ("UI_PassingLong", player.GetMidfielding()),
            ("UI_PaceLong", player.GetPace()), ("UI_CrossingLong", player._crossing),
        ];
        return new Column(gap: 12)
        {
            Heading("UI_Marks"),
            new Grid([Length.Rest, Length.Rest], gap: 28, rowGap: 12)
            {
                marks.Select(x => new Column(gap: 2)
                {
                    new Row(gap: 6) { new Label(x.Caption).Grow(), new Text($"{(int)x.Value}", Font.Head20) },
                    new Bar((int)x.Value / 100f, RatingColour.GetRatingColour((int)x.Value)),
                }),
            },
        };
    }

    private static Column Conduct(Player player) => new()
    {
        Heading("UI_Conduct"),
        Fact("UI_Behaviour", player.GetBehaviourString()), Fact("UI_Personality", player.GetPersonaliyString()),
        Fact("UI_Mentality", player.GetAgressionString()),
        Fact("UI_LikesToPlay", Utils.GetPlayingStyleString(player._preferredPlaystyle)),
        new Text(MyClub?.GetStaffMember(StaffType.AcademyManager)?._name ?? "", Font.Serif22, Color.Hex(0x1B3F8B))
            .Margin(new Sides(Top: 10)),
    };

    private static Column Heading(Phrase words) =>
        new(gap: 7) { new Label(words, Font.Head20), new Line(color: Palette.Ink).Least(height: 2) };

    private static IEnumerable<Element> Fact(Phrase caption, string value) =>
    [
        new Row(gap: 8, height: 38) { new Label(caption).Soft(), new Text(value, Font.Bold15, align: TextAlign.Right, lines: 2).Grow() },
        new Line(),
    ];

    /// <summary>A first-year scholar has to wait.</summary>
    private static Column Terms(Player player, Action viewProfile, Action<(int Wage, int SigningOnFee)> promote)
    {
        var terms = new Column(gap: 10, padding: 20, width: Ui.IsUpright ? Length.Auto : 236, fill: Palette.SheetAlt);
        if (player.ScholarYear != 2 || MyClub is not { } club) terms.Add(new Label("UI_NotReadyYet", Font.Text17, lines: 0));
        else
        {
            var (wage, signingOnFee) = club._squadController.GetScholarsTerms(player);
            terms.Add(new Grid([Length.Auto, Length.Rest], gap: 12, rowGap: 10)
            {
                Facts.Cells("UI_WageAWeek", Money(wage)), Facts.Cells("UI_Contract", Texts.Get("UI_OneYear")),
                Facts.Cells("Signing Fee", Money(signingOnFee)),
            });
            terms.Add(new Spacer());
            terms.Add(new Button("ViewProfile", viewProfile));
            terms.Add(new Button("UI_Promote", () => promote((wage, signingOnFee)), ButtonStyle.Main));
        }
        return terms;
    }
}
