namespace Pitchvane.Tests.Competitions;

/// <summary>What the competition screens show, and where a press on them leads.</summary>
public sealed class CompetitionScreenTests : IDisposable
{
    private readonly CareerWorld world;
    private readonly HeadlessHost host;
    private readonly List<string> errors = [];

    public CompetitionScreenTests()
    {
        Stage.Reset();
        Ui.Reset();
        world = new CareerWorld(role: PVXUser.UserRole.Manager);
        host = new HeadlessHost();
        Log.Written += Listen;
    }

    public void Dispose()
    {
        Log.Written -= Listen;
        host.Dispose();
        Stage.Reset();
        Ui.Reset();
        world.Dispose();
    }

    [Fact]
    public void Every_competition_opens()
    {
        Open(FindClub(Country.England, 2));
        var countries = CountryList.Options.Count;
        var seen = 0;
        for (var i = 0; i < countries; i++)
        {
            Choose(CountryList, i);
            var competitions = CompetitionList.Options.Count;
            for (var j = 0; j < competitions; j++, seen++) Choose(CompetitionList, j);
        }
        Assert.Equal(CompetitionManager.Leagues.Count + CompetitionManager.Cups.Count + 3 * 2, seen);
        Assert.Empty(errors);
    }

    [Fact]
    public void Every_club_finds_its_way_in()
    {
        Open(null);
        foreach (var club in DataManager.Clubs.DistinctBy(x => (x._countryID, x.GetTier(false))))
        {
            world.Game._myClub = club;
            LookAgain();
            if (club._currentLeague is { } league) Assert.Equal(league._compID, CompetitionList.Options[CompetitionList.Selected]);
            else Assert.Equal(0, CountryList.Selected);
        }
        Assert.Empty(errors);
    }

    [Fact]
    public void Out_of_work_the_last_choice_stays()
    {
        DataManager.CurrentUser!._prefCountry = Country.Spain;
        Open(null);
        Assert.Equal(Utils.GetCountryString(Country.Spain), CountryList.Options[CountryList.Selected]);
        Choose(CountryList, 2);
        Choose(CompetitionList, 1);
        LookAgain();
        Assert.Equal((2, 1), (CountryList.Selected, CompetitionList.Selected));
    }

    [Theory]
    [InlineData(0, 1, "E_2")]
    [InlineData(1, 0, "UEFA_1")]
    [InlineData(2, 0, "UEFA_2")]
    [InlineData(3, 1, "E_2")]
    public void A_club_leads_back_to_the_table_it_was_found_in(int continental, int competition, string shown)
    {
        Open(FindClub(Country.Spain, 1));
        Screen.SetStartLeague(FindClub(Country.England, 2), continental);
        LookAgain();
        Assert.Equal(competition, CompetitionList.Selected);
        Assert.Equal(continental is 1 or 2 ? continental : 0, Screen.GetEuropeanLeague());
        Press("UI_PastWinners");
        Assert.NotNull(Ui.Root.Find<PopUpSheet>(x => x.IsShown)?.Find<Text>(x => x.Value == CompetitionManager.GetCompetitionName(shown)));
        host.Press(Key.Escape);
        host.Tick(0.5f);
        LookAgain();
        Assert.Equal(Utils.GetCountryString(Country.Spain), CountryList.Options[CountryList.Selected]);
    }

    [Fact]
    public void A_row_opens_its_club()
    {
        Open(FindClub(Country.England, 2));
        var second = CompetitionManager.GetLeagueByID("E_2")!.GetLeagueTable()[1];
        host.Click(Ui.Root.Find<Text>(x => x.IsShown && x.Value == second._clubName)!);
        host.Tick(0.5f);
        Assert.True(PanelManager.Get<ClubOverviewPanel>()!.IsActive);
        Assert.NotNull(Ui.Root.Find<Text>(x => x.IsShown && x.Value == second._clubName));
    }

    [Fact]
    public void Winners_are_listed_by_the_season_they_won()
    {
        Open(FindClub(Country.England, 1));
        var history = DataManager.CurrentUser!.competitionHistoryManager;
        history.GetLeagueWinners("E_1")!.Clear();
        var (older, newer) = (FindClub(Country.England, 1), FindClub(Country.England, 2));
        history.AddLeagueWinner("E_1", older._clubID, currentSeason: false);
        history.AddLeagueWinner("E_1", -1, currentSeason: false);
        history.AddLeagueWinner("E_1", newer._clubID, currentSeason: true);
        Press("UI_PastWinners");
        var year = DateManager.GetEndOfSeasonDate().Year;
        List<string> lines = [];
        Ui.Root.Find<PopUpSheet>(x => x.IsShown)!.Find<ScrollArea>(x => x is not ElasticArea)!.Find<Text>(x =>
        {
            lines.Add(x.Value);
            return false;
        });
        Assert.Equal([newer._clubName, $"{year - 1}/{year}", Texts.Get("UI_NoWinner"), $"{year - 2}/{year - 1}",
            older._clubName, $"{year - 3}/{year - 2}"], lines);
    }

    /// <summary>A club that went down from the lowest league is still the user's until the next day.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Every_fixture_list_opens(bool inLeague)
    {
        Open(FindClub(Country.England, 2));
        if (!inLeague) world.Game._myClub = DataManager.Clubs.First(x => x._countryID == Country.England && x._currentLeague is null);
        PanelManager.Show<FixturesResultsDisplay_Panel>();
        host.Tick(0.5f);
        for (var i = 0; i < CountryList.Options.Count; i++)
        {
            Choose(CountryList, i);
            if (CompetitionList.Options.Count < 2) continue;
            Assert.DoesNotContain("", CompetitionList.Options);
            Choose(CompetitionList, CompetitionList.Options.Count - 1);
        }
        Assert.Empty(errors);
    }

    [Fact]
    public void Fixtures_are_listed_by_month_club_and_round()
    {
        var club = FindClub(Country.England, 2);
        Open(club);
        var playoffs = CompetitionManager.GetLeagueByID("E_2")!._playoffID;
        Assert.Contains(FixtureList.OnChangeLeague("E_2", 0, false), x => x.Fixture?._compID == playoffs);
        var ours = FixtureList.OnChangeLeague("", 10, true);
        Assert.NotEmpty(ours);
        Assert.All(ours, x => Assert.True(x.Fixture!.Involves(club) && x.Fixture._matchDate.Month == 10));
        Assert.Equal(ours.OrderBy(x => x.Fixture!._matchDate), ours);

        var cup = FixtureList.OnChangeLeague("E_1C", 0, false);
        var rounds = CompetitionManager.GetRoundCount("E_1C");
        Assert.Equal(Enumerable.Range(1, rounds).Select(x => CompetitionManager.GetRoundName("E_1C", x)),
            cup.Where(x => x.Fixture is null).Select(x => x.Round));
        cup.First(x => x.Fixture?._round == 1).Fixture!._matchDate = cup.First(x => x.Fixture?._round == 2).Fixture!._matchDate.AddDays(1);
        Assert.Equal(rounds + 1, FixtureList.OnChangeLeague("E_1C", 0, false).Count(x => x.Fixture is null));
    }

    private static CompetitionDisplay_Panel Screen => PanelManager.Get<CompetitionDisplay_Panel>()!;

    private static Club FindClub(Country country, int tier) => DataManager.Clubs.Find(x => x._countryID == country && x._tier == tier)!;

    private static DropDown CountryList => Ui.Root.Find<DropDown>(x => x.IsShown)!;

    private static DropDown CompetitionList => Ui.Root.Find<DropDown>(x => x.IsShown && x != CountryList)!;

    private void Choose(DropDown list, int index)
    {
        host.Click(list);
        var sheet = Ui.Top.Find<ListSheet>()!;
        var option = 0;
        var tile = sheet.Find<Tile>(_ => option++ == index)!;
        sheet.Reveal(tile);
        host.Click(tile);
        host.Draw();
    }

    private void Listen(LogLevel level, string text)
    {
        if (level == LogLevel.Error) errors.Add(text);
    }

    private void Press(string caption)
    {
        host.Click(Ui.Root.Find<Button>(x => x.Caption == caption && x.IsShown)!);
        host.Tick(0.5f);
    }

    private void LookAgain()
    {
        PanelManager.Show<HomeScreen_Panel>();
        host.Tick(0.5f);
        Screen.BringIn();
        host.Tick(0.5f);
    }

    private void Open(Club? club)
    {
        if (club is not null) world.Game.SetClub(club, 3, customClub: false, anyClubMode: false, PVXUser.UserRole.Manager);
        TickerTapeList.ClearAllMessages();
        Newspaper.ClearNewspaperHeadlines();
        RewardsList.HardReset();
        HubScene.Open();
        host.Tick(1);
        Screen.BringIn();
        host.Tick(0.5f);
    }
}
