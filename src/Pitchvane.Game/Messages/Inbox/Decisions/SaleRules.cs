namespace Pitchvane.Game;

/// <summary>What the user gets for his players.</summary>
internal static class SaleRules
{
    private const float AgentsShare = 0.2f;

    /// <summary>What a bidder pays when the user simply says yes.</summary>
    public static int GetPrice(Mail bid) => TransferMarket.GetTransferNegotiationPayement(bid._mailType, bid._value1, bid._value3) is > 0 and var price
        ? price
        : TransferTalks.RoundTransferFee(bid._value1);

    /// <summary>What the player's agent wants for a wage that is too low.</summary>
    public static int GetAgentsShare(Mail mail) => (int)(mail._value5 * AgentsShare);
}
