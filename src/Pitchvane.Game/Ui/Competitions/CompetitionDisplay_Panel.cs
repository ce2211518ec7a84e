namespace Pitchvane.Game;

/// <summary>Every competition of the world: tables, groups and knock-out trees.</summary>
public sealed partial class CompetitionDisplay_Panel : BasePanel
{
    private readonly List<Country> countries = [];

    /// <summary>What the second list offers: ids of competitions, or the two stages of a continental one.</summary>
    private List<string> options = [];

    private int place, competition;
    private bool initialised;

    // Handed over by another screen, for the next coming in.
    private Club? startWithLeagueForClub;
    private int startWithEuropeanLeague;

    private bool IsContinental => place >= countries.Count;

    private ContinentalCompetition Continental => CompetitionManager.Continental[place - countries.Count];

    private string SelectedID => IsContinental ? Continental.ID : options[competition];

    /// <summary>The club whose league opens next; 1 or 2 for the continental table that it was reached from.</summary>
    public void SetStartLeague(Club? startClub, int europeanTable) =>
        (startWithLeagueForClub, startWithEuropeanLeague) = (startClub, europeanTable);

    /// <summary>1 to 3 while a continental competition is shown, else 0.</summary>
    public int GetEuropeanLeague() => IsContinental ? place - countries.Count + 1 : 0;

    internal override void BringIn(bool calledByManager)
    {
        ListCountries();
        ChooseStart();
        initialised = true;
        base.BringIn(calledByManager);
    }

    private void ListCountries()
    {
        countries.Clear();
        var home = MyClub?._countryID;
        countries.AddRange(Enum.GetValues<Country>().Where(x => CompetitionManager.GetLeagueCountForCountry(x) > 0)
            .OrderBy(x => x != home));
    }

    private void ChooseStart()
    {
        if ((startWithLeagueForClub ?? MyClub) is { } club)
        {
            if (startWithEuropeanLeague is 1 or 2) ShowPlace(countries.Count + startWithEuropeanLeague - 1);
            else ShowPlace(Math.Max(countries.IndexOf(club._countryID), 0), Math.Max(club.GetTier(false) - 1, 0));
        }
        else if (!initialised) ShowPlace(Math.Max(countries.IndexOf(DataManager.CurrentUser?._prefCountry ?? default), 0));
        else ShowPlace(place, competition);
        (startWithLeagueForClub, startWithEuropeanLeague) = (null, 0);
    }

    private void ShowPlace(int newPlace, int newCompetition = 0)
    {
        place = newPlace;
        if (IsContinental)
        {
            options = [Texts.Get("GroupStage"), Texts.Get("Finals")];
            competition = Continental.IsInKnockout ? 1 : 0;
            return;
        }
        options = CompetitionDropDown.IdsOf(countries[place]);
        competition = Math.Clamp(newCompetition, 0, options.Count - 1);
    }

    private void OnCountryChanged(int index)
    {
        ShowPlace(index);
        Fill();
    }

    private void CompetitionChanged(int index)
    {
        competition = index;
        Fill();
    }

    private void ShowInfo(TransferRules.CompetitionInfoType type) =>
        PanelManager.Show<TransferRules>(x => x.SetCompetition(SelectedID, type));

    private void ShowStatistics()
    {
        if (PanelManager.Get<PlayerStatsPanel>() is not { } statistics || CompetitionManager.GetLeagueByID(SelectedID) is not { } league)
            return;
        statistics.ShowLeague(league._country, league._tier);
        statistics.BringIn();
    }

    private void ShowClub(Club club) =>
        PanelManager.Show<ClubOverviewPanel>(x => x.ShowClub(club._clubID, GetEuropeanLeague(), backToLeague: true));
}
