namespace Pitchvane.Game;

/// <summary>The squad of one club. Nothing of it is saved: it is rebuilt from the players' club ids.</summary>
public partial class SquadController
{
    public enum SelectionPreference { None, Default, RestPlayers, RaiseSharpness, Tinkerer, Predictive }

    /// <summary>Who has no more players neither sells nor releases anybody.</summary>
    public const int SmallestSquad = 18;

    public const int maxSeniorPlayersInU23Match = 5;
    public const float WageAdjustmentOnPromotion = 1.2f;
    public const float WageAdjustmentOnPromotionToTier1 = 1.5f;
    public const float WageAdjustmentOnRelegation = 0.8f;
    public const float WageAdjustmentOnRelegationFromTier1 = 0.5f;

    public Club _parentClub = null!;
    public MatchSquad _matchSquad = new();
    public MatchSquad _u23MatchSquad = new();

    /// <summary>Whom the last selection left out.</summary>
    public List<Player> _backupPlayers = [];

    /// <summary>Everyone who plays for the club now, players on loan here included.</summary>
    public List<Player> _allPlayers = [];

    /// <summary>The club's own players who are on loan elsewhere.</summary>
    public List<Player> _loanedOut = [];

    public List<Player> _lastStartingEleven = [];
    public List<Player> _lastStartingSubs = [];
    public List<Player> _lastStartingU23Eleven = [];
    public List<Player> _lastStartingU23Subs = [];

    /// <summary>The club's one open search for a player.</summary>
    public PlayerSearchRequest? _activeSearch;

    public readonly float[] topPlayerWageIncreases = [1.2f, 1.35f, 1.5f];

    private bool IsOurs => _parentClub == MyClub;

    /// <summary>Finds the club's players in the world, unless somebody has sorted the world by clubs already.</summary>
    public void Initialise(Club parentClub, IEnumerable<Player>? ownPlayers = null)
    {
        _parentClub = parentClub;
        _allPlayers = [.. ownPlayers ?? DataManager.Players.Where(x => x._clubID == parentClub._clubID)];
        foreach (var player in _allPlayers)
        {
            player.SetClub(parentClub);
            player.InitialiseContract();
        }
        RecallLineup();
    }

    public int GetPlayerCount() => _allPlayers.Count;

    public bool CanSpareSomebody => GetPlayerCount() > SmallestSquad;

    public void ResetTransferStates()
    {
        foreach (var player in _allPlayers) player.ResetPlayerTransferState();
    }

    public void SetActiveSearch(PlayerSearchRequest request) => _activeSearch ??= request;

    public void ClearActiveSearch() => _activeSearch = null;

    public bool IsActiveRequest(PlayerSearchRequest request) => _activeSearch == request;

    /// <summary>Whether a club belongs to the league that the user follows.</summary>
    private static bool IsInOurLeague(Club? club) =>
        MyClub?._currentLeague is { } league && club?._currentLeague?._compID == league._compID;
}
