namespace Pitchvane.Game;

public sealed partial class NewGame_Panel
{
    private static readonly Color[] backdrops = [Color.Hex(0xDCE6DF), Color.Hex(0xE9E2D2), Color.Hex(0xE3DDE8), Color.Hex(0xE9E2D2),
        Color.Hex(0xDCE6DF), Color.Hex(0xE3E6EC)];

    private Door boardroom = null!, office = null!;
    private Element strip = null!, passHead = null!;
    private Label job = null!;
    private Portrait photo = null!;
    private Text reputation = null!;
    private TextField _inputFirstName = null!, _inputLastName = null!;
    private DropDown nation = null!;
    private CountryPicker countries = null!;
    private Button continueBtn = null!;

    protected override Element Layout() => new Column
    {
        new TitleBand("UI_NewGame", Restart.GoToTitle,
            actions: [new Button("UI_HowItWorks", () => PanelManager.Get<InterviewPanel>()?.StartGameIntroduction(),
                ButtonStyle.Quiet, "help"),
            Languages.Choice()]),
        Ui.IsUpright ? Upright() : Wide(),
    };

    private Element Wide() => new Layers(grow: 1)
    {
        new Scenery(Rooms.Corridor),
        new Row(align: Align.Stretch, padding: new Sides(Left: 36, Right: 24))
        {
            Doors().With(x => (x.Grow, x.Basis) = (520, 0)),
            new Column(padding: new Sides(Left: 72, Bottom: 24))
            {
                new Column { MinHeight = 24, Height = Length.Part(0.1f), Shrink = 1 },
                new Row(gap: 16, align: Align.Stretch, grow: 1) { Strip(), Hung(Pass()).Grow() },
            }.With(x => (x.Grow, x.Basis) = (860, 0)),
        },
    }.Clip();

    private Element Upright() => new ScrollArea
    {
        new Layers(grow: 1) { new Scenery(Rooms.Corridor), Doors().Padding((0, Ui.Size.X / 5)) }.Clip().Least(height: 400),
        new Column(gap: 12, padding: 16, fill: Palette.Paper) { Strip(), Pass() },
    };

    private Row Doors() => new(gap: 36, align: Align.Stretch)
    {
        (boardroom = new Door("UI_Boardroom", "UI_DirectorOrChairman", "UI_DirectorOrChairmanText",
            Rooms.Boardroom, OnSelectDirectorChairman)),
        (office = new Door("Manager", "UI_ManagerOrCoach", "UI_ManagerOrCoachText", Rooms.Office, OnSelectManager)),
    };

    private Card Strip()
    {
        strip = Ui.IsUpright ? new Row(gap: 8, align: Align.Stretch, grow: 1) : new Column(gap: 8, grow: 1);
        var shuffle = new Button(Ui.IsUpright ? "" : "UI_Shuffle", OnShuffle, ButtonStyle.Strong, "random") { Padding = (0, 6) };
        return Ui.IsUpright
            ? new Card(padding: 7)
            {
                new Row(gap: 8, align: Align.Stretch, height: 88) { strip, shuffle.Size(56, 88).Tip(Texts.Get("UI_Shuffle")) },
            }.Fill(Color.White)
            : new Card(padding: 7, gap: 8, width: 112) { strip, shuffle }.Fill(Color.White);
    }

    /// <summary>The pass hangs from a hook in the wall by its lanyard.</summary>
    private static Column Hung(Element pass) => new()
    {
        pass.Grow(), new Drawing(PaintLanyard).Size(64, 78).With(x => x.Place = new(Length.Part(0.5f), -64, default, default, 0.5f)),
    };

    private Card Pass() => new Card(padding: 0, gap: 0)
    {
        (passHead = new Row(padding: (0, 24), height: 64)
        {
            (job = new Label("Manager", Font.Head38)).Grow(), new Label("UI_StaffPass", Font.Caption),
        }),
        new Row(gap: 24, padding: new Sides(24, 20, 24, 16), align: Align.Stretch, grow: 1.5f)
        {
            new Layers(width: 240)
            {
                (photo = new Portrait()).Size(300, default).With(x => x.Place = new(Length.Part(0.5f), 0, default, 0, 0.5f)),
                new Button("UI_ChangeLook", OnChangeLook, ButtonStyle.Strong, "hair").At(left: 8, right: 8, bottom: 8),
            }.Fill(backdrops[0]).Corner(4).Clip(),
            new Column(gap: 16, justify: Justify.Between, grow: 1)
            {
                new Field("UI_FirstName", _inputFirstName = Line(_inputFirstName)),
                new Field("UI_LastName", _inputLastName = Line(_inputLastName)),
                new Field("UI_Nationality", Nations()),
            },
        }.Most(height: 324),
        new Column(gap: 12, padding: new Sides(24, 0, 24, 16), grow: 1)
        {
            new Label("UI_WhereToWork", Font.Head22),
            (countries = new CountryPicker(OnChangePreferredCountry).Grow().Most(height: 142)),
        },
        new Row(gap: 20, padding: (0, 24), height: 80, fill: Palette.SheetAlt)
        {
            Start("UI_Reputation", reputation = new Text("")), Start("UI_Coins", new Text(Locale.Number(UserCreation.StartingCoins))),
            Start("UI_DirectorsPoints", new Text($"{UserCreation.StartingPoints}")), new Spacer(),
            (continueBtn = new Button("UI_Continue", NewGame_Pressed, ButtonStyle.Main, iconAfter: "chevron-right")),
            new Line().At(0, 0, 0),
        },
    }.Corner(8);

    /// <summary>What was written survives a turn of the window.</summary>
    private TextField Line(TextField? before) => new(before?.Value ?? "", _ => ShowWhetherComplete(), maxLength: 24);

    private DropDown Nations()
    {
        nations = [.. Utils.Nations.OrderBy(x => Alphabet.KeyOf(Utils.GetCountryString(x)))];
        return nation = new DropDown(nations.Select(Utils.GetCountryString), x => nationality = nations[x], nations.IndexOf(nationality));
    }

    private static Column Start(Phrase caption, Text value) => new()
    {
        new Label(caption, Font.Bold12).Soft(), value.With(x => x.Font = Font.Head22.AsWritten),
    };

    private void ShowRole()
    {
        var manages = role >= PVXUser.UserRole.Manager;
        (boardroom.Selected, office.Selected) = (!manages, manages);
        reputation.Value = $"{UserCreation.StartingReputation(asDirector: !manages):0}";
        job.Value = manages ? "Manager" : "Director";
        passHead.Background = manages ? Palette.Pitch : Palette.Club1;
        passHead.Theme = Theme.On(manages ? Palette.Pitch : Palette.Club1);
    }

    private void ShowFaces()
    {
        strip.Replace(faces.Select((code, index) => new Tile(() => Choose(index), grow: 1)
        {
            new Portrait
            {
                Width = default, Height = default, Grow = 1, AlignSelf = Align.Stretch,
            }.With(x => x.Avatar.Show(Person.OfUser(Appearance.Unpack(code)))),
        }.Fill(backdrops[index]).Corner(2).Clip().Frame(index == face ? Palette.Ink : Color.None, 4)));
        photo.Avatar.Show(Person.OfUser(Appearance.Unpack(faces[face])));
        photo.Parent!.Background = backdrops[face];
    }

    private void ShowWhetherComplete() => continueBtn.Enabled = IsComplete;

    private void Choose(int index)
    {
        face = index;
        ShowFaces();
    }

    private static void PaintLanyard(Canvas canvas, Rect box)
    {
        canvas.FillShape(Shape.Svg("M26 0L6 64h18l12-64zM38 0l20 64H40z"), Palette.Lime);
        canvas.FillShape(Shape.Svg("M38 0l20 64H40l-8-42z"), Color.Hex(0xA9C24C));
        canvas.Disc(new(32, 0), 8, Palette.Ink);
        canvas.Fill(new(0, 56, 64, 14), Palette.InkFaint, 4);
        canvas.Fill(new(12, 70, 40, 8), Palette.Ink, 4);
    }
}
