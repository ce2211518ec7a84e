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
    private TitleBand band = null!;
    private Element podium = null!;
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

    protected override Element Layout()
    {
        countries.Clear();
        countries.AddRange(CompetitionManager.Leagues.Select(x => x._country).Distinct());
        choices = new Row(gap: 10, wraps: Ui.IsUpright);
        band = new TitleBand("UI_PlayerStatistics", GoToLastPanel, null, Ui.IsUpright ? null : [choices]);
        return new Column(fill: Palette.Sheet)
        {
            band, Ui.IsUpright ? choices.Padding((10, 16)) : null, (podium = new Element()),
            (players = PlayerInfoEntry.MakeRanking(ShowProfile)).Grow(),
        };
    }

    protected override void Fill()
    {
        var league = CompetitionManager.GetLeagueID(country, tier);
        band.Note.Value = CompetitionManager.GetCompetitionName(league);
        var leagues = Enumerable.Range(1, CompetitionManager.GetLeagueCountForCountry(country))
            .Select(x => CompetitionManager.GetLeagueID(country, x));
        choices.Replace(
        [
            CountryDropDown.Make(countries.Select(Utils.GetCountryString), x => Show(() => (country, tier) = (countries[x], 1)),
                countries.IndexOf(country)).Width(180),
            CompetitionDropDown.Make(leagues, x => Show(() => tier = x + 1), tier - 1).Width(200),
            new DropDown(stats.Select(Texts.Get), x => Show(() => sortType = (PlayerRanking.StatType)x), (int)sortType),
        ]);
        var best = PlayerRanking.Of(country, tier, sortType);
        var height = Ui.IsUpright ? 300 : Ui.IsLow ? 300 : 432;
        var isLed = best.Exists(x => PlayerRanking.GetValue(x._seasonStats, sortType) > 0); // before the first match nobody is best
        podium.Replace(isLed ? [new Podium(best, x => PlayerInfoEntry.FigureOf(x, sortType), ShowProfile, PageWidth, height)] : []);
        players.Items = [.. best.Skip(isLed ? Podium.Places : 0)];
    }

    private static float PageWidth => Ui.Size.X - NavigationBar.RoomFor(NavigationStyle.Icons).Left;

    private void Show(Action change)
    {
        change();
        Fill();
    }

    private void ClearOnReturnHome() => initialised = false;

    private static void ShowProfile(Player player) => Destinations.Go(new Way(Destination.Player, player));
}
