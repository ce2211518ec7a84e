using Newtonsoft.Json;

namespace Pitchvane.Game;

public enum TransferStage { Searching, ApplicantsFound, OfferMade, ResponseMade, AwaitingDeletion }

/// <summary>One club's search for one role. The club and the market hold the same object.</summary>
public sealed class StaffSearchRequest
{
    public int _requestID;

    /// <summary>Still looking for applicants.</summary>
    public bool _active;

    public int _requesteeID;
    [JsonIgnore] public Club? _requestee;
    public TransferStage _stage;
    public StaffType _type;
    public List<StaffKeyPair> _applicants = [];

    /// <summary>Staff ids that are not considered again.</summary>
    public List<int> _rejectees = [];

    /// <summary>Days since the search last started anew.</summary>
    public int _searchDuration;

    public int _totalDays;

    /// <summary>The chairman has said that he fills the post himself.</summary>
    public bool _isLeftToUser;

    internal void SearchAgain()
    {
        _stage = TransferStage.Searching;
        _active = true;
    }

    /// <summary>Somebody is lost to this search: unless it is over, it starts anew without him.</summary>
    internal void SearchAgainWithout(Staff lost)
    {
        if (_stage == TransferStage.AwaitingDeletion) return;
        _rejectees.Add(lost._staffID);
        _searchDuration = 0;
        SearchAgain();
    }
}
