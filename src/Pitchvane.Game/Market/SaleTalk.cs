namespace Pitchvane.Game;

/// <summary>What has been said, since the window opened, about selling one of the user's players.</summary>
public sealed class SaleTalk
{
    public List<AnsweredBid> answers = [];

    /// <summary>The manager has asked to keep him.</summary>
    public bool managerHasPleaded;

    /// <summary>He has asked to go.</summary>
    public bool playerHasPleaded;
}

/// <summary>A bid that the user did not take, or let lie.</summary>
public sealed class AnsweredBid
{
    public int clubID;
    public int fee;
    public DateTime day;
}
