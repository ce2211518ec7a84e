namespace Pitchvane.Game;

/// <summary>The fee is settled with the offer.</summary>
public sealed class PlayerTransferOffer : TransferOffer<PlayerSearchRequest>;

public sealed class PlayerOfferList : OfferList<Player, PlayerTransferOffer, PlayerSearchRequest>;
