namespace Pitchvane.Game;

/// <summary>What the career has gathered, and what belongs to other parts of the game but is saved here.</summary>
public sealed partial class PVXUser
{
    public int ConsecutiveDaysPlayed;
    public readonly List<ConstructionJob> constructionJobs = [];

    /// <summary>The spell of the club's present manager.</summary>
    public ClubRecord? _currentManagerRecords;

    /// <summary>The user's own spell at his club.</summary>
    public ClubRecord? _currentClubRecords;

    /// <summary>Finished spells, oldest first.</summary>
    public readonly List<ClubRecord> _playerClubRecords = [];

    public readonly TargetsController targets = new();

    /// <summary>Holder of the second European cup.</summary>
    public int uefaWinner = 76;

    /// <summary>Holder of the first European cup.</summary>
    public int champsWinner = 24;

    /// <summary>Holder of the cup of the Americas.</summary>
    public int copaWinner = 480;

    public readonly Dictionary<string, int> domCupWinners = [];

    /// <summary>0 to 3; -1 for none.</summary>
    public int currentAgent;

    public int LastPromotionYear;
    public int PlayersSigned;
    public readonly bool[] achievementAwardGiven = new bool[(int)AchievementManager.Achievement.NumAchievements];

    /// <summary>Names the user gave, by the competition's place in the catalogue.</summary>
    public readonly string[] competitionNames = [.. Enumerable.Repeat("", 100)];

    public int TeamMeddlingCostToDate;
    public int agentContractExpireYear;
    public int monthlyWage;
    public int winBonus;
    public int hitTargetBonus;
    public int signingOnBonus;
    public bool playingAnyClubMode;

    /// <summary>How hard the squad trains, one of these three; every day has a <see cref="TrainingIntensity"/> of its own.</summary>
    public int trainingIntensity;

    internal const int HardTraining = 0, BalancedTraining = 1, EasyTraining = 2;

    public readonly List<PlayerRetrainingTimer> _retrainingTimers = [];
    public readonly List<TrophiesWon> trophiesWon = [];

    /// <summary>This week's under-23 opponent; -1 for none.</summary>
    public int U23OpponentClubID;

    public bool AnyClubModePurchased;

    /// <summary>By <see cref="ConstructionType"/>.</summary>
    public readonly bool[] upgradesThisSeason = new bool[(int)ConstructionType.max];

    public UserRole userRole;

    /// <summary>Places better than expected last season, or when he left his last club in the middle of one.</summary>
    public int LastSeasonTargetRankDiff;

    public List<Country> IntTournamentQualifiers = [];
    public readonly FanbaseCampaignController campaignController = new();
    public readonly CompetitionHistoryManager competitionHistoryManager = new();
    public bool leaveAddBoardsToStaff;
    public bool leaveLoaningOutPlayersToStaff;
    public MatchSpeed matchSpeed;
    public ActiveMatch_Panel.HighlightMode highlightMode;
    public int reviewScoreOneYearAgo;
    public int reviewScoreTwoYearsAgo;
    public readonly UserMessageData userMessageData = new();

    internal readonly Repertoire wordings = new();

    /// <summary>On which day he has heard last of each <see cref="HintType"/>, and on which each lasting matter was last true.</summary>
    internal readonly Dictionary<string, int> worriesHeard = [];

    /// <summary>The regulars rest in the next match, and no longer.</summary>
    internal bool isRestForOneMatch;

    public readonly UserMoraleData userMoraleData = new();
    public readonly List<LoanedPlayerData> loanedPlayerData = [];
    public readonly List<LoanOffer> loanOffers = [];
    public readonly List<MonthlyLeagueAwards> monthlyLeagueAwards = [];
    public readonly PVXAchievement?[] achievementProgress = new PVXAchievement?[(int)AchievementManager.Achievement.NumAchievements];
    public readonly DiaryManager diary = new();
    public int coinsEarnedTodayViaAds;

    /// <summary>The season's first <see cref="GatePrice"/>, or the one that they have been angry about; 0 while it is today's.</summary>
    public int priceFansAreUsedTo;

    public int lastDividend;
}
