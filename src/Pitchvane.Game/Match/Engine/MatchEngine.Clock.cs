namespace Pitchvane.Game;

/// <summary>The pace of a live match, its periods and its clock.</summary>
public sealed partial class MatchEngine
{
    /// <summary>A window that hung for longer makes up for nothing: nobody has seen what he missed.</summary>
    private const float longestFrame = 0.25f;

    private bool _matchPrepped, _matchActive;

    /// <summary>The user has left the rest to his assistant.</summary>
    private bool isSkipped;

    private int _matchPaused;
    private float _realMatchLength = 150, _tickDelay, _timeSinceLastUpdate = 100_000, _delay;

    public MatchSpeed Speed { get; private set; } = MatchSpeed.Fast;

    public bool IsPaused => _matchPaused > 0;

    /// <summary>The tick at which the period ends by the rules.</summary>
    private int PeriodEnd => _matchTicks switch
    {
        >= scheduledLength + 2 * halfOfExtraTime => scheduledLength + 2 * halfOfExtraTime,
        >= scheduledLength + halfOfExtraTime => scheduledLength + halfOfExtraTime,
        >= scheduledLength => scheduledLength,
        >= halfLength => halfLength,
        _ => 0,
    };

    /// <summary>Which of those that are added to a period is running; 0 before its end.</summary>
    public int AddedMinute => _inInjuryTime && PeriodEnd > 0 ? (_matchTicks - PeriodEnd) / ticksPerMinute + 1 : 0;

    public void SetSpeed(MatchSpeed level)
    {
        Speed = level;
        _realMatchLength = level switch
        {
            MatchSpeed.Slow => 70,
            MatchSpeed.Fast => 15,
            MatchSpeed.Ultra => 5,
            _ => 60,
        };
        _tickDelay = _realMatchLength / scheduledLength;
    }

    public void StartMatch()
    {
        if (_matchPrepped) _matchActive = true;
    }

    public void Pause() => _matchPaused++;

    public void Resume() => _matchPaused--;

    /// <summary>In seconds of the player's time.</summary>
    public void AddDelay(float duration) => _delay += duration;

    /// <summary>How long the game stands still for what has happened, against a match in peace: who is in a hurry sees less.</summary>
    public float Patience => Speed switch
    {
        MatchSpeed.Slow => 1,
        MatchSpeed.Fast => 0.4f,
        MatchSpeed.Ultra => 0.2f,
        _ => 0.75f,
    };

    public void SkipToEnd()
    {
        isSkipped = true;
        SkipMatch_Event?.Invoke();
        while (_matchActive) MatchFrame();
    }

    /// <summary>In seconds; it stands still while time is added.</summary>
    public short GetMatchTime() => (short)((_inInjuryTime && PeriodEnd > 0 ? PeriodEnd : _matchTicks) * secondsPerTick);

    /// <summary>The one that runs, from 1; what is added belongs to the last one.</summary>
    public int Minute => GetMatchTime() / 60 + (_inInjuryTime ? 0 : 1);

    public string GetMatchTimeString(bool abbr)
    {
        var minute = _matchTicks / ticksPerMinute;
        if (abbr)
        {
            if (!_inInjuryTime) return $"{minute + 1}\"";
            return PeriodEnd == 0 ? "" : $"{PeriodEnd / ticksPerMinute}\"+{AddedMinute}";
        }
        var time = $"{minute}:{_matchTicks * secondsPerTick % 60:00}";
        return _inInjuryTime ? $"{time}(+{_injuryTimeAmount / ticksPerMinute})" : time;
    }

    protected override void Frame(float dt)
    {
        managerMatchAdviceManager?.Frame(dt);
        if (IsPaused) return;
        if (_delay > 0)
        {
            _delay -= dt;
            if (_delay > 0) return;
            _delay = 0;
        }
        if (!_matchActive) return;
        _timeSinceLastUpdate += dt;
        if (_timeSinceLastUpdate > longestFrame) _timeSinceLastUpdate = _tickDelay;
        while (_timeSinceLastUpdate >= _tickDelay && _matchActive && !IsPaused && _delay <= 0)
        {
            _timeSinceLastUpdate -= _tickDelay;
            MatchFrame();
        }
    }

    private void MatchFrame()
    {
        if (_isShootOut)
        {
            PlayShootoutKick();
            return;
        }
        MatchUpdate();
        MatchUpdated_Event?.Invoke();
        _matchTicks++;
        managerMatchAdviceManager?.UpdateManagerAdvice(_matchTicks);
        for (var team = 0; team < 2; team++)
            if (_matchTicks % GetPlanInterval(_teams[team]) == 0) UpdateGamePlans(team);
        if (_ballLoc.y is >= 10 and <= 17) QuietCommentaryEvent?.Invoke(_activeFixture, _teams[0], _teams[1], _matchTicks);
        if (_matchTicks == _halfTime) ReachEndOfPeriod();
    }

    /// <summary>A good manager thinks more often.</summary>
    private static int GetPlanInterval(MatchSquad team)
    {
        var strength = (int)(team.GetDefensiveRating(true, false) + team.GetMidRating(true, false) + team.GetAttackRating(true, false));
        return Math.Max((strength - 3 * (team._manager?.GetRating() ?? 0)) * 5 + 70, 35);
    }

    private void ReachEndOfPeriod()
    {
        if (_inInjuryTime)
        {
            _inInjuryTime = false;
            _foulsInHalf = 0;
            HalfTime();
            return;
        }
        _inInjuryTime = true;
        var most = _stateIndex switch
        {
            3 => _foulsInHalf / 8 + 2,
            4 => _foulsInHalf / 10 + 2,
            _ => _foulsInHalf / 6 + 3,
        };
        _injuryTimeAmount = Rng.Next(1, most) * 8;
        _halfTime += _injuryTimeAmount;
    }

    private void HalfTime()
    {
        switch (_stateIndex)
        {
            case 1:
                StartPeriod(halfLength, scheduledLength, kickoff: 1);
                EndOfHalf_Event?.Invoke(1);
                if (!IsUsersToManage(0) && !IsUsersToManage(1)) // he talks to his side himself
                    foreach (var team in _teams) ApplyTeamTalkFitnessChanges(team);
                if (_hGoals == _aGoals) MarkAsAbandoned();
                _stateIndex = 2;
                break;
            case 2:
                StartPeriod(scheduledLength, scheduledLength + halfOfExtraTime, kickoff: -1);
                StoreScore();
                if (CompetitionManager.GoToExtraTime(_activeFixture))
                {
                    _kickoff = 0;
                    MatchDur += ExtraTimeDur;
                    EndOfHalf_Event?.Invoke(2);
                }
                else MatchEnded(false);
                _stateIndex = 3;
                break;
            case 3:
                StartPeriod(scheduledLength + halfOfExtraTime, scheduledLength + 2 * halfOfExtraTime, kickoff: 1);
                EndOfHalf_Event?.Invoke(3);
                _stateIndex = 4;
                break;
            default:
                StartPeriod(scheduledLength + 2 * halfOfExtraTime, halfLength, kickoff: -1);
                StoreScore();
                if (CompetitionManager.GoToExtraTime(_activeFixture))
                {
                    EndOfHalf_Event?.Invoke(4);
                    StartShootout();
                }
                else
                {
                    MatchEnded(false);
                    _stateIndex = 5;
                }
                break;
        }
    }

    private void StartPeriod(int tick, int end, int kickoff)
    {
        _matchTicks = (short)tick;
        _halfTime = end;
        _kickoff = kickoff;
    }

    private void StoreScore()
    {
        _activeFixture._homeScore = _hGoals;
        _activeFixture._awayScore = _aGoals;
    }
}
