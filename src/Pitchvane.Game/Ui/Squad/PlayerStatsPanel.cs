namespace Pitchvane.Game;

/// <summary>The twenty best players of a league, by the figure that is asked for.</summary>
public sealed class PlayerStatsPanel : BasePanel
{
    private static readonly Phrase[] stats = ["Played", "Assists", "SHOTS", "Goals", "GoalsPerGame", "StarPlayer"];

    private readonly List<Country> countries = [];
    private Country country = Country.England;
    private int tier = 1;
    private PlayerRanking.StatType sortType = PlayerRanking.StatType.Goals;
    private bool initialised;
    private Page page = null!;
    private Row choices = null!;
    private Table<Player> players = null!;

    internal override void BringIn(bool calledByManager)
    {
        if (!initialised) ShowLeague(MyClub?._countryID ?? country, MyClub?.GetTier(false) ?? 1);
        base.BringIn(calledByManager);
    }

    /// <summary>Comes before it is brought in; a country without a league leaves things as they are.</summary>
    public void ShowLeague(Country newCountry, int newTier)
    {
        initialised = true;
        if (CompetitionManager.GetLeague(newCountry, newTier) is not null) (country, tier) = (newCountry, newTier);
    }

    protected override void Created()
    {
        base.Created();
        HomeScreen_Panel.OnReturnHome += ClearOnReturnHome;
    }

    protected override void Destroyed()
    {
        HomeScreen_Panel.OnReturnHome -= ClearOnReturnHome;
        base.Destroyed();
    }

    protected override Element Layout()
    {
        countries.Clear();
        countries.AddRange(CompetitionManager.Leagues.Select(x => x._country).Distinct());
        return page = new Page("UI_PlayerStatistics", GoToLastPanel)
        {
            new Card(padding: 0, gap: 0, grow: 1)
            {
                (choices = new Row(gap: 10, padding: (11, 16), wraps: true)), new Line(),
                (players = PlayerInfoEntry.MakeRanking(ShowProfile)),
            },
        };
    }

    protected override void Fill()
    {
        var league = CompetitionManager.GetLeagueID(country, tier);
        page.Band.Note.Value = CompetitionManager.GetCompetitionName(league);
        var leagues = Enumerable.Range(1, CompetitionManager.GetLeagueCountForCountry(country))
            .Select(x => CompetitionManager.GetLeagueID(country, x));
        choices.Replace(
        [
            CountryDropDown.Make(countries.Select(Utils.GetCountryString), x => Show(() => (country, tier) = (countries[x], 1)),
                countries.IndexOf(country)).Width(212),
            CompetitionDropDown.Make(leagues, x => Show(() => tier = x + 1), tier - 1).Width(260), new Spacer(),
            new DropDown(stats.Select(Texts.Get), x => Show(() => sortType = (PlayerRanking.StatType)x), (int)sortType),
        ]);
        players.Items = PlayerRanking.Of(country, tier, sortType);
    }

    private void Show(Action change)
    {
        change();
        Fill();
    }

    private void ClearOnReturnHome() => initialised = false;

    private static void ShowProfile(Player player) => Destinations.Go(new Way(Destination.Player, player));
}
