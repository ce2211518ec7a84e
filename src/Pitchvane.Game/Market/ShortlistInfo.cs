namespace Pitchvane.Game;

/// <summary>Who put a player on the shortlist, and when.</summary>
public sealed class ShortlistInfo
{
    /// <summary><see cref="StaffType.Max"/> is the user himself.</summary>
    public StaffType listedBy;

    public DateTime timeStamp;

    public void AddShortlist(StaffType staffType, DateTime date)
    {
        listedBy = staffType;
        timeStamp = date;
    }
}
