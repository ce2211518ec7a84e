namespace Pitchvane.Game;

public sealed partial class FinanceController
{
    /// <summary>Of six group games: win, draw, defeat, and again.</summary>
    private static readonly int[] expectedGroupResults = [1, 0, -1, 1, 0, -1];

    public int GetProjectedContinentalCupIncomeInGamesNotYetPlayed()
    {
        if (_parentClub._tier != 1) return 0;
        var country = _parentClub._countryID;
        if (Catalogue.Copa.IsFor(country))
            return GetProjectedIncome(CompetitionManager.Copa, CopaLibertadores.GetThisSeasonsCopaLibertadoresQualifiersFromMajorLeagues());
        if (!Catalogue.ChampionsLeague.IsFor(country)) return 0;
        var best = ChampionsLeague.GetThisSeasonsChampionsLeagueQ1QualifiersFromMajorLeagues()
            .Union(ChampionsLeague.GetThisSeasonsChampionsLeagueQ2QualifiersFromMajorLeagues())
            .Union(ChampionsLeague.GetThisSeasonsChampionsLeagueR1QualifiersFromMajorLeagues()).ToList();
        return best.Contains(_parentClub)
            ? GetProjectedIncome(CompetitionManager.ChampsLeague, best)
            : GetProjectedIncome(CompetitionManager.EuroLeague, EuropaLeague.GetThisSeasonsEuropaLeagueQualifiersFromMajorLeagues(best));
    }

    private int GetProjectedIncome(ContinentalCompetition cup, List<Club> entrants)
    {
        if (!entrants.Contains(_parentClub) || IsOutOf(cup.ID, out var current)) return 0;
        var target = TargetsController.GetContinentalCupTarget(entrants, cup.ID);
        var (last, firstKnockout) = (cup.GetPrizeRound(cup.FinalRound) - (int)target, cup.GetPrizeRound(cup.GroupRound + 1));
        if (target > TargetsController.CupTarget.Last16 || current > last) return 0;

        var income = Award(last, -1);
        for (var round = last - 1; round >= firstKnockout && current <= round; round--) income += Award(round, 1);
        if (current < firstKnockout) income += GetProjectedGroupIncome(cup);
        Log.Info($"{cup.ID} target = {target}, projectedCompetitionIncome = {income}");
        return income;

        int Award(int round, int result) => CompetitionManager.GetInternationalCupAwardMoney(cup.ID, round, result);
    }

    private int GetProjectedGroupIncome(ContinentalCompetition cup)
    {
        var played = FixtureManager.GetAllFixturesForClubInCompetition(_parentClub._clubID, cup.ID)
            .FindAll(x => x._played && x._round == cup.GroupRound);
        var group = cup.GetPrizeRound(cup.GroupRound);
        var income = Award(group, 100);
        if (cup == CompetitionManager.Copa)
            return income + Math.Max(0, 3 - played.Count(x => x._homeTeam == _parentClub)) * Award(1, 0) + Award(0, 0);

        for (var i = 0; i < 6 - played.Count; i++) income += Award(group, expectedGroupResults[i]);
        if (cup == CompetitionManager.EuroLeague) income += Award(1, 102) + (played.Count == 0 ? Award(0, 0) : 0);
        return income;

        int Award(int round, int result) => CompetitionManager.GetInternationalCupAwardMoney(cup.ID, round, result);
    }
}
