namespace Pitchvane.Lab;

/// <summary>A season of the user's career on one page. The tables are gone when the season is over, so it looks on every day.</summary>
public sealed class CareerPage
{
    private Game.Club? club;
    private string table = "", scorers = "";

    public int Place { get; private set; }

    public int Expected { get; private set; }

    /// <summary>The division, from the top, and what the club is worth.</summary>
    public (int Tier, int Rating) Club { get; private set; }

    /// <summary>How far they trust the user.</summary>
    public int Board { get; private set; }

    /// <summary>How far they trust the user.</summary>
    public int Fans { get; private set; }

    /// <summary>The squad's.</summary>
    public int Morale { get; private set; }

    public void Look()
    {
        var mine = GameController.Instance?._myClub;
        club = mine;
        if (mine?._currentLeague is not { } league || mine._leagueInfo.played == 0) return;
        (Place, Expected) = (mine._leagueRank, mine._expectedRank);
        Club = (mine.GetTier(false), mine.GetClubRating());
        var mood = DataManager.UserMoraleData()!;
        (Board, Fans, Morale) =
            ((int)mood.boardConfidenceInYou, (int)mood.fansConfidenceInYou, (int)mine._squadController.GetSquadMorale());
        var row = mine._leagueInfo;
        table = $"{league.Name}: {mine._leagueRank} of {league.GetTeamCount()} (expected {mine._expectedRank}), "
            + $"{row.won} won, {row.drawn} drawn, {row.lost} lost, {row.goalsFor}-{row.goalsAgainst}, {row.points} points";
        if (DateManager.gameDate.Month == 5) scorers = ListScorers(mine);
    }

    internal void Print(IEnumerable<CareerJobs.Change> jobs)
    {
        var user = DataManager.CurrentUser!;
        Console.WriteLine($"SEASON {DateManager.gameDate.Year - 1}/{DateManager.gameDate.Year % 100:00}  "
            + $"{user.GetFormalName()}, {user.userRole}");
        foreach (var job in jobs) Console.WriteLine($"  {job}");
        Console.WriteLine("  " + table);
        Console.WriteLine($"  Trust of the board {Board}, of the fans {Fans}; the squad's morale {Morale}");
        if (scorers.Length > 0) Console.WriteLine("  Goals: " + scorers);
        if (club is { _financeController: var money, _squadController: var squad })
            Console.WriteLine($"  {squad.GetPlayerCount()} players, rated {club.GetClubRating()}; "
                + $"{Utils.GetFormattedCurrency(money._balance)} in the bank, {money.GetFinancialHealthString()}; {club._fanbase:N0} fans");
        var trophies = user.trophiesWon.Select(x => $"{CompetitionManager.GetCompetitionName(x.competitionID)} {x.year}");
        Console.WriteLine($"  Reputation {user.GetReputation(false):F0}, rating {user.GetRating():F0}, "
            + $"{user._coins:N0} coins, {user.userXP:N0} XP, trophies: {string.Join(", ", trophies)}");
        var squads = WorldCensus.MeasureSquads();
        Console.WriteLine($"  The world: {DataManager.Clubs.Count} clubs, "
            + $"{DataManager.Players.Count(x => x.IsProfessional):N0} of {DataManager.Players.Count:N0} players active, "
            + $"{DataManager.Staffs.Count:N0} staff; squads of {squads.least} to {squads.most}");
    }

    private static string ListScorers(Club club)
    {
        var best = club._squadController._allPlayers.Where(x => x._seasonStats._leagueGoals > 0)
            .OrderByDescending(x => x._seasonStats._leagueGoals).Take(3);
        return string.Join(", ", best.Select(x => $"{x._playerName} {x._seasonStats._leagueGoals}"));
    }
}
