using System.Runtime.CompilerServices;

namespace Pitchvane.Game;

/// <summary>
/// Plays one match at a time, six seconds of it with every tick. A live match is paced by the frames of the scene it
/// belongs to; any other is played to its end in one call.
/// </summary>
public sealed partial class MatchEngine : Component
{
    public const int PitchLength = 29;

    /// <summary>For what every step of play runs through: hundreds of matches would be over before the compiler has warmed up.</summary>
    private const MethodImplOptions hot = MethodImplOptions.AggressiveOptimization;

    private const int halfLength = 450, scheduledLength = 900, halfOfExtraTime = 150, ticksPerMinute = 10, secondsPerTick = 6;

    public int MatchDur = scheduledLength;
    public int ExtraTimeDur = 2 * halfOfExtraTime;

    /// <summary>The tick at which the period ends; added time pushes it back.</summary>
    public int _halfTime = halfLength;

    public int _foulsInHalf;

    /// <summary>The home side, then the away side.</summary>
    public readonly MatchSquad[] _teams = new MatchSquad[2];

    /// <summary>What every step of play asks about them.</summary>
    private readonly SideInPlay[] sides = [new(), new()];

    public Player? _lastPlayer;

    /// <summary>Who has the ball.</summary>
    public Player? _currentPlayer;

    public int _teamOnBall;

    /// <summary>As the side on the ball sees the pitch.</summary>
    public PitchCoord _ballLoc;

    /// <summary>For so many ticks the side that has lost the ball is still out of order.</summary>
    public int _activeCounter;

    /// <summary>With the goals of a shoot-out.</summary>
    public byte _hGoals, _aGoals;

    public int HomeGoals => _hGoals - _activeFixture.HomeKicks;

    public int AwayGoals => _aGoals - _activeFixture.AwayKicks;

    /// <summary>The period, from 1; in a shoot-out the number of the next kick.</summary>
    public int _stateIndex = 1;

    // What waits for the next tick.
    public bool _freekickGiven, _penaltyGiven, _cornerGiven, _reboundShot;

    /// <summary>The side that kicks off next; -1 for none.</summary>
    public int _kickoff = -1;

    public bool _inInjuryTime;
    public bool _isShootOut;

    /// <summary>Substitutions allowed to each side.</summary>
    public int subCount = usualSubstitutions;

    public short _matchTicks;
    public readonly int[] _nextSubFrame = [0, 0];
    public Fixture _activeFixture = null!;
    public bool _isNeutral;

    /// <summary>The ticks added to the period.</summary>
    public int _injuryTimeAmount;

    public int _playerMeddlingCost;
    public ManagerMatchAdviceManager? managerMatchAdviceManager;

    /// <summary>Training that the user's talk at half-time called to mind.</summary>
    public DiarySession halfTimeTeamTalkDefendingBoost, halfTimeTeamTalkAttackingBoost;

    public bool friendly, u23Match;
    public Club? winner;
    public int attendance;

    /// <summary>The user's side at full time.</summary>
    public int goalsFor, goalsAgainst;

    private bool _liveMatch;
    private bool _forceLoss;

    /// <summary>The side of the user's club; -1 when it does not play.</summary>
    private int UserSide
    {
        get
        {
            if (MyClub is not { } club) return -1;
            return _activeFixture._homeTeam == club ? 0 : _activeFixture._awayTeam == club ? 1 : -1;
        }
    }

    private bool IsCompetitive => _activeFixture.IsCompetitive;

    public MatchSquad GetTeam(int index) => _teams[index];

    public MatchStats GetTeamStats(bool homeTeam) => _teams[homeTeam ? 0 : 1]._stats;

    /// <summary>The side without the ball.</summary>
    public int OOPIndex() => 1 - _teamOnBall;

    /// <summary>The ball as its side sees it, or as the home side does.</summary>
    public PitchCoord GetBallPos(bool teamRelative) => teamRelative || _teamOnBall == 0 ? _ballLoc : Mirror(_ballLoc);

    /// <summary>A keeper grows when his side is two or more behind.</summary>
    public float CatchupMod(int team)
    {
        var lead = team == 0 ? _hGoals - _aGoals : _aGoals - _hGoals;
        return lead >= 2 ? 2 * lead : 0;
    }

    public void AddMeddling(int cost) => _playerMeddlingCost += cost;

    public void SetHalfTimeTeamTalkDefendingBoost(DiarySession boost) => halfTimeTeamTalkDefendingBoost = boost;

    public void SetHalfTimeTeamTalkAttackingBoost(DiarySession boost) => halfTimeTeamTalkAttackingBoost = boost;

    private Club ClubOf(int team) => (team == 0 ? _activeFixture._homeTeam : _activeFixture._awayTeam)!;

    private static PitchCoord Mirror(PitchCoord cell) => new(20 - cell.x, PitchLength - 1 - cell.y);
}
