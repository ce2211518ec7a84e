namespace Pitchvane.Game;

/// <summary>The world under the names that the user gives it: every competition, and the clubs of every league.</summary>
public sealed class EditorMain : BasePanel
{
    private const int continental = 911;

    private string chosen = "";
    private Table<string> competitions = null!;
    private Table<Club> clubs = null!;
    private Card details = null!;
    private CompetitionBadge badge = null!;
    private Text heading = null!;
    private Label noClubs = null!;

    protected override void Created()
    {
        base.Created();
        TextEntryPopUp.OnCompetitionNameChanged += Renew;
    }

    protected override Element Layout() => new Page("UI_YourNames", GoToLastPanel, Texts.Get("UI_YourNamesNote"),
        [new Button("UI_NamePacks", PanelManager.Show<EditorImport>, icon: "database")])
    {
        new Card(padding: 0, gap: 0)
        {
            (competitions = new Table<string>(Choose)
            {
                { "", 52, x => new Row(justify: Justify.Centre) { new CompetitionBadge(x, 26) } },
                { "UI_Competition", Length.Rest, x => new Text(CompetitionManager.GetCompetitionName(x)) { IsName = true } },
            }),
        }.Least(height: Ui.IsUpright ? 420 : 0).With(x => (x.Grow, x.Basis) = (2, 0)),
        (details = new Card(padding: 0, gap: 0)
        {
            new Row(gap: 16, padding: (14, 18))
            {
                (badge = new CompetitionBadge(48)), (heading = new Text(Font.Head34) { IsName = true }).Grow(),
                new Button("UI_Rename", Rename, icon: "rename"),
            },
            new Line(),
            (noClubs = new Label("UI_CupHasNoClubs", lines: 0)).Soft().Margin(18),
            (clubs = new Table<Club>(ClubOverviewEditorPanel.Open, rowHeight: 52)
            {
                { "", 60, x => new Row(justify: Justify.Centre) { new ClubBadge(x, 34) } },
                { "UI_Club", Length.Share(1.2f), x => new Text(x._clubName, Font.Bold17) { IsName = true }, x => x._clubName },
                { "UI_Ground", Length.Rest, x => new Text(x._ground), x => x._ground },
                { "UI_Kit", 100, x =>
                    new Row(gap: 8) { new KitColorer(34) { Kit = Kit.Of(x) }, new KitColorer(34) { Kit = Kit.AwayOf(x) } } },
                { "", 36, _ => new Icon("chevron-right", 20) },
            }),
        }).With(x => (x.Grow, x.Basis) = (5, 0)),
    };

    protected override void Fill()
    {
        var all = CompetitionIDs();
        competitions.Items = all;
        Choose(all.Contains(chosen) ? chosen : MyClub?._currentLeague?._compID ?? all[0]);
    }

    /// <summary>The user's own country first, each with its leagues and then its cups; the continent comes last.</summary>
    private static List<string> CompetitionIDs() =>
    [
        .. Enum.GetValues<Country>().Where(x => CompetitionManager.GetLeagueCountForCountry(x) > 0 && (int)x != continental)
            .OrderBy(x => x != MyClub?._countryID)
            .SelectMany(x => Enumerable.Range(1, CompetitionManager.GetLeagueCountForCountry(x))
                .Select(tier => CompetitionManager.GetLeagueID(x, tier))
                .Concat(Enumerable.Range(1, CompetitionManager.GetCupCountForCountry(x))
                    .Select(tier => CompetitionManager.GetCupID(x, tier)))),
        .. CompetitionManager.ContinentalIDs,
    ];

    private void Choose(string id)
    {
        if (id != chosen) clubs.BeginAnew();
        competitions.Selected = chosen = id;
        badge.SetCompetition(id);
        heading.Value = CompetitionManager.GetCompetitionName(id);
        var league = CompetitionManager.Leagues.FirstOrDefault(x => x._compID == id);
        clubs.Items = league?.GetLeagueTable() ?? [];
        (clubs.Visible, noClubs.Visible) = (league is not null, league is null);
        (details.AlignSelf, details.MinHeight) =
            (league is null && !Ui.IsUpright ? Align.Start : Align.Stretch, league is not null && Ui.IsUpright ? 560 : 0);
    }

    private void Rename()
    {
        if (PanelManager.Get<TextEntryPopUp>() is not { } popUp) return;
        popUp.SetCompetition(chosen);
        popUp.BringIn();
    }
}
