namespace Pitchvane.Game;

/// <summary>Clubs that look for somebody, and all the others: the user picks one and hears what it would ask and pay.</summary>
public sealed partial class JobsScreen_Panel : BasePanel
{
    private readonly List<Country> countries = [];
    private GameMode displayClubOptions;
    private CareerModeSelection careerModeSelection;
    private Club? _selectedClub;

    /// <summary>In a row of countries, and its division.</summary>
    private int country, division;

    private List<Club> clubs = [];
    private AdvertHeadlines headlines = new([]);
    private DateTime? lostJobOn;
    private JobWishes agentSearch = new(false, false);

    private static PVXUser User => DataManager.CurrentUser!;

    public void OnCarrerMode(int modeSelection)
    {
        (displayClubOptions, careerModeSelection) = (GameMode.Career, (CareerModeSelection)modeSelection);
        ShowList();
    }

    public void OnChooseAnyClub()
    {
        displayClubOptions = GameMode.AnyClub;
        ShowList();
    }

    /// <summary>The clubs that the user's agent has found for him.</summary>
    public void OnAgentMode(JobWishes wishes)
    {
        agentSearch = wishes;
        (displayClubOptions, careerModeSelection) = (GameMode.Career, CareerModeSelection.AgentSearch);
        ShowList();
    }

    /// <summary>Nobody calls on the day itself.</summary>
    public void SetJustLostJob() => lostJobOn = DateManager.gameDate;

    /// <summary>The club on a page of its own, where he can apply.</summary>
    public static void SeeMore(Club club) =>
        PanelManager.Show<ClubOverviewPanel>(x => x.ShowClub(club._clubID, europeanTable: 0, backToLeague: false));

    public static void AskAnAgent(PVXUser user)
    {
        if (user.HasAgent) AgentAdvice.AskForWishes(user.currentAgent);
        else PanelManager.Show<HireAgentPopUp>();
    }

    internal override void BringIn(bool calledByManager)
    {
        if (countries.Count == 0)
            countries.AddRange(Enum.GetValues<Country>().Where(x => CompetitionManager.GetLeagueCountForCountry(x) > 0)
                .OrderBy(x => x != User._prefCountry));
        if (!IsShown) GameController.AdvanceFinished += ShowList;
        base.BringIn(calledByManager);
    }

    protected override void DismissCompleteEvent()
    {
        base.DismissCompleteEvent();
        GameController.AdvanceFinished -= ShowList;
        if (careerModeSelection == CareerModeSelection.AgentSearch) careerModeSelection = CareerModeSelection.Standard;
    }

    protected override void Fill()
    {
        rating.SetRating((int)User.GetRating());
        coins.Value = Locale.Number(User._coins);
        found.Visible = MyClub is null;
        buyable.Visible = MyClub is null && User.InBoardroom;
        ways.Selected = displayClubOptions == GameMode.AnyClub ? 2
            : careerModeSelection is CareerModeSelection.Standard or CareerModeSelection.AgentSearch ? 0
            : 1;
        ShowChoices();
        clubs = FindClubs();
        headlines = new(clubs);
        ShowCount();
        nobody.Visible = !(adverts.Visible = clubs.Count > 0);
        if (!clubs.Contains(_selectedClub!))
        {
            _selectedClub = JobSearch.FindLead(clubs);
            if (area is not null) area.Position = 0;
        }
        SelectClub(_selectedClub);
    }

    private List<Club> FindClubs() => JobSearch.Sort(SearchClubs()
        .Where(x => !buyable.Visible || !buyable.IsOn || (x.GetPriceFor(User) is { } price && User.CanAfford(price))));

    private List<Club> SearchClubs()
    {
        if (displayClubOptions == GameMode.AnyClub) return JobSearch.Browse(CompetitionManager.GetLeague(countries[country], division + 1));
        if (careerModeSelection == CareerModeSelection.AgentSearch) return JobSearch.FindForAgent(agentSearch);
        if (careerModeSelection == CareerModeSelection.Standard && !User.InBoardroom && lostJobOn == DateManager.gameDate) return [];
        return JobSearch.Find(careerModeSelection);
    }

    private void ShowList()
    {
        if (IsShown) Fill();
        else BringIn();
    }

    private void ChooseWay(int way)
    {
        if (way == 2) OnChooseAnyClub();
        else OnCarrerMode(way == 0 ? (int)CareerModeSelection.Standard : (int)CareerModeSelection.Easy);
    }

    private void CountryChanged(int index)
    {
        (country, division) = (index, 0);
        Fill();
    }

    private void CompetitionChanged(int index)
    {
        division = index;
        Fill();
    }

    private void SelectClub(Club? club)
    {
        _selectedClub = club;
        lead.Replace(club is null ? [] : [new JobSummary(club, headlines[club], () => SeeMore(club))]);
        ShowAdverts();
    }
}
