namespace Pitchvane.Lab;

/// <summary>A finished season as text: every table, who won what, and the best of the year.</summary>
public static class SeasonReport
{
    public static void Print(Country? country)
    {
        var year = DateManager.gameDate.Year;
        Console.WriteLine($"SEASON {year - 1}/{year % 100:00}");
        foreach (var league in CompetitionManager.Leagues)
            if (country is null || league._country == country) PrintTable(league);
        Console.WriteLine();
        foreach (var cup in CompetitionManager.Cups)
            if (country is null || cup._country == country) PrintWinner(cup._compID!);
        foreach (var continental in CompetitionManager.Continental) PrintWinner(continental.ID);
    }

    private static void PrintTable(League league)
    {
        Console.WriteLine();
        Console.WriteLine($"{CompetitionManager.GetCountryName(league._country)}, {league.Name}");
        var playoffWinner = league.PromotionPlayoffWinner();
        var playoffLoser = league.RelegationPlayoffLoser();
        foreach (var club in league._teams)
        {
            var row = club._leagueInfo;
            var fate = club._leagueRank <= league._automaticPromotion || club == playoffWinner ? " up"
                : club._leagueRank > league._teamCount - league._automaticRelegation || club == playoffLoser ? " down"
                : "";
            Console.WriteLine(
                $"{club._leagueRank,3} {club._clubName,-32} {row.played,3} {row.won,3} {row.drawn,3} {row.lost,3} "
                + $"{row.goalsFor,4}-{row.goalsAgainst,-4} {row.points,4}{fate}");
        }
        if (league.GetManagerOfTheSeason() is { } manager)
            Console.WriteLine($"    Manager of the season: {manager._name} ({manager._currentClub?._clubName})");
        if (league.GetLeaguePlayers().MaxBy(x => x._seasonStats._leagueGoals) is { _seasonStats._leagueGoals: > 0 and var goals } scorer)
            Console.WriteLine($"    Top scorer: {scorer._playerName} ({scorer._currentClub?._clubName}), {goals}");
    }

    private static void PrintWinner(string id)
    {
        var final = FixtureManager.GetAllFixturesForCompetition(id).Find(x => x._round == CompetitionManager.GetRoundCount(id));
        if (final?.GetWinner() is not { } winner) return;
        var how = final.WentToPenalties() ? " on penalties" : "";
        Console.WriteLine($"{CompetitionManager.GetCompetitionName(id),-24} {winner._clubName} beat {final.GetLoser()!._clubName}{how}");
    }
}
