using Newtonsoft.Json;

namespace Pitchvane.Game;

public enum TransferStage { Searching, ApplicantsFound, OfferMade, ResponseMade, AwaitingDeletion }

/// <summary>One club's search for one role. The club and the market hold the same object.</summary>
public sealed class StaffSearchRequest
{
    public int _requestID;
    public bool _active;
    public int _requesteeID;
    [JsonIgnore] public Club? _requestee;
    public TransferStage _stage;
    public StaffType _type;
    public List<StaffKeyPair> _applicants = [];
    public List<int> _rejectees = [];
    public int _searchDuration;
    public int _totalDays;
}
