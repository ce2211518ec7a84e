namespace Pitchvane.Game;

/// <summary>A club looks for a player; each club has at most one open search.</summary>
public sealed class PlayerSearchRequest
{
    public PlayingPosition _position;
    public PlayingPosition _backupPosition;
    public TransferPrio _requestPriority;
    public int _minRating;
    public int _targetRating;
    public int _maxPrice;
    public int _requestID;
    public int _requesteeID;
    public int _searchDuration;
    public bool _active;

    [Newtonsoft.Json.JsonIgnore] public Club? _requestee;
}
