namespace Pitchvane.Game;

public sealed partial class NewGame_Panel
{
    private const float usualPass = 300, lowPass = 272;

    private static readonly GroundCamera fromBoardroom = new(-20, 20, 150, 46, new(0, -0.2f)),
        fromOffice = new(12, 13, 104, 44, new(0, -0.2f));

    private static readonly Color wall = Color.Hex(0xE4DCC9), backdrop = Color.Hex(0xDCE6DC);

    /// <summary>Who works at the club of the house. Whoever reads this may go through the files and find nothing about them.</summary>
    private static readonly Person
        chairman = new(new Appearance { Face = 5, SkinColor = 3, HairStyle = 18, FacialHair = 7, HairColor = 1, Accessory = 7, Eyes = 1 },
            17, 64, Outfit.As(Trade.Chairman, 2), Mood.Proud),
        director = new(new Appearance { Gender = 1, Face = 4, SkinColor = 7, HairStyle = 1, FacialHair = 7, HairColor = 7, Accessory = 7 },
            44, 41, Outfit.As(Trade.Agent, 0), Mood.Content),
        manager = new(new Appearance { Face = 9, SkinColor = 7, HairStyle = 41, FacialHair = 6, HairColor = 7, Accessory = 7 },
            58, 43, Outfit.As(Trade.Manager, 0)),
        coach = new(new Appearance
        {
            Gender = 1,
            Face = 5,
            HairStyle = 3,
            FacialHair = 7,
            HairColor = 2,
            Accessory = 7,
            Eyes = 3,
            Clothes = 1,
        }, 73, 39, new(Color.Hex(0x1D6B49), Color.White));

    /// <summary>From left to right.</summary>
    private static readonly PVXUser.UserRole[] jobs =
        [PVXUser.UserRole.Chairman, PVXUser.UserRole.Director, PVXUser.UserRole.Manager, PVXUser.UserRole.Coach];

    private JobRoom[] rooms = [];
    private Grid strip = null!;
    private Portrait photo = null!;
    private Text reputation = null!;
    private TextField _inputFirstName = null!, _inputLastName = null!;
    private DropDown nation = null!;
    private CountryPicker countries = null!;

    private static float PassHeight => Ui.IsLow ? lowPass : usualPass;

    protected override Element Layout()
    {
        var height = Ui.IsUpright ? 360 : Ui.Size.Y - TitleBand.Tall - PassHeight;
        rooms =
        [
            new("Chairman", "UI_IAmChairman", "UI_ChairmanBegins", chairman, height, Rooms.Chairmans, () => SetRole(jobs[0]),
                (new(24, 56, -24, 186), fromBoardroom, Rooms.ChairmansWindow)),
            new("Director of Football", "UI_IAmDirector", "UI_DirectorBegins", director, height, Rooms.Directors, () => SetRole(jobs[1])),
            new("Manager", "UI_IAmManager", "UI_ManagerBegins", manager, height, Rooms.Managers, () => SetRole(jobs[2]),
                (new(34, 70, 196, 200), fromOffice, Rooms.ManagersWindow)),
            new("Coach", "UI_IAmCoach", "UI_CoachBegins", coach, height, Rooms.Coachs, () => SetRole(jobs[3])),
        ];
        var band = new TitleBand("UI_WhoAreYou", Restart.GoToTitle, Ui.IsUpright ? null : Texts.Get("UI_FourJobs"),
            [new Button("UI_HowItWorks", () => PanelManager.Get<InterviewPanel>()?.StartGameIntroduction(), ButtonStyle.Quiet, "help"),
                Languages.Choice()]);
        if (!Ui.IsUpright)
            return new Column(fill: Palette.Paper)
            {
                band, new Row(align: Align.Stretch, height: height) { rooms }, Pass().Height(PassHeight),
            };
        var house = new Column { rooms.Chunk(2).Select(x => new Row(align: Align.Stretch, height: height) { x }) };
        return new Column(fill: Palette.Paper) { band, new ScrollArea { house, Pass() } };
    }

    /// <summary>Who the user is, where he wants to work, and what he brings along.</summary>
    private Element Pass()
    {
        var you = new Row(gap: 12, align: Align.Stretch)
        {
            new Layers(width: 208)
            {
                (photo = new Portrait()).Size(PassHeight - 40, default).With(x => x.Place = new(Length.Part(0.5f), 0, default, 0, 0.5f)),
                new Button("UI_ChangeLook", OnChangeLook, ButtonStyle.Strong, "hair").At(left: 8, right: 8, bottom: 8),
            }.Fill(backdrop).Corner(4).Clip(),
            (strip = new Grid([Length.Rest, Length.Rest], gap: 7, align: Align.Stretch)).Width(172),
        };
        var name = new Column(gap: 8, justify: Justify.Between, grow: Ui.Size.X < 1400 ? 200 : 256)
        {
            new Field("UI_FirstName", _inputFirstName = Line(_inputFirstName)),
            new Field("UI_LastName", _inputLastName = Line(_inputLastName)),
            new Field("UI_Nationality", Nations()),
        };
        var work = new Column(gap: 12, grow: Ui.Size.X < 1400 ? 520 : 448)
        {
            new Row(gap: 12, height: 28)
            {
                new Label("UI_WhereToWork", Font.Head22).Grow(),
                new Button(DataManager.DataSet == 1 ? "UI_Cast1" : "UI_Cast2", OnChangeCast, icon: "substitution", size: ButtonSize.Small)
                    .Tip(Texts.Get("UI_CastText")),
            },
            (countries = new CountryPicker(OnChangePreferredCountry)).Grow(),
            new Label("UI_FirstVacancies", Font.Text15, lines: 2).Soft(),
        };
        var luggage = new Column(grow: 212)
        {
            new Label("UI_YouBring", Font.Head22).Margin(new Sides(Bottom: 8)),
            Bring("star", "UI_Reputation", reputation = new Text("")),
            Bring("coins", "UI_Coins", new Text(Locale.Number(UserCreation.StartingCoins))),
            Bring("directors-point", "UI_DirectorsPoints", new Text($"{UserCreation.StartingPoints}")),
            new Spacer(),
            new Button("Continue", NewGame_Pressed, ButtonStyle.Main, size: ButtonSize.Large, iconAfter: "chevron-right")
                .Height(Ui.IsLow ? 52 : 72),
        };
        if (Ui.IsUpright)
            return new Column(gap: 20, padding: 20)
            {
                new Row(gap: 20, align: Align.Stretch, height: 260) { you, name }, work.Height(260), luggage.Height(260),
            };
        return new Row(gap: 28, padding: (20, 24), align: Align.Stretch)
        {
            you, new[] { name, work, luggage }.Select(x => x.With(part => part.Basis = 0)),
        };
    }

    /// <summary>What was written survives a turn of the window.</summary>
    private TextField Line(TextField? before) => new(before?.Value ?? "", maxLength: 24);

    private DropDown Nations()
    {
        nations = [.. Utils.Nations.DistinctBy(Utils.GetCountryString).OrderBy(x => Alphabet.KeyOf(Utils.GetCountryString(x)))];
        return nation = new DropDown(nations.Select(Utils.GetCountryString), x => nationality = nations[x], nations.IndexOf(nationality));
    }

    private static Row Bring(IconName icon, Phrase what, Text value) => new(gap: 10, height: Ui.IsLow ? 34 : 40)
    {
        new Icon(icon, 20, Palette.Warn), value.With(x => x.Font = Font.Head28.AsWritten), new Label(what, Font.Text15).Grow(),
        new Line().At(0, 0, 0),
    };

    private void ShowRole()
    {
        var manages = role >= PVXUser.UserRole.Manager;
        reputation.Value = $"{UserCreation.StartingReputation(asDirector: !manages):0}";
        var you = Appearance.Unpack(faces[face]);
        for (var i = 0; i < rooms.Length; i++) rooms[i].Show(jobs[i] == role, jobs[i] == role ? you : null);
        foreach (var room in rooms) room.Widen();
    }

    private void ShowFaces()
    {
        strip.Replace(faces.Index().Where(x => x.Index != face).Select(x => (Element)new Tile(() => Choose(x.Index))
        {
            new Portrait { Width = default, Height = default, Grow = 1, AlignSelf = Align.Stretch }
                .With(portrait => portrait.Avatar.Show(Person.OfUser(Appearance.Unpack(x.Item)))),
        }.Height(FaceHeight).Fill(wall).Corner(4).Clip())
            .Append(new Button("UI_Shuffle", OnShuffle, ButtonStyle.Strong, "random") { Height = FaceHeight, Padding = (0, 4), Gap = 4 }));
        photo.Avatar.Show(Person.OfUser(Appearance.Unpack(faces[face])));
        ShowRole();
    }

    private static float FaceHeight => MathF.Floor((PassHeight - 40 - 14) / 3);

    private void Choose(int index)
    {
        face = index;
        ShowFaces();
    }
}
