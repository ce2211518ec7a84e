namespace Pitchvane.Game;

/// <summary>The career in figures: the present spell, those before it, and the present manager's.</summary>
public sealed partial class PVXUser
{
    /// <summary>From these on, averages say something.</summary>
    private const int firstYearOfAverages = DateManager.startYear + 5, firstGamesOfRatio = 40;

    internal IEnumerable<ClubRecord> Career => _currentClubRecords is { } current ? [.. _playerClubRecords, current] : _playerClubRecords;

    /// <summary>1 for a win, 0 for a draw, -1 for a defeat.</summary>
    public void AddResultToRecords(int result, bool leagueGame, int goalsFor, int goalsAgainst)
    {
        var managers = _currentManagerRecords ??= StartSpell();
        var own = _currentClubRecords ??= StartSpell();
        managers.AddResult(result, leagueGame, goalsFor, goalsAgainst);
        own.AddResult(result, leagueGame, goalsFor, goalsAgainst);
        if (own.longestManagerGames < managers._played
            && MyClub?.GetStaffMember(StaffType.Manager) is { } manager)
        {
            own.longestManagerGames = managers._played;
            own.longestManagerAvatar = manager._avatarID;
            own.longestManagerName = manager._name;
        }
        if (result == 1) AchievementManager.PostWinsToLeaderboard(GetCareerWins());
        if (DateManager.gameDate.Year >= firstYearOfAverages) AchievementManager.PostPPGCareerToLeaderboard(GetCareerPointsPerGame());
        if (GetCareerGamesPlayed() >= firstGamesOfRatio) AchievementManager.PostWinRatioToLeaderboard(GetCareerWinRatio());
    }

    /// <summary>A new manager starts from nothing.</summary>
    public void ClearCurrentManagerRecords() => (_currentManagerRecords ??= new ClubRecord()).Reset();

    /// <summary>Closes the spell, which stays in the history if there was a club, and opens the next.</summary>
    public void ClearCurrentClubRecords()
    {
        if (_currentClubRecords is { HasClub: true } finished)
        {
            finished._endDate = Write(DateManager.gameDate);
            _playerClubRecords.Add(finished);
        }
        _currentClubRecords = StartSpell();
    }

    /// <summary>The manager who won most points a game in this spell is remembered.</summary>
    public void CheckManagersCareerForRecords(Staff? manager)
    {
        if (manager is null || !Staff.IsReal(manager) || _currentManagerRecords is not { _leaguePlayed: > 1 } spell) return;
        var points = spell.GetPointsAGame();
        var own = _currentClubRecords ??= StartSpell();
        if (points <= own.mostSuccessfulManagerPtsPerGame) return;
        own.mostSuccessfulManagerPtsPerGame = points;
        own.mostSuccessfulManagerAvatar = manager._avatarID;
        own.mostSuccessfulManagerName = manager._name;
    }

    public int GetCareerWins() => Career.Sum(x => x._won);

    public int GetCareerGamesPlayed() => Career.Sum(x => x._played);

    public int GetCareerTrophies() => Career.Sum(x => x.leagueTitles + x.cupWins);

    /// <summary>League games only.</summary>
    public float GetCareerPointsPerGame() =>
        Career.Sum(x => x._leaguePlayed) is > 0 and var games ? Career.Sum(x => x._points) / (float)games : 0;

    /// <summary>In per cent.</summary>
    public int GetCareerWinRatio() => GetCareerGamesPlayed() is > 0 and var games ? GetCareerWins() * 100 / games : 0;

    public void AddMonthlyAward(string compID, int managerID, List<TopScorerInfo> topScorers) =>
        monthlyLeagueAwards.Add(
            new MonthlyLeagueAwards { competitionId = compID, managerOfTheMonthID = managerID, topScorerInfo = topScorers });

    public void ClearMonthlyAwards() => monthlyLeagueAwards.Clear();

    private static ClubRecord StartSpell()
    {
        var spell = new ClubRecord();
        spell.Reset();
        return spell;
    }
}
