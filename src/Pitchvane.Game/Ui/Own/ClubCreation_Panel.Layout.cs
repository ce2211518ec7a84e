namespace Pitchvane.Game;

public sealed partial class ClubCreation_Panel
{
    private const int badgesInRow = 9, badgeCount = 40;
    private const float coverHeight = 660, readableInPrint = 3;

    private static readonly Font[] nameFonts =
        [Font.Head66, Font.Head66.Smaller, Font.Head38, Font.Head34, Font.Head28, Font.Head22];

    private readonly List<(Tile Place, ClubBadge Badge)> badges = [];
    private Column countries = null!;
    private Row successor = null!;
    private FirstTeam team = null!;
    private Layers cover = null!;
    private Column head = null!, foot = null!;
    private TextField clubName = null!, stadiumName = null!;
    private ClubBadge selectedBadge = null!;
    private ShirtRack rack = null!;
    private InkMixer[] inks = [];
    private Drawing proofColours = null!;
    private Button run = null!, takeOver = null!;
    private Text price = null!;

    protected override Element Layout() => new Page("UI_FoundAClub", GoToLastPanel, Texts.Get("UI_FoundAClubNote"))
    {
        new Card(padding: 0, gap: 0)
        {
            Ui.IsUpright ? countries = new Column() : new ScrollArea { (countries = new Column()) },
            new Line(),
            (successor = new Row(gap: 14, padding: (14, 18), fill: Palette.SheetAlt)).Least(height: 92),
        }.Least(width: 296).With(x => (x.Grow, x.Basis) = (296, 0)),
        Proof().With(x => (x.Grow, x.Basis) = (512, 0)),
        Choices().With(x => (x.Grow, x.Basis) = (552, 0)),
    };

    /// <summary>The first programme's cover as it came from the printer's: marks for the knife, and the inks it was printed in.</summary>
    private Layers Proof()
    {
        clubName = new TextField(club.clubName, _ => SetNames(), maxLength: Renaming.Longest, placeholder: "UI_NameOfClub").Height(84);
        stadiumName = new TextField(club.groundName, _ => SetNames(), maxLength: Renaming.Longest, placeholder: "UI_NameOfGround")
        {
            Font = Font.Head28,
        };
        cover = new Layers(height: Ui.IsUpright ? coverHeight : Length.Auto, grow: 1)
        {
            (team = new FirstTeam()),
            new Column(justify: Justify.Between)
            {
                (head = new Column(gap: 12, padding: new Sides(14, 18, 14, 0))
                {
                    new Row(padding: (0, 10))
                    {
                        new Label("UI_OfficialProgramme", Font.Bold14).Grow(), new Label("UI_FirstIssue", Font.Bold14),
                    },
                    clubName,
                }),
                (foot = new Column(padding: new Sides(14, 0, 20, 16))
                {
                    new Row(gap: 16, align: Align.End)
                    {
                        new Column(gap: 4, grow: 1) { new Label("UI_AtHomeAt", Font.Bold14).Margin((0, 10)), stadiumName },
                        (selectedBadge = new ClubBadge(96)),
                    },
                }),
            },
        }.Clip();
        return new Layers(fill: Color.Hex(0xFFFDF7))
        {
            new Drawing(PaintMarks),
            new Column(padding: new Sides(28, 28, 28, 0))
            {
                cover,
                new Row(gap: 12, padding: (0, 16), height: 46)
                {
                    (proofColours = new Drawing(PaintInks)).Size(104, 16), new Spacer(), new Label("UI_Proof", Font.Text14).Soft(),
                },
            },
        }.Corner(4).Frame(Palette.Rule);
    }

    private Card Choices()
    {
        inks = [new("UI_Shirt", MixColours, isWide: false), new("UI_Pattern", MixColours, isWide: false),
            new("UI_Shorts", MixColours, isWide: false)];
        badges.Clear();
        for (var i = 0; i < badgeCount; i++)
        {
            var index = i;
            var badge = new ClubBadge(44);
            var place = new Tile(() => SetBadge(index)) { new Row(justify: Justify.Centre, grow: 1, padding: (5, 0)) { badge } };
            badges.Add((place.Corner(4), badge));
        }
        Element[] content =
        [
            new Label("UI_Kit", Font.Head22), (rack = new ShirtRack(SetKitStyle, isHung: false)),
            new Row(gap: 14, align: Align.Start, padding: (8, 0))
            {
                InkMixer.Names(), inks.Select(x => x.With(y => (y.Grow, y.Basis) = (1, 0))),
            },
            new Label("UI_ClubsBadge", Font.Head22),
            new Grid([.. Enumerable.Repeat(Length.Rest, badgesInRow)], gap: 2) { badges.Select(x => x.Place) },
        ];
        return new Card(padding: 0, gap: 0)
        {
            Ui.IsUpright ? new Column(gap: 10, padding: (16, 20)) { content } : new ScrollArea(gap: 10, padding: (16, 20)) { content },
            new Line(),
            new Row(gap: 20, padding: (16, 20), align: Align.Start, fill: Palette.SheetAlt)
            {
                Way(takeOver = new Button("UI_TakeItOver", OnTakeOverClub, size: ButtonSize.Large),
                    price = new Text(Font.Text14, lines: 3)),
                Way(run = new Button("UI_RunIt", OnRunClub, ButtonStyle.Main, size: ButtonSize.Large, iconAfter: "chevron-right"),
                    new Label("UI_RunItText", Font.Text14, lines: 3)),
            },
        };
    }

    private static Column Way(Button button, Text words) =>
        new Column(gap: 10) { button, words.Soft() }.With(x => (x.Grow, x.Basis) = (1, 0));

    private void ShowCountries()
    {
        countries.Replace([Line(new Element(), new Label("UI_Country", Font.Bold12),
            new Label("UI_Fans", Font.Bold12, align: TextAlign.Right),
            new Label("UI_Squad", Font.Bold12, align: TextAlign.Right)).Fill(Palette.SheetAlt).Height(38)]);
        foreach (var gift in FoundingGift.All)
        {
            var isChosen = gift.Country == club.country;
            countries.Add(new Line());
            countries.Add(new Tile(() => SetCountry(gift.Country))
            {
                Line(new Image(AvatarManager.GetFlag(gift.Country), 24, 18),
                    new Text(Utils.GetCountryString(gift.Country), isChosen ? Font.Bold15 : Font.Text15),
                    new Text(Locale.Number(gift.Fanbase), Font.Text14, align: TextAlign.Right),
                    new Text($"{gift.LowestRating}–{gift.HighestRating}", Font.Text14, align: TextAlign.Right)).Grow(),
            }.With(x => x.Selected = isChosen));
            if (isChosen && gift.Country == Country.England)
                countries.Add(new Row(padding: new Sides(52, 2, 16, 6), fill: Palette.ClubOnPaper.Fade(0.08f))
                {
                    new Choice(["UI_North", "UI_South"], SetRegion, club.region - 1, ToggleStyle.Segment).Grow(),
                });
        }
        team.Gather(club.country);
        makesWay = ClubCreation.FindBase(club);
        price.Value = makesWay is null ? "" : Texts.Get("UI_TakeItOverText", Locale.Number(makesWay.GetTakoverCost()));
        successor.Replace(makesWay is null
            ? [new Label("UI_NobodyMakesWay", Font.Text14, lines: 0).Grow()]
            : [new ClubBadge(makesWay, 40),
                new Text(Texts.Get("UI_MakesWay", makesWay._clubName,
                    CompetitionManager.GetCompetitionName(makesWay._currentLeague?._compID)), Font.Text14, lines: 0).Grow()]);
        ShowWhetherComplete();
    }

    private static Grid Line(params Element[] cells) =>
        new Grid([24, Length.Rest, 62, 50], gap: 10, align: Align.Centre, padding: new Sides(18, 0, 16, 0)) { cells }.Height(42);

    private void ShowNames()
    {
        var room = Ui.IsUpright ? Ui.Size.X - 180 : clubName.Bounds.Width - 40;
        clubName.Font = nameFonts.FirstOrDefault(x => TextBlock.Set(clubName.Value, x).Width < Math.Max(room, 240), nameFonts[^1]);
        ShowWhetherComplete();
    }

    private void ShowWhetherComplete() => run.Enabled = takeOver.Enabled = club.IsComplete && makesWay is not null;

    private void ShowInks() => (inks[0].Color, inks[1].Color, inks[2].Color) = (club.kitColor1, club.kitColor2, club.kitColor3);

    private void ShowKit()
    {
        var kit = new Kit(club.kitStyle, club.kitColor1, club.kitColor2, club.kitColor3);
        team.Kit = kit;
        rack.Show(kit);
        (head.Theme, foot.Theme) = (Printed(kit.First, kit.Second), Printed(kit.Second, kit.First));
        selectedBadge.SetBadge(club.badge, kit.First, kit.Second);
        for (var i = 0; i < badges.Count; i++)
        {
            badges[i].Badge.SetBadge(i, kit.First, kit.Second);
            badges[i].Place.Frame(i == club.badge ? Palette.Ink : Color.None, 2);
        }
        proofColours.Repaint();
    }

    /// <summary>One ink on the other, if that can be read.</summary>
    private static Theme Printed(Color ground, Color ink)
    {
        var words = ink.Contrast(ground) >= readableInPrint ? ink : Palette.TextOn(ground);
        return Theme.On(ground) with
        {
            Text = words,
            Field = ground,
            FieldEdge = words,
            Strong = words,
            Soft = words,
            Faint = Color.Lerp(ground, words, 0.7f),
        };
    }

    private void PaintInks(Canvas canvas, Rect box)
    {
        Color[] printed = [club.kitColor1, club.kitColor2, club.kitColor3, Palette.Ink];
        for (var i = 0; i < printed.Length; i++)
        {
            canvas.Fill(new(i * 26, 0, 26, 16), printed[i]);
            canvas.Frame(new(i * 26, 0, 26, 16), Palette.Ink.Fade(0.3f));
        }
    }

    private static void PaintMarks(Canvas canvas, Rect box)
    {
        var bottom = box.Height - 46;
        foreach (var x in new[] { 28, box.Width - 28 })
        {
            canvas.Line(x, 6, x, 20, Palette.Ink);
            canvas.Line(x, bottom + 8, x, box.Height - 6, Palette.Ink);
        }
        foreach (var y in new[] { 28, bottom })
        {
            canvas.Line(6, y, 20, y, Palette.Ink);
            canvas.Line(box.Width - 20, y, box.Width - 6, y, Palette.Ink);
        }
        canvas.Ring(new(box.Width / 2, 14), 5, Palette.Ink, 1);
        canvas.Line(box.Width / 2 - 9, 14, box.Width / 2 + 9, 14, Palette.Ink);
        canvas.Line(box.Width / 2, 5, box.Width / 2, 23, Palette.Ink);
    }
}
