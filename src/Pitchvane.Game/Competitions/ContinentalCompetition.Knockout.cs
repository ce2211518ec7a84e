namespace Pitchvane.Game;

public abstract partial class ContinentalCompetition
{
    /// <summary>Counts a reported leg; true when it ended the last tie of the round.</summary>
    protected bool EndsRound(Fixture fixture) => fixture.IsReturn && --_matchesRemaining == 0;

    /// <summary>The winners of a two-legged round that is over.</summary>
    protected List<Club> GetTieWinners(int round)
    {
        var played = GetGames(round).FindAll(x => x._played);
        var secondLegs = played.FindAll(x => x.IsReturn);
        if (secondLegs.Count != played.Count / 2)
            throw new InvalidOperationException($"Leg count does not match up in {_displayName} round {round}");
        return secondLegs.ConvertAll(second => GetTieWinner(GetFirstLeg(second), second));
    }

    protected Fixture GetFirstLeg(Fixture second) => FixtureManager.GetLinked(second)
        ?? throw new InvalidOperationException($"Corresponding first leg doesn't exist in {_displayName} round {second._round}");

    /// <summary>Goals of both legs, then away goals; the first leg's home club when those are level too.</summary>
    internal static Club GetTieWinner(Fixture first, Fixture second)
    {
        var lead = first.GetLeadWith(second);
        var awayWins = lead == 0 ? first.AwayGoals > second.AwayGoals : lead < 0;
        return (awayWins ? first._awayTeam : first._homeTeam)!;
    }

    /// <summary>Draws the next round among the winners and gives them in the order drawn.</summary>
    protected List<Club> CompleteRound(int round)
    {
        var winners = GetTieWinners(round);
        var games = GetGamesByDate(round + 1);
        Utils.Shuffle(winners);
        if (games.Count == winners.Count)
        {
            var ties = games.Count / 2;
            for (var i = 0; i < ties; i++) SetTie(games[i], games[i + ties], winners[2 * i], winners[2 * i + 1]);
            Start(round + 1, ties);
        }
        else
        {
            for (var i = 0; i < games.Count; i++) games[i].SetClubs(winners[2 * i], winners[2 * i + 1]);
            Start(round + 1, games.Count);
        }
        return winners;
    }

    /// <summary>Group winners at home against the first runner-up of another group and country, who then has the return.</summary>
    protected void PairGroupWinners()
    {
        var games = GetGamesByDate(GroupRound + 1);
        var free = Enumerable.Range(0, GroupCount).ToList();
        for (var i = 0; i < GroupCount; i++)
        {
            var winner = GetGroupClub(i, 0);
            var pick = free.FindIndex(j => j != i && GetGroupClub(j, 1)._countryID != winner._countryID);
            var runnerUp = GetGroupClub(free[Math.Max(pick, 0)], 1);
            free.RemoveAt(Math.Max(pick, 0));
            SetTie(games[i], games[i + GroupCount], winner, runnerUp);
            Pay(winner, GroupRound, 100);
            Pay(runnerUp, GroupRound, 100);
        }
        Start(GroupRound + 1, GroupCount);
    }
}
