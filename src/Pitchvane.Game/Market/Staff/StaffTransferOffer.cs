using Newtonsoft.Json;

namespace Pitchvane.Game;

public sealed class StaffTransferOffer : TransferOffer<StaffSearchRequest>
{
    /// <summary>For his club. In the file it stands behind what all offers have.</summary>
    [JsonProperty(Order = 1)] public int _feeAmount;

    [JsonProperty(Order = 1)] public StaffType role;

    /// <summary>Whom a manager brings with him.</summary>
    [JsonProperty(Order = 1)] public List<Follower>? followers;

    /// <summary>What the user has agreed with a manager, who may take some days to decide.</summary>
    [JsonProperty(Order = 1)] public PVXUser.ManagerControl? promised;
}

public sealed class StaffOfferList : OfferList<Staff, StaffTransferOffer, StaffSearchRequest>;
