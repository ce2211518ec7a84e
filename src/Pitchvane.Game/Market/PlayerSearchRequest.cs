using Newtonsoft.Json;

namespace Pitchvane.Game;

/// <summary>A club looks for a player; each club has at most one open search.</summary>
public sealed class PlayerSearchRequest
{
    /// <summary><see cref="PlayingPosition.Count"/> is any.</summary>
    public PlayingPosition _position;

    /// <summary>Searched instead when the first finds nobody.</summary>
    public PlayingPosition _backupPosition;

    public TransferPrio _requestPriority;
    public int _minRating;

    /// <summary>Nobody this good or better comes into question.</summary>
    public int _targetRating;

    public int _maxPrice;
    public int _requestID;
    public int _requesteeID;
    [JsonIgnore] public Club? _requestee;

    /// <summary>How often the market has worked on it.</summary>
    public int _searchDuration;

    /// <summary>May make an offer.</summary>
    public bool _active;

    // What only a scout needs to know.
    public bool _transferNotLoan;
    public int _contractStatus;
    public int _maxWage;
    public Country _country;
    public bool expedited;
    public List<int> playersFound = [];

    public PlayerSearchRequest()
    {
    }

    public PlayerSearchRequest(Club requestee, PlayingPosition position, PlayingPosition backupPosition, TransferPrio priority,
        int minRating, int targetRating, int maxPrice)
    {
        _requestee = requestee;
        _requesteeID = requestee._clubID;
        _position = position;
        _backupPosition = backupPosition;
        _requestPriority = priority;
        _minRating = minRating;
        _targetRating = targetRating;
        _maxPrice = maxPrice;
        _requestID = TransferMarket.GetNextRequestID();
        _active = true;
    }
}
