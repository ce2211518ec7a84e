namespace Pitchvane.Game;

public sealed partial class JobsScreen_Panel
{
    private static readonly Color newsprint = Color.Hex(0xF6F1E2);

    private static readonly PhraseFamily<CareerModeSelection> kinds = new("UI_Jobs{0}", Enum.GetValues<CareerModeSelection>()[1..^1]);

    private Page page = null!;
    private Button found = null!;
    private RatingColour rating = null!;
    private Choice ways = null!;
    private Row choices = null!;
    private Table<Club> jobList = null!;
    private EmptyNote nobody = null!;
    private Card summary = null!;

    protected override Element Layout() => page = new Page("UI_FindAClub", GoToLastPanel,
        actions: [found = new Button("UI_FoundAClub", PanelManager.Show<ClubCreation_Panel>, icon: "edit"),
            new Label("UI_YourRating").Soft(),
        rating = new RatingColour()])
    {
        new Card(padding: 0, gap: 0)
        {
            new Row(padding: new Sides(16, 14, 16, 8), align: Align.End)
            {
                new Label("UI_SituationsVacant", Font.Serif22.Bold with { Size = 34, LineHeight = 38 }).Grow(),
                new Label("UI_CountyPost", Font.Serif17),
            },
            new Column(height: 4) { new Line(color: Palette.Ink), new Spacer(), new Line(color: Palette.Ink) }.Margin((0, 16)),
            new Row(gap: 8, padding: (10, 16), wraps: true)
            {
                (ways = new Choice(["UI_Vacancies", "UI_KindOfJob", "UI_AnyClub"], ChooseWay)).Grow(),
                new Button("UI_AskAnAgent", () => AskAnAgent(User), ButtonStyle.Quiet, "agent")
                    .Shown(PanelManager.Get<HireAgentPopUp>() is not null),
            },
            (choices = new Row(gap: 8, padding: new Sides(16, 0, 16, 10), wraps: true)),
            (nobody = new EmptyNote("job", "UI_NoVacancies")),
            (jobList = new Table<Club>(SelectClub, rowHeight: 62)
            {
                { "", Ui.Size.X < 1400 ? 56 : 64, x => new Row(justify: Justify.Centre) { new ClubBadge(x, 40) } },
                { "UI_Club", Length.Rest, NameOf, x => x._clubName },
                { "UI_Target", Ui.IsUpright ? 190 : Ui.Size.X < 1400 ? 136 : 164, Prospects, x => x._expectedRank },
                { "UI_Difficulty", 84, x => new DifficultyStars(x, 14), x => x.GetJobDifficulty() },
                { "UI_Rating", 54, x => new RatingColour(x.GetClubRating()), x => x.GetClubRating(), TextAlign.Right },
                { "UI_Needs", 64, Needs, null, TextAlign.Right },
                { "", 12, _ => new Element() },
            }),
        }.Fill(newsprint).Least(height: 320).With(x => (x.Grow, x.Basis) = (Ui.Size.X < 1400 ? 672 : 632, 0)),
        (summary = new Card(padding: 0, gap: 0).With(x => (x.Grow, x.Basis) = (744, 0))),
    }.With(x => x.Band.Wear(null));

    /// <summary>What else can be chosen: a kind of job, or a division.</summary>
    private void ShowChoices()
    {
        choices.Visible = ways.Selected > 0;
        if (displayClubOptions == GameMode.AnyClub)
        {
            choices.Replace(
            [
                CountryDropDown.Make(countries.Select(Utils.GetCountryString), CountryChanged, country).Width(212),
                CompetitionDropDown.Make(Enumerable.Range(1,
                    CompetitionManager.GetLeagueCountForCountry(countries[country])).Select(x =>
                    CompetitionManager.GetLeagueID(countries[country], x)),
                    CompetitionChanged, division).Width(240),
            ]);
        }
        else if (choices.Visible)
            choices.Replace([new DropDown(Enum.GetValues<CareerModeSelection>()[1..^1].Select(x => kinds[x].ToString()),
                x => OnCarrerMode(x + 1),
                (int)careerModeSelection - 1).Width(320)]);
    }

    private static Column NameOf(Club club) => new(padding: new Sides(Right: 12))
    {
        new Text(club._clubName, Font.Bold17) { IsName = true }, LeagueOf(club, 18, Font.Text14).With(x => x.Children[1].Alpha = 0.75f),
    };

    /// <summary>What the board expects, and what can be expected of the squad.</summary>
    private static Column Prospects(Club club) => new(padding: new Sides(Right: 8))
    {
        new Text(club.GetExpectedFinishAsString(), Font.Text14, lines: 2),
        new Text(Texts.Get("UI_SquadGoodFor", Club.GetPositionString(club.GetPlaceOfSquad())), Font.Text14).Soft(),
    };

    internal static Row LeagueOf(Club club, float flag, Font font) => new(gap: 6)
    {
        new Image(AvatarManager.GetFlag(club._countryID), flag, flag * 0.75f),
        new Text($"{CompetitionManager.GetCompetitionName(club._currentLeague?._compID)} · {club.GetCurrentPositionString()}",
            font) { IsName = true },
    };

    /// <summary>He can apply, or would have to be so much better.</summary>
    private static Element Needs(Club club) => User.CanApplyForJob(club)
        ? new Icon("check", 20, Palette.Good)
        : new Row(gap: 5)
        {
            new Icon("lock", 16, Palette.InkSoft), new Text($"{club.GetClubRating() - 5}", Font.Text14).Soft(),
        }.Tip(Texts.Get("RatingOfRequired", club.GetClubRating() - 5));
}
