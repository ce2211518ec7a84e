namespace Pitchvane.Game;

/// <summary>What the season has been for one club: the ceremony's first page is about the user's own.</summary>
public sealed record ClubSeason(Club Club, IReadOnlyList<Player> Scorers, Player? OftenBest, int Result)
{
    private const int scorersNamed = 3;

    public static ClubSeason Of(Club club)
    {
        var players = club._squadController._allPlayers;
        return new(club,
            [.. players.Where(x => GoalsOf(x) > 0).OrderByDescending(GoalsOf).Take(scorersNamed)],
            players.Where(x => x._seasonStats._starPlayer > 0).MaxBy(x => x._seasonStats._starPlayer),
            club._financeController.GetAnnualNet());
    }

    /// <summary>In the league, as home and table say it all summer.</summary>
    public static int GoalsOf(Player player) => player._seasonStats._leagueGoals;

    /// <summary>What the presenter says of it, with a word to the best manager of the league.</summary>
    public string Tell()
    {
        var news = Club._leagueRank == 1
            ? Texts.Get("AwardsOursChampions", Club._clubName)
            : Texts.Get("AwardsOurs", Club._clubName, Club.GetCurrentPositionString(), Club.GetExpectedFinishAsString());
        if (Club._currentLeague is not { } league) return news;
        league.GetBestOfLeagueWinners(out var best, out _, out _, out _);
        return best is not null && best == Club.GetStaffMember(StaffType.Manager)
            ? Locale.Sentences([news, Texts.Get("AwardsOurManager", best._name)]) : news;
    }
}
