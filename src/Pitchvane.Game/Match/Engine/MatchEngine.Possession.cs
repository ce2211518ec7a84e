using System.Runtime.CompilerServices;

namespace Pitchvane.Game;

/// <summary>Who has the ball.</summary>
public sealed partial class MatchEngine
{
    private static readonly PitchCoord centreSpot = new(10, 14), goalLine = new(10, PitchLength - 1);

    /// <summary>In open play. The cell is one of the side that had the ball so far.</summary>
    private void SwitchPossession(Player newPlayer, PitchCoord cell) => SwitchPossession(newPlayer, cell, sides[OOPIndex()].Style switch
    {
        PlayStyle.Possession => 4,
        PlayStyle.Direct => 3,
        PlayStyle.LongBall => 2,
        PlayStyle.Counter => 6,
        _ => _activeCounter,
    });

    /// <summary>From a dead ball.</summary>
    private void Restart(Player newPlayer, PitchCoord cell) => SwitchPossession(newPlayer, cell, sides[OOPIndex()].Style switch
    {
        PlayStyle.Possession or PlayStyle.Direct or PlayStyle.LongBall => 4,
        PlayStyle.Counter => 6,
        _ => _activeCounter,
    });

    /// <summary>The side that loses the ball stays out of order for a while, a cautious one less long.</summary>
    [MethodImpl(hot)]
    private void SwitchPossession(Player newPlayer, PitchCoord cell, int disorder)
    {
        _ballLoc = cell;
        _lastPlayer = _currentPlayer;
        _currentPlayer = newPlayer;
        if (_teams[_teamOnBall].SlotOf(newPlayer) >= 0) return;
        _activeCounter = disorder + sides[_teamOnBall].Mentality switch
        {
            Mentality.Cautious => -2,
            Mentality.Attacking => 1,
            _ => 0,
        };
        _teamOnBall = OOPIndex();
        _ballLoc = Mirror(cell);
    }

    /// <summary>A goal kick, or the ball in the keeper's hands.</summary>
    private void GiveToDefenders()
    {
        foreach (var player in _teams[OOPIndex()]._activePlayers)
        {
            if (player is null) continue;
            Restart(player, goalLine);
            return;
        }
    }

    private void KickOff(int team)
    {
        var players = _teams[team]._activePlayers;
        for (var slot = MatchSquad.Slots - 1; slot > 0; slot--)
        {
            if (players[slot] is not { } player) continue;
            Restart(player, centreSpot);
            break;
        }
        Kickoff_Event?.Invoke();
    }
}
