namespace Pitchvane.Game;

public sealed partial class YouthAcademyPanel
{
    private const int half = 4;
    private const float middle = 240;

    private Page page = null!;
    private Card photograph = null!, report = null!;

    protected override Element Layout() => page = new Page("UI_Academy", GoToLastPanel)
    {
        new Column(gap: 16, grow: 1)
        {
            (photograph = new Card(padding: 8, gap: 0, grow: 1)).Least(height: Ui.IsUpright ? 640 : 300).Fill(Color.White),
            (report = new Card(padding: 0, gap: 0)),
        },
    };

    private void ShowPlayers()
    {
        report.Visible = selectedPlayer is not null;
        var scholars = YouthManager.secondYearScholars.Concat(YouthManager.firstYearScholars).Count(x => x is not null);
        page.Band.Note.Value = MyClub is null ? Texts.Get("UI_NoSquadWithoutClub") : Texts.Get("UI_ScholarCount", scholars);
        photograph.Visible = MyClub is not null;
        if (MyClub is not { } club) return;
        if (Ui.IsUpright && club.GetStaffMember(StaffType.AcademyManager) is { } head)
            page.Band.Note.Value += $" · {Texts.Get("UI_Academy")} {club.GetAcademyRating()} · {head._name} {head.GetRating()}";
        photograph.Replace(
        [
            new Layers(grow: 1)
            {
                new Scenery(SchoolGrounds.Paint),
                new Column
                {
                    Year("UI_SecondYear", YouthManager.secondYearScholars, Head(club)),
                    Year("UI_FirstYear", YouthManager.firstYearScholars, Blackboard(club)),
                },
            }.Clip(),
        ]);
        if (selectedPlayer is { } player) report.Replace([new SchoolReport(player, OnViewProfile, OnPromote)]);
    }

    /// <summary>Eight of a year, four on each side of the middle; upright they stand in two lines.</summary>
    private Row Year(Phrase caption, Player?[] year, Element middle)
    {
        var places = year.OfType<Player>().Select<Player, Element>(Scholar).Concat(year.Select(_ => Empty())).Take(year.Length).ToList();
        return new Row(align: Align.Stretch, grow: 1)
        {
            new Layers(width: 32, fill: Palette.Club1)
            {
                new Label(caption, Font.Head17, Palette.TextOn(Palette.Club1), TextAlign.Centre) { Turn = -90 }
                    .Size(160, 24).Centred(Length.Part(0.5f), Length.Part(0.5f)),
            },
            Ui.IsUpright
                ? new Column(grow: 1) { Line(places[..half]), Line(places[half..]) }
                : Line([.. places[..half], middle, .. places[half..]]),
        };
    }

    private static Row Line(IEnumerable<Element> people) => new(align: Align.Stretch, grow: 1) { people };

    private Tile Scholar(Player player) => new Tile(() => OnSelectPlayer(player), grow: 1)
    {
        new Column(grow: 1)
        {
            Standing(player, null),
            Plank(new Column(padding: (4, 4), height: 44, fill: player == selectedPlayer ? PlayerAdvice_Display.Gold : Palette.Sheet)
            {
                new Text(player.GetSurname(), Font.Bold15, align: TextAlign.Centre) { IsName = true },
                new Row(gap: 6, justify: Justify.Centre)
                {
                    PlayerInfoEntry.PositionPlate(player._position, 30, 16),
                    new RatingColour(player.GetRoundedOverallRating(), Font.Head12, 28, 16),
                },
            }),
        },
    }.With(x => (x.Basis, x.Align) = (0, Align.Stretch));

    private static Column Empty() => new(grow: 1) { Basis = 0 };

    /// <summary>Whoever runs it stands among them.</summary>
    private static Element Head(Club club)
    {
        var manager = club.GetStaffMember(StaffType.AcademyManager)!;
        return new Column(width: middle)
        {
            Standing(null, manager), Plank(new Column(padding: (4, 4), height: 44, fill: Palette.Ink)
            {
                new Row(gap: 8, justify: Justify.Centre)
                {
                    new Text(manager._name, Font.Bold15) { IsName = true }, new RatingColour(manager.GetRating(), Font.Head12, 28, 16),
                },
                new Text(string.Join(" · ", Utils.GetPersonalityString(manager._personality),
                    Utils.GetFormationString(manager._preferredFormation), Utils.GetPlayingStyleString(manager._preferredPlaystyle)),
                    Font.Text12, align: TextAlign.Centre).Soft(),
            }.In(Theme.Night)),
        };
    }

    private static Element Blackboard(Club club) => new Column(width: middle, justify: Justify.Centre, padding: (10, 9))
    {
        new Column(gap: 8, align: Align.Centre, justify: Justify.Centre, padding: 12, fill: Color.Hex(0x1E2B26))
        {
            new ClubBadge(club, 38), new Label("UI_Academy", Font.Head28), new RatingColour(club.GetAcademyRating()),
        }.In(Theme.Night).Frame(Color.Hex(0x94683F), 8).Corner(4),
    };

    private static Element Standing(Player? player, Staff? member)
    {
        var face = player is null ? new Portrait(0) : PlayerInfoEntry.Face(player, 0);
        if (member is not null) face.Avatar.SetFromStaff(member);
        return face.With(x => (x.Width, x.Height, x.Grow, x.Basis) = (Length.Auto, Length.Auto, 1, 0));
    }

    private static Element Plank(Column plate) => new Column(padding: (4, 8), height: 52, fill: SchoolGrounds.Wood) { plate.Corner(3) };
}
