namespace Pitchvane.Game;

public sealed partial class CompetitionDisplay_Panel
{
    private Page page = null!;
    private DropDown countryList = null!, competitionList = null!;
    private Choice columns = null!;
    private Button rules = null!, statistics = null!;
    private Column view = null!;
    private LeagueTable_Display.ToggleState columnSet;

    protected override Element Layout()
    {
        rules = Way("UI_TransferRules", () => ShowInfo(TransferRules.CompetitionInfoType.TransferRules), "post");
        return page = new Page("UI_Leagues", GoToLastPanel,
            actions: [statistics = Way("UI_PlayerStatistics", ShowStatistics, "stats"), rules,
            Way("UI_PastWinners", () => ShowInfo(TransferRules.CompetitionInfoType.CompetitionHistory), "prize"),
            Way("UI_YourNames", PanelManager.Show<EditorMain>, "rename")])
        {
            (view = new Column(gap: 14, grow: 1)),
        };
    }

    /// <summary>An upright window has room for the picture alone.</summary>
    private static Button Way(Phrase caption, Action go, IconName icon) =>
        new Button(Ui.IsUpright ? "" : caption, go, icon: icon).Tip(Texts.Get(caption));

    protected override void Fill()
    {
        var isLeague = !IsContinental && CompetitionManager.GetLeagueByID(SelectedID) is not null;
        (rules.Visible, statistics.Visible) = (!IsContinental, isLeague);
        countryList = CountryDropDown.Make([.. countries.Select(Utils.GetCountryString),
            .. CompetitionManager.Continental.Select(x => CompetitionManager.GetCompetitionName(x.ID))], OnCountryChanged, place);
        competitionList = CompetitionDropDown.Make(options, CompetitionChanged, competition);
        columns = new Choice(["League Table", "SquadInfo", "ClubInfo"], x =>
        {
            columnSet = (LeagueTable_Display.ToggleState)x;
            Fill();
        }, (int)columnSet, ToggleStyle.Segment);
        page.Band.Title = Phrase.Plain(CompetitionManager.GetCompetitionName(SelectedID));
        var league = isLeague ? CompetitionManager.GetLeagueByID(SelectedID) : null;
        var isSummer = league is { IsBetweenSeasons: true } && columnSet == LeagueTable_Display.ToggleState.Default;
        page.Band.Note.Value = isSummer && FixtureManager.InCompetition(SelectedID) is { Count: > 0 } season
            ? Texts.Get("UI_UntilLeagueBegins", Locale.ShortDate(season.Min(x => x._matchDate))) : "";
        Element content = isSummer ? new LastSeasonTable(league!, ShowClub)
            : league is not null ? new LeagueTable_Display(league, columnSet, ShowClub)
            : IsContinental && competition == 0 ? Groups()
            : new KnockoutDisplay(SelectedID);
        view.Replace(
        [
            new Row(gap: 10, wraps: true)
            {
                countryList.Width(212), competitionList.Width(260), new Spacer(), columns.Width(372).Shown(isLeague),
            },
            content.Grow(),
        ]);
    }

    /// <summary>All eight at a glance.</summary>
    private Column Groups()
    {
        var inRow = Ui.IsUpright ? 2 : 4;
        var groups = new Column(gap: 14);
        for (var first = 0; first < 8; first += inRow)
            groups.Add(new Row(gap: 14, align: Align.Stretch, grow: 1)
            {
                Enumerable.Range(first, inRow).Select(i => new CupGroup_Entry(i, Continental.GetGroup(i), ShowClub)),
            });
        return groups;
    }
}
