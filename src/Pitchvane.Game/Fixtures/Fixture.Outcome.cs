namespace Pitchvane.Game;

public sealed partial class Fixture
{
    private bool Decided => _played && (_homeScore != _awayScore || _homePenalties != _awayPenalties);

    public Club? GetWinner()
    {
        if (!Decided) return null;
        return _homeScore > _awayScore || _homePenalties > _awayPenalties ? _homeTeam : _awayTeam;
    }

    public Club? GetLoser()
    {
        if (!Decided) return null;
        return _homeScore < _awayScore || _homePenalties < _awayPenalties ? _homeTeam : _awayTeam;
    }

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
