
namespace Pitchvane.Game;

/// <summary>What was played and what is to come: of the user's club, or of any competition.</summary>
public sealed class FixturesResultsDisplay_Panel : BasePanel
{
    /// <summary>As a season runs; 0 is any.</summary>
    private static readonly int[] months = [0, 7, 8, 9, 10, 11, 12, 1, 2, 3, 4, 5, 6];

    private readonly List<Country> activeCountries = [.. CompetitionManager.Leagues.Select(x => x._country).Distinct()];
    private List<string> competitionIDs = [];
    private int place, competition, month;
    private Column view = null!;
    private Page page = null!;

    /// <summary>A whole season needs the width of the window.</summary>
    private bool ShowsSeason => IsOurClub && MyClub is not null && !Ui.IsUpright;

    private bool IsOurClub => place == 0;

    private bool IsContinental => place > activeCountries.Count;

    private bool IsEverything => IsOurClub && competition == 0;

    private string LeagueID => IsEverything ? "" : IsContinental
        ? CompetitionManager.Continental[place - activeCountries.Count - 1].ID
        : competitionIDs[competition];

    protected override Element Layout() => page = new Page("UI_Fixtures", GoToLastPanel) { (view = new Column(gap: 14, grow: 1)) };

    protected override void Fill()
    {
        var countryList = CountryDropDown.Make(
            [Texts.Get("Your Club"), .. activeCountries.Select(Utils.GetCountryString),
                .. CompetitionManager.Continental.Select(x => CompetitionManager.GetCompetitionName(x.ID))], CountryChanged, place);
        var competitionList = CompetitionDropDown.Make(competitionIDs, x => Choose(() => competition = x), competition);
        var monthList = new DropDown(months.Select(x => x == 0 ? Texts.Get("Any") : Locale.Month(x)),
            x => Choose(() => month = x), month);
        page.Band.Note.Value = IsEverything ? Texts.Get("Allcomps") : CompetitionManager.GetCompetitionName(LeagueID);
        var choices = new Row(gap: 10, wraps: true)
        {
            countryList.Width(212), competitionList.Width(260).Shown(!IsContinental), monthList.Width(150),
        };
        if (ShowsSeason)
        {
            ShowSeason(MyClub!, choices);
            return;
        }
        var lines = FixtureList.OnChangeLeague(LeagueID, months[month], IsOurClub);
        if (!Ui.IsUpright && lines.Count > 0)
        {
            view.Replace([choices, new MatchDays(lines.Select(x => x.Fixture).OfType<Fixture>())]);
            return;
        }
        var list = new RowList<FixtureList.Line>(40, (line, _) => FixtureEntry.Make(line)) { Items = lines };
        view.Replace(
        [
            choices,
            new Card(padding: 0, grow: 1) { lines.Count == 0 ? new Label("UI_NoFixtures", Font.Text17).Padding(24) : list.Grow() },
        ]);
        var next = lines.FindIndex(x => x.Fixture is { _played: false });
        if (next > 0) list.Reveal(Math.Min(next + 6, lines.Count - 1));
    }

    private void ShowSeason(Club club, Row choices)
    {
        List<Fixture> season = [.. FixtureList.OnChangeLeague(LeagueID, 0, yourClubOnly: true).Select(x => x.Fixture).OfType<Fixture>()];
        var next = FixtureManager.GetNextFixtureForClub(club)?._matchDate ?? DateManager.gameDate;
        var middle = month > 0 ? month : Array.IndexOf(months, next.Month);
        var first = Math.Clamp(middle - 1, 1, months.Length - 3);
        choices.Add([new Spacer(), SeasonMonths.Record(club, season)]);
        view.Replace(
        [
            choices, new SeasonRibbon(club, season).Height(Math.Clamp(Ui.Size.Y - 596, 200, 288)),
            new Row(gap: 16, align: Align.Stretch, grow: 1)
            {
                Ui.Size.X < 1400 ? null : SeasonMonths.Next(club),
                months[first..(first + 3)].Select(x => SeasonMonths.Month(club, season, x)),
            },
        ]);
    }

    internal override void BringIn(bool calledByManager)
    {
        month = 0;
        (place, competition) = (MyClub is null ? 1 : 0, 0);
        ListCompetitions();
        base.BringIn(calledByManager);
    }

    private void CountryChanged(int index) => Choose(() =>
    {
        (place, competition) = (index, 0);
        ListCompetitions();
    });

    private void Choose(Action change)
    {
        change();
        Fill();
    }

    private void ListCompetitions() =>
        competitionIDs = IsContinental ? [] : IsOurClub ? ListOurCompetitions() : CompetitionDropDown.IdsOf(activeCountries[place - 1]);

    /// <summary>A cup stays in the list when we are out of it.</summary>
    private static List<string> ListOurCompetitions()
    {
        List<string> ids = [Texts.Get("Allcomps")];
        if (MyClub is not { } club) return ids;
        if (club._currentLeague is { _compID: { } league }) ids.Add(league);
        var cups = Enumerable.Range(1, CompetitionManager.GetCupCountForCountry(club._countryID))
            .Select(x => CompetitionManager.GetCupID(club._countryID, x));
        ids.AddRange(cups.Concat(CompetitionManager.ContinentalIDs)
            .Where(x => FixtureManager.GetAllFixturesForCompetition(x).Any(y => y.Involves(club))));
        return ids;
    }
}
