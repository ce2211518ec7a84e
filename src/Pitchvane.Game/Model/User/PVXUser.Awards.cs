namespace Pitchvane.Game;

public sealed partial class PVXUser
{
    /// <summary>A league's manager of the month and top scorers.</summary>
    public sealed record MonthlyLeagueAwards(string competitionId, int managerOfTheMonthID, List<TopScorerInfo> topScorerInfo);

    public sealed record TopScorerInfo(int playerID, int _leagueGoals, int totalGoals);
}

public sealed record TrophiesWon(string competitionID, int year);
