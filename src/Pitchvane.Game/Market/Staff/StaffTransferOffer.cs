using Newtonsoft.Json;

namespace Pitchvane.Game;

/// <summary>A club's offer for a staff member. The user's own offers come from no search (-1) and carry no fee.</summary>
public sealed class StaffTransferOffer
{
    public int _linkedRequestID;
    [JsonIgnore] public StaffSearchRequest? _linkedRequest;
    public int _clubID;
    [JsonIgnore] public Club? _club;
    public int _wageAmount;
    public int _feeAmount;
    public StaffType role;
}

/// <summary>All offers for one staff member, in the order they came.</summary>
public sealed class StaffOfferList
{
    [JsonIgnore] public Staff? offeree;
    public List<StaffTransferOffer> offers = [];
}
