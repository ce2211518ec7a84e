namespace Pitchvane.Game;

public enum StaffTransferState { none, feeAccepted, wagesProposed }

/// <summary>How far the user has come with a staff member he approached.</summary>
public sealed class StaffBidDetails
{
    public StaffTransferState state;
    public DateTime timeStamp;
    public int fee;
    public int numBids;
    public StaffType role;
}
