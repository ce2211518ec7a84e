namespace Pitchvane.Game;

public sealed partial class Fixture
{
    /// <summary>
    /// By how much the home side won. A shoot-out has the last word: whoever won the second leg by two goals can still lose the
    /// tie by a penalty.
    /// </summary>
    private int HomeLead => !_played ? 0 : _homePenalties != _awayPenalties ? _homePenalties - _awayPenalties : _homeScore - _awayScore;

    public Club? GetWinner() => HomeLead switch { > 0 => _homeTeam, < 0 => _awayTeam, _ => null };

    public Club? GetLoser() => HomeLead switch { > 0 => _awayTeam, < 0 => _homeTeam, _ => null };

    public bool WentToPenalties() => _homePenalties != 0 || _awayPenalties != 0;

    public bool IsSecondLegMatch() =>
        IsReturn
        && CompetitionManager.GetCupFixtureDetails(this, out _, out var roundType)
        && roundType == CupData.RoundType.TwoLeg;

    /// <summary>The goals of both legs, given this leg's goals so far; just those when there is no first leg.</summary>
    public void GetAggregateScore(int homeGoals, int awayGoals, out int aggHomeScore, out int aggAwayScore)
    {
        aggHomeScore = homeGoals;
        aggAwayScore = awayGoals;
        if (!IsReturn || FixtureManager.GetLinked(this) is not { } firstLeg || !IsSecondLegMatch()) return;
        aggHomeScore += firstLeg._awayScore;
        aggAwayScore += firstLeg._homeScore;
    }

    /// <summary>The man of the match.</summary>
    public Player? GetStarPlayer()
    {
        if (_homeTeam is null || _awayTeam is null) return null;
        var homeScore = _homeTeam._squadController.GetLastMatchStarPlayer(this, out var homeBest);
        var awayScore = _awayTeam._squadController.GetLastMatchStarPlayer(this, out var awayBest);
        if (homeScore > awayScore) return homeBest;
        if (awayScore > homeScore) return awayBest;
        if (GetWinner() is { } winner) return winner == _homeTeam ? homeBest : awayBest;
        return homeBest?.GetRoundedOverallRating() > awayBest?.GetRoundedOverallRating() ? homeBest : awayBest;
    }
}
