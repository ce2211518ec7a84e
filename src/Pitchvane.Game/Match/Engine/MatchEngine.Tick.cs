using System.Runtime.CompilerServices;

namespace Pitchvane.Game;

/// <summary>Six seconds of play.</summary>
public sealed partial class MatchEngine
{
    /// <summary>A side that has had so many hurt is spared the rest.</summary>
    private const int mostInjuries = 7;

    /// <summary>Of two million steps of one man's play so many are dangerous.</summary>
    private const int dangers = 631;

    private static readonly double oddsOfSafety = Math.Log(1 - dangers / 2_000_000.0);

    private int stepsUntilDanger;

    [MethodImpl(hot)]
    private void MatchUpdate()
    {
        if (_liveMatch) ReadSides(); // the players of a live match may change everything between two ticks
        _teams[_teamOnBall]._stats._possession++;
        if (_activeCounter > 0) _activeCounter--;

        if (_kickoff >= 0)
        {
            KickOff(_kickoff);
            _kickoff = -1;
        }
        else if (_freekickGiven) FreeKick();
        else if (_penaltyGiven) Penalty();
        else if (_reboundShot) Shoot(PitchLength - _ballLoc.y);
        else if (_cornerGiven)
        {
            CornerGiven_Event?.Invoke(_teamOnBall);
            Corner();
        }
        else
        {
            PlayOn();
            return;
        }
        for (var team = 0; team < 2; team++)
            if (_matchTicks == _nextSubFrame[team]) _nextSubFrame[team]++; // nobody is changed at a set piece, but right after it
    }

    [MethodImpl(hot)]
    private void PlayOn()
    {
        for (var team = 0; team < 2; team++) CheckSubstitutionMoment(team);
        for (var team = 0; team < 2; team++) TirePlayers(team);
        Act(GetAreaForZone());
    }

    /// <summary>A side changes nobody while it has the ball.</summary>
    [MethodImpl(hot)]
    private void CheckSubstitutionMoment(int team)
    {
        if (_matchTicks != _nextSubFrame[team]) return;
        if (_teamOnBall == team)
        {
            _nextSubFrame[team]++;
            return;
        }
        ProcessSubstitution(team, true);
        if (Rng.Next(0, _activeFixture._fixtureType == FixtureType.Friendly ? 2 : 4) == 0) ProcessSubstitution(team, true);
    }

    [MethodImpl(hot)]
    private void TirePlayers(int team)
    {
        if (_teams[team]._injuries > mostInjuries) return;
        sides[team].Tire(_ballLoc, team == _teamOnBall);
        if (_activeFixture._fixtureType == FixtureType.U23) return;
        var safe = team == 0 ? _currentPlayer : null;
        var atRisk = sides[team].Count - (safe is not null && _teams[team].SlotOf(safe) >= 0 ? 1 : 0);
        if (stepsUntilDanger > atRisk) stepsUntilDanger -= atRisk;
        else HurtPlayers(team, safe);
    }

    /// <summary>
    /// Rarely, and the more often the more tired they are; whoever plays on hurt is spared another injury. The step of play at which
    /// it can happen next is drawn ahead, since each of 22 men would have to draw at every one.
    /// </summary>
    private void HurtPlayers(int team, Player? safe)
    {
        var side = _teams[team];
        for (var slot = 0; slot < MatchSquad.Slots && side._injuries <= mostInjuries; slot++)
        {
            if (side._activePlayers[slot] is not { } player || player == safe || --stepsUntilDanger > 0) continue;
            DrawNextDanger();
            if (MathF.Pow(100 - player.Condition, 1.4f) <= Rng.Next(0, dangers) || player.IsInjured()) continue;
            player.InjurePlayer(InjuryData.GetRandomInjury(false));
            side._injuries++;
            InjuryEvent?.Invoke(player);
            if (!ProcessSubstitution(team, false) && IsUsersToManage(team)) managerMatchAdviceManager?.HandleHurtPlayerLeftOn(player);
            ReadSides();
        }
    }

    private void DrawNextDanger() => stepsUntilDanger = 1 + (int)(Math.Log(Rng.Next(float.Epsilon, 1)) / oddsOfSafety);
}
