namespace Pitchvane.Game;

/// <summary>One football club: its record, and the squad, staff and money it owns.</summary>
public sealed partial class Club
{
    /// <summary>The club ids of people without a club. After each season a retired one comes a step nearer to 0 and stays there.</summary>
    public const short FREE_AGENT = 5000, JustRetired = -4;

    public const int endSeaeonReviewDay = 7, endSeaeonReviewMonth = 6;
    public const int minFanbase = 50_000, maxFanbase = 5_000_000;
    public const int maxStadiumLevel = 35;
    public const int medicalLevelForFreeSpecialistRehab = 5;

    // How well a side knows its tactics, in per cent, and how much a training adds.
    public const int defaultTacticalEffectivenessMin = 94, defaultTacticalEffectivenessMax = 100;
    public const float tacticalEffectivenessValuePerPt = 0.01f;
    public const int basicSeedForTacticalTraining = 20, increasedSeedForTacticalTraining = 200;

    public short _clubID;
    public string _clubName = "";
    public Country _countryID;

    /// <summary>1 is the top division; a tier beyond the country's leagues is a club that is not played.</summary>
    public sbyte _tier;

    public sbyte _lastTier;
    public string _ground = "";

    /// <summary>From 1, loyal, to 5, erratic.</summary>
    public sbyte _boardStyle;

    /// <summary>From 1, owned by supporters, to 5, by billionaires.</summary>
    public sbyte _boardType;

    /// <summary>A <see cref="PlayStyle"/>, 1 to 4.</summary>
    public sbyte _playingStyle;

    /// <summary>Five times the stadium's tier less one, plus its seating step.</summary>
    public sbyte _stadiumLevel;

    public sbyte _facilitiesLevel;
    public sbyte _trainingLevel;
    public sbyte _youthLevel;
    public sbyte _fitnessLevel;
    public sbyte _medicalLevel;
    public sbyte _kitStyle;
    public string _color1 = "";
    public string _color2 = "";
    public string _color3 = "";
    public int _fanbase;
    public sbyte _expectedRank;
    public sbyte _oldRank;

    /// <summary>50 after a promotion, 0 after a relegation.</summary>
    public sbyte _lastSeasonRank;

    public readonly SeasonStats _seasonStats = new();
    public readonly LastSeason LastSeason = new();

    // What follows is not saved with the club.
    public readonly FinanceController _financeController = new();
    public readonly StaffController _staffController = new();
    public readonly SquadController _squadController = new();
    public readonly LeagueInfo _leagueInfo = new();
    public int _clubRating = -1;
    public int _staffRating = -1;
    public bool _initialised;
    public League? _currentLeague;
    public sbyte _leagueRank = 1;
    public int caclulatedJobDifficulty = -1;

    /// <summary>In days.</summary>
    public int daysTakenToChangePlayStyleMultiplier = 120;

    /// <summary>With the flag, every tier below the fifth counts as the sixth.</summary>
    public sbyte GetTier(bool applyLowerLimit) => applyLowerLimit && _tier > 5 ? (sbyte)6 : _tier;

    /// <summary>Money knows five tiers.</summary>
    public int GetFinancialTier() => Math.Min((int)_tier, 5);

    public Country GetCountry() => _countryID;

    /// <summary>Where somebody from here comes from; the rest of the world plays in one league.</summary>
    public Country DrawNationality() =>
        _countryID == Country.Other ? CompetitionManager.GetRandomCountry() : _countryID;

    /// <summary>The user made this club himself.</summary>
    public bool IsCustomClub() => DataManager.CurrentUser?.CustomClub == _clubID;

    /// <summary>Also when he has left it since.</summary>
    public bool IsFoundedByUser => IsCustomClub() || DataManager.CurrentUser?.GetBadgeChosen(_clubID) is not null;

    public Staff? GetStaffMember(StaffType role) => _staffController.GetStaffMember(role);

    public Staff? GetAssistantManager() => _staffController.GetAssistantManager();

    /// <summary>Who speaks to the user about his side: its manager, or where he is that himself, the assistant.</summary>
    public Staff? GetManagerOrAssistant() =>
        DataManager.CurrentUser is { InBoardroom: true } ? GetStaffMember(StaffType.Manager) : GetAssistantManager();

    /// <summary>How the manager likes to pick his men.</summary>
    public SquadController.SelectionPreference GetDefaultSelectionPrefence() =>
        (SquadController.SelectionPreference?)GetStaffMember(StaffType.Manager)?._selection ?? SquadController.SelectionPreference.Default;
}
