namespace Pitchvane.Game;

/// <summary>How the club has played lately.</summary>
public sealed partial class Club
{
    private const int losingStreak = 10;

    /// <summary>Such as "W   D   L", newest first.</summary>
    public string GetMatchHistory(int count) => GetMatchHistory(count, out _, out _);

    public string GetMatchHistory(int count, out int goalsScored, out int goalsConceded)
    {
        goalsScored = goalsConceded = 0;
        var letters = new List<string>();
        foreach (var fixture in FixtureManager.GetLastXFixturesForClub(_clubID, count))
        {
            AddGoals(fixture, ref goalsScored, ref goalsConceded);
            var winner = fixture.GetWinner();
            letters.Add(Texts.Get(winner == this ? "WonShort" : winner is null ? "DrawnShort" : "LostShort"));
        }
        return string.Join("   ", letters);
    }

    /// <summary>-1 when the club has not played that often.</summary>
    public int GetPointsEarnedInLastXGames(int games, bool leagueOnly)
    {
        var fixtures = leagueOnly && _currentLeague is { } league
            ? FixtureManager.GetLastXFixturesForClubAndCompetition(_clubID, league._compID!, games)
            : FixtureManager.GetLastXFixturesForClub(_clubID, games);
        if (fixtures.Count < games) return -1;
        var points = 0;
        foreach (var fixture in fixtures) points += fixture.GetWinner() is not { } winner ? 1 : winner == this ? 3 : 0;
        return points;
    }

    public bool AreWeOnALosingStreak() => _seasonStats.played >= losingStreak
        && FixtureManager.GetLastXFixturesForClub(_clubID, losingStreak) is { Count: losingStreak } last
        && last.TrueForAll(x => x.GetLoser() == this);

    public void GetGoalsScoredAndConceededThisSeason(out int scored, out int conceded)
    {
        scored = conceded = 0;
        foreach (var fixture in FixtureManager.GetAllFixturesForClub(_clubID))
            if (fixture._fixtureType != FixtureType.Friendly)
                AddGoals(fixture, ref scored, ref conceded);
    }

    private void AddGoals(Fixture fixture, ref int scored, ref int conceded)
    {
        var home = fixture._homeTeam == this;
        scored += home ? fixture.HomeGoals : fixture.AwayGoals;
        conceded += home ? fixture.AwayGoals : fixture.HomeGoals;
    }
}
