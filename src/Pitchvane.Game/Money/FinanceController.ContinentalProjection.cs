namespace Pitchvane.Game;

public sealed partial class FinanceController
{
    /// <summary>The rounds of a continental competition.</summary>
    private sealed record ContinentalCourse(string ID, string Name, int Final, int FirstKnockout, int Group);

    private static readonly ContinentalCourse
        copa = new("COPA_1", "Copa", 5, 2, 1),
        champions = new("UEFA_1", "Champions League", 7, 4, 3),
        europa = new("UEFA_2", "Europa League", 6, 2, 1);

    /// <summary>Of six group games: win, draw, defeat, and again.</summary>
    private static readonly int[] expectedGroupResults = [1, 0, -1, 1, 0, -1];

    public int GetProjectedContinentalCupIncomeInGamesNotYetPlayed()
    {
        if (_parentClub._tier != 1) return 0;
        switch ((int)_parentClub._countryID)
        {
            case >= 0 and < 200:
                return GetProjectedIncome(copa, CopaLibertadores.GetThisSeasonsCopaLibertadoresQualifiersFromMajorLeagues());
            case >= 200 and < 400:
                var best = ChampionsLeague.GetThisSeasonsChampionsLeagueQ1QualifiersFromMajorLeagues()
                    .Union(ChampionsLeague.GetThisSeasonsChampionsLeagueQ2QualifiersFromMajorLeagues())
                    .Union(ChampionsLeague.GetThisSeasonsChampionsLeagueR1QualifiersFromMajorLeagues()).ToList();
                return best.Contains(_parentClub)
                    ? GetProjectedIncome(champions, best)
                    : GetProjectedIncome(europa, EuropaLeague.GetThisSeasonsEuropaLeagueQualifiersFromMajorLeagues(best));
            default:
                return 0;
        }
    }

    private int GetProjectedIncome(ContinentalCourse course, List<Club> entrants)
    {
        if (!entrants.Contains(_parentClub) || IsOutOf(course.ID, out var current)) return 0;
        var target = TargetsController.GetContinentalCupTarget(entrants, course.ID);
        var last = course.Final - (int)target;
        if (target > TargetsController.CupTarget.Last16 || current > last) return 0;

        var income = Award(last, -1);
        for (var round = last - 1; round >= course.FirstKnockout && current <= round; round--) income += Award(round, 1);
        if (current < course.FirstKnockout) income += GetProjectedGroupIncome(course);
        Log.Info($"{course.Name} target = {target}, projectedCompetitionIncome = {income}");
        return income;

        int Award(int round, int result) => CompetitionManager.GetInternationalCupAwardMoney(course.ID, round, result);
    }

    private int GetProjectedGroupIncome(ContinentalCourse course)
    {
        var played = FixtureManager.GetAllFixturesForClubInCompetition(_parentClub._clubID, course.ID)
            .FindAll(x => x._played && x._round == course.Group);
        var income = Award(course.Group, 100);
        if (course == copa)
            return income + Math.Max(0, 3 - played.Count(x => x._homeTeam == _parentClub)) * Award(1, 0) + Award(0, 0);

        for (var i = 0; i < 6 - played.Count; i++) income += Award(course.Group, expectedGroupResults[i]);
        if (course == europa) income += Award(1, 102) + (played.Count == 0 ? Award(0, 0) : 0);
        return income;

        int Award(int round, int result) => CompetitionManager.GetInternationalCupAwardMoney(course.ID, round, result);
    }
}
