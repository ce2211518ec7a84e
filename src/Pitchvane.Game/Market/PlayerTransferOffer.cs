using Newtonsoft.Json;

namespace Pitchvane.Game;

/// <summary>A club wants a player at this wage; the fee is settled with the offer. Those of the user come from no search (-1).</summary>
public sealed class PlayerTransferOffer
{
    public int _linkedRequestID;
    [JsonIgnore] public PlayerSearchRequest? _linkedRequest;
    public int _clubID;
    [JsonIgnore] public Club? _club;
    public int _wageAmount;
}

/// <summary>All offers for one player, in the order they came.</summary>
public sealed class PlayerOfferList
{
    [JsonIgnore] public Player? offeree;
    public List<PlayerTransferOffer> offers = [];
}
