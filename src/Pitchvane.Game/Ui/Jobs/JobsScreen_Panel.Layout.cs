namespace Pitchvane.Game;

public sealed partial class JobsScreen_Panel
{
    private static readonly Color newsprint = Color.Hex(0xF4EEDD);

    private static readonly PhraseFamily<CareerModeSelection> kinds = new("UI_Jobs{0}", Enum.GetValues<CareerModeSelection>()[1..^1]);

    private static readonly PhraseFamily<JobKindness> columns = new("UI_Job{0}", Enum.GetValues<JobKindness>()),
        columnNotes = new("UI_Job{0}Text", Enum.GetValues<JobKindness>());

    private static readonly Color[] columnInks = [Color.Hex(0x1A7A43), Color.Hex(0x8A5A00), Color.Hex(0xB5281E)];

    private Page page = null!;
    private Button found = null!;
    private RatingColour rating = null!;
    private Text coins = null!;
    private Choice ways = null!;
    private Row choices = null!;
    private readonly List<JobAdvert> shown = [];
    private Element adverts = null!, lead = null!;
    private EmptyNote nobody = null!;

    /// <summary>A page of the newspaper: one club in full, beside it all others, the kindest first.</summary>
    protected override Element Layout()
    {
        lead = new Column(grow: Ui.IsUpright ? 0 : 576).With(x => x.Basis = Ui.IsUpright ? Length.Auto : 0);
        choices = new Row(gap: 8);
        adverts = new Column(gap: 21);
        var others = new Column(gap: 10, grow: Ui.IsUpright ? 0 : 792)
        {
            new Row(gap: 8)
            {
                (ways = new Choice(["UI_Vacancies", "UI_KindOfJob", "UI_AnyClub"], ChooseWay)).Grow(),
                new Button("UI_AskAnAgent", () => AskAnAgent(User), ButtonStyle.Quiet, "agent")
                    .Shown(PanelManager.Get<HireAgentPopUp>() is not null),
            },
            choices,
            (nobody = new EmptyNote(EmptyScenes.Tray, "UI_NoVacancies")),
            Ui.IsUpright ? adverts : new ScrollArea { adverts },
        }.With(x => x.Basis = Ui.IsUpright ? Length.Auto : 0);
        return page = new Page("UI_FindAClub", GoToLastPanel,
            actions: [new Icon("coins", 20, Color.Hex(0xE8C33C)), coins = new Text(Font.Head22), new Label("UI_YourRating").Soft(),
                rating = new RatingColour(), found = new Button("UI_FoundAClub", PanelManager.Show<ClubCreation_Panel>, icon: "edit")])
        {
            new Column(gap: 12, grow: 1)
            {
                Masthead(),
                Ui.IsUpright
                    ? new Column(gap: 16) { lead, new Line(color: Palette.Ink), others }
                    : new Row(gap: 12, align: Align.Stretch, grow: 1) { lead, new Element().Width(1).Fill(Palette.Ink), others },
            },
        }.With(x =>
        {
            x.Band.Wear(null);
            x.Background = newsprint;
        });
    }

    private static Column Masthead() => new(gap: 3)
    {
        new Row(gap: 16, align: Align.End)
        {
            new Label("UI_SituationsVacant", Font.Serif22.Bold with { Size = Ui.IsLow ? 44 : 62, LineHeight = Ui.IsLow ? 48 : 66 }).Grow(),
            new Label("UI_Broadsheet", Font.Serif17),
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

    private void ShowAdverts(List<Club> clubs)
    {
        shown.Clear();
        var sorted = clubs.ToLookup(x => x.GetJobKindness());
        adverts.Replace(Enum.GetValues<JobKindness>().Where(sorted.Contains).Select(x => Column(x, sorted[x])));
    }

    private Column Column(JobKindness kindness, IEnumerable<Club> clubs)
    {
        var head = new Column
        {
            new Label(columns[kindness], Font.Serif22.Bold with { Size = 28, LineHeight = 34 }, columnInks[(int)kindness]),
            new Label(columnNotes[kindness], Font.Text14, lines: 2).Soft(),
        };
        var cards = clubs.Select(x => new JobAdvert(x, () => SelectClub(x))).ToList();
        shown.AddRange(cards);
        var row = Enumerable.Repeat(Length.Rest, Ui.IsUpright ? 2 : 3);
        return new Column(gap: 11) { head, new Grid([.. row], gap: 12, align: Align.Stretch) { cards } };
    }

    internal static string SquadGoodFor(Club club) => Texts.Get("UI_SquadGoodFor", Club.GetPositionString(club.GetPlaceOfSquad()));

    internal static Row LeagueOf(Club club, float flag, Font font) => new(gap: 6)
    {
        new Image(AvatarManager.GetFlag(club._countryID), flag, flag * 0.75f),
        new Text($"{CompetitionManager.GetCompetitionName(club._currentLeague?._compID)} · {club.GetCurrentPositionString()}",
            font) { IsName = true },
    };
}
