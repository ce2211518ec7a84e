namespace Pitchvane.Game;

/// <summary>
/// One footballer: of a club, a free agent, one of the user's scholars, or the record of a retired man kept for reuse.
/// </summary>
public sealed partial class Player
{
    public const int minPlayerWage = 200;

    /// <summary>The age in months from which growth turns to decline.</summary>
    public const int monthGrowthDeclineStarts = 384;

    public const int firstTrainingDay = 23;
    public const int minTransferValue = 5000;
    public const float standardBudgetMultiplier = 0.7f;
    public const float poorHealthBudgetMultiplier = 0.8f;

    public short _pID;
    public string _playerName = "";
    public Country _countryID;

    /// <summary>
    /// Also tells who has no club: see <see cref="IsFreeAgent"/>, <see cref="IsScholar"/>, <see cref="IsRetired"/>.
    /// </summary>
    public short _clubID;

    /// <summary>The contract runs to 30 June of this year; 0 or less without one.</summary>
    public short _contractEnd;

    public PlayingPosition _position;

    /// <summary><see cref="PlayingPosition.Count"/> when he has none.</summary>
    public PlayingPosition _secondaryPosition;

    /// <summary>A <see cref="PlayStyle"/>, 1 to 4.</summary>
    public sbyte _preferredPlaystyle;

    public float _morale { get; set => Moods.Set(ref field, value, this); }
    public float _moraleChange;
    public byte _aggression;

    /// <summary>The percentage of his full ability that he has before any growth.</summary>
    public byte _baseLevel;

    public float _fitness;

    /// <summary>50 to 100.</summary>
    public float _matchSharpness = 50;

    public byte m_goalkeeping;
    public byte m_defending;
    public byte m_midfielding;
    public byte m_attacking;
    public byte m_finishing;
    public byte m_pace;
    public byte _crossing;

    /// <summary>0 to 1.</summary>
    public float _cumulativeGrowth;

    public int _avatarID;

    /// <summary>His <see cref="AskingPrice"/>; while he is on loan, his <see cref="ContractWage"/>.</summary>
    public int _listedValue;

    /// <summary>0 none, 1 listed, 2 transfers blocked, 3 on loan, 4 on loan and blocked.</summary>
    public sbyte _transferState;

    public float _overall;
    public short _lastClubID;
    public SquadStatus _squadStatus;
    public sbyte _banDuration;

    /// <summary>The day of the season up to which fitness and sharpness are worked out.</summary>
    public int _lastFitnessUpdate;

    /// <summary>-1 when fit, else his place in <see cref="InjuryData"/>.</summary>
    public sbyte _injuryIndex = -1;

    /// <summary>The last three match ratings times 100, newest first.</summary>
    public readonly short[] _matchRating = [650, 650, 650];

    public PlayerSeasonStats _seasonStats = new();

    /// <summary>In the league, since he last changed clubs.</summary>
    public byte _goalsLastSeason;

    public byte _personality;
    public byte _behaviour;

    /// <summary>1 to 12, or 0 for the end of the season.</summary>
    public sbyte _loanExpiryMonth;

    public short _totalMatchesPlayedForClub;
    public Side _dominantFoot;
    public sbyte _shirtNumber;
    public byte _weight;
    public byte _height;

    /// <summary>When he came on in his club's last match, in seconds; -1 when he did not play.</summary>
    public short _lastClubMatchStartTime = -1;

    public bool _onInternationalDuty;
    public bool _retiring;
    public bool _wontRenew;

    /// <summary>His user wants no new contract for him, whatever the others at the club think.</summary>
    public bool _isToLeave;
    public bool _potentialScouted;
    public bool _canRecallFromLoan;
    public bool _optionToBuy;
    public DateTime _dob;
    public DateTime _contractStartDate;

    // What follows is not saved.
    public DateTime _contractEndDate;
    public Club? _currentClub;
    public float _activeRating;
    public PlayerMatchStats? _lastMatchStats = new();
    public sbyte _lastActiveIndex = -1;
    public PlayerRole _lastActiveRole;
    public MatchSquad? _squadRef;

    /// <summary>What condition, sharpness, mood and temper make of his attributes in a match.</summary>
    public float _statModifier = 1;

    public float _fitnessDecrement;
    public float baseRatingModifier = 1.3f;
    private int _wages;

    /// <summary>What the club he plays for pays him a week, always a rounded figure.</summary>
    public int _wage
    {
        get => _wages;
        set => _wages = (int)Utils.RoundToSignificantFigure(value);
    }
}
