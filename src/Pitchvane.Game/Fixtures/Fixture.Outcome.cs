namespace Pitchvane.Game;

public sealed partial class Fixture
{
    /// <summary>The goals of play.</summary>
    public int HomeGoals => _played ? _homeScore - _homePenalties : _homeScore;

    public int AwayGoals => _played ? _awayScore - _awayPenalties : _awayScore;

    /// <summary>The kicks of a shoot-out that went in.</summary>
    public int HomeKicks => _homePenalties;

    public int AwayKicks => _awayPenalties;

    /// <summary>
    /// By how much the home side won. A shoot-out has the last word: whoever won the second leg by two goals can still lose the
    /// tie by a penalty.
    /// </summary>
    private int HomeLead => !_played ? 0 : HomeKicks != AwayKicks ? HomeKicks - AwayKicks : HomeGoals - AwayGoals;

    public Club? GetWinner() => HomeLead switch { > 0 => _homeTeam, < 0 => _awayTeam, _ => null };

    public Club? GetLoser() => HomeLead switch { > 0 => _awayTeam, < 0 => _homeTeam, _ => null };

    /// <summary>The goals between them.</summary>
    public int Margin => Math.Abs(HomeGoals - AwayGoals);

    public bool WentToPenalties() => HomeKicks != 0 || AwayKicks != 0;

    /// <summary>It is one half of a tie.</summary>
    public bool IsLeg => _fixtureType == FixtureType.Playoffs ? CompetitionManager.HasTwoLegs(this)
        : CompetitionManager.GetCupFixtureDetails(this, out _, out var roundType) && roundType == CupData.RoundType.TwoLeg;

    /// <summary>Other returns are replays.</summary>
    public bool IsSecondLegMatch() => IsReturn && IsLeg;

    /// <summary>
    /// By how much the home side is ahead after both games of a tie: in goals or, when those are level, in the kicks of a shoot-out.
    /// </summary>
    public int GetLeadWith(Fixture other)
    {
        var goals = HomeGoals + other.AwayGoals - AwayGoals - other.HomeGoals;
        return goals != 0 ? goals : HomeKicks + other.AwayKicks - AwayKicks - other.HomeKicks;
    }

    /// <summary>After the second leg both clubs were level, and no kicks followed.</summary>
    public bool WasDecidedByAwayGoals =>
        _played && IsSecondLegMatch() && FixtureManager.GetLinked(this) is { } first && GetLeadWith(first) == 0;

    /// <summary>Who goes on; nobody yet when another leg follows.</summary>
    public Club? GetWinnerOfTie() => !IsLeg ? GetWinner()
        : IsReturn && FixtureManager.GetLinked(this) is { } first ? ContinentalCompetition.GetTieWinner(first, this) : null;

    /// <summary>The goals of both legs, given this leg's goals so far; just those when there is no first leg.</summary>
    public void GetAggregateScore(int homeGoals, int awayGoals, out int aggHomeScore, out int aggAwayScore)
    {
        aggHomeScore = homeGoals;
        aggAwayScore = awayGoals;
        if (!IsReturn || FixtureManager.GetLinked(this) is not { } firstLeg || !IsSecondLegMatch()) return;
        aggHomeScore += firstLeg.AwayGoals;
        aggAwayScore += firstLeg.HomeGoals;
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
