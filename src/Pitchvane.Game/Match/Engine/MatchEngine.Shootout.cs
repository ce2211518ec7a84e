namespace Pitchvane.Game;

public sealed partial class MatchEngine
{
    private const int openingKicks = 10;

    /// <summary>The side whose turn it is in a shoot-out.</summary>
    public int KicksNext => (_stateIndex + 1) % 2;

    private void StartShootout()
    {
        PenaltyShootout_Event?.Invoke();
        _teamOnBall = 1;
        _stateIndex = 1;
        _isShootOut = true;
    }

    /// <summary>The next kick of a live match; the home side begins.</summary>
    private void PlayShootoutKick()
    {
        _teamOnBall = KicksNext;
        ShootoutPenalty();
        if (_stateIndex > openingKicks) Log.Info($"Penalty number: {_stateIndex}");
        if (IsShootoutDecided(_stateIndex))
        {
            CountShootout();
            MatchEnded(false);
        }
        else _stateIndex++;
    }

    private bool IsShootoutDecided(int kick)
    {
        int home = _activeFixture._homePenalties, away = _activeFixture._awayPenalties;
        if (kick > openingKicks) return kick % 2 == 0 && home != away;
        var homeLeft = openingKicks / 2 - (kick + 1) / 2;
        var awayLeft = openingKicks / 2 - kick / 2;
        return home - away > awayLeft || away - home > homeLeft;
    }

    /// <summary>All ten kicks and then pairs; the away side begins.</summary>
    private void QuickShootout()
    {
        StartShootout();
        for (var kick = 1; kick <= openingKicks || kick % 2 == 0 || _activeFixture._homePenalties == _activeFixture._awayPenalties; kick++)
        {
            _teamOnBall = kick % 2;
            ShootoutPenalty();
        }
        CountShootout();
    }

    private void CountShootout()
    {
        _activeFixture._homeScore += _activeFixture._homePenalties;
        _activeFixture._awayScore += _activeFixture._awayPenalties;
    }

    private void ShootoutPenalty()
    {
        _penaltyGiven = false;
        _ballLoc = penaltySpot;
        if (FindShootoutKicker() is not { } kicker) return;
        _currentPlayer = kicker;
        (kicker._lastMatchStats ??= new PlayerMatchStats())._tookPenalty = true;
        if (Rng.Next(0, 100) < 65) GoalScored(kicker, ShotType.Penalty);
        else if (Rng.Next(0, 2) == 0) KeeperSave(true, ShotType.Penalty, kicker);
        else ShotMade_Event?.Invoke(new(kicker, ShotType.Penalty));
    }

    /// <summary>The best who has not kicked yet; when all have, the round begins anew.</summary>
    private Player? FindShootoutKicker()
    {
        var players = _teams[_teamOnBall]._activePlayers;
        if (Array.TrueForAll(players, x => x is null or { _lastMatchStats._tookPenalty: true }))
        {
            foreach (var player in players)
                if (player?._lastMatchStats is { } stats) stats._tookPenalty = false;
        }
        return GetKickers(_teamOnBall).FirstOrDefault();
    }

    /// <summary>Who has still to kick, in the order in which they will.</summary>
    public IEnumerable<Player> GetKickers(int team) => _teams[team]._activePlayers.OfType<Player>()
        .Where(x => x is not { _lastMatchStats._tookPenalty: true }).OrderByDescending(x => x.GetFinishing(false));
}
