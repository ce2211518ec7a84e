namespace Pitchvane.Game;

/// <summary>What a side has done in its current or last match.</summary>
public sealed class MatchStats
{
    public int _goals;
    public int _shotsOnTarget;
    public int _shotsOffTarget;
    public int _successfulPasses;
    public int _failedPasses;
    public int _foulsMade;
    public int _yellowCards;
    public int _redCards;
    public int _corners;
    public int _attemptedChallenges;
    public int _successfulChallenges;

    /// <summary>Steps of play with the ball.</summary>
    public float _possession;

    public float _conceeded;
    public int _subsMade;

    /// <summary>How many matches began with this record.</summary>
    public int _matchesPlayed;

    public void Clear()
    {
        _goals = _shotsOnTarget = _shotsOffTarget = _successfulPasses = _failedPasses = _foulsMade = 0;
        _yellowCards = _redCards = _corners = _attemptedChallenges = _successfulChallenges = _subsMade = 0;
        _possession = _conceeded = 0;
        _matchesPlayed++;
    }

    /// <summary>In whole per cent; not a number for a side without passes.</summary>
    public float GetPassAccuracy() =>
        MathF.Floor((float)_successfulPasses / (_successfulPasses + _failedPasses) * 100);
}
