namespace Pitchvane.Game;

/// <summary>
/// The registry of every competition in the world. Competitions are never saved: they are built from the
/// <see cref="Catalogue"/> and find their state again in the clubs and the fixtures.
/// </summary>
public static partial class CompetitionManager
{
    public static readonly List<League> Leagues = [];
    public static readonly List<CupData> Cups = [];
    public static readonly CopaLibertadores Copa = new();
    public static readonly ChampionsLeague ChampsLeague = new();
    public static readonly EuropaLeague EuroLeague = new();

    /// <summary>In the order in which they are numbered, named and shown.</summary>
    public static readonly ContinentalCompetition[] Continental = [ChampsLeague, EuroLeague, Copa];

    public static readonly string[] ContinentalIDs = [.. Continental.Select(x => x.ID)];

    public static void HardReset()
    {
        Leagues.Clear();
        Cups.Clear();
        foreach (var competition in Continental) competition.Clear();
        PointsAdjustments.Clear();
        lastScheduleDate = default;
    }

    /// <summary>
    /// Builds the leagues and cups; for a saved game also their tables and the state of the continental competitions. Throws when it
    /// holds a match that nobody runs: on the day before, the user would be stuck.
    /// </summary>
    public static void InitialiseLoadedGame(bool newGame)
    {
        foreach (var plan in Catalogue.Leagues) Leagues.Add(new(plan));
        Cups.AddRange(Catalogue.Cups.Select(x => new CupData(x)));
        if (newGame) return;
        foreach (var id in FixtureManager.AllFixtures.Select(x => x._compID).Distinct()) GetCompetition(id);
        Copa.Load();
        ChampsLeague.Load();
        EuroLeague.Load();
        foreach (var league in Leagues)
        {
            foreach (var fixture in FixtureManager.InCompetition(league._compID))
            {
                if (!fixture._played) continue;
                fixture._homeTeam?.AddLeagueResult(fixture.HomeGoals, fixture.AwayGoals);
                fixture._awayTeam?.AddLeagueResult(fixture.AwayGoals, fixture.HomeGoals);
            }
        }
        PointsAdjustments.Apply();
        UpdateClubRanks();
    }

    public static void UpdateClubRanks()
    {
        foreach (var league in Leagues)
        {
            if (league._teams.Exists(x => x._leagueInfo.played > 0)) league.SetClubRanks();
            else league.KeepClubRanks();
        }
    }

    public static void ResetCups()
    {
        foreach (var cup in Cups) cup.Reset();
    }

    /// <summary>The turn of the season: what the user's title has brought, clubs up and down, holders kept, leagues refilled.</summary>
    public static void HandlePromotionRelegation()
    {
        League.CheckSeasonEnd(Leagues);
        if (DataManager.CurrentUser is { } user)
        {
            user.RelegatedLastSeason = false;
            if (MyClub is { _leagueRank: 1, _currentLeague: { } league } club) Mishaps.Try(() => HonourTitle(user, club, league));
        }
        foreach (var league in Leagues) league.HandlePromotionRelegation();
        League.FitToPlannedSizes(Leagues);
        StoreCupWinners();
        foreach (var club in DataManager.Clubs)
        {
            club.SetCurrentLeague(null);
            club.LastSeason.Forget();
        }
        PointsAdjustments.Clear();
        foreach (var league in Leagues) league.PopulateLeague(newSeason: true);
    }

    public static void StoreCupWinners()
    {
        foreach (var cup in Cups)
        {
            if (cup.GetCupWinner() is { } winner) DataManager.CurrentUser?.SetDomCupWinner(cup._compID!, winner._clubID);
            else Log.Warning($"No winner found for {cup._compID}, {GetCompetitionName(cup._compID)}");
        }
    }

    /// <summary>Fans and reputation for a title; each title of the same league in a row is worth half the one before.</summary>
    private static void HonourTitle(PVXUser user, Club club, League league)
    {
        var year = DateManager.gameDate.Year;
        if (!HasTrophy(year))
        {
            if (user.HasComeTooLate) return; // others had won it
            user.IncreaseLeagueTitles(league._compID!, year); // earlier games waited for today, and one of them has saved this career
        }
        var fans = 100_000;
        var reputation = 3f;
        for (var past = year - 1; past >= DateManager.startYear && HasTrophy(past); past--)
        {
            fans /= 2;
            reputation /= 2;
        }
        user.AdjustReputation(reputation, true);
        if (club.GetTier(false) == 1) club.AdjustFanbase(fans);

        bool HasTrophy(int past) => user.trophiesWon.Exists(x => x.year == past && x.competitionID == league._compID);
    }
}
