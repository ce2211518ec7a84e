namespace Pitchvane.Game;

public sealed partial class JobsScreen_Panel
{
    private static readonly Color newsprint = Color.Hex(0xF4EEDD);

    private static readonly PhraseFamily<CareerModeSelection> kinds = new("UI_Jobs{0}", Enum.GetValues<CareerModeSelection>()[1..^1]);

    private static readonly PhraseFamily<JobKindness> columns = new("UI_Job{0}", Enum.GetValues<JobKindness>()),
        columnNotes = new("UI_Job{0}Text", Enum.GetValues<JobKindness>());

    private static readonly Color[] columnInks = [Color.Hex(0x1A7A43), Color.Hex(0x8A5A00), Color.Hex(0xB5281E)];

    private const int mostInRow = 4, mostWithGround = 2;

    private TitleBand band = null!;
    private Button found = null!;
    private RatingColour rating = null!;
    private Text coins = null!, count = null!;
    private Image flag = null!;
    private Choice ways = null!;
    private Toggle buyable = null!;
    private Row choices = null!;
    private Element adverts = null!, lead = null!;
    private ScrollArea? area;
    private EmptyNote nobody = null!;

    private static bool HasMasthead => !Ui.IsLow || Ui.IsUpright;

    /// <summary>A page of the newspaper: one club in full, beside it all others, the kindest first.</summary>
    protected override Element Layout()
    {
        var isWide = !Ui.IsUpright;
        lead = new Column(grow: isWide ? 512 : 0).With(x => x.Basis = isWide ? 0 : Length.Auto);
        choices = new Row(gap: 8);
        adverts = new Column(gap: 6, grow: 1);
        area = isWide ? new ScrollArea { adverts } : null;
        var others = new Column(gap: 6, grow: isWide ? 852 : 0)
        {
            new Row(gap: 8, wraps: Ui.IsUpright)
            {
                (ways = new Choice(["UI_Vacancies", "UI_KindOfJob", "UI_AnyClub"], ChooseWay)),
                (buyable = new Toggle("UI_YouCanBuy", _ => Fill(), buyable is { IsOn: true })),
                new Spacer(),
                new Button("UI_AskAnAgent", () => AskAnAgent(User), ButtonStyle.Quiet, "agent")
                    .Shown(HubScene.IsOpen),
            },
            choices,
            (nobody = new EmptyNote(EmptyScenes.Tray, "UI_NoVacancies")),
            area ?? adverts,
        }.With(x => x.Basis = isWide ? 0 : Length.Auto);
        band = new TitleBand("UI_FindAClub", GoToLastPanel, actions: [new Icon("coins", 20, Color.Hex(0xE8C33C)),
            coins = new Text(Font.Head22), new Label("UI_YourRating").Soft(), rating = new RatingColour(),
            found = new Button("UI_FoundAClub", PanelManager.Show<ClubCreation_Panel>, icon: "edit")]);
        band.Wear(null);
        (flag, count) = (new Image(null, 20, 15), HasMasthead ? new Text(Font.Serif17) { IsName = true } : band.Note);
        var content = new Column(gap: 10, grow: 1, padding: HasMasthead ? new Sides(24, 6, 24, 20) : new Sides(24, 8, 24, 12))
        {
            HasMasthead ? Masthead() : null,
            isWide ? new Row(gap: 13, align: Align.Stretch, grow: 1) { lead, new Element().Width(1).Fill(Palette.Ink), others }
                : new Column(gap: 16) { lead, new Line(color: Palette.Ink), others },
        };
        return new Column(fill: newsprint) { band, isWide ? content : new ScrollArea { content } };
    }

    private Column Masthead() => new(gap: 3)
    {
        new Row(gap: 16)
        {
            new Label("UI_SituationsVacant", Font.Serif22.Bold with { Size = Ui.IsUpright ? 44 : 60, LineHeight = Ui.IsUpright ? 48 : 62 }),
            new Column(align: Align.End, grow: 1)
            {
                new Label("UI_Broadsheet", Font.Serif17), new Row(gap: 8) { flag, count },
            },
        },
        new Line(color: Palette.Ink), new Line(color: Palette.Ink),
    };

    /// <summary>What else can be chosen: a kind of job, or a division.</summary>
    private void ShowChoices()
    {
        choices.Visible = ways.Selected > 0;
        if (displayClubOptions == GameMode.AnyClub)
        {
            choices.Replace(
            [
                CountryDropDown.Make(countries.Select(Utils.GetCountryString), CountryChanged, country).Width(180),
                CompetitionDropDown.Make(Enumerable.Range(1, CompetitionManager.GetLeagueCountForCountry(countries[country]))
                    .Select(x => CompetitionManager.GetLeagueID(countries[country], x)), CompetitionChanged, division).Width(200),
            ]);
        }
        else if (choices.Visible)
            choices.Replace([new DropDown(Enum.GetValues<CareerModeSelection>()[1..^1].Select(x => kinds[x].ToString()),
                x => OnCarrerMode(x + 1), (int)careerModeSelection - 1).Width(260)]);
    }

    private void ShowCount()
    {
        flag.Picture = AvatarManager.GetFlag(displayClubOptions == GameMode.AnyClub ? countries[country] : User._prefCountry);
        var open = clubs.Count(User.MayApplyAt);
        count.Value = open == 0 ? Texts.Get("UI_AdCountNone", clubs.Count) : Texts.Get("UI_AdCount", clubs.Count, open);
    }

    /// <summary>The one that is read in full stands to the left, all others here.</summary>
    private void ShowAdverts()
    {
        var sorted = clubs.Where(x => x != _selectedClub).ToLookup(x => x.GetJobKindness());
        adverts.Replace(Enum.GetValues<JobKindness>().Where(sorted.Contains).SelectMany(x => Section(x, [.. sorted[x]])));
    }

    /// <summary>Few of a kind share the row of many, so that no paper stays bare.</summary>
    private IEnumerable<Element> Section(JobKindness kindness, Club[] sort)
    {
        yield return new Row(gap: 10)
        {
            new Label(columns[kindness], Font.Serif22.Bold with { Size = 28, LineHeight = 34 }, columnInks[(int)kindness]),
            new Label(columnNotes[kindness]).Soft(), new Line(color: columnInks[(int)kindness].Fade(0.45f)).Grow(),
        };
        var most = Ui.IsUpright ? mostWithGround : mostInRow;
        foreach (var row in sort.Chunk(most))
            yield return new Row(gap: 12, align: Align.Stretch, grow: 1)
            {
                row.Select(x => new JobAdvert(x, headlines[x], !Ui.IsUpright && row.Length <= mostWithGround, () => SelectClub(x))),
            };
    }

    internal static string SquadGoodFor(Club club) => Texts.Get("UI_SquadGoodFor", Club.GetPositionString(club.GetPlaceOfSquad()));

    internal static string Enough(Club club) => club.GetExpectedFinishLowerBound() is var place && place == 1 ? Texts.Get("UI_OnlyTitle")
        : Texts.Get("UI_PlaceIsEnough", Club.GetPositionString(place));

    /// <summary>Before the first match a place in the table says nothing.</summary>
    internal static Row LeagueOf(Club club, float flag, Font font) => new(gap: 6)
    {
        new Image(AvatarManager.GetFlag(club._countryID), flag, flag * 0.75f),
        new Text(CompetitionManager.GetCompetitionName(club._currentLeague?._compID)
            + (club._leagueInfo.played == 0 ? "" : $" · {club.GetCurrentPositionString()}"), font) { IsName = true },
    };
}
