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
            return GetProjectedIncome(CompetitionManager.Copa, CopaLibertadores.GetEntrantsWith(_parentClub));
        if (!Catalogue.ChampionsLeague.IsFor(country)) return 0;
        var direct = ChampionsLeague.GetThisSeasonsChampionsLeagueR1QualifiersFromMajorLeagues();
        var best = ChampionsLeague.GetThisSeasonsChampionsLeagueQ1QualifiersFromMajorLeagues()
            .Union(ChampionsLeague.GetThisSeasonsChampionsLeagueQ2QualifiersFromMajorLeagues()).Union(direct).ToList();
        // Whoever is beaten in the first may go on in the second.
        var playsInSecond = FixtureManager.GetAllFixturesForClubInCompetition(_parentClub._clubID, Catalogue.EuropaLeague.ID).Count > 0;
        if (best.Contains(_parentClub) && !playsInSecond)
            return GetProjectedIncome(CompetitionManager.ChampsLeague, best, isSureOfGroups: direct.Contains(_parentClub));
        var second = EuropaLeague.GetThisSeasonsEuropaLeagueQualifiersFromMajorLeagues(best);
        return playsInSecond
            ? GetProjectedIncome(CompetitionManager.EuroLeague, [.. second.Union([_parentClub])])
            : GetProjectedIncome(CompetitionManager.EuroLeague, second, isSureOfGroups: true);
    }

    private int GetProjectedIncome(ContinentalCompetition cup, List<Club> entrants, bool isSureOfGroups = false)
    {
        if (!entrants.Contains(_parentClub) || IsOutOf(cup.ID, out var round)) return 0;
        var target = TargetsController.GetContinentalCupTarget(entrants, cup.ID);
        var (current, firstKnockout) = (cup.GetPrizeRound(round), cup.GetPrizeRound(cup.GroupRound + 1));
        var last = target > TargetsController.CupTarget.Last16 ? current
            : Math.Max(current, cup.GetPrizeRound(cup.FinalRound) - (int)target);
        var entryFee = round >= cup.GroupRound ? 0 // every club in the groups has it on the day of their draw
            : CompetitionManager.GetInternationalCupAwardMoney(cup.ID, cup.GetPrizeRound(cup.GroupRound) - 1, 1);
        if (last < firstKnockout) return isSureOfGroups ? entryFee : 0;

        var income = Award(last, -1);
        for (var next = last - 1; next >= firstKnockout && current <= next; next--) income += Award(next, 1);
        if (current < firstKnockout) income += entryFee + GetProjectedGroupIncome(cup);
        Log.Info($"{cup.ID} target = {target}, projectedCompetitionIncome = {income}");
        return income;

        int Award(int round, int result) => CompetitionManager.GetInternationalCupAwardMoney(cup.ID, round, result);
    }

    private int GetProjectedGroupIncome(ContinentalCompetition cup)
    {
        var played = FixtureManager.GetAllFixturesForClubInCompetition(_parentClub._clubID, cup.ID)
            .FindAll(x => x._played && x._round == cup.GroupRound);
        var group = cup.GetPrizeRound(cup.GroupRound);
        var income = Award(100);
        if (cup == CompetitionManager.Copa) return income + Math.Max(0, 3 - played.Count(x => x._homeTeam == _parentClub)) * Award(0);
        for (var i = 0; i < 6 - played.Count; i++) income += Award(expectedGroupResults[i]);
        return cup == CompetitionManager.EuroLeague ? income + Award(102) : income;

        int Award(int result) => CompetitionManager.GetInternationalCupAwardMoney(cup.ID, group, result);
    }
}
