namespace Pitchvane.Game;

/// <summary>How far the user is with a player he wants; a refused bid leads back to none.</summary>
public enum PlayerBidState { none, feeAccepted, wagesProposed }

/// <summary>What the user has bid for a player.</summary>
public sealed class PlayerBidDetails
{
    public PlayerBidState state;

    /// <summary>The day of the last bid; without another step it lapses.</summary>
    public DateTime timeStamp;

    public int fee;

    /// <summary>Since the last fee that was accepted in this window.</summary>
    public int numBids;
}
